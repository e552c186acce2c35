/*
 * Opens the explanation dialog when the button is tapped and passes it the fixed help text under
 * "des".
 */
namespace Dragonship.MiniGames;

/// <summary>The help button of the animal catch.</summary>
public sealed class LSBZ_UiControl : Component
{
    const string Help = "按住拖动调整火炮瞄准方位，松开后发射炮弹，炮弹在目标位置爆炸，对附近动物造成伤害，击败动物可获得大量的食物，击败神秘生物可获得珍兽奖励。在有限的时间内尽量多的获取奖励吧！";

    [ButtonCall]
    public void ButtonOnClick() => DialogManager.Instance.CreateDialog(Constant.MiniGameExplainDialog, new() { ["des"] = Help });
}
