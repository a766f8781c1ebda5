using System.Diagnostics.CodeAnalysis;

namespace Tomoshibi;

/// <summary>
/// The rules of the sphere board, on which a unit grows cell by cell. A unit's board has a few panels, each with its
/// own cells; the panel for awakening works the same way. The server decides, these rules tell the player beforehand.
/// </summary>
public static class UnitBoardManager
{
    // How the cells before a cell count: not at all, one is enough, or all of them.
    public const int REQUIRE_TYPE_NONE = 0;
    public const int REQUIRE_TYPE_OR = 1;
    public const int REQUIRE_TYPE_AND = 2;

    const int CellsPerRank = 10;

    /// <summary>The cells that share a panel with a cell, itself included.</summary>
    public static List<MstSphereBoard.Param>? GetGroupsFromBoard(int boardId) =>
        MstSphereBoard.instance.Search(boardId) is { } board ? GroupOf(board.groupId) : null;

    /// <summary>The cells before a cell. Cells of other panels don't count.</summary>
    public static List<MstSphereBoard.Param> GetAllRequireBoards(int boardId)
    {
        if (MstSphereBoard.instance.Search(boardId) is not { } board) return [];

        int[] required = [board.requireBoardId1, board.requireBoardId2, board.requireBoardId3];
        return [.. required.Where(id => id > 0).Select(MstSphereBoard.instance.Search)
            .OfType<MstSphereBoard.Param>().Where(row => row.groupId == board.groupId)];
    }

    public static List<MstSphereBoardPanel.Param>? GetSphereBoardPanelMstFromUnit(int mstUnitId) =>
        MstUnit.instance.Search(mstUnitId) is { } unit
            ? MstSphereBoardPanel.instance.list.FindAll(panel => panel.groupId == unit.sphereBoardGroupId)
            : null;

    public static MstSphereBoardPanel.Param? GetSphereBoardPanelMstFromUnit(int mstUnitId, int page) =>
        GetSphereBoardPanelMstFromUnit(mstUnitId)?.Find(panel => panel.panelIndex == page);

    [return: NotNullIfNotNull(nameof(panel))]
    public static List<MstSphereBoard.Param>? GetSphereBoardsFromPanel(MstSphereBoardPanel.Param? panel) =>
        panel is null ? null : GroupOf(panel.rootId);

    /// <param name="index">The cell's place on the panel, from 0.</param>
    public static MstSphereBoard.Param? GetSphereBoardFromPanelIndex(MstSphereBoardPanel.Param? panel, int index) =>
        GetSphereBoardsFromPanel(panel)?.ElementAtOrDefault(index);

    /// <summary>What a cell adds to the unit, a line for each bonus.</summary>
    public static List<string> GetParamUpTexts(MstSphereBoard.Param board, int seriesId)
    {
        var texts = MstUnitText.instance.Search(seriesId);
        (string? Name, int Value)[] bonuses =
        [
            ("ATK", board.addAttack),
            ("与ダメージ量", board.addDamage),
            ("クリティカル発生率", board.addCriticalChance),
            ("クリティカルダメージ", board.addCriticalDamage),
            ("DEF", board.addDefense),
            ("ガード発生率", board.addResistance),
            ("反撃率", board.addCounterChance),
            ("HP", board.addHp),
            ("SPD", board.addAgility),
            ("二回攻撃発生率", board.addDoubleattackChance),
            (texts is null ? null : $"「{texts.weapon1SkillNameA}」Lv", board.addSkillLevelA),
            (texts is null ? null : $"「{texts.weapon1SkillNameB}」Lv", board.addSkillLevelB),
            ("翠環録スロット解放", board.addAccessorySlot),
        ];
        return
        [
            .. bonuses.Where(bonus => bonus is { Name: not null, Value: > 0 }).Select(bonus => $"{bonus.Name} +{bonus.Value}"),
        ];
    }

    /// <summary>The items that a cell takes, the unit's soul pieces last.</summary>
    public static List<BoardMaterialData> GetBoardMaterialList(Unit unit, int boardId)
    {
        if (MstSphereBoard.instance.Search(boardId) is not { } board) return [];

        List<BoardMaterialData> materials = [.. ItemsOf(board).Select(item =>
        {
            var held = ItemManager.GetUserItemToMasterID(item.Id);
            return new BoardMaterialData(held.mst_item_id, item.Amount, held.amount);
        })];
        if (board.requireSoulpiece > 0 && UnitManager.GetSoulpieceFromUnitId(unit.mst_id) is { } piece)
            materials.Add(new(piece.id, board.requireSoulpiece, ItemManager.GetHavingAmount(piece.id)));
        return materials;
    }

    public static bool IsEnoughMaterial(Unit unit, int boardId) =>
        GetBoardMaterialList(unit, boardId).TrueForAll(material => material.Possassion >= material.Use);

    /// <summary>The panel waits for a closer bond.</summary>
    public static bool IsLocked(Unit unit, MstSphereBoardPanel.Param panel) =>
        panel.requireType == SphereBoardPanelRequireType.FavoriteLevel && unit.favorite_level < panel.requireValue;

