/*
 * Shows both forms of the unit side by side and then gives control back to the evolution page.
 * Open sets the unit, reward and page before Show, which fills the texts and icons, plays voice
 * and sound, and schedules the effect on the new icon. The return button starts Leave, which opens
 * the reward window if there is something to show, waits until it is gone, fades out and tells the
 * page to refresh. _Unit holds the unit as it was, and the new form is looked up from its master
 * id.
 */
namespace Tomoshibi;

/// <summary>What the evolution has made of the unit.</summary>
public sealed class UnitEvolutionResult : Component
{
    const string PrefabName = "PrefabUnitEvolutionResult";

    // Seconds until the new form's picture has loaded, and the player looks at it.
    const float IconEffectDelay = 0.5f;

    public UnitIcon _BeforeUnitIcon = null!;
    public UnitIcon _AfterUnitIcon = null!;
    public Text _UnitName = null!;
    public UnitRarityIcon _Rarity = null!;
    public EvolutionValues _Values = null!;
    public UnitUpperBodyIcon _UpperBodyIcon = null!;
    public SimpleSoundPlayer _Voice = null!;
    public SimpleSoundPlayer _SE = null!;

    Unit _Unit = null!;
    GachaReward? _GachaReward;
    UnitEvolutionMenuView _ParentView = null!;
    bool _isClosing;

    /// <summary>
    /// Needs a row for the old form in the evolution table. The id is looked up anew at each use
    /// and not stored.
    /// </summary>
    int NewUnitId => MstUnitEvolution.instance.Search(_Unit.mst_id)!.newUnitId;

    /// <param name="unit">As it was before.</param>
    public static void Open(Unit unit, GachaReward? reward, UnitEvolutionMenuView parent)
    {
        if (PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Common, true)?.Get<UnitEvolutionResult>() is not { } result) return;

