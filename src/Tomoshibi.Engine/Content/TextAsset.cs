using System.Text;

namespace Tomoshibi.Engine;

/// <summary>A file inside a bundle that is handed over as it is: text or bytes.</summary>
public sealed class TextAsset : EngineObject
{
    [Saved] byte[] _bytes = [];

    public TextAsset(byte[] bytes) => _bytes = bytes;

    public TextAsset(string text) => _bytes = Encoding.UTF8.GetBytes(text);

    TextAsset()
    {
    }

    public byte[] Bytes => _bytes;

    public string Text => Encoding.UTF8.GetString(_bytes);
}
