/*
 * Shows one unit with its memoria cards and moves the card along the row. Data comes in through
 * SetUnitData or UpdateUnitData, which store it and call UpdateDisp; that draws either the
 * borrowed unit or the player's own. SlideTo only records a glide, and OnFrame carries it out,
 * while GotoPosition also gives the card a new position number. Taps and drags go to the PartyPage
 * above it in the tree, which decides on swaps and pickers.
 */
namespace Tomoshibi;

/// <summary>A card of the party page: who stands at one position, with their memoria cards. It glides when it changes places.</summary>
public sealed class FormationUnit : Component
{
    /// <summary>
    /// Counts from 1: the page reads the card's place from its list at position - 1.
    /// </summary>
    public int _PositionID;

    /// <summary>The edge of the card: brass in front, a quiet one for the reserve, which has a tag as well.</summary>
    public Node? _FrontImage;
    public Node? _BackImage;
    public UINode? _ReserveTag;

    // For the place of the borrowed unit.
    public Node? _SupportEmpty;
    public Node? _SupportSkillParent;
    public Text? _SupportSkillName;
    public Node? _FriendIcon;
    public Node? _NPCIcon;

    public Node? _EmptyImage;
    public Node? _Data;
    public UnitUpperBodyIcon _CharaImage = null!;
    public UnitElementIcon _Air = null!;
    public UnitElementIcon _BattleTypeIcon = null!;
    public RarityIcon _Rarity = null!;
    public SphereCompIcon _SphereBoard = null!;
    public UnitAwakeIcon _AwakeIcon = null!;
    public Text _Level = null!;
    public MemoriaSelectIcon _MemoriaIcon1 = null!;
    public MemoriaSelectIcon _MemoriaIcon2 = null!;
    public Node? _MemoriaEmpty1;
    public Node? _MemoriaEmpty2;
    public Node? _MemoriaSlotLock;

    /// <summary>The unit is away on an expedition.</summary>
    public Node? _Absent;

    /// <summary>The stage doesn't admit the unit.</summary>
    public Node? _Disable;

    /// <summary>Light round the card that would change places with the dragged one.</summary>
    public Node? _SwapLight;

    /// <summary>Falls on the others from a card in the player's hand.</summary>
    public Node? _DragShadow;

    /// <summary>What tilts while the card is in the player's hand.</summary>
    public UINode _Look = null!;

    public ButtonDragLongPress _DragLongPress = null!;
    public float _MoveTime = 0.2f;

    /// <summary>
    /// Start, target and start time of the glide. They mean something only while IsMove is true.
    /// </summary>
    float _MoveStart;
    float _MoveToX;
    double _MoveStartTime;

    public int PositionID => _PositionID;
    public Unit? NowUnit { get; private set; }
    public Memorial? Memoria1 { get; private set; }
    public Memorial? Memoria2 { get; private set; }

    /// <summary>Here stands whom the player borrows for a quest.</summary>
    public bool IsSupport { get; private set; }

    /// <summary>The card is on its way to another place.</summary>
    public bool IsMove { get; private set; }

    /// <summary>
    /// Null where no party page lies above the card. Taps and drags then do nothing, and the card
    /// shows no mark for a unit that isn't admitted.
    /// </summary>
    PartyPage? Page => Node.GetInParents<PartyPage>();

    /// <summary>
    /// The memoria and the support flag have to be stored before UpdateUnitData, since that redraws
    /// the card from them.
    /// </summary>
    public void SetUnitData(Unit? unit, Memorial? memoria1, Memorial? memoria2, bool isSupport)
    {
        (Memoria1, Memoria2, IsSupport) = (memoria1, memoria2, isSupport);
        UpdateUnitData(unit);
    }

    public void UpdateUnitData(Unit? unit)
    {
        NowUnit = unit;
        UpdateDisp();
    }

