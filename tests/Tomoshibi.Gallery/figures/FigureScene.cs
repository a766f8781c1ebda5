using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>The people in 3D beside their portraits, from four sides at once: loaded, dressed and armed as the game does it.</summary>
static class FigureScene
{
    const int Sides = 4;

    [Scene("People in 3D")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        var picture = new RenderTexture(1760, 1000);
        var (portrait, name, draws) = (new RawImage(), Kit.Label("", 48, 84, 300, 30), Kit.Label("", 364, 582, 880, 26));
        var eyes = Enumerable.Range(0, Sides).Select(side => Eye(picture, side));
        var stage = new FigureStage { Portrait = portrait, Caption = name.Get<Text>()!, Draws = draws.Get<Text>()!, Eyes = [.. eyes] };
        return
        [
            new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Stage") { Components = { stage } },
            .. stage.Eyes.Select(eye => eye.Node),
            .. Kit.Scene("人々の姿", name, Kit.Box("Portrait", 48, 124, 300, 400, portrait),
                Kit.Box("Figure", 364, 84, 880, 500, new RawImage { Texture = picture }), draws,
                Choice("次の人", 48, stage.NextPerson), Choice("表情", 218, stage.NextFace), Choice("衣装", 388, stage.NextOutfit),
                Choice("武器", 558, stage.NextWeapon), Choice("近く", 728, stage.ComeCloser), Choice("面の束ね方", 898, stage.NextSurfaces),
                Choice("鏡", 1068, stage.Mirror)),
        ];
    }

    static UINode Choice(string text, float x, Action choose)
    {
        var button = Kit.Button(text, x, 608, 160, 56);
        button.Get<Button>()!.Clicked.Add(choose);
        return button;
    }

    static Camera Eye(RenderTexture picture, int side)
    {
        var part = new Rect(side / (float)Sides, 0, 1f / Sides, 1);
        var eye = new Camera { Target = picture, Viewport = part, FieldOfView = 20, Background = Theme.Night };
        return new Node("Eye") { Components = { eye } }.Get<Camera>()!;
    }
}
