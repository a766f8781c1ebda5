namespace Tomoshibi.Engine;

/// <summary>Resumes the routines of all components, in the order in which they began to wait.</summary>
static class RoutineRunner
{
    static readonly List<Routine>[] s_waiting = [[], [], [], []];
    static List<Routine> s_now = [];

    public static void Add(Routine routine, RoutinePhase phase) => s_waiting[(int)phase].Add(routine);

    public static void Run(RoutinePhase phase)
    {
        (s_now, s_waiting[(int)phase]) = (s_waiting[(int)phase], s_now);
        foreach (var routine in s_now) routine.Poll(phase);
        s_now.Clear();
    }

    public static void Reset()
    {
        foreach (var list in s_waiting) list.Clear();
        s_now.Clear();
    }
}
