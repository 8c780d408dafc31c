using System.Diagnostics.CodeAnalysis;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using LanternStreet.Game.DevTools.Tools;

namespace LanternStreet.Tests.DevTools;

/// <summary>Connects the test client to a server on the loopback address.</summary>
public sealed class WebSocketClientTests : IDisposable
{
    const string HandshakeSalt = "258EAFA5-E914-47DA-95CA-C5AB0DC85B11";

    static readonly DateTimeOffset FirstDay = new(2020, 1, 1, 0, 0, 0, TimeSpan.Zero);

    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly List<string> log = [];

    public WebSocketClientTests() => listener.Start();

    string Host => $"localhost:{((IPEndPoint)listener.LocalEndpoint).Port}/v1/test";

    public void Dispose() => listener.Dispose();

    [Theory]
    [InlineData(5)]
    [InlineData(1024)]
    [InlineData(3000)]
    public async Task The_greeting_is_sent_and_the_start_of_the_reply_is_logged(int length)
    {
        var greeting = ServeAsync(new string('x', length));
        await new WebSocketClient(log.Add).WebSocket($"ws://{Host}");

        Assert.Equal("hello", await greeting);
        Assert.Equal([new string('x', Math.Min(length, 1024))], log);
    }

    [Fact]
    public async Task A_certificate_that_nobody_has_signed_is_refused()
    {
        var server = RefuseCertificateAsync();
        await new WebSocketClient(log.Add).WebSocket($"wss://{Host}");
        await server;
        Assert.Contains("certificate", Assert.Single(log), StringComparison.OrdinalIgnoreCase);
    }

    [Theory]
    [InlineData("ws://localhost:1/v1/test")]
    [InlineData("not an address")]
    [InlineData("http://localhost:1")]
    public async Task Without_a_server_the_reason_is_logged(string address)
    {
        await new WebSocketClient(log.Add).WebSocket(address);
        Assert.NotEmpty(Assert.Single(log));
    }

    [SuppressMessage("Security", "CA5350", Justification = "The protocol's handshake prescribes SHA-1.")]
    async Task<string> ServeAsync(string reply)
    {
        using var connection = await listener.AcceptTcpClientAsync();
        var stream = connection.GetStream();
        using var reader = new StreamReader(stream, Encoding.ASCII, leaveOpen: true);
        var key = "";
        while (await reader.ReadLineAsync() is { Length: > 0 } line)
            if (line.StartsWith("Sec-WebSocket-Key:", StringComparison.OrdinalIgnoreCase)) key = line.Split(':', 2)[1].Trim();
        var accept = Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + HandshakeSalt)));
        await stream.WriteAsync(Encoding.ASCII.GetBytes(
            $"HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: {accept}\r\n\r\n"));
        using var socket = WebSocket.CreateFromStream(stream, new WebSocketCreationOptions { IsServer = true });
        var buffer = new byte[100];
        var received = await socket.ReceiveAsync(buffer, CancellationToken.None);
        await socket.SendAsync(Encoding.UTF8.GetBytes(reply), WebSocketMessageType.Text, endOfMessage: true, CancellationToken.None);
        return Encoding.UTF8.GetString(buffer, 0, received.Count);
    }

    async Task RefuseCertificateAsync()
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        using var certificate = request.CreateSelfSigned(FirstDay, FirstDay.AddYears(100));
        using var connection = await listener.AcceptTcpClientAsync();
        await using var stream = new SslStream(connection.GetStream());
        await Record.ExceptionAsync(async () =>
        {
            await stream.AuthenticateAsServerAsync(certificate);
            await stream.ReadExactlyAsync(new byte[1]);
        });
    }
}
