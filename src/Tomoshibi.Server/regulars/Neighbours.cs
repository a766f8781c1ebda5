namespace Tomoshibi.Server;

/// <summary>The other players: there are none, so the company's regulars lend their units, chat and become friends.</summary>
static class Neighbours
{
    public const long FirstId = 1_000_001;

    /// <summary>Of the lent units: the first five have an element each, the last is the lender's favourite.</summary>
    public const int FavoritePlace = 6;

    // Their units' ids lie beyond all that a player can have: the game tells by them whose a unit is.
    const long UnitsOfEach = 10_000;

    static readonly (string Name, string Comment)[] s_people =
    [
        ("あさぎ", "朝の見回り担当です。"),
        ("提灯屋のゲン", "灯りのことなら任せな。"),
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

    /// <param name="player">Who meets them.</param>
    public static IEnumerable<Friend> All(PlayerState player, DateTime now) => s_people.Select((_, index) => Make(player, index, now));

    public static Friend Find(PlayerState player, long id, DateTime now)
    {
        Call.Require(id >= FirstId && id < FirstId + s_people.Length, "団長が見つかりません。");
        return Make(player, (int)(id - FirstId), now);
    }

    public static UserArena ArenaOf(Friend person) => new()
    {
        max_arena_user_rank = MstArenaRankList.Of(ArenaRivals.PointsOf(person))?.id ?? 0,
        total_arena_win_count = person.user!.level * 3,
        arena_slots = ArenaRivals.PartyOf(person),
    };

    /// <param name="place">Of the lent units.</param>
    public static SupportCandidate Candidate(PlayerState player, Friend person, int place)
    {
        var isFriend = Friendships.IsFriend(player, person.user!.id);
        return new()
        {
            support_user = new SupportUser
            {
                id = person.user.id,
                name = person.user.name,
                comment = person.user.comment,
                level = person.user.level,
                logged_in_at = person.user.logged_in_at,
                is_friend = isFriend ? 1 : 0,
                is_offer_denied = player.friend_offers.Contains(person.user.id) ? 1 : 0,
                friend_point = MstConstant.Int(
                    isFriend ? MstConstantType.QUEST_FRIEND_POINT_FOR_FRIEND : MstConstantType.QUEST_FRIEND_POINT_FOR_OTHER),
                icon_id = person.mst_icon_id,
            },
            support_unit = person.support_slots![place - 1],
        };
    }

    /// <summary>Nobody lends somebody who would win alone: only so many levels above the player's own people.</summary>
    public static int LevelFor(PlayerState player, int level, int lead) => Math.Min(level, player.units.Max(unit => unit.level) + lead);

    static Friend Make(PlayerState player, int index, DateTime now)
    {
        var level = 10 + index * 4;
        var lentLevel = LevelFor(player, level, lead: 3 + index);
        // Not all train on the same day.
        lentLevel -= lentLevel % (1 + index % 4);
        var favorite = FormOf(ArenaRivals.LeaderOf(index), lentLevel);
        TeamSupportUnitSlot[] slots =
        [
            .. Enum.GetValues<UnitElementType>().Where(static element => element is > UnitElementType.None and < UnitElementType.Ten)
                .Select(element => Lend((int)element, StrongestOf(element))),
            Lend(FavoritePlace, favorite),
        ];
        return new Friend
        {
            user = new User
            {
                id = FirstId + index,
                name = NameOf(player, index),
                comment = s_people[index].Comment,
                level = level,
                exp = UserManager.GetTargetLevelExp(level) + UserManager.GetNextTableExp(level) * (1 + index * 5 % 11) / 12,
                logged_in_at = LastVisit(index, now).ToStamp(),
                selected_usericon = index % 9 + 1,
                leader_unit_id = slots[^1].unit!.id,
                leader_unit = slots[^1].unit,
            },
            leader_unit = slots[^1].unit,
            mst_icon_id = index % 9 + 1,
            support_slots = slots,
        };

        TeamSupportUnitSlot Lend(int place, MstUnit.Param row) => new() { seq = place, unit = MakeUnit(FirstId + index, place, row, lentLevel) };

        // The regulars lend different characters, as far as there are enough.
        MstUnit.Param StrongestOf(UnitElementType element)
        {
            var series = MstUnit.instance.list.Where(row => row.id <= NewPlayer.LastPlayerUnit && row.battleType == element)
                .Select(static row => row.unitSeriesId).Distinct().ToArray();
            return favorite.battleType == element ? favorite : FormOf(series[index % series.Length], lentLevel);
        }
    }

    // In the chat, the words of a namesake would seem to be the player's own.
    static string NameOf(PlayerState player, int index) =>
        s_people[index].Name == player.user.name ? $"もうひとりの{player.user.name}" : s_people[index].Name;

    /// <summary>Each looks in at their own pace: the keenest every half an hour, others after days.</summary>
    static DateTime LastVisit(int index, DateTime now)
    {
        var pace = TimeSpan.FromMinutes(30 * Math.Pow(1.5, index * 5 % s_people.Length));
        return now.AddTicks(-(now.Ticks % pace.Ticks));
    }

    /// <summary>The first form of a character that can have reached the level.</summary>
    public static MstUnit.Param FormOf(int series, int level)
    {
        var forms = MstUnit.instance.list.FindAll(row => row.unitSeriesId == series);
        return forms.Find(row => row.levelCap >= level) ?? forms[^1];
    }

    /// <param name="place">A number among the owner's units.</param>
    public static Unit MakeUnit(long owner, int place, MstUnit.Param row, int level) => new()
    {
        id = owner * UnitsOfEach + place,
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
