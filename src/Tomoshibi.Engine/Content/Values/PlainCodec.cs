namespace Tomoshibi.Engine;

/// <summary>Numbers, enumerations, vectors, colours: stored as they lie in memory.</summary>
sealed class PlainCodec<T> : ValueCodec where T : unmanaged
{
    public override string Signature => typeof(T).Name;

    public override void Write(object? value, AssetWriter output) => output.Bytes.Raw<T>([(T)value!]);

    public override object Read(AssetReader input) => input.Bytes.Raw<T>();
}

/// <summary>Arrays of them, copied in one go: meshes and tables are made of these.</summary>
sealed class PlainArrayCodec<T> : ValueCodec where T : unmanaged
{
    public override string Signature => typeof(T).Name + "[]";

    public override void Write(object? value, AssetWriter output)
    {
        output.Bytes.Raw<bool>([value is not null]);
        if (value is not T[] array) return;

        output.Bytes.Count(array.Length);
        output.Bytes.Raw<T>(array);
    }

    public override object? Read(AssetReader input) => input.Bytes.Raw<byte>() == 0 ? null : input.Bytes.RawArray<T>();
}
