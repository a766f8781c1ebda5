namespace Tomoshibi;

/// <summary>Short ways to the listeners of a button's click.</summary>
public static class ButtonClickedEventExt
{
    /// <summary>Makes this the only listener that code has added.</summary>
    public static void Set(this Signal clicked, Action action)
    {
        clicked.RemoveAll();
        clicked.Add(action);
    }
}
