namespace Tomoshibi.Engine;

/// <summary>A shader with its values: what a surface looks like.</summary>
public sealed class Material : EngineObject
{
    public const int SolidQueue = 2000;
    internal const int FirstSeeThroughQueue = 2501;

    int? _queue;

    public Material(Shader shader)
    {
        Shader = shader;
        Name = shader.Name;
    }

    public Material(string shader) : this(Shader.Find(shader))
    {
    }

    /// <summary>A copy that can be changed on its own.</summary>
    public Material(Material source) : this(source.Shader)
    {
        Name = source.Name;
        _queue = source._queue;
        Values.CopyFrom(source.Values);
    }

    public Shader Shader { get; set; }

    /// <summary>When it is drawn: 2000 solid things, 3000 see-through ones; the shader's own unless set.</summary>
    public int RenderQueue
    {
        get => _queue ?? Shader.Queue;
        set => _queue = value;
    }

    public Color Color
    {
        get => GetColor("_Color");
        set => SetColor("_Color", value);
    }

    public Texture? MainTexture
    {
        get => GetTexture("_MainTex");
        set => SetTexture("_MainTex", value);
    }

    internal ShaderValues Values { get; } = new();

    public void SetFloat(string name, float value) => Values.Set(name, new Vector4(value));

    public float GetFloat(string name) => GetVector(name).X;

    public void SetVector(string name, Vector4 value) => Values.Set(name, value);

    public Vector4 GetVector(string name) => Values.TryGet(name, out Vector4 value) ? value : default;

    public void SetColor(string name, Color value) => Values.Set(name, (Vector4)value);

    /// <summary>White unless set.</summary>
    public Color GetColor(string name) => Values.TryGet(name, out Vector4 value) ? (Color)value : Color.White;

    public void SetTexture(string name, Texture? value) => Values.Set(name, value);

    public Texture? GetTexture(string name) => Values.TryGet(name, out Texture? value) ? value : null;

    /// <summary>Scale (x, y) and offset (z, w) of a texture lie in the vector of its name with "_ST".</summary>
    public void SetTextureScale(string name, Vector2 scale)
    {
        var offset = GetTextureOffset(name);
        SetVector(name + "_ST", new Vector4(scale, offset.X, offset.Y));
    }

    public void SetTextureOffset(string name, Vector2 offset) =>
        SetVector(name + "_ST", new Vector4(GetTextureScale(name), offset.X, offset.Y));

    public Vector2 GetTextureScale(string name) =>
        Values.TryGet(name + "_ST", out Vector4 value) ? new Vector2(value.X, value.Y) : Vector2.One;

    public Vector2 GetTextureOffset(string name)
    {
        var value = GetVector(name + "_ST");
        return new Vector2(value.Z, value.W);
    }

    public void EnableKeyword(string keyword) => Values.SetKeyword(keyword, true);
}
