namespace Tomoshibi.Content.Motions;

/// <summary>How somebody moves, and the poses that nobody else has: how they wait, rejoice and grieve.</summary>
sealed record Bearing(Manner Manner, string Rest, string Glad, string Sorry)
{
    /// <summary>For whoever has no poses of their own.</summary>
    public static readonly Bearing Plain = new(
        Manner.Plain,
        "hip .07 -.03 0 bend -4 turn 5 R .2 -.9 0 openR openL blade .2 -.6 -.75 FL .16 .14",
        "hip .06 -.02 0 lean -4 bend 6 tilt 8 R .62 .74 .1 openR blade .15 1 -.15 eyes -1 mouth 1",
        "hip 0 -.08 0 lean 12 nod 22 eyes 0");
}
