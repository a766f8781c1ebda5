/*
 * Gives the tests of controls an event system, a canvas and simulated input. Each helper hands its
 * input to Input and then runs one frame, so the controls have reacted by the time it returns.
 * Points are counted from the middle of a screen of 1280 by 720.
 */
namespace Tomoshibi.Engine.Tests;

/// <summary>A screen with a canvas, and hands that touch what is on it. Units and pixels are the same; 0, 0 is the middle.</summary>
public abstract class ControlTest : EngineTest
{
    protected ControlTest()
    {
        Events = new Node("Events").Add<EventSystem>();
        Root = new UINode("Canvas") { Components = { new Canvas() } };
    }

    protected EventSystem Events { get; }

    protected UINode Root { get; }

    protected UINode Box(string name, float x, float y, float width = 100, float height = 100, Node? parent = null)
    {
        var box = new UINode(name) { Components = { new Image() } };
        // Parented first, because the position and size set next are relative to the parent.
        box.SetParent(parent ?? Root);
        (box.AnchoredPosition, box.Size) = (new(x, y), new(width, height));
        return box;
    }

    protected static Vector2 At(float x, float y) => new(640 + x, 360 + y);

    protected static void Press(float x, float y, long finger = Pointer.Mouse)
    {
        Input.PointerDown(At(x, y), finger);
        Step();
    }

    protected static void Drag(float x, float y, long finger = Pointer.Mouse)
    {
        Input.PointerMove(At(x, y), finger);
        Step();
    }

    protected static void Release(float x, float y, long finger = Pointer.Mouse)
    {
        Input.PointerUp(At(x, y), finger);
        Step();
    }

    protected static void Tap(float x, float y)
    {
        Press(x, y);
        Release(x, y);
    }

    protected static void Strike(Key key, KeyModifiers modifiers = KeyModifiers.None)
    {
        Input.KeyDown(key, modifiers);
        // Down and up come before the same frame, so a key must count even if it is already
        // released when the frame runs.
        Input.KeyUp(key);
        Step();
    }
}
