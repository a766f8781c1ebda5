/*
 * Sends requests through Web to an HttpListener that the test itself answers. The constructor
 * finds a free port and starts the server, and Dispose closes it and resets the state Web keeps.
 * In most tests Send is started but not awaited, the test takes the request from the server,
 * checks and answers it, and only then awaits the end. Awaiting earlier would wait for an answer
 * that the same method has yet to give.
 */
using System.Net;
using System.Text;

namespace Tomoshibi.Engine.Tests;

/// <summary>Against a real server on loopback: the rules that matter are those of the wire.</summary>
public sealed class WebTests : IDisposable
{
    readonly HttpListener _server = new();
    readonly string _root;

    public WebTests()
    {
        // Port 0 lets the system choose a free one, which a listener's prefix can't ask for. The
        // probe must be gone before the server takes the port.
        using (var probe = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            _root = $"http://localhost:{((IPEndPoint)probe.LocalEndpoint).Port}/";
        }

        _server.Prefixes.Add(_root);
        _server.Start();
    }

    public void Dispose()
    {
        _server.Close();
        Web.Reset();
    }

    [Fact]
    public async Task AFormArrivesAsWrittenWithOwnHeaders()
    {
        // Plus, slash, equals sign, ampersand, space and letters beyond ASCII would each arrive
        // changed or cut off without encoding.
        const string value = "a+b/c== &ü 灯火";
        using var request = Web.PostForm(_root, ("p", value));
        request.Headers["session-id"] = "000a";
        request.Headers["Cookie"] = "sid=1";
        var sent = request.Send();

        var context = await _server.GetContextAsync();
        using var reader = new StreamReader(context.Request.InputStream);
        var body = await reader.ReadToEndAsync();
        Assert.Equal("POST", context.Request.HttpMethod);
        // The hex digits of an escape may be in either case: %2B and %2b mean the same.
        Assert.Equal("p=" + WebUtility.UrlEncode(value), body, ignoreCase: true);
        Assert.Equal("000a", context.Request.Headers["session-id"]);
        Assert.Equal("sid=1", context.Request.Headers["Cookie"]);

        Answer(context, 200, "はい");
        await sent;
        Assert.Equal("はい", request.Text);
    }

    [Theory]
    [InlineData(500)]
    [InlineData(302)]
    public async Task EveryStatusIsAnAnswerWithHeadersAndBody(int status)
    {
        using var request = Web.Get(_root);
        var sent = request.Send();
        var context = await _server.GetContextAsync();
        context.Response.AddHeader("NP-ERROR", "6");
        // A 302 with this address must come back as it is; following it would send a request that
        // nobody answers here.
        context.Response.AddHeader("Location", _root + "elsewhere");
        context.Response.AddHeader("Set-Cookie", "sid=1; Path=/");
        Answer(context, status, "no");
        await sent;

        Assert.False(request.Failed);
        // The header is sent as NP-ERROR and read as np-error, so names are looked up regardless
        // of case.
        Assert.Equal((status, "6", "no"), (request.Status, request.AnswerHeaders["np-error"], request.Text));

        using var second = Web.Get(_root);
        sent = second.Send();
        context = await _server.GetContextAsync();
        // The cookie set by the first answer must not come back by itself.
        Assert.Null(context.Request.Headers["Cookie"]);
        Answer(context, 200, "");
        await sent;
    }

    [Fact]
    public async Task ProgressFollowsTheBytesAndSilenceEndsTheRequest()
    {
        using var request = Web.Get(_root);
        var sent = request.Send();
        var context = await _server.GetContextAsync();
        // Announces 4000 bytes but sends 1000, which makes the progress 0.25 and leaves the
        // request waiting for more.
        context.Response.ContentLength64 = 4000;
        context.Response.OutputStream.Write(new byte[1000]);
        context.Response.OutputStream.Flush();
        while (request.ReceivedBytes < 1000 && !request.IsDone) await Task.Delay(1);
        Assert.Equal(0.25f, request.Progress);

        // Counts from the next byte on: a busy machine may have taken longer to come this far.
        request.Timeout = 0.5f;
        context.Response.OutputStream.WriteByte(0);
        context.Response.OutputStream.Flush();
        await sent;
        Assert.True(request.Failed);
        // The status came with the headers and stays, though the body failed.
        Assert.Equal(200, request.Status);
    }

    [Fact]
    public async Task NoServerAndBadInputAreFailuresWithoutAStatus()
    {
        _server.Close();
        using var refused = Web.Get(_root);
        using var missingFile = Web.Get("/no/such/file");
        using var badHeader = Web.Get(_root);
        // A line break in a value would start a header of its own, so the request must fail.
        badHeader.Headers["x"] = "a\r\nEvil: 1";
        using var badAddress = Web.Get("http://");
        foreach (var request in new[] { refused, missingFile, badHeader, badAddress })
        {
            // Send ends without throwing; the failure is read from the request.
            await request.Send();
            Assert.True(request.Failed);
            Assert.Equal(0, request.Status);
            Assert.NotEmpty(request.Error!);
        }
    }

    [Fact]
    public async Task ALocalFileIsReadWithStatus0()
    {
        var path = Path.GetTempFileName();
        await File.WriteAllTextAsync(path, "中身");
        using var request = Web.Get(path);
        await request.Send();
        File.Delete(path);
        // Status 0 also stands for a request that got no answer, so Failed alone tells the two
        // apart.
        Assert.Equal((false, 0, "中身", 1f), (request.Failed, request.Status, request.Text, request.Progress));
    }

    static void Answer(HttpListenerContext context, int status, string text)
    {
        // Must be set before Close, which sends the headers along with the body.
        context.Response.StatusCode = status;
        context.Response.Close(Encoding.UTF8.GetBytes(text), willBlock: false);
    }
}
