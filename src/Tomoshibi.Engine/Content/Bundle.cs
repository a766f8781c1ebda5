using System.Runtime.CompilerServices;

namespace Tomoshibi.Engine;

/// <summary>
/// An open content bundle. Its file may come from anywhere: a damaged one ends as an error when it is opened, or as a
/// missing asset and a line in the log.
/// </summary>
public sealed class Bundle
{
    static readonly List<Bundle> s_open = [];

    readonly int _scene;
    readonly IReadOnlyList<Bundle> _buildsOn;

    Bundle(string name, ByteReader file, IReadOnlyList<Bundle> buildsOn)
    {
        (Name, _buildsOn) = (name, buildsOn);
        if (file.Raw<int>() != BundleWriter.Magic) throw new InvalidDataException("Not a content bundle.");

        Names = new string[file.Count()];
        for (var i = 0; i < Names.Length; i++) Names[i] = file.Text();
        _scene = file.Index(int.MaxValue) - 1;
        Entries = new BundleEntry[file.Count()];
        for (var i = 0; i < Entries.Length; i++) Entries[i] = BundleEntry.Read(file, Entries.Length);
        foreach (var entry in Entries) entry.Data = file.Block().Rest;
        if (_scene >= 0 && (_scene >= Entries.Length || !Entries[_scene].IsTree)) throw new InvalidDataException("A scene that is none.");
    }

    public string Name { get; }

    /// <summary>The scene that the bundle holds, if any.</summary>
    public string? SceneName => _scene < 0 ? null : Entries[_scene].Name;

    internal string[] Names { get; }

    internal BundleEntry[] Entries { get; }

    /// <param name="buildsOn">Open bundles that have what this one refers to.</param>
    /// <exception cref="InvalidDataException">The file is damaged or of another kind.</exception>
    public static Bundle Open(string name, ReadOnlyMemory<byte> file, params IReadOnlyList<Bundle> buildsOn)
    {
        var bundle = new Bundle(name, new ByteReader(file), buildsOn);
        s_open.Add(bundle);
        return bundle;
    }

    /// <summary>Reads one asset of a bundle that is needed for nothing else; null when it has none of that name and type.</summary>
    /// <exception cref="InvalidDataException">The file is damaged or of another kind.</exception>
    public static T? ReadOne<T>(string asset, ReadOnlyMemory<byte> file, params IReadOnlyList<Bundle> buildsOn) where T : class
    {
        var bundle = Open(asset, file, buildsOn);
        var read = bundle.Read<T>(asset);
        bundle.Close();
        return read;
    }

    /// <summary>The same while frames go on.</summary>
    /// <exception cref="InvalidDataException">The file is damaged or of another kind.</exception>
    public static Task<T?> LoadOne<T>(string asset, ReadOnlyMemory<byte> file) where T : class
    {
        var bundle = Open(asset, file);
        var loading = bundle.Load<T>(asset);
        bundle.Close();
        return loading;
    }