    public void UpdateDisp()
    {
        var isReserve = PositionID == MenuFormationData.ReservePosition;
        Show(_FrontImage, !isReserve);
        Show(_BackImage, isReserve);
        Show(_ReserveTag, isReserve);
        // Clears the marks first, because both ways of drawing return early when there is no unit
        // to show and would leave marks of the previous one standing.
        foreach (var mark in new[] { _SupportEmpty, _SupportSkillParent, _FriendIcon, _NPCIcon, _Absent, _Disable }) Show(mark, false);
        // A borrowed unit appears only when a party is chosen for a quest. In other modes its
        // place goes through ShowOwn, which shows it as an empty support place.
        var support = IsSupport && MenuGameData.Instance is { FormationData.EditMode: PartyEditType.PartySelect } menu ? menu.SelectedSupport : null;
        if (support is { support_unit.unit: not null }) ShowSupport(support);
        else ShowOwn();
        // Has to follow the drawing above, which decides whether _Data is shown: the reserve tag
        // stands beside the seal for a unit, and in its place on an empty card.
        var tagX = _Data is { Active: true } ? FormationCardTemplate.BesideSeal : FormationCardTemplate.InPlaceOfSeal;
        if (_ReserveTag.Alive()) _ReserveTag.AnchoredPosition = _ReserveTag.AnchoredPosition with { X = tagX };
    }

    /// <summary>Glides to a position, which becomes the card's own.</summary>
    public void GotoPosition(int posID, float distX)
    {
        // The new number has to be set before UpdateDisp, which picks the front or reserve look
        // from it.
        _PositionID = posID;
        SlideTo(distX);
        UpdateDisp();
    }

    public void SlideTo(float distX)
    {
        // A glide to the same target runs on instead of starting anew. When a dragged card is
        // dropped, the other card is often still gliding to the place that GotoPosition then names
        // again.
        if (_MoveToX == distX && IsMove) return;

        (IsMove, _MoveToX, _MoveStart, _MoveStartTime) = (true, distX, UINode.AnchoredPosition.X, Time.Now);
    }

    public void ShowSwapLight(bool isShown) => Show(_SwapLight, isShown);

    /// <summary>Takes the card into the player's hand, above the others.</summary>
    public void OnStartDrag()
    {
        // Stops a running glide; otherwise OnFrame would go on setting X and pull the card out of
        // the player's hand.
        IsMove = false;
        Show(_DragShadow, true);
        Node.SiblingIndex = Node.Parent!.Children.Count - 1;
        (_Look.LocalScale, _Look.LocalEulerAngles) = (new(1.06f), new(0, 0, -3.5f));
    }

    public void OnEndDrag()
    {
        Show(_DragShadow, false);
        (_Look.LocalScale, _Look.LocalEulerAngles) = (Vector3.One, Vector3.Zero);
    }

    public void OnTap() => Page?.OnButton_FormationUnitElement(this);

    /// <summary>
    /// For the borrowed unit this works as well, since ShowSupport stores it in NowUnit.
    /// </summary>
    public void OnHold() => UnitDetailDialog.Open(NowUnit, Node, "");

    public void OnMemoria1() => ChangeMemoria(0);

    public void OnMemoria2() => ChangeMemoria(1);

    public void OnDragStart() => Page?.OnDragStart(this);

    public void OnDragEnd() => Page?.OnDragEnd(this);

    protected override void OnFrame()
    {
        if (!IsMove) return;

        // The share of the glide done, at most 1. With 0.2 seconds for the whole way, 0.05 seconds
        // after the start it is 0.25: a card going from X 312 to 520 is then at 364.
        var way = MathF.Min(1, (float)(Time.Now - _MoveStartTime) / _MoveTime);
        UINode.AnchoredPosition = UINode.AnchoredPosition with { X = Maths.Lerp(_MoveStart, _MoveToX, way) };
        if (way < 1) return;

        // Reached only once the card lies exactly on its target, so the drag component takes the
        // resting place as its base and not a point on the way.
        IsMove = false;
        _DragLongPress.ResetBasePosition();
    }

    void ChangeMemoria(int index)
    {
        // The borrowed unit's memoria can't be changed here.
        if (!IsSupport) Page?.OnButtonChangeMemoria(this, index);
    }

