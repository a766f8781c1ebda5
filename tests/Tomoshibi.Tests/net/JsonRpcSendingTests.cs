/*
 * Checks the path of a request through JsonRpc: queued, numbered with last_activity, encrypted,
 * sent, and on failure tried again or put to the player as a question. Send queues a request whose
 * answer lands in _answer and whose error lands in _errors; frames then run until isDone is set or
 * ShownError holds the question. Tests that set no Answer have an unreachable server, which
 * provokes the retries. RetryType decides what follows a failure: Through reports it after one
 * attempt, Default asks the player, and TitleBack drops the queue when the player declines.
 */
using System.Text;
using MessagePack;
using Tomoshibi.Engine;
using static Tomoshibi.JsonRpcPacket;

namespace Tomoshibi.Tests;

public sealed class JsonRpcSendingTests : IDisposable
{
    readonly GameServerDouble _server = new();
    readonly List<string?> _errors = [];
    JsonRpc.Periodic_connectRes? _answer;

    public void Dispose() => _server.Dispose();

    JsonRpcPacket Send(RetryType retry = RetryType.Default) =>
        _server.Client.Periodic_connect(PeriodicConnectType.News, response => _answer = response, _errors.Add, retry);

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void ASessionRequestIsHiddenAndItsAnswerRead(bool messagePack, bool compressed)
    {
        const string json = """{"res":0,"news_messages":["灯火祭、開催中！"],"unknown":{"a":[1,2]},"last_activity":8}""";
        // A request carries LastActivity plus one, here 8. The field named unknown must not
        // disturb the reading in either encoding.
        _server.Client.LastActivity = 7;
        _server.Answer = _ =>
        {
            var response = _server.Session(messagePack ? MessagePackSerializer.ConvertFromJson(json) : Encoding.UTF8.GetBytes(json),
                compressed);
            if (messagePack) response.Headers.Add("NP-ENCODE", "MessagePack");
            return response;
        };

        var packet = Send();
        Frames.Until(() => packet.isDone);

        Assert.Equal("""{"type":2,"last_activity":8}""", Assert.Single(_server.Requests).Body);
        Assert.Equal("灯火祭、開催中！", Assert.Single(_answer!.news_messages!));
        Assert.Equal(8, _server.Client.LastActivity);
        Assert.Empty(_errors);
    }

    [Fact]
    public void RequestsGoOutInOrderEachWithTheNextNumber()
    {
        // The 503 hits the second request once. Its repetition keeps the number 2, as the counter
        // moves on only with an answer, hence 1, 2, 2, 3.
        _server.Answer = request => _server.Requests.Count == 2
            ? GameServerDouble.Error(503)
            : _server.Session($$"""{"last_activity":{{_server.Client.LastActivity + 1}}}""");

        Send();
        Send();
        var last = Send();
        Frames.Until(() => last.isDone);

        // This reads the one digit before the closing brace, so it works only for numbers below
        // 10.
        Assert.Equal([1, 2, 2, 3], _server.Requests.Select(request => int.Parse(request.Body[^2..^1])));
    }

    [Fact]
    public void AnUnreachableServerIsTriedThreeTimesBeforeThePlayerIsAsked()
    {
        var packet = Send();
        Frames.Until(() => ShownError.Message is not null);
        // The pauses grow by a second each: 1 and 2 between the attempts, then 3 before the
        // question appears at 6.
        Assert.Equal([0, 1, 3], _server.Requests.Select(request => Math.Round(request.Time)));
        Assert.Equal(6, Math.Round(Time.RealNow));
        Assert.False(EventSystemController.IsLocked());

        ShownError.Answer(true);
        Frames.Until(() => ShownError.Message is not null);
        // A yes grants three more attempts, the first right away, but the pauses go on growing: 4,
        // then 5.
        Assert.Equal([6, 10, 15], _server.Requests.Skip(3).Select(request => Math.Round(request.Time)));

        ShownError.Answer(false);
        Frames.Until(() => packet.isDone);
        Assert.Equal(["STATUS:0"], _errors);
        Assert.Equal(EventSystemController.ControlLevel.Default, EventSystemController.controlLevel); // else no screen can lock the input any more
    }

    [Fact]
    public void TheQuestionComesBackWhenAnotherErrorOrANewSceneTookItAway()
    {
        var packet = Send();
        Frames.Until(() => ShownError.Message is not null);
        var question = ShownError.Message;
        ErrorDialog.Open("エラー", "別のエラー", null);
        Assert.Equal("別のエラー", ShownError.Message);
        ShownError.Answer(true);
        Frames.Until(() => ShownError.Message == question);

        Scenes.Register("Next", () => []);
        Scenes.Load("Next");
        // The old scene's dialog has to be gone first, or the next wait could end on the question
        // it still shows.
        Frames.Until(() => ErrorDialog.Registered is null);
        Frames.Until(() => ShownError.Message == question);
        ShownError.Answer(false);
        Frames.Until(() => packet.isDone);
        Assert.Equal(["STATUS:0"], _errors);
    }

