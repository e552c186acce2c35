/*
 * Sets the game's world time against small UDP servers on this machine while the device clock
 * stands still at a fixed moment. Serve starts one server per answer function and enters its
 * address in the settings, which has to happen before WorldTimeManager looks for the time. The
 * servers answer in real time on threads of their own, so the tests step the world along with real
 * time until an answer has had its effect. The constructor resets the world and pins the clock;
 * Dispose undoes both.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.NetworkInformation;
using System.Net.Sockets;
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

/// <summary>The game's clock against time servers of our own that answer well, badly, late or never.</summary>
public sealed class TimeServerTests : IDisposable
{
    static readonly DateTime now = new(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    readonly List<UdpClient> servers = [];
    /// <summary>
    /// Holds back a server's answer until the test releases it.
    /// </summary>
    readonly TaskCompletionSource late = new();
    IPAddress home = IPAddress.Loopback;

    public TimeServerTests()
    {
        World.Reset();
        Clock.Use(() => now);
        GameSettings.Instance.NTP_CHECK_ENABLE = true;
    }

    public void Dispose()
    {
        // One test has completed this already, and a second SetResult would throw. If that test
        // fails early, this frees the server thread that still waits.
        late.TrySetResult();
        // Closing a socket makes the blocked Receive throw, which ends the server's task.
        foreach (var server in servers) server.Dispose();
        Clock.Use(null);
        World.Reset();
        Assets.Folders = [];
    }

    [Theory]
    [InlineData(7200, true)]
    [InlineData(-7200, true)]
    [InlineData(20, false)] // that small, it is the way of the answer
    public void A_wrong_device_clock_is_corrected(int seconds, bool isCorrected)
    {
        // The silent server and the one with garbage come first, so this also shows that they do
        // not keep the good answer from being used.
        Serve(Silence, Garbage, () => Time(now.AddSeconds(seconds)));
        var time = WorldTimeManager.Instance;
        Assert.False(time.IsWorldTimeSafe());
        RealTime.RunUntil(time.IsWorldTimeSafe);
        var difference = time.TimestampNow() - Utils.DateTimeToTimestamp(now, 0);
        // The difference is in milliseconds: 7200 seconds must give 7,200,000, give or take 2. For
        // 20 seconds the device clock is kept and 0 is expected, yet the time counts as safe.
        Assert.InRange(difference, (isCorrected ? seconds : 0) * 1000L - 2, (isCorrected ? seconds : 0) * 1000L + 2);
    }

    [Fact]
    public void Without_a_proper_answer_the_device_clock_goes_on_untrusted_until_a_server_comes_back()
    {
        var isBack = false;
        Serve(Garbage, () => isBack ? Time(now.AddHours(1)) : Unsynchronised());
        var time = WorldTimeManager.Instance;
        RunFor(0.3);
        Assert.Equal((false, Utils.DateTimeToTimestamp(now, 0)), (time.IsWorldTimeSafe(), time.TimestampNow()));

        isBack = true;
        RealTime.RunUntil(time.IsWorldTimeSafe);
        // Can be compared exactly because the device clock does not move.
        Assert.Equal(Utils.DateTimeToTimestamp(now.AddHours(1), 0), time.TimestampNow());

        MessageManager.Instance.EmitMessage(CommonEventType.COMMON_EVENT_TYPE_GAME_SHOW);
        Assert.False(time.IsWorldTimeSafe()); // the clock may have been changed in the meantime
    }

    [Fact]
    public void An_answer_after_the_end_of_its_round_changes_nothing()
    {
        Serve(() =>
        {
            late.Task.Wait();
            return Time(now.AddHours(5));
        });
        var time = WorldTimeManager.Instance;
        // This runs the world's time, not real time, past the end of the round while the server is
        // still blocked.
        World.Run(10.2);
        // With the list empty no further round can ask that server, so a change of the clock could
        // come only from the late answer.
        GameSettings.Instance.NTP_SERVERS = [];
        late.SetResult();
        RunFor(0.3);
        Assert.Equal((false, Utils.DateTimeToTimestamp(now, 0)), (time.IsWorldTimeSafe(), time.TimestampNow()));
    }

    [Fact]
    public void With_the_check_off_no_server_is_asked()
    {
        Serve(() => Time(now.AddHours(5)));
        GameSettings.Instance.NTP_CHECK_ENABLE = false;
        long told = 0;
        WorldTimeManager.Instance.StartRoutine(WorldTimeManager.Instance.GetWorldTime(time => told = time));
        // No step of the world lies between start and check: with the check off the routine has to
        // tell the device time straight away.
        Assert.Equal(Utils.DateTimeToTimestamp(now, 0), told);
    }

    [Fact]
    public void Who_insists_on_the_time_asks_the_player_after_each_failure()
    {
        Assets.Folders = GameTables.BuiltContent;
        var isBack = false;
        // Must come before Serve, which binds to this address. Where IPv6 is available, the test
        // thus also covers a server address written with brackets, such as [::1]:port.
        if (Socket.OSSupportsIPv6 && NetworkInterface.GetAllNetworkInterfaces().Any(HasIPv6Loopback)) home = IPAddress.IPv6Loopback;
        Serve(() => isBack ? Time(now) : Garbage());
        var asking = WorldTimeManager.Instance.StartRoutine(WorldTimeManager.Instance.UpdateWorldTime());
        RealTime.RunUntil(() => PopComponent.GetInstance().IsOpen);
        isBack = true;
        RealTime.RunUntil(WorldTimeManager.Instance.IsWorldTimeSafe);
        // The time is safe by now, yet the routine still waits, since it goes on only after the
        // player has answered the dialog.
        Assert.False(asking.IsFinished);
        new Driver().Wait(0.5f).Expect("连接超时").Tap("确定");
        RealTime.RunUntil(() => asking.IsFinished);

        static bool HasIPv6Loopback(NetworkInterface network) => network.GetIPProperties().UnicastAddresses.Any(own => own.Address.Equals(IPAddress.IPv6Loopback));
    }

    void Serve(params Func<byte[]?>[] answers)
    {
        GameSettings.Instance.NTP_SERVERS = [];
        foreach (var answer in answers)
        {
            // Port 0 lets the system choose a free one; the real port is read back for the
            // settings.
            var server = new UdpClient(new IPEndPoint(home, 0));
            servers.Add(server);
            GameSettings.Instance.NTP_SERVERS.Add(server.Client.LocalEndPoint!.ToString()!);
            // Receive blocks, hence a thread of its own. A request that is not 48 bytes long ends
            // the loop, and a null answer sends nothing.
            Task.Factory.StartNew(() =>
            {
                var from = new IPEndPoint(home, 0);
                while (server.Receive(ref from) is { Length: 48 })
                    if (answer() is { } reply) server.Send(reply, from);
            }, TaskCreationOptions.LongRunning);
        }
    }

    static byte[]? Silence() => null;
    static byte[] Garbage() => "no time today"u8.ToArray();
    /// <summary>
    /// A good reply that is nine hours ahead, except that its second byte, the stratum, is 0. Were
    /// it accepted, the clock would visibly jump.
    /// </summary>
    static byte[] Unsynchronised() => [.. Time(now.AddHours(9))[..1], 0, .. Time(now.AddHours(9))[2..]];

    /// <summary>
    /// Builds a minimal NTP reply: version 3 in server mode, stratum 2, and at byte 40 the transmit
    /// time in whole seconds since 1900, big-endian. The fraction behind it stays zero, so times
    /// passed in should have no part of a second.
    /// </summary>
    static byte[] Time(DateTime time)
    {
        var reply = new byte[48];
        reply[0] = 0x1C;
        reply[1] = 2;
        var since1900 = time - new DateTime(1900, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        BinaryPrimitives.WriteUInt32BigEndian(reply.AsSpan(40), (uint)since1900.TotalSeconds);
        return reply;
    }

    /// <summary>Real time, for the servers answer in it.</summary>
    static void RunFor(double seconds)
    {
        // 0.3 seconds make about 30 steps with 10 milliseconds of sleep each, which gives the
        // server threads time to answer.
        for (var i = 0; i < seconds * 100; i++)
        {
            World.Step();
            Thread.Sleep(10);
        }
    }
}
