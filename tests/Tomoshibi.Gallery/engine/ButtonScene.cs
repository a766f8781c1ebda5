/*
 * Shows four cards of controls: buttons to push, switches, a group that is enabled as a whole, and
 * buttons that swap pictures. Each method builds one card, and Build puts them on a page. The
 * controls act through handlers that hold on to the labels and groups made beside them, so nothing
 * is kept in fields.
 */
namespace Tomoshibi.Gallery;

static class ButtonScene
{
    [Scene("Buttons")]
    static IEnumerable<Node> Build() => Kit.Scene("ボタンとスイッチ", PushButtons(), Switches(), Group(), Pictures());

    static UINode PushButtons()
    {
        // The handler keeps this alive after the method returns. The back button changes only the
        // text, so after two departures and a return the next press shows 3.
        var count = 0;
        var counter = Kit.Label("まだ押していません", 28, 300, 324, 32);
        var go = Kit.Button("出発する", 28, 76, 324, 64);
        go.Get<Button>()!.Clicked.Add(() => counter.Get<Text>()!.Value = $"{++count}回、出発しました");
        var back = Kit.Button("もどる", 28, 156, 324, 52, Kit.Shade);
        back.Get<Button>()!.Clicked.Add(() => counter.Get<Text>()!.Value = "もどりました");
        var off = Kit.Button("今は使えません", 28, 224, 324, 52);
        off.Get<Button>()!.Interactable = false;
        return Kit.Card("押すボタン", 48, 104, 380, 360, go, back, off, counter);
    }

    static UINode Switches()
    {
        // Only the three toggles that are given this group exclude each other, and just one of
        // them starts on. The two above get none and switch freely.
        var elements = new ToggleGroup();
        var card = Kit.Card(
            "切りかえるスイッチ", 452, 104, 380, 360,
            Kit.Toggle("音楽を流す", 28, 72, 300, isOn: true),
            Kit.Toggle("声を流す", 28, 116, 300),
            Kit.Label("ひとつだけ選べます", 28, 178, 300, 32, 18),
            Kit.Toggle("火", 28, 218, 100, isOn: true, elements),
            Kit.Toggle("水", 136, 218, 100, isOn: false, elements),
            Kit.Toggle("風", 244, 218, 100, isOn: false, elements));
        // The group is a component itself and needs a node; the card carries it.
        card.Components.Add(elements);
        return card;
    }

    static UINode Group()
    {
        var group = new CanvasGroup();
        var buttons = Kit.Box("Buttons", 28, 130, 324, 200, group);
        buttons.Children.Add(Kit.Button("編成", 0, 0, 156, 88));
        buttons.Children.Add(Kit.Button("強化", 168, 0, 156, 88));
        buttons.Children.Add(Kit.Button("召喚", 0, 100, 156, 88));
        buttons.Children.Add(Kit.Button("冒険", 168, 100, 156, 88));
        // Stands beside the box and not in it, otherwise switching the group off would lock this
        // toggle as well. It starts on because nothing has disabled the group yet.
        var allow = Kit.Toggle("まとめて使えるようにする", 28, 76, 324, isOn: true);
        allow.Get<Toggle>()!.Changed.Add(isOn => group.Interactable = isOn);
        return Kit.Card("ボタンの組", 856, 104, 376, 360, allow, buttons);
    }

    static UINode Pictures()
    {
        var card = Kit.Card("絵を取りかえるボタン", 48, 488, 1184, 160);
        for (var i = 0; i < 3; i++)
        {
            // The picture at rest; the button swaps it for sprites of the same colour with smaller
            // corners, so the shape alone shows the state.
            var image = Kit.Rounded(Page.Lamp, 32);
            var button = new Button
            {
                Transition = SelectableTransition.SpriteSwap,
                Sprites = new() { Highlighted = Kit.Rounded(Page.Lamp, 20).Sprite, Pressed = Kit.Rounded(Page.Lamp, 4).Sprite },
            };
            card.Children.Add(Kit.Box($"Picture {i}", 28 + i * 84, 68, 64, 64, image, button));
        }

        card.Children.Add(Kit.Label("矢印キーで移り、Enterで押せます", 320, 68, 800, 64));
        return card;
    }
}
