namespace Tomoshibi.Server;

/// <summary>
/// Everything the server knows of one player, stored as one document. Methods change it freely; what changed is found
/// by comparison and sent along with their answer.
/// </summary>
sealed class PlayerState
{
    public User user = new();
    public UserArena arena = new();
    public PlayerInfo player_info = new();
    public List<Unit> units = [];
    public List<Memorial> memorias = [];
    public List<UserItem> items = [];
    public List<SupportChar> support_chars = [];
    public List<UserNotices> user_notices = [];
    public List<TeamSupportUnitSlot> support_unit = [];
    public List<UserParty> team_data = [];
    public List<Friend> friend_list = [];
    public List<MissionList> mission_list = [];
    public List<UserPresentDefaultData> present_list = [];
    public ExpeditionData expedition_data = NoExpedition;

    /// <summary>The highest id given to anything of this player. New things come last in the client's sorted lists.</summary>
    public int last_id;

    public List<long> friend_offers = [];
    public List<long> friend_applicants = [];

    /// <summary>Whom the player has ever asked: a mission counts each of them once.</summary>
    public HashSet<long> people_asked = [];

    /// <summary>The player's own posts, by channel.</summary>
    public Dictionary<int, List<Chat>> chat_posts = [];

    /// <summary>What the player wrote to single people, by their ids.</summary>
    public Dictionary<long, List<Message>> letters = [];

    /// <summary>When the player first had each unit and card, by master id. The dictionary forgets none.</summary>
    public Dictionary<int, string> known_units = [];
    public Dictionary<int, string> known_cards = [];

    /// <summary>The same of those who fought beside the player or against, and of the cards that lay on the way.</summary>
    public Dictionary<int, string> seen_units = [];
    public Dictionary<int, string> seen_cards = [];

    /// <summary>How often each shop offer was taken, by its id.</summary>
    public Dictionary<int, int> purchases = [];

    /// <summary>The first summons as last proposed, until the player agrees.</summary>
    public int[] proposed_cards = [];
    public int[] proposed_units = [];
    public string? proposal_hash;
    public bool has_first_summons;

    /// <summary>Master ids of the stages won.</summary>
    public List<int> cleared_stages = [];

    public QuestRun? quest;

    /// <summary>Until when a key holds a world open, by the world's master id.</summary>
    public Dictionary<int, string> opened_worlds = [];

    /// <summary>The arena match under way; 0 without one.</summary>
    public int arena_code;

    /// <summary>The client never heard of that match, or of its end.</summary>
    public bool is_match_missed;

    // Of the running season.
    public int arena_point = ArenaSeason.FirstPoints;
    public int arena_matches;
    public int arena_wins;

    // Of the last season that the player fought in.
    public int arena_last_season;
    public int arena_last_point;
    public int arena_last_ranking;

    /// <summary>The client missed an answer: the next one brings everything.</summary>
    public bool is_client_behind;

    /// <summary>What the last answer listed as removed, for a client that missed it.</summary>
    public PlayerCommonRemoveData? last_removals;

    /// <summary>Handed to another device that has not called yet.</summary>
    public bool is_moving;

    /// <summary>When the copy was written that the player was taken back from, until they have heard of it.</summary>
    public string? restored_from;

    public bool has_changed_name;
    public int login_days;
    public DateOnly? login_bonus_day;

    /// <summary>How many days of each login campaign the player has had.</summary>
    public Dictionary<int, int> campaign_days = [];

    /// <summary>The latest game day on which the player called.</summary>
    public DateOnly day;

    /// <summary>Those before it on which the player has called since, as the clock was turned back.</summary>
    public HashSet<DateOnly> earlier_days = [];

    /// <summary>How often the player has entered each world on <see cref="date_of_runs"/>.</summary>
    public Dictionary<int, int> runs_today = [];
    public DateOnly date_of_runs;

    /// <summary>Master ids of the stages won today.</summary>
    public List<int> stages_won_today = [];

    /// <summary>Who has had points today, also if they are no friends any more.</summary>
    public HashSet<long> greeted_today = [];

    /// <summary>How often each summons was drawn today, by its button.</summary>
    public Dictionary<int, int> draws_today = [];

    /// <summary>How often the player has done what missions ask for.</summary>
    public Dictionary<MissionType, int> deeds = [];
    public Dictionary<MissionType, int> deeds_today = [];
    public Dictionary<MissionType, int> deeds_this_week = [];

    /// <summary>How often the reward of each repeating mission was taken, by its master id.</summary>
    public Dictionary<int, int> loops_received = [];

    public static ExpeditionData NoExpedition =>
        new() { started_at = Stamps.Unset, received_at = Stamps.Unset, limited_at = Stamps.Unset };

    public int NextId() => ++last_id;

    /// <summary>One of the player's units; whoever names another's is refused.</summary>
    public Unit OwnUnit(long id)
    {
        var unit = units.Find(unit => unit.id == id);
        Call.Require(unit is not null, "この仲間は、旅団にいません。", RefusalCode.NotOwned);
        return unit;
    }

    /// <summary>The same of cards.</summary>
    public Memorial OwnCard(long id)
    {
        var card = memorias.Find(card => card.id == id);
        Call.Require(card is not null, "この翠環録は持っていません。", RefusalCode.NotOwned);
        return card;
    }

    /// <summary>
    /// Brings up to date what refers to units and cards, since some are new, some have grown and others are gone.
    /// Strangers see the player by the first unit of the first party.
    /// </summary>
    public void Settle()
    {
        foreach (var place in team_data.SelectMany(party => party.Slots))
        {
            if (Find(memorias, place!.memoria_id1) is null) place.memoria_id1 = 0;
            if (Find(memorias, place.memoria_id2) is null) place.memoria_id2 = 0;
        }
        foreach (var lent in support_unit)
        {
            lent.unit = Find(units, lent.unit?.id);
            lent.memoria1 = Find(memorias, lent.memoria1?.id);
            lent.memoria2 = Find(memorias, lent.memoria2?.id);
        }
        foreach (var unit in units) known_units.TryAdd(unit.mst_id, unit.created_at!);
        foreach (var card in memorias) known_cards.TryAdd(card.mst_id, card.created_at!);
        user.leader_unit = Find(units, team_data[0].slot1!.unit_id) ?? units[0];
        user.leader_unit_id = user.leader_unit.id;
    }

    static T? Find<T>(List<T> records, long? id) where T : IdRecord<T>, new() => records.Find(record => record.id == id);
}

/// <summary>A quest under way.</summary>
sealed class QuestRun
{
    public int code;
    public int stage;
    public int difficulty;
    public long[] units = [];
    public int cost;

    /// <summary>Who goes along beside the party; 0 for nobody.</summary>
    public long companion;

    /// <summary>It is one of the runs that its world allows a day.</summary>
    public bool is_counted;

    /// <summary>The client has begun to play it. Until then nothing is lost with it.</summary>
    public bool has_begun;

    /// <summary>The client missed an answer since: perhaps the one that would have let it begin.</summary>
    public bool is_missed;

    /// <summary>The login under which the party last went on after a defeat; null when it never did.</summary>
    public string? continued_at_login;

    /// <summary>What the guest's help brings both sides.</summary>
    public int friend_points;
}
