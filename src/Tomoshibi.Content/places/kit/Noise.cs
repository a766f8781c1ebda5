namespace Tomoshibi.Content.Places;

/// <summary>Soft unevenness that is the same every time.</summary>
static class Noise
{
    /// <summary>From 0 to 1, with hills about as wide as one unit.</summary>
    public static float At(float x, float z)
    {
        var (left, low) = (MathF.Floor(x), MathF.Floor(z));
        var (u, v) = (Soft(x - left), Soft(z - low));
        var (column, row) = ((int)left, (int)low);
        return Mix(Mix(Corner(column, row), Corner(column + 1, row), u), Mix(Corner(column, row + 1), Corner(column + 1, row + 1), u), v);
    }

    /// <summary>The same with smaller hills on the large ones.</summary>
    public static float Rough(float x, float z) => At(x, z) * 0.6f + At(x * 2.3f + 7, z * 2.3f) * 0.27f + At(x * 5.1f, z * 5.1f + 3) * 0.13f;

    static float Soft(float t) => t * t * (3 - 2 * t);

    static float Mix(float from, float to, float t) => from + (to - from) * t;

    static float Corner(int x, int z)
    {
        var hash = (uint)(x * 374761393 + z * 668265263);
        hash = (hash ^ hash >> 13) * 1274126177;
        return ((hash ^ hash >> 16) & 0xffff) / 65535f;
    }
}
