using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>Everybody's motions as strips: twelve moments side by side, as the battle's camera sees them.</summary>
static class MotionScene
{
    [Scene("Motions")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var (portrait, name, motion) = (new RawImage(), Kit.Label("", 48, 84, 300, 30), Kit.Label("", 364, 84, 880, 30));
        var picture = new RenderTexture(1184 * 2, 450 * 2);
        var eye = new Camera { Target = picture, FieldOfView = 9, Background = Theme.Night };
        var stage = new MotionStage { Portrait = portrait, Caption = name.Get<Text>()!, MotionName = motion.Get<Text>()! };
        return
        [
            new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Stage") { Components = { stage } },
            new Node("Eye") { LocalPosition = new(0, 2.35f, -22), LocalEulerAngles = new(2, 0, 0), Components = { eye } },
            .. Kit.Scene("人々の動き", name, motion, Kit.Box("Strip", 48, 124, 1184, 450, new RawImage { Texture = picture }),
                Kit.Box("Portrait", 1144, 20, 96, 96, portrait),
                Choice("次の人", 48, stage.NextPerson), Choice("次の動き", 264, stage.NextMotion), Choice("前の動き", 480, stage.PreviousMotion)),
        ];
    }

    static UINode Choice(string text, float x, Action choose)
    {
        var button = Kit.Button(text, x, 608, 200, 56);
        button.Get<Button>()!.Clicked.Add(choose);
        return button;
    }
}
