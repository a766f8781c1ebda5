/*
 * Opens gallery scenes by name, sends them touches, keys and text, and reads the outcome from
 * labels, states and positions. Open and Drag step the engine themselves, so a check can follow
 * them directly; input sent straight to Input needs a Step first. The helpers take places with y
 * going down, as in a picture, and ToScreen turns them over. The last test uses random input
 * instead and only demands that no error is logged.
 */
namespace Tomoshibi.Gallery.Tests;

/// <summary>Plays with the gallery's scenes as a person would. Places are read off their pictures, from the top left.</summary>
public sealed class GalleryTests : EngineTest
{
    public GalleryTests()
    {
        Scenes.RegisterFrom(typeof(Kit).Assembly);
        GameParts.Register();
    }

    [Fact]
    public void ButtonsCountAndAGroupSwitchesThemOff()
    {
        Open("Buttons");
        Tap(200, 210);
        Tap(200, 210);
        Assert.True(IsShown("2回、出発しました"));

        var summon = Node.Find("召喚")!.Get<Button>()!;
        Tap(900, 200);
        Assert.Equal(SelectableState.Disabled, summon.State);
        Tap(900, 200);
        Assert.Equal(SelectableState.Normal, summon.State);
    }

    [Fact]
    public void ASliderWritesItsValueAndAListLeadsSomewhere()
    {
        Open("Sliders");
        Drag(new(346, 198), new(1000, 198));
        Assert.True(IsShown("100%"));

        Tap(860, 206);
        // Gives the opened list time before one of its entries is tapped.
        Step(10);
        Tap(860, 358);
        Assert.True(IsShown("風車の丘へ向かいます"));
    }

    [Fact]
    public void JapaneseIsTypedIntoAField()
    {
        Open("TextFields");
        Tap(400, 212);
        Input.Compose("ともしびの", caret: 5);
        Step();
        Assert.True(IsShown("ともしびの"));

        // Ends the composition, so that only the typed text remains in the field.
        Input.Compose("");
        Input.Type("灯火の旅団と仲間たち");
        Input.KeyDown(Key.Enter);
        Step();
        // Ten characters were typed and eight are shown: the field cuts off たち.
        Assert.True(IsShown("なまえ：「灯火の旅団と仲間」"));
    }

    [Fact]
    public void AFlingLeafsThroughAThousandRows()
    {
        Open("LongList");
        var view = Node.FindComponent<ScrollView>()!;
        Drag(new(400, 600), new(400, 150));
        // Taken at the release; what the list moves after this comes from its own momentum.
        var released = view.Content!.AnchoredPosition.Y;
        Step(60);
        Assert.True(view.Content.AnchoredPosition.Y > released + 100);

        Tap(1080, 210);
        Step(2);
        Assert.Contains("Row 999", RowsAt(400, 600));
    }

    [Fact]
    public void TilesChangePlaces()
    {
        Open("DragAndDrop");
        Drag(new(200, 320), new(640, 320));
        Assert.Equal(("Slot 2", "Slot 0"), (Node.Find("火")!.Parent!.Name, Node.Find("風")!.Parent!.Name));
    }

    [Fact]
    public void NoTouchKeyOrTextBreaksAnything()
    {
        // The fixed seed makes a reported scene and step come up again.
        var random = new Random(5);
        // Battles need the shipped places.
        foreach (var scene in ListScene.Names.Except(["Skill films", "A battle"]))
        {
            Open(scene);
            for (var i = 0; i < 100; i++)
            {
                DoAnything(random);
                // About one frame in twenty lasts a whole second, as after a hitch.
                Step(seconds: random.Next(20) == 0 ? 1 : 0.02);
                Assert.True(Errors == 0, $"{scene}, step {i}: {Logged.Find(line => line.Level >= LogLevel.Error).Text}");
            }
        }
    }

    static void DoAnything(Random random)
    {
        var place = new Vector2(random.Next(Screen.Width), random.Next(Screen.Height));
        var finger = random.Next(3);
        // Fingers are lifted or moved whether they are down or not, so events without a beginning
        // come up too.
        switch (random.Next(12))
        {
            case 0 or 1 or 2: Input.PointerDown(place, finger); break;
            case 3 or 4: Input.PointerUp(place, finger); break;
            case 5 or 6: Input.PointerMove(place, finger); break;
            case 7: Input.TurnWheel(new(random.Next(-2, 3), random.Next(-2, 3))); break;
            case 8: Input.KeyDown((Key)random.Next(1, (int)Key.F12), (KeyModifiers)random.Next(8)); break;
            // A family joined from several emoji and an open tag, or half of a surrogate pair on
            // its own.
            case 9: Input.Type(random.Next(2) == 0 ? "灯火👨‍👩‍👧<b>" : "\uD83D"); break;
            // With the empty text, caret 2 lies past its end.
            case 10: Input.Compose(random.Next(2) == 0 ? "ともしび" : "", 2, 1); break;
            case 11: Input.ReleaseAll(); break;
        }
    }

    static void Open(string scene)
    {
        Scenes.Load(scene);
        Step(2);
    }

    static bool IsShown(string text) => Node.FindComponents<Text>().Exists(label => label.Value == text);

    static IEnumerable<string> RowsAt(float x, float y)
    {
        var hits = new List<Graphic>();
        Canvases.Hit(ToScreen(new(x, y)), hits);
        return hits.Select(hit => hit.Name);
    }

    /// <summary>
    /// With equal ends Drag skips its moves, which leaves down, step, up, step.
    /// </summary>
    static void Tap(float x, float y) => Drag(new(x, y), new(x, y));

    static void Drag(Vector2 from, Vector2 to)
    {
        Input.PointerDown(ToScreen(from));
        Step();
        // Five moves, each in a frame of its own, so the scene sees a path and not a jump.
        for (var i = 1; i <= 5 && from != to; i++)
        {
            Input.PointerMove(ToScreen(Vector2.Lerp(from, to, i / 5f)));
            Step();
        }

        Input.PointerUp(ToScreen(to));
        Step();
    }

    /// <summary>
    /// On a screen 720 high, 210 from the top becomes 510 from the bottom.
    /// </summary>
    static Vector2 ToScreen(Vector2 place) => place with { Y = Screen.Height - place.Y };
}
