namespace Tomoshibi.Engine;

/// <summary>Draws a coloured rim around its graphic.</summary>
public sealed class Outline : Shadow
{
    // The corners lie on the circle too, so that the rim is equally wide all round.
    const float Diagonal = 0.7071f;

    public Outline() => (Color, Distance) = (Engine.Color.Black, new(1.5f, 1.5f));

    public override void ChangeMesh(MeshBuilder mesh)
    {
        var (x, y) = (Distance.X, Distance.Y);
        AddCopies(mesh,
        [
            new(x, 0), new(-x, 0), new(0, y), new(0, -y),
            new(x * Diagonal, y * Diagonal), new(-x * Diagonal, y * Diagonal),
            new(x * Diagonal, -y * Diagonal), new(-x * Diagonal, -y * Diagonal),
        ]);
    }
}
