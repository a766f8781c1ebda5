/*
 * Lets the player choose a piece and up to three materials from one list, then leads through the
 * check to the result. The selector's tab decides what a tap in the list means, and choosing a
 * piece moves on to the materials. The choice lives in the menu's cache and not in the page, so
 * whatever changes it must call UpdateView afterwards. OnButton_Enhance opens the check, its yes
 * runs Callback_Check, and closing the result runs OnButton_SelectClear, which starts over.
 */
using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>Which piece is to be enhanced, and with what. It shows the result, but no server can make it so.</summary>
public sealed class EquipmentEnhanceView : EquipmentListPage
{
    public const string Template = MenuPage.Folder + nameof(EquipmentEnhanceView);

    const float SideWidth = 320;
    const float Inner = SideWidth - 40;
    const float PieceSize = 112;
    const float MaterialSize = 88;

    public EquipmentSelector _Selector = null!;
    public EquipmentIcon _Piece = null!;
    public EquipmentIcon[] _Materials = [];
    public Text _GainExp = null!;
    public Text _NextExp = null!;
    public Text _RequiredElec = null!;
    public Button _EnhanceButton = null!;

    static List<EquipmentCommon> Materials => Cache.SelectedMaterialList;

    static EquipmentCommon Piece => Cache.SelectedEquipment;

