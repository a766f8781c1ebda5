namespace Tomoshibi.Content.Art;

/// <summary>Everything that comes as an icon: what the tables speak of, and what the game names itself.</summary>
static class IconPictures
{
    public static IEnumerable<IconPicture> All =>
    [
        .. UnitPictures.All,
        .. MemoriaPictures.All,
        .. ItemPictures.All,
        .. SkillPictures.All,
        .. EquipmentPictures.All,
        .. GuidePictures.All,
        .. HelpPictures.All,
        .. MissionPictures.All,
        .. LoginPictures.All,
        .. JourneyPages.Common,
        .. QuestBanners.All,
        .. ExpeditionPictures.All,
        .. WorldPictures.All,
        .. SummonsBanners.All,
    ];
}
