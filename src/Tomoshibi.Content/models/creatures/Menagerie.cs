namespace Tomoshibi.Content.Models;

/// <summary>Who is met in the night, by the series of the unit.</summary>
static class Menagerie
{
    public static IReadOnlyDictionary<int, Creature> All { get; } = new Dictionary<int, Creature>
    {
        [3000100] = SootMouse.Body,
        [3000200] = ShadowWolf.Body,
        [3000300] = NightMoth.Body,
        [3000400] = InkGhost.Body,
        [3000500] = RustyArmour.Body,
        [3000600] = StoneLantern.Body,
        [3000700] = HoodedCrow.Body,
        [3000800] = LostFlame.Body,
        [3000900] = CoinFrog.Body,
        [3001000] = LightEater.Body,
        [3001100] = GateCrow.Body,
        [3010100] = Shifu.Body,
        [3010400] = Kiln.Body,
        [9000000] = StrawFigure.Body,
    };

    /// <summary>Whose shadow gets up and does something of its own, with the number of its model.</summary>
    public static IReadOnlyDictionary<int, int> Shadows { get; } = new Dictionary<int, int> { [3000200] = 3000290 };
}
