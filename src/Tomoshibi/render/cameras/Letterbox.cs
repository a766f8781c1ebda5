namespace Tomoshibi;

/// <summary>Keeps the picture of a battle from getting higher than 16 by 9: two cameras fill the bars above and below.</summary>
static class Letterbox
{
    public static void Fit(Camera? top, Camera? bottom)
    {
        var bar = MathF.Max((Screen.Height - Screen.Width * 9 / 16f) / 2, 0);
        Show(top, new(0, Screen.Height - bar, Screen.Width, bar));
        Show(bottom, new(0, 0, Screen.Width, bar));
        var picture = new Rect(0, bar, Screen.Width, Screen.Height - 2 * bar);
        for (var i = 0; i < Camera.Shown.Count; i++)
        {
            var camera = Camera.Shown[i];
            if (camera == top || camera == bottom || camera.Target.Alive()) continue;

            // What covers the screen between scenes covers all of it, and outlives the battle.
            if (camera.Depth < Camera.AboveInterface && camera.PixelRect != picture) camera.PixelRect = picture;
        }
    }

    static void Show(Camera? camera, Rect area)
    {
        if (!camera.Alive()) return;

        camera.Enabled = area.Height >= 1;
        camera.PixelRect = area;
    }
}
