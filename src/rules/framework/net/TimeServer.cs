using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;

namespace Dragonship.Framework;

/// <summary>Asks one time server by SNTP, off the main thread.</summary>
static class TimeServer
{
    const int Port = 123;
    const int PacketLength = 48;
    const byte ClientRequest = 0x1B; // version 3, mode 3
    const int ServerMode = 4;
    const long SecondsFrom1900To1970 = 2_208_988_800;
    static readonly TimeSpan timeout = TimeSpan.FromSeconds(9);

    /// <summary>Answers in a later frame how many milliseconds the server's clock is ahead of ours, or null when it did not say.</summary>
    public static void Ask(string server, Action<long?> answer) => Task.Run(async () =>
    {
        long? difference = null;
        try
        {
            difference = await GetRemoteTime(server);
        }
        catch (Exception e)
        {
            Log.Warning($"{server}: {e.Message}");
        }
        World.Post(() => answer(difference));
    });

    static async Task<long> GetRemoteTime(string server)
    {
        using var limit = new CancellationTokenSource(timeout);
        var place = new Uri("ntp://" + server); // a name or an address, with a port or without
        var address = (await Dns.GetHostAddressesAsync(place.DnsSafeHost, limit.Token))[0];
        using var client = new UdpClient(address.AddressFamily);
        client.Connect(address, place.Port < 0 ? Port : place.Port);

        var request = new byte[PacketLength];
        request[0] = ClientRequest;
        await client.Client.SendAsync(request, limit.Token);
        var reply = (await client.ReceiveAsync(limit.Token)).Buffer;
        return ReadTime(reply) - Clock.Milliseconds;
    }

    /// <summary>The moment at which the server sent its answer. What is no proper answer throws: a wrong time is worse than none.</summary>
    public static long ReadTime(ReadOnlySpan<byte> reply)
    {
        if (reply.Length < PacketLength || (reply[0] & 7) != ServerMode || reply[1] is 0 or > 15) throw new InvalidDataException("no time in the answer");
        long seconds = BinaryPrimitives.ReadUInt32BigEndian(reply[40..]);
        long fraction = BinaryPrimitives.ReadUInt32BigEndian(reply[44..]);
        if (seconds == 0) throw new InvalidDataException("the server has no time");
        if (seconds < 1L << 31) seconds += 1L << 32; // the count starts anew in 2036
        return (seconds - SecondsFrom1900To1970) * 1000 + (fraction * 1000 >> 32);
    }
}
