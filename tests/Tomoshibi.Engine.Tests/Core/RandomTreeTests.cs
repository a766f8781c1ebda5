/*
 * Runs 600 frames of random changes for each seed. ChangeSomething picks live nodes and alters
 * them; the hooks and routines of Walker call it again, so changes also happen in the middle of
 * other changes. Walker throws when a hook comes out of turn, which the engine logs as an error,
 * and after each frame Check compares every tree in every scene with the rules. At the end the
 * engine stops, all walkers must be gone and the log free of errors. The random source, the depth
 * and the list of walkers are static, because walkers have no reference to the test.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>Thousands of random changes to live trees, also from inside hooks and routines; the rules hold after each frame.</summary>
public class RandomTreeTests : EngineTest
{
    /// <summary>
    /// Compared with the number of walkers, not nodes: a node with three walkers counts three
    /// times.
    /// </summary>
    const int MostNodes = 150;
    /// <summary>
    /// Limits how deep changes may nest when a change calls a hook that makes the next change.
    /// </summary>
    const int MostDepth = 4;

    static readonly List<Walker> s_walkers = [];
    static Random s_random = new(0);
    static int s_depth;

    /// <summary>
    /// The seed fixes the sequence of random choices, so a failing case can be repeated.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheRulesHoldWhateverHooksDo(int seed)
    {
        (s_random, s_depth) = (new Random(seed), 0);
        s_walkers.Clear();
        Templates.Register("Tree", () => MakeTree(3));
        Scenes.Register("Wood", () => [MakeTree(3), MakeTree(2)]);
        for (var frame = 0; frame < 600; frame++)
        {
            for (var i = 0; i < 5; i++) ChangeSomething();
            Step();
            // Nodes that a new scene's hooks have destroyed would otherwise go only at the end of the next frame.
            Graveyard.Empty();
            Check();
        }

        // At this depth ChangeSomething returns at once, so the hooks that run during the stop
        // change nothing and make no new walkers. The next case sets it back to 0.
        s_depth = MostDepth;
        Runtime.Stop();
        Assert.All(s_walkers, walker => Assert.True(walker.IsGone));
        Assert.Empty(Logged.Where(line => line.Level >= LogLevel.Error).Select(line => line.Text).Distinct());
    }

    static Node MakeTree(int depth)
    {
        var node = s_random.Next(3) == 0 ? new UINode("ui") : new Node("node");
        node.Active = s_random.Next(5) != 0;
        node.Persistent = s_random.Next(10) == 0;
        // Counts down to 0 inclusive and so adds one to three walkers. Each node needs one,
        // because ChangeSomething finds nodes only by their walkers.
        for (var i = s_random.Next(3); i >= 0; i--) node.Add(new Walker { Enabled = s_random.Next(5) != 0 });
        // Zero to two children per level, so MakeTree(3) gives at most 1 + 2 + 4 + 8 = 15 nodes.
        if (depth > 0)
            for (var i = s_random.Next(3); i > 0; i--) node.Children.Add(MakeTree(depth - 1));
        return node;
    }

    static void ChangeSomething()
    {
        if (s_depth == MostDepth) return;

        s_depth++;
        // Copied into a list, as the change that follows alters the trees the search runs over.
        var nodes = Node.FindComponents<Walker>(includeInactive: true).Select(walker => walker.Node).ToList();
        if (nodes.Count == 0) MakeTree(2);
        else if (nodes.Count > MostNodes) Pick(nodes).Root.Destroy();
        else Change(Pick(nodes), Pick(nodes));
        s_depth--;
    }

    static void Change(Node node, Node other)
    {
        // Moving and toggling have two numbers each and so come twice as often. A scene load needs
        // 18 and then one chance in 20, about once in 380 changes. 17 does nothing for a plain
        // node.
        switch (s_random.Next(19))
        {
            case 0: node.Destroy(); break;
            case 1: node.Destroy(0.05f); break;
            case 2: node.Get<Walker>().Destroy(); break;
            case 3: node.Add<Walker>(); break;
            case 4: Move(MakeTree(2), node); break;
            case 5 or 6: Move(node, other); break;
            case 7: node.SetParent(null); break;
            case 8 or 9: node.Active = !node.Active; break;
            case 10: node.Get<Walker>()!.Enabled = !node.Get<Walker>()!.Enabled; break;
            case 11: node.Copy(s_random.Next(2) == 0 ? other : null); break;
            case 12: Templates.Instantiate("Tree", s_random.Next(2) == 0 ? other : null); break;
            case 13: node.SiblingIndex = s_random.Next(4); break;
            case 14: node.Persistent = !node.Persistent; break;
            case 15: node.LocalPosition += Vector3.UnitX; break;
            case 16: node.LocalScale = new(1 + s_random.Next(2)); break;
            case 17 when node is UINode ui: (ui.AnchorMax, ui.SizeDelta) = (new(s_random.Next(3) / 2f), new(s_random.Next(100))); break;
            case 18: if (s_random.Next(20) == 0) Scenes.Load("Wood", additive: s_random.Next(2) == 0); break;
        }
    }

    static void Move(Node node, Node parent)
    {
        // Moving a node below one of its own descendants would close the tree into a circle, so
        // such pairs are left out.
        if (!parent.IsBelow(node)) node.SetParent(parent, keepWorld: s_random.Next(2) == 0);
    }

    static T Pick<T>(List<T> list) => list[s_random.Next(list.Count)];

    static void Check()
    {
        var found = new HashSet<Walker>();
        foreach (var scene in Scenes.All)
            foreach (var root in scene.Roots) CheckTree(root, scene, found);

        foreach (var walker in s_walkers)
        {
            // A living walker must hang in the tree of some scene; any other must have heard all
            // its goodbyes or never have come up.
            if (walker.Alive()) Assert.Contains(walker, found);
            else Assert.True(walker.IsGone);
        }
    }

    static void CheckTree(Node node, Scene scene, HashSet<Walker> found)
    {
        Assert.True(node.Alive());
        Assert.Same(scene, node.Scene);
        // The pattern also holds when there is no parent, so a root depends on its own Active
        // alone.
        Assert.Equal(node.Active && node.Parent is not { ActiveInHierarchy: false }, node.ActiveInHierarchy);
        // Applies to roots only: a persistent node further down stays in the scene of its root.
        if (node.Parent is null) Assert.True(!node.Persistent || scene == Scenes.Survivors);
        CheckPlace(node);
        foreach (var component in node.Components)
        {
            var walker = (Walker)component;
            Assert.Same(node, walker.Node);
            Assert.Equal(node.ActiveInHierarchy && walker.Enabled, walker.IsShown);
            walker.Check();
            found.Add(walker);
        }

        foreach (var child in node.Children)
        {
            Assert.Same(node, child.Parent);
            CheckTree(child, scene, found);
        }
    }

    static void CheckPlace(Node node)
    {
        var parentSize = (node.Parent as UINode)?.Size ?? Vector2.Zero;
        // A parent that is no UINode counts as size zero. With an anchor span of 0.5, a parent of
        // 60 and a SizeDelta of 40 the size is 40 + 30 = 70.
        if (node is UINode ui) Assert.Equal(ui.SizeDelta + (ui.AnchorMax - ui.AnchorMin) * parentSize, ui.Size);

        var place = Matrix4x4.CreateScale(node.LocalScale) * Matrix4x4.CreateTranslation(node.LocalPosition);
        // The expected matrix has no turn in it, so turned nodes are skipped. Scale comes before
        // translation and the parent last, as vectors are rows here.
        if (node.LocalRotation.IsIdentity) Assert.Equal(place * (node.Parent?.WorldMatrix ?? Matrix4x4.Identity), node.WorldMatrix);
    }

    /// <summary>Notes what it is told, complains when the order is wrong, and makes trouble.</summary>
    sealed class Walker : Component
    {
        bool _isCreated;
        bool _isShown;
        bool _isStarted;
        /// <summary>
        /// Whether a frame call has come since the last showing. Before that, _lastFrame is too old
        /// to be checked.
        /// </summary>
        bool _wasTold;
        long _lastFrame;
        Routine? _routine;
        /// <summary>
        /// Starts as true, since a routine that never ran has nothing to clean up.
        /// </summary>
        bool _isCleanedUp = true;

        public Walker() => s_walkers.Add(this);

        /// <summary>It was never created, or has been told of its end by all hooks.</summary>
        public bool IsGone => !_isCreated && !_isShown && _isCleanedUp;

        public void Check()
        {
            // The walker's own notes, taken from hooks alone, must match what the engine reports.
            // On an inactive node the routine must have ended as well.
            Assert.Equal(IsShown, _isShown);
            if (Node.ActiveInHierarchy) Assert.True(_isCreated);
            else Assert.True(_isCleanedUp);
            if (_isStarted && _isShown && _wasTold) Assert.InRange(_lastFrame, Time.FrameCount - 1, Time.FrameCount);
        }

        protected override void OnCreated()
        {
            Expect(!_isCreated);
            // The flag changes before MakeTrouble, here and in the other hooks, because the
            // trouble may lead to further hooks of this same walker.
            _isCreated = true;
            MakeTrouble();
            // The trouble may just have destroyed the walker or switched off its node, and then no
            // routine may begin.
            if (this.Alive() && Node.ActiveInHierarchy) _routine = StartRoutine(Walk());
        }

        protected override void OnShown()
        {
            Expect(_isCreated && !_isShown);
            (_isShown, _wasTold) = (true, false);
            MakeTrouble();
        }

        protected override void OnStarted()
        {
            Expect(_isShown && !_isStarted);
            _isStarted = true;
            MakeTrouble();
        }

        protected override void OnFrame()
        {
            // The last part catches a second frame call within the same frame.
            Expect(IsShown && _isStarted && _lastFrame != Time.FrameCount);
            (_lastFrame, _wasTold) = (Time.FrameCount, true);
            MakeTrouble();
        }

        protected override void OnLateFrame()
        {
            Expect(IsShown && _isStarted);
            MakeTrouble();
        }

        protected override void OnHidden()
        {
            Expect(_isShown);
            _isShown = false;
            MakeTrouble();
        }

        protected override void OnDestroyed()
        {
            Expect(_isCreated && !_isShown && !this.Alive());
            _isCreated = false;
            MakeTrouble();
        }

        protected override void OnRectChanged() => MakeTrouble();

        protected override void OnParentChanged() => MakeTrouble();

        protected override void OnChildrenChanged() => MakeTrouble();

        System.Collections.IEnumerator Walk()
        {
            // Runs only when the routine is first advanced. If it is stopped before that, the
            // finally block never runs either, and the flag rightly stays true.
            _isCleanedUp = false;
            try
            {
                while (true)
                {
                    Expect(this.Alive());
                    MakeTrouble();
                    // Goes on at random in the next frame or at the end of this one, so that
                    // trouble strikes at both points.
                    yield return s_random.Next(2) == 0 ? null : Wait.EndOfFrame;
                }
            }
            finally
            {
                // The loop has no end of its own, so this is reached when the engine disposes of
                // the routine or when the loop throws.
                _isCleanedUp = true;
                MakeTrouble();
            }
        }

        static void Expect(bool holds)
        {
            if (!holds) throw new InvalidOperationException("A hook out of turn.");
        }

        static void MakeTrouble()
        {
            if (s_random.Next(25) == 0) ChangeSomething();
        }
    }
}
