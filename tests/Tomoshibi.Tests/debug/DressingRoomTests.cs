/*
 * Checks the bag of equipment that the player has while the dressing room is open, and that it is
 * gone after a change to the test menu. The class has no set-up of its own and relies on its base
 * for the open room.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class DressingRoomTests : OpenDressingRoom
{
    [Fact]
    public void TheTestersBagIsThereForAsLongAsTheRoomIsOpen()
    {
        var bag = Player.equipments!;
        Assert.Equal((MstWeapon.instance.list.Count, MstAvatar.instance.list.Count), (bag.weapons!.Length, bag.cloths!.Length));
        // Union drops repeated ids, so the counts agree only if no id occurs twice, within a list
        // or across both.
        Assert.Equal(bag.weapons.Length + bag.cloths.Length, bag.weapons.Select(static piece => piece.id).Union(bag.cloths.Select(static piece => piece.id)).Count());
        var (worn, coat) = (Assert.Single(bag.weapons, static piece => piece.unit_id > 0), Assert.Single(bag.cloths, static piece => piece.unit_id > 0));
        Assert.Equal(worn.id, Player.SearchUnit(worn.unit_id)!.weapon);
        Assert.Equal([coat.id], Player.SearchUnit(coat.unit_id)!.cloths!);

        Scenes.Load(TestMenu.SceneName);
        Frames.Run(3);
        Assert.All(Player.equipments!.weapons!, static piece => Assert.True(piece.mst_id > 8999999));
        Assert.NotEqual(worn.id, Player.SearchUnit(worn.unit_id)!.weapon);
    }
}
