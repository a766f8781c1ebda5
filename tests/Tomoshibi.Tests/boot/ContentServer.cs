using System.Net;

namespace Tomoshibi.Tests;

/// <summary>Serves <see cref="TestContent"/> over HTTP, with all the trouble that a real server can make.</summary>
sealed class ContentServer : HttpMessageHandler
{
    public const string Address = "http://content.test/";

    /// <summary>The names asked for, in order.</summary>
    public List<string> Requests { get; } = [];

    /// <summary>Answers in place of the file, by name.</summary>
    public Dictionary<string, Func<HttpResponseMessage>> Trouble { get; } = [];

    public static HttpResponseMessage Status(int status) => new((HttpStatusCode)status) { Content = new ByteArrayContent([]) };

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var path = request.RequestUri!.AbsolutePath;
        var name = Path.GetFileName(path);
        // Several downloads run at once.
        lock (Requests) Requests.Add(name);
        return Task.FromResult(Trouble.TryGetValue(name, out var trouble) ? trouble() : TestContent.Answer(path));
    }
}
