using static Tomoshibi.MovieEvent;

namespace Tomoshibi;

/// <summary>Lets somebody of a film's cast go from mark to mark behind the speakers, for as long as the film lasts.</summary>
public sealed class PasserBy : Component
{
    /// <summary>The place among the map's own people.</summary>
    public int actor;

    /// <summary>The wave of the map whose marks are used.</summary>
    public int wave;

    /// <summary>Numbers of the marks, in the order in which they are passed; then it begins again.</summary>
    public int[] way = [];

    /// <summary>Metres a second.</summary>
    public float speed;

    /// <summary>Seconds at each mark.</summary>
    public float stay;

    protected override void OnStarted()
    {
        if (MovieController.instance?.Find(VisibleTarget.Enemy, actor) is not { } walker || Node.FindComponent<Map>() is not { } map) return;

        var marks = map.m_WaveSetups[wave].Node.GetAllInChildren<StageMoviePos>();
        StartRoutine(Walk(walker, Array.ConvertAll(way, number => marks[number].Node.Position)));
    }

    IEnumerator Walk(UnitControllerMovie walker, Vector3[] places)
    {
        walker.m_MaxSpeed = speed;
        walker.SetPosition(places[0], Towards(places[0], places[1]));
        walker.AlphaOverride(1);
        for (var i = 1; ; i++)
        {
            var (from, to) = (places[(i - 1) % places.Length], places[i % places.Length]);
            yield return walker.SetDestination(to, Towards(from, to));
            yield return Wait.Seconds(stay);
        }
    }

    static Quaternion Towards(Vector3 from, Vector3 to) => Maths.LookRotation(to - from, Vector3.UnitY, Quaternion.Identity);
}
