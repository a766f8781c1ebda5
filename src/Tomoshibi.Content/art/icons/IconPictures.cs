namespace Tomoshibi.Content.Art;

/// <summary>Every icon that the world's tables speak of.</summary>
static class IconPictures
{
    public static IEnumerable<IconPicture> All =>
    [
        .. UnitPictures.All,
        .. MemoriaPictures.All,
        .. ItemPictures.All,
        .. SkillPictures.All,
        .. EquipmentPictures.All,
    ];
}
