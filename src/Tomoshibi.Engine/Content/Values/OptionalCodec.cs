/*
 * Puts a byte before the value, 0 for null with nothing after it, and leaves the value itself to
 * the plain codec.
 */
namespace Tomoshibi.Engine;

/// <summary>Numbers and the like that may be missing.</summary>
sealed class OptionalCodec(ValueCodec plain) : ValueCodec
{
    public override string Signature => plain.Signature + "?";

    public override void Write(object? value, AssetWriter output)
    {
        output.Bytes.Raw<bool>([value is not null]);
        if (value is not null) plain.Write(value, output);
    }

    public override object? Read(AssetReader input) => input.Bytes.Raw<byte>() == 0 ? null : plain.Read(input);
}
