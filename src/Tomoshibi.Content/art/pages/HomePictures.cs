using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>What only the home page shows: the way out to the quests, and the banners that the server announces.</summary>
static class HomePictures
{
    public static IEnumerable<Picture> All =>
    [
        new("QuestCard", 400, 156, 0, QuestCard),
    ];

    /// <summary>By the names of their files. The last ones stand in the news only.</summary>
    public static IEnumerable<Picture> Banners =>
    [
        Banner("starfall", "星の降る夜", "星歌　出現率アップ", Views.Moved(StarCrater.Empty, 210, 90, 0.62f), new(0x90, 0xe8, 0xff), Cast.Seika),
        Banner("festival", "灯火祭", "絵札をそろえて、灯りを流そう", Views.Moved(Festival.River, 236, 60, 0.62f), new(0xff, 0x90, 0xc0), Cast.Suzu),
        Banner("guide", "旅の手引き", "困ったら、シフに聞くッス", Views.Moved(FirstEvening.Camp, 190, -10, 0.62f), new(0xff, 0xa0, 0x50), Cast.Shifu),
        Banner("welcome", "灯火の旅団", "明けない夜に、灯りを運ぶ", Views.Moved(StoneStair.Empty, 230, 60, 0.62f), new(0xff, 0xa0, 0x50), Cast.Akari),
        Banner("morning", "ログインボーナス", "毎朝4時に、ひとつ", Views.Moved(FirstMorning.Empty, 200, 60, 0.62f), new(0xff, 0xc0, 0x90), Cast.Sota),
    ];

    /// <summary>Half of it burns, half of it is a window onto the road.</summary>
    static void QuestCard(SKCanvas canvas, SKRect area)
    {
        using var shape = Brush.Box(SKRect.Inflate(area, -1, -1), 14);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.Fill(shape, Brush.Down(area, new(0xff, 0xb8, 0x54), new(0xe4, 0x6a, 0x26)));
        Embers(canvas, area);

        using (var window = Brush.Polygon(new(292, 0), new(410, 0), new(410, 160), new(234, 160)))
        {
            canvas.Save();
            canvas.ClipPath(window, antialias: true);
            canvas.Translate(342, 62);
            canvas.Scale(0.62f);
            StoneStair.Empty(canvas);
            canvas.Restore();
        }

        using (var edge = Brush.Polygon(new(292, 0), new(297, 0), new(239, 160), new(234, 160))) canvas.Fill(edge, Palette.FlameHeart);
        using (var line = Brush.Box(SKRect.Inflate(area, -7, -7), 9)) canvas.Stroke(line, 1.2f, Palette.FlameHeart.WithAlpha(90));
        canvas.Restore();
        canvas.BrassEdge(shape, 3);
    }

    // Seen against the light of the flame: scales like those of a lantern's paper.
    static void Embers(SKCanvas canvas, SKRect area)
    {
        for (var row = 0; row < 7; row++)
        {
            for (var x = row % 2 * 24f; x < 300; x += 48)
            {
                using var scale = Brush.Circle(x, area.Top + row * 26, 24);
                canvas.Stroke(scale, 1, new(0xff, 0xe0, 0x90, 0x30));
            }
        }

        canvas.Glow(120, 20, 170, Palette.FlameHeart, 0.35f);
    }

    static Picture Banner(string name, string title, string line, Action<SKCanvas> place, SKColor light, Character guest) => new(name, 400, 120, 0, (canvas, area) =>
    {
        Billboard.Paint(canvas, area, place, guest, light);
        Writing.Write(canvas, title, 22, 46, 30, Palette.FlameHeart, Palette.NightTop, SKTextAlign.Left);
        Writing.Write(canvas, line, 22, 80, 16, SKColors.White, Palette.NightTop, SKTextAlign.Left);
    });
}
