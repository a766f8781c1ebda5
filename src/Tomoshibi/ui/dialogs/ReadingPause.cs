namespace Tomoshibi;

/// <summary>Added to the button below a warning, it keeps the button shut until the warning can have been read.</summary>
public sealed class ReadingPause : Component
{
    const float Seconds = 1;

    protected override void OnStarted() => StartRoutine(Hold(Node.Get<Button>()!));

    static IEnumerator Hold(Button button)
    {
        button.Interactable = false;
        yield return Wait.Seconds(Seconds);
        button.Interactable = true;
    }
}
