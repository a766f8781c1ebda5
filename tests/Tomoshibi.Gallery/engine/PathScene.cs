/*
 * Each outline becomes both a polygon of the walking map and a visible slab with a collider, so
 * what one sees, clicks and walks on stays in step. The finished map goes to a Walker on the
 * ground node, the parent of the slabs. A click is cast as a ray, GoTo turns the point hit into a
 * list of corners and marks them, and OnFrame moves the lantern along that list. The lantern's
 * Body is a node of its own beside the ground.
 */
namespace Tomoshibi.Gallery;

/// <summary>A valley to walk through: a click sends the lantern there, around rocks, up slopes and over the bridge.</summary>
static class PathScene
{
    /// <summary>
    /// The level all slabs reach down to: a piece at height 0 is 1.6 thick, the terrace at 1.5 is
    /// 3.1.
    /// </summary>
    const float Bottom = -1.6f;

    static readonly Color s_grass = new(0.5f, 0.63f, 0.38f);
    static readonly Color s_slope = new(0.62f, 0.66f, 0.42f);
    static readonly Color s_planks = new(0.62f, 0.45f, 0.3f);
    static readonly Color s_rock = new(0.52f, 0.5f, 0.48f);

    [Scene("Paths")]
    static IEnumerable<Node> Build()
    {
        var ground = new Node("Ground");
        var map = new NavMeshBuilder();
        // The near bank, around a rock.
        AddGround(s_grass, Flat(0, 0, 4, 5));
        AddGround(s_grass, Flat(4, 0, 7, 1.5f));
        AddGround(s_grass, Flat(4, 3.5f, 7, 5));
        AddGround(s_grass, Flat(7, 0, 18, 5));
        // A humped bridge, and a second way far off.
        AddGround(s_planks, [new(8, 0, 5), new(8, 0.7f, 6), new(9.5f, 0.7f, 6), new(9.5f, 0, 5)]);
        // A piece is a flat polygon, so the hump takes two, which share the ridge at z 6 and
        // height 0.7.
        AddGround(s_planks, [new(8, 0.7f, 6), new(8, 0, 7), new(9.5f, 0, 7), new(9.5f, 0.7f, 6)]);
        AddGround(s_rock, Flat(16.5f, 5, 17.3f, 7));
        // The far bank with a terrace, and an island that nobody reaches.
        AddGround(s_grass, Flat(7, 7, 18, 12));
        // Falls from 1.5 at the terrace's edge, x 4.5, to 0 at the bank's edge, x 7. Changing the
        // terrace's height means changing it here too.
        AddGround(s_slope, [new(4.5f, 1.5f, 8), new(4.5f, 1.5f, 10.5f), new(7, 0, 10.5f), new(7, 0, 8)]);
        AddGround(s_grass, Flat(0, 7, 4.5f, 12, height: 1.5f));
        // Touches neither bank, which end at z 5 and z 7, so no way leads here.
        AddGround(s_grass, Flat(12, 5.5f, 14, 6.5f, height: -0.2f));

        // Not part of the map. It fills the gap the near bank leaves at x 4 to 7 and z 1.5 to 3.5,
        // and that gap is what makes paths go round it; move both together.
        ground.Children.Add(Blocks.Block(s_rock, 0, new(5.5f, 0.2f, 2.5f), new(3, 2.4f, 2)));
        // Its top is at -1.6 + 0.8 = -0.8, below every piece of ground.
        ground.Children.Add(Blocks.Block(new(0.42f, 0.62f, 0.76f), 0, new(9, Bottom + 0.4f, 6), new(18, 0.8f, 12)));
        // Takes the map as it stands, so each AddGround call has to come before this.
        var walker = new Walker { Map = NavMesh.Read(map.ToArray()) };
        ground.Add(walker);
        return
        [
            new Node("Events") { Components = { new EventSystem() } },
            new Node("Camera")
            {
                LocalPosition = new(9, 13, -7),
                LocalEulerAngles = new(46, 0, 0),
                Tag = "MainCamera",
                Components = { new Camera { Background = Page.Paper, FieldOfView = 45 }, new PointerCamera() },
            },
            ground,
            walker.Body,
            new UINode("Canvas")
            {
                Components = { new Canvas() },
                Children = { Kit.Label("Click where the lantern should go.", 48, 28, 900, 48, 32) },
            },
        ];

        void AddGround(Color color, Vector3[] outline)
        {
            map.Add(outline);
            // Grows a box around the corners for the collider. A flat piece has the same height in
            // min and max, so the collider gets 0.02 more to keep some thickness.
            var (min, max) = (outline[0], outline[0]);
            foreach (var corner in outline) (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
            ground.Children.Add(new Node("Piece")
            {
                Components =
                {
                    Blocks.Clay(Blocks.MakeSlab(max.Y - Bottom, outline), color),
                    new BoxCollider { Center = (min + max) / 2, Size = max - min + new Vector3(0, 0.02f, 0) },
                },
            });
        }
    }

    /// <summary>
    /// Corners run near left, far left, far right, near right, the same way round as the outlines
    /// written out by hand.
    /// </summary>
    static Vector3[] Flat(float left, float near, float right, float far, float height = 0) =>
        [new(left, height, near), new(left, height, far), new(right, height, far), new(right, height, near)];

    /// <summary>Finds a way to each click, marks it, and walks it.</summary>
    sealed class Walker : Component, IPointerClick
    {
        const float Speed = 3.5f;

        readonly List<Vector3> _path = [];
        readonly List<Node> _marks = [];
        /// <summary>
        /// Plays on the Hop node inside Body. Hopping thus leaves Body's own position alone, which
        /// OnFrame compares with the path.
        /// </summary>
        readonly ClipPlayer _motions = new();
        /// <summary>
        /// The corner being walked to; once it reaches the path's count, the lantern rests.
        /// </summary>
        int _next;

        public Walker()
        {
            Body = new Node("Lantern")
            {
                LocalPosition = new(2, 0, 2),
                Components = { _motions },
                Children =
                {
                    new Node("Hop")
                    {
                        Children =
                        {
                            Blocks.Block(Page.Lamp, 0, new(0, 0.55f, 0), new(0.5f, 0.65f, 0.5f)),
                            Blocks.Block(Page.Ink, 0, new(0, 0.92f, 0), new(0.6f, 0.1f, 0.6f)),
                            Blocks.Block(Page.Ink, 0, new(0, 0.2f, 0), new(0.6f, 0.1f, 0.6f)),
                            Blocks.Block(Page.Paper, 0, new(0, 0.6f, 0.24f), new(0.3f, 0.2f, 0.06f)),
                        },
                    },
                },
            };
        }

        /// <summary>
        /// Has to be set before OnCreated runs, which already looks for a path.
        /// </summary>
        [NotSaved] public NavMesh? Map;

        public Node Body { get; }

        public void OnPointerClick(PointerEvent e)
        {
            var (origin, direction) = Camera.Main!.ScreenToRay(e.Position);
            // A ray that hits nothing within 100 units leaves the present walk as it is.
            if (Physics.Cast(origin, direction, 100, -1, out var hit)) GoTo(hit.Point);
        }

        protected override void OnCreated()
        {
            _motions.Add(MakeHop(height: 0.05f, lean: 0, length: 2), "rest");
            // At 3.5 units a second, a hop of 0.4 seconds covers 1.4 units.
            _motions.Add(MakeHop(height: 0.3f, lean: 12, length: 0.4f), "walk");
            _motions.PlayNow("rest");
            // The first walk starts unasked and leads up to the terrace.
            GoTo(new(2, 1.5f, 10));
        }

        protected override void OnFrame()
        {
            if (_next >= _path.Count)
            {
                _motions.CrossFade("rest", 0.3f);
                return;
            }

            var way = _path[_next] - Body.Position;
            // Without the height, the lantern turns towards its way but stays upright on slopes.
            var turned = Maths.LookRotation(way with { Y = 0 }, Vector3.UnitY, Body.Rotation);
            // At 540 degrees a second, turning right round takes a third of a second.
            Body.Rotation = Maths.RotateTowards(Body.Rotation, turned, 540 * Time.Delta);
            Body.Position = Maths.MoveTowards(Body.Position, _path[_next], Speed * Time.Delta);
            // The exact comparison relies on MoveTowards ending on the corner itself instead of
            // passing it.
            if (Body.Position == _path[_next]) _next++;
            _motions.CrossFade("walk", 0.2f);
        }

        void GoTo(Vector3 goal)
        {
            Map!.FindPath(Body.Position, goal, _path);
            // Corner 0 is where the lantern stands, so walking begins with 1. With fewer than two
            // corners there is nothing to mark and OnFrame rests.
            _next = 1;
            foreach (var mark in _marks) mark.Destroy();
            _marks.Clear();
            for (var i = 1; i < _path.Count; i++)
            {
                var (from, to) = (_path[i - 1], _path[i]);
                // Small marks every 0.4 along a leg, then a larger one at its end: a leg of 1 has
                // them at 0, 0.4 and 0.8.
                for (var length = 0f; length < Vector3.Distance(from, to); length += 0.4f) Mark(Maths.MoveTowards(from, to, length), 0.12f);
                Mark(to, 0.25f);
            }
        }

        void Mark(Vector3 place, float size)
        {
            var mark = Blocks.Block(Page.Dusk, 0, place, new(size, 0.06f, size));
            mark.SetParent(Node);
            _marks.Add(mark);
        }

        static Clip MakeHop(float height, float lean, float length)
        {
            // Shares from 0 to 1 with both ends included, so 12 frames make 13 poses. The sine is
            // zero at either end, which lets the loop close without a jump.
            var poses = Enumerable.Range(0, (int)(length * Clip.Rate) + 1).Select(i => i / (length * Clip.Rate)).ToArray();
            return new Clip
            {
                Length = length,
                Wrap = ClipWrap.Loop,
                Tracks =
                [
                    new()
                    {
                        Node = "Hop",
                        Positions = Array.ConvertAll(poses, part => new Vector3(0, height * MathF.Sin(part * MathF.PI), 0)),
                        Rotations = Array.ConvertAll(poses, part => Maths.FromEuler(new(lean * MathF.Sin(part * MathF.PI), 0, 0))),
                        Scales = Array.ConvertAll(poses, part => new Vector3(1, 0.9f + 0.15f * MathF.Sin(part * MathF.PI), 1)),
                    },
                ],
            };
        }
    }
}