    void ShowOwn()
    {
        // The support place counts as having no unit of its own, and so does a unit without a row
        // in the master data. The first shows _SupportEmpty, the second _EmptyImage, and both end
        // here.
        var row = IsSupport || NowUnit is null ? null : MstUnit.instance.Search(NowUnit.mst_id);
        Show(_SupportEmpty, IsSupport);
        Show(_EmptyImage, !IsSupport && row is null);
        Show(_Data, row is not null);
        if (row is null) return;

        // The borrowed unit goes into the check because the stage may admit the party as a whole
        // only with that unit counted.
        var support = MenuGameData.Instance?.SelectedSupport?.support_unit?.unit;
        ShowAdmittance(row, support is null ? null : MstUnit.instance.Search(support.mst_id));
        Show(_Absent, _Disable is { Active: true } && UnitManager.IsAbsent(NowUnit!.id));
        // The first memoria place is open to every unit drawn here; the second opens only with an
        // added slot from the unit's board, and shows a lock until then.
        var hasSecondPlace = UnitManager.GetBoardAddAccessorySlot(NowUnit) > 0;
        ShowMemoria(_MemoriaIcon1, _MemoriaEmpty1, Memoria1, isOpen: true);
        ShowMemoria(_MemoriaIcon2, _MemoriaEmpty2, Memoria2, hasSecondPlace);
        Show(_MemoriaSlotLock, !hasSecondPlace);
        ShowUnit(NowUnit!, row);
    }

    void ShowSupport(SupportCandidate support)
    {
        var (slot, unit) = (support.support_unit!, support.support_unit!.unit!);
        // Puts the borrowed unit into NowUnit, so that holding the card, or reading the units of
        // the row, finds it there.
        NowUnit = unit;
        Show(_EmptyImage, false);
        var row = MstUnit.instance.Search(unit.mst_id);
        Show(_Data, row is not null);
        if (row is null) return;

        // The unit is given twice: as the one to be judged and as the party's borrowed unit.
        ShowAdmittance(row, row);
        // Without a support_user both patterns fail, and the unit counts as neither friend nor
        // NPC.
        var (isFriend, isNpc) = (support.support_user is { is_friend: 1 }, support.support_user is { is_npc: 1 });
        Show(_FriendIcon, isFriend);
        Show(_NPCIcon, isNpc);
        Show(_SupportSkillParent, isFriend);
        if (isFriend && _SupportSkillName.Alive())
            _SupportSkillName.Value = MstUnitText.instance.Search(UnitManager.GetSeriesID(unit.mst_id))?.supportSkill ?? "";
        // Not open, so the buttons of both memoria places take no taps. No empty mark is passed;
        // the two lines further down hide those that an own unit may have left.
        ShowMemoria(_MemoriaIcon1, null, slot.memoria1, isOpen: false);
        ShowMemoria(_MemoriaIcon2, null, slot.memoria2, isOpen: false);
        Show(_MemoriaEmpty1, false);
        Show(_MemoriaEmpty2, false);
        // An NPC's unit shows no lock, even without an added slot.
        Show(_MemoriaSlotLock, !isNpc && UnitManager.GetBoardAddAccessorySlot(unit) < 1);
        ShowUnit(unit, row);
    }

    /// <summary>
    /// Comparing with false matters: without a page the result is null, which isn't false, and the
    /// mark stays hidden.
    /// </summary>
    void ShowAdmittance(MstUnit.Param row, MstUnit.Param? support) =>
        Show(_Disable, Page?.GetUnitIsMatch(row, support) == false);

    void ShowUnit(Unit unit, MstUnit.Param row)
    {
        _CharaImage.LoadIcon(row.id);
        _Air.SetIcon(row.battleType);
        _BattleTypeIcon.SetIcon(row.battleType);
        _Rarity.SetIcon(row.rarity, row.grade);
        _SphereBoard.SetIcon(UnitManager.GetBoardCompletionRank(unit));
        _AwakeIcon.SetIcon(unit.awake_level);
        _Level.Value = $"{unit.level}/{row.levelCap}";
    }

    /// <summary>
    /// Shows the icon if there is memoria, or the empty mark if the place is open but unfilled. A
    /// locked place without memoria shows neither. The button is looked up above the icon, so
    /// hiding the icon leaves it alone.
    /// </summary>
    static void ShowMemoria(MemoriaSelectIcon icon, Node? empty, Memorial? memoria, bool isOpen)
    {
        icon.LoadMemoriaIcon(memoria);
        icon.Node.Active = memoria is not null;
        icon.Node.GetInParents<Button>()!.Interactable = isOpen;
        Show(empty, memoria is null && isOpen);
    }

    /// <summary>
    /// Skips parts that are null or no longer alive, so a card can be built without the optional
    /// ones.
    /// </summary>
    static void Show(Node? part, bool isShown)
    {
        if (part.Alive()) part.Active = isShown;
    }
}
