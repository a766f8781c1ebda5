using System.Globalization;

namespace Tomoshibi;

/// <summary>Where a test battle takes place, and against whom: the stage's own enemies, or waves put together by hand.</summary>
public sealed class BattleTestStageSet : Component
{
    /// <summary>A field without a story, for battles that need nothing else.</summary>
    public const int PlainStage = 8010100;

    public Toggle _Manual = null!;

    // Shown with waves made by hand, and without.
    public Node _RootManual = null!;
    public Node _RootAuto = null!;

    public Node _RootWave1 = null!;
    public Node _RootWave2 = null!;
    public Node _RootWave3 = null!;
    public BattleTestUnitSet[] _EnemyUnitsWave1 = [];
    public BattleTestUnitSet[] _EnemyUnitsWave2 = [];
    public BattleTestUnitSet[] _EnemyUnitsWave3 = [];
    public Dropdown _StageMstId = null!;
    public Dropdown _StageDifficulty = null!;

    public bool IsManual => _Manual.IsOn;

    public int StageId => IsPlain ? PlainStage : ChosenStage?.id ?? 0;

    public int MapId => IsPlain ? PlainStage : ChosenStage?.mapId ?? 0;

    /// <summary>0 normal, 1 hard, 2 very hard, 3 ultra hard.</summary>
    public int Difficulty => IsManual ? 0 : Math.Max(0, _StageDifficulty.Value - 1);

    bool IsPlain => IsManual && _StageMstId.Value == 0;

    MstStage.Param? ChosenStage => MstStage.instance.list.ElementAtOrDefault(Math.Max(0, _StageMstId.Value - 1));

    public void Reset()
    {
        BattleTestUnitSet.Fill(_StageMstId, MstStage.instance.list.Select(static stage => stage.id.ToString(CultureInfo.InvariantCulture)));
        BattleTestUnitSet.Fill(_StageDifficulty, ["初級", "中級", "上級", "超上級"]);
        foreach (var enemy in _EnemyUnitsWave1.Concat(_EnemyUnitsWave2).Concat(_EnemyUnitsWave3)) enemy.Reset();
        _Manual.IsOn = false;
        OnManualChange(false);
        OnClickWave1();
    }

    /// <param name="wave">From 0.</param>
    /// <returns>An entry for each place; null when nothing was set by hand for this wave.</returns>
    public GameEntryUnit?[]? GetEnemies(int wave)
    {
        var units = wave switch { 0 => _EnemyUnitsWave1, 1 => _EnemyUnitsWave2, 2 => _EnemyUnitsWave3, _ => [] };
        return IsManual && Array.Exists(units, static unit => unit.IsActive) ? [.. units.Select(static (unit, index) => unit.MakeEntryUnit(index))] : null;
    }

    public void OnManualChange(bool isManual) => (_RootManual.Active, _RootAuto.Active) = (isManual, !isManual);

    public void OnClickWave1() => ShowWave(_RootWave1);

    public void OnClickWave2() => ShowWave(_RootWave2);

    public void OnClickWave3() => ShowWave(_RootWave3);

    void ShowWave(Node page)
    {
        foreach (var wave in new[] { _RootWave1, _RootWave2, _RootWave3 }) wave.Active = wave == page;
    }
}
