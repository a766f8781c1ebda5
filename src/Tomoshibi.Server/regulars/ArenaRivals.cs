namespace Tomoshibi.Server;

/// <summary>The regulars as they fight in the arena: from a walk at dawn to somebody whom few have beaten.</summary>
static class ArenaRivals
{
    // Numbers of the units that fight here: the lent ones have those below.
    const int FirstPlace = 11;

    // Opponents are drawn from the nearest ones.
    const int Near = 4;

    // In the order of Neighbours.s_people. Leaders and parties are series of units; each regular has another leader.
    static readonly (int Points, int Level, int Leader, int[] Party)[] s_rivals =
    [
        (9_880, 1, 100300, [100300, 100400]), // あさぎ: 颯太, 澪
        (9_950, 2, 100500, [100100, 100500, 100200]), // 提灯屋のゲン: 灯, 拳, 厳
        (10_040, 3, 100800, [100200, 100400, 100800]), // しずく: 厳, 澪, 綴
        (10_130, 5, 100900, [100900, 101000, 100600]), // 宵闇のカイ: 紫乃, 迅, ももか
        (10_240, 8, 100400, [100400, 100100, 100300, 100500]), // こはる: 澪, 灯, 颯太, 拳
        (10_380, 12, 100200, [100200, 100500, 100700, 100400]), // 鐘つきトーマ: 厳, 拳, 鈴, 澪
        (10_600, 17, 100600, [101000, 100300, 100600, 100400]), // ミナト: 迅, 颯太, ももか, 澪
        (10_880, 22, 101200, [100800, 100200, 101200, 100500]), // 月見そば: 綴, 厳, 星歌, 拳
        (11_250, 28, 100700, [101200, 100700, 100300, 100200]), // すず: 星歌, 鈴, 颯太, 厳
        (11_700, 34, 101000, [101000, 100900, 101100, 100200]), // 北辻: 迅, 紫乃, ひなた, 厳
        (12_300, 42, 101100, [101100, 100100, 100400, 101200]), // ほたる: ひなた, 灯, 澪, 星歌
        (13_100, 50, 100100, [100100, 101000, 100900, 101100]), // 老兵ヨナス: 灯, 迅, 紫乃, ひなた
    ];

    /// <summary>The series that a regular is seen with.</summary>
    public static int LeaderOf(int regular) => s_rivals[regular].Leader;

    public static int PointsOf(Friend regular) => Of(regular).Points;

    /// <summary>Somebody of about the player's strength.</summary>
    public static Friend Draw(PlayerState player, DateTime now)
    {
        var near = Neighbours.All(player, now).OrderBy(regular => Math.Abs(PointsOf(regular) - player.arena_point)).Take(Near).ToArray();
        return near[Random.Shared.Next(near.Length)];
    }

    public static TeamSupportUnitSlot[] PartyOf(Friend regular)
    {
        var (_, level, _, party) = Of(regular);
        return [.. party.Select((series, place) => new TeamSupportUnitSlot
        {
            seq = place + 1,
            unit = Neighbours.MakeUnit(regular.user!.id, FirstPlace + place, Neighbours.FormOf(series, level), level),
        })];
    }

    static (int Points, int Level, int Leader, int[] Party) Of(Friend regular) => s_rivals[(int)(regular.user!.id - Neighbours.FirstId)];
}
