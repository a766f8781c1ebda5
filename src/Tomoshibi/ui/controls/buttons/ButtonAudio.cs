namespace Tomoshibi;

/// <summary>Lets the button on its node be heard, by the clip beside it.</summary>
public abstract class ButtonAudio<TClip> : Component where TClip : HeldAudioClip
{
    public void OnClick()
    {
        if (Enabled) Node.Get<TClip>()?.Play();
    }

    // Bind, not Add: replacing the listeners that code has added must not silence the button.
    protected override void OnCreated() => Node.Get<Button>()?.Clicked.Bind(OnClick);
}
