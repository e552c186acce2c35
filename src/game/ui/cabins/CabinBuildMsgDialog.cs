namespace Dragonship.UI.Cabins;

/// <summary>A cabin's level: what it gives now, what the next one brings and what that costs.</summary>
public sealed class CabinBuildMsgDialog : BaseDialog
{
    CabinHead mHead;
    CabinBuildNoProductionSpecialItem mLevel;

    protected override void OnStart()
    {
        var cabin = GetParameter<ShipBuildType>("shipBuidType");
        mHead.Init(cabin);
        mLevel.Init(cabin);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "Close") GetComponent<DialogActionDoMoveY>()!.CloseAnim(this);
    }
}
