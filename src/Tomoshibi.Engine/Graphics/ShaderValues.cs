using System.Runtime.InteropServices;

namespace Tomoshibi.Engine;

/// <summary>Values for a shader's uniforms, by name, and the keywords that switch parts of it on.</summary>
sealed class ShaderValues
{
    readonly Dictionary<string, Vector4> _vectors = [];
    readonly Dictionary<string, Matrix4x4> _matrices = [];
    readonly Dictionary<string, Texture?> _textures = [];
    readonly SortedSet<string> _keywords = new(StringComparer.Ordinal);

    /// <summary>Grows with each change, so that the device knows when it has to look again.</summary>
    internal int Version { get; private set; }

    /// <summary>The keywords in one line, in fixed order: the key of the compiled variant.</summary>
    internal string KeywordLine { get; private set; } = "";

    internal IReadOnlyDictionary<string, Vector4> Vectors => _vectors;

    internal IReadOnlyDictionary<string, Texture?> Textures => _textures;

    public bool TryGet(string name, out Vector4 value) => _vectors.TryGetValue(name, out value);

    public bool TryGet(string name, out Matrix4x4 value) => _matrices.TryGetValue(name, out value);

    public bool TryGet(string name, out Texture? value) => _textures.TryGetValue(name, out value);

    // Many are set anew each frame, and seldom change.
    public void Set(string name, Vector4 value)
    {
        ref var known = ref CollectionsMarshal.GetValueRefOrAddDefault(_vectors, name, out var exists);
        if (exists && known == value) return;

        known = value;
        Version++;
    }

    public void Set(string name, in Matrix4x4 value)
    {
        _matrices[name] = value;
        Version++;
    }

    public void Set(string name, Texture? value)
    {
        _textures[name] = value;
        Version++;
    }

    public void SetKeyword(string keyword, bool on)
    {
        if (!(on ? _keywords.Add(keyword) : _keywords.Remove(keyword))) return;

        KeywordLine = string.Join(' ', _keywords);
        Version++;
    }

    public void CopyFrom(ShaderValues source)
    {
        Clear();
        foreach (var (name, value) in source._vectors) _vectors[name] = value;
        foreach (var (name, value) in source._matrices) _matrices[name] = value;
        foreach (var (name, value) in source._textures) _textures[name] = value;
        _keywords.UnionWith(source._keywords);
        KeywordLine = source.KeywordLine;
    }

    public void Clear()
    {
        _vectors.Clear();
        _matrices.Clear();
        _textures.Clear();
        _keywords.Clear();
        KeywordLine = "";
        Version++;
    }
}
