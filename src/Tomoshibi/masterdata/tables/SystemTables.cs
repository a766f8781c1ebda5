using System.Globalization;

namespace Tomoshibi;

/// <summary>Tunable numbers of the client, by <see cref="MstConstantType"/>.</summary>
public sealed class MstConstant : MasterTable<MstConstant, MstConstant.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string name = "";
        public string memo = "";
        public string value = ""; // always text; readers convert it
        public int protection;
    }

    /// <summary>The constant as a whole number; 0 when the table has none.</summary>
    public static int Int(MstConstantType constant) =>
        int.TryParse(TextOf(constant), CultureInfo.InvariantCulture, out var value) ? value : 0;

    /// <summary>The constant as a decimal number; 0 when the table has none.</summary>
    public static float Float(MstConstantType constant) =>
        float.TryParse(TextOf(constant), CultureInfo.InvariantCulture, out var value) ? value : 0;

    static string? TextOf(MstConstantType constant) => instance.Search((int)constant)?.value;
}

/// <summary>Numbers of the tunable constants: the ids of <see cref="MstConstant"/>.</summary>
public enum MstConstantType
{
    EQUIP_SPACE_DEFAULT_SIZE = 1, EQUIP_SPACE_MAX_SIZE, EQUIP_SPACE_ADDITIONAL_PER_PURCHASE,
    CONSUME_VEL_PER_EQUIP_SPACE_ADDITIONAL = 4, TAKEOVER_CODE_LENGTH, TAKEOVER_PASS_LENGTH_MIN,
    TAKEOVER_PASS_LENGTH_MAX = 7, FUSION_EQUIPMENT_TAX, FUSION_UNIT_EXP_PER_QUARTZ,
    FUSION_UNIT_MATCH_QUARTZ_EXP_MAGNIFICATION = 10, EVOLVE_EQUIPMENT_TAX, QUEST_EXP_OFFSETS,
    QUEST_FRIENDSHIPEXP_OFFSETS = 13, SPHERE_BOARDS_USEGOLDCOIN_GRADEBYRATE,
    SPHERE_BOARDS_USEElEC_GRADEBYRATE = 15, SPHERE_BOARDS_USESEED_GRADEBYRATE, USE_VEL_FOR_USER_NAME_CHANGE,
    VEL_ITEMID_FOR_USER_NAME_CHANGE = 18, QUEST_FRIEND_POINT_FOR_FRIEND, QUEST_FRIEND_POINT_FOR_OTHER,
    GET_FRIEND_POINT_FOR_QUEST_WITH_OTHER_TO_ME = 21, GET_FRIEND_POINT_FOR_QUEST_WITH_OTHER_TO_YOU,
    GET_FRIEND_POINT_FOR_GREETING_TO_ME = 23, GET_FRIEND_POINT_FOR_GREETING_TO_YOU,
    UNIT_ENHANCE_QUARTZ_COST_SMALL = 25, UNIT_ENHANCE_QUARTZ_COST_MIDDLE, UNIT_ENHANCE_QUARTZ_COST_LARGE,
    UNIT_ENHANCE_COEFFICIENT_COST = 28, DUMMY_WORLD_ID, UNIT_SPHERE_BOARD_REQUIRE_LEVEL, URL_TERM_OF_SERVICE,
    CONSUME_VEL_PER_BATTLE_CONTINUE = 32, FUSION_EQUIPMENT_SAME_EXP, FUSION_EQUIPMENT_COEFFICIENT_EXP,
    BATTLE_RATECOOLTIME_A_ATTACK_PER_ATTACK = 35, BATTLE_RATECOOLTIME_A_ATTACK_PER_TARGET,
    BATTLE_RATECOOLTIME_A_ATTACK_PER_HIT = 37, BATTLE_RATECOOLTIME_A_DAMAGE_PER_ATTACK,
    BATTLE_RATECOOLTIME_A_DAMAGE_PER_HIT = 39, DISTRIBUTION_DEFAULT_ZEC, DISTRIBUTION_DEFAULT_FREE_VEL,
    BATTLE_ARENA_TIMELIMIT = 42, PERIODIC_CONNECTION_INTERVAL, LIMITED_TIME_PRESENT_ITEM_ID,
    LIMITED_TIME_PRESENT_ITEM_AMOUNT = 45, RELEASE_NOTIFMESSAGE_IN_TUTORIAL,
    BATTLE_TUTORIAL_STANDARD_MESSAGE_ID = 47, EXPEDITION_TIME_MAX, FIRST_QUEST_STAGE, FIRST_QUEST_WORLD,
}

/// <summary>Texts of error codes that have no row in <see cref="MstMessage"/>.</summary>
public sealed class MstErrorWord : MasterTable<MstErrorWord, MstErrorWord.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string word = "";
        public int retry;
    }
}

/// <summary>Addresses of the news, help, contact and policy pages.</summary>
public sealed class MstUrl : MasterTable<MstUrl, MstUrl.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public UrlType urlType;
        public ViewType viewType; // the screen whose help button opens it
        public int groupId;
        public int sortId;
        public string title = "";
        public string url = ""; // for MailTo a mail address
        public string imageId = "";
        public bool isActive;
        public string startAt = ""; // empty or "0000-00-00 00:00:00" for none, as all dates
        public string endAt = "";
    }
}

public enum UrlType
{
    None = 0, News, Faq, Help, Contact, MailTo, Copyright, TermsOfService, PrivacyPolicy,
    CommercialTransactions = 9, PaymentServicesAct, BeginnersGuide,
}

/// <summary>Screen that a link, a lock or a banner belongs to.</summary>
public enum ViewType
{
    None = 0, WebView, UrlScheme, HomeMain, QuestMain, QuestExercisesMain, QuestQuietTalkMain, ArenaMain,
    UnitList = 8, FormationParty, FormationSupport, MemoriaList, MemoriaEnhanceBaseSelect,
    MemoriaEvolutionBaseSelect = 13, ExpeditionMain, SummonsMain, OtherMain, ItemListMain, FriendMain,
    DictionaryUnitMain = 19, DictionaryMemoriaMain, ShopMain, MyProfileDialog, MissionListDialog,
    GiftBoxListDialog = 24, BeginnersGuideDialog, Tutorial, Title, ArenaFormationParty, SupportSelect,
    EventShop = 30, MemoriaMain, QuestStoryMain, QuestEvent, FormationMain, OptionMain, CharacterIntroduction,
    History = 37, ArenaRewardInfoDialog, PanelMissionListDialog, EventPanel,
}

/// <summary>Dialog presets.</summary>
public sealed class MstDialogSetting : MasterTable<MstDialogSetting, MstDialogSetting.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public string title = "";
        public string message = "";
        public string buttonTextYes = "";
        public string buttonTextNo = "";
        public string buttonTextCenter = "";
        public int buttonColorYes;
        public int buttonColorNo;
        public int buttonColorCenter;
        public string memo = "";
    }
}
