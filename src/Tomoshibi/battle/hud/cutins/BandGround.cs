/*
 * Fills the space between two slanted lines with a single textured quad, which FillMesh rebuilds
 * after each Show.
 */
namespace Tomoshibi;

/// <summary>The colours of a skill's band, between two lines.</summary>
public sealed class BandGround : Graphic
{
    SkillBandLook? _look;
    Slant _upper;
    Slant _lower;

    public override Texture? MainTexture => _look?.Ground;

    public void Show(SkillBandLook? look, Slant upper, Slant lower)
    {
        (_look, _upper, _lower) = (look, upper, lower);
        SetAllDirty();
    }

    public override void FillMesh(MeshBuilder mesh)
    {
        mesh.Clear();
        Add(mesh, BandShape.Left, _lower);
        Add(mesh, BandShape.Left, _upper);
        Add(mesh, BandShape.Right, _upper);
        Add(mesh, BandShape.Right, _lower);
        mesh.CloseQuad();
    }

    void Add(MeshBuilder mesh, float x, Slant edge)
    {
        var (y, area) = (edge.At(x), BandShape.Ground);
        // Texture coordinates follow the place on the screen, not the quad's corners: y 70 gives 1
        // and y 526 gives 0. The picture therefore stays still while the lines move apart.
        mesh.AddVertex(BandShape.ToCanvas(x, y), Color, new((x - area.X) / area.Width, 1 - (y - area.Y) / area.Height));
    }
}
