namespace Tomoshibi.Engine;

/// <summary>Sounds, as the Ogg Vorbis files that they came from.</summary>
sealed class AudioClipKind : AssetKind
{
    public override bool IsHeavy => true;

    public override void Write(object asset, AssetWriter output) =>
        output.Bytes.Raw<byte>(((AudioClip)asset).Source ?? throw new ContentException("Only clips from Ogg Vorbis files can be stored."));

    public override object Read(Type type, AssetReader input) =>
        AudioClip.FromOgg(input.AssetName, input.Bytes.Rest.ToArray());
}
