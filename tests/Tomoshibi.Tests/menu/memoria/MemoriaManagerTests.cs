/*
 * Checks the static card helpers of MemoriaManager against a small set of card rules and one
 * player. The constructor hands both to TestRules.Set, and as xUnit builds the class anew for each
 * test case, every case starts from the same rules and player, even after one that clears the
 * player. Some tests pass loose cards that need only an mst_id, while others look up what the
 * player holds, wears in parties or lends out. The expected numbers follow from the values set in
 * the constructor.
 */
namespace Tomoshibi.Tests;

public class MemoriaManagerTests
{
    // Cards 1 and 2 are stages of series 10; 5 and 6 serve only as material.
    public MemoriaManagerTests() => TestRules.Set(new()
    {
        mst_equipments =
        [
            new()
            {
                id = 1, equipmentSeriesId = 10, name = "朝凪", rarity = 3, grade = 3, levelCap = 20, hpLv1 = 100,
                hpLv40 = 500, evolveAvatarsId = 2,
            },
            new() { id = 2, equipmentSeriesId = 10, rarity = 4, grade = 4, levelCap = 40 },
            new()
            {
                id = 5, equipmentSeriesId = 12, rarity = 3, grade = 5, levelCap = 1,
                equipmentType = EquipmentType.EvolveOnly, attackLv1 = 7, attackLv40 = 9,
            },
            new() { id = 6, equipmentSeriesId = 13, rarity = 3, grade = 6, equipmentType = EquipmentType.StrengthOnly },
            new() { id = 7, equipmentSeriesId = 14, rarity = 2, equipmentType = EquipmentType.EvolveOnly },
        ],
        mst_equipment_level_exps = [.. Enumerable.Range(1, 41)
            .Select(level => new MstEquipmentLevelExp.Param { id = level, level = level, exp = 100 * (level - 1) })],
        mst_constants = [new() { id = 1, value = "100" }],
    }, new()
    {
        users = new() { additional_equipment = 5 },
        memorias =
        [
            new() { id = 11, mst_id = 1 },
            new() { id = 12, mst_id = 6 },
            new() { id = 13, mst_id = 2 },
            new() { id = 14, mst_id = 2 },
        ],
        team_data =
        [
            new() { seq = 1, slot1 = new() { memoria_id1 = 11 } },
            new() { seq = 7, slot6 = new() { unit_id = 30, memoria_id2 = 12 } },
        ],
        support_unit = [new() { seq = 1, unit = new() { id = 31 }, memoria2 = new() { id = 13 } }],
    });

    /// <summary>
    /// Stats run in a straight line from level 1 to the card's own levelCap, although the field for
    /// the upper end is called hpLv40. Card 1 therefore has its full 500 at level 20, and levels 0
    /// and 33 are held to the ends. Card 5 has a cap of 1, so there is no span to divide by and the
    /// level 1 value of 7 counts, not 9. An unknown card gives zeros.
    /// </summary>
    [Theory]
    [InlineData(1, 10, 289, 0)] // 9 * 400 / 19, cut
    [InlineData(1, 0, 100, 0)]
    [InlineData(1, 33, 500, 0)]
    [InlineData(5, 40, 0, 7)] // a card without levels
    [InlineData(99, 10, 0, 0)]
    public void StatsEndAtTheCardsOwnCap(int card, int level, int hp, int attack)
    {
        var memoria = new Memorial { mst_id = card, level = level };

        Assert.Equal((hp, attack), (MemoriaManager.GetTotalHP(memoria), MemoriaManager.GetTotalAttack(memoria)));
    }

    /// <summary>
    /// Level n needs 100 * (n - 1) experience in all, so a card at level 19 with 1850 lacks 50 of
    /// the 1900 for level 20. At the cap -1 is returned in place of a remainder, and an unknown
    /// card gives -1 too. Card 1 at its cap isn't complete because it can still evolve; card 2 has
    /// no further stage.
    /// </summary>
    [Theory]
    [InlineData(1, 19, 1850, 50, 1900, false, false)]
    [InlineData(1, 20, 1900, -1, 1900, true, false)]
    [InlineData(2, 40, 3900, -1, 3900, true, true)]
    [InlineData(99, 40, 0, -1, 0, false, false)]
    public void LevelsEndAtTheCap(int card, int level, int exp, int missing, int capExp, bool atCap, bool complete)
    {
        var memoria = new Memorial { mst_id = card, level = level, exp = exp };

        Assert.Equal((missing, capExp), (MemoriaManager.GetRemainNextLvExp(memoria), MemoriaManager.GetLevelCapExp(memoria)));
        Assert.Equal((atCap, complete), (MemoriaManager.GetLevelCompleted(memoria), MemoriaManager.GetCompleted(memoria)));
        // The table does have a row for level 41, so the null comes from the card's limit and not
        // from a missing row.
        Assert.Null(MemoriaManager.Get_EquipLevelExpParam(memoria, 41));
    }

