/*
 * Checks which job, weapon and clothes AvatarChangeMenuView.GetUnitModelData picks for a unit's
 * model. The constructor sets up one unit with a full default outfit and one with nothing, and a
 * bag of pieces to wear over the defaults. What is worn replaces the default in its place, and
 * whatever is missing falls back or stays empty.
 */
namespace Tomoshibi.Tests;

public class UnitModelDataTests
{
    public UnitModelDataTests()
    {
        TestRules.Set(new()
        {
            mst_units = [new() { id = 1, modelId = 10, weaponId1 = 4, jobId1 = 6 }, new() { id = 2 }],
            mst_jobs = [new() { id = 6 }],
            mst_weapons = [new() { id = 4 }, new() { id = 5 }],
            mst_default_avatars = [new() { id = 1, head = 1, upper = 2, downer = 3, accessory1 = 7 }],
            mst_avatars =
            [
                new() { id = 1, avatarType = AvatarType.Head },
                new() { id = 2, avatarType = AvatarType.Upper },
                new() { id = 3, avatarType = AvatarType.Downer },
                new() { id = 4, avatarType = AvatarType.Whole },
                new() { id = 5, avatarType = AvatarType.Accessory },
                new() { id = 6, avatarType = AvatarType.Buckler },
                new() { id = 7, avatarType = AvatarType.Accessory },
            ],
        });
        Player.ReceiveEquipments(new Weapon { id = 50, mst_id = 5 });
        // Bag ids are ten times the master ids: 40 is the whole-body piece, 60 the buckler, 50 and
        // 70 are accessories.
        for (var mst = 4; mst <= 7; mst++) Player.ReceiveEquipments(new Cloth { id = mst * 10, mst_id = mst });
    }

    [Fact]
    public void WhatAUnitWearsTakesThePlaceOfItsDefaultOutfit()
    {
        // The default accessory 7 is not among the expected pieces.
        AssertShows([1, 2, 3], weapon: 4, new() { mst_id = 1 });
        // The whole-body piece 4 takes the place of both upper 2 and downer 3, while head 1 stays.
        // Of the two accessories the first one listed, 50, is shown. The result follows the places
        // on the body, not the order of cloths.
        AssertShows([1, 4, 5, 6], weapon: 5, new() { mst_id = 1, weapon = 50, cloths = [50, 40, 60, 70] });
        // Pieces that are gone count as none.
        AssertShows([1, 2, 3], weapon: 4, new() { mst_id = 1, weapon = 99, cloths = [99] });

        static void AssertShows(int[] pieces, int weapon, Unit unit)
        {
            var model = AvatarChangeMenuView.GetUnitModelData(unit);
            Assert.Equal(pieces, model.nAvatar.Select(piece => piece.id));
            Assert.Equal((10, 6, weapon), (model.nUnit.modelId, model.nJob?.id, model.nWeapon?.id));
        }
    }

    [Fact]
    public void AUnitWithoutJobWeaponOrOutfitIsShownAllTheSame()
    {
        // Unit 2 has no job, weapon or default avatar row, so each part comes back null or empty
        // and nothing throws.
        var model = AvatarChangeMenuView.GetUnitModelData(new() { mst_id = 2 });
        Assert.Equal((null, null, 0), (model.nJob, model.nWeapon, model.nAvatar.Count));
    }
}
