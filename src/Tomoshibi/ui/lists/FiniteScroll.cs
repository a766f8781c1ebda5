namespace Tomoshibi;

/// <summary>A short list whose rows are all in its template.</summary>
public sealed class FiniteScroll : ScrollContent
{
    /// <summary>Room after the last row.</summary>
    public int _CorrectionSize;

    /// <summary>Hides the rows until they are filled.</summary>
    public bool defaultInactive = true;

    /// <summary>Has every row show what belongs to its place.</summary>
    public void CallUpdate()
    {
        var rows = Node.GetAllInChildren<ScrollItem>(includeInactive: true);
        for (var i = 0; i < rows.Count; i++) rows[i].CallUpdate(i);
    }

    protected override void OnStarted()
    {
        var rows = Node.GetAllInChildren<ScrollItem>();
        SetLength(rows.Count * itemScale + _CorrectionSize);
        BecomeContent();
        if (!defaultInactive) return;

        foreach (var row in rows) row.Node.Active = false;
    }
}
