namespace Tomoshibi;

/// <summary>One summons as the summons page lists it.</summary>
public sealed class GachaGroup : WireRecord
{
    public int group_id;
    public GachaType gacha_type;
    public string? name;
    public string? start_at;
    public string? end_at;
    public string? img_url;
    public string? detail_url;
    public string? rate_url;
    public string? banner_url;
    public int banner_visible;
    public string? discription; // the server's spelling
    public int gauge_max;
    public int gauge_now;
    public PickUp[]? pickup_list;
    public GachaDetail[]? list;
}

/// <summary>A draw button of a summons.</summary>
public sealed class GachaDetail : WireRecord
{
    public int id;
    public GachaUseType use_type;
    public int use_item_id;
    public int use_count; // the price of one press
    public int number_of_times; // how many things one press draws
    public int require_id;
    public int gauge_valid;
    public bool is_draw;
    public SummonsButtonType btn_type;
    public string? btn_text;
    public int remain; // below 0: no count is shown
}

/// <summary>A featured thing of a summons.</summary>
public sealed class PickUp : WireRecord
{
    public GachaItemType type;
    public int mst_id;
}

public enum GachaType { None, Premium, Event, Respect, Tutorial, FreeTimes, FreePeriod, Step }

/// <summary>What a draw costs: any stones, tickets, points, or paid stones only.</summary>
public enum GachaUseType { None, Vel, Ticket, FriendPoint, ChargeVel }

public enum GachaItemType { None, MstItem, MstUnit, MstWeapon, MstAvatar, MstMemoria }

public enum SummonsButtonType { None, OneTime, TenTimes, Limited }
