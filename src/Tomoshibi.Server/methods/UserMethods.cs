/*
 * Answers calls about the player's own profile, and looks up another's. It loads everything at the
 * start, refills action or battle points, extends the equipment space, and changes icon, name and
 * comment. Whatever costs something is paid through Goods, with prices and limits read from the
 * master data. The handlers change call.Player directly and return a small answer of their own.
 */
namespace Tomoshibi.Server;

/// <summary>The player's profile.</summary>
static class UserMethods
{
    [Method("user")]
    static Response Load(Call call)
    {
        // Hands over the method that fills in the full state, as a client that loads the player
        // can't build on earlier changes.
        call.Reload = StateDelta.AddPlayer;
        return new JsonRpc.UserRes
        {
            change_name_flag = !call.Player.has_changed_name,
            limited_shop_remaining_time = Stamps.Unset,
        };
    }

    [Method("user/target_user_info")]
    static Response LoadOther(Call call)
    {
        var other = Neighbours.Find(call.Player, call.Long("target_user_id"), call.Now);
        return new JsonRpc.UserTarget_user_infoRes { user = other.user, arena = Neighbours.ArenaOf(other) };
    }

    [Method("user/recovery")]
    static Response Recover(Call call)
    {
        var (player, user) = (call.Player, call.Player.user);
        var isAction = call.Int("type") switch
        {
            (int)UserRecoveryType.AP => true,
            (int)UserRecoveryType.BP => false,
            _ => throw call.Malformed("type"),
        };
        var max = isAction ? user.max_action_point : user.max_battle_point;
        // This switch also takes the payment, and its result is the number of points to give. A
        // wrong type has been refused above, before anything is taken.
        var points = call.Int("use") switch
        {
            1 => TakeTicket(call, isAction ? ItemSubType.Action : ItemSubType.Battle, max),
            2 => TakeStones(player, isAction ? user.action_point_recovery_vel : user.battle_point_recovery_vel, max),
            _ => throw call.Malformed("use"),
        };
        if (isAction) Points.GiveAction(user, points, call.Now);
        else points = Points.GiveBattle(user, points, call.Now);
        // For battle points this tests what GiveBattle returned; for action points, the amount
        // that the ticket or stones stand for.
        Call.Require(points > 0, "これ以上は回復できません。");
        call.CountPayment();
        return new JsonRpc.UserRecoveryRes { user = user, recovery = points };
    }

    [Method("user/change_icon")]
    static Response ChangeIcon(Call call)
    {
        var icon = call.Int("icon_id");
        Call.Require(call.Player.user.usericon_list!.Contains(icon), "このアイコンは持っていません。", RefusalCode.NotOwned);
        call.Player.user.selected_usericon = icon;
        Deeds.Add(call.Player, MissionType.UserIconChange);
        return new JsonRpc.UserChange_iconRes();
    }

    [Method("user/equip_extension")]
    static Response ExtendPossession(Call call)
    {
        var user = call.Player.user;
        // Holds only the bought places, without the default ones. With a default of 100, 40 bought
        // and a step of 10, extended is 50 and space 150; a maximum of exactly 150 still allows
        // it.
        var extended = user.additional_equipment + MstConstant.Int(MstConstantType.EQUIP_SPACE_ADDITIONAL_PER_PURCHASE);
        var space = MstConstant.Int(MstConstantType.EQUIP_SPACE_DEFAULT_SIZE) + extended;
        Call.Require(space <= MstConstant.Int(MstConstantType.EQUIP_SPACE_MAX_SIZE), "これ以上は拡張できません。");
        Goods.TakeStones(call.Player, MstConstant.Int(MstConstantType.CONSUME_VEL_PER_EQUIP_SPACE_ADDITIONAL));
        user.additional_equipment = extended;
        call.CountPayment();
        return new JsonRpc.UserEquip_extensionRes { user = user };
    }

    [Method("change_text/user_name")]
    static Response ChangeName(Call call)
    {
        var player = call.Player;
        var name = PlayerNames.Read(call);
        Tutorial.TakeProgress(call);
        // The first change is free, and so is one that was made already, but whose answer got lost.
        if (player.has_changed_name && name != player.user.name) TakeNameChange(player);
        // Flag and name are written only now, because the test above compares with the old ones.
        player.has_changed_name = true;
        player.user.name = name;
        return new JsonRpc.Change_textUser_nameRes { user = player.user };
    }

    [Method("change_text/user_comment")]
    static Response ChangeComment(Call call)
    {
        call.Player.user.comment = call.Text("comment", 200);
        Deeds.Add(call.Player, MissionType.UserComment);
        return new JsonRpc.Change_textUser_commentRes { user = call.Player.user };
    }

    static void TakeNameChange(PlayerState player)
    {
        var item = MstConstant.Int(MstConstantType.VEL_ITEMID_FOR_USER_NAME_CHANGE);
        var amount = MstConstant.Int(MstConstantType.USE_VEL_FOR_USER_NAME_CHANGE);
        // The master data decides the currency: an item of the Vel kind is paid in stones,
        // anything else from the player's items.
        if (MstItem.instance.Search(item)?.subType == ItemSubType.Vel) Goods.TakeStones(player, amount);
        else Goods.TakeItem(player, item, amount);
    }

    static int TakeTicket(Call call, ItemSubType kind, int max)
    {
        var (item, amount) = (call.Int("mst_id"), call.Int("amount"));
        // One ticket at a time, and of the right kind: a battle ticket can't refill action points.
        Call.Require(amount == 1 && MstItem.instance.Search(item)?.subType == kind, "このアイテムでは回復できません。");
        Goods.TakeItem(call.Player, item, amount);
        // A ticket with a positive param gives that many points; otherwise it gives the full
        // maximum. With a maximum of 120, a param of 50 gives 50 and a param of 0 gives 120.
        return MstItem.instance.Search(item)!.param is > 0 and var points ? points : max;
    }

    /// <summary>
    /// The amount doesn't depend on the price: stones pay for a full maximum.
    /// </summary>
    static int TakeStones(PlayerState player, int price, int max)
    {
        Goods.TakeStones(player, price);
        return max;
    }
}
