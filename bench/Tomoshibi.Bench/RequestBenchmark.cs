/*
 * Sends the same kind of request to a local server in two ways, through the game's client and
 * through a plain HTTP client. Setup encrypts the answer and the plain client's body once, so the
 * baseline pays for transport only. Answer runs in the background and gives every request the same
 * bytes. CallToCallback steps the runtime itself, because the packet finishes over frames.
 */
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
    readonly HttpClient _http = new();
    readonly HttpListener _listener = new();
    byte[] _answer = [];
    string _iv = "";
    string _address = "";
    string _body = "";
    JsonRpc _client = null!;

    [GlobalSetup]
    public void StartServer()
    {
        Log.Minimum = LogLevel.Error;
        Runtime.Start();
        _client = new Node().Add<JsonRpc>();

        // Port 0 lets the system choose a free port. The probe must be closed before the listener
        // takes that port over.
        using (var probe = new TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            _address = $"http://127.0.0.1:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        }
        _client.DomainName = _address;

        var key = JsonRpc.SessionKey("", "", "");
        var ivBytes = RandomNumberGenerator.GetBytes(16);
        _iv = Convert.ToBase64String(ivBytes);
        // Encrypted with the IV that Answer sends along in a header, which the client needs to
        // read it.
        _answer = JsonRpc.EncryptString(key, ivBytes, """{"res":0,"news_messages":["灯火祭、開催中！"],"last_activity":1}""");
        _body = Convert.ToBase64String(
            JsonRpc.EncryptString(key, Encoding.ASCII.GetBytes(JsonRpc.CreateIV()), """{"type":0,"last_activity":1}"""));

        _listener.Prefixes.Add(_address);
        // Must come before the task starts, because Answer's loop runs only while the listener is
        // listening.
        _listener.Start();
        _ = Task.Run(Answer);
    }

    [GlobalCleanup]
    public void StopServer()
    {
        // Also ends the background task, whose pending wait for a request fails when the listener
        // closes.
        _listener.Close();
        Runtime.Stop();
    }

    [Benchmark(Baseline = true)]
    public byte[] BareHttpClient()
    {
        using var form = new FormUrlEncodedContent([new("p", _body)]);
        using var response = _http.PostAsync(_address + "periodic_connect", form).Result;
        return response.Content.ReadAsByteArrayAsync().Result;
    }

    [Benchmark]
    public string[]? CallToCallback()
    {
        JsonRpc.Periodic_connectRes? received = null;
        // The callback fills the variable during one of the steps below. Steps are only 0.001 s of
        // game time, and follow each other without a pause.
        var packet = _client.Periodic_connect(PeriodicConnectType.Default, response => received = response, null,
            JsonRpcPacket.RetryType.Through);
        while (!packet.isDone) Runtime.Step(0.001);
        return received!.news_messages;
    }

    async Task Answer()
    {
        while (_listener.IsListening)
        {
            var context = await _listener.GetContextAsync();
            // Reads the request to its end before answering, though nothing in it matters for the
            // answer.
            await context.Request.InputStream.CopyToAsync(Stream.Null);
            context.Response.Headers["SESSION-ID"] = _iv;
            context.Response.Close(_answer, willBlock: false);
        }
    }
}
