/*
 * Tests that content written by BundleWriter comes back from Bundle as it went in, and that faults
 * show up where they should. The types at the top are sample content with several kinds of fields:
 * lists, nested objects, references, a signal and a required node. The constructor registers them
 * as content types. A typical test fills a writer, opens its bytes with Reopen and loads through
 * Load, which steps the engine in Wait until the task is done. Complaints gathers what was logged
 * as a warning or worse.
 */
namespace Tomoshibi.Engine.Tests;

public enum Mood
{
    Calm,
    Wild,
}

[Saved]
public sealed class Line
{
    public string Text = "";
    public Vector2[] Points = [];
    public Line? Next;
}

public sealed class Table : EngineObject
{
    public int[] Sizes = [];
    public List<string> Names = [];
    public List<Line> Lines = [];
    public Node? Template;
    /// <summary>
    /// Private, and stored because of [Saved]; the public fields around it carry no mark.
    /// </summary>
    [Saved] Mood _mood;

    public Mood Mood
    {
        get => _mood;
        set => _mood = value;
    }
}

public sealed class Door : Component
{
    public Signal Opened = new();
    public Door? Other;
    public Image? Picture;
    public Node? Handle;
    public Table? Table;
    public int Opens;

    /// <summary>
    /// What a stored signal is bound to must be a [Handler]. Secret below lacks the mark and serves
    /// as the fault.
    /// </summary>
    [Handler]
    public void Open() => Opens++;

    public void Secret() => Opens += 100;
}

public sealed class Needy : Component
{
    /// <summary>
    /// Not nullable, so leaving the node out must stop the bundle from being made.
    /// </summary>
    public Node Needed = null!;
}

public sealed class BundleTests : EngineTest
{
    public BundleTests() => ContentTypes.RegisterFrom(typeof(BundleTests).Assembly);

    /// <summary>
    /// Evaluated anew at each use, so it includes what was logged in the meantime.
    /// </summary>
    IEnumerable<string> Complaints => Logged.Where(line => line.Level >= LogLevel.Warning).Select(line => line.Text);

