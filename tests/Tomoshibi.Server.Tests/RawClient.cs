/*
 * Sends requests to one LocalServer over HTTPS, with nothing checked or encrypted on the way.
 * RawSession puts its encrypted calls through it, and tests use it directly for calls that need no
 * session. The handler keeps cookies by default, so one instance stands for one signed-in device.
 */
using System.Security.Cryptography;

namespace Tomoshibi.Server.Tests;

/// <summary>Sends whatever a test likes, without the game's own client.</summary>
sealed class RawClient(LocalServer server) : IDisposable
{
    readonly HttpClient _http = new(new SocketsHttpHandler
    {
        SslOptions =
        {
            RemoteCertificateValidationCallback = (_, certificate, _, _) =>
                certificate!.GetCertHashString(HashAlgorithmName.SHA256) == server.Certificate,
        },
    });

    public void Dispose() => _http.Dispose();

    public Task<HttpResponseMessage> Get(string address) => _http.GetAsync(address);

    public Task<HttpResponseMessage> PostTo(string address, (string Name, string Value) field) =>
        _http.PostAsync(address, new FormUrlEncodedContent([new(field.Name, field.Value)]));

    /// <summary>
    /// The body travels as the form field "p". A session id, if there is one, goes into a header;
    /// RawSession sends its IV there.
    /// </summary>
    public Task<HttpResponseMessage> Post(string method, string body, string? sessionId = null) =>
        Post(method, new FormUrlEncodedContent([new("p", body)]), sessionId);

    public Task<HttpResponseMessage> Post(string method, HttpContent content, string? sessionId = null)
    {
        var request = new HttpRequestMessage(HttpMethod.Post, server.ApiAddress + method) { Content = content };
        if (sessionId is not null) request.Headers.Add("session-id", sessionId);
        return _http.SendAsync(request);
    }
}
