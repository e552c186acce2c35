namespace Dragonship.UI.Common;

/// <summary>
/// Takes the ship and all that is around it away while a panel leaves only the island to be seen: from behind the panel, bits of sail and crew would stick out.
/// </summary>
public sealed class ClearCoast : Component
{
    static readonly Veil atSea = new(static () => BattleManager.Instance.Scene?.BattleRootObject);

    protected override void OnEnable() => atSea.Add();
    protected override void OnDisable() => atSea.Remove();
}
