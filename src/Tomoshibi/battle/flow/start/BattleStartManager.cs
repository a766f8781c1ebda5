/*
 * Turns a stage and a party into a GameInfo and leaves it in StageLoader, where GameController
 * picks it up once the battle scene starts. The quest and the arena take the same path: MakeInfo
 * copies the stage's data, the party is placed, GameInfo builds its entries from that, and
 * HandOver stores the result. Placing has to come before building, because the build reads the
 * unit arrays. DoGameStart then switches scenes and relies on an Init method having run before it.
 */
namespace Tomoshibi;

/// <summary>Makes the set-up of a battle from a party, and goes to the battle scene.</summary>
public static class BattleStartManager
{
    public const string BattleScene = "BattleMode2";

    public const string MovieScene = "test5";

    /// <summary>
    /// A row of MstFormation, which gives the grid places of the party.
    /// </summary>
    const int QuestFormation = 101;

    /// <summary>The number of the party's place for the substitute, who waits beside the field.</summary>
    const int _SubstituteIndex = 5;

    /// <summary>A quest. The first tutorial has neither a party nor a borrowed unit.</summary>
    public static void InitGameStart(UserStage stage, UserParty? team, SupportCandidate? support, int questCode, int difficulty)
    {
        var info = MakeInfo(stage.mst_id, questCode, QuestFormation);
        if (team is not null)
        {
            PlaceParty(info, team, support);
            // A party without a support character leaves supportUnitId at its initial value.
            if (team.support_char_id > 0) info.supportUnitId = team.support_char_id;
        }

        // Reads the unit arrays, the friend and supportUnitId, so it has to follow all of the
        // above.
        info.BuildGameInfo(difficulty);
        if (HomeTutorialController.Instance is { } tutorial)
            (info.tutorialActive, info.tutorialProgress) = (tutorial.TutorialActive, tutorial.TutorialProgress);
        HandOver(info);
    }

    /// <summary>
    /// Throws when nothing has been handed over yet. A map that isn't in the table counts as an
    /// ordinary battle.
    /// </summary>
    public static void DoGameStart()
    {
        var isMovie = MstMap.instance.Search(StageLoader.gameInfo!.mapId)?.mapType == MapType.Movie;
        ScreenFade.Instance!.SwitchScene(isMovie ? MovieScene : BattleScene, userBar: false, useFadeMark: true);
    }

    /// <summary>
    /// The player's arena points choose the formation of the own party only; the opponents' is
    /// fixed in GameInfo. Without MenuGameData the points count as 0, which gives 102.
    /// </summary>
    public static void InitArenaGameStart(int stage_mst_id, UserParty team, TeamSupportUnitSlot?[] enemy_team, int questCode)
    {
        var info = MakeInfo(stage_mst_id, questCode, ArenaFormation(MenuGameData.Instance?.ArenaPoint ?? 0));
        PlaceArenaParty(info, team);
        info.BuildArenaGameInfo(enemy_team);
        HandOver(info);
    }

    public static void DoArenaGameStart() => DoGameStart();

    /// <summary>Somebody stands on the field from the start. The substitute only comes in for others.</summary>
    public static bool CanFight(UserParty team, bool hasGuest) => team.Slots.Index().Any(place =>
        place.Index + 1 != _SubstituteIndex && (place.Index + 1 == team.support_index ? hasGuest : place.Item is { unit_id: not 0 }));

    /// <summary>The column of a place in the formation, from 0; 0 for any other.</summary>
    public static int GetFormationX(MstFormation.Param? mstFormation, int idx) => idx switch
    {
        0 => mstFormation?.pos1X,
        1 => mstFormation?.pos2X,
        2 => mstFormation?.pos3X,
        3 => mstFormation?.pos4X,
        4 => mstFormation?.pos5X,
        5 => mstFormation?.pos6X,
        _ => 0,
    } ?? 0;

    /// <summary>Its row.</summary>
    public static int GetFormationZ(MstFormation.Param? mstFormation, int idx) => idx switch
    {
        0 => mstFormation?.pos1Z,
        1 => mstFormation?.pos2Z,
        2 => mstFormation?.pos3Z,
        3 => mstFormation?.pos4Z,
        4 => mstFormation?.pos5Z,
        5 => mstFormation?.pos6Z,
        _ => 0,
    } ?? 0;

    static GameInfo MakeInfo(int stageId, int questCode, int formationId)
    {
        var stage = MstStage.instance.Search(stageId);
        // The set-up goes on with map 0, so a wrong stage shows up again in the log if BuildMap
        // can't find that map either.
        if (stage is null) Log.Error($"Not Found MstStage Id :{stageId}");
        return new GameInfo
        {
            stageId = stageId,
            mapId = stage?.mapId ?? 0,
            stageEndAt = stage?.endAt,
            questCode = questCode,
            noContinue = stage?.noContinue ?? 0,
            formationId = formationId,
        };
    }

