using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The pictures that a skill opens with, one for each of the company.</summary>
static class BattlePortraits
{
    const float Scale = 1.5f;

    public static Picture Draw(Comrade who) => new(ResourceNames.UnitIllust(who.Series), PersonInBattle.Width, PersonInBattle.Height, 0, (canvas, _) =>
    {
        using var person = who.InBattle.Paint(Scale);
        canvas.DrawImage(person, new SKRect(0, 0, PersonInBattle.Width, PersonInBattle.Height), SKSamplingOptions.Default);
    }) { Scale = Scale };
}