    /// <summary>
    /// Card 6 keeps its rarity of 3 but gets frame 0, unlike card 5, which is material as well. An
    /// unknown card counts as rarity 1 with frame 0.
    /// </summary>
    [Theory]
    [InlineData(1, 3, 10)]
    [InlineData(2, 4, 13)]
    [InlineData(5, 3, 15)]
    [InlineData(6, 3, 0)]
    [InlineData(99, 1, 0)]
    public void AnIconShowsRarityAndGrade(int card, int rarity, int frame) =>
        Assert.Equal((rarity, frame), (MemoriaManager.GetRarity(card), MemoriaManager.GetRarityGradeIndex(card)));

    /// <summary>
    /// The second number is the id of the held card, the third its kind. Card 1 against id 1 is
    /// refused because both are the same held card; the same kind under id 9 is accepted. Card 5
    /// passes as EvolveOnly of rarity 3, card 7 fails on its rarity of 2, and card 6 fails as
    /// StrengthOnly.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 1, false)] // the card itself
    [InlineData(1, 9, 1, true)]
    [InlineData(1, 9, 5, true)]
    [InlineData(1, 9, 7, false)] // material of another rarity
    [InlineData(1, 9, 6, false)]
    [InlineData(2, 9, 2, false)] // the last stage
    public void ACardEvolvesWithItsLikeOrWithMaterialOfItsRarity(int card, long materialId, int material, bool expected) =>
        Assert.Equal(expected,
            MemoriaManager.IsEvolveMaterial(new() { id = 1, mst_id = card }, new() { id = materialId, mst_id = material }));

    [Fact]
    public void EvolutionKeepsTheCardAndItsLevel()
    {
        // Only the kind moves on, from 1 to 2, and the protection is dropped; id, level and
        // experience stay.
        var after = MemoriaManager.GetEvolvedMemoriaDummy(new() { id = 11, mst_id = 1, level = 7, exp = 650, protect = 1 })!;

        Assert.Equal((11, 2, 7, 650, 0), (after.id, after.mst_id, after.level, after.exp, after.protect));
        Assert.Null(MemoriaManager.GetEvolvedMemoriaDummy(new() { mst_id = 2 }));
        // Card 11 finds nothing among the others: 12 is for strengthening only, and 13 and 14 are
        // already the next stage of its series, which doesn't count as its like.
        Assert.True(MemoriaManager.IsNotExistEvolveMaterial(Player.memorias![0]));
        // The player holds one card of kind 1 and two of kind 2, so a single copy still gives
        // true.
        Assert.Equal((true, false),
            (MemoriaManager.IsLessThanOne(new() { mst_id = 1 }), MemoriaManager.IsLessThanOne(new() { mst_id = 2 })));
    }

    [Fact]
    public void MaterialInAnyPlaceMakesAPartyInvalid()
    {
        // The party with seq 7 is found at index 6 though only two were given, so parties are
        // placed by number. Its material sits in the second card place of the last slot, the one
        // that a search ending too early would miss.
        Assert.Equal((false, true),
            (MemoriaManager.IsEquipInvalidMemoria(Player.TeamData![0]), MemoriaManager.IsEquipInvalidMemoria(Player.TeamData[6])));
        Assert.False(MemoriaManager.IsMaterial(0L));
    }

    [Fact]
    public void WornCardsAreFoundInPartiesAndLentOnesApart()
    {
        // Cards 11 and 12 are worn in parties 1 and 7. Card 13 is only lent out and 14 is nowhere,
        // so neither counts as equipped.
        Assert.Equal([true, true, false, false], Player.memorias!.Select(MemoriaManager.IsEquippedMemoria));
        // Such a card has id 0, the same number that marks an empty place, so a plain comparison
        // of ids would wrongly find it.
        Assert.False(MemoriaManager.IsEquippedMemoria(new())); // a card that is only shown, though places are empty
        Assert.Equal(30, MemoriaManager.GetOrganizedMemoriaSlot(12)!.unit_id);
        Assert.Equal(12, MemoriaManager.GetOrganizedUnitSlot(30)!.memoria_id2);
        Assert.Same(MemoriaManager.GetOrganizedMemoriaSupportSlot(13), MemoriaManager.GetOrganizedSupportUnitSlot(31));
        // Card 11 is worn in a party, and the search among lent units must not find it there.
        Assert.Null(MemoriaManager.GetOrganizedMemoriaSupportSlot(11));
    }

    [Fact]
    public void ThePossessionLimitNeedsAPlayer()
    {
        // 100 from the constant with id 1 plus the player's 5 additional places.
        Assert.Equal(105, MemoriaManager.GetMaxPossession());
        Player.DebugClear();
        Assert.Equal(0, MemoriaManager.GetMaxPossession());
    }
}
