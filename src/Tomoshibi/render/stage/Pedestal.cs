/*
 * Builds the pedestals in code instead of loading them: MakeStand makes a node for each rim
 * colour, and Make draws its outline as rings that Turning collects and turns into one mesh. All
 * start hidden, and the UnitModelStand on their parent shows them by rarity. The outline runs from
 * the centre outwards and down, with its top at height 0, where figures are put.
 */
namespace Tomoshibi;

/// <summary>The round stand under a figure in the menus. The rarer the person, the finer its rim.</summary>
static class Pedestal
{
    const int Columns = 48;

    static readonly Color s_stone = Color.FromHex("#6a7296");
    static readonly Color s_stoneLight = Color.FromHex("#8d97bd");
    static readonly Color s_base = Color.FromHex("#2c3158");

    // Wood, iron, copper, silver, gold, and the red gold of the highest.
    static readonly Color[] s_rims =
    [
        Color.FromHex("#8a6648"), Color.FromHex("#7d8496"), Color.FromHex("#c07a4a"),
        Color.FromHex("#c4cbe0"), Color.FromHex("#e2ab45"), Color.FromHex("#f08a4b"),
    ];

    /// <summary>A stand with one for each rarity; their tops are the ground.</summary>
    public static Node MakeStand()
    {
        // Names and rarities count from 1 but the array from 0, so the order of the rims decides
        // which pedestal UnitModelStand shows: rarity 4 takes entry 3, silver.
        Node[] pedestals = [.. s_rims.Select(static (_, i) => new Node($"Pedestal{i + 1}") { Active = false, Components = { Make(i + 1) } })];
        var stand = new Node("Pedestals") { Components = { new UnitModelStand { _StandObject = pedestals } } };
        foreach (var pedestal in pedestals) stand.Children.Add(pedestal);
        // Comes after the children are added, since the stage cameras draw only the unit layer.
        Util.ChangeLayerChildren(stand, LayerSettings.Unit);
        return stand;
    }

    static MeshRenderer Make(int rarity)
    {
        var rim = s_rims[rarity - 1];
        var shape = new Turning();
        // Each ring starts at the radius and height where the last one ended; a changed number
        // must be changed in both, or a gap opens.
        shape.Turn(0, 0, 0.39f, 0, s_stone);
        shape.Turn(0.39f, 0, 0.41f, 0, rarity >= 4 ? rim : s_stoneLight, isMetal: rarity >= 4);
        shape.Turn(0.41f, 0, 0.465f, 0, s_stone);
        shape.Turn(0.465f, 0, 0.48f, -0.008f, s_stoneLight);
        shape.Turn(0.48f, -0.008f, 0.48f, -0.02f, s_base);
        shape.Turn(0.48f, -0.02f, 0.505f, -0.024f, rim, isMetal: rarity > 1);
        shape.Turn(0.505f, -0.024f, 0.505f, -0.06f, rim, isMetal: rarity > 1);
        shape.Turn(0.505f, -0.06f, 0.53f, -0.062f, s_base);
        shape.Turn(0.53f, -0.062f, 0.55f, -0.07f, s_stone);
        shape.Turn(0.55f, -0.07f, 0.55f, -0.095f, s_base);
        return new MeshRenderer { Mesh = shape.ToMesh(), Materials = [PaintedBalls.MakeMaterial()] };
    }

    /// <summary>Rings about the vertical axis, each with one colour and sharp edges.</summary>
    sealed class Turning
    {
        readonly List<Vector3> _positions = [];
        readonly List<Vector3> _normals = [];
        readonly List<Vector2> _tints = [];
        readonly List<Color> _balls = [];
        readonly List<int> _indices = [];

        /// <summary>From a radius and height to another: outwards, or down.</summary>
        public void Turn(float fromRadius, float fromHeight, float toRadius, float toHeight, Color color, bool isMetal = false)
        {
            // The outline's direction turned by a right angle, as outward and upward parts: 0.015
            // out and 0.008 down gives about (0.47, 0.88). Going inwards would point it down, and
            // a ring of no length has no normal.
            var slope = Vector2.Normalize(new Vector2(fromHeight - toHeight, toRadius - fromRadius));
            for (var column = 0; column <= Columns; column++)
            {
                var (sin, cos) = MathF.SinCos(column * MathF.Tau / Columns);
                var first = _positions.Count;
                _positions.AddRange([new(sin * fromRadius, fromHeight, cos * fromRadius), new(sin * toRadius, toHeight, cos * toRadius)]);
                for (var i = 0; i < 2; i++)
                {
                    _normals.Add(new(sin * slope.X, slope.Y, cos * slope.X));
                    _tints.Add(PaintedBalls.Tint(color));
                    _balls.Add(isMetal ? PaintedBalls.Metal : PaintedBalls.Matt);
                }

                // The last column lies on the first again and only closes the ring; quads from it
                // would point past this ring's vertices.
                if (column < Columns) _indices.AddRange([first, first + 1, first + 2, first + 2, first + 1, first + 3]);
            }
        }

        public Mesh ToMesh()
        {
            var mesh = new Mesh
            {
                Positions = [.. _positions], Normals = [.. _normals], Uv1 = [.. _tints], Colors = [.. _balls],
            };
            mesh.SubMeshes.Add([.. _indices]);
            mesh.RecalculateBounds();
            return mesh;
        }
    }
}
