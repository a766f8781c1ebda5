namespace Tomoshibi;

/// <summary>A line that a unit can say.</summary>
public sealed class VoiceListItem : ScrollItem
{
    const float Height = 64;

    public Text _Title = null!;
    public Text _VoiceName = null!;
    public Button _PlayButton = null!;
    public Node _SpeakerIcon = null!;

    /// <summary>In the place of the speaker while the line is heard.</summary>
    public Node _SpeakerActive = null!;

    /// <summary>Covers a line that is still locked.</summary>
    public Node _NotReleased = null!;

    public Text _ReleaseText = null!;

    string _SoundName = "";
    string _playing = "";

    public override void CallUpdate(int index)
    {
        m_Index = index;
        var voice = index < 0 ? null : MenuGameData.Instance?.VoiceList.ElementAtOrDefault(index);
        Node.Active = voice is not null;
        if (voice is null) return;

        (_Title.Value, _VoiceName.Value, _SoundName) = (voice.m_Title, voice.m_Name, voice.m_FileName);
        (_PlayButton.Interactable, _NotReleased.Active) = (voice.m_Released, !voice.m_Released);
        _ReleaseText.Value = voice.m_Released ? "" : UnitVoiceList.GetReleaseText(voice.m_VoiceParam);
        UpdateSpeakerIcon();
    }

    public void OnButton_SoundPlay()
    {
        var name = _SoundName;
        Node.GetInParents<UnitDetailVoiceList>()!._SimplePlayer.Play(name, SimpleSoundPlayer.SoundType.Voice, () =>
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
        var (still, speaking) = (Theme.Picture("IconVoice", Theme.Gold).Sized(24, 24), Theme.Picture("IconVoice", Theme.Flame).Sized(28, 28));
        speaking.Node.Add(new TweenScale { From = new(0.85f), To = new(1.15f), Duration = 0.3f, Repeat = TweenRepeat.PingPong, PlaysWhenShown = true });
        var voice = new VoiceListItem
        {
            _Title = Theme.Label("", Theme.SmallText, Theme.Brass, Alignment.Left).Sized(120, 30).At(Point.Left, 72),
            _VoiceName = Theme.Label("", alignment: Alignment.Left).Sized(260, 34).At(Point.Left, 188),
            _ReleaseText = Theme.Label("", Theme.SmallText, Theme.FaintInk, Alignment.Right).Sized(360, 30).At(Point.Right, -52),
            _SpeakerIcon = still.Node,
            _SpeakerActive = speaking.Node,
        };
        var locked = Theme.Picture("IconLock", Theme.FaintInk).Sized(22, 22).At(Point.Right, -20);
        voice._NotReleased = locked.Node;
        var play = Theme.RoundButton(null, voice.OnButton_SoundPlay).Sized(48, 48).At(Point.Left, 12).With(still, speaking);
        voice._PlayButton = play;
        return new UINode("Voice").Add(voice).Sized(width, Height).With(
            Theme.Frame("PanelInset").Filling(0, 6, 0, 0), play, voice._Title, voice._VoiceName, voice._ReleaseText, locked).UINode;
    }
}