    [Fact]
    public void WhoeverWaitsForAnAnswerIsFreedWhenTheSessionEnds()
    {
        var packet = Send();
        Frames.Until(() => ShownError.Message is not null);
        _server.Client.BackToTitle();
        Frames.Until(static () => Scenes.Active.Name == SplashController.SceneName);
        // Sent to show that the queue works again. The single error is this request's own; the
        // first one ends without a callback.
        var next = Send(RetryType.Through);
        Frames.Until(() => next.isDone);
        Assert.True(packet.isDone);
        Assert.Single(_errors);
    }

    /// <summary>It may be another player's.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void TheNextSessionNeitherWaitsForAnAnswerToTheLastOneNorHearsOfIt(int attempts)
    {
        // With 1 attempt the answer is held back by Delay; with 3 the last attempt has failed and
        // the pause before the question is running when the session ends.
        var silence = new TaskCompletionSource();
        if (attempts == 1) _server.Delay = silence.Task;
        var packet = Send();
        Frames.Until(() => _server.Requests.Count == attempts);
        Frames.Run(1);
        SplashController.EndSession();
        Assert.True(packet.isDone);

        // The held request already waits on silence, so this frees only later ones.
        _server.Delay = Task.CompletedTask;
        _server.Answer = _ => _server.Session("""{"res":0,"news_messages":["灯火祭、開催中！"]}""");
        var next = _server.Client.UnlockInfo(null, _errors.Add, RetryType.Default);
        Frames.Until(() => next.isDone);
        // Now the held answer arrives with news in it, and _answer must stay null. The three
        // seconds also pass the moment when the old question would have come.
        silence.SetResult();
        Frames.Run(3);
        Assert.Null(_answer);
        Assert.Null(ShownError.Message);
        Assert.Empty(_errors);
    }

    [Fact]
    public void ASignTellsOfASlowServerUntilItAnswersOrThePlayerIsAsked()
    {
        var packet = Send();
        // This lock has to end by itself once the packet is done, which the last wait checks.
        InputLock.Lock(packet);
        Frames.Run(0.5);
        Assert.False(IsSignShown());

        Frames.Until(IsSignShown);
        Frames.Until(() => ShownError.Message is not null);
        Frames.Run(0.1);
        Assert.False(IsSignShown());

        _server.Answer = _ => _server.Session("""{"res":0}""");
        ShownError.Answer(true);
        Frames.Until(() => packet.isDone && !InputLock.IsLock);
        Assert.False(IsSignShown());
        Assert.False(EventSystemController.IsLocked());

        static bool IsSignShown() => Node.FindComponents<Text>().Any(static text => text.Value == "通信中");
    }

    [Fact]
    public void APlayerWhoGivesUpOnATitleBackRequestLosesTheQueueWithoutCallbacks()
    {
        var packets = new[] { Send(RetryType.TitleBack), Send() };
        Frames.Until(() => ShownError.Message is not null);
        ShownError.Answer(false);
        Frames.Run(1);

        Assert.All(packets, packet => Assert.True(packet.isDone));
        Assert.Empty(_errors);
        // These are the attempts of the first request; the second is dropped unsent, though its
        // own type is Default.
        Assert.Equal(3, _server.Requests.Count);
    }

    [Theory]
    [InlineData(500, null, "STATUS:500", 1)]
    [InlineData(404, null, "STATUS:404", 1)]
    [InlineData(503, "7", "CODE:7", 1)]
    [InlineData(500, "12", "CODE:12", 1)]
    [InlineData(502, "12", "CODE:12", 3)]
    public void AFailureIsReportedUnderItsNumberOrStatus(int status, string? number, string error, int attempts)
    {
        // The number, where there is one, wins over the status in the report. The 502 is tried
        // three times in spite of its number, while number 7 ends a 503 at once.
        _server.Answer = _ => GameServerDouble.Error(status, number);

        var packet = Send();
        Frames.Until(() => packet.isDone || ShownError.Message is not null);
        if (!packet.isDone) ShownError.Answer(false);
        Frames.Until(() => packet.isDone);

        Assert.Equal([error], _errors);
        Assert.Equal(attempts, _server.Requests.Count);
    }

    [Fact]
    public void AThroughRequestIsSentOnce()
    {
        var packet = Send(RetryType.Through);
        Frames.Until(() => packet.isDone);

        Assert.Single(_server.Requests);
        Assert.Equal(1, Math.Round(Time.RealNow));
        Assert.Equal(["STATUS:0"], _errors);
    }

