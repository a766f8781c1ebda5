namespace Tomoshibi;

/// <summary>The client's own cookies: the game server knows a session by them.</summary>
public partial class JsonRpc
{
    /// <summary>The cookies of one domain and path.</summary>
    public class CookieRecord
    {
        public string domain = "";
        public string path = "";
        public string? expires;
        public string? maxage;
        public bool secure;
        public bool httponly;
        public readonly Dictionary<string, string> fields = [];
    }

    readonly Dictionary<string, CookieRecord> m_Cookies = [];

    /// <summary>The header "Cookie" for a request to this host and directory; empty when there is none.</summary>
    public string GetCookieString(string domain, string path) => string.Join("; ",
        from record in m_Cookies.Values
        where IsWithin(domain, record.domain) && path.StartsWith(record.path, StringComparison.Ordinal)
        from field in record.fields
        select $"{field.Key}={field.Value}");

    public void UpdateCookieStore(WebRequest www)
    {
        var url = new Uri(www.Address);
        foreach (var setCookie in HeaderOf(www, "SET-COOKIE").Split('\n'))
            UpdateCookieStore(setCookie, url.Host, GetURLPath(url));
    }

    /// <summary>Takes over what one "Set-Cookie" header says. Without own attributes it is for that host and directory.</summary>
    public void UpdateCookieStore(string setCookie, string domain, string path)
    {
        var received = ReadCookie(setCookie, domain, path);
        if (!m_Cookies.TryGetValue(received.domain + received.path, out var held))
        {
            m_Cookies.Add(received.domain + received.path, received);
            return;
        }

        held.expires = received.expires;
        held.maxage = received.maxage;
        held.secure = received.secure;
        held.httponly = received.httponly;
        foreach (var (name, value) in received.fields)
        {
            if (value == "") held.fields.Remove(name);
            else held.fields[name] = value;
        }
    }

    /// <summary>The directory of an address: its path up to the last slash.</summary>
    public static string GetURLPath(Uri url) => url.AbsolutePath[..(url.AbsolutePath.LastIndexOf('/') + 1)];

    static CookieRecord ReadCookie(string setCookie, string domain, string path)
    {
        var cookie = new CookieRecord { domain = domain, path = path };
        foreach (var piece in setCookie.Split(';'))
        {
            var equals = piece.IndexOf('=');
            var name = (equals < 0 ? piece : piece[..equals]).Trim();
            var value = equals < 0 ? "" : piece[(equals + 1)..];
            switch (name.ToLowerInvariant())
            {
                case "": break;
                case "domain": cookie.domain = value; break;
                case "path": cookie.path = value; break;
                case "expires": cookie.expires = value; break;
                case "max-age": cookie.maxage = value; break;
                case "secure": cookie.secure = true; break;
                case "httponly": cookie.httponly = true; break;
                default: cookie.fields[name] = value; break;
            }
        }
        return cookie;
    }

    // "badexample.com" must not get the cookies of "example.com".
    static bool IsWithin(string host, string domain) =>
        host == domain || host.EndsWith(domain.StartsWith('.') ? domain : "." + domain, StringComparison.Ordinal);
}