    /// <summary>
    /// Worked out anew at each reading. It depends on how many materials there are, not on which.
    /// </summary>
    static int Cost => EquipmentEnhancement.GetCost(Piece, Materials.Count);

    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        base.BeginPageIn(thisMoniker, prevMoniker);
        // The cache outlives the page, so the choice of an earlier visit has to be dropped here.
        OnButton_SelectClear();
    }

    public override void OnButtonSelect(EquipmentIcon icon)
    {
        // On the materials' tab a tap adds or removes a material; on any other it chooses the
        // piece. The icon must hold an item.
        if (_Selector.SelectTab == EquipmentType.StrengthOnly) PickMaterial(icon.Item!);
        else ChoosePiece(icon.Item!);
        UpdateView();
    }

    /// <summary>A material that was locked meanwhile is put back.</summary>
    public override void OnRefresh()
    {
        // CanUse also fails for a material that is no longer found among the player's pieces, so
        // that one goes too.
        Materials.RemoveAll(static material => !CanUse(material));
        UpdateView();
    }

    [Handler]
    public void OnButton_SelectClear()
    {
        // An empty piece stands for no choice, so Piece can be read without a null check;
        // UpdateView tells it by its id.
        Cache.SelectedEquipment = new();
        Materials.Clear();
        _Selector.Clear();
        _Selector.Select(EquipmentType.None);
        UpdateView();
    }

    /// <summary>
    /// Of with 0 experience leaves the piece as it is, and so gives what it lacks now, before the
    /// gain.
    /// </summary>
    public void OnButton_Enhance() => EquipmentEnhanceCheck.Open(
        Cost, EquipmentEnhancement.GetExp(Materials), EquipmentEnhancement.Of(Piece, 0).MissingExp, Node, nameof(Callback_Check));

    [Handler]
    public void Callback_Check()
    {
        // Of builds a new piece and leaves the player's record alone, so Piece can still serve as
        // the state before.
        var result = EquipmentEnhancement.Of(Piece, EquipmentEnhancement.GetExp(Materials));
        EquipmentEnhanceResult.Open(Piece, result.Piece, result.MissingExp, Node, nameof(OnButton_SelectClear));
    }

    // The list may have new entries for the same pieces.
    static bool CanUse(EquipmentCommon material) =>
        (EquipmentManager.ConvertToWeapon(material)?.protect ?? EquipmentManager.ConvertToCloth(material)?.protect) == 0;

    void ChoosePiece(EquipmentCommon piece)
    {
        if (piece.filterType == EquipmentFilterType.Material || piece.level >= EquipmentManager.GetLevelCap(piece))
        {
            NotificationMessage.Open(piece.filterType == EquipmentFilterType.Material ? "素材は強化できません" : "最大レベルです");
            return;
        }

        Cache.SelectedEquipment = piece;
        // The piece may have been picked as a material earlier, and it can't be fused into itself.
        Materials.RemoveAll(material => material.id == piece.id);
        // Opens the materials' tab and hands over the id by which PickMaterial turns this piece
        // away.
        _Selector.Select(EquipmentType.StrengthOnly, piece.id);
    }

    void PickMaterial(EquipmentCommon piece)
    {
        // Removal is tried first, so a second tap takes a material back even when all places are
        // full. Ids are compared because the list may hold new objects for the same pieces.
        if (Materials.RemoveAll(material => material.id == piece.id) > 0 || piece.id == _Selector.SelectItemID) return;

        // A locked piece gets a message; a fourth material is passed over silently.
        if (!CanUse(piece)) NotificationMessage.Open("ロック中の装備は素材にできません");
        else if (Materials.Count < EquipmentEnhancement.MaxMaterials) Materials.Add(piece);
    }

    void UpdateView()
    {
        // The rows number the materials by their place in the list. If the first of three is taken
        // out, the others must change from 2 and 3 to 1 and 2.
        foreach (var row in Node.GetAllInChildren<EquipmentListItem>()) row.SelectMaskEffect();
        var isChosen = Piece.id > 0;
        _Piece.SetItemData(isChosen ? Piece : null);
        if (!isChosen) _Piece._Name!.Value = "装備をえらんでください";
        // Places beyond the last material get null, which empties their icon.
        foreach (var (place, icon) in _Materials.Index()) icon.SetItemData(Materials.ElementAtOrDefault(place));
        _NextExp.Value = isChosen ? $"{EquipmentEnhancement.Of(Piece, 0).MissingExp}" : "-";
        var isReady = isChosen && Materials.Count > 0;
        (_GainExp.Value, _RequiredElec.Value) = isReady ? ($"{EquipmentEnhancement.GetExp(Materials)}", $"{Cost:N0}") : ("-", "-");
        // A cost above the player's points changes only the colour; the button goes by isReady.
        _RequiredElec.Color = isReady && Cost > UserManager.Format_Zec ? Theme.Missing : Theme.Cream;
        _EnhanceButton.Interactable = isReady;
    }

    [Template(Template)]
    static Node Build()
    {
        // The selector comes first, for the places below take its methods as their tap handlers.
        var page = new EquipmentEnhanceView { _Columns = 5, _Selector = EquipmentSelector.Build(Inner).At(Point.Top, 0, -16) };
        page._Piece = EquipmentIconTemplate.Build(PieceSize);
        var piece = Place(page._Piece, PieceSize, page._Selector.OnPieceTab).At(Point.Top, 0, -72);
        page._Piece._Name = Theme.Caption("", Theme.ButtonText).Sized(Inner, 30).At(Point.Top, 0, -188);
        page._Materials = [.. Enumerable.Range(0, EquipmentEnhancement.MaxMaterials).Select(static _ => EquipmentIconTemplate.Build(MaterialSize))];
        // The places stand at -96, 0 and 96. At 88 wide they have 8 between them and fill 2 * 96 +
        // 88 = 280, the inner width.
        var materials = page._Materials.Select((icon, place) => Place(icon, MaterialSize, page._Selector.OnMaterialTab).At(Point.Top, (place - 1) * 96, -226));
        var enhance = Theme.GoButton("強化", page.OnButton_Enhance).Sized(232, 72).At(Point.BottomRight, -24, 24);
        page._EnhanceButton = enhance;
        // EquipmentEnhanceListItem casts its icons to EquipmentEnhanceItemIcon, so row type and
        // icon builder must be changed together.
        return EquipmentListTemplate.Page(page, EquipmentListTemplate.List<EquipmentEnhanceListItem>(page, EquipmentEnhanceItemIcon.Build),
            MemoriaListTemplate.Side(SideWidth, [page._Selector, piece, page._Piece._Name, .. materials,
                Line("次のLvまで", 0, out page._NextExp), Line("獲得経験値", 1, out page._GainExp), Line("必要な雲嶺ポイント", 2, out page._RequiredElec)]),
            MemoriaListTemplate.PutBack(page.OnButton_SelectClear), enhance);
    }

    static Component Place(EquipmentIcon icon, float size, Action tapped) =>
        Theme.Frame("PanelInset").Sized(size, size).With(EquipmentIconTemplate.TapArea(icon, size, tapped));

    /// <summary>
    /// The materials end at -226 - 88 = -314; the lines follow at -332, -372 and -412.
    /// </summary>
    static Component Line(string name, int line, out Text value)
    {
        value = Theme.Caption("", Theme.ButtonText, alignment: Alignment.Right).Filling();
        return new UINode(name).Add(new CanvasGroup()).Sized(Inner, 36).At(Point.Top, 0, -332 - line * 40)
            .With(Theme.Caption(name, Theme.SmallText, Theme.Gold, Alignment.Left).Filling(), value);
    }
}
