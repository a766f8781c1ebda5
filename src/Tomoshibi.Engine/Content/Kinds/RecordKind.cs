/*
 * Stores an asset that has no kind of its own through the FieldTable of its type, and checks it
 * once all fields are filled in if it is an ICheckedAsset.
 */
namespace Tomoshibi.Engine;

/// <summary>Lists, tables and other data: an object with its saved fields.</summary>
sealed class RecordKind : AssetKind
{
    public override void Write(object asset, AssetWriter output)
    {
        var fields = FieldTable.Of(asset.GetType());
        if (fields.IsEmpty) throw new ContentException($"A {asset.GetType().Name} has nothing that can be stored.");

        fields.Write(asset, output);
    }

    public override object Read(Type type, AssetReader input)
    {
        // The parameterless constructor may be private, as in TextAsset.
        var asset = Activator.CreateInstance(type, nonPublic: true)!;
        if (asset is EngineObject known) known.Name = input.AssetName;
        input.Begin(asset);
        FieldTable.Read(asset, input);
        (asset as ICheckedAsset)?.Check();
        return asset;
    }
}
