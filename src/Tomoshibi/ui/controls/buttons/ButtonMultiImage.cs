using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>A button that tints all graphics on and below its target together.</summary>
public class ButtonMultiImage : ButtonSA
{
    List<Graphic>? m_graphics;

    public List<Graphic> Graphics => m_graphics ??= TargetGraphic.OrNull()?.Node.GetAllInChildren<Graphic>() ?? [];

    /// <summary>The parts below the button changed: they are looked up again at the next tint.</summary>
    public void ResetGraphics() => m_graphics = null;

    public void SetInteractable(bool value)
    {
        Interactable = value;
        if (Node.Get<PressOffset>() is { } effect) effect.Enabled = value;
    }

    protected override void ShowState(SelectableState state, bool instant)
    {
        if (!Node.ActiveInHierarchy) return;
        if (Transition != SelectableTransition.Tint) throw new NotSupportedException($"{this} can only tint its images.");

        var color = Colors.Of(state) * Colors.Multiplier;
        foreach (var graphic in Graphics)
            if (graphic.Alive()) graphic.FadeTint(color, instant ? 0 : Colors.FadeSeconds);
    }
}
