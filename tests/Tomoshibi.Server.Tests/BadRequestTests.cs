/*
 * Sends broken, foreign and oversized requests to a running server, and checks that they are
 * refused and that it goes on answering. RawClient posts without a session, RawSession with one,
 * and Refuses holds the common check: status 400 and one number in the NP-ERROR header. The class
 * shares one server, so a test that changes its state has to change it back.
 */
using System.Net;

namespace Tomoshibi.Server.Tests;

public sealed class BadRequestTests(RunningServer server) : IClassFixture<RunningServer>, IDisposable
{
    readonly RawClient _client = new(server.Process);

    public void Dispose() => _client.Dispose();

    /// <summary>
    /// Nothing at all, a list, JSON that breaks off, missing fields and fields of the wrong kind:
    /// all of them get the same number.
    /// </summary>
    [Theory]
    [InlineData("boot/check", "")]
    [InlineData("boot/check", "[1]")]
    [InlineData("boot/check", "{\"aid\":")]
    [InlineData("auth/login", "{}")]
    [InlineData("auth/login", """{"aid":5}""")]
    [InlineData("auth/signup", """{"name":"a","uid":"short"}""")]
    [InlineData("auth/signup", """{"name":{"a":[]},"uid":null}""")]
    public async Task AMalformedOpenCallIsRefused(string method, string body) => await Refuses(_client.Post(method, body), "1");

    /// <summary>
    /// Only the fourth body has both fields as plain numbers, and it alone gets 5. The others fail
    /// by their form: a text for type, a number beyond 32 bits, a missing last_activity, a list.
    /// </summary>
    [Theory]
    [InlineData("""{"type":"x","last_activity":1}""", "1")]
    [InlineData("""{"type":99999999999,"last_activity":1}""", "1")]
    [InlineData("""{"type":0}""", "1")]
    [InlineData("""{"type":0,"last_activity":7}""", "5")]
    [InlineData("[]", "1")]
    public async Task AMalformedSessionCallIsRefused(string body, string number)
    {
        using var session = await RawSession.Open(server.Process);
        await Refuses(session.Post("periodic_connect", body), number);
        // The session goes on as if nothing had been sent.
        Assert.Equal(0, await session.Call("periodic_connect", """{"type":0}"""));
    }

    [Fact]
    public async Task ASessionCallWithoutItsSecretsIsRefused()
    {
        await Refuses(_client.Post("user", "{}"), "6");
        using var session = await RawSession.Open(server.Process);
        // The bodies fail in different ways: "###" is no Base64, while "AAAA" is, but holds just
        // three bytes. Both 1 and 4 pass, so the test doesn't pin down the step at which each one
        // fails.
        foreach (var body in new[] { "", "###", "AAAA", Convert.ToBase64String(new byte[16]), RawSession.Encrypt(new byte[16], """{"_":0,"last_activity":1}""") })
        {
            var answer = await session.Client.Post("user", body, RawSession.Iv);
            Assert.Equal(HttpStatusCode.BadRequest, answer.StatusCode);
            Assert.Contains(Assert.Single(answer.Headers.GetValues("NP-ERROR")), new[] { "1", "4" });
        }
        await Refuses(session.Client.Post("user", Convert.ToBase64String(new byte[16]), "short"), "4");
    }

    [Fact]
    public async Task WhatIsNoCallAtAllIsRefusedAndTheServerGoesOn()
    {
        Assert.Equal(HttpStatusCode.NotFound, (await _client.Post("no/such", "{}")).StatusCode);
        // StringContent goes out as plain text, not as a form.
        await Refuses(_client.Post("boot/check", new StringContent("not a form")), "1");
        // Three mebibytes. The server may answer with an error or break off while the body is
        // still on its way, which shows as HttpRequestException. A failed assertion in here is
        // recorded too, and the check below then rejects it.
        var huge = await Record.ExceptionAsync(async () =>
            Assert.False((await _client.Post("boot/check", new string('x', 3 << 20))).IsSuccessStatusCode));
        Assert.True(huge is null or HttpRequestException);

        // A fixed seed, so that a failure can be repeated. The noise is 0 to 199 bytes long and is
        // declared in turn as either kind of form.
        var random = new Random(5);
        for (var i = 0; i < 300; i++)
        {
            var noise = new byte[random.Next(200)];
            random.NextBytes(noise);
            var form = i % 2 == 0 ? "application/x-www-form-urlencoded" : "multipart/form-data; boundary=x";
            await Refuses(_client.Post("auth/signup", new ByteArrayContent(noise) { Headers = { { "Content-Type", form } } }), "1");
        }
        Assert.Equal(HttpStatusCode.OK, (await _client.Post("boot/check", """{"aid":""}""")).StatusCode);
    }

    [Fact]
    public async Task FilesAndPagesLieBesideTheCallsAndNothingElseDoes()
    {
        // The server itself tells where its files lie; the paths below are added to that address.
        var boot = await RawSession.Read(_client.Post("boot/check", """{"aid":""}"""));
        var files = boot.GetProperty("current_assets_url").GetString()!;
        Assert.Equal("content", await (await _client.Get(files + "Android/bundle?purge=1")).Content.ReadAsStringAsync());
        Assert.Contains("灯火の旅団", await (await _client.Get(files + "pages/news.html")).Content.ReadAsStringAsync());
        // Case counts, as Android/bundle is served above. The rest are absent, or lead out of the
        // folder, written plainly or with escapes.
        string[] missing =
        [
            "Android/Bundle", "Android/missing", "master.key", "Android/../master.key",
            "../server/players.db", "..%2fserver%2fplayers.db", "%2e%2e/server/server.pfx",
        ];
        foreach (var path in missing)
            Assert.Equal(HttpStatusCode.NotFound, (await _client.Get(files + path)).StatusCode);
        Assert.Equal(HttpStatusCode.NotFound, (await _client.Get(files.Replace("files/", "master?d=0"))).StatusCode);

        // Acts on the server that the whole class shares, hence the "files on" at the end.
        server.Process.Command("files off");
        Assert.Equal(HttpStatusCode.ServiceUnavailable, (await _client.Get(files + "Android/bundle")).StatusCode);
        server.Process.Command("files on");
    }

    static async Task Refuses(Task<HttpResponseMessage> sent, string number)
    {
        var answer = await sent;
        Assert.Equal(HttpStatusCode.BadRequest, answer.StatusCode);
        Assert.Equal(number, Assert.Single(answer.Headers.GetValues("NP-ERROR")));
    }
}
