/*
 * Sends one drawn enemy to the fixed place its script entry names and finishes in the same call,
 * so nothing follows.
 */
using System.Text.Json.Nodes;

namespace Dragonship.Sea;

/// <summary>One enemy at a given place.</summary>
sealed class AppointEnemyEntry(JsonObject entry) : BattleWaveExecuteData
{
    readonly float x = entry.Number("EnemyCreatePosX"), y = entry.Number("EnemyCreatePosY");

    public override int GetAllEnemyNum() => 1;

    protected override void Execute(float time)
    {
        Send(DrawEnemy(), x, y);
        FinishExecute();
    }
}
