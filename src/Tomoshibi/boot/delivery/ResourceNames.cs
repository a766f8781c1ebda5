/*
 * Builds asset names from a fixed prefix and an id or a given name. Nothing is looked up, so a
 * name comes back even for an id that has no asset. IconManager and LoadingBackground pass the
 * results on to the icon cache. Zeros pad an id to a minimum width and never cut it: with six
 * digits, 42 becomes 000042 and 1234567 stays whole. A changed prefix or width no longer matches
 * the content.
 */
namespace Tomoshibi;

/// <summary>
/// Names of the assets in the content bundles. The content is made by the same names; an icon's or clip's bundle has its
/// asset's name in lower case.
/// </summary>
public static class ResourceNames
{
    /// <summary>
    /// These four are complete names and take no id.
    /// </summary>
    public const string EventBannerImage = "EventBanner";
    public const string EventBannerImageFinished = "EventBannerFinish";
    public const string EventBGImage = "EventBG";
    public const string EventShopBGImage = "EventShopBG";

    // Models, maps and motion
    public static string Map(int id) => $"Map{id:000000}";
    /// <summary>
    /// The map's own name with an s behind it: 12 gives Map000012s beside Map000012.
    /// </summary>
    public static string MapScene(int id) => $"Map{id:000000}s";
    /// <summary>
    /// The caller already holds the full asset name, so it passes through unchanged, as in SE and
    /// Voice.
    /// </summary>
    public static string UnitModel(string name) => name;
    public static string UMDB(string hash) => $"UMDB_{hash}";
    public static string AvatarModel(int id) => $"Avatar{id:000000}";
    public static string HeadModel(int id) => $"Head{id:000000}";
    public static string AccessoryModel(int id) => $"Accessory{id:000000}";
    /// <summary>
    /// The prefix is Buckler, like the AvatarType, and not Shield like the method.
    /// </summary>
    public static string ShieldModel(int id) => $"Buckler{id:000000}";

    /// <summary>
    /// Kinds other than the three named here fall back to the avatar prefix: Buckler with 7 gives
    /// Buckler000007, an unlisted kind with 7 gives Avatar000007.
    /// </summary>
    public static string PieceModel(AvatarType kind, int id) => kind switch
    {
        AvatarType.Head => HeadModel(id),
        AvatarType.Accessory => AccessoryModel(id),
        AvatarType.Buckler => ShieldModel(id),
        _ => AvatarModel(id),
    };

    public static string WeaponModel(int modelId) => $"Weapon{modelId:000000}";
    public static string AnimationClip(int id) => $"AnimClip{id:000000}";
    public static string Movie(int id) => $"Movie{id:000000}";
    public static string StageMovie(int id) => $"StageMovie{id:000000}";

    // Sounds
    public static string BGM(int id) => $"BGM{id:000000}";
    public static string SE(string name) => name;
    public static string Voice(string name) => name;

    // Units, by series
    public static string UnitIcon(int seriesId) => $"UnitIcon{seriesId:000000}";
    public static string UnitLargeIcon(int seriesId) => $"UnitLargeIcon{seriesId:000000}";
    public static string UnitFull(int seriesId) => $"UnitFull{seriesId:000000}";
    /// <summary>
    /// Has the same pattern as UnitFull, so a unit id and a series id with the same number lead to
    /// the same asset: 101 gives UnitFull000101 from both.
    /// </summary>
    public static string UnitFullVisual(int id) => $"UnitFull{id:000000}";
    public static string UnitUpperBody(int seriesId) => $"UnitUpperBody{seriesId:000000}";
    public static string UnitShape(int seriesId) => $"UnitShape{seriesId:000000}";
    public static string UnitUpperBodyMat(int seriesId) => $"UnitUpperBodyMat{seriesId:000000}";
    /// <summary>
    /// The prefix is UnitSkill, although the method speaks of an illustration.
    /// </summary>
    public static string UnitIllust(int seriesId) => $"UnitSkill{seriesId:000000}";
    /// <summary>
    /// Wants the series and not the item's id; IconManager passes the soul piece's param here.
    /// </summary>
    public static string SoulPieceIcon(int seriesId) => $"SoulIcon{seriesId:000000}";
    public static string TalkUnitIcon(int seriesId) => $"TalkUnitIcon{seriesId:000000}";
    public static string EnemyIcon(int seriesId) => $"EnemyIcon{seriesId:000000}";

    // Where no piece of equipment is worn
    public const string WeaponIconEmpty = "WeaponIconEmpty";
    public const string AvatarIconEmpty = "AvatarIconEmpty";

