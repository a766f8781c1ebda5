using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content.Models;

/// <summary>Who is met in the night, by the series of the unit.</summary>
static class Menagerie
{
    public static IReadOnlyDictionary<int, Creature> All { get; } = new Dictionary<int, Creature>
    {
        [3000100] = new(0.71f, SootMouse.Build, Habits.Hopper) { Hand = new(150, 300, 330), Foot = new(170, 40, 130), Tail = new(0, 160, -330) },
        [3000200] = new(1.5f, ShadowWolf.Build, Habits.Prowler)
        {
            Top = new(0, 400, 240), Hand = new(70, 320, 180), Foot = new(80, 310, -190), Tail = new(0, 380, -290),
        },
        [3000300] = new(1, NightMoth.Build, Habits.Flutterer) { Top = new(0, 700, 0), Hand = new(50, 660, -30) },
        [3000400] = new(0.84f, InkGhost.Build, Habits.Floater) { Top = new(0, 550, 0), Hand = new(260, 600, 40) },
        [3000500] = new(1, RustyArmour.Build, Habits.Puppet) { Hand = new(230, 720, 0), Foot = new(90, 60, 0), Top = new(0, 480, 0) },
        [3000600] = new(0.95f, StoneLantern.Build, Habits.Stone),
        [3000700] = new(1.07f, HoodedCrow.Build, Habits.Puppet) { Hand = new(190, 720, 20), Foot = new(70, 60, 20), Top = new(0, 600, 0) },
        [3000800] = new(0.69f, LostFlame.Build, Habits.Spark) { Hand = new(300, 430, 60) },
        [3000900] = new(0.78f, CoinFrog.Build, Habits.Hopper) { Hand = new(290, 380, 190), Foot = new(370, 60, -60) },
        [3001000] = new(1.68f, LightEater.Build, Habits.Giant) { Hand = new(470, 700, 60), Foot = new(230, 60, 180) },
        [3001100] = new(1.35f, GateCrow.Build, Habits.Giant) { Top = new(0, 520, 0), Hand = new(160, 760, -30), Foot = new(90, 60, 30) },
        [3010100] = new(1.8f, Guide.Build, Habits.Prowler)
        {
            Top = new(0, 440, 210), Hand = new(80, 320, 150), Foot = new(85, 310, -190), Tail = new(0, 400, -290),
        },
        [3010400] = new(1.69f, Kiln.Build, Habits.Oven),
        [9000000] = new(1.12f, StrawFigure.Build, Habits.Post) { Hand = new(170, 680, 0) },
    };
}
