/*
 * Fills one place of the people carousel from the unit master table. Build makes the figure and
 * the text panel once, with empty texts, and CallUpdate fills them for whichever index the list
 * asks for. People gives both the order and the number of places, and CharacterIntroductionView
 * counts the same list.
 */
namespace Tomoshibi;

/// <summary>One person of the company: their figure, name and a few words about them.</summary>
public sealed class CharacterIntroductionItem : ScrollItem
{
    public UnitUpperBodyIcon _Figure = null!;
    public Text _Name = null!;
    public Text _Ruby = null!;
    public Text _Words = null!;

    /// <summary>The first form of everybody who can join.</summary>
    public static IReadOnlyList<MstUnit.Param> People =>
        [.. MstUnit.instance.list.Where(static unit => unit.dictionaryId > 0).DistinctBy(static unit => unit.unitSeriesId)];

    public override void CallUpdate(int index)
    {
        m_Index = index;
        // People filters the table anew on each read and keeps the first row of each series, so
        // the table's order decides who stands at an index. A negative index or one past the end
        // gives null.
        var unit = People.ElementAtOrDefault(index);
        // Set before the early return and in both directions, so an item hidden for an empty index
        // comes back when it is used for a person.
        Node.Active = unit is not null;
        if (unit is null) return;

        _Figure.LoadIcon(unit.id);
        (_Name.Value, _Ruby.Value, _Words.Value) = (UnitManager.GetFullName(unit.id), UnitManager.GetRuby(unit.id), UnitManager.GetFlavorText(unit.id));
    }

    public static UINode Build(float width)
    {
        var picture = IconTemplate.Picture(480, 640).At(Point.Bottom, -250, -20);
        var item = new CharacterIntroductionItem
        {
            _Figure = picture.Node.Add(new UnitUpperBodyIcon { _Icon = picture }),
            _Ruby = Theme.Caption("", Theme.SmallText, Theme.Gold, Alignment.Left).Sized(400, 26).At(Point.TopLeft, 36, -28),
            _Name = Theme.Caption("", Theme.TitleText, alignment: Alignment.Left).Sized(400, 46).At(Point.TopLeft, 36, -54),
            _Words = Theme.Caption("", alignment: Alignment.TopLeft).Filling(36, 24, 36, 124),
        };
        item._Name.Bold = true;
        item._Words.LineSpacing = 1.25f;
        var panel = Theme.Frame("Glass").Sized(504, 330).At(Point.Center, 260, 20)
            .With(item._Ruby, item._Name, Theme.Frame("Line").Sized(432, 6).At(Point.Top, 0, -106), item._Words);
        // The width comes from the carousel, so that one person fills one step of it.
        return new UINode("Person") { Size = new(width, 640), Components = { item }, Children = { picture, panel } };
    }
}
