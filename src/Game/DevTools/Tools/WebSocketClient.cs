using System.Net.WebSockets;
using System.Text;

namespace LanternStreet.Game.DevTools.Tools;

/// <summary>
/// Tests the connection to a developer's server: sends a greeting and logs the first reply. Certificates are checked as usual. The
/// game itself never connects to anything.
/// </summary>
/// <param name="log">Receives the reply, or the reason why there is none.</param>
public sealed class WebSocketClient(Action<string> log)
{
    /// <summary>The setting that holds the server's address, such as <c>wss://localhost:8800/v1/test</c>.</summary>
    public const string AddressSetting = "WebSocketTestAddress";

    const string Greeting = "hello";
    const int LongestReply = 1024;

    static readonly TimeSpan Timeout = TimeSpan.FromSeconds(30);

    public async Task WebSocket(string address)
    {
        try
        {
            using var timeout = new CancellationTokenSource(Timeout);
            using var socket = new ClientWebSocket();
            await socket.ConnectAsync(new Uri(address), timeout.Token);
            await socket.SendAsync(Encoding.UTF8.GetBytes(Greeting), WebSocketMessageType.Binary, endOfMessage: true, timeout.Token);
            var buffer = new byte[LongestReply];
            var reply = await socket.ReceiveAsync(buffer, timeout.Token);
            log(Encoding.UTF8.GetString(buffer, 0, reply.Count));
        }
        catch (Exception error) when (error is WebSocketException or UriFormatException or ArgumentException or OperationCanceledException)
        {
            log(error.GetBaseException().Message);
        }
    }
}
