/*
 * Locks both scroll directions of this node's list while the player is in the tutorial, and gives
 * them back afterwards.
 */
namespace Tomoshibi;

/// <summary>Holds a list at its start while the tutorial points at its first entries.</summary>
public sealed class DisactiveScrollOnTutorial : Component
{
    ScrollView _ScrollRect = null!;
    (bool Horizontal, bool Vertical) _free;
    bool _isHeld;

    protected override void OnStarted() => _ScrollRect = Node.Get<ScrollView>()!;

    protected override void OnFrame()
    {
        if (Player.IsTutorial() != _isHeld) Hold(!_isHeld);
        if (_isHeld && _ScrollRect.Content is { } content) content.AnchoredPosition = Vector2.Zero;
    }

    void Hold(bool isHeld)
    {
        _isHeld = isHeld;
        // Read before the next line clears them, so that a list which scrolled only one way gets
        // just that way back.
        if (isHeld) _free = (_ScrollRect.Horizontal, _ScrollRect.Vertical);
        (_ScrollRect.Horizontal, _ScrollRect.Vertical) = isHeld ? (false, false) : _free;
    }
}
