/*
 * Checks how MenuFormationSupportData fills and changes the six places for lent units. The
 * constructor stores rules and a player first and only then calls Init, which builds the places
 * from that player. The tests set SelectedSlot, and for cards SelectedMemoriaIndex, before they
 * call the callbacks that a picker would call. Written turns the places into text such as
 * "1:11,0", a unit followed by its two cards with 0 for nothing, so that a whole result is
 * compared at once.
 */
namespace Tomoshibi.Tests;

/// <summary>What choosing units and cards does to the places of those who are lent to others.</summary>
public sealed class LentUnitsTests
{
    readonly MenuFormationSupportData _session = new();

    // Units 1 and 2 are of the first element, unit 3 of the third.
    public LentUnitsTests()
    {
        TestRules.Set(
            new() { mst_units = [new() { id = 10, battleType = UnitElementType.Powerful }, new() { id = 30, battleType = UnitElementType.Schemer }] },
            new()
            {
                support_unit =
                [
                    new() { seq = 1, unit = UnitOf(1), memoria1 = new() { id = 11 } },
                    new() { seq = 2, unit = UnitOf(2) }, // doesn't suit the place
                    new() { seq = 6, unit = UnitOf(2), memoria1 = new() { id = 61 }, memoria2 = new() { id = 62 } },
                ],
            });
        _session.Init();
    }

    [Fact]
    public void PlacesAreAlwaysSixAndTakeTheirElementOnly()
    {
        // Unit 2 is stored in places 2 and 6 but stays only in 6, as place 2 is for another
        // element.
        const string Stored = "1:11,0 0:0,0 0:0,0 0:0,0 0:0,0 2:61,62";
        Assert.Equal(Stored, Written());
        // The emptied place comes back with Init, so the change touched the session's own places
        // and not what the player has stored.
        _session.SupportSlots[0].unit = null;
        _session.Init();
        Assert.Equal(Stored, Written());
    }

    /// <summary>
    /// Places 1 and 6 both take units of the first element, and 6 takes the third as well. If the
    /// chosen unit already stands in another place, the two change places along with their cards.
    /// Otherwise whoever was there leaves with the cards, and the newcomer starts without any, as
    /// unit 3 does.
    /// </summary>
    [Theory]
    [InlineData(1, 2, "2:61,62 0:0,0 1:11,0")] // both suit both places
    [InlineData(1, 1, "1:11,0 0:0,0 2:61,62")] // the same again costs nothing
    [InlineData(1, 0, "0:0,0 0:0,0 2:61,62")]
    [InlineData(3, 3, "1:11,0 3:0,0 2:61,62")]
    [InlineData(6, 1, "2:61,62 0:0,0 1:11,0")]
    [InlineData(6, 3, "1:11,0 0:0,0 3:0,0")]
    public void AChosenUnitTakesThePlace(int place, long unit, string expected)
    {
        _session.SelectedSlot = _session.SupportSlots[place - 1];
        _session.CallBackUnitSelect(unit == 0 ? null : UnitOf(unit));
        Assert.Equal(expected, Written(1, 3, 6));
    }

    [Fact]
    public void WhoeverDoesNotSuitTheOtherPlaceLeaves()
    {
        // Unit 3 goes into place 6 first. When unit 1 is then chosen for it, unit 3 would have to
        // move to place 1, which doesn't take its element, so that place ends up empty instead.
        // Unit 1 still brings card 11 along.
        _session.SelectedSlot = _session.SupportSlots[5];
        _session.CallBackUnitSelect(UnitOf(3));
        _session.CallBackUnitSelect(UnitOf(1));
        Assert.Equal("0:0,0 0:0,0 1:11,0", Written(1, 3, 6));
    }

    [Fact]
    public void APlaceForOneElementLeavesTheElementsThatThePlayerChose()
    {
        var request = new MenuUnitSelectData { UnitList = { Filter = UnitFilterType.DefaultALL & ~UnitFilterType.Ten } };
        request.SetListData([], UnitElementType.Powerful);
        Assert.Equal(UnitFilterType.Powerful, request.UnitList.Filter);

        // Two limited places in a row, so that the filter remembered for the player isn't replaced
        // by that of the first place before None brings it back.
        request.SetListData([], UnitElementType.Tricky);
        request.SetListData([], UnitElementType.None);
        Assert.Equal(UnitFilterType.DefaultALL & ~UnitFilterType.Ten, request.UnitList.Filter);
    }

    /// <summary>
    /// The card that was in the chosen place goes to where the new one came from: 62 takes the
    /// place of 11, and 11 becomes the second card of unit 2. When the chosen place was empty, as
    /// with 61, the old place is left empty.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 61, "1:11,61 2:0,62")]
    [InlineData(1, 0, 62, "1:62,0 2:61,11")]
    [InlineData(6, 0, 0, "1:11,0 2:0,62")]
    public void AChosenCardLeavesItsOldPlace(int place, int index, long card, string expected)
    {
        (_session.SelectedSlot, _session.SelectedMemoriaIndex) = (_session.SupportSlots[place - 1], index);
        _session.CallBackMemoriaSelect(card == 0 ? null : new() { id = card });
        Assert.Equal(expected, Written(1, 6));
    }

    static Unit UnitOf(long id) => new() { id = id, mst_id = id == 3 ? 30 : 10 };

    /// <summary>
    /// Without arguments all places are written, otherwise only those whose seq is named, in the
    /// order of the session.
    /// </summary>
    string Written(params int[] places) => string.Join(' ', _session.SupportSlots.Where(slot => places.Length == 0 || places.Contains(slot.seq))
        .Select(static slot => $"{slot.unit?.id ?? 0}:{slot.memoria1?.id ?? 0},{slot.memoria2?.id ?? 0}"));
}
