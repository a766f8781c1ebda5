namespace Tomoshibi.Engine;

/// <summary>Finds things on the screen as a player does: by what is written there.</summary>
static class ScreenReader
{
    const float Legible = 0.5f;

    /// <summary>All texts that stand on the screen, the lowest canvas first.</summary>
    public static IEnumerable<string> Texts
    {
        get
        {
            var texts = new List<string>();
            Canvases.Read((text, alpha) =>
            {
                if (alpha >= Legible && text.Value.Length > 0 && PlaceOf(text.UINode) is { } place && IsOnScreen(place)) texts.Add(text.Value);
            });
            return texts;
        }
    }

    /// <summary>The control with that label, or whose node has that name, if a finger could press it now.</summary>
    public static Selectable? FindControl(string label) => EventSystem.Current is { } events
        ? Selectable.Shown.FirstOrDefault(control => control.IsInteractable && IsLabelled(control, label) && events.CanTouch(control.Node))
        : null;

    /// <summary>The middle of a node in pixels from the bottom left.</summary>
    public static Vector2? PlaceOf(UINode node) =>
        node.GetInParents<Canvas>()?.WorldToScreen(node.ToWorld(new(node.Rect.Center, 0)));

    static bool IsLabelled(Selectable control, string label) =>
        control.Node.Name == label || control.Node.GetAllInChildren<Text>().Any(text => text.Value == label);

    static bool IsOnScreen(Vector2 place) => place.X >= 0 && place.Y >= 0 && place.X < Screen.Width && place.Y < Screen.Height;
}
