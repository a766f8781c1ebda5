/*
 * Paints one mouth at the place and width that the Features give. Paint moves and scales the
 * canvas, lays the lips down, then picks by Mouth: Open for a dark opening with tongue and teeth,
 * Clenched for a closed row of teeth, or a plain line from LineOf. Gap and fang come last, over
 * the teeth, and still in the mouth's own units. Outlines are therefore written round (0, 0), and
 * Restore must stay at the end.
 */
using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>All mouths, each a line or an opening with teeth and tongue.</summary>
static class Mouths
{
    const float Line = 3.2f;

    static readonly SKColor s_inside = new(0x7a, 0x1c, 0x30);
    static readonly SKColor s_tongue = new(0xf0, 0x7c, 0x78);

    public static void Paint(SKCanvas canvas, Looks looks, Mouth mouth)
    {
        // Painted lips tint the line with their own red, bare ones with the colour of the inside.
        var ink = looks.Features.Lips is { } red ? Palette.Mix(Tone.Warm(looks.Skin).Line, red, 0.35f) : Palette.Mix(Tone.Warm(looks.Skin).Line, s_inside, 0.4f);
        var (at, width) = (looks.Features.Mouth, looks.Features.MouthWidth);
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.Translate(3, 0);
        // Scaled about x = 3, near the middle of the outlines, which so stays in place. Height
        // follows at half the rate: a width of 1.2 gives a height of 1.1.
        canvas.Scale(width, 0.5f + 0.5f * width);
        canvas.Translate(-3, 0);
        Lips(canvas, looks.Features.Lips ?? Tone.Warm(looks.Skin).Shade.WithAlpha(100), mouth);
        switch (mouth)
        {
            case Mouth.Shout:
            case Mouth.Roar:
                // A roar is a shout made larger, with lower teeth. The scale lasts until Restore,
                // but neither gap nor fang is painted for a roar.
                if (mouth == Mouth.Roar) canvas.Scale(1.14f);
                Open(canvas, "M-21 -9 C-10 -16 12 -17 25 -11 C30 -2 25 17 16 24 C6 29 -9 28 -15 22 C-22 14 -25 -1 -21 -9 Z", ink, 7);
                if (mouth == Mouth.Roar) Teeth(canvas, "M-12 21 C-4 25 8 25 14 20 L15 30 H-14 Z", "M-21 -9 C-10 -16 12 -17 25 -11 C30 -2 25 17 16 24 C6 29 -9 28 -15 22 C-22 14 -25 -1 -21 -9 Z");
                break;
            case Mouth.Joy: Open(canvas, "M-23 -11 C-8 -5 12 -6 28 -13 C29 6 18 25 2 26 C-13 26 -23 8 -23 -11 Z", ink, 9); break;
            case Mouth.Laughing: Open(canvas, "M-24 -10 C-8 -4 13 -5 30 -13 C31 4 19 21 3 22 C-13 22 -24 7 -24 -10 Z", ink, 9); break;
            case Mouth.Speaking: Open(canvas, "M-17 -4 C-6 -9 12 -10 23 -8 C25 4 16 17 3 18 C-9 18 -17 8 -17 -4 Z", ink, 6); break;
            case Mouth.Oh: Open(canvas, "M-8 -6 C-2 -13 12 -13 16 -4 C19 8 14 20 5 20 C-5 20 -12 6 -8 -6 Z", ink, 0); break;
            case Mouth.Whisper: Open(canvas, "M-10 0 C-3 -4 8 -5 15 -3 C13 5 8 9 2 9 C-4 9 -9 5 -10 0 Z", ink, 0); break;
            // A cat's grin is open at the side of its fang.
            case Mouth.Grin when looks.HasFang:
                Open(canvas, "M-22 -3 C-6 1 14 -2 32 -14 C32 4 20 17 3 17 C-11 17 -20 9 -22 -3 Z", ink, 8);
                break;
            case Mouth.Grin: Clenched(canvas, "M-22 -3 C-6 1 14 -2 32 -14 C32 2 20 14 4 14 C-10 14 -20 8 -22 -3 Z", "M-19 4 C-6 9 16 6 30 -5", ink); break;
            case Mouth.Clenched: Clenched(canvas, "M-20 -3 C-6 -10 14 -11 28 -8 C31 2 28 10 24 13 C10 9 -6 11 -17 15 C-22 10 -23 3 -20 -3 Z", "M-20 5 C-6 1 14 0 28 2 M-6 -7 L-5 11 M9 -9 L10 9", ink); break;
            default:
                canvas.Stroke(LineOf(mouth), 3.4f, ink);
                canvas.Stroke("M-4 14 C0 16 6 16 10 13", 2.2f, ink.WithAlpha(70));
                break;
        }

        // The patterns joined by "or" belong together, so HasGap is required for all three mouths.
        // The gap is a short stroke in the colour of the inside, over the white teeth; in a grin
        // it sits 5 lower.
        if (looks.HasGap && mouth is Mouth.Grin or Mouth.Joy or Mouth.Laughing) canvas.Stroke(mouth == Mouth.Grin ? "M-1 0 L0 5" : "M-1 -5 L0 0", 4.6f, s_inside);
        if (looks.HasFang && mouth is Mouth.Grin or Mouth.Joy or Mouth.Laughing or Mouth.Shout or Mouth.Speaking) Fang(canvas, ink);
        canvas.Restore();
    }