    /// <summary>All cells of the panel are open.</summary>
    public static bool IsComplete(Unit unit, MstSphereBoardPanel.Param panel) =>
        GetSphereBoardsFromPanel(panel).TrueForAll(board => IsClearBoard(unit, board.id));

    /// <summary>The unit has opened the cell.</summary>
    public static bool IsClearBoard(Unit unit, int boardId) =>
        (unit.sphere_panels ?? []).Any(panel => panel.mst_sphere_board_ids?.Contains(boardId) == true);

    /// <summary>The unit level from which the board can be entered.</summary>
    public static int GetMinLevelForSphereBoard(Unit unit) =>
        MstConstant.Int(MstConstantType.UNIT_SPHERE_BOARD_REQUIRE_LEVEL);

    public static bool IsAbleToEnter(Unit unit) =>
        MstConstant.instance.Search((int)MstConstantType.UNIT_SPHERE_BOARD_REQUIRE_LEVEL) is not null
        && unit.level >= GetMinLevelForSphereBoard(unit);

    /// <summary>The cells of the unit's board, those of the awakening left out.</summary>
    public static int GetMaxSphereBoardsAmount(Unit unit) => NormalBoardsOf(unit).Count();

    public static int GetOpenSphereBoardsAmount(Unit unit) =>
        NormalBoardsOf(unit).Count(board => IsClearBoard(unit, board.id));

    /// <summary>The highest rank: every ten cells opened are one.</summary>
    public static int GetMaxSphereBoardLevel(Unit unit) => GetMaxSphereBoardsAmount(unit) / CellsPerRank;

    /// <summary>Enough of the cells before a cell are open.</summary>
    public static bool GetRequireOpen(Unit unit, MstSphereBoard.Param board)
    {
        var required = GetAllRequireBoards(board.id);
        return required.Count == 0 || board.requireTypeBoards switch
        {
            REQUIRE_TYPE_NONE => true,
            REQUIRE_TYPE_OR => required.Exists(row => IsClearBoard(unit, row.id)),
            REQUIRE_TYPE_AND => required.TrueForAll(row => IsClearBoard(unit, row.id)),
            _ => false,
        };
    }

    /// <summary>The unit has come far enough for the cell, whatever that takes.</summary>
    public static bool IsFarEnough(Unit unit, MstSphereBoard.Param board) =>
        GetRequireOpen(unit, board) && unit.level >= board.requireUnitLevel && unit.favorite_level >= board.requireUnitFavoriteLevel;

    /// <summary>The player can open the cell now. Units without soul pieces have no board to open.</summary>
    public static bool GetOpenable(Unit unit, MstSphereBoard.Param board) =>
        !IsClearBoard(unit, board.id)
        && IsFarEnough(unit, board)
        && ItemsOf(board).All(item => ItemManager.GetHavingAmount(item.Id) >= item.Amount)
        && UnitManager.GetSoulpieceFromUnitId(unit.mst_id) is { } piece
        && ItemManager.GetHavingAmount(piece.id) >= board.requireSoulpiece
        && Player.GetUser()?.zec >= board.requireElec;

    /// <summary>Whether the player may ask for a cell, and what they read about it. Whoever's level is too low may ask, but the server refuses.</summary>
    public static (bool CanAsk, string Message) GetMessage(Unit unit, MstSphereBoard.Param board)
    {
        if (IsClearBoard(unit, board.id)) return (false, "もう解放されています");
        if (!GetRequireOpen(unit, board)) return (false, "手前の力が、まだ眠っています");

        return (IsEnoughMaterial(unit, board.id), Player.GetUser()?.zec >= board.requireElec) switch
        {
            (false, false) => (false, "素材と雲嶺ポイントが足りません"),
            (false, true) => (false, "素材が足りません"),
            (true, false) => (false, "雲嶺ポイントが足りません"),
            _ when unit.level < board.requireUnitLevel => (true, $"Lv. {board.requireUnitLevel}から解放できます"),
            _ when unit.favorite_level < board.requireUnitFavoriteLevel => (true, $"貢献度Lv. {board.requireUnitFavoriteLevel}から解放できます"),
            _ => (true, "この力を解放しますか？"),
        };
    }

    static List<MstSphereBoard.Param> GroupOf(int groupId) =>
        MstSphereBoard.instance.list.FindAll(board => board.groupId == groupId);

    static IEnumerable<MstSphereBoard.Param> NormalBoardsOf(Unit unit) =>
        (GetSphereBoardPanelMstFromUnit(unit.mst_id) ?? [])
        .Where(panel => panel.panelType == SpherePanelType.Normal)
        .SelectMany(panel => GetSphereBoardsFromPanel(panel));

    static IEnumerable<(int Id, int Amount)> ItemsOf(MstSphereBoard.Param board) => new[]
    {
        (board.requireItemId1, board.requireItemAmount1),
        (board.requireItemId2, board.requireItemAmount2),
        (board.requireItemId3, board.requireItemAmount3),
    }.Where(item => item is ( > 0, > 0));
}
