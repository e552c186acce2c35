using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.RegularExpressions;

namespace Dragonship.Tests;

/// <summary>A small server on this machine that answers as the test says.</summary>
sealed class TestServer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public TestServer()
    {
        listener.Start();
        new Thread(Serve) { IsBackground = true }.Start();
    }

    public string Url => $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}/";

    /// <summary>Whole requests as they came.</summary>
    public List<string> Requests { get; } = [];

    /// <summary>The answer to a request by its number, from 1.</summary>
    public Func<int, string> Reply { get; set; } = _ => "";

    public static string Write(string status, string body) => $"HTTP/1.1 {status}\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\nConnection: close\r\n\r\n{body}";

    public void Dispose() => listener.Dispose();

    void Serve()
    {
        try
        {
            while (true)
            {
                using var client = listener.AcceptTcpClient();
                Requests.Add(Read(client.GetStream()));
                client.GetStream().Write(Encoding.UTF8.GetBytes(Reply(Requests.Count)));
            }
        }
        catch (Exception e) when (e is SocketException or IOException or InvalidOperationException)
        {
            // The test is over.
        }
    }

    /// <summary>The head, and as much behind it as the head announces.</summary>
    static string Read(Stream stream)
    {
        var head = "";
        while (!head.EndsWith("\r\n\r\n")) head += stream.ReadByte() is >= 0 and var letter ? (char)letter : throw new EndOfStreamException();
        var body = new byte[Regex.Match(head, @"Content-Length: (\d+)") is { Success: true } length ? int.Parse(length.Groups[1].Value) : 0];
        if (body.Length > 0) stream.ReadExactly(body);
        return head + Encoding.UTF8.GetString(body);
    }
}