    /// <summary>Under the line of a shut mouth. Round an open one the line itself has their colour.</summary>
    static void Lips(SKCanvas canvas, SKColor color, Mouth mouth)
    {
        using var lips = Brush.Path(mouth switch
        {
            Mouth.Smile => "M-18 -3 C-10 -2 -4 1 1 1 C8 0 17 -4 26 -8 C18 12 10 16 3 16 C-5 16 -12 9 -18 -3 Z",
            Mouth.Smirk => "M-16 2 C-10 -3 -4 -4 0 -1 C6 -4 16 -6 26 -7 C18 10 9 13 3 13 C-5 13 -11 8 -16 2 Z",
            Mouth.Firm or Mouth.Sad => "M-17 8 C-9 -3 10 -5 23 6 C15 10 9 13 3 13 C-5 13 -11 11 -17 8 Z",
            Mouth.Calm or Mouth.Stare or Mouth.Shy => "M-15 1 C-9 -4 -5 -6 -1 -3 C4 -6 11 -5 19 -1 C13 8 8 11 2 11 C-5 11 -11 7 -15 1 Z",
            _ => "",
        });
        canvas.Fill(lips, color);
        // The highlight has 0.6 of the lips' alpha: 60 on bare lips at 100, 153 on opaque ones. It
        // is stroked only if there is an outline for this mouth.
        if (!lips.IsEmpty) canvas.Stroke(mouth is Mouth.Smile or Mouth.Firm or Mouth.Sad ? "M-1 10 C2 11 5 11 9 9" : "M-1 7 C2 8 5 8 8 6", 2.4f, SKColors.White.WithAlpha((byte)(color.Alpha * 0.6f)));
    }

    /// <summary>
    /// Only for mouths that Paint treats as shut. Calm has no line of its own and takes the last
    /// one, as would any new value.
    /// </summary>
    static string LineOf(Mouth mouth) => mouth switch
    {
        Mouth.Smile => "M-20 -4 C-8 9 14 9 29 -9",
        Mouth.Smirk => "M-16 2 C-4 6 12 4 26 -7 L30 -11",
        Mouth.Stare => "M-15 2 C-4 -2 8 -2 19 1",
        Mouth.Firm => "M-18 7 C-8 -5 12 -6 24 5",
        Mouth.Sad => "M-16 9 C-7 -4 10 -5 22 6",
        Mouth.Shy => "M-15 3 C-9 -3 -4 -2 1 2 C6 6 12 4 19 -2",
        _ => "M-15 0 C-4 3 8 3 19 -3",
    };

    /// <summary>
    /// Teeth is how far the upper row reaches down; 0 leaves it out, as for Oh and Whisper.
    /// </summary>
    static void Open(SKCanvas canvas, string outline, SKColor ink, float teeth)
    {
        using var mouth = Brush.Path(outline);
        canvas.Fill(mouth, s_inside);
        canvas.Within(mouth, _ =>
        {
            // The centre lies below the mouth, so only the top of the circle shows. Shout has its
            // bounds' bottom at 29, so the tongue rises to 32 - 17 = 15. Whisper is just 14 high
            // and gets the lower place, or its tongue would fill it.
            using var tongue = Brush.Circle(3, mouth.Bounds.Bottom + (mouth.Bounds.Height > 24 ? 3 : 10), 17);
            canvas.Fill(tongue, s_tongue);
            if (teeth == 0) return;
            // Keeps the white above y = 2, so that it stays an upper row and doesn't run down the
            // sides. The tongue has to be painted before this clip.
            canvas.ClipRect(new(-40, -40, 40, 2));
            canvas.FillBeyond(mouth, new(0, teeth), SKColors.White);
        });
        // The outline comes last, to cover the edges of the fills.
        canvas.Stroke(mouth, Line, ink);
    }

    static void Teeth(SKCanvas canvas, string outline, string mouth)
    {
        using var around = Brush.Path(mouth);
        using var teeth = Brush.Path(outline);
        // The lower teeth reach down to y = 30, beyond the opening, and are trimmed by it.
        canvas.Within(around, _ => canvas.Fill(teeth, SKColors.White));
    }

    static void Clenched(SKCanvas canvas, string outline, string gaps, SKColor ink)
    {
        using var teeth = Brush.Path(outline);
        canvas.Fill(teeth, SKColors.White);
        // The gaps run up to the rim or past it; Within trims them, and the outline then covers
        // their ends.
        canvas.Within(teeth, _ => canvas.Stroke(gaps, 1.8f, new(0x9c, 0x94, 0xb0)));
        canvas.Stroke(teeth, Line, ink);
    }

    static void Fang(SKCanvas canvas, SKColor ink)
    {
        using var fang = Brush.Path("M11 2 L23 -4 L19 11 Z");
        canvas.Fill(fang, SKColors.White);
        canvas.Stroke(fang, 1.6f, ink);
    }
}
