/*
 * Feeds small JSON scripts to BattleWaveData and checks how many enemies come, where they stand
 * and whether the wave ends; one more test asks MapMsg for a way around banned nodes. The wave
 * tests open a SeaGame before Begin, because the enemies are read back from its manager. They call
 * BattleUpdate themselves with a time step, so the wave advances without World.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

public class WaveTests
{
    /// <summary>
    /// The enemy and formation strings are set before Init reads the script, and WaveStart comes
    /// last.
    /// </summary>
    static BattleWaveData Begin(JsonObject script)
    {
        var wave = new BattleWaveData();
        wave.SetEnemyString("crab");
        wave.SetFormationString("Wedge");
        wave.Init(1, script);
        wave.WaveStart();
        return wave;
    }

    /// <summary>
    /// The counts fit a speed per minute with the first enemy at once: 20 for 10 seconds sends at
    /// 0, 3, 6 and 9, which makes 4; 30 for 5 seconds sends at 0, 2 and 4. Speed 0 still sends one.
    /// </summary>
    [Theory]
    [InlineData("""{"ExecuteType":"RandomEnemy","ExecuteDurationTime":10,"EnemyCreateSpeed":20,"EnemyCreatePosType":"Around","EnemyList":[{"EnemyId":"1","Weight":1}]}""", 4)]
    [InlineData("""{"ExecuteType":"RandomEnemy","ExecuteDurationTime":10,"EnemyCreateSpeed":0,"EnemyCreatePosType":"Base","EnemyList":[{"EnemyId":"1","Weight":1}]}""", 1)]
    [InlineData("""{"ExecuteType":"AppointEnemy","ExecuteStartTime":4,"EnemyCreatePosY":6,"EnemyList":[{"EnemyId":"1","Weight":1}]}""", 1)]
    [InlineData("""{"ExecuteType":"AppointEnemy","EnemyList":[{"EnemyId":"7","Weight":1}]}""", 0)]
    [InlineData("""{"ExecuteType":"RandomEnemy","ExecuteDurationTime":5,"EnemyCreateSpeed":30,"EnemyCreatePosType":"Random","EnemyCreatePosRange":3,"EnemyList":[{"EnemyId":"1","Weight":1}]}""", 3)]
    [InlineData("""{"ExecuteType":"Picnic"}""", 0)]
    public void An_entry_sends_its_enemies_and_ends(string entry, int expected)
    {
        Faults.Expect("EnemyId 7", "Picnic");
        using var game = new SeaGame();
        var script = new JsonObject { ["ExecuteList"] = new JsonArray(JsonNode.Parse(entry)) };
        var wave = Begin(script);
        // 720 steps make 12 seconds, enough for the longest entry and for the one that starts at
        // 4.
        for (var i = 0; i < 12 * 60; i++) wave.BattleUpdate(1 / 60f);
        Assert.Equal(expected, SeaGame.Manager.GetBattleEnemyNum());
        if (expected > 0) Assert.Equal(expected, wave.GetAllEnemyNum());
        // Entries with an unknown enemy or type must end too, or the wave would never be over.
        Assert.True(wave.IsAllExecuteFinish());
    }

    [Fact]
    public void A_way_leads_around_what_stands_there()
    {
        var map = new MapMsg();
        // The way leaves out the start and includes the goal.
        Assert.Equal([(11, 10), (12, 10), (13, 10)], Way(map));
        map.ChangeMapNodeSign(new(11, 10), MapSign.BAN);
        Assert.DoesNotContain((11, 10), Way(map));
        // Bans the whole column x = 11, which lies between start and goal, so no detour is left
        // and the list is empty.
        for (var y = 0; y < MapMsg.mColNum; y++) map.ChangeMapNodeSign(new(11, y), MapSign.BAN);
        Assert.Empty(Way(map));

        static List<(int, int)> Way(MapMsg map) => [.. map.FindRoad(new(10, 10), new(13, 10)).Select(node => (node.X, node.Y))];
    }

    [Fact]
    public void A_formation_comes_at_once_in_its_shape()
    {
        using var game = new SeaGame();
        var script = JsonNode.Parse("""
            {"ExecuteList": [{"ExecuteType": "RandomEnemy", "ExecuteDurationTime": 1, "EnemyCreateSpeed": 10, "EnemyCreatePosType": "Formation",
              "EnemyCreatePosX": 1, "EnemyCreateMinPosY": 6, "EnemyCreateMaxPosY": 6,
              "EnemyList": [{"EnemyId": "1", "Weight": 1}], "FormationList": [{"FormationId": "1", "Weight": 1}]}]}
            """)!.AsObject();
        var wave = Begin(script);
        wave.BattleUpdate(0.1f);

        var places = SeaGame.Manager.GetAppointCampUnitList(BattleObjectCampType.ENEMY).Select(enemy => (Math.Round(enemy.Pos.X, 1), Math.Round(enemy.Pos.Y, 1)));
        // The first stands at the given place; each further row is 1.2 wider to both sides and 0.8
        // higher: 1 - 1.2 = -0.2 and 1 + 1.2 = 2.2 at 6.8. The order counts as well.
        Assert.Equal([(1, 6), (-0.2, 6.8), (2.2, 6.8), (-1.4, 7.6), (3.4, 7.6)], places);
        // Over after 0.1 seconds, although the entry's duration is 1.
        Assert.True(wave.IsAllExecuteFinish());
    }
}
