namespace Tomoshibi;

/// <summary>An entry of a dictionary. Only what the player has had can be read.</summary>
public abstract class DictionaryCell : Component
{
    public Node _Picture = null!;

    /// <summary>Stands in the place of a picture that the player has yet to see.</summary>
    public Node _Undiscovered = null!;

    public Node _New = null!;

    /// <summary>Darkens what the player has only seen.</summary>
    public Node _NotPossession = null!;

    public Node _Completed = null!;
    public Text _Label = null!;

    DictionaryEntry? _entry;

    public void Show(DictionaryEntry? entry, DictionarySort.Type sortType)
    {
        _entry = entry;
        Node.Active = entry is not null;
        if (entry is null) return;

        var isKnown = entry.State != DictionaryState.Undiscovered;
        (_Picture.Active, _Undiscovered.Active) = (isKnown, !isKnown);
        _NotPossession.Active = entry.State == DictionaryState.Seen;
        // Opening an entry takes its mark away. Those that can't be opened would stay new for ever.
        _New.Active = entry.State == DictionaryState.Possessed && IsNew(entry);
        _Completed.Active = isKnown && IsCompleted(entry);
        _Label.Value = sortType switch
        {
            DictionarySort.Type.ID => $"ID:{entry.DictionaryId:0000}",
            DictionarySort.Type.Grade when isKnown => $"{entry.Grade}",
            _ => "",
        };
        if (isKnown) LoadPicture(entry);
    }

    public void OnTap()
    {
        if (_entry is not { State: DictionaryState.Possessed }) return;

        OpenDetails(_entry);
        Node.GetInParents<DictionaryMenu>()?.Refresh();
    }

    protected abstract bool IsNew(DictionaryEntry entry);

    /// <summary>The player has brought one as far as it can go.</summary>
    protected abstract bool IsCompleted(DictionaryEntry entry);

    protected abstract void LoadPicture(DictionaryEntry entry);

    protected abstract void OpenDetails(DictionaryEntry entry);
}
