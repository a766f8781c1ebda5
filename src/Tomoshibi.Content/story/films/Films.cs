/*
 * Scripts for short films shown on stages, each a chain of calls on one Film that appends cues in
 * playing order. All pairs a film's resource name with a function that builds its bundle only when
 * called: it creates a Film, runs the chain and closes it with End. On picks the field that the
 * coordinates and marks after it are measured from, so it has to stand before the calls that use
 * them. Shot, Stand and Brighten add no waiting time; Walk, Say, Rest and Darken do, so a camera
 * flight overlaps the cues written after it. Rest lengthens the last cue, and therefore needs one
 * before it.
 */
using Tomoshibi.Content.Delivery;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Stories;

/// <summary>The films of the sections' first stages: the company comes to a place, before anybody there has a word to say.</summary>
static class Films
{
    // Numbers of the films, as MstMap names them.
    static readonly (int Id, Func<Film, Film> Write)[] s_films = [(1, Harbour), (2, Forest), (3, FirstStep), (4, Checkpoint), (5, Lake)];

    /// <summary>
    /// Answers from the same table that All is made from, so an id counts as having a film as soon
    /// as it is listed there: 5 gives true, 6 gives false. It builds nothing.
    /// </summary>
    public static bool Has(int id) => s_films.Any(film => film.Id == id);

    /// <summary>
    /// Enumerating this only computes names and wraps functions; the costly work waits until a Make
    /// is called. The query runs again for each enumeration, and gives new functions every time.
    /// </summary>
    public static IEnumerable<(string Name, Func<byte[]> Make)> All => s_films.Select(static film =>
    {
        // One name serves three purposes: it is returned to the caller, labels the bundle and
        // names the film's root node. Changing it for only one of them would let them drift apart.
        var name = ResourceNames.StageMovie(film.Id);
        // The Film is created inside the innermost function, not beside the name, because it
        // gathers cues and nodes as the chain runs. A Film shared between calls would carry the
        // cues of the first build into the second. Thus id 1 starts with an empty Film, passes
        // through Harbour, and End puts the gathered cues into a StageMovie on the root.
        return (name, (Func<byte[]>)(() => Bundles.Of(name, Templates.Build(() => film.Write(new Film(name)).End()))));
    });

    // 灯, 厳, 颯太; two of the town and a child. The scene that follows begins in the dark.
    static Film Harbour(Film film) => film
        .On(0)
        .Pass(3, speed: 0.6f, stay: 2.5f, 3, 4)
        .Pass(4, speed: 0.7f, stay: 1, 0, 4)
        .Pass(5, speed: 1.6f, stay: 0.3f, 2, 0, 1, 4)
        .Shot(6.5f, (new(-7, 1.2f, -7.5f), new(2, 2.2f, 18)), (new(-3.5f, 1.3f, -8.5f), new(0.5f, 2, 18)))
        .Brighten(1.5f)
        .Walk(6, (0, new(-7.4f, 0, 1.2f), new(-0.6f, 0, 1.6f)), (1, new(-9, 0, 0.2f), new(-2, 0, 0.8f)), (2, new(-6.2f, 0, 2.6f), new(0.8f, 0, 2.8f)))
        .Shot(9, (new(2.2f, 1, -4.4f), new(-0.6f, 0.6f, 1.8f)), (new(1.7f, 1.05f, -4), new(-0.6f, 0.6f, 1.8f)))
        .Say(2, "灯台が見えたら、着いたも同然だって。")
        .Stand(0, new(-0.9f, 0, 1.6f), Vector3.UnitZ).Stand(1, new(-2.3f, 0, 0.8f), Vector3.UnitZ).Stand(2, new(1.1f, 0, 1.9f), Vector3.UnitZ)
        .Shot(5, (new(0, 1.4f, -5.8f), new(0, 2, 12)), (new(0, 1.7f, -7), new(0, 3.4f, 18)))
        .Rest(4.4f)
        .Darken(0.15f);

    // 灯, 颯太; and two who are after their oil
    static Film Forest(Film film) => film
        .On(0)
        .Pass(2, speed: 1.5f, stay: 0.8f, 4, 1)
        .Pass(3, speed: 1.8f, stay: 1.2f, 4, 2, 0)
        .Shot(6, (new(-2, 0.7f, -9), new(0, 3.5f, 14)), (new(1.5f, 1, -9), new(0, 2.4f, 14)))
        .Brighten(2)
        .Walk(5.5f, (0, new(-5.6f, 0, 1.2f), new(-0.4f, 0, 1.8f)), (1, new(-4, 0, 2.4f), new(1.2f, 0, 2.8f)))
        .Shot(8, (new(3, 1, -2.8f), new(0.5f, 0.65f, 2.2f)), (new(2.6f, 1, -2.5f), new(0.5f, 0.65f, 2.2f)))
        .Say(1, "走るのは得意だけど、忍び足は専門外。")
        .Say(0, "しっ。……あっち、明るいよ。")
        .On(1)
        .Stand(0, new(-1.1f, 0, 1.2f), Vector3.UnitZ).Stand(1, new(1, 0, 1.5f), Vector3.UnitZ)
        .Shot(6, (new(0.4f, 1.4f, -5), new(0, 1.6f, 12)), (new(0, 1.6f, -6.6f), new(0, 2, 12)))
        .Rest(4);

