using System.Collections.Concurrent;
using System.Globalization;

namespace Tomoshibi.Engine;

public enum Blend
{
    /// <summary>Replaces what is there.</summary>
    None,

    /// <summary>Lies over what is there. The shader's colour comes multiplied by its alpha; alpha 0 adds light.</summary>
    Over,

    Add,

    Multiply,
}

public enum Cull
{
    Back,
    Front,
    None,
}

/// <summary>
/// How a surface is drawn: a GLSL file that holds both stages (the vertex stage inside <c>#ifdef VERTEX</c>) and, as
/// <c>#pragma</c> lines, the fixed settings: blend, cull, depth, queue. Values that materials set are its uniforms.
/// </summary>
/// <remarks>Files lie below folders named Shaders, in any project: "UI/Default" is Shaders/UI/Default.glsl.</remarks>
public sealed class Shader : EngineObject
{
    const string ResourcePrefix = "Shaders/";

    static readonly ConcurrentDictionary<string, Shader> s_shaders = [];
    static readonly ConcurrentDictionary<string, string> s_texts = [];

    (string Line, string Known) _keywords = ("", "");

    Shader(string name, string source)
    {
        Name = name;
        Source = source;
        foreach (var line in source.Split('\n'))
        {
            var words = line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
            if (words is ["#pragma", var setting, var value, ..]) Apply(setting, value);
        }
    }

    public Blend Blend { get; private set; } = Blend.None;

    public Cull Cull { get; private set; } = Cull.Back;

    public bool TestsDepth { get; private set; } = true;

    public bool WritesDepth { get; private set; } = true;

    /// <summary>When it is drawn: 2000 solid things, 3000 see-through ones.</summary>
    public int Queue { get; private set; } = Material.SolidQueue;

    /// <summary>Drawn a second time as a dark hull, with the keyword OUTLINE, if <see cref="Graphics.HasOutlines"/>.</summary>
    public bool HasOutline { get; private set; }

    /// <summary>See-through as a whole: what lies behind its own front is not seen.</summary>
    public bool HidesItself { get; private set; }

    /// <summary>What <see cref="Camera.Replace"/> finds it by.</summary>
    public string Tag { get; private set; } = "";

    /// <summary>The whole file, with included files in their places.</summary>
    internal string Source { get; }

    /// <summary>The compiled variants by their keywords.</summary>
    internal Dictionary<(string Global, string Own, bool IsOutline), IDisposable> DevicePrograms { get; } = [];

    /// <summary>The shader of a name. An unknown one is logged and drawn in glaring magenta.</summary>
    public static Shader Find(string name)
    {
        if (s_shaders.TryGetValue(name, out var shader)) return shader;

        if (Read(name) is { } source) return s_shaders[name] = new Shader(name, source);

        // Not remembered: it may be registered later.
        Log.Error($"There is no shader \"{name}\".");
        return new Shader(name, Read("Missing")!);
    }

    protected internal override void Free()
    {
        foreach (var program in DevicePrograms.Values) program.Dispose();
        DevicePrograms.Clear();
    }

    /// <summary>Gives one file another name: for families of many shaders that differ little.</summary>
    /// <param name="switches">What is defined in it, with spaces between.</param>
    /// <param name="settings"><c>#pragma</c> lines that come after those of the file.</param>
    public static void Register(string name, string file, string switches = "", string settings = "")
    {
        var defines = switches.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(one => $"#define {one}\n");
        s_texts[name] = $"{string.Concat(defines)}#include \"{file}\"\n{settings}";
    }

    /// <summary>Those of the global keywords that the shader knows: others must not have it compiled anew.</summary>
    internal string KnownKeywords(string line)
    {
        if (ReferenceEquals(line, _keywords.Line)) return _keywords.Known;

        var known = string.Join(' ', line.Split(' ').Where(keyword => keyword.Length > 0 && Source.Contains(keyword)));
        _keywords = (line, known);
        return known;
    }

    static string? Read(string name)
    {
        if (s_texts.TryGetValue(name, out var text)) return IncludeAll(text);

        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (assembly.IsDynamic) continue;

            using var stream = assembly.GetManifestResourceStream($"{ResourcePrefix}{name}.glsl");
            if (stream is null) continue;

            using var reader = new StreamReader(stream);
            return IncludeAll(reader.ReadToEnd());
        }

        return null;
    }

    static string IncludeAll(string source) => string.Join('\n', source.Split('\n').Select(Include));

    static string Include(string line)
    {
        if (!line.StartsWith("#include", StringComparison.Ordinal)) return line;

        var name = line.Split('"')[1];
        return Read(name) ?? throw new FileNotFoundException($"A shader includes \"{name}\", which is missing.");
    }

    void Apply(string setting, string value)
    {
        switch (setting)
        {
            case "blend": Blend = Enum.Parse<Blend>(value, ignoreCase: true); break;
            case "cull": Cull = Enum.Parse<Cull>(value, ignoreCase: true); break;
            case "depth": (TestsDepth, WritesDepth) = (value != "off", value == "write"); break;
            case "queue": Queue = int.Parse(value, CultureInfo.InvariantCulture); break;
            case "tag": Tag = value; break;
            case "outline": HasOutline = value == "on"; break;
            case "hides": HidesItself = value == "itself"; break;
            default: throw new FormatException($"Shader \"{Name}\" has an unknown setting \"{setting}\".");
        }
    }
}
