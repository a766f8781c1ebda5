namespace Tomoshibi.Content.Models;

/// <summary>What buildings and land are made of: surfaces whose front is known, with pictures that repeat.</summary>
sealed partial class Sculpture
{
    /// <summary>Lays a grid of points as it is seen from its front: from 0 to 1 to the right, and up.</summary>
    /// <param name="across">How often its picture lies side by side; the columns are a multiple of it.</param>
    /// <param name="up">How often it lies one over the other.</param>
    public void Patch(int columns, int rows, Func<float, float, Spot> shape, Look look, int across = 1, int up = 1)
    {
        _group++;
        var (width, height, facesOut) = (columns / across, rows / up, _frame.GetDeterminant() < 0);
        for (var tile = 0; tile < across * up; tile++)
        {
            var (left, low, first) = (tile % across, tile / across, _vertices.Count);
            for (var row = 0; row <= height; row++)
            {
                for (var column = 0; column <= width; column++)
                {
                    var place = new Vector2(column / (float)width, row / (float)height);
                    AddVertex(shape((left + place.X) / across, (low + place.Y) / up), place with { Y = 1 - place.Y }, look);
                }
            }

            for (var i = 0; i < width * height; i++)
            {
                var a = first + i / width * (width + 1) + i % width;
                AddQuad(a, a + 1, a + width + 2, a + width + 1, facesOut, look);
            }
        }
    }

    /// <summary>A flat piece from its lower left corner.</summary>
    /// <param name="cuts">Light only falls on corners: large walls need some inside.</param>
    public void Wall(Vector3 corner, Vector3 right, Vector3 up, Look look, int across = 1, int high = 1, int cuts = 1) =>
        Patch(across * cuts, high * cuts, (u, v) => corner + right * u + up * v, look, across, high);

    /// <summary>A box that stands on the ground or on something else: without a floor.</summary>
    public void Box(Vector3 foot, Vector3 size, Look look, int across = 1, int cuts = 1)
    {
        var (x, y, z) = (size.X / 2, size.Y, size.Z / 2);
        Wall(foot + new Vector3(-x, 0, -z), new(size.X, 0, 0), new(0, y, 0), look, across, cuts: cuts);
        Wall(foot + new Vector3(x, 0, -z), new(0, 0, size.Z), new(0, y, 0), look, cuts: cuts);
        Wall(foot + new Vector3(x, 0, z), new(-size.X, 0, 0), new(0, y, 0), look, across);
        Wall(foot + new Vector3(-x, 0, z), new(0, 0, -size.Z), new(0, y, 0), look, cuts: cuts);
        Wall(foot + new Vector3(-x, y, -z), new(size.X, 0, 0), new(0, 0, size.Z), look, across);
    }

    /// <summary>A round thing that stands upright, by its radii from below in equal steps, or as they are given with heights from 0 to 1.</summary>
    public void Turned(int sides, Vector3 foot, float height, Look look, params (float Height, float Radius)[] cuts) =>
        Patch(sides, cuts.Length - 1, (u, v) =>
        {
            var (at, radius) = cuts[(int)MathF.Round(v * (cuts.Length - 1))];
            var (sin, cos) = MathF.SinCos(u * MathF.Tau);
            return foot + new Vector3(-cos * radius, at * height, -sin * radius);
        }, look);
}
