namespace Tomoshibi.Engine;

/// <summary>What a camera can see: the room between six planes that face inwards.</summary>
readonly struct ViewVolume
{
    readonly Plane _left, _right, _bottom, _top, _near, _far;

    /// <param name="toPicture">Takes the world onto the picture.</param>
    public ViewVolume(in Matrix4x4 toPicture)
    {
        var columns = Matrix4x4.Transpose(toPicture);
        var (x, y, z, w) = (columns.X, columns.Y, columns.Z, columns.W);
        (_left, _right) = (Face(w + x), Face(w - x));
        (_bottom, _top) = (Face(w + y), Face(w - y));
        (_near, _far) = (Face(z), Face(w - z));
    }

    /// <summary>Whether any of a ball may lie inside.</summary>
    public bool Meets(Vector3 center, float radius) =>
        Plane.DotCoordinate(_left, center) > -radius && Plane.DotCoordinate(_right, center) > -radius
        && Plane.DotCoordinate(_bottom, center) > -radius && Plane.DotCoordinate(_top, center) > -radius
        && Plane.DotCoordinate(_near, center) > -radius && Plane.DotCoordinate(_far, center) > -radius;

    static Plane Face(Vector4 plane) => Plane.Normalize(new Plane(plane));
}