    /// <summary>
    /// The limits are exclusive and tested from the lowest up: 10399 points give 102, 10400 give
    /// 103, and 12000 or more give 101.
    /// </summary>
    static int ArenaFormation(int points) => points switch
    {
        < 10400 => 102,
        < 10800 => 103,
        < 11200 => 104,
        < 11600 => 105,
        < 12000 => 106,
        _ => 101,
    };

    /// <summary>
    /// support_index counts from 1, idx from 0. The guest's place never goes to the player's own
    /// unit: without a guest it stays empty.
    /// </summary>
    static void PlaceParty(GameInfo info, UserParty team, SupportCandidate? support)
    {
        var units = new List<PartyUnit>();
        for (var idx = 0; idx < team.Slots.Length; idx++)
        {
            // The default place is all zeros. GameEntryUnit.isSupporter knows the substitute by
            // posX 0, so a formation's column must not be given here.
            var place = idx + 1 == _SubstituteIndex ? default : PlaceOf(info, idx);
            if (team.support_index != idx + 1) AddUnit(units, team.Slots[idx], place);
            else if (support is not null) SetFriend(info, support, place);
        }

        SetUnits(info, units);
    }

    // Five fight in the arena, without a substitute.
    static void PlaceArenaParty(GameInfo info, UserParty team)
    {
        var units = new List<PartyUnit>();
        // Throws when the party has fewer than five slots. The fifth gets a real place here,
        // unlike in PlaceParty.
        for (var idx = 0; idx < 5; idx++) AddUnit(units, team.Slots[idx], PlaceOf(info, idx));
        SetUnits(info, units);
    }

    /// <summary>
    /// The place's number counts from 1, the formation's from 0. If the formation is missing, X
    /// becomes 0 and the unit would pass for a substitute.
    /// </summary>
    static Place PlaceOf(GameInfo info, int idx)
    {
        var formation = MstFormation.instance.Search(info.formationId);
        return new(idx + 1, GetFormationX(formation, idx), GetFormationZ(formation, idx));
    }

    /// <summary>
    /// Empty slots and units missing from the player's records are left out, so a unit's index in
    /// the list isn't its place. With slots 1 and 3 filled, the list has two units, with Idx 1 and
    /// 3.
    /// </summary>
    static void AddUnit(List<PartyUnit> units, TeamUnitSlot? slot, Place place)
    {
        if (slot is not null && Player.SearchUnit(slot.unit_id) is not null) units.Add(new(slot, place));
    }

    /// <summary>
    /// The friend is kept apart from the unit arrays, because BuildParty makes its entry from
    /// support_unit and not from the player's records.
    /// </summary>
    static void SetFriend(GameInfo info, SupportCandidate support, Place place)
    {
        (info.support_user, info.support_unit) = (support.support_user, support.support_unit);
        info.isBuddy = support.support_user is { is_friend: not 0 };
        (info.friendPosIdx, info.friendPosX, info.friendPosZ) = (place.Idx, place.X, place.Z);
    }

    /// <summary>
    /// Writes parallel arrays: BuildParty reads the same index in each, so they must all come from
    /// the same list in the same order. A memoria that can't be found becomes 0.
    /// </summary>
    static void SetUnits(GameInfo info, List<PartyUnit> units)
    {
        info.units = [.. units.Select(unit => unit.Slot.unit_id)];
        info.memoria1s = [.. units.Select(unit => Player.SearchMemoria(unit.Slot.memoria_id1)?.id ?? 0)];
        info.memoria2s = [.. units.Select(unit => Player.SearchMemoria(unit.Slot.memoria_id2)?.id ?? 0)];
        info.posIdx = [.. units.Select(unit => unit.Place.Idx)];
        info.posXs = [.. units.Select(unit => unit.Place.X)];
        info.posZs = [.. units.Select(unit => unit.Place.Z)];
        // -1 when the first place is empty or a friend's: then nobody leads.
        info.leaderIdx = units.FindIndex(unit => unit.Place.Idx == 1);
    }

    static void HandOver(GameInfo info)
    {
        // NoDebug makes GameController skip its debug step. Clearing gameUnitInfo keeps the saved
        // units of an earlier battle out of this one.
        StageLoader.NoDebug = StageLoader.NoDebugBattleTestTool = true;
        (StageLoader.gameInfo, StageLoader.gameUnitInfo) = (info, null);
    }

    /// <summary>
    /// Idx is 1 for the first place and 0 for the substitute; X and Z are the column and row.
    /// </summary>
    readonly record struct Place(int Idx, int X, int Z);

    readonly record struct PartyUnit(TeamUnitSlot Slot, Place Place);
}
