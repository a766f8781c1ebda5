/*
 * Shows one entry of MenuGameData's VoiceList in a scrolling row, with a padlock and the unlocking
 * condition while the entry is locked. UnitDetailVoiceList.SetList stores that list before it
 * refreshes the rows, since CallUpdate gets only an index.
 */
namespace Tomoshibi;

/// <summary>A line that a unit can say.</summary>
public sealed class VoiceListItem : VoiceRow
{
    /// <summary>Covers a line that is still locked.</summary>
    public Node _NotReleased = null!;

    public Text _ReleaseText = null!;

    /// <summary>
    /// Searched for among the parents at each use, so the row works only beneath a
    /// UnitDetailVoiceList.
    /// </summary>
    protected override SimpleSoundPlayer Player => Node.GetInParents<UnitDetailVoiceList>()!._SimplePlayer;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // A negative index, one past the end or a missing MenuGameData all give null, which hides
        // the row.
        var voice = index < 0 ? null : MenuGameData.Instance?.VoiceList.ElementAtOrDefault(index);
        Node.Active = voice is not null;
        if (voice is null) return;

        Show(voice.m_Title, voice.m_Name, voice.m_FileName, voice.m_Released);
        _NotReleased.Active = !voice.m_Released;
        // Cleared for an open line, because a reused row may still hold the last line's condition.
        _ReleaseText.Value = voice.m_Released ? "" : UnitVoiceList.GetReleaseText(voice.m_VoiceParam);
    }

    public static UINode Build(float width)
    {
        var locked = Theme.Picture("IconLock", Theme.FaintInk).Sized(22, 22).At(Point.Right, -20);
        var reason = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(360, 30).At(Point.Right, -52);
        return new VoiceListItem { _NotReleased = locked.Node, _ReleaseText = reason }.Lay(width, 260, reason, locked);
    }
}
