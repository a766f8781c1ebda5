namespace Tomoshibi;

/// <summary>Beside an <see cref="InfiniteScroll"/>: hears of its rows while they are made.</summary>
public interface IInfiniteScrollSetup
{
    /// <summary>All rows are there.</summary>
    void OnPostSetupItems();

    /// <summary>A row is to show another index.</summary>
    void OnUpdateItem(int itemCount, Node obj);
}
