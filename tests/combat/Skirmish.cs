using Dragonship.Tests;

namespace Zu.Combat.Tests;

/// <summary>A battle of the combat runtime with nothing around it. Its units have a radius of 1 and stand on a line.</summary>
sealed class Skirmish : IDisposable
{
    readonly ContentFolder content;

    public Skirmish(params (string Path, string Text)[] files)
    {
        content = new(files);
        Log.Written += Listen;
        Battle = new SceneObject("Battle").AddComponent<BattleContext>();
    }

    public BattleContext Battle { get; }
    public List<string> Heard { get; } = [];
    public IReadOnlyList<string> Errors => content.Errors;

    public static UnitEntity Add(GroupType team, float x = 0, UnitDataObject? data = null, Action<GameUnitView>? prepare = null)
    {
        var view = new SceneObject(team.ToString()) { Position = new(x, 0, 0) }.AddComponent<GameUnitView>();
        view.mGroupType = team;
        if (data != null) view.mUnitData = data;
        prepare?.Invoke(view);
        World.Step();
        return view.mUnitEntity!;
    }

    /// <summary>One unit on each side, and the battle has begun.</summary>
    public (UnitEntity Own, UnitEntity Enemy) Begin(float apart = 10, UnitDataObject? data = null)
    {
        var units = (Add(GroupType.SelfTeam, 0, data), Add(GroupType.EnemyTeam, apart));
        Battle.StartBattle();
        return units;
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        content.Dispose();
    }

    void Listen(LogLevel level, string text) => Heard.Add(text);
}
