/*
 * Shows the theme's panel, plate and buttons together on one canvas. The scene brings its own
 * Canvas and EventSystem, and each button calls the empty Nobody.Nothing, so that pressing one
 * changes nothing else on the screen.
 */
namespace Tomoshibi.Gallery;

/// <summary>The game's own parts: panels, plates and buttons as its templates use them.</summary>
static class ThemeScene
{
    [Scene("Theme")]
    static IEnumerable<Node> Build()
    {
        Artwork.Open("Interface");
        var nobody = new Nobody();
        var canvas = new UINode("Canvas") { Components = { new Canvas(), nobody } };
        canvas.Children.Add(PageTemplate.Place("PlaceCamp"));
        // Positive offsets point up: the title plate juts out over the upper edge of the panel,
        // and the buttons stand 34 above its lower one.
        canvas.Children.Add(Theme.Panel(640, 400).With(
            Theme.Frame("TitlePlate").Sized(420, 62).At(Point.Top, 0, 26).With(Theme.Label("確認", Theme.LargeText, Theme.Gold).Filling()),
            Theme.Label("灯りを分けてもらった村へ戻りますか？\n旅の記録はここまで保存されます。").Filling(50, 130, 50, 60),
            Theme.Button("いいえ", nobody.Nothing, ButtonLook.Night).At(Point.Bottom, -130, 34),
            Theme.Button("はい", nobody.Nothing).At(Point.Bottom, 130, 34)));
        canvas.Children.Add(Theme.RoundButton("Menu", nobody.Nothing).At(Point.TopRight, -20, -20));
        canvas.Children.Add(Theme.RoundButton("Back", nobody.Nothing).At(Point.TopLeft, 20, -20));
        canvas.Children.Add(Theme.Button("無効", nobody.Nothing).At(Point.BottomLeft, 30, 30));
        // Means the button added just before, so nothing may be added between the two lines.
        canvas.Children[^1].Get<Button>()!.Interactable = false;
        canvas.Children.Add(Theme.Button("装備を変更", nobody.Nothing, ButtonLook.Paper).At(Point.BottomRight, -30, 30));
        return [new Node("Events") { Components = { new EventSystem() } }, canvas];
    }

    sealed class Nobody : Component
    {
        public void Nothing()
        {
        }
    }
}
