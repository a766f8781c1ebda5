namespace Tomoshibi.Server;

/// <summary>The parties, and the expedition that one of them can be sent on.</summary>
static class TeamMethods
{
    const int Places = 6;

    // One expedition in so many becomes a rare variant of its destination.
    const int RareIsOneIn = 12;

    static readonly string[] s_parties = ["slot_quest1", "slot_quest2", "slot_quest3", "slot_quest4", "slot_quest5", "slot_arena"];

    /// <summary>The game asks for the parties after a login, and whenever the player comes home.</summary>
    [Method("team/info")]
    static Response Info(Call call)
    {
        // Only a login tells the game of a new bonus. It logs in by itself when its session is over, but takes seconds for it: at home
        // they disturb nobody.
        if (LoginBonuses.IsOverlooked(call.Player, call.Now)) throw new ProtocolException(ProtocolNumber.SessionTimeout, "A new day has begun");

        return new JsonRpc.TeamInfoRes { team_list = [.. call.Player.team_data] };
    }

    [Method("team/entry_all")]
    static Response SaveAll(Call call)
    {
        for (var i = 0; i < s_parties.Length; i++)
            if (call.Record<UserParty>(s_parties[i]) is { } party) Save(call.Player, party, (PartyType)(i + 1));
        Tutorial.TakeProgress(call);
        Deeds.Add(call.Player, MissionType.TeamSupportChange);
        return new JsonRpc.TeamEntry_allRes();
    }

    [Method("expedition/start")]
    static Response StartExpedition(Call call)
    {
        var player = call.Player;
        var chosen = MstExpedition.instance.Search(call.Int("mst_expedition_id"));
        var expedition = MstExpedition.instance.Search(chosen?.groupId ?? 0);
        Call.Require(expedition is not null && Expeditions.IsOpen(expedition, call.Now), "この遠征には出発できません。", RefusalCode.ExpeditionOver);
        Call.Require(!Expeditions.IsUnderWay(player.expedition_data), "すでに遠征に出ています。");
        var party = call.Record<UserParty>("team_data") ?? throw call.Malformed("team_data");
        Save(player, party, PartyType.Expedition);
        Call.Require(party.Slots.Any(place => place?.unit_id > 0), "仲間をえらんでください。");
        if (expedition.reqItemId > 0) Goods.TakeItem(player, expedition.reqItemId, expedition.reqItemAmount);
        Deeds.Add(player, MissionType.ExpeditionPlay);

        var rare = Random.Shared.Next(RareIsOneIn) == 0 ? MstExpedition.instance.list.Find(row => row.IsRare && row.groupId == expedition.id) : null;
        player.expedition_data = Expeditions.SetOut((rare ?? expedition).id, call.Now);
        return new JsonRpc.ExpeditionStartRes();
    }

    [Method("expedition/finish")]
    static Response FinishExpedition(Call call)
    {
        var player = call.Player;
        var running = player.expedition_data;
        Call.Require(Expeditions.IsUnderWay(running) && Stamps.Parse(running.limited_at!) <= call.Now, "遠征隊はまだ戻っていません。");
        // An update of the game may have taken the destination away meanwhile. Then they come back with nothing.
        var row = MstExpedition.instance.Search(running.mst_expedition_id);
        if (row is not null) Reward(call, row);

        // The page goes on showing the destination, not its rare variant.
        player.expedition_data = new ExpeditionData
        {
            mst_expedition_id = row?.groupId ?? 0,
            started_at = running.started_at,
            received_at = call.Now.ToStamp(),
            limited_at = running.limited_at,
        };
        return new JsonRpc.ExpeditionFinishRes();
    }

    static void Reward(Call call, MstExpedition.Param row)
    {
        var player = call.Player;
        foreach (var place in player.team_data[(int)PartyType.Expedition - 1].Slots.Where(place => place!.unit_id > 0))
            Growth.Train(player.OwnUnit(place!.unit_id), row.rewardExp);
        call.Results.AddRange(Goods.GiveAll(player,
        [
            (RewardType.Gold, Goods.GoldItem, row.rewardZec),
            (row.exhibitType1, row.exhibitId1, row.exhibitRewardnum1),
            (row.exhibitType2, row.exhibitId2, row.exhibitRewardnum2),
            (row.exhibitType3, row.exhibitId3, row.exhibitRewardnum3),
            (row.exhibitType4, row.exhibitId4, row.exhibitRewardnum4),
        ], call.Now));
    }

    /// <summary>Keeps a party if everything in it belongs to the player and stands in it once.</summary>
    static void Save(PlayerState player, UserParty sent, PartyType type)
    {
        var party = sent.Copy();
        long[] units = [.. party.Slots.Select(place => place!.unit_id).Where(id => id != 0)];
        long[] cards = [.. party.Slots.SelectMany(place => new[] { place!.memoria_id1, place.memoria_id2 }).Where(id => id != 0)];
        var isTwice = units.Distinct().Count() < units.Length || cards.Distinct().Count() < cards.Length;
        Call.Require(!isTwice && party.support_index is >= 0 and <= Places, "編成が正しくありません。");
        foreach (var id in units) player.OwnUnit(id);
        foreach (var id in cards) player.OwnCard(id);
        Call.Require(party.support_char_id == 0 || player.support_chars.Exists(character => character.id == party.support_char_id),
            "この同行の仲間は、旅団にいません。", RefusalCode.NotOwned);

        party.seq = (int)type;
        player.team_data[party.seq - 1] = party;
    }
}
