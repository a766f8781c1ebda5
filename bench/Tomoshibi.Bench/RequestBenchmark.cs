using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;
using BenchmarkDotNet.Attributes;
using Tomoshibi.Engine;

namespace Tomoshibi.Bench;

/// <summary>
/// One session request over loopback, from the call to the callback, beside the same bytes sent and received by a bare
/// <see cref="HttpClient"/>. The difference is what queue, encryption, decoding and frames cost.
/// </summary>
public class RequestBenchmark
{
    readonly HttpClient http = new();
    readonly HttpListener listener = new();
    byte[] answer = [];
    string iv = "";
    string address = "";
    string body = "";
    JsonRpc client = null!;

    [GlobalSetup]
    public void StartServer()
    {
        Log.Minimum = LogLevel.Error;
        Runtime.Start();
        client = new Node().Add<JsonRpc>();

        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        }
        client.DomainName = address;

        var key = JsonRpc.SessionKey("", "", "");
        var ivBytes = RandomNumberGenerator.GetBytes(16);
        iv = Convert.ToBase64String(ivBytes);
        answer = JsonRpc.EncryptString(key, ivBytes, """{"res":0,"news_messages":["灯火祭、開催中！"],"last_activity":1}""");
        body = Convert.ToBase64String(
            JsonRpc.EncryptString(key, Encoding.ASCII.GetBytes(JsonRpc.CreateIV()), """{"type":0,"last_activity":1}"""));

        listener.Prefixes.Add(address);
        listener.Start();
        _ = Task.Run(Answer);
    }

    [GlobalCleanup]
    public void StopServer()
    {
        listener.Close();
        Runtime.Stop();
    }

    [Benchmark(Baseline = true)]
    public byte[] BareHttpClient()
    {
        using var form = new FormUrlEncodedContent([new("p", body)]);
        using var response = http.PostAsync(address + "periodic_connect", form).Result;
        return response.Content.ReadAsByteArrayAsync().Result;
    }

    [Benchmark]
    public string[]? CallToCallback()
    {
        JsonRpc.Periodic_connectRes? received = null;
        var packet = client.Periodic_connect(PeriodicConnectType.Default, response => received = response, null,
            JsonRpcPacket.RetryType.Through);
        while (!packet.isDone) Runtime.Step(0.001);
        return received!.news_messages;
    }

    async Task Answer()
    {
        while (listener.IsListening)
        {
            var context = await listener.GetContextAsync();
            await context.Request.InputStream.CopyToAsync(Stream.Null);
            context.Response.Headers["SESSION-ID"] = iv;
            context.Response.Close(answer, willBlock: false);
        }
    }
}
