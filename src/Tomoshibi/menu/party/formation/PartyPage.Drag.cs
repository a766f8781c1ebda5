namespace Tomoshibi;

// A card in the player's hand: the one below it makes room, and takes the empty place when the card is let go.
public abstract partial class PartyPage
{
    FormationUnit? _dragged;
    FormationUnit? _swapped;

    public void OnDragStart(FormationUnit card)
    {
        (_dragged, _swapped) = (card, card);
        card.OnStartDrag();
    }

    public void OnDragEnd(FormationUnit card)
    {
        if (card != _dragged) return;

        LookBelow(card);
        var (from, to) = (card.PositionID, _swapped!.PositionID);
        _swapped.ShowSwapLight(false);
        if (from != to)
        {
            _swapped.GotoPosition(from, HomeOf(from));
            IsEdited = true;
        }

        _dragged = _swapped = null;
        card.OnEndDrag();
        card.GotoPosition(to, HomeOf(to));
        OrderCards();
        UpdateALL();
    }

    protected override void OnFrame()
    {
        if (_dragged is not null) LookBelow(_dragged);
    }

    void LookBelow(FormationUnit dragged)
    {
        var below = _unitList.Find(card => IsOver(card.PositionID, dragged.UINode.AnchoredPosition.X));
        if (below is null || below == _swapped) return;

        MakeRoom(_swapped!, _swapped!.PositionID, isLit: false);
        _swapped = below;
        MakeRoom(below, dragged.PositionID, isLit: true);
    }

    void MakeRoom(FormationUnit card, int position, bool isLit)
    {
        if (card == _dragged) return;

        card.ShowSwapLight(isLit);
        card.SlideTo(HomeOf(position));
    }

    /// <summary>Whether x lies over a card's place. The outermost places have no outer edge.</summary>
    bool IsOver(int position, float x)
    {
        var (home, half) = (HomeOf(position), _FormationUnit[0].UINode.SizeDelta.X / 2);
        return (home == _basePositions.Max() || x <= home + half) && (home == _basePositions.Min() || x >= home - half);
    }

    float HomeOf(int position) => _basePositions[position - 1];
}
