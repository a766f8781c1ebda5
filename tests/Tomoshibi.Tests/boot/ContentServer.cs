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
        var path = request.RequestUri!.AbsolutePath.TrimStart('/');
        var name = Path.GetFileName(path);
        Requests.Add(name);
        if (Trouble.TryGetValue(name, out var trouble)) return Task.FromResult(trouble());

        var file = Path.Combine(TestContent.Folder, path);
        return Task.FromResult(File.Exists(file) ? new() { Content = new ByteArrayContent(File.ReadAllBytes(file)) } : Status(404));
    }
}
