/*
 * Checks the small helpers for numbers, texts, files, ids, chance, pools, copies and reflection,
 * mostly by calling them directly and comparing exact results. The tests do not build on each
 * other. Those that set the clock or create objects rely on Dispose, which removes the test clock
 * and resets the world. Where a helper is meant to log an error and carry on, Faults.Expect
 * announces it before the call. Much of what is fixed here is the answer to bad input: zero, null,
 * an empty list or a default instead of an exception.
 */
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using System.Numerics;
using OperatorType = Zu.Combat.OperatorType;

namespace Dragonship.Tests;

public sealed class HelperTests : IDisposable
{
    public void Dispose()
    {
        Clock.Use(null);
        World.Reset();
    }

    /// <summary>
    /// Signs and a decimal point are read, and whole numbers lose their fraction towards zero. An
    /// exponent, a leading blank, a lone point or null gives 0. 16777217 is 2^24 + 1, which a float
    /// cannot hold, so the int comes out one lower while the long stays exact. Beyond its range the
    /// int stops at int.MaxValue.
    /// </summary>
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
        // An unreadable part and the empty one after the last semicolon both count as 0, so
        // positions are kept. A wholly empty text gives no parts.
        Assert.Equal([3, 0, 4, 0], Utils.ParseIntStrings("3;x;4;"));
        Assert.Equal(["1", "", "2"], Utils.ParseStrings("1;;2"));
        Assert.Empty(Utils.ParseIntStrings(""));
    }

    /// <summary>
    /// Hours are not wrapped at 24, and the short form drops them: 3725 = 3600 + 2 * 60 + 5 becomes
    /// 02:05. The form with days begins only above 86400, so exactly one day is still 24:00:00,
    /// while 90000 = 86400 + 3600 is one day and one hour.
    /// </summary>
    [Theory]
    [InlineData(3725, "01:02:05", "02:05", "01:02:05")]
    [InlineData(86400, "24:00:00", "00:00", "24:00:00")]
    [InlineData(86401, "24:00:01", "00:01", "1天00时")]
    [InlineData(90000, "25:00:00", "00:00", "1天01时")]
    public void Durations_are_written(long seconds, string hours, string minutes, string days) =>
        Assert.Equal((hours, minutes, days), (Utils.GetTimeHMS(seconds), Utils.GetTimeMS(seconds), Utils.GetTimeDHMS(seconds)));

    /// <summary>
    /// Parts are compared as numbers, so 10 comes after 9. When all shared parts are equal, the
    /// version with fewer parts is the lower one.
    /// </summary>
    [Theory]
    [InlineData("1.10", "1.9", 1)]
    [InlineData("2", "2", 0)]
    [InlineData("1.2", "1.2.0", -1)]
    public void Versions_are_compared(string a, string b, int expected) => Assert.Equal(expected, Utils.CompareVersion(a, b));

    [Fact]
    public void Sums_are_the_usual_ones()
    {
        Assert.Equal(0xCBF43926, Crc32.GetCrc32("123456789"));
        // This sum is written in capitals, while MD5Helper.FileMD5 writes the same one in small
        // letters.
        Assert.Equal("900150983CD24FB0D6963F7D28E17F72", Utils.MD5("abc"));
    }

    [Fact]
    public void Ids_stay_unique_while_the_clock_stands_still_or_goes_back()
    {
        Faults.Expect("id is not enough");
        var now = new DateTime(2026, 1, 1);
        Clock.Use(() => now);
        var ids = new HashSet<long>();
        // The counter in an id is a ushort with 65,536 values, so 70,000 ids at one instant
        // overrun it. That is logged, and the ids must still differ.
        for (var i = 0; i < 70_000; i++) Assert.True(ids.Add(IdGenerater.GenerateId()));
        now = now.AddHours(-1);
        // An hour back, the generator must not return to times that it has already used.
        for (var i = 0; i < 1000; i++) Assert.True(ids.Add(IdGenerater.GenerateId()));

        var first = new IdStruct(ids.First());
        Assert.Equal((0, (ushort)1, ids.First()), (first.Process, first.Value, first.ToLong()));

        var (one, next) = (new InstanceIdStruct(IdGenerater.GenerateInstanceId()), IdGenerater.GenerateInstanceId());
        // Two instance ids drawn in a row differ by one in Value alone.
        Assert.Equal(next, (one with { Value = one.Value + 1 }).ToLong());
    }

    [Fact]
    public void Draws_follow_their_weights()
    {
        // A fixed seed makes the draws the same in each run.
        Dice.Seed(7);
        var (byIndex, byItem) = (new int[3], new int[3]);
        int[] items = [0, 1, 2];
        for (var i = 0; i < 110_000; i++)
        {
            byIndex[RandomHelper.RandomWeightsIndex([0, 5, 5])]++;
            byItem[RandomHelper.RandomItemByWeights(items, [0, 5, 5])]++;
        }
        Assert.Equal(0, byIndex[0]);
        // The shares fit a draw from 0 to 10 with both ends included, eleven values for a weight
        // of ten. By index the extra value goes to the first weight above zero: 6 / 11 of 110,000
        // is 60,000. By item it goes to the very first item, even at weight 0: 1 / 11 is 10,000.
        Assert.InRange(byIndex[1], 59_000, 61_000); // 6 of 11
        Assert.InRange(byItem[0], 9_500, 10_500); // 1 of 11
        // With nothing to choose from, the index is 0 and the item is the default of its type,
        // null or 0.
        Assert.Equal(0, RandomHelper.RandomWeightsIndex([0, 0]));
        Assert.Null(RandomHelper.RandomItemByWeights(["a"], []));
        Assert.Equal(0, RandomHelper.RandomItem(new List<int>()));
    }

    /// <summary>
    /// Up is 0 and angles grow to the left, so left is 90 and right is 270. The z of 5 must not
    /// matter, and no direction at all gives 0.
    /// </summary>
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
        // The key with angle brackets only survives the way there and back if it is escaped in the
        // XML.
        var map = new SerializableDictionary<string, int> { ["船"] = 1, ["<b>"] = 2 };
        Assert.Equal(map, SerializeHelper.XmlDeserializeFromXmlString<SerializableDictionary<string, int>>(SerializeHelper.SerializeToXmlString(map)));
        Assert.Null(SerializeHelper.XmlDeserializeFromXmlString<SerializableDictionary<string, int>>("<broken"));
    }

    [Fact]
    public void Files_are_copied_found_and_deleted_where_they_are_meant()
    {
        var top = Directory.CreateTempSubdirectory("dragonship").FullName;
        string At(string path) => Path.Combine(top, path);
        string Left()
        {
            var files = new List<string>();
            FileHelper.GetAllFiles(files, top);
            // Sorted and with forward slashes, so the result depends neither on the platform nor
            // on the order in which files are found.
            return string.Join(' ', files.Select(file => Path.GetRelativePath(top, file).Replace('\\', '/')).Order());
        }
        Directory.CreateDirectory(At("a/deep"));
        File.WriteAllText(At("a/deep/x.apk"), "abc");
        SerializeHelper.SerializerObject(At("a/y.xml"), new SerializableDictionary<string, int>(new Dictionary<string, int> { ["船"] = 1 }));

        // Copying a folder into its own subfolder would feed on its own copies, so it is refused.
        Assert.Throws<IOException>(() => FileHelper.CopyDirectory(At("a"), At("a/deep")));
        FileHelper.CopyDirectory(At("a"), At("b"));
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", MD5Helper.FileMD5(At("b/deep/x.apk")));
        Assert.Equal(1, SerializeHelper.DeSerializerObject<SerializableDictionary<string, int>>(At("b/y.xml"))!["船"]);
        // Deletes by ending and also in subfolders: a/deep/x.apk goes, a/y.xml stays, and the copy
        // under b is not touched.
        FileHelper.DeleteFile(At("a"), ".apk");
        Assert.Equal("a/y.xml b/deep/x.apk b/y.xml", Left());
        // Empties the folder but keeps the folder itself.
        FileHelper.CleanDirectory(At("b"));
        Assert.Equal(("a/y.xml", true), (Left(), Directory.Exists(At("b"))));
        // The file went with the cleaning. This reader throws when it is missing, while the two
        // tried below answer null.
        Assert.ThrowsAny<IOException>(() => SerializeHelper.DeSerializerObject<string>(At("b/y.xml")));

        Faults.Expect("json解析失败");
        var crate = new Crate { Mark = "茶" };
        Assert.True(SerializeHelper.JsonSerilize(At("c.json"), crate) && SerializeHelper.XmlSerialize(At("c.xml"), crate));
        Assert.Equal(("茶", "茶"), (SerializeHelper.JsonDeSerilize<Crate>(At("c.json"))!.Mark, SerializeHelper.XmlDeserialize<Crate>(At("c.xml"))!.Mark));
        Assert.Equal((null, null), (SerializeHelper.JsonDeSerilize<Crate>(At("c.xml")), SerializeHelper.XmlDeserialize<Crate>(At("none.xml"))));
        Directory.Delete(top, recursive: true);
    }

    [Fact]
    public void A_key_of_many_values_goes_with_its_last()
    {
        var map = new MultiMap<int, string>();
        foreach (var (key, value) in new[] { (2, "c"), (1, "a"), (1, "b") }) map.Add(key, value);
        // Keys are kept in order, so 1 is first although 2 was added before it. Removing a value
        // that is already gone returns false.
        Assert.Equal((true, false, "b", 1), (map.Remove(1, "a"), map.Remove(1, "a"), map.GetOne(1), map.FirstKey()));
        map.Remove(1, "b");
        map.Add(3, "d");
        // Key 1 left with its last value, so 2 is now first, and the new key starts with nothing
        // but its own value.
        Assert.Equal((2, "d"), (map.FirstKey(), Assert.Single(map.GetAll(3))));
    }

    /// <summary>
    /// The remainder takes the sign of the old value, so -7 and 3 give -1. Equal returns the
    /// operand, and a kind of 0 leaves the old value as it is. The comparison puts the result on
    /// the left: 1 is less than 7.
    /// </summary>
    [Theory]
    [InlineData(7, 3, OperatorType.Modulo, 1, JudgeType.LT)]
    [InlineData(-7, 3, OperatorType.Modulo, -1, JudgeType.GT)]
    [InlineData(7, 2, OperatorType.Divide, 3.5f, JudgeType.LTE)]
    [InlineData(7, 3, OperatorType.Equal, 3, JudgeType.NE)]
    [InlineData(7, 3, (OperatorType)0, 7, JudgeType.E)]
    public void Data_chooses_the_arithmetic_and_the_comparison(float old, float operand, OperatorType kind, float expected, JudgeType toOld)
    {
        Assert.Equal(expected, MathHelper.GetOperatorResult(old, operand, kind));
        // A comparison outside the known ones is false, not an error.
        Assert.Equal((true, false), (MathHelper.IsJudgeTrue(expected, old, toOld), MathHelper.IsJudgeTrue(expected, old, (JudgeType)7)));
    }

    [Fact]
    public void A_heading_does_not_turn_the_picture()
    {
        var unit = new SceneObject("Unit") { LocalRotation = 10 };
        MathHelper.SetRotation(unit, -30);
        MathHelper.Fix2DRotation(unit);
        // The heading is brought into the range of a circle, -30 + 360 = 330, and kept apart from
        // the object's own LocalRotation, which stays at 10.
        Assert.Equal((330f, 90f, 10f), (MathHelper.GetRotation(unit), Attitude.Of(unit).Pitch, unit.LocalRotation));
    }

    [Fact]
    public void Bytes_members_and_expressions_are_read()
    {
        var bytes = new byte[5];
        ByteHelper.WriteTo(bytes, 1, 0x0A0B0C0D);
        Assert.Equal("000D0C0B0A", ByteHelper.ToHex(bytes));
        // EnumIndex gives the position among the members, not the value: 3 stands at index 2, and
        // an unknown value gives -1.
        Assert.Equal((2, -1), (EnumHelper.EnumIndex<JudgeType>(3), EnumHelper.EnumIndex<JudgeType>(9)));
        // Names must match in case; otherwise the answer is the Default member.
        Assert.Equal((LANGUAGE.TW, LANGUAGE.Default), (EnumHelper.FromString<LANGUAGE>("TW"), EnumHelper.FromString<LANGUAGE>("tw")));
        Assert.Equal(14, ExpressionHelper.TryEvaluate("2 + 3 * 4")!.Evaluate());
        Faults.Expect("2 +");
        Assert.Null(ExpressionHelper.TryEvaluate("2 +"));
    }

    [Fact]
    public void A_mail_that_cannot_go_out_is_only_logged()
    {
        Faults.Expect("The mail was not sent");
        using var content = new ContentFolder();
        EngineHelper.SendEmail("127.0.0.1", 9, "漏水", "a@example.invalid", "b@example.invalid", "", "船底");
        // SendEmail does not throw, and the failure may come later, so the test waits in real time
        // until the error is logged.
        RealTime.RunUntil(() => content.Errors.Count > 0);
    }

    /// <summary>
    /// Loopback does not count as a connection, and any better one wins over mobile data, whatever
    /// the order. Ethernet is reported under the name WiFi too.
    /// </summary>
    [Theory]
    [InlineData("无网络", NetworkInterfaceType.Loopback)]
    [InlineData("移动网络", NetworkInterfaceType.Loopback, NetworkInterfaceType.Wwanpp)]
    [InlineData("WiFi", NetworkInterfaceType.Wwanpp, NetworkInterfaceType.Ethernet)]
    public void The_network_is_named_after_the_best_connection(string name, params NetworkInterfaceType[] kinds) => Assert.Equal(name, DataAnalyticsManager.NameNetwork(kinds));

    [Fact]
    public void A_network_that_nobody_may_see_has_no_name() =>
        Assert.Equal("", DataAnalyticsManager.NameNetwork(Enumerable.Range(0, 1).Select<int, NetworkInterfaceType>(_ => throw new NetworkInformationException())));

    [Fact]
    public void The_machine_knows_its_own_addresses()
    {
        var own = NetworkInterface.GetAllNetworkInterfaces().SelectMany(network => network.GetIPProperties().UnicastAddresses).Select(unicast => unicast.Address).ToList();

        // A machine without a network may not know its own name; then no address may be made up.
        if (Record.Exception(() => Dns.GetHostAddresses(Dns.GetHostName())) is SocketException) Assert.ThrowsAny<SocketException>(NetHelper.GetAddressIPs);
        else Assert.Contains(NetHelper.GetAddressIPs().Select(IPAddress.Parse), address => IPAddress.IsLoopback(address) || own.Contains(address));
    }

    [Fact]
    public void A_pool_keeps_as_many_as_it_may()
    {
        var template = new SceneObject("Ball");
        var pool = ObjectPoolManager.Instance.Create("balls", template, 2);
        SceneObject[] balls = [pool.Get(), pool.Get(), pool.Get()];
        foreach (var ball in balls) pool.Put(ball);
        // The pool has room for two, so the third ball is destroyed when it comes back. The two
        // kept are switched off.
        Assert.Equal((2, false, false), (pool.Count, balls[0].ActiveSelf, balls[2].IsAlive()));
        // The ball that was put back first is handed out first, and switched on again.
        Assert.Equal((balls[0], true), (pool.Get(), balls[0].ActiveSelf));
        pool.SetCapacity(0);
        // Lowering the capacity destroys what the pool now holds too many of: the second ball, as
        // the first is out again.
        Assert.False(balls[1].IsAlive());
    }

    [Fact]
    public void A_pool_is_found_by_its_name_until_all_are_cleared()
    {
        Faults.Expect("对象池不存在：balls");
        var pools = ObjectPoolManager.Instance;
        pools.Create("balls", new("Ball"), 0);
        // Created with room for none, the pool would destroy the ball on its return; raised to
        // one, it must hand the same ball out again.
        pools.SetPoolCapacity("balls", 1);
        var ball = pools.Get("balls")!;
        pools.Put("balls", ball);
        Assert.Same(ball, pools.Get("balls"));
        pools.Put("balls", ball);
        pools.ClearAll();
        // Clearing destroys the waiting ball and forgets the name, so Get logs the missing pool
        // and returns null.
        Assert.Equal((false, null), (ball.IsAlive(), pools.Get("balls")));
    }

    [Fact]
    public void A_copy_shares_nothing_with_its_original()
    {
        var (player, grid, rows) = (new UserModel { mFinishedGuideGroupList = [3] }, new[] { new[] { 3 } }, new List<List<int>> { new() { 3 } });
        var copies = (Player: Clone.DepthClone(player)!, Grid: Utils.Copy(grid)!, Rows: Utils.ListCopy2(rows)!);
        // Changes the innermost value of each original. A copy that shared an inner list or array
        // would now show 4 instead of 3.
        player.mFinishedGuideGroupList[0] = grid[0][0] = rows[0][0] = 4;
        Assert.Equal((3, 3, 3), (copies.Player.mFinishedGuideGroupList[0], copies.Grid[0][0], copies.Rows[0][0]));
    }

    [Theory]
    [InlineData(nameof(Crate.Weight), true)]
    [InlineData(nameof(Crate.Price), true)]
    [InlineData(nameof(Crate.Mark), false)]
    [InlineData("Colour", false)]
    public void A_member_is_reached_by_its_name_if_it_is_of_the_right_type(string name, bool isReached)
    {
        var crate = new Crate();
        // The -1 is the fallback for a member that cannot be read. Weight is a field and Price a
        // property, and both work; Mark holds text and Colour does not exist, so neither takes the
        // 7.
        Assert.Equal((isReached, isReached ? 7 : -1), (Utils.SetProperty(crate, name, 7), Utils.GetProperty(crate, name, -1)));
    }

    [Theory]
    [InlineData(nameof(Crate.Load))]
    [InlineData(nameof(Crate.LoadInto))]
    public void A_static_method_gets_the_object_as_its_first_argument(string method)
    {
        var crate = new Crate();
        // The instance method gets only the 5, the static one the crate and then the 5. Both must
        // end at a weight of 5.
        MethodInfoHelper.Run(typeof(Crate).GetMethod(method)!, crate, 5);
        Assert.Equal(5, crate.Weight);
    }

    [Fact]
    public void Numbers_are_written_with_their_low_byte_first()
    {
        var bytes = new byte[8];
        ByteHelper.WriteTo(bytes, 1, 0x0A0B0C0Du);
        ByteHelper.WriteTo(bytes, 5, (short)-2);
        // -2 as a short is FFFE and is written as FE FF at offset 5; the bytes at both ends stay
        // 0. The second call starts at offset 3 and takes 2 bytes.
        Assert.Equal(("000D0C0B0AFEFF00", "0B0A"), (ByteHelper.ToHex(bytes), ByteHelper.ToHex(bytes, 3, 2)));
    }

    public sealed class Crate
    {
        public int Weight;
        public string Mark = "";
        public int Price { get; set; }

        /// <summary>
        /// Adds to the weight, so a method run twice by mistake would show 10, not 5.
        /// </summary>
        public void Load(int weight) => Weight += weight;
        public static void LoadInto(Crate crate, int weight) => crate.Load(weight);
    }
}
