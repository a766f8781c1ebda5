namespace Tomoshibi.Engine;

/// <summary>Texts; a missing one is told from an empty one.</summary>
sealed class TextCodec : ValueCodec
{
    public override string Signature => "String";

    public override void Write(object? value, AssetWriter output)
    {
        output.Bytes.Raw<bool>([value is not null]);
        if (value is string text) output.Bytes.Text(text);
    }

    public override object? Read(AssetReader input) => input.Bytes.Raw<byte>() == 0 ? null : input.Bytes.Text();
}
