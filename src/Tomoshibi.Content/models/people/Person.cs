using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Models;

/// <summary>Somebody in 3D, who looks as in their pictures.</summary>
sealed record Person(Looks Looks, Costume Costume)
{
    public required Attire Attire { get; init; }

    public SKColor Hair => InLight(Looks.Hair);

    public SKColor Eyes => InLight(Looks.Eyes);

    public SKColor Cloth => InLight(Looks.Cloth);

    public SKColor Trim => InLight(Looks.Trim);

    public SKColor Leather => Attire.Leather ?? Looks.Leather;

    /// <summary>Lines and marks as they are from the front. Those of the portrait are drawn for a head that looks aside.</summary>
    public Action<SKCanvas, Tone>? Marks { get; init; }

    /// <summary>What the face does while nothing happens.</summary>
    public Face Rest { get; init; } = new(Mouth.Calm);

    public Skeleton Skeleton => Anatomy.Skeleton.With([.. Hairdresser.Strands(Looks.Style.Figure.Back), .. Attire.Prop == Prop.Tail ? new[] { CatTail.Strand } : []], Attire.Wide);

    /// <summary>Pictures are painted as they are lit. On figures falls the light of a place, which makes middle colours brighter, so theirs are darker.</summary>
    static SKColor InLight(SKColor color)
    {
        color.ToHsv(out var hue, out var saturation, out var value);
        return SKColor.FromHsv(hue, 0.95f * saturation, 100 * MathF.Pow(value / 100, 1.3f));
    }
}
