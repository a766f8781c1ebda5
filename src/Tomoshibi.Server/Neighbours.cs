/*
 * Makes up the other players from a fixed table whenever they are asked for; nothing about them is
 * stored. A person's place in the table decides id, level, icon, units and last login, so the same
 * id leads to the same person on each call, with only the login time moving along with the clock.
 * All and Find both go through Make, and ArenaOf and Candidate reshape the Friend that it returns.
 */
namespace Tomoshibi.Server;

/// <summary>The other players: there are none, so the company's regulars lend their units, chat and become friends.</summary>
static class Neighbours
{
    /// <summary>
    /// Added to the place in the table: the twelve people have the ids 1000001 to 1000012.
    /// </summary>
    public const long FirstId = 1_000_001;

    /// <summary>
    /// The order matters: moving or inserting an entry gives the people after it other ids, levels
    /// and units.
    /// </summary>
    static readonly (string Name, string Comment)[] s_people =
    [
        ("あさぎ", "朝の見回り担当です。"),
        ("ランタン屋のゲン", "灯りのことなら任せな。"),
        ("しずく", "のんびり旅をしています。"),
        ("宵闇のカイ", "夜の道は静かでいい。"),
        ("こはる", "フレンドさん、いつもありがとう！"),
        ("鐘つきトーマ", "鐘が鳴ったら帰る時間だ。"),
        ("ミナト", "闘技場で会いましょう。"),
        ("月見そば", "育成中。よく食べます。"),
        ("すず", "翠環録集めが好きです。"),
        ("北辻", "雲嶺の門、越えました。"),
        ("ほたる", "小さな灯りでも、遠くまで届く。"),
        ("老兵ヨナス", "若いの、無理はするなよ。"),
    ];

    public static IEnumerable<Friend> All(DateTime now) => s_people.Select((_, index) => Make(index, now));

    public static Friend Find(long id, DateTime now)
    {
        // Checked before the cast, so the index lies within the table.
        Call.Require(id >= FirstId && id < FirstId + s_people.Length, "プレイヤーが見つかりません。");
        return Make((int)(id - FirstId), now);
    }

    /// <summary>
    /// Wins follow from the level alone: level 10 gives 30. A rank that is not found becomes 0.
    /// </summary>
    public static UserArena ArenaOf(Friend person) => new()
    {
        max_arena_user_rank = MstArenaRankList.Of(ArenaRivals.PointsOf(person))?.id ?? 0,
        total_arena_win_count = person.user!.level * 3,
        arena_slots = ArenaRivals.PartyOf(person),
    };

    /// <summary>
    /// The unit lent is the one in the first support slot, which is also the person's leader.
    /// </summary>
    public static SupportCandidate Candidate(Friend person, bool isFriend) => new()
    {
        support_user = new SupportUser
        {
            id = person.user!.id,
            name = person.user.name,
            comment = person.user.comment,
            level = person.user.level,
            logged_in_at = person.user.logged_in_at,
            is_friend = isFriend ? 1 : 0,
            friend_point = MstConstant.Int(
                isFriend ? MstConstantType.QUEST_FRIEND_POINT_FOR_FRIEND : MstConstantType.QUEST_FRIEND_POINT_FOR_OTHER),
            icon_id = person.mst_icon_id,
        },
        support_unit = person.support_slots![0],
    };

    static Friend Make(int index, DateTime now)
    {
        // Levels climb from 10 for the first person to 54 for the twelfth.
        var level = 10 + index * 4;
        var rows = MstUnit.instance.list.Where(row => row.id <= NewPlayer.LastPlayerUnit).ToArray();
        // Each person has a block of ten unit ids and uses five, so they don't collide: index 2
        // gets 21 to 25. The rows shift by one per person and wrap around at the end of the list.
        var slots = Enumerable.Range(0, 5).Select(place => new TeamSupportUnitSlot
        {
            seq = place + 1,
            unit = MakeUnit(index * 10 + place + 1, rows[(index + place) % rows.Length], level),
        }).ToArray();
        return new Friend
        {
            user = new User
            {
                id = FirstId + index,
                name = s_people[index].Name,
                comment = s_people[index].Comment,
                level = level,
                logged_in_at = now.AddHours(-1 - index * 5).ToStamp(),
                selected_usericon = index % 9 + 1,
                leader_unit_id = slots[0].unit!.id,
                leader_unit = slots[0].unit,
            },
            leader_unit = slots[0].unit,
            mst_icon_id = index % 9 + 1,
            support_slots = slots,
        };
    }

    /// <summary>
    /// The level is cut to the row's cap, so a unit may be lower than its owner.
    /// </summary>
    public static Unit MakeUnit(long id, MstUnit.Param row, int level) => new()
    {
        id = id,
        mst_id = row.id,
        job_id = row.jobId1,
        level = Math.Min(level, row.levelCap),
        sphere_panels = [],
        cloths = [],
        sub_weapons = [],
        sub_cloths = [],
        created_at = "2025-04-01 12:00:00",
    };
}
