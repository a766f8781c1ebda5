/*
 * Checks how MenuFormationData edits parties. Init takes the player's parties into the session,
 * and the tests change them through the same callbacks that the pickers use or through
 * EquipMemoria directly. SelectedSlot and SelectedMemoriaIndex say where a choice goes and must be
 * set before the callbacks. Results are compared as text such as "30:3,4", a unit with its two
 * cards, for the first three slots of a party.
 */
namespace Tomoshibi.Tests;

/// <summary>What choosing units and cards does to a party.</summary>
public sealed class PartyEditTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly MenuFormationData _session = new();

    public PartyEditTests()
    {
        // Party 1 has a gap in slot 2 to move into. Of the others only number 6 is stored with a
        // place for a guest.
        TestRules.Set(new(), new()
        {
            team_data =
            [
                new() { seq = 1, support_index = 2, slot1 = new() { unit_id = 10, memoria_id1 = 1 }, slot3 = new() { unit_id = 30, memoria_id1 = 3, memoria_id2 = 4 } },
                .. Enumerable.Range(2, 6).Select(static number => new UserParty { seq = number, support_index = number == 6 ? 5 : 0 }),
            ],
        });
        _session.Init(PartyEditType.FormationEdit);
    }

    public void Dispose() => _folders.Dispose();

    /// <summary>
    /// A stored place of 2 is kept, and a 0 becomes 5. Party 6 is the arena's, so its stored 5 is
    /// turned into 0.
    /// </summary>
    [Fact]
    public void EveryPartyButTheArenasKeepsItsPlaceForAGuest() =>
        Assert.Equal([2, 5, 5, 5, 5, 0, 5], _session.TmpAllParty!.Select(static party => party.support_index));

    [Theory]
    // Whoever stands elsewhere changes places, with all cards.
    [InlineData(1, 30, "30:3,4 0:0,0 10:1,0")]
    // Into an empty place one simply moves.
    [InlineData(2, 30, "10:1,0 30:3,4 0:0,0")]
    [InlineData(1, 50, "50:0,0 0:0,0 30:3,4")]
    // Choosing the same unit again costs it nothing.
    [InlineData(3, 30, "10:1,0 0:0,0 30:3,4")]
    [InlineData(3, 0, "10:1,0 0:0,0 0:0,0")]
    public void AChosenUnitTakesThePlace(int position, int unit, string expected)
    {
        _session.SelectedSlot = _session.NowTeamData!.Slots[position - 1];
        _session.CallBackUnitSelect(unit == 0 ? null : new() { id = unit });
        Assert.Equal(expected, Written(_session.NowTeamData));
        // The player's own party still reads as it was stored, since a choice changes only the
        // session.
        Assert.Equal("10:1,0 0:0,0 30:3,4", Written(Player.TeamData![0].Copy()));
    }

    /// <summary>
    /// Cards change places between units and also within one: choosing 3 for the second place of
    /// unit 30 turns "3,4" into "4,3". Taking a card away leaves a gap, and the other card doesn't
    /// move up.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 4, "10:4,0 0:0,0 30:3,1")]
    [InlineData(3, 1, 3, "10:1,0 0:0,0 30:4,3")]
    [InlineData(3, 0, 3, "10:1,0 0:0,0 30:3,4")]
    [InlineData(3, 0, 0, "10:1,0 0:0,0 30:0,4")]
    public void AChosenCardLeavesItsOldPlace(int position, int index, int card, string expected)
    {
        _session.EquipMemoria(_session.NowTeamData!.Slots[position - 1]!, card == 0 ? null : new() { id = card }, index);
        Assert.Equal(expected, Written(_session.NowTeamData));
    }

    [Fact]
    public void ChoosingWhatIsThereChangesNothing()
    {
        // Slot 3 already holds unit 30 with card 4 in its second place, and the party has no
        // companion. None of the three choices may mark the session as edited, or the player would
        // be asked to save nothing.
        _session.SelectedSlot = _session.NowTeamData!.Slots[2];
        _session.SelectedMemoriaIndex = 1;
        _session.CallBackUnitSelect(new() { id = 30 });
        _session.CallBackMemoriaSelect(new() { id = 4 });
        _session.CallBackSupportcharSelect(null);
        Assert.False(_session.IsEdited);

        _session.CallBackSupportcharSelect(new() { id = 7 });
        Assert.True(_session.IsEdited);
    }

    [Fact]
    public void WhoeverIsChosenForAPartyChangesPlacesThereWhateverPartyIsInView()
    {
        // The slot belongs to party 1, and party 2 comes into view before the choice is made. Unit
        // 30 first changes places with unit 10, giving "30:3,4" and "10:1,0". Card 1 is then
        // sought in the slot's own party and changes places with card 3. Searching the party in
        // view would find neither.
        var first = _session.NowTeamData!;
        (_session.SelectedSlot, _session.SelectedMemoriaIndex) = (first.slot1, 0);
        _session.ChangeParty(PartyType.Quest_2);
        _session.CallBackUnitSelect(new() { id = 30 });
        _session.CallBackMemoriaSelect(new() { id = 1 });
        Assert.Equal("30:1,4 0:0,0 10:3,0", Written(first));
        Assert.Equal("0:0,0 0:0,0 0:0,0", Written(_session.NowTeamData!));
    }

    static string Written(UserParty party) =>
        string.Join(' ', party.Slots.Take(3).Select(static slot => $"{slot!.unit_id}:{slot.memoria_id1},{slot.memoria_id2}"));
}
