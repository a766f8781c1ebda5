/*
 * Covers changes to a tree from within its own hooks, and what may still be done with destroyed
 * nodes. Most tests give an Actor a callback that destroys, moves, searches or builds something
 * while the engine is waking or dismissing the tree, then look at what is left. The rest destroy
 * nodes directly, change scenes, or load a scene that can't be built, and check that lookups and
 * later loads still work.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>What hooks may do to the very trees that are being woken, moved or destroyed.</summary>
public class TreeChangeTests : EngineTest
{
    [Fact]
    public void WhatALeavingComponentOrNodeStandsBesideStillComesUp()
    {
        // Build only prepares the tree; the copy is what comes up, so the callbacks run on the
        // copied actors.
        var root = Templates.Build(() => new Node
        {
            Components = { new Actor { Created = self => self.Destroy() }, new Actor() },
            Children =
            {
                new Node { Components = { new Actor { Created = self => self.Node.Destroy() } } },
                new Node("Mover") { Components = { new Actor { Created = self => self.Node.SiblingIndex = 2 } } },
                new Node("Last") { Components = { new Actor() } },
            },
        }).Copy();

        // One of the root's two actors and the whole first child have removed themselves, and
        // Mover has gone behind Last. An engine that walks the lists by index while they shrink
        // would miss a neighbour, which then wouldn't be shown.
        Assert.Equal(["Node(Clone)", "Last", "Mover"], root.GetAllInChildren<Actor>().Select(actor => actor.Name));
        Assert.All(root.GetAllInChildren<Actor>(), actor => Assert.True(actor.IsShown));
    }

    [Fact]
    public void AComponentFindsTheWholeActiveTreeWhenItComesUp()
    {
        Actor? found = null;
        Node? byName = null;
        var child = new Actor();
        Templates.Build(() => new Node
        {
            Components =
            {
                new Actor
                {
                    Created = self =>
                    {
                        // The parent's hook runs before the child has come up, yet both the search
                        // in the tree and the one by name must find it.
                        found = self.Node.Children[0].GetInChildren<Actor>();
                        byName = Node.Find("Child");
                    },
                },
            },
            Children = { new Node("Child") { Components = { child } } },
        }).EnterScene(Scenes.Active);
        Assert.Same(child, found);
        Assert.Same(child.Node, byName);
    }

    [Fact]
    public void TheRootsOfASceneFindEachOtherWhenTheyComeUp()
    {
        Node? found = null;
        // The first root looks for the second, so all roots must be in the scene before the first
        // hook runs.
        Scenes.Register("Pair",
            () => [new Node { Components = { new Actor { Created = _ => found = Node.Find("Other") } } }, new Node("Other")]);
        Scenes.Load("Pair");
        Step();
        Assert.NotNull(found);
    }

    [Fact]
    public void NothingStartsOnADestroyedNode()
    {
        var node = new Node();
        var actor = node.Add<Actor>();
        node.Destroy();

        // Whatever is added to a destroyed node counts as destroyed itself: the component, and
        // also the child that is moved below it.
        var late = node.Add<Actor>();
        var child = new Node { Components = { new Actor() } };
        child.SetParent(node);
        // A routine on a destroyed component is done at once, or it would run on with nobody to
        // stop it.
        Assert.True(actor.StartRoutine(Forever()).IsDone);
        Step(2);
        Assert.Equal((0, 0), (actor.Frames, late.Frames));
        Assert.False(late.Alive());
        Assert.False(child.Alive());
        Assert.Empty(Node.FindComponents<Actor>(includeInactive: true));

        static System.Collections.IEnumerator Forever()
        {
            while (true) yield return null;
        }
    }

    [Fact]
    public void WhatReplacesADestroyedObjectIsFoundInTheSameFrame()
    {
        var old = new Node { Tag = "MainCamera", Components = { new Camera(), new EventSystem() } };
        var next = new Node { Tag = "MainCamera", Components = { new Camera(), new EventSystem() } };
        var group = new Node().Add<ToggleGroup>();
        old.Add(new Toggle { Group = group, IsOn = true });

        // No step follows, so the lookups must pass over the destroyed objects by themselves
        // rather than wait for the end of the frame. The toggle that was on leaves its group
        // without an active one.
        old.Destroy();
        Assert.Same(next.Get<Camera>(), Camera.Main);
        Assert.Same(next.Get<EventSystem>(), EventSystem.Current);
        Assert.Null(group.Active);
    }

    [Fact]
    public void ADestroyedNodeStaysOutOfEveryTree()
    {
        var parent = new Node();
        var child = new Node("Child");
        child.SetParent(parent);
        child.Destroy();
        // Taking a destroyed child out of its parent must not turn it into a root, where Find and
        // the scene change below would meet it.
        child.SetParent(null);
        Assert.Null(Node.Find("Child"));

        Scenes.Register("Next", () => [new Node("New")]);
        Scenes.Load("Next");
        Step();
        Assert.NotNull(Node.Find("New"));
    }

    [Fact]
    public void AServiceFromATemplateSurvivesSceneChanges()
    {
        Templates.Register("Service", () => new Node("Service") { Persistent = true });
        Templates.Instantiate("Service");
        var resting = new Node("Resting");
        // Persistence counts for roots only. Below Resting the node would leave with the old
        // scene; lifted out again before the load, it survives.
        new Node("Lifted") { Persistent = true }.SetParent(resting);
        Node.Find("Lifted")!.SetParent(null);

        Scenes.Register("Next", () => []);
        Scenes.Load("Next");
        Step();
        Assert.NotNull(Node.Find("Service(Clone)"));
        Assert.NotNull(Node.Find("Lifted"));
        Assert.Null(Node.Find("Resting"));
    }

    [Fact]
    public void WhatAGoodbyeBuildsBelongsToTheNewScene()
    {
        // The hook runs while the old scene is leaving. The note must go to the new scene, or it
        // would vanish along with the old one.
        new Node().Add(new Actor { Destroyed = _ => new Node("Note") });
        Scenes.Register("Next", () => []);
        Scenes.Load("Next");
        Step();
        Assert.Equal("Next", Node.Find("Note")?.Scene?.Name);
    }

    [Fact]
    public void WhatAGoodbyeBuildsAtTheEndOfTheProgramLeavesToo()
    {
        Node? note = null;
        // The note is made in the middle of the stop and must itself be destroyed before Stop
        // returns.
        new Node().Add(new Actor { Destroyed = _ => note = new Node("Note") });
        Runtime.Stop();
        Assert.NotNull(note);
        Assert.False(note.Alive());
    }

    [Fact]
    public void ASceneThatFailsToBuildIsLoggedAndTheGameGoesOn()
    {
        Scenes.Register("Broken", () => throw new InvalidOperationException("broken"));
        // The exception doesn't come out of Load or Step: it becomes one logged error, and the
        // load still counts as done, so nobody waits for it forever.
        var loading = Scenes.Load("Broken");
        Step();
        Assert.True(loading.IsDone);
        Assert.Equal(1, Errors);
    }

    sealed class Actor : Component
    {
        /// <summary>
        /// The callback is handed the actor, because on a copied tree a captured variable would
        /// still point to the original.
        /// </summary>
        public Action<Actor>? Created;
        public Action<Actor>? Destroyed;

        public int Frames { get; private set; }

        protected override void OnCreated() => Created?.Invoke(this);

        protected override void OnFrame() => Frames++;

        protected override void OnDestroyed() => Destroyed?.Invoke(this);
    }
}
