using SkiaSharp;

namespace Tomoshibi.Content.Art;

/// <summary>The pictures that a skill opens with, one for each of the company.</summary>
static class BattlePortraits
{
    const float Scale = 1.5f;

    public static IReadOnlyDictionary<int, PersonInBattle> All { get; } = new Dictionary<int, PersonInBattle>
    {
        [100100] = new AkariInBattle(),
        [100200] = new GenInBattle(),
        [100300] = new SotaInBattle(),
        [100400] = new MioInBattle(),
        [100500] = new KenInBattle(),
        [100600] = new MomokaInBattle(),
        [100700] = new SuzuInBattle(),
        [100800] = new TsuzuriInBattle(),
        [100900] = new ShinoInBattle(),
        [101000] = new JinInBattle(),
        [101100] = new HinataInBattle(),
        [101200] = new SeikaInBattle(),
    };

    public static Picture Draw(int series) => new(ResourceNames.UnitIllust(series), PersonInBattle.Width, PersonInBattle.Height, 0, (canvas, _) =>
    {
        using var person = All[series].Paint(Scale);
        canvas.DrawImage(person, new SKRect(0, 0, PersonInBattle.Width, PersonInBattle.Height), SKSamplingOptions.Default);
    }) { Scale = Scale };
}
