using System.Numerics;

namespace Dragonship.Tests;

public sealed class HelperTests : IDisposable
{
    public void Dispose()
    {
        Clock.Use(null);
        World.Reset();
    }

    [Theory]
    [InlineData("12.9", 12, 12.9f, 12)]
    [InlineData("-12.9", -12, -12.9f, -12)]
    [InlineData("+7", 7, 7, 7)]
    [InlineData("1e5", 0, 0, 0)]
    [InlineData("abc", 0, 0, 0)]
    [InlineData(" 5", 0, 0, 0)]
    [InlineData("", 0, 0, 0)]
    [InlineData(null, 0, 0, 0)]
    [InlineData(".", 0, 0, 0)]
    [InlineData("16777217", 16777216, 16777216, 16777217)]
    [InlineData("99999999999", int.MaxValue, 1e11f, 99999999999)]
    public void Numbers_are_read_from_cells(string? text, int whole, float real, long large) =>
        Assert.Equal((whole, real, large), (Utils.IntParseByString(text), Utils.FloatParseByString(text), Utils.LongParseByString(text)));

    [Fact]
    public void Lists_keep_their_empty_parts()
    {
        Assert.Equal([3, 0, 4, 0], Utils.ParseIntStrings("3;x;4;"));
        Assert.Equal(["1", "", "2"], Utils.ParseStrings("1;;2"));
        Assert.Empty(Utils.ParseIntStrings(""));
    }

    [Theory]
    [InlineData(3725, "01:02:05", "02:05", "01:02:05")]
    [InlineData(86400, "24:00:00", "00:00", "24:00:00")]
    [InlineData(86401, "24:00:01", "00:01", "1天00时")]
    [InlineData(90000, "25:00:00", "00:00", "1天01时")]
    public void Durations_are_written(long seconds, string hours, string minutes, string days) =>
        Assert.Equal((hours, minutes, days), (Utils.GetTimeHMS(seconds), Utils.GetTimeMS(seconds), Utils.GetTimeDHMS(seconds)));

    [Theory]
    [InlineData("1.10", "1.9", 1)]
    [InlineData("2", "2", 0)]
    [InlineData("1.2", "1.2.0", -1)]
    public void Versions_are_compared(string a, string b, int expected) => Assert.Equal(expected, Utils.CompareVersion(a, b));

    [Fact]
    public void Sums_are_the_usual_ones()
    {
        Assert.Equal(0xCBF43926, Crc32.GetCrc32("123456789"));
        Assert.Equal("900150983CD24FB0D6963F7D28E17F72", Utils.MD5("abc"));
    }

    [Fact]
    public void Ids_stay_unique_while_the_clock_stands_still_or_goes_back()
    {
        Faults.Expect("id is not enough");
        var now = new DateTime(2026, 1, 1);
        Clock.Use(() => now);
        var ids = new HashSet<long>();
        for (var i = 0; i < 70_000; i++) Assert.True(ids.Add(IdGenerater.GenerateId()));
        now = now.AddHours(-1);
        for (var i = 0; i < 1000; i++) Assert.True(ids.Add(IdGenerater.GenerateId()));

        var first = new IdStruct(ids.First());
        Assert.Equal((0, (ushort)1, ids.First()), (first.Process, first.Value, first.ToLong()));
    }

    [Fact]
    public void Draws_follow_their_weights()
    {
        Dice.Seed(7);
        var (byIndex, byItem) = (new int[3], new int[3]);
        int[] items = [0, 1, 2];
        for (var i = 0; i < 110_000; i++)
        {
            byIndex[RandomHelper.RandomWeightsIndex([0, 5, 5])]++;
            byItem[RandomHelper.RandomItemByWeights(items, [0, 5, 5])]++;
        }
        Assert.Equal(0, byIndex[0]);
        Assert.InRange(byIndex[1], 59_000, 61_000); // 6 of 11
        Assert.InRange(byItem[0], 9_500, 10_500); // 1 of 11
        Assert.Equal(0, RandomHelper.RandomWeightsIndex([0, 0]));
        Assert.Null(RandomHelper.RandomItemByWeights(["a"], []));
        Assert.Equal(0, RandomHelper.RandomItem(new List<int>()));
    }

    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(-1, 0, 90)]
    [InlineData(0, -1, 180)]
    [InlineData(1, 0, 270)]
    [InlineData(1, 1, 315)]
    [InlineData(0, 0, 0)]
    public void Headings_turn_counter_clockwise_from_up(float x, float y, float expected) =>
        Assert.Equal(expected, MathHelper.GetRotationByDirection(new Vector3(x, y, 5)), 3);

    [Fact]
    public void Objects_come_back_from_xml()
    {
        Faults.Expect("此xmlString无法转成对象");
        var map = new SerializableDictionary<string, int> { ["船"] = 1, ["<b>"] = 2 };
        Assert.Equal(map, SerializeHelper.XmlDeserializeFromXmlString<SerializableDictionary<string, int>>(SerializeHelper.SerializeToXmlString(map)));
        Assert.Null(SerializeHelper.XmlDeserializeFromXmlString<SerializableDictionary<string, int>>("<broken"));
    }

    [Fact]
    public void A_pool_keeps_as_many_as_it_may()
    {
        var template = new SceneObject("Ball");
        var pool = ObjectPoolManager.Instance.Create("balls", template, 2);
        SceneObject[] balls = [pool.Get(), pool.Get(), pool.Get()];
        foreach (var ball in balls) pool.Put(ball);
        Assert.Equal((2, false, false), (pool.Count, balls[0].ActiveSelf, balls[2].IsAlive()));
        Assert.Equal((balls[0], true), (pool.Get(), balls[0].ActiveSelf));
        pool.SetCapacity(0);
        Assert.False(balls[1].IsAlive());
    }
}
