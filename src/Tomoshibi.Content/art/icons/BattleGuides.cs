using SkiaSharp;
using static Tomoshibi.Content.Art.Scenery;

namespace Tomoshibi.Content.Art;

/// <summary>The controls of a fight, large and as the player finds them there, for the pages that explain them.</summary>
static class BattleGuides
{
    const float FaceWidth = 124;
    const float FaceHeight = 66;
    const float SkillSize = 61;

    static readonly Lazy<Dictionary<string, Picture>> s_parts = new(static () =>
        InterfacePictures.All.Concat(BattlePictures.All).Concat(SkillPictures.All.Concat(UnitPictures.All).Select(static icon => icon.Picture)).ToDictionary(static part => part.Name));

    /// <summary>Who strikes first, and who next.</summary>
    public static void Order(SKCanvas canvas)
    {
        Portraits.Draw(canvas, new(-130, -190, 130, 70), Cast.SootMouse, Crop.Tip);
        canvas.Scale(1.25f);
        foreach (var (place, who) in new[] { Cast.Sota, Cast.Akari, Cast.Gen }.Index())
        {
            var x = -FaceWidth / 2 + (place - 1) * 138;
            Face(canvas, who, x, 62);
            Number(canvas, place + 1, x + 4, 62);
        }
    }

    /// <summary>One skill can be fired, the other not yet.</summary>
    public static void Skill(SKCanvas canvas)
    {
        canvas.Scale(2.2f);
        canvas.Translate(-FaceWidth / 2, -70);
        Face(canvas, Cast.Akari, 0, 0);
        Part(canvas, ResourceNames.SkillIcon(1), -1, 73, SkillSize);
        Part(canvas, "SkillReady", -13, 61, 85);
        Part(canvas, ResourceNames.SkillIcon(6), 64, 73, SkillSize);
        using var cover = Brush.Box(SKRect.Create(64, 73, SkillSize, SkillSize), 9);
        canvas.Fill(cover, new SKColor(0x08, 0x0b, 0x22, 196));
        Writing.Write(canvas, "6", 64 + SkillSize / 2, 73 + SkillSize / 2, 28, SKColors.White, Palette.NightTop);
    }

    /// <summary>Everybody strikes the one that stands in the ring.</summary>
    public static void Target(SKCanvas canvas)
    {
        using var builder = new SKPathBuilder();
        builder.AddOval(new(-190, 76, 190, 168));
        using var ring = builder.Detach();
        Ring();
        Portraits.Draw(canvas, new(-210, -196, 210, 154), Cast.SootMouse, Crop.Tip);
        // Paints the ring's nearer half over the figure.
        canvas.ClipRect(new(-268, 122, 268, 200));
        Ring();

        void Ring()
        {
            canvas.Stroke(ring, 30, Palette.FlameEdge.WithAlpha(150), 10);
            canvas.Stroke(ring, 12, Palette.Flame);
        }
    }

    /// <summary>The arrow on a portrait sends the reserve in.</summary>
    public static void Reserve(SKCanvas canvas)
    {
        canvas.Scale(1.65f);
        Face(canvas, Cast.Gen, -148, -33);
        canvas.Glow(-24, -33, 50, Palette.Flame, 0.9f);
        Part(canvas, "ButtonRound", -46, -55, 44);
        Part(canvas, "IconSwap", -35, -44, 22);
        Face(canvas, Cast.Sota, 24, -33);
        Writing.Write(canvas, "控え", 86, 52, 20, Palette.FlameHeart, Palette.NightTop);
    }

    /// <summary>Burns while the company chooses its skills by itself.</summary>
    public static void Automatic(SKCanvas canvas)
    {
        canvas.Scale(2.2f);
        canvas.Glow(-48, 0, 62, Palette.Flame, 0.8f);
        Part(canvas, "ButtonRoundOn", -84, -36, 72);
        Writing.Write(canvas, "オート", -48, -1, 19, SKColors.White, new(0x8c, 0x34, 0x10));
        Part(canvas, "ButtonRound", 12, -36, 72);
        Writing.Write(canvas, "倍速", 48, -1, 23, new(0x8c, 0x98, 0xc8), Palette.NightTop);
    }

    /// <summary>The companion's lights fill up, and each of its skills takes some of them.</summary>
    public static void Companion(SKCanvas canvas)
    {
        canvas.Scale(1.9f);
        canvas.Translate(-101, -72);
        Part(canvas, ResourceNames.UnitIcon(Cast.Shifu.Series), 0, 0, 72);
        s_parts.Value["TitlePlate"].Draw(canvas, SKRect.Create(68, 14, 130, 36));
        using (var gauge = Brush.Box(SKRect.Create(68, 14, 130, 36), 12)) canvas.Stroke(gauge, 8, Palette.Flame.WithAlpha(120), 8);
        Part(canvas, "IconLantern", 86, 22, 20);
        Writing.Write(canvas, "4/6", 140, 31, 24, Palette.FlameHeart, Palette.NightTop);
        foreach (var (place, sign, price) in new[] { (0, 3, 2), (1, 6, 3), (2, 5, 5) })
        {
            Part(canvas, ResourceNames.SkillIcon(sign), 1 + place * 69, 80, 58);
            Number(canvas, price, 54 + place * 69, 133);
        }
    }

    static void Face(SKCanvas canvas, Character who, float x, float y)
    {
        using var frame = Brush.Box(SKRect.Create(x, y, FaceWidth, FaceHeight), 9);
        canvas.Save();
        canvas.ClipPath(frame, antialias: true);
        canvas.Fill(frame, Brush.Down(frame.Bounds, new(0x50, 0x62, 0xa8), new(0x24, 0x2e, 0x66)));
        Portraits.Draw(canvas, SKRect.Create(x - 1, y - 34, 126, 126), who, Crop.Icon);
        canvas.Restore();
        canvas.BrassEdge(frame, 2.4f);
    }

    static void Number(SKCanvas canvas, int number, float x, float y)
    {
        Part(canvas, "FlameDisc", x - 18, y - 18, 36);
        Writing.Write(canvas, $"{number}", x, y, 22, SKColors.White, new(0x8c, 0x34, 0x10));
    }

    static void Part(SKCanvas canvas, string name, float x, float y, float size)
    {
        var part = s_parts.Value[name];
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / part.Width);
        part.Draw(canvas, SKRect.Create(part.Width, part.Height));
        canvas.Restore();
    }
}
