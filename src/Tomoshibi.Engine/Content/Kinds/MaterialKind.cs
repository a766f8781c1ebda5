/*
 * Stores a material as its shader's name, render queue, keyword line, counted vectors and counted
 * textures. Nothing in the bytes tells these parts apart, so Read has to take them in exactly the
 * order in which Write puts them. Textures are only referred to here.
 */
namespace Tomoshibi.Engine;

/// <summary>A shader by its name, with the values and textures that were set for it.</summary>
sealed class MaterialKind : AssetKind
{
    public override void Write(object asset, AssetWriter output)
    {
        var material = (Material)asset;
        var values = material.Values;
        output.Bytes.Text(material.Shader.Name);
        output.Bytes.Raw([material.RenderQueue]);
        output.Bytes.Text(values.KeywordLine);
        output.Bytes.Count(values.Vectors.Count);
        foreach (var (name, value) in values.Vectors)
        {
            output.Name(name);
            output.Bytes.Raw([value]);
        }

        output.Bytes.Count(values.Textures.Count);
        foreach (var (name, texture) in values.Textures)
        {
            output.Name(name);
            output.Reference(texture);
        }
    }

    public override object Read(Type type, AssetReader input)
    {
        var material = new Material(input.Bytes.Text()) { Name = input.AssetName };
        // Only set where it differs: otherwise it goes on following the shader.
        var queue = input.Bytes.Raw<int>();
        if (queue != material.RenderQueue) material.RenderQueue = queue;
        // Without keywords the line is empty, and dropping empty entries then enables nothing
        // instead of a keyword "".
        foreach (var keyword in input.Bytes.Text().Split(' ', StringSplitOptions.RemoveEmptyEntries)) material.EnableKeyword(keyword);
        for (var left = input.Bytes.Count(); left > 0; left--) material.SetVector(input.ReadName(), input.Bytes.Raw<Vector4>());
        // A reference that yields no texture passes null on, while its name and number are still
        // consumed, so the next pair is read from the right place.
        for (var left = input.Bytes.Count(); left > 0; left--) material.SetTexture(input.ReadName(), input.Reference() as Texture);
        return material;
    }
}
