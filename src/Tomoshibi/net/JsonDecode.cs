using System.Text.RegularExpressions;
using MessagePack;

namespace Tomoshibi;

/// <summary>
/// Reads one answer into its record on a worker thread, since the largest answers would hold up many frames.
/// Ask <see cref="Finished"/> once per frame, then take the result or the error.
/// </summary>
public partial class JsonDecode<T> where T : class
{
    static readonly MessagePackSerializerOptions UntrustedData =
        MessagePackSerializerOptions.Standard.WithSecurity(MessagePackSecurity.UntrustedData);

    readonly object m_Body;
    volatile bool m_Finished;
    T? m_Result;
    string? m_Error;

    /// <param name="body">A JSON text, or the bytes of a MessagePack answer.</param>
    public JsonDecode(object body)
    {
        m_Body = body;
        Task.Run(Run);
    }

    public bool Finished => m_Finished;

    public T? GetResult() => m_Result;

    /// <summary>What was wrong with the answer, or null.</summary>
    public string? GetError() => m_Error;

    void Run()
    {
        try
        {
            var json = m_Body as string ?? ToJson((byte[])m_Body);
            m_Result = JsonMapper.FromJson<T>(json) ?? throw new FormatException("The answer is empty.");
        }
        catch (Exception exception)
        {
            m_Error = exception.ToString();
        }
        m_Finished = true;
    }

    // Reads one value and stops: an encrypted answer ends in the zero bytes of its padding.
    static string ToJson(byte[] messagePack)
    {
        var reader = new MessagePackReader(messagePack);
        using var json = new StringWriter();
        MessagePackSerializer.ConvertToJson(ref reader, json, UntrustedData);
        return ControlCharacters().Replace(json.ToString(), match => $"\\u{(int)match.Value[0]:x4}");
    }

    // ConvertToJson doesn't escape them in strings, as JSON demands.
    [GeneratedRegex("[\0-\x1f]")]
    private static partial Regex ControlCharacters();
}
