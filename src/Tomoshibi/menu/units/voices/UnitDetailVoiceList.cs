namespace Tomoshibi;

/// <summary>A unit's lines, to be heard. While it is open the music steps back.</summary>
public sealed class UnitDetailVoiceList : Component
{
    public ItemScrollLimited _ScrollLimited = null!;
    public SimpleSoundPlayer _SimplePlayer = null!;

    /// <summary>Stands in the place of lines where there are none.</summary>
    public Node _Empty = null!;

    public void SetList(List<MenuVoiceParam> voices)
    {
        MenuGameData.Instance!.VoiceList = voices;
        _Empty.Active = voices.Count == 0;
        _ScrollLimited.RefreshAll(voices.Count);
    }

    public static UnitDetailVoiceList Build(float width, float height)
    {
        var list = ListTemplate.Vertical(VoiceListItem.Build(width - 24), width, height);
        var empty = Theme.Label("まだ声を聞けません。", color: Theme.FaintInk).Filling();
        var voices = new UnitDetailVoiceList
        {
            _ScrollLimited = list._LimitedController,
            _SimplePlayer = new SimpleSoundPlayer { _IsOnDisableStop = true, _IsOnDestoryStop = true },
            _Empty = empty.Node,
        };
        var page = new UINode("Voices").Add(voices).Sized(width, height).With(list.At(Point.Center), empty);
        page.Node.Add(voices._SimplePlayer);
        page.Node.Add(new QuietMusic());
        return page;
    }
}
