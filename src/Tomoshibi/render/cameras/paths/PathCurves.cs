namespace Tomoshibi;

/// <summary>For each section of a path a curve through the places of its markers, or through their directions, in the path's own space.</summary>
sealed class PathCurves
{
    SplineCurve[] _curves = [];

    /// <summary>Takes over where the markers are now.</summary>
    public void Set<TSection, TMarker>(
        TSection[] sections, in Matrix4x4 toLocal, Func<TSection, TMarker?[]> markers, Func<TMarker, Matrix4x4, Vector3> read)
        where TMarker : Component
    {
        if (_curves.Length != sections.Length) _curves = Array.ConvertAll(sections, static _ => new SplineCurve());
        for (var i = 0; i < sections.Length; i++)
        {
            var (curve, place) = (_curves[i], 0);
            foreach (var marker in markers(sections[i]))
                if (marker.Alive()) place++;
            curve.Count = place;
            foreach (var marker in markers(sections[i]))
                if (marker.Alive()) curve[^place--] = read(marker, toLocal);
        }
    }

    public bool HasPoints(int section) => _curves[section].Count > 0;

    public Vector3 At(int section, float way) => _curves[section].Value(way * (_curves[section].Count - 1));

    // What Set can read from a marker.
    public static Vector3 Place(Component marker, Matrix4x4 toLocal) => Vector3.Transform(marker.Node.Position, toLocal);

    public static Vector3 Up(Component marker, Matrix4x4 toLocal) => Vector3.TransformNormal(marker.Node.Up, toLocal);

    public static Vector3 Forward(Component marker, Matrix4x4 toLocal) => Vector3.TransformNormal(marker.Node.Forward, toLocal);
}
