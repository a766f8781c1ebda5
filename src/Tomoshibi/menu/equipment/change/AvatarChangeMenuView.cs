using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>
/// Dresses a unit in the player's weapons and clothes. Only the developers' tools open it: players have no equipment, and what
/// is decided here lasts as long as the page.
/// </summary>
public sealed partial class AvatarChangeMenuView : SubPageContent
{
    public const string Template = MenuPage.Folder + nameof(AvatarChangeMenuView);

    static readonly (EquipmentPosition Position, string Name)[] s_places =
    [
        (EquipmentPosition.Weapon, "武器"), (EquipmentPosition.Head, "頭"), (EquipmentPosition.Whole, "体"),
        (EquipmentPosition.AccessoryLeft, "アクセ1"), (EquipmentPosition.AccessoryRight, "アクセ2"),
        (EquipmentPosition.SubWeapon1, "サブ武器1"), (EquipmentPosition.SubWeapon2, "サブ武器2"),
        (EquipmentPosition.SubCloth1, "サブ装備1"), (EquipmentPosition.SubCloth2, "サブ装備2"),
    ];

    public FigurePicture _Figure = null!;
    public Text _UnitName = null!;
    public Text _Stats = null!;
    public EquipmentPlace[] _Places = [];
    public ItemScrollLimited _ItemScrollLimited = null!;
    public Text _Comparison = null!;

    Unit _unit = null!;
    MstUnit.Param _row = null!;
    TriedOutfit _decided = null!;
    TriedOutfit _tried = null!;

    /// <summary>The place whose pieces are listed.</summary>
    public EquipmentPosition SelectEquipmentType { get; private set; } = EquipmentPosition.Weapon;

    /// <summary>The pieces for that place. The first entry of the list takes off what is worn.</summary>
    public EquipmentCommon[] Candidates { get; private set; } = [];

    /// <summary>Begins with what the chosen unit wears.</summary>
    public override void BeginPageIn(WinMoniker thisMoniker, WinMoniker prevMoniker)
    {
        _unit = MenuGameData.Instance!.GetSelectedUnit();
        _row = MstUnit.instance.Search(_unit.mst_id)!;
        _UnitName.Value = _row.name ?? "";
        _decided = TriedOutfit.Of(_unit);
        OnButtonCancel();
        Open(SelectEquipmentType);
    }

    /// <summary>Lists what can be worn at a place.</summary>
    public void Open(EquipmentPosition position)
    {
        SelectEquipmentType = position;
        Candidates = TriedOutfit.CandidatesFor(position, _row);
        foreach (var place in _Places) place._Selected.Active = place._Position == position;
        _ItemScrollLimited.RefreshAll((Candidates.Length + EquipmentRow.ItemOneLineMax) / EquipmentRow.ItemOneLineMax);
        _ItemScrollLimited.ScrollReset();
        Compare();
    }

    /// <param name="id">0 takes off what is worn there.</param>
    public void TryOn(long id)
    {
        _tried.Put(SelectEquipmentType, id);
        ShowTried();
    }

    public void OnButtonDecide()
    {
        _decided = _tried.Copy();
        Compare();
    }

    public void OnButtonCancel()
    {
        _tried = _decided.Copy();
        ShowTried();
    }

    public void OnButtonAutoEquip()
    {
        _tried.PutBest(_row);
        OnButtonDecide();
        ShowTried();
        NotificationMessage.Open("最強装備を設定しました。");
    }

    void ShowTried()
    {
        var unit = _tried.Dress(_unit);
        _Figure.Show(unit);
        var (attack, defence) = _tried.GetBonus();
        _Stats.Value = $"ATK {UnitManager.GetTotalAttack(unit, 0)} (+{attack})\nDEF {UnitManager.GetTotalDefence(unit, 0)} (+{defence})";
        foreach (var place in _Places) place.Show(_tried[place._Position]);
        Compare();
    }

    void Compare()
    {
        var (before, after) = (TriedOutfit.ValueOf(SelectEquipmentType, _decided[SelectEquipmentType]), TriedOutfit.ValueOf(SelectEquipmentType, _tried[SelectEquipmentType]));
        var difference = after == before ? "" : $"（{after - before:+0;-0}）";
        _Comparison.Value = $"{(TriedOutfit.IsForWeapons(SelectEquipmentType) ? "攻撃" : "防御")} {before} → {after}{difference}";
    }

    [Template(Template)]
    static Node Build()
    {
        var picture = new UINode("Figure").Add(new RawImage { RaycastTarget = false }).Sized(340, 440).At(Point.Left, 24, -20);
        var page = new AvatarChangeMenuView
        {
            _Figure = picture.Node.Add(new FigurePicture { _Picture = picture, _HasStand = true }),
            _UnitName = Theme.Caption("", Theme.LargeText, alignment: Alignment.Left).Sized(340, 40).At(Point.TopLeft, 24, -84),
            _Stats = Theme.Caption("", alignment: Alignment.Left).Sized(340, 70).At(Point.BottomLeft, 112, 24),
            _Comparison = Theme.Caption("", Theme.NormalText, Theme.Gold, Alignment.Left).Sized(460, 40).At(Point.BottomLeft, 400, 40),
        };
        page._Places = [.. s_places.Select((place, index) => EquipmentPlace.Build(place.Position, place.Name).At(Point.TopLeft, 400 + index % 4 * 124, -138 - index / 4 * 134))];
        var list = PageTemplate.LongList(EquipmentRow.Build(), toEdge: 116);
        page._ItemScrollLimited = list._LimitedController;
        list.UINode.AnchoredPosition = list.UINode.AnchoredPosition with { X = 440 };
        return PageTemplate.Page(page, "PlaceTent", [picture, page._UnitName, page._Stats, page._Comparison, .. page._Places, list,
            Theme.GoButton("おまかせ", page.OnButtonAutoEquip, look: ButtonLook.Night).Sized(176, 72).At(Point.BottomRight, -440, 24),
            Theme.GoButton("戻す", page.OnButtonCancel, look: ButtonLook.Night).Sized(160, 72).At(Point.BottomRight, -272, 24),
            Theme.GoButton("決定", page.OnButtonDecide).Sized(232, 72).At(Point.BottomRight, -24, 24)]);
    }
}
