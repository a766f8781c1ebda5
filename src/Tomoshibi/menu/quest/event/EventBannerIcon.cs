namespace Tomoshibi;

/// <summary>Says on the home page which event is under way, and leads there. When its quests are over, it leads to the stall.</summary>
public sealed class EventBannerIcon : IconBase
{
    const float Width = 400;
    const float Height = 44;

    bool _IsOpen;

    /// <summary>An event that can be played goes before one that is only announced.</summary>
    public static MstWorld.Param? GetDispEvent(DateTime now)
    {
        var events = StageManager.GetEventList() ?? [];
        return events.Find(row => IsOpenPeriod(row, now)) ?? events.Find(row => IsDispPeriod(row, now));
    }

    public static bool IsOpenPeriod(MstWorld.Param row, DateTime now) => IsWithin(now, row.startAt, row.endAt);

    public static bool IsDispPeriod(MstWorld.Param row, DateTime now) => IsWithin(now, row.displayStartAt, row.displayEndAt);

    public void OnButton_Event()
    {
        if (_IsOpen) MainMenuButton.Instance?.OnButton_MenuEvent();
        else MainMenuButton.Instance?.OnButton_MenuEventShop();
    }

    public override void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;

    protected override void OnCreated() => StartRoutine(Show());

    // The banner stays hidden while the player can't open events yet.
    IEnumerator Show()
    {
        Node.Children[0].Active = false;
        while (FeatureUnlockManager.Instance is not { waitSyncFinish: false }) yield return null;

        var now = Time.LocalNow;
        if (FeatureUnlockManager.Instance.IsLocked(ViewType.QuestEvent) || GetDispEvent(now) is not { } row) yield break;

        Node.Children[0].Active = true;
        _IsOpen = IsOpenPeriod(row, now);
        IconManager.LoadIcon(ResourceNames.DLImage(_IsOpen ? ResourceNames.EventBannerImage : ResourceNames.EventBannerImageFinished), OnLoadIcon);
    }

    // Without a time there is no event.
    static bool IsWithin(DateTime now, string start, string end) =>
        QuestEventView.Parse(start) is var first && first != default && first <= now && now <= QuestEventView.Parse(end);

    public static Component Build()
    {
        var picture = IconTemplate.Picture(Width, Height);
        var banner = new EventBannerIcon { _Icon = picture };
        var button = Theme.TapArea(banner.OnButton_Event, picture.UINode).Sized(Width, Height).With(picture);
        return new UINode("Event").Add(banner).Sized(Width, Height).With(button);
    }
}
