namespace Dragonship.UI.Common;

/// <summary>
/// Takes the ship and all that is around it away while a panel covers most of it: the mast, antlers and half a face would stick out behind the edge.
/// </summary>
public sealed class ClearSea : Component
{
    static readonly Veil sea = new(static () => BattleManager.Instance.Scene?.BattleRootObject);

    protected override void OnEnable() => sea.Add();
    protected override void OnDisable() => sea.Remove();
}
