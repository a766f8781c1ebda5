namespace Tomoshibi;

// The waves: how far the battle is, and the enemy that the player wants to see attacked.
public sealed partial class StageInterfaceController
{
    const float RayLength = 100;

    public Text m_WaveIndex = null!;

    /// <summary>Leads from the first mark to the last.</summary>
    public UINode m_WaveLine = null!;

    // One mark a wave, and a light on the one under way.
    public Node m_WaveIconBase1 = null!;
    public Node m_WaveIconBase2 = null!;
    public Node m_WaveIconBase3 = null!;
    public Node m_WaveIcon1 = null!;
    public Node m_WaveIcon2 = null!;
    public Node m_WaveIcon3 = null!;

    /// <summary>Stands where an enemy stands, and feels the tap on it.</summary>
    public Node? m_UnitSelecterPrefab;

    public Node? m_UnitTargetMarkPrefab;

    readonly List<UnitSelect> m_UnitSelecterBag = [];
    UnitController? m_DirectAttackTarget;
    double _targetChosenAt = double.NegativeInfinity;
    int currW = -1;

    /// <summary>The enemy that the player has chosen to attack, or null.</summary>
    public UnitController? GetDirectAttackTarget() => m_DirectAttackTarget;

    /// <summary>The units walk to their places.</summary>
    public void WaveInitStart(int wave)
    {
        foreach (var selector in m_UnitSelecterBag)
        {
            selector.DelCursor();
            selector.Node.Destroy();
        }

        m_UnitSelecterBag.Clear();
        m_DirectAttackTarget = null;
    }

    /// <summary>All stand in their places.</summary>
    public void WaveInitEnd(int wave)
    {
        if (m_UnitSelecterPrefab is null) return;

        foreach (var enemy in Field!.GetEnemies(wave))
        {
            var selector = m_UnitSelecterPrefab.Copy().Get<UnitSelect>()!;
            (selector.Node.Position, selector.Node.LocalRotation) = (enemy.Node.Position, enemy.Node.Rotation);
            selector.Init(enemy);
            m_UnitSelecterBag.Add(selector);
        }
    }

    void SetUpWaveMarks(int count)
    {
        if (count == 2)
        {
            m_WaveLine.SizeDelta *= 0.5f;
            m_WaveIconBase2.Active = false;
        }

        if (count != 1) return;

        m_WaveLine.SizeDelta = Vector2.Zero;
        m_WaveIconBase1.Active = m_WaveIconBase3.Active = false;
    }

    void ShowWave()
    {
        var (index, count) = (Field!.waveIndex, Field.waveCount);
        if (count + index * 256 == currW) return;

        currW = count + index * 256;
        m_WaveIndex.Value = $"{index + 1}/{count}";
        m_WaveIcon1.Active = count > 1 && index == 0;
        m_WaveIcon2.Active = count == 1 || count == 3 && index == 1;
        m_WaveIcon3.Active = count > 1 && index == count - 1;
    }

    void WatchTaps()
    {
        foreach (var touch in Input.Touches)
            if (touch.Phase == PointerPhase.Began) ChooseTarget(touch.Position);
    }

    /// <summary>A tap on an enemy marks it; a later one, or one beside it, takes the mark away.</summary>
    void ChooseTarget(Vector2 point)
    {
        if (EventSystemController.UIObjectHit(point.X, point.Y) || Time.RealNow < _targetChosenAt + TapShield.DoubleTap) return;

        var previous = m_DirectAttackTarget;
        foreach (var selector in m_UnitSelecterBag) selector.DelCursor();
        m_DirectAttackTarget = null;
        if (CameraController.instance?.CurrentCamera() is not { } camera) return;

        var (origin, direction) = camera.ScreenToRay(point);
        if (!Physics.Cast(origin, direction, RayLength, LayerSettings.UI_Mask, out var hit)) return;
        if (hit.Collider.Node.Get<UnitSelect>() is not { } chosen || chosen.GetUnit() is not { isDead: false } unit) return;
        if (unit.SheerOverride() <= 0 || unit == previous || m_UnitTargetMarkPrefab is null) return;

        chosen.SetCursor(m_UnitTargetMarkPrefab);
        (m_DirectAttackTarget, _targetChosenAt) = (unit, Time.RealNow);
    }
}
