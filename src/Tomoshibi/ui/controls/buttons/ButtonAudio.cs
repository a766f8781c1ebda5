namespace Tomoshibi;

/// <summary>Lets the button on its node be heard, by the clip beside it.</summary>
public abstract class ButtonAudio<TClip> : Component where TClip : HeldAudioClip
{
    public void OnClick()
    {
        if (Enabled) Node.Get<TClip>()?.Play();
    }

    // Bound for good: who takes over the button's listeners doesn't mean its sound.
    protected override void OnCreated() => Node.Get<Button>()?.Clicked.Bind(OnClick);
}
