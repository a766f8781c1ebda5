namespace Tomoshibi;

/// <summary>A line that somebody can say, with a button to hear it.</summary>
public abstract class VoiceRow : ScrollItem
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

    /// <summary>The list's, so that one line at a time is heard.</summary>
    protected abstract SimpleSoundPlayer Player { get; }

    public void OnButton_SoundPlay()
    {
        var name = _SoundName;
        Player.Play(name, SimpleSoundPlayer.SoundType.Voice, () =>
        {
            // The row may have been rolled on to another line, which is heard now.
            if (_playing == name) _playing = "";
            if (this.Alive()) UpdateSpeakerIcon();
        });
        _playing = name;
        UpdateSpeakerIcon();
    }

    protected void Show(string title, string name, string sound, bool isReleased)
    {
        (_Title.Value, _VoiceName.Value, _SoundName, _PlayButton.Interactable) = (title, name, sound, isReleased);
        UpdateSpeakerIcon();
    }

    protected UINode Lay(float width, float nameWidth, params Component[] more)
    {
        var (still, speaking) = (Theme.Picture("IconVoice", Theme.Gold).Sized(24, 24), Theme.Picture("IconVoice", Theme.Flame).Sized(28, 28));
        speaking.Node.Add(new TweenScale { From = new(0.85f), To = new(1.15f), Duration = 0.3f, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        (_SpeakerIcon, _SpeakerActive) = (still.Node, speaking.Node);
        _Title = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Left).Sized(120, 30).At(Point.Left, 72);
        _VoiceName = Theme.Label("", alignment: Alignment.Left).Sized(nameWidth, 34).At(Point.Left, 190);
        _PlayButton = Theme.RoundButton(null, OnButton_SoundPlay).Sized(48, 48).At(Point.Left, 12).With(still, speaking);
        return new UINode("Voice").Add(this).Sized(width, Height)
            .With([Theme.Frame("PanelInset").Filling(0, 6, 0, 0), _PlayButton, _Title, _VoiceName, .. more]).UINode;
    }

    void UpdateSpeakerIcon()
    {
        var isPlaying = _playing.Length > 0 && _playing == _SoundName;
        (_SpeakerIcon.Active, _SpeakerActive.Active) = (!isPlaying, isPlaying);
    }
}
