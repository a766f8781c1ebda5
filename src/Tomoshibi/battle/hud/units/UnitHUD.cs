using System.Globalization;

namespace Tomoshibi;

/// <summary>The plate over a unit's head: its level, its class, its hit points and its conditions.</summary>
public sealed partial class UnitHUD : Component
{
    /// <summary>Frames until a new plate has come to its place.</summary>
    const int Delay = 2;

    public Text m_Level = null!;

    /// <summary>For developers: when the unit acts again. Players' builds don't have it.</summary>
    public Text? m_DebugText;

    public Node m_HPBarRoot = null!;
    public Image m_HPBar = null!;

    /// <summary>Lies on the bar, and is as long.</summary>
    public Image Gloss = null!;

    public UnitElementIcon _ElementIcon = null!;
    public Node m_Root = null!;
    public CanvasGroup Shown = null!;
    public Node m_StateRoot = null!;

    /// <summary>By the number of the <see cref="BuffFuntion"/>; the first for all without a sign of their own.</summary>
    public Node?[] m_StatePrefabs = [];

    /// <summary>The frames of the bar, one for each level of a unit's sphere board.</summary>
    public Node[] m_HPGauges = [];

    readonly List<StateIcon> m_StateIcons = [];
    Camera? m_LookupCamera;
    UINode m_RootTransform = null!;
    UnitController? m_Unit;
    int visibleDelay;
    (int, int, int, int) _gauge;

    /// <param name="lookupCamera">Sees the unit.</param>
    /// <param name="rootTransform">Where the plates are.</param>
    public void Init(Camera? lookupCamera, UINode rootTransform, UnitController unit)
    {
        (m_LookupCamera, m_RootTransform, m_Unit) = (lookupCamera, rootTransform, unit);
        var entry = unit.entryUnit;
        m_Level.Value = entry.unit_level.ToString(CultureInfo.InvariantCulture);
        m_HPBar.Color = entry.isPlayerSide ? new(0, 1, 0) : new(1, 0, 0);
        _ElementIcon.SetIcon(UnitManager.GetElementType(unit.mstUnit.id));
        var rank = entry.isPlayerSide ? UnitManager.GetUnit(entry.id)?.sphere_board_level ?? 0 : 0;
        for (var i = 0; i < m_HPGauges.Length; i++) m_HPGauges[i].Active = i == Math.Min(rank, m_HPGauges.Length - 1);
        if (!entry.isPlayerSide) TurnRound();
    }

    /// <summary>On both sides the signs reach towards the middle of the field: behind the heads, they would cover who stands there.</summary>
    void TurnRound()
    {
        foreach (var part in m_Root.Children.OfType<UINode>()) part.At(part.Pivot with { X = 1 - part.Pivot.X }, -part.AnchoredPosition.X, part.AnchoredPosition.Y);
        m_Level.Alignment = m_StateRoot.Get<HorizontalLayout>()!.ChildAlignment = Alignment.Right;
    }

    /// <summary>Shows the conditions alone, without a battle's camera.</summary>
    public void InitStateIcon(UnitController unit)
    {
        m_Unit = unit;
        m_HPBarRoot.Active = m_Level.Node.Active = _ElementIcon.Node.Active = false;
        UpdateStateIcon(unit);
    }

    public void UpdateStateIcon(UnitController unit)
    {
        var buffs = unit.GetCurrentBuff();
        if (Shows(buffs)) return;

        foreach (var state in m_StateIcons) state.icon.Destroy();
        m_StateIcons.Clear();
        foreach (var buff in buffs)
        {
            var function = (int)buff.buffFuntion;
            var icon = m_StatePrefabs.ElementAtOrDefault(function < m_StatePrefabs.Length ? function : 0)?.Copy(m_StateRoot);
            if (icon is not null) icon.Active = true;
            m_StateIcons.Add(new(buff, icon));
        }

        SumUpSigns();
    }

    protected override void OnStarted() => m_DebugText?.Node.Active = !StageLoader.NoDebugBattleInfo;

    protected override void OnFrame()
    {
        if (m_LookupCamera.Alive() && m_Unit.Alive())
        {
            m_HPBar.FillAmount = Gloss.FillAmount = (float)m_Unit.hp / Math.Max(1, m_Unit.maxHP);
            UpdateStateIcon(m_Unit);
            if (m_DebugText is { IsShown: true }) ShowGauge(m_DebugText, m_Unit);
        }

        if (!IsHidden() && visibleDelay++ >= Delay) m_Root.Active = true;
    }

    void ShowGauge(Text text, UnitController unit)
    {
        var gauge = (unit.baseAgility, unit.turnAgility, unit._Agility, unit.vitality);
        if (gauge == _gauge) return;

        _gauge = gauge;
        text.Value = $"{unit.baseAgility} / {unit.turnAgility} / {unit._Agility} / {unit.vitality}";
    }

    /// <summary>Takes the plate away while there is nothing for it to hang on.</summary>
    bool IsHidden()
    {
        if (CanBeSeen()) return false;

        (m_Root.Active, visibleDelay) = (false, 0);
        return true;
    }

    /// <summary>The menu, which has no camera, shows the conditions also of units that the battle hides right now.</summary>
    bool CanBeSeen() => m_LookupCamera is null ? m_Unit.Alive() :
        m_Unit is { IsDestroyed: false, Node.ActiveInHierarchy: true } unit
        && unit.waveState != UnitController.WaveState.Idle
        && !_isOutOfPicture
        && StageInterfaceController.instance is not { HUDDisable: true }
        && unit.UnitVisible();

    bool Shows(List<UnitController.BuffData> buffs)
    {
        if (buffs.Count != m_StateIcons.Count) return false;

        for (var i = 0; i < buffs.Count; i++)
            if (m_StateIcons[i].target != buffs[i]) return false;
        return true;
    }

    readonly record struct StateIcon(UnitController.BuffData target, Node? icon);
}
