/*
 * Lays out six cells on a panel, four with buttons that react in special ways and two with
 * switches of which one stays on. The four buttons share one Counter: their events are bound to
 * its Count method, which rewrites the number shown in the first cell. The switches don't touch
 * the counter; Tabs lays out three of them and calls a maker for each, either Switch or the lambda
 * in Group. Both makers build an on and an off picture with Look and leave it to the switch
 * component to choose between them.
 */
using Tomoshibi.Game.Scene;

namespace Tomoshibi.Gallery;

/// <summary>Buttons that do more than click, and the two kinds of switches of which only one is on.</summary>
static class GameButtonScene
{
    [Scene("GameButtons")]
    static IEnumerable<Node> Build()
    {
        Company.OpenArtwork();
        var counter = new Counter { Shown = Theme.Caption("0", Theme.LargeText, Theme.Gold).Sized(160, 40) };
        DialogTemplate.Title(out var plate).Value = "ボタンの使いかた";
        return Company.Camp(counter, Theme.Panel(1100, 560).At(Point.Center, 0, -10).With(
            plate,
            Cell(0, 0, "押しつづけると増える", Held(counter), counter.Shown.At(Point.Center, 120)),
            Cell(1, 0, "長押しで増え、すぐ動かすとついてくる", Dragged(counter)),
            Cell(2, 0, "押したあと3秒休む", Resting(counter)),
            Cell(0, 1, "絵も字もまとめて色が変わる", Tinted(counter)),
            Cell(1, 1, "ひとつだけ選べる", Tabs(Switch)),
            Cell(2, 1, "選びなおすと、前のものが消える", Group())));
    }

    /// <summary>
    /// Cells are 340 wide and stand 230 apart downwards: column 2, row 1 starts at x 720 and y
    /// -300, so it ends at 1060 and 500, inside the panel of 1100 by 560. The parts go into a place
    /// that begins 40 below the top, clear of the caption.
    /// </summary>
    static Component Cell(int column, int row, string text, params ReadOnlySpan<Component> parts) =>
        new UINode(text).Add(new CanvasGroup()).Sized(340, 200).At(Point.TopLeft, 40 + column * 340, -70 - row * 230).With(
            Theme.Label(text, Theme.SmallText).Sized(340, 30).At(Point.Top), new UINode("Place").Add(new CanvasGroup()).Filling(top: 40).With(parts));

    static Component Held(Counter counter)
    {
        // With oneCallOnly off, one long press goes on calling Count while the button is held, as
        // the cell's caption says.
        var press = new ButtonLongPress { oneCallOnly = false };
        press.onLongPress.Bind(counter.Count);
        var button = Theme.Pressable<UISA.ButtonSA>("ButtonFlame").Sized(140, 62).At(Point.Center, -50).With(Theme.Caption("強化").Filling());
        button.Node.Add(press);
        return button;
    }

    static Component Dragged(Counter counter)
    {
        var press = new ButtonDragLongPress();
        press.onLongPress.Bind(counter.Count);
        var lantern = Theme.Picture("IconLantern", Theme.Flame).Sized(88, 88);
        // The press component sits on the picture's own node, so the picture must take raycasts to
        // be pressed at all.
        lantern.RaycastTarget = true;
        lantern.Node.Add(press);
        return lantern;
    }

    static Component Resting(Counter counter)
    {
        var button = Theme.Button("祈る", counter.Count, ButtonLook.Night).At(Point.Center);
        button.Node.Add(new ButtonCoolTime());
        return button;
    }

    static Component Tinted(Counter counter)
    {
        var frame = Theme.Frame("PanelRow").Sized(240, 80).With(
            Theme.Picture("IconLantern", Theme.Flame).Sized(44, 44).At(Point.Left, 24), Theme.Label("灯りをともす").Filling(left: 70));
        // The button is added to the frame's node and takes the frame as its target graphic; the
        // lantern and the label are children of that frame.
        var button = frame.Node.Add(new ButtonMultiImage { TargetGraphic = frame });
        button.Clicked.Bind(counter.Count);
        return button;
    }

    /// <summary>
    /// Makes three tabs and asks for only the first to be on. Each is 90 wide and they start 105
    /// apart, so the last runs from 210 to 300 and fills the row exactly.
    /// </summary>
    static Component Tabs(Func<string, bool, Component> make)
    {
        var row = new UINode("Tabs").Add(new CanvasGroup()).Sized(300, 62).At(Point.Center);
        string[] names = ["火", "水", "風"];
        for (var i = 0; i < names.Length; i++) row.With(make(names[i], i == 0).Sized(90, 62).At(Point.Left, i * 105));
        return row;
    }

    static Component Switch(string name, bool isOn)
    {
        // Both pictures fill the same place and carry the same name, so switching between them
        // looks like one button changing colour.
        var (on, off) = (Look<SwitchUIButton>("ButtonFlame", name), Look<SwitchUIButton>("ButtonPaper", name));
        return new UINode(name)
            .Add(new SwitchUI { _OnTarget = on.Node, _OffTarget = off.Node, _ChooseOnlyOne = true, _InvalidAllOff = true, _OnStart = isOn })
            .With(on, off);
    }

    static Component Group()
    {
        // The group is created before the tabs because the lambda gives it to every toggle; it
        // joins the row's node once the tabs exist.
        var group = new SwitchToggleController();
        var tabs = Tabs((name, isOn) =>
        {
            var (on, off) = (Look<ButtonMultiImage>("ButtonFlame", name), Look<ButtonMultiImage>("ButtonNight", name));
            var toggle = new SwitchToggle { onTarget = on.Node, offTarget = off.Node, switchToggleController = group, isON = isOn };
            // Both pictures call the same toggle, so a press reaches it whichever of the two is
            // showing.
            on.Clicked.Bind(toggle.Switch);
            off.Clicked.Bind(toggle.Switch);
            return new UINode(name).Add(toggle).With(on, off);
        });
        tabs.Node.Add(group);
        return tabs;
    }

    static T Look<T>(string picture, string name) where T : ButtonMultiImage, new()
    {
        var frame = Theme.Frame(picture).Filling().With(Theme.Caption(name).Filling());
        return frame.Node.Add(new T { TargetGraphic = frame });
    }

    sealed class Counter : Component
    {
        public Text Shown = null!;

        int _count;

        /// <summary>
        /// Counts up before it writes, so the first press turns the initial 0 into 1.
        /// </summary>
        public void Count() => Shown.Value = $"{++_count}";
    }
}
