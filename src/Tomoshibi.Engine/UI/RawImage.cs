namespace Tomoshibi.Engine;

/// <summary>Shows a texture, or a part of it, over the node's rectangle: pictures made at run time, views of cameras.</summary>
public class RawImage : Graphic
{
    [Saved] Texture? _texture;
    [Saved] Rect _uvRect = new(0, 0, 1, 1);

    public Texture? Texture
    {
        get => _texture;
        set
        {
            if (!Change(ref _texture, value)) return;

            SetVerticesDirty();
            SetMaterialDirty();
        }
    }

    /// <summary>The shown part of the texture, as fractions of its size.</summary>
    public Rect UvRect
    {
        get => _uvRect;
        set
        {
            if (Change(ref _uvRect, value)) SetVerticesDirty();
        }
    }

    public override Texture? MainTexture => _texture;

    public override void FillMesh(MeshBuilder mesh)
    {
        var rect = GetPixelAdjustedRect();
        mesh.Clear();
        mesh.AddQuad(rect.Min, rect.Max, Color, _uvRect.Min, _uvRect.Max);
    }
}
