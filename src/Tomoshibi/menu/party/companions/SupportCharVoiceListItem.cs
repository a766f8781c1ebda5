/*
 * Shows one line of the shared voice list, or hides its row when the index has none, and plays
 * through the player of the dialog around it.
 */
namespace Tomoshibi;

/// <summary>A line that a support character can say.</summary>
public sealed class SupportCharVoiceListItem : VoiceRow
{
    protected override SimpleSoundPlayer Player => Node.GetInParents<SupportCharVoiceListDialog>()!._SimplePlayer;

    public override void CallUpdate(int index)
    {
        m_Index = index;
        var line = index < 0 ? null : MenuGameData.Instance?.SupportCharVoiceList.ElementAtOrDefault(index);
        Node.Active = line is not null;
        // A locked line shows how to open it in place of its words.
        if (line is not null) Show(line.title!, line.isReleased ? line.name! : line.releaseText!, line.fileName!, line.isReleased);
    }

    public static UINode Build(float width) => new SupportCharVoiceListItem().Lay(width, width - 210);
}
