using System.Text;

namespace Tomoshibi.Engine;

/// <summary>
/// One request and its answer. Set it up, <see cref="Send"/> it, wait, then read. It never throws for what happens on
/// the network: an answer with any status is an answer, and everything else is <see cref="Failed"/>.
/// </summary>
public sealed class WebRequest : IDisposable
{
    static readonly Dictionary<string, string> s_noHeaders = [];

    readonly CancellationTokenSource _stop = new();
    readonly HttpContent? _form;
    Task? _task;
    long _received;
    long _expected;

    internal WebRequest(string address, HttpContent? form)
    {
        Address = address;
        _form = form;
    }

    /// <summary>An http or https address, or the path of a file on this machine.</summary>
    public string Address { get; }

    /// <summary>Sent with the request.</summary>
    public Dictionary<string, string> Headers { get; } = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Seconds without a received byte after which the request fails; 0 waits for ever.</summary>
    public float Timeout { get; set; } = 100;

    /// <summary>A longer answer fails; a broken server could send without end.</summary>
    public long MaxBytes { get; set; } = 1 << 30;

    public bool IsDone => _task is { IsCompleted: true };

    /// <summary>No whole answer came: no connection, a time-out, a transfer that broke off, a file that can't be read.</summary>
    public bool Failed => Error is not null;

    /// <summary>What was asked for has come whole: a file, or an answer that says so.</summary>
    public bool Succeeded => IsDone && !Failed && Status is 0 or >= 200 and <= 299;

    /// <summary>What went wrong, in words for the log.</summary>
    public string? Error { get; private set; }

    /// <summary>The HTTP status; 0 when no answer came, and for local files.</summary>
    public int Status { get; private set; }

    /// <summary>The answer's headers, whatever its status; names in any letter case.</summary>
    public IReadOnlyDictionary<string, string> AnswerHeaders { get; private set; } = s_noHeaders;

    public byte[] Data { get; private set; } = [];

    public string Text => Encoding.UTF8.GetString(Data);

    public long ReceivedBytes => Interlocked.Read(ref _received);

    /// <summary>0 to 1; stays 0 until the end when the server doesn't say how much is coming.</summary>
    public float Progress
    {
        get
        {
            if (IsDone) return 1;

            var expected = Interlocked.Read(ref _expected);
            return expected > 0 ? Math.Min(1, (float)ReceivedBytes / expected) : 0;
        }
    }

    /// <summary>Starts the request (once). The task ends with the answer or the failure and never throws.</summary>
    public Task Send() => _task ??= Run();

    /// <summary>Breaks off a request that still runs.</summary>
    public void Dispose() => _stop.Cancel();

    async Task Run()
    {
        try
        {
            await (IsHttp ? Fetch() : ReadFile()).ConfigureAwait(false);
        }
        catch (OperationCanceledException)
        {
            Error = "Timed out or cancelled";
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException or UnauthorizedAccessException
            or ArgumentException or FormatException or InvalidOperationException or NotSupportedException)
        {
            Error = exception.InnerException is { } inner ? $"{exception.Message} {inner.Message}" : exception.Message;
        }
    }

    bool IsHttp => Address.StartsWith("http://", StringComparison.OrdinalIgnoreCase)
        || Address.StartsWith("https://", StringComparison.OrdinalIgnoreCase);

    async Task Fetch()
    {
        using var message = new HttpRequestMessage(_form is null ? HttpMethod.Get : HttpMethod.Post, Address) { Content = _form };
        foreach (var (name, value) in Headers)
            if (!message.Headers.TryAddWithoutValidation(name, value)) throw new FormatException($"Not a header: {name}");

        RestartClock();
        using var answer = await Web.Send(message, _stop.Token).ConfigureAwait(false);
        Status = (int)answer.StatusCode;
        AnswerHeaders = HeadersOf(answer);
        using var body = await answer.Content.ReadAsStreamAsync(_stop.Token).ConfigureAwait(false);
        await Receive(body, answer.Content.Headers.ContentLength ?? 0).ConfigureAwait(false);
    }

    async Task ReadFile()
    {
        var path = Uri.TryCreate(Address, UriKind.Absolute, out var uri) && uri.IsFile ? uri.LocalPath : Address;
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read, 1, useAsync: true);
        await Receive(file, file.Length).ConfigureAwait(false);
    }

    async Task Receive(Stream body, long expected)
    {
        Interlocked.Exchange(ref _expected, expected);
        var data = new MemoryStream();
        var buffer = new byte[64 * 1024];
        while (true)
        {
            RestartClock();
            var count = await body.ReadAsync(buffer, _stop.Token).ConfigureAwait(false);
            if (count == 0) break;

            if (data.Length + count > MaxBytes) throw new IOException($"The answer is longer than {MaxBytes} bytes.");
            data.Write(buffer, 0, count);
            Interlocked.Add(ref _received, count);
        }

        Data = data.ToArray();
    }

    void RestartClock()
    {
        if (Timeout > 0) _stop.CancelAfter(TimeSpan.FromSeconds(Timeout));
    }

    // Several cookies come as several headers. Their texts hold commas, so each gets a line of its own.
    static Dictionary<string, string> HeadersOf(HttpResponseMessage answer)
    {
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (name, values) in answer.Headers.NonValidated.Concat(answer.Content.Headers.NonValidated))
            headers[name] = string.Join(name.Equals("Set-Cookie", StringComparison.OrdinalIgnoreCase) ? "\n" : ", ", values);
        return headers;
    }
}