        (result._Unit, result._GachaReward, result._ParentView) = (unit, reward, parent);
        result.Show();
    }

    public void OnButtonReturnUnitMenu()
    {
        // A second tap would open the window with the rewards twice.
        if (_isClosing) return;

        // Set before the routine starts and not reset, since Leave ends with this node destroyed.
        _isClosing = true;
        StartRoutine(Leave());
    }

    void Show()
    {
        _BeforeUnitIcon.LoadUnitIcon(_Unit.mst_id);
        _AfterUnitIcon.LoadUnitIcon(NewUnitId);
        _UnitName.Value = $"{MstUnit.instance.Search(NewUnitId)?.title}\n{UnitManager.GetFullName(NewUnitId)}";
        _Rarity.SetItemData(NewUnitId);
        // Both columns come from the old unit. EvolutionValues makes a copy with the new id for
        // the second one, so the level and the board's bonuses are the same on both sides.
        _Values.Show(_Unit, NewUnitId);
        _UpperBodyIcon.LoadIcon(_Unit.mst_id);
        // The new form decides the category, while the voice itself is asked for with the old
        // form's id.
        var kind = UnitManager.IsEvolutionMax(NewUnitId) ? UnitVoiceCategoryType.EvolutionMax : UnitVoiceCategoryType.Evolution;
        UnitVoiceManager.PlayVoiceRandom(_Voice, _Unit.mst_id, kind, null);
        _SE.Play("SE_SYS_Evolution_End01", SimpleSoundPlayer.SoundType.SE, null);
        CallLater(nameof(OnCreateIconEffect), IconEffectDelay);
    }

    /// <summary>
    /// Called by name through CallLater. The effect becomes a child of the new icon and so appears
    /// on it; its template in GrowthLights destroys it after 2.5 seconds.
    /// </summary>
    [Handler]
    void OnCreateIconEffect() =>
        PrefabController.OpenResoucesPrefab("UI_Evolution_icon_01", PrefabController.DirType.Effect, true)?.SetParent(_AfterUnitIcon.Node);

    /// <summary>
    /// Without rewards nothing here waits, and the fade begins at once. With them, the loop holds
    /// the page until the window has been closed.
    /// </summary>
    IEnumerator Leave()
    {
        if (RewardsOf(_GachaReward) is { Length: > 0 } rewards)
        {
            var stars = UnitRewardWindow.GetZenkakuNum($"{UnitManager.GetRarity(NewUnitId)}");
            var window = UnitRewardWindow.Open("進化", $"★{stars} 進化報酬", rewards, _Unit);
            while (window.Alive()) yield return null;
        }

        ScreenMask.instance?.FadeOut(() =>
        {
            Node.Destroy();
            ScreenMask.instance?.FadeIn(null);
        });
        // Stands outside the fade's callback, so the page behind is brought up to date without
        // waiting for the dark. The page may be gone by now, hence the check.
        if (_ParentView.Alive()) _ParentView.OnEvolutionFinish();
    }

    /// <summary>Stones, or else the first item.</summary>
    static RewardData[] RewardsOf(GachaReward? reward) => reward switch
    {
        { vel: > 0 } => [new() { reward_type = RewardType.Item, mst_id = ItemManager.GetVelMstList()[0].id, amount = reward.vel }],
        { items: [var item, ..] } => [new() { reward_type = RewardType.Item, mst_id = item.mst_item_id, amount = item.amount }],
        _ => [],
    };

    /// <summary>
    /// The path must end in PrefabName, because Open asks for the prefab by that name.
    /// </summary>
    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        var result = new UnitEvolutionResult
        {
            _Voice = new(),
            _SE = new(),
            _Values = EvolutionValues.Build(430).At(Point.Bottom, 0, 28),
            _UnitName = Theme.Caption("", Theme.LargeText, Theme.Gold).Sized(480, 84).At(Point.Top, 0, -24),
            _Rarity = RarityBadge.Build<UnitRarityIcon>(190, Point.Top, 0, 0),
        };
        result._UnitName.Bold = true;
        (result._BeforeUnitIcon, result._AfterUnitIcon) = (Icon(112), Icon(144));
        var person = IconTemplate.Picture(540, 720).At(Point.Bottom, -300, 0).FadingIn(0.1f, 0.4f);
        result._UpperBodyIcon = person.Node.Add(new UnitUpperBodyIcon { _Icon = person });
        var panel = Theme.Frame("Glass").Sized(520, 508).At(Point.Right, -60, 38).With(
            result._Rarity, result._UnitName, result._BeforeUnitIcon.At(Point.Top, -130, -144), Theme.Picture("IconNext", Theme.Gold).Sized(36, 36).At(Point.Top, -16, -182),
            result._AfterUnitIcon.At(Point.Top, 114, -128), result._Values).Growing(0.9f, 0, 0.3f);
        var back = Theme.GoButton("戻る", result.OnButtonReturnUnitMenu).Sized(232, 72).At(Point.BottomRight, -60, 32).OnBackKey(GrowthTemplate.PresentationOrder);
        // Takes taps beside the button, which would press the buttons of the page behind.
        var shield = new UINode("Shield").Add(new ButtonInvisibleCollider()).Filling();
        // The shield comes first, so that it lies beneath the return button. As the last one it
        // would take that button's taps too.
        var whole = new UINode(PrefabName).Add(new Canvas { SortingOrder = GrowthTemplate.PresentationOrder }).With(
            shield, PageTemplate.Place("PlaceKiln"), GrowthLights.Rays(1000, Theme.Flame).At(Point.Center, -300, 20), person, panel, back);
        whole.Node.Components.Add(result._Voice);
        whole.Node.Components.Add(result._SE);
        whole.Node.Components.Add(new Ceremony());
        return whole.Node.Add(result).Node;

        static UnitIcon Icon(float size)
        {
            // UnitIcon sits on the same node as the picture it fills, so placing the one also
            // places the other.
            var icon = IconTemplate.Icon(size);
            return icon.Node.Add(new UnitIcon { _Icon = icon });
        }
    }
}