    // 灯, 厳, 颯太
    static Film FirstStep(Film film) => film
        .On(0)
        .Stand(0, new(-1.3f, 0, 1.4f), Vector3.UnitZ).Stand(1, new(1.4f, 0, 1), Vector3.UnitZ).Stand(2, new(0.1f, 0, 1.9f), Vector3.UnitZ)
        .Shot(7, (new(0, 9, 6), new(0, 10, 26)), (new(0, 1.5f, -9), new(0, 1.7f, 14)))
        .Brighten(2)
        .Rest(7.5f)
        .Shot(8, (new(-2.2f, 1.1f, 6.6f), new(0.1f, 0.65f, 1.4f)), (new(-1.8f, 1.1f, 6.3f), new(0.1f, 0.65f, 1.4f)))
        .Say(0, "千段だって。数えながら、登る？")
        .Say(2, "おれ、百から先は信用するなよ。")
        .Shot(6, (new(0, 1.4f, -7.6f), new(0, 1.4f, 14)), (new(0, 1.8f, -8.6f), new(0, 2.6f, 16)))
        .Walk(3.4f, (0, new(-1.3f, 0, 1.4f), new(-1, 0, 5.4f)), (1, new(1.4f, 0, 1), new(1.1f, 0, 5)), (2, new(0.1f, 0, 1.9f), new(0.1f, 0, 6)))
        .Rest(0.6f);

    // 厳, 灯, 拳. 厳 walks ahead.
    static Film Checkpoint(Film film) => film
        .On(0)
        .Shot(6.5f, (new(0.4f, 1, -8.5f), new(0, 2, 12)), (new(0.2f, 1.2f, -7.4f), new(0, 2.4f, 12)))
        .Brighten(2)
        .Walk(5.5f, (0, new(0, 0, -1.6f), new(0, 0, 5)), (1, new(-1.1f, 0, -3.4f), new(-1, 0, 1.4f)), (2, new(1.2f, 0, -3.8f), new(1.1f, 0, 1)))
        .On(1)
        .Stand(0, new(0, 0, 4.6f), Vector3.UnitZ).Stand(1, new(-2.2f, 0, 0.6f), Vector3.UnitZ).Stand(2, new(1, 0, 0.4f), Vector3.UnitZ)
        .Shot(5, (new(1.6f, 1.2f, 9.5f), new(0, 0.9f, 3)), (new(1.1f, 1.2f, 8.4f), new(0, 0.95f, 3.4f)))
        .Rest(4.4f)
        .Shot(5, (new(0, 1.3f, -7.6f), new(0, 1.2f, 12)), (new(0, 1.7f, -9.4f), new(0, 1.8f, 14)))
        .Rest(3.6f);

    // 拳, ひなた, 星歌
    static Film Lake(Film film) => film
        .On(0)
        .Shot(7, (new(7, 2.4f, -5), new(0, 0.6f, 24)), (new(1.5f, 1.8f, -8), new(0, 1.2f, 24)))
        .Brighten(2)
        .Walk(6, (0, new(-5, 0, 1.8f), new(0.6f, 0, 2.2f)), (1, new(-6.4f, 0, 0.8f), new(-1, 0, 1.6f)), (2, new(-3.8f, 0, 3), new(1.8f, 0, 3.2f)))
        .Shot(9, (new(3.2f, 1, -3.4f), new(0.3f, 0.65f, 2.2f)), (new(2.8f, 1, -3.1f), new(0.3f, 0.65f, 2.2f)))
        .Say(2, "そらから、くろいの、おちてくるよ。")
        .Say(1, "下がっていなさい。……どなたか、傘を。")
        .On(1)
        .Stand(0, new(0, 0, 2.4f), Vector3.UnitZ).Stand(1, new(-1.6f, 0, 1.8f), Vector3.UnitZ).Stand(2, new(1.5f, 0, 2.2f), Vector3.UnitZ)
        .Shot(6, (new(0, 1.5f, -4.6f), new(0, 1.5f, 16)), (new(0, 1.8f, -7), new(0, 2.4f, 18)))
        .Rest(4.6f);
}
