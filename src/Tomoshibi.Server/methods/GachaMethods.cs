/*
 * Draws the summons, takes their price and gives the rewards. An ordinary summons is done in one
 * call: Draw checks the button, pays, draws and gives. The first summons takes two: Redraw stores
 * a proposal with a hash on the player, as often as the player likes, and Confirm gives the stored
 * proposal when the hash matches. ChoiceOf finds the button for all of them, and FirstChoiceOf
 * adds the conditions of the first summons.
 */
using System.Security.Cryptography;

namespace Tomoshibi.Server;

/// <summary>The summons. Everything is drawn here; the client only shows it.</summary>
static class GachaMethods
{
    [Method("gacha")]
    static Response List(Call call) => new JsonRpc.GachaRes { gacha_list = Summons.For(call.Player) };

    [Method("gacha/draw")]
    static Response Draw(Call call)
    {
        var (group, button) = ChoiceOf(call);
        var player = call.Player;
        // The button of the first summons is refused here, since it goes through Redraw and
        // Confirm.
        Call.Require(button.id != Summons.TutorialDraw && !Summons.IsUsedUp(player, button), "この召喚は利用できません。");
        Pay(player, button);
        if (group.gacha_type == GachaType.Respect)
            Call.Require(Goods.Fits(player, RewardType.Memoria, 0, button.number_of_times), "翠環録の所持数が上限に達しています。", RefusalCode.NoRoom);
        // Counts uses of the button, not things drawn: a tenfold summons adds 1 here and 10 to the
        // deed below.
        player.draws_today[button.id] = player.draws_today.GetValueOrDefault(button.id) + 1;
        Deeds.Add(player, MissionType.GachaPlay, button.number_of_times);
        var rewards = Give(player, Summons.Draw(group, button.number_of_times), call.Now);
        call.CountPayment();
        return new JsonRpc.GachaDrawRes { gacha_list = Summons.For(player), rewards = rewards };
    }

    /// <summary>Proposes a first set of companions. Nothing is given before the player agrees.</summary>
    [Method("gacha/redraw")]
    static Response Redraw(Call call)
    {
        var (group, button) = FirstChoiceOf(call);
        var player = call.Player;
        // A lookup gives an empty sequence for a type that wasn't drawn, so a draw without cards
        // or without units needs no case of its own.
        var things = Summons.Draw(group, button.number_of_times).ToLookup(thing => thing.Type, thing => thing.Id);
        (player.proposed_cards, player.proposed_units) = ([.. things[RewardType.Memoria]], [.. things[RewardType.Unit]]);
        // Each proposal gets a new hash and replaces the one before, so Confirm can't be used with
        // the hash of an earlier proposal.
        player.proposal_hash = RandomNumberGenerator.GetHexString(32, lowercase: true);
        // Shown as it would turn out: of characters who come twice, one leaves soul pieces.
        var trial = ServerJson.Read<PlayerState>(ServerJson.Write(player));
        // The copy was made after the proposal was stored, so it holds the same cards and units.
        // The goods go to the copy alone, and the player's own state gains nothing yet.
        return new JsonRpc.GachaRedrawRes { temporary_rewards = GiveProposed(trial, call.Now), hash = player.proposal_hash };
    }

    /// <summary>Gives what was last proposed; what the client says it was is not read.</summary>
    [Method("gacha/redraw_confirm")]
    static Response Confirm(Call call)
    {
        var (_, button) = FirstChoiceOf(call);
        var player = call.Player;
        // Without a stored proposal the hash is null, and the call is refused whatever the client
        // sends.
        Call.Require(player.proposal_hash is not null && player.proposal_hash == call.Text("hash", 64), "この召喚は確定できません。");
        Tutorial.TakeProgress(call);
        Deeds.Add(player, MissionType.GachaPlay, button.number_of_times);
        // Has to run before the proposal is emptied, since it reads the cards and units from
        // there. Setting has_first_summons afterwards makes FirstChoiceOf refuse another round.
        var rewards = GiveProposed(player, call.Now);
        (player.proposed_cards, player.proposed_units, player.proposal_hash, player.has_first_summons) = ([], [], null, true);
        return new JsonRpc.GachaRedraw_confirmRes { rewards = rewards };
    }

    [Method("gacha/detail")]
    static Response Detail(Call call)
    {
        var (group, _) = Summons.Find(call.Int("gacha_id")) ?? throw call.Malformed("gacha_id");
        var things = Summons.ChancesOf(group);
        // The chance of a rarity is the sum over its things: two with chances 3 and 2 make 5. The
        // item ids are only positions in this list, counted from 1; target_id names the thing
        // itself.
        return new JsonRpc.GachaDetailRes
        {
            rare = [.. things.GroupBy(thing => thing.Rarity).Select(rarity => new GachaDetailRare { rare = rarity.Key, prob = rarity.Sum(thing => thing.Chance) })],
            item = [.. things.Select((thing, index) => new GachaDetailItem
            {
                id = index + 1,
                target_id = thing.Id,
                type_id = (int)thing.Type,
                name = Goods.NameOf(thing.Type, thing.Id),
                rarity = thing.Rarity,
                rare = thing.Rarity,
                prob = thing.Chance,
            })],
        };
    }

    /// <summary>
    /// Guards both steps of the first summons: it has to be the tutorial's button, and the player
    /// mustn't have confirmed a first summons before.
    /// </summary>
    static (GachaGroup Group, GachaDetail Button) FirstChoiceOf(Call call)
    {
        var choice = ChoiceOf(call);
        Call.Require(choice.Button.id == Summons.TutorialDraw && !call.Player.has_first_summons, "この召喚は利用できません。");
        return choice;
    }

    /// <summary>
    /// The count sent by the client has to equal the button's own, so a single summons can't be
    /// asked for with a count of ten. An unknown id and a wrong count are refused alike.
    /// </summary>
    static (GachaGroup Group, GachaDetail Button) ChoiceOf(Call call) =>
        Summons.Find(call.Int("gacha_id")) is { } choice && choice.Button.number_of_times == call.Int("count") ? choice : throw call.Malformed("gacha_id");

    static void Pay(PlayerState player, GachaDetail button)
    {
        // The button decides both the currency and the amount; the client's call has no say in the
        // price.
        switch (button.use_type)
        {
            case GachaUseType.Vel: Goods.TakeStones(player, button.use_count); break;
            case GachaUseType.Ticket: Goods.TakeItem(player, button.use_item_id, button.use_count); break;
            case GachaUseType.FriendPoint: Goods.TakeGold(player, button.use_count); break; // the client shows this price in gold
            case GachaUseType.ChargeVel: Goods.TakePaidStones(player, button.use_count); break;
        }
    }

    /// <summary>
    /// Shared by Redraw and Confirm, so the preview runs through the same steps and the same order,
    /// cards before units, as the real gift.
    /// </summary>
    static RewardData[] GiveProposed(PlayerState player, DateTime now) =>
        Give(player, [.. player.proposed_cards.Select(id => (RewardType.Memoria, id)), .. player.proposed_units.Select(id => (RewardType.Unit, id))], now);

    /// <summary>
    /// Each thing is given with an amount of 1, so something drawn twice is handed over as two
    /// entries.
    /// </summary>
    static RewardData[] Give(PlayerState player, IEnumerable<(RewardType Type, int Id)> things, DateTime now) =>
        Goods.GiveAll(player, things.Select(thing => (thing.Type, thing.Id, 1)), now);
}
