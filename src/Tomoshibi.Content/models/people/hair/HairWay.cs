using static Tomoshibi.Content.Models.Spline;

namespace Tomoshibi.Content.Models;

/// <summary>The way that hair takes: over the skull, and then down. Told by places round the head and measured along its length.</summary>
sealed class HairWay
{
    const int Steps = 32;

    readonly Vector3[] _points;

    HairWay(Vector3[] points) => _points = points;

    /// <summary>On the skull, by degrees: round from the face to the figure's right, and up from the level of the ears.</summary>
    public static Vector3 OnSkull(float round, float up, float away = 0)
    {
        var (sin, cos) = MathF.SinCos(round * MathF.PI / 180);
        var (high, level) = MathF.SinCos(up * MathF.PI / 180);
        var direction = new Vector3(level * sin, high, level * cos);
        return Anatomy.Head + direction * HeadShape.Skull + direction * away;
    }

    /// <summary>Hanging free, at a distance from the middle of the head and a height below it.</summary>
    public static Vector3 Hanging(float round, float away, float down)
    {
        var (sin, cos) = MathF.SinCos(round * MathF.PI / 180);
        return Anatomy.Head + new Vector3(sin * away, -down, cos * away);
    }

    /// <summary>Through points in equal steps of length.</summary>
    public static HairWay Through(params Vector3[] keys)
    {
        Vector3[] fine = [.. Even(Steps * 2).Select(t => At(keys, t))];
        var lengths = new float[fine.Length];
        for (var i = 1; i < fine.Length; i++) lengths[i] = lengths[i - 1] + Vector3.Distance(fine[i - 1], fine[i]);
        var points = new Vector3[Steps + 1];
        for (var (step, i) = (0, 0); step <= Steps; step++)
        {
            var goal = lengths[^1] * step / Steps;
            while (i < fine.Length - 2 && lengths[i + 1] < goal) i++;
            var rest = lengths[i + 1] - lengths[i];
            points[step] = Vector3.Lerp(fine[i], fine[i + 1], rest == 0 ? 0 : Math.Clamp((goal - lengths[i]) / rest, 0, 1));
        }

        return new(points);
    }

    /// <summary>After its end it runs straight on.</summary>
    public Vector3 this[float t] => t <= 1 ? At(_points, t) : _points[^1] + (_points[^1] - _points[^2]) * ((t - 1) * Steps);
}
