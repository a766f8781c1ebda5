namespace Tomoshibi;

/// <summary>The threads from a cell to those that have to be opened before it.</summary>
public sealed class SphereBoardRoot : SphereBoardBase
{
    public UINode[] _Roots = [];

    /// <summary>Light on a thread whose other end is open.</summary>
    public Node[] _Opened = [];

    /// <summary>Runs along a lit thread to a cell that is still closed.</summary>
    public TweenPosition[] _Glitters = [];

    public override void Refresh(Unit unit, SphereBoardList list)
    {
        var required = UnitBoardManager.GetAllRequireBoards(Board!.id);
        for (var i = 0; i < _Roots.Length; i++)
        {
            var before = i < required.Count ? Array.Find(list._Objects, item => item.Board == required[i]) : null;
            _Roots[i].Active = before is not null;
            if (before is null) continue;

            Span(_Roots[i], before.UINode.AnchoredPosition - UINode.AnchoredPosition);
            _Opened[i].Active = before.IsOpened;
            _Glitters[i].Node.Active = before.IsOpened && !IsOpened;
            (_Glitters[i].From, _Glitters[i].To) = (new(_Roots[i].Size.X / 2, 0, 0), new(-_Roots[i].Size.X / 2, 0, 0));
        }
    }

    static void Span(UINode thread, Vector2 way)
    {
        thread.AnchoredPosition = way / 2;
        thread.SizeDelta = thread.SizeDelta with { X = way.Length() };
        thread.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }
}
