namespace Dragonship.Battle;

/// <summary>The giant of the trench dozes only while he is fought for the first of his treasures; later on he knows who comes.</summary>
public sealed class GiantEyes : Component
{
    protected override void OnEnable()
    {
        var dungeon = StaticDataInterface.Dungeon.GetDungeonData(BattleManager.Instance?.mCurBattleChapterData?.levelID ?? 0);
        GetComponent<Figure>()!.SetLook("eyes", dungeon?.Difficult > 1 ? "eyes_3" : null);
    }
}
