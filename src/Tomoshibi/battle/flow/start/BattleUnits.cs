namespace Tomoshibi;

/// <summary>Everybody who takes part in a battle, as they are built and as a resumed battle finds them.</summary>
public sealed class BattleUnits(GameInfo info, Map map)
{
    /// <summary>All that a unit loads reports its progress under a number. So many numbers are set aside for each unit.</summary>
    const int ProgressStep = 1000;

    readonly SortedDictionary<int, float> _progress = [];
    readonly List<Routine> _building = [];

    /// <summary>The party on the field. Here and in the other lists, null stands for a unit that could not be built.</summary>
    public List<UnitController?> Players { get; private set; } = [];

    public UnitController? Supporter { get; private set; }

    public UnitController? Servant { get; private set; }

    public List<List<UnitController?>> WaveEnemies { get; private set; } = [];

    /// <summary>Those who could be built.</summary>
    public IEnumerable<UnitController> All =>
        Players.Append(Supporter).Append(Servant).Concat(WaveEnemies.SelectMany(static wave => wave)).OfType<UnitController>();

    Node EscapePoint => map.m_WaveSetups[0].m_PlayerEscapePoint.Node;

    /// <summary>Builds all at the same time.</summary>
    /// <param name="isResumed">The units get no passive skills here: theirs come back with the saved battle.</param>
    /// <param name="onProgress">Gets 0 to 1.</param>
    public IEnumerator Build(bool isResumed, Action<float> onProgress)
    {
        foreach (var entry in (info.frontUnits ?? []).Append(info.friendUnit).OfType<GameEntryUnit>())
        {
            if (entry.isSupporter) Create(entry, EscapePoint, unit => Supporter = Hidden(unit));
            else Create(entry, map.m_StartLine.GetPos(entry.posIdx), Reserve(Players));
        }

        if (info.supportUnit?.unit is { } servant) Create(servant, EscapePoint, unit => Servant = Hidden(unit));
        foreach (var (wave, enemies) in info.map!.waves!.Index())
        {
            var units = new List<UnitController?>();
            WaveEnemies.Add(units);
            foreach (var enemy in (enemies?.enemyUnits ?? []).OfType<GameEntryUnit>()) Create(enemy, StartOf(enemy, wave), Reserve(units));
        }

        foreach (var unit in _building) yield return unit;

        void Create(GameEntryUnit entry, Node start, Action<UnitController> onComplete)
        {
            var id = _building.Count * ProgressStep;
            _building.Add(UnitFactory.instance!.CreateUnit(
                entry.isPlayerSide, isResumed, entry, map.StandAt(start.Position), start.Rotation, id, Finish, Report));

            void Finish(UnitController unit)
            {
                unit.UseLightProbe(map.UseLightProbe, map.LightProbeBlendLevel, map.LightProbeGain);
                unit.FaceFromAnim(true);
                foreach (var body in unit.subUnits) body?.FaceFromAnim(true);
                if (!Graphics.HasShadows) FootShadow.AddTo(unit);
                // Enemies appear when their wave begins.
                if (!entry.isPlayerSide) unit.AlphaOverride(0);
                onComplete(unit);
            }
        }

        void Report(float progress, int id)
        {
            _progress[id] = progress;
            onProgress(_progress.Values.Average());
        }
    }

    /// <summary>Puts all back as they were when the wave began in which the battle was interrupted.</summary>
    public void Restore(GameUnitInfo saved)
    {
        var units = All.ToDictionary(static unit => unit.entryUnit.uniqueId);
        var carried = new List<(UnitController Unit, GameUnitInfo.Buff?[]? Buffs)>();
        Players = FindAll(saved.players);
        Supporter = Find(saved.supporter);
        Servant = Find(saved.servant);
        WaveEnemies = [.. (saved.enemies ?? []).Select(FindAll)];
        // A buff names the unit that gave it, so all units have to be there first.
        foreach (var (unit, buffs) in carried) unit.SideloadBuff([.. units.Values], buffs);
        PlaceFor(saved.waveIndex);

        List<UnitController?> FindAll(GameUnitInfo.Unit?[]? wanted) => [.. (wanted ?? []).Select(Find)];

        UnitController? Find(GameUnitInfo.Unit? wanted)
        {
            if (wanted is null || !units.TryGetValue(wanted.uniqueId, out var unit)) return null;

            Restore(unit, wanted);
            carried.Add((unit, wanted.buffs));
            return unit;
        }
    }

    static void Restore(UnitController unit, GameUnitInfo.Unit saved)
    {
        (unit.entryUnit.posIdx, unit.entryUnit.posX, unit.entryUnit.posZ) = (saved.posIdx, saved.posX, saved.posZ);
        (unit.hp, unit.skill1CoolDown, unit.skill2CoolDown) = (saved.hp, saved.skill1CoolDown, saved.skill2CoolDown);
        (unit.turnAgility, unit.vitality, unit.random) = (saved.turnAgility, saved.vitality, saved.random);
        if (unit.isDead) unit.StartOnDead();
        // The substitute may have changed places with somebody before the battle was interrupted.
        unit.VisibleOverride(unit.isDead || unit.entryUnit.isSupporter ? 0 : 1);
        unit.SideloadPassiveSkill(saved.passiveSkills);
    }

    /// <summary>The party begins where it would fight, and every wave's enemies where they come from.</summary>
    void PlaceFor(int waveIndex)
    {
        var places = map.m_WaveSetups[waveIndex];
        foreach (var unit in Players) Put(unit, places.m_PlayerPosition.GetPos(unit?.entryUnit.posX ?? 0, unit?.entryUnit.posZ ?? 0));
        Put(Supporter, places.m_PlayerEscapePoint.Node);
        Put(Servant, places.m_PlayerEscapePoint.Node);
        foreach (var (wave, enemies) in WaveEnemies.Index())
            foreach (var unit in enemies)
                if (unit is not null) Put(unit, StartOf(unit.entryUnit, wave));
    }

    Node StartOf(GameEntryUnit enemy, int wave) => map.m_WaveSetups[wave].m_EnemyStartLine.GetPos(enemy.posIdx);

    static void Put(UnitController? unit, Node? marker)
    {
        if (marker is not null) unit?.SetPosition(marker.Position, marker.Rotation);
    }

    /// <summary>Keeps the next place of a list for a unit that comes later.</summary>
    static Action<UnitController> Reserve(List<UnitController?> units)
    {
        var place = units.Count;
        units.Add(null);
        return unit => units[place] = unit;
    }

    static UnitController Hidden(UnitController unit)
    {
        unit.VisibleOverride(0);
        return unit;
    }
}
