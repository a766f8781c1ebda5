using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Tomoshibi.Server;

/// <summary>
/// The server's own certificate, made at the first start. No authority vouches for it: the client is told its
/// fingerprint and trusts exactly this one.
/// </summary>
static class ServerCertificate
{
    public static X509Certificate2 LoadOrMake(string folder)
    {
        var path = Path.Combine(folder, "server.pfx");
        try
        {
            if (File.Exists(path)) return X509CertificateLoader.LoadPkcs12FromFile(path, null);
        }
        catch (CryptographicException)
        {
            // A power cut may have left it empty. The client is told the fingerprint at each start, so a new one serves as well.
        }

        Make(path);
        return X509CertificateLoader.LoadPkcs12FromFile(path, null);
    }

    static void Make(string path)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName("localhost");
        names.AddIpAddress(IPAddress.Loopback);
        request.CertificateExtensions.Add(names.Build());
        using var certificate = request.CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddYears(20));

        // Written aside first: a half-written key would keep the server from ever starting again.
        var draft = path + ".tmp";
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = Store.OwnerOnly;
        using (var file = new FileStream(draft, options)) file.Write(certificate.Export(X509ContentType.Pkcs12));
        File.Move(draft, path, overwrite: true);
    }
}
