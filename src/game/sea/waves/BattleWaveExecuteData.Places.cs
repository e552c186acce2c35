using System.Numerics;

namespace Dragonship.Sea;

// Where an entry's enemies come up. All places count from the middle of the field, where the ship stands.
public partial class BattleWaveExecuteData
{
    const float FarAbove = 13.5f, HalfWidth = 4.5f;

    string mEnemyCreatePosType = "";
    float mEnemyCreatePosRange, mEnemyCreatePosX, mEnemyCreatePosY;

    /// <summary>The formations that may be drawn, each by its place in the wave's list, from 1.</summary>
    List<string> mFormationIdList = [];
    List<int> mFormationIdWeightList = [];

    Vector2 FindPlace() => mEnemyCreatePosType switch
    {
        "Random" => new(Within(mEnemyCreatePosRange), Within(mEnemyCreatePosRange)),
        "Base" => new(RandomHelper.RandomRange(-8, 8), IsHeads() ? FarAbove : -FarAbove),
        "Around" when HasBounds("Y") => new(Within(HalfWidth), DrawAlong("Y")),
        "Around" => new(Within(HalfWidth), RandomHelper.RandomRange(6f, 7f) * (IsHeads() ? -1 : 1)),
        _ => Vector2.Zero,
    };

    void SendFormation()
    {
        var enemy = DrawEnemy();
        var origin = new Vector2(DrawAlong("X"), DrawAlong("Y"));
        if (Draw("FormationId", mFormationIdList, mFormationIdWeightList, mBattleFormationList) is not { } name) return;
        foreach (var mark in Templates.Load($"Common/Battle/Prefab/WaveFormation/{name}.prefab", this)?.Children ?? [])
            Send(origin + new Vector2(mark.LocalPosition.X, mark.LocalPosition.Y), enemy);
    }

    bool HasBounds(string axis) => entry.Has("EnemyCreateMinPos" + axis) && entry.Has("EnemyCreateMaxPos" + axis);

    /// <summary>Between the entry's bounds; without them, at its one place.</summary>
    float DrawAlong(string axis)
    {
        var (least, most) = HasBounds(axis) ? ("EnemyCreateMinPos", "EnemyCreateMaxPos") : ("EnemyCreatePos", "EnemyCreatePos");
        return RandomHelper.RandomRange(entry.Number(least + axis), entry.Number(most + axis));
    }

    static float Within(float range) => RandomHelper.RandomRange(-range, range);

    static bool IsHeads() => RandomHelper.RandomRange(1, 100) < 50;
}