    // What the player collects
    public static string ItemIcon(int id) => $"ItemIcon{id:000000}";
    /// <summary>
    /// Takes an item's id as ItemIcon does, but leads to a different picture.
    /// </summary>
    public static string PriceIcon(int itemId) => $"PriceIcon{itemId:000000}";
    public static string SkillIcon(int id) => $"SkillIcon{id:000000}";
    /// <summary>
    /// IconManager passes a weapon's modelId here, and an avatar's avatarId to AvatarIcon, whatever
    /// the parameters are called.
    /// </summary>
    public static string WeaponIcon(int seriesId) => $"WeaponIcon{seriesId:000000}";
    public static string AvatarIcon(int seriesId) => $"AvatarIcon{seriesId:000000}";
    public static string MemoriaIcon(int seriesId) => $"MemoriaIcon{seriesId:000000}";
    public static string MemoriaLargeIcon(int seriesId) => $"MemoriaLargeIcon{seriesId:000000}";
    public static string MemoriaFull(int seriesId) => $"MemoriaFull{seriesId:000000}";
    public static string SupportCharIcon(int imageId) => $"SupportCharIcon{imageId:000000}";
    public static string SupportCharFull(int imageId) => $"SupportCharFull{imageId:000000}";
    /// <summary>
    /// Padded to three digits instead of six, as is ProductIcon: 7 gives PlayerIcon007.
    /// </summary>
    public static string PlayerIcon(int id) => $"PlayerIcon{id:000}";
    public static string ProductIcon(int id) => $"ProductIcon{id:000}";

    // Pictures by name
    public static string CommonImage(string name) => "CommonImg_" + name;
    /// <summary>
    /// LoadingBackground passes names such as LoadingTips_07, which become DLImg_LoadingTips_07.
    /// The login bonus names below spell out the same prefix, so the two must change together.
    /// </summary>
    public static string DLImage(string name) => "DLImg_" + name;
    public static string WorldImage(string name) => "WorldImg_" + name;

    // Quests, expeditions and missions
    public static string QuestBannerIcon(int id, bool isOpen) => $"QuestBannerIcon{(isOpen ? "" : "Close")}{id:000000}";
    public static string QuestBeginnerBannerIcon(int id) => $"QuestBeginnerBannerIcon{id:000000}";
    public static string ExpeditionIcon(int id) => $"ExpeditionIcon{id:000000}";
    public static string ExpeditionFullVisual(int id) => $"ExpeditionFull{id:000000}";
    public static string ExpeditionMaps(int mapId) => $"ExpeditionMap{mapId:000}";
    /// <summary>
    /// The mark stands behind the number: map 5 gives ExpeditionMap005_R.
    /// </summary>
    public static string ExpeditionRareMaps(int mapId) => $"ExpeditionMap{mapId:000}_R";
    public static string PanelMissionIcon(int id) => $"PanelMissionIcon{id:000000}";
    public static string MissionDetailIcon(int imageId) => $"MissionDetailIcon{imageId:000000}";
    /// <summary>
    /// Padded to eight digits, with the prefix EventPanelIcon: 12 gives EventPanelIcon00000012.
    /// </summary>
    public static string EventPanelImage(int imageId) => $"EventPanelIcon{imageId:00000000}";

    // Summons
    public static string SummonsPanelBg(int gachaId) => $"SummonsPanelBg_{gachaId:000}";
    public static string SummonsPanelBanner(int gachaId) => $"SummonsPanelBanner_{gachaId:000}";
    /// <summary>
    /// The two numbers have different widths: gacha 3 with index 1 gives
    /// SummonsPickupBanner_003_01.
    /// </summary>
    public static string SummonsPickupBanner(int gachaId, int index) => $"SummonsPickupBanner_{gachaId:000}_{index:00}";

    // Login bonuses. Only some of a type have pictures of their own; the others' id is 0.
    public static string LoginBonusBG(string bonusType, int id) => $"DLImg_LoginBonusBg{bonusType}{Suffix(id)}";
    /// <summary>
    /// The type goes in as it is: "A" with id 12 ends in TitleA_12, and with id 0 in TitleA.
    /// </summary>
    public static string LoginBonusTitle(string bonusType, int id) => $"DLImg_LoginBonusTitle{bonusType}{Suffix(id)}";
    public static string LoginBonusChara(string bonusType, int id) => $"DLImg_LoginBonusChara{bonusType}{Suffix(id)}";

    /// <summary>
    /// Unlike the other ids this one isn't padded, and a negative id counts as none, just like 0.
    /// </summary>
    static string Suffix(int id) => id > 0 ? $"_{id}" : "";
}
