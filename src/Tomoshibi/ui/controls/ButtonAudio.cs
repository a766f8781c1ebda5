namespace Tomoshibi;

/// <summary>Lets the button on its node be heard, by the clip beside it.</summary>
public abstract class ButtonAudio<TClip> : Component where TClip : HeldAudioClip
{
    public void OnClick()
    {
        if (Enabled) Node.Get<TClip>()?.Play();
    }

    protected override void OnShown() => Node.Get<Button>()?.Clicked.Add(OnClick);

    protected override void OnHidden() => Node.Get<Button>()?.Clicked.Remove(OnClick);
}