    [Fact]
    public async Task ADamagedAnswerIsReportedAndTheQueueGoesOn()
    {
        var random = new Random(1);
        var whole = await _server.Session("""{"res":0,"news_messages":["a"],"last_activity":1}""").Content.ReadAsByteArrayAsync();
        // These can be decrypted but are not the expected object; the last one would exhaust a
        // reader that recurses without limit.
        string[] plain = ["", "null", "[]", """{"last_activity":"x"}""", """{"news_messages":5}""", new('[', 100_000)];
        HttpResponseMessage[] answers =
        [
            GameServerDouble.Plain("{}"),
            .. plain.Select(_server.Session),
            .. Enumerable.Range(0, 20).Select(_ =>
            {
                var response = _server.Session("{}");
                // The JSON has 49 bytes, padded to 64, and a cut keeps at most 47, so the object
                // is incomplete even at a block boundary.
                response.Content = new ByteArrayContent(whole[..random.Next(whole.Length - 16)]);
                return response;
            }),
        ];
        var next = 0;
        _server.Answer = _ => next < answers.Length ? answers[next++] : _server.Session("""{"last_activity":1}""");

        JsonRpcPacket last = Send();
        // This makes one request more than there are damaged answers, so the last gets the good
        // one. Each damaged answer is reported once and not asked for again.
        for (var i = 0; i < answers.Length; i++) last = Send();
        Frames.Until(() => last.isDone);

        Assert.Equal(Enumerable.Repeat("NetException(3)", answers.Length), _errors);
        Assert.Equal(1, _answer?.last_activity);
    }

    [Theory]
    [InlineData("")]
    [InlineData("https://")]
    [InlineData("nowhere at all/")]
    public void AnAddressThatIsNoneFailsLikeAnUnreachableServer(string address)
    {
        // The address is put before the method name, so an empty one leaves just periodic_connect,
        // which is no absolute URL. The packet must still end with an error.
        _server.Client.DomainName = address;
        var packet = Send(RetryType.Through);
        Frames.Until(() => packet.isDone);
        Assert.Equal(["STATUS:0"], _errors);
    }

    [Fact]
    public void AMessagePackAnswerMayHoldControlCharacters()
    {
        _server.Answer = _ =>
        {
            // JSON allows no raw control characters in strings but MessagePack does, so they must
            // survive the reading.
            var response = _server.Session(MessagePackSerializer.Serialize(new Dictionary<string, object>
            {
                ["news_messages"] = new[] { "灯\u0001火\n" }, ["last_activity"] = 1,
            }), compressed: false);
            response.Headers.Add("NP-ENCODE", "MessagePack");
            return response;
        };
        var packet = Send();
        Frames.Until(() => packet.isDone);
        Assert.Equal("灯\u0001火\n", Assert.Single(_answer!.news_messages!));
    }

    [Fact]
    public void AnAnswerWithoutEndCountsAsNone()
    {
        // The status arrives, hence STATUS:200, but the body never ends and the client has to give
        // up on it.
        _server.Answer = _ => new HttpResponseMessage { Content = new StreamContent(new EndlessStream()) };

        var packet = Send(RetryType.Through);
        Frames.Until(() => packet.isDone);

        Assert.Equal(["STATUS:200"], _errors);
    }

    [Fact]
    public void ACallbackThatFailsDoesNotStopTheQueue()
    {
        _server.Answer = _ => _server.Session("""{"last_activity":1}""");
        // The exception must still leave this packet done and let the next one go out.
        var broken = _server.Client.Periodic_connect(PeriodicConnectType.News, _ => throw new InvalidOperationException(),
            null, RetryType.Default);
        var next = Send();
        Frames.Until(() => next.isDone);

        Assert.True(broken.isDone);
        Assert.NotNull(_answer);
    }

    [Fact]
    public void AnOverloadedFileServerIsAskedAgainWithoutEnd()
    {
        // Four refusals go beyond the three attempts of a session request, and the pauses grow
        // from 1 to 4 seconds without a question to the player.
        _server.Answer = _ => _server.Requests.Count < 5 ? GameServerDouble.Error(503) : GameServerDouble.Plain("file");

        string? file = null;
        _server.Client.DownloadSignleFile("https://game.test/master", www => file = www.Text, _errors.Add);
        Frames.Until(() => file is not null);
        // This address is reported as 404 without reaching the server: the list below still holds
        // only the five earlier requests.
        _server.Client.DownloadSignleFile("nowhere", null, _errors.Add);
        Frames.Until(() => _errors.Count > 0);

        Assert.Equal("file", file);
        Assert.Equal([0, 1, 3, 6, 10], _server.Requests.Select(request => Math.Round(request.Time)));
        Assert.Equal(["404"], _errors);
    }

    sealed class EndlessStream : MemoryStream
    {
        /// <summary>
        /// Claims a full buffer each time, while a reader takes only a result of 0 as the end.
        /// </summary>
        public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken stop = default) =>
            ValueTask.FromResult(buffer.Length);
    }
}
