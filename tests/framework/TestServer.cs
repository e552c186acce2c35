using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Dragonship.Tests;

/// <summary>A small server on this machine that answers as the test says.</summary>
sealed class TestServer : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public TestServer()
    {
        listener.Start();
        Task.Run(Serve);
    }

    public string Url => $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}/";

    /// <summary>Whole requests as they came.</summary>
    public List<string> Requests { get; } = [];

    /// <summary>The answer to a request by its number, from 1.</summary>
    public Func<int, string> Reply { get; set; } = _ => "";

    public static string Write(string status, string body) => $"HTTP/1.1 {status}\r\nContent-Length: {Encoding.UTF8.GetByteCount(body)}\r\nConnection: close\r\n\r\n{body}";

    /// <summary>Lets the game run until something came over the net.</summary>
    public static void RunUntil(Func<bool> isTrue)
    {
        for (var tries = 0; !isTrue(); tries++)
        {
            Assert.True(tries < 500, "It took too long");
            World.Step();
            Thread.Sleep(10);
        }
    }

    public void Dispose() => listener.Dispose();

    void Serve()
    {
        try
        {
            while (true)
            {
                using var client = listener.AcceptTcpClient();
                client.ReceiveTimeout = 200;
                var buffer = new byte[8192];
                var text = "";
                try
                {
                    // The body comes behind the head, sometimes in a packet of its own.
                    do text += Encoding.UTF8.GetString(buffer, 0, client.GetStream().Read(buffer));
                    while (!text.Contains("}"));
                }
                catch (IOException)
                {
                }
                Requests.Add(text);
                client.GetStream().Write(Encoding.UTF8.GetBytes(Reply(Requests.Count)));
            }
        }
        catch (SocketException)
        {
            // The test is over.
        }
    }
}
