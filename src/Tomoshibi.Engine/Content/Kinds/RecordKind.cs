namespace Tomoshibi.Engine;

/// <summary>Lists, tables and other data: an object with its saved fields.</summary>
sealed class RecordKind : AssetKind
{
    public override void Write(object asset, AssetWriter output) => FieldTable.Of(asset.GetType()).Write(asset, output);

    public override object Read(Type type, AssetReader input)
    {
        var asset = Activator.CreateInstance(type, nonPublic: true)!;
        if (asset is EngineObject known) known.Name = input.AssetName;
        input.Begin(asset);
        FieldTable.Read(asset, input);
        return asset;
    }
}
