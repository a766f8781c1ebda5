namespace Tomoshibi.Engine;

/// <summary>One asset in a bundle's list, and the asset itself once it is read.</summary>
sealed class BundleEntry
{
    /// <summary>Empty for assets that are only there for others.</summary>
    public required string Name { get; init; }

    public required string TypeName { get; init; }

    /// <summary>Lies in another bundle that must be open.</summary>
    public required bool IsElsewhere { get; init; }

    /// <summary>The assets that this one refers to.</summary>
    public int[] References { get; set; } = [];

    public ReadOnlyMemory<byte> Data { get; set; }

    public static BundleEntry Read(ByteReader file, int entryCount)
    {
        var entry = new BundleEntry { Name = file.Text(), TypeName = file.Text(), IsElsewhere = file.Raw<byte>() != 0 };
        entry.References = new int[file.Count()];
        for (var i = 0; i < entry.References.Length; i++) entry.References[i] = file.Index(entryCount);
        return entry;
    }

    public void Write(ByteWriter file)
    {
        file.Text(Name);
        file.Text(TypeName);
        file.Raw([IsElsewhere]);
        file.Count(References.Length);
        foreach (var reference in References) file.Count(reference);
    }

    public Type? Type => ContentTypes.Find(TypeName);

    /// <summary>A template or scene.</summary>
    public bool IsTree => Type is { } type && type.IsAssignableTo(typeof(Node));

    /// <summary>Set as soon as others can refer to it.</summary>
    public object? Asset { get; set; }

    /// <summary>Being decoded aside.</summary>
    public Task<object?>? Decoding { get; set; }

    public bool IsBeingRead { get; set; }

    /// <summary>Can't be read; not tried again, however many refer to it.</summary>
    public bool IsDamaged { get; set; }
}
