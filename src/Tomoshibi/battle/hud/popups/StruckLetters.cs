namespace Tomoshibi;

/// <summary>Makes the letters of its text lean, shades them from top to foot, and draws two rims around them.</summary>
public sealed class StruckLetters : Shadow
{
    const float Lean = 0.12f;
    const int DarkCopies = 12;
    const int RimCopies = 10;

    static readonly Color s_dark = Color.FromHex("#080a20").WithAlpha(0.7f);

    public float Size = 38;
    public Color Top = Color.White;
    public Color Foot = Color.White;
    public override void ChangeMesh(MeshBuilder mesh)
    {
        var letters = mesh.Vertices;
        for (var i = 0; i < letters.Length; i++)
        {
            ref var vertex = ref letters[i];
            // Letters are squares: their two upper corners are the second and third.
            vertex.Color = i % 4 is 1 or 2 ? Top : Foot;
            vertex.Position.X += vertex.Position.Y * Lean;
        }

        var count = letters.Length;
        Span<Vector2> places = stackalloc Vector2[DarkCopies + RimCopies];
        FillRing(places[..DarkCopies], Size * 0.11f);
        FillRing(places[DarkCopies..], Size * 0.065f);
        AddCopies(mesh, places);
        foreach (ref var vertex in mesh.Vertices[..(DarkCopies * count)]) vertex.Color = s_dark;
    }

    static void FillRing(Span<Vector2> places, float distance)
    {
        for (var i = 0; i < places.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / places.Length);
            places[i] = new(cos * distance, sin * distance);
        }
    }
}
