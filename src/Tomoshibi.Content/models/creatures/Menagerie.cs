using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content.Models;

/// <summary>Who is met in the night, by the series of the unit.</summary>
static class Menagerie
{
    public static IReadOnlyDictionary<int, Creature> All { get; } = new Dictionary<int, Creature>
    {
        [3000100] = new(0.71f, SootMouse.Build, Habits.SootMouse) { Hand = new(150, 300, 330), Foot = new(170, 40, 130), Aside = 24, Trunk = (new(0, 470, 20), new(420, 400, 430)), Strands = [.. SootMouse.Tail, .. SootMouse.Ears] },
        [3000200] = new(1.5f, ShadowWolf.Build, Habits.ShadowWolf)
        {
            Top = new(0, 400, 240), Hand = new(70, 320, 180), Foot = new(80, 310, -190), Trunk = (new(0, 400, 60), new(240, 190, 420)), Strands = [ShadowWolf.Tail, .. ShadowWolf.Ears, .. ShadowWolf.Paws, .. ShadowWolf.HindPaws],
        },
        [3000300] = new(1, NightMoth.Build, Habits.NightMoth) { Top = new(0, 700, 0), Hand = new(50, 660, -30), Trunk = (new(0, 640, 0), new(150, 380, 150)), Strands = [NightMoth.Belly, .. NightMoth.WingTips, .. NightMoth.Feelers] },
        [3000400] = new(0.84f, InkGhost.Build, Habits.InkGhost) { Top = new(0, 550, 0), Hand = new(260, 600, 40), Trunk = (new(0, 640, 0), new(380, 600, 380)), Strands = [InkGhost.Hem, .. InkGhost.Pages] },
        [3000500] = new(1, RustyArmour.Build, Habits.RustyArmour) { Hand = new(230, 720, 0), Foot = new(90, 60, 0), Top = new(0, 480, 0), Trunk = (new(0, 620, 0), new(260, 600, 150)) },
        [3000600] = new(0.95f, StoneLantern.Build, Habits.StoneLantern) { Base = 300 },
        [3000700] = new(1.07f, HoodedCrow.Build, Habits.HoodedCrow) { Hand = new(190, 720, 20), Foot = new(70, 60, 20), Top = new(0, 600, 0), Trunk = (new(0, 600, 0), new(230, 560, 230)), Strands = [HoodedCrow.Lights, HoodedCrow.Hem] },
        [3000800] = new(0.69f, LostFlame.Build, Habits.LostFlame) { Hand = new(300, 430, 60), Aside = 40, Trunk = (new(0, 480, 0), new(380, 420, 380)), Strands = [LostFlame.Tip] },
        [3000900] = new(0.78f, CoinFrog.Build, Habits.CoinFrog) { Hand = new(290, 380, 190), Foot = new(370, 60, -60), Aside = 28, Trunk = (new(0, 450, 0), new(440, 420, 450)) },
        [3001000] = new(1.68f, LightEater.Build, Habits.LightEater) { Hand = new(450, 710, -70), Foot = new(230, 60, 180), Jaw = new(0, 470, 0), Trunk = (new(0, 590, 0), new(570, 520, 560)), Strands = LightEater.Ears },
        [3001100] = new(1.35f, GateCrow.Build, Habits.GateCrow)
        {
            Top = new(0, 520, 0), Hand = new(160, 760, -30), Foot = new(90, 60, 30), Trunk = (new(0, 600, 0), new(230, 560, 260)), Strands = [GateCrow.Tail, .. GateCrow.Thread, .. GateCrow.WingTips],
        },
        [3010100] = new(1.8f, Shifu.Build, Habits.Shifu)
        {
            Top = new(0, 440, 210), Hand = new(80, 320, 150), Foot = new(85, 310, -190), Trunk = (new(0, 400, 0), new(150, 200, 330)), Strands = [Shifu.Tail, Shifu.Light, .. Shifu.Ears, .. Shifu.Hooves, .. Shifu.HindHooves],
        },
        [3010400] = new(1.69f, Kiln.Build, Habits.Kiln) { Base = 480, Aside = 46 },
        [9000000] = new(1.12f, StrawFigure.Build, Habits.StrawFigure) { Base = 100, Hand = new(170, 680, 0) },
    };

    /// <summary>Whose shadow gets up and does something of its own, with the number of its model.</summary>
    public static IReadOnlyDictionary<int, int> Shadows { get; } = new Dictionary<int, int> { [3000200] = 3000290 };
}
