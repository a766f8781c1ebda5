namespace Tomoshibi;

/// <summary>A line that a support character can say.</summary>
public sealed class SupportCharVoiceListItem : ScrollItem
{
    const float Height = 64;

    public Text _Title = null!;
    public Text _VoiceName = null!;
    public Button _PlayButton = null!;
    public Node _SpeakerIcon = null!;

    /// <summary>In the place of the speaker while the line is heard.</summary>
    public Node _SpeakerActive = null!;

    string _SoundName = "";
    string _playing = "";

    public override void CallUpdate(int index)
    {
        m_Index = index;
        var line = index < 0 ? null : MenuGameData.Instance?.SupportCharVoiceList.ElementAtOrDefault(index);
        Node.Active = line is not null;
        if (line is null) return;

        (_Title.Value, _SoundName, _PlayButton.Interactable) = (line.title!, line.fileName!, line.isReleased);
        _VoiceName.Value = line.isReleased ? line.name! : line.releaseText!;
        UpdateSpeakerIcon();
    }

    public void OnButton_SoundPlay()
    {
        var name = _SoundName;
        Node.GetInParents<SupportCharVoiceListDialog>()!._SimplePlayer.Play(name, SimpleSoundPlayer.SoundType.Voice, () =>
        {
            // The row may have been rolled on to another line, which is heard now.
            if (_playing == name) _playing = "";
            if (this.Alive()) UpdateSpeakerIcon();
        });
        _playing = name;
        UpdateSpeakerIcon();
    }

    void UpdateSpeakerIcon()
    {
        var isPlaying = _playing.Length > 0 && _playing == _SoundName;
        (_SpeakerIcon.Active, _SpeakerActive.Active) = (!isPlaying, isPlaying);
    }

    public static UINode Build(float width)
    {
        var (still, speaking) = (Theme.Picture("IconVoice", Theme.Gold).Sized(24, 24), Theme.Picture("IconVoice", Theme.Flame).Sized(32, 32));
        var line = new SupportCharVoiceListItem
        {
            _Title = Theme.Label("", Theme.SmallText, Theme.Brass, Alignment.Left).Sized(120, 30).At(Point.Left, 72),
            _VoiceName = Theme.Label("", alignment: Alignment.Left).Sized(width - 210, 34).At(Point.Left, 192),
            _SpeakerIcon = still.Node,
            _SpeakerActive = speaking.Node,
        };
        var play = Theme.RoundButton(null, line.OnButton_SoundPlay).Sized(48, 48).At(Point.Left, 12).With(still, speaking);
        line._PlayButton = play;
        return new UINode("Voice").Add(line).Sized(width, Height).With(Theme.Frame("PanelInset").Filling(0, 6, 0, 0), play, line._Title, line._VoiceName).UINode;
    }
}
