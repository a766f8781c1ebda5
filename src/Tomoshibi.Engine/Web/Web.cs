using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Tomoshibi.Engine;

/// <summary>HTTP requests for routines: <c>yield return request.Send();</c> waits without holding up the frame.</summary>
public static class Web
{
    static HttpMessageInvoker s_client = MakeClient(null);

    /// <summary>SHA-256 (hex) of the one self-signed certificate that is trusted besides the system's: a local server's.</summary>
    public static string? TrustedCertificate { get; set; }

    public static WebRequest Get(string address) => new(address, null);

    /// <summary>A POST of form fields.</summary>
    public static WebRequest PostForm(string address, params IEnumerable<(string Name, string Value)> fields) =>
        new(address, new FormUrlEncodedContent(fields.Select(field => KeyValuePair.Create(field.Name, field.Value))));

    /// <summary>Answers all later requests in place of the network; null goes back to it.</summary>
    public static void UseHandler(HttpMessageHandler? handler) => s_client = MakeClient(handler);

    internal static Task<HttpResponseMessage> Send(HttpRequestMessage message, CancellationToken stop) =>
        s_client.SendAsync(message, stop);

    internal static void Reset()
    {
        TrustedCertificate = null;
        UseHandler(null);
    }

    // The game keeps its own cookies and judges every status itself.
    static HttpMessageInvoker MakeClient(HttpMessageHandler? handler) => new(handler ?? new SocketsHttpHandler
    {
        UseCookies = false,
        AllowAutoRedirect = false,
        ConnectTimeout = TimeSpan.FromSeconds(15),
        SslOptions = new SslClientAuthenticationOptions { RemoteCertificateValidationCallback = IsTrusted },
    });

    static bool IsTrusted(object sender, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors) =>
        errors == SslPolicyErrors.None
        || (certificate is not null && TrustedCertificate is { } trusted
            && certificate.GetCertHashString(HashAlgorithmName.SHA256).Equals(trusted, StringComparison.OrdinalIgnoreCase));
}
