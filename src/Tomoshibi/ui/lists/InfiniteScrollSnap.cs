namespace Tomoshibi;

/// <summary>
/// The list under a <see cref="SnapScroll"/>. Three rows lie before the view, for carousels that show their neighbours; at
/// the start of the list these have negative indices.
/// </summary>
public sealed class InfiniteScrollSnap : InfiniteScroll
{
    const int RowsBefore = 3;

    protected override int FirstItem(float scrolled) => (int)MathF.Floor(scrolled) - RowsBefore;
}