    [Fact]
    public void ATemplateComesBackWholeWithItsReferencesBindingsAndPictures()
    {
        var bundle = Reopen(MakeTemplate());
        var root = Load<Node>(bundle, "Doors")!.Copy();
        var (left, right) = (root.Children[0].Get<Door>()!, root.Children[1].Get<Door>()!);

        Assert.Equal("Doors(Clone)", root.Name);
        Assert.Same(right, left.Other);
        Assert.Same(left.Node, right.Handle);
        Assert.Same(root.Children[0].Get<Image>(), left.Picture);
        Assert.Equal(new Vector2(30, 40), left.UINode.AnchoredPosition);
        Assert.Equal(new Vector2(0.5f, 1), left.UINode.AnchorMax);
        // The anchors span half of the parent's 1280, and SizeDelta adds 20. In height they
        // coincide, so 100 is the size itself.
        Assert.Equal(new Vector2(640 + 20, 100), left.UINode.Size);
        Assert.False(right.Node.Active);

        // The binding must lead to the copy's own right door, which counts the call even though
        // its node is inactive.
        left.Opened.Invoke();
        Assert.Equal((0, 1), (left.Opens, right.Opens));

        var sprite = left.Picture!.Sprite!;
        Assert.Equal((new Rect(1, 0, 2, 2), new Edges(1)), (sprite.Rect, sprite.Border));
        Assert.Equal(s_pixels, sprite.Texture.Pixels.ToArray());
        Assert.Same(sprite, right.Picture!.Sprite);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void DataKeepsItsValuesAndMayReferToTemplatesThatReferBack()
    {
        var writer = new BundleWriter();
        var template = Templates.Build(() => new Node("Room") { Components = { new Door() } });
        var table = new Table
        {
            Sizes = [1, -2, int.MaxValue],
            Names = ["灯", ""],
            Lines = [new() { Text = "a", Points = [new(1, 2)], Next = new() { Text = "b" } }],
            Template = template,
            Mood = Mood.Wild,
        };
        // The table and the template now refer to each other, so loading has to close the circle
        // with one object of each.
        template.Get<Door>()!.Table = table;
        writer.Add("Table", table);
        writer.Add("notes", new TextAsset("夜の手紙\n"));

        var bundle = Reopen(writer);
        var read = Load<Table>(bundle, "Table")!;
        Assert.Equal(("Table", Mood.Wild), (read.Name, read.Mood));
        Assert.Equal(table.Sizes, read.Sizes);
        Assert.Equal(table.Names, read.Names);
        Assert.Equal(("a", new Vector2(1, 2), "b"), (read.Lines[0].Text, read.Lines[0].Points[0], read.Lines[0].Next!.Text));
        Assert.Same(read, read.Template!.Get<Door>()!.Table);
        Assert.Equal("夜の手紙\n", Load<TextAsset>(bundle, "notes")!.Text);
    }

    [Fact]
    public void AWrongNameOrTypeGivesNothingAndClosingKeepsWhatWasLoaded()
    {
        var writer = new BundleWriter();
        writer.Add("a", MakeTexture());
        var bundle = Reopen(writer);
        // A wrong name or type is answered with null and without a warning, as the last assertion
        // checks.
        Assert.Null(Load<Texture>(bundle, "b"));
        Assert.Null(Load<AudioClip>(bundle, "a"));

        var texture = Load<Texture>(bundle, "a")!;
        Assert.Same(texture, Load<object>(bundle, "a"));
        bundle.Close();
        Runtime.Step(0.02);
        Assert.Equal(s_pixels, texture.Pixels.ToArray());

        // Once the texture is destroyed, the bundle mustn't hand it out again. NotSame would also
        // accept null.
        texture.Destroy();
        Assert.NotSame(texture, Load<Texture>(bundle, "a"));
        Assert.Empty(Complaints);
    }

    [Theory]
    [InlineData(true, 4)]
    [InlineData(false, 0)]
    public void OnlyOpaquePicturesLoseDetailAndNoneThatIsSeen(bool isOpaque, int loss)
    {
        byte[] pixels = [.. Enumerable.Range(0, 64 * 64).SelectMany(i => new byte[] { (byte)(i % 64 * 3), (byte)(i / 64 * 3), 90, 255 })];
        // A single see-through pixel is enough to rule out any loss, although MayLoseDetail is
        // set.
        if (!isOpaque) pixels.AsSpan(0, 4).Clear();
        var texture = new Texture(64, 64) { MayLoseDetail = true };
        texture.Write(0, 0, 64, 64, pixels);
        var writer = new BundleWriter();
        writer.Add("Scenery", texture);

        var read = Load<Texture>(Reopen(writer), "Scenery")!.Pixels.ToArray();

        // The opaque picture must really differ, by at most 4 in each byte; the other comes back
        // byte for byte.
        Assert.Equal(loss > 0, !read.SequenceEqual(pixels));
        Assert.All(read.Zip(pixels), pair => Assert.InRange(pair.First, pair.Second - loss, pair.Second + loss));
    }

    [Fact]
    public void ABundleBuildsOnTheOnesThatItIsGiven()
    {
        var (shared, page) = (new BundleWriter(), new BundleWriter());
        var sprite = new Sprite(MakeTexture());
        shared.Add("Frame", sprite);
        // BuildOn makes the page refer to Frame in the shared bundle instead of holding it itself,
        // so the page needs that bundle when it is opened.
        page.BuildOn(shared);
        page.Add("Page", Templates.Build(() => new UINode { Components = { new Image { Sprite = sprite } } }));

        // An open bundle with a "Frame" isn't searched unless it is passed along.
        var frames = Reopen(shared);
        Assert.Null(Load<Node>(Reopen(page), "Page")!.Get<Image>()!.Sprite);
        Assert.Contains("needs Frame", Assert.Single(Complaints));

        var picture = Load<Node>(Bundle.Open("test", page.ToArray(), frames), "Page")!.Get<Image>()!.Sprite;
        Assert.NotNull(picture);
        Assert.Same(Load<Sprite>(frames, "Frame"), picture);
    }

    [Fact]
    public void ASceneLoadsFromItsBundleEachTimeAnew()
    {
        var writer = new BundleWriter();
        writer.AddScene("Map000001", () =>
        {
            var door = new Door();
            return [new Node("Gate") { Components = { door } }, new Node("Path") { Components = { new Door { Other = door } } }];
        });
        var bundle = Reopen(writer);
        Assert.Equal("Map000001", bundle.SceneName);
        Wait(bundle.PrepareScene());
        // Two loads give two scenes. The reference must stay within the scene just loaded and not
        // reach the door of the first.
        for (var i = 0; i < 2; i++)
        {
            Wait(Scenes.Load("Map000001", additive: true).Done);
            var path = Scenes.All.Last().Roots[1];
            Assert.Same(Scenes.All.Last().Roots[0], path.Get<Door>()!.Other!.Node);
        }

        bundle.Close();
        Assert.False(Scenes.Exists("Map000001"));
    }

    [Fact]
    public void ASceneFromABundleNeverReplacesTheProgramsOwn()
    {
        // The program's scene is registered first and wins. The bundle's one is refused with a
        // single complaint, and closing the bundle must not take the program's scene away.
        Scenes.Register("Fireside", () => [new Node("Own")]);
        var writer = new BundleWriter();
        writer.AddScene("Fireside", () => [new Node("Foreign")]);
        var bundle = Reopen(writer);
        Wait(bundle.PrepareScene());
        Wait(Scenes.Load("Fireside").Done);
        bundle.Close();
        Assert.Equal("Own", Scenes.Active.Roots[0].Name);
        Assert.True(Scenes.Exists("Fireside"));
        Assert.Single(Complaints);
    }

    [Fact]
    public void WhatCanNotBeStoredFailsWhenTheContentIsMade()
    {
        var bound = new Door();
        bound.Opened.Bind(bound.Secret);
        (string Message, Component Component)[] faults =
        [
            ("Root → Needy.Needed → is required and missing.", new Needy()),
            ("Door.Secret is bound and must be a [Handler].", bound),
            ("Only clips from Ogg Vorbis files can be stored.", new AudioSource { Clip = AudioClip.FromSamples("x", [0], 1, 48000) }),
        ];
        foreach (var (message, component) in faults)
        {
            var writer = new BundleWriter();
            writer.Add("Page", Templates.Build(() => new Node("Root") { Components = { component } }));
            // ToArray is what throws, so building the template and adding it must go through.
            Assert.Contains(message, Assert.Throws<ContentException>(writer.ToArray).Message);
        }
    }

    [Fact]
    public void UnknownTypesAndFieldsAreLoggedAndSkipped()
    {
        var file = MakeTemplate().ToArray();
        // The new names are as long as the old ones, so lengths and offsets in the file stay right
        // and only the names are unknown.
        Replace(file, "Tomoshibi.Engine.Tests.Door", "Tomoshibi.Engine.Tests.Doom");
        Replace(file, "_sprite:", "_spritz:");
        var root = Load<Node>(Bundle.Open("test", file), "Doors")!;
        Assert.Equal(2, root.Children.Count);
        Assert.Null(root.Children[0].Get<Door>());
        Assert.Null(root.Children[0].Get<Image>()!.Sprite);
        Assert.Equal(4, Complaints.Count());
    }

    /// <summary>
    /// Every third file is cut at a random length, and each one that isn't empty gets one to five
    /// bytes overwritten, often with the extremes 0 or 255. InvalidDataException is the one
    /// accepted failure; anything else ends the test, and so does a load that faults in Wait.
    /// </summary>
    [Fact]
    public void DamagedFilesEndAsErrorsAndFast()
    {
        var good = MakeTemplate().ToArray();
        var random = new Random(1);
        // The machine may be busy with other things, so only the work itself counts.
        var (opened, before) = (0, Environment.CpuUsage.TotalTime);
        for (var i = 0; i < 4000; i++)
        {
            var file = good.AsSpan(0, i % 3 == 0 ? random.Next(good.Length) : good.Length).ToArray();
            for (var n = random.Next(1, 6); n > 0 && file.Length > 0; n--)
                file[random.Next(file.Length)] = random.Next(3) switch { 0 => 0, 1 => 255, _ => (byte)random.Next(256) };
            try
            {
                var bundle = Bundle.Open("damaged", file);
                foreach (var entry in bundle.Entries) Load<object>(bundle, entry.Name);
                bundle.Close();
                opened++;
            }
            catch (InvalidDataException)
            {
            }
        }

        // Both outcomes have to occur often, or the damage would try out only the opening or only
        // the refusal.
        Assert.InRange(opened, 100, 3900);
        var time = Environment.CpuUsage.TotalTime - before;
        Assert.True(time.TotalSeconds < 20, $"{time}");
    }

    /// <summary>
    /// Eight opaque RGBA pixels. The red part differs in each, from 0 to 210, so a swapped pixel is
    /// noticed.
    /// </summary>
    static readonly byte[] s_pixels = [.. Enumerable.Range(0, 4 * 2).SelectMany(i => new byte[] { (byte)(i * 30), 7, 200, 255 })];

    static Texture MakeTexture()
    {
        var texture = new Texture(4, 2);
        texture.Write(0, 0, 4, 2, s_pixels);
        return texture;
    }

    static BundleWriter MakeTemplate()
    {
        var writer = new BundleWriter();
        writer.Add("Doors", Templates.Build(() =>
        {
            var sprite = new Sprite(MakeTexture(), new Rect(1, 0, 2, 2)) { Border = new Edges(1) };
            var (left, right) = (new Door(), new Door());
            left.Opened.Bind(right.Open);
            left.Other = right;
            var root = new UINode("Doors")
            {
                SizeDelta = new(1280, 720),
                Children =
                {
                    new UINode("Left")
                    {
                        AnchorMin = new(0, 1),
                        AnchorMax = new(0.5f, 1),
                        SizeDelta = new(20, 100),
                        AnchoredPosition = new(30, 40),
                        Components = { new Image { Sprite = sprite }, left },
                    },
                    new UINode("Right") { Active = false, Components = { right, new Image { Sprite = sprite } } },
                },
            };
            // The pictures are made inside the tree, so they can be linked only once root exists.
            left.Picture = root.Children[0].Get<Image>();
            right.Picture = root.Children[1].Get<Image>();
            right.Handle = root.Children[0];
            return root;
        }));
        return writer;
    }

    static Bundle Reopen(BundleWriter writer) => Bundle.Open("test", writer.ToArray());

    static T? Load<T>(Bundle bundle, string name) where T : class
    {
        var task = bundle.Load<T>(name);
        Wait(task);
        return task.Result;
    }

    static void Wait(Task task)
    {
        // Loading goes on in frames, so this steps with zero seconds, which adds no game time. The
        // first hundred rounds only give up the time slice and later ones sleep a millisecond;
        // after 10000 the assertion fails instead of the test hanging.
        for (var i = 0; i < 10000 && !task.IsCompleted; i++)
        {
            Runtime.Step(0);
            if (!task.IsCompleted) Thread.Sleep(i < 100 ? 0 : 1);
        }

        Assert.True(task.IsCompletedSuccessfully);
    }

    static void Replace(byte[] file, string from, string to)
    {
        var (old, wanted) = (System.Text.Encoding.UTF8.GetBytes(from), System.Text.Encoding.UTF8.GetBytes(to));
        // Only the first occurrence is replaced. If there is none, IndexOf gives -1 and CopyTo
        // throws.
        var place = file.AsSpan().IndexOf(old);
        wanted.CopyTo(file, place);
    }
}
