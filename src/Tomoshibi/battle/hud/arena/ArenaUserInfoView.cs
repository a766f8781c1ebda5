/*
 * Fills one player's panel, before an arena battle or after it. The two public Init methods turn
 * unit ids or team slots into a list with the leader first, set _IsBattleStart and pass on to the
 * private Init. That one removes the old figure and settles _IsVictory before it fills the rest,
 * because the colour of the change and the leader's motion depend on it.
 */
using System.Globalization;

namespace Tomoshibi;

/// <summary>A player in the arena: name, points and grade, the party, and its leader as a figure.</summary>
public sealed class ArenaUserInfoView : Component
{
    public FigurePicture? _Figure;
    public Text? _UserName;
    public Text? _ArenaPoint;

    /// <summary>What the last battle has changed.</summary>
    public Text? _GivingPoint;

    public Color _GivingPoint_VictoryColor = Color.FromHex("#e8582c");
    public Color _GivingPoint_DefeatColor = Color.FromHex("#4c64b4");
    public ArenaIcon? _RankIcon;
    public UnitIcon[] _UnitIcons = [];

    bool _IsBattleStart;
    bool _IsVictory = true;

    /// <summary>The player's own side.</summary>
    public void Init(long[] units, bool isBattleStart)
    {
        // An empty array counts as a missing leader, too, since FirstOrDefault then gives 0. This
        // is just logged, and the panel is still filled.
        if (units.FirstOrDefault() <= 0) Log.Error("味方ユニットが存在しません");
        _IsBattleStart = isBattleStart;
        Init(Player.GetUser()?.name ?? "", MenuGameData.Instance?.ArenaResultPoint ?? 0, Array.ConvertAll(units, Player.SearchUnit));
    }

    /// <summary>The opponent's side.</summary>
    public void Init(EnemyUserData user, TeamSupportUnitSlot[] team, bool isBattleStart)
    {
        if (team.FirstOrDefault()?.unit is null) Log.Error("敵ユニットが存在しません");
        _IsBattleStart = isBattleStart;
        // The leader keeps the first place even when missing, while gaps among the next three
        // close up: leader, A, nobody, B becomes leader, A, B.
        Init(user.name ?? "", user.arena_point, [team.FirstOrDefault()?.unit, .. team.Skip(1).Take(3).Select(static slot => slot?.unit).OfType<Unit>()]);
    }

    protected override void OnDestroyed() => Release();

    void Init(string name, int points, Unit?[] units)
    {
        Release();
        _IsVictory = Battlefield.instance?.GetGameStatus() == Battlefield.GAMESTATUS.VICTORY;
        if (_UserName.Alive()) _UserName.Value = name;
        if (_ArenaPoint.Alive()) _ArenaPoint.Value = $"{points:N0}pt";
        _RankIcon?.SetIcon(points);
        // Icons beyond the end of the list get null, so a panel that is filled again keeps no unit
        // from before.
        for (var i = 0; i < _UnitIcons.Length; i++) _UnitIcons[i].LoadUnitIcon(units.ElementAtOrDefault(i));
        ShowChange();
        if (units.FirstOrDefault() is { } leader) ShowLeader(leader);
    }

    /// <summary>Shows by how much the last battle has changed the points, and only once.</summary>
    void ShowChange()
    {
        var menu = MenuGameData.Instance;
        var change = menu is null ? 0 : menu.ArenaResultPoint - menu.ArenaPoint;
        if (_GivingPoint.Alive())
        {
            // From 1200 to 1215 points this reads +15, and without a change ±0.
            _GivingPoint.Value = change.ToString("+0;-0;±0", CultureInfo.InvariantCulture);
            _GivingPoint.Color = _IsVictory ? _GivingPoint_VictoryColor : _GivingPoint_DefeatColor;
        }

        // Happens even where the panel has no text for the change, so filling a panel at the start
        // of a battle also brings the two values level.
        if (menu is not null) menu.ArenaPoint = menu.ArenaResultPoint;
    }

    void ShowLeader(Unit leader)
    {
        if (!_Figure.Alive()) return;

        // Reached just with a leader: the private Init skips this method when the first unit is
        // null.
        var model = AvatarChangeMenuView.GetUnitModelData(leader);
        if (_IsBattleStart) _Figure.Manager.CreateUnitModel(model, UnitMotionType.Idle, autoIdle: false);
        else _Figure.Manager.CreateOnlyUnit(model, _IsVictory ? UnitMotionType.Celebration : UnitMotionType.Mourning, autoIdle: false, singleMotion: true);
    }

    void Release()
    {
        if (_Figure.Alive()) _Figure.Clear();
    }
}