    /// <summary>Whether the file is a bundle from start to end. Its assets may still be damaged.</summary>
    public static bool IsWhole(ReadOnlyMemory<byte> file)
    {
        try
        {
            _ = new Bundle("", new ByteReader(file), []);
            return true;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }

    /// <summary>What the assets of a whole bundle are made of.</summary>
    public static IEnumerable<Type> TypesIn(ReadOnlyMemory<byte> file)
    {
        var bundle = new Bundle("", new ByteReader(file), []);
        return bundle.Names.Select(ContentTypes.Find).Concat(bundle.Entries.Select(entry => entry.Type)).OfType<Type>().Distinct();
    }

    /// <summary>
    /// Loads an asset while frames go on; routines can wait for the task. It gives null when the bundle has no asset of
    /// that name and type. Templates come asleep, to make copies of.
    /// </summary>
    public Task<object?> Load(string name, Type type)
    {
        var number = Find(name, type);
        return number < 0 ? Task.FromResult<object?>(null) : AssetLoading.Start(StartDecoding(number), () => Unwrap(Read(number)));
    }

    /// <inheritdoc cref="Load(string, Type)"/>
    public async Task<T?> Load<T>(string name) where T : class => (T?)await Load(name, typeof(T)).ConfigureAwait(false);

    /// <summary>The same within this call: for what the program can't start without.</summary>
    public T? Read<T>(string name) where T : class
    {
        var number = Find(name, typeof(T));
        return number < 0 ? null : (T?)Unwrap(Read(number));
    }

    /// <summary>Reads the bundle's scene; once the task has ended, <see cref="Scenes.Load"/> knows it until the bundle is closed.</summary>
    public Task PrepareScene() => SceneName is not { } name
        ? Task.CompletedTask
        : AssetLoading.Start(StartDecoding(_scene), () =>
        {
            if (!Scenes.TryRegister(name, BuildScene)) Log.Error($"{Name} holds a scene \"{name}\", but there is one already.");
            return null;
        });

    /// <summary>Nothing more can be loaded. What was loaded stays.</summary>
    public void Close()
    {
        s_open.Remove(this);
        if (SceneName is { } scene) Scenes.Forget(scene, BuildScene);
    }

    internal static void Reset()
    {
        while (s_open.Count > 0) s_open[^1].Close();
    }

    internal object? Read(int number)
    {
        var entry = Entries[number];
        if (entry.IsElsewhere) return ReadElsewhere(entry);
        if (Unwrap(entry.Asset) is { } asset && asset is not EngineObject { IsDestroyed: true }) return entry.Asset;
        if (entry.IsBeingRead || entry.IsDamaged) return null;

        entry.IsBeingRead = true;
        entry.Asset = entry.Decoding is { } decoding ? decoding.GetAwaiter().GetResult() : Decode(entry);
        entry.IsDamaged = entry.Asset is null;
        entry.IsBeingRead = false;
        entry.Decoding = null;
        return entry.Asset;
    }

    static object? Unwrap(object? asset) => asset is NodeTree tree ? tree.Roots.FirstOrDefault() : asset;

    // Constructors and fields of any component take part in this, so any exception can come out.
    object? Decode(BundleEntry entry)
    {
        try
        {
            // Assets can hold assets; a hostile file makes long chains of them.
            RuntimeHelpers.EnsureSufficientExecutionStack();
            if (entry.Type is { } type) return AssetKind.For(type).Read(type, new AssetReader(this, entry, new ByteReader(entry.Data)));

            Log.Warning($"{Name}/{entry.Name} is of an unknown type, {entry.TypeName}.");
        }
        catch (Exception exception) when (exception is not OutOfMemoryException)
        {
            Log.Error($"{Name}/{entry.Name} can't be read: {exception.Message}");
        }

        return null;
    }

    object? ReadElsewhere(BundleEntry wanted)
    {
        foreach (var bundle in _buildsOn)
        {
            var number = bundle.FindFor(wanted);
            if (number >= 0) return bundle.Read(number);
        }

        Log.Warning($"{Name} needs {wanted.Name}, which no bundle has that it builds on.");
        return null;
    }

    int Find(string name, Type type) =>
        Array.FindIndex(Entries, entry => entry.Name == name && !entry.IsElsewhere && type.IsAssignableFrom(entry.Type));

    int FindFor(BundleEntry wanted) =>
        Array.FindIndex(Entries, entry => !entry.IsElsewhere && entry.Name == wanted.Name && entry.TypeName == wanted.TypeName);

    // Pictures and sounds among all that the asset needs, in this bundle and others.
    Task StartDecoding(int number)
    {
        var tasks = new List<Task>();
        var seen = new HashSet<BundleEntry>();
        var waiting = new Queue<(Bundle Bundle, int Number)>([(this, number)]);
        while (waiting.TryDequeue(out var next))
        {
            var entry = next.Bundle.Entries[next.Number];
            if (!seen.Add(entry) || entry.Asset is not null || entry.IsDamaged) continue;

            if (entry.IsElsewhere)
            {
                foreach (var other in next.Bundle._buildsOn)
                    if (other.FindFor(entry) is >= 0 and var found) waiting.Enqueue((other, found));
                continue;
            }

            foreach (var reference in entry.References) waiting.Enqueue((next.Bundle, reference));
            if (entry.Type is { } type && AssetKind.For(type).IsHeavy)
                tasks.Add(entry.Decoding ??= Task.Run(() => next.Bundle.Decode(entry)));
        }

        return Task.WhenAll(tasks);
    }

    IEnumerable<Node> BuildScene()
    {
        var entry = Entries[_scene];
        // Every loading gets nodes of its own.
        entry.Asset = null;
        var tree = Read(_scene) as NodeTree;
        entry.Asset = null;
        return tree?.Roots ?? [];
    }
}
