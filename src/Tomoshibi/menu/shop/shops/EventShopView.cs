/*
 * Runs the shop page of the current event world. BeginPageIn finds the world, reads its two end
 * times and asks for the offers and the scenery; IsListed then keeps only offers of that world.
 * The scenery arrives through ShowBackground and brings the voice lines, so until then the page
 * has nothing to say. OnFrame counts down to the end of the display time, while OnBackMenu goes by
 * the end of play.
 */
using System.Globalization;
using Tomoshibi.Game.Common;

namespace Tomoshibi;

/// <summary>The stall of the event under way, where the finds of its quests are exchanged.</summary>
public sealed class EventShopView : ShopView
{
    const string BgAsset = "PrefabEventShopBg";

    /// <summary>Where the event's own scenery comes in.</summary>
    public Node _BgRoot = null!;

    public Text _LimitDate = null!;
    public EventShopCurrency _Currency = null!;

    EventShopBg? _EventShopBg;
    int _WorldId;
    DateTime _PlayEndTime;
    DateTime _DispEndTime;
    /// <summary>
    /// No remaining time of zero or more equals -1, so the countdown is written on the first frame.
    /// </summary>
    int _secondsLeft = -1;

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        // IsListed compares offers with this id, so it has to be set before the list is updated.
        _WorldId = StageManager.GetVisibleEventWorldID(Time.LocalNow);
        var world = MstWorld.instance.Search(_WorldId);
        (_PlayEndTime, _DispEndTime) = (Parse(world?.endAt), Parse(world?.displayEndAt));
        _LimitDate.Node.Active = world is not null && !TimeUtil.IsForYears(world.displayEndAt);
        SoundManager.PlayBGM(BGM.SHOP);
        UpdateShopItemList();
        AssetBundleController.LoadAsset<Node>(BgAsset.ToLowerInvariant(), BgAsset, ShowBackground);
    }

    public override void BeginPageOut(WinMoniker thisMoniker, WinMoniker nextMoniker) => PlayVoice(_EventShopBg?.VoicesClose);

    /// <summary>After the event its quests are gone, and only the stall stays open for a while.</summary>
    public override void OnBackMenu()
    {
        // A missing or unreadable end became DateTime.MinValue in Parse, which counts as past and
        // leads home.
        if (Time.LocalNow >= _PlayEndTime) MainMenuController.Instance?.ChangeMenu_HomeMain();
        else MainMenuController.Instance?.ChangeMenu_QuestEvent();
    }

    protected override bool IsListed(MstItemshopList.Param offer) => EventShopCurrency.IsOfEvent(offer, _WorldId);

    protected override void UpdateItemList()
    {
        base.UpdateItemList();
        _Currency.Refresh();
    }

    protected override void PlayPurchaseVoice() => PlayVoice(_EventShopBg?.VoicesPurchase);

    protected override void OnFrame()
    {
        var left = _DispEndTime - Time.LocalNow;
        // OnFrame compares whole seconds, so the text is built again only when the second changes.
        if (_secondsLeft == (int)left.TotalSeconds) return;

        _secondsLeft = (int)left.TotalSeconds;
        // With 90,061 seconds left this gives あと1日 01:01:01; below one day the day part drops out.
        _LimitDate.Value = left < TimeSpan.Zero ? "終了しました"
            : "あと" + (left.Days > 0 ? $"{left.Days}日 " : "") + $"{left.Hours:00}:{left.Minutes:00}:{left.Seconds:00}";
    }

    static DateTime Parse(string? stamp) => DateTime.TryParse(stamp, CultureInfo.InvariantCulture, out var time) ? time : DateTime.MinValue;

    /// <summary>The player may have gone on meanwhile.</summary>
    void ShowBackground(Node? template)
    {
        if (!this.Alive() || template is null) return;

        // The copy goes under _BgRoot, and the welcome is spoken here because its lines belong to
        // the copied scenery.
        _EventShopBg = template.Copy(_BgRoot).Get<EventShopBg>();
        PlayVoice(_EventShopBg?.VoicesOpen);
    }

    void PlayVoice(string[]? lines)
    {
        if (lines is { Length: > 0 }) _VoicePlayer.Play(lines[Random.Shared.Next(lines.Length)], SimpleSoundPlayer.SoundType.Voice, null);
    }

    [Template(MenuPage.Folder + nameof(MenuPage.EventShop))]
    static Node Build()
    {
        var background = new UINode("Background").Add(new Image { Color = Theme.Night }).Filling();
        var page = new EventShopView
        {
            _BgRoot = background.Node,
            _LimitDate = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Right).Sized(300, 40).At(Point.TopRight, -24, -78),
            _Currency = EventShopCurrency.Build().At(Point.BottomLeft, 128, 24),
        };
        return ShopTemplate.Page(page, background, page._LimitDate, page._Currency);
    }
}
