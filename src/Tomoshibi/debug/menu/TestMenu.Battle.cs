/*
 * Lets one choose party, enemies, stage and formation from lists, and starts a battle or film from
 * them. Button2 writes the choices into StageLoader's static debug fields and goes to the scene;
 * the other buttons set a flag and call it. As those fields outlast the menu, RestoreChoices reads
 * them to set the lists again. FillDropdowns has to run before that, because Fill replaces a
 * list's options and puts it on 1.
 */
using System.Globalization;
using Tomoshibi.UISA;

namespace Tomoshibi;

// A battle of any units of the player on any stage. Its choices are still there when one comes back from it.
public sealed partial class TestMenu
{
    const int Members = 4;

    // The party: four who stand in front, and a friend's. The first option of every list stands for nobody.
    public DropdownSA[] m_UnitDropdowns = [];
    public DropdownSA m_UnitDropdownFriend = null!;
    public DropdownSA m_UnitDropdownAll = null!;
    public DropdownSA m_UnitDropdownSupport = null!;

    /// <summary>Five who fight the party when its enemies are units of the player.</summary>
    public DropdownSA[] m_EnemyDropdowns = [];

    public DropdownSA m_EnemyDropdownAll = null!;
    public DropdownSA m_MapDropdown = null!;
    public DropdownSA m_FormationDropdown = null!;

    /// <summary>Says whether the stage has a battle or a film.</summary>
    public Text m_ButtonStageText = null!;

    static Unit[] Units => Player.units!;

    static List<MstStage.Param> Stages => MstStage.instance.list;

    static List<MstFormation.Param> Formations => MstFormation.instance.list;

    IEnumerable<DropdownSA> Party => m_UnitDropdowns.Append(m_UnitDropdownFriend);

    public void OnDropdownUnitAllChanged(int choice) => SetAll(Party, choice);

    public void OnDropdownEnemyAllChanged(int choice) => SetAll(m_EnemyDropdowns, choice);

    /// <summary>
    /// Reads the list itself and ignores the argument. With no stage chosen, or a map that is not
    /// found, the text is "TestStage".
    /// </summary>
    public void StateListUpdate(int _) =>
        m_ButtonStageText.Value = Chosen(m_MapDropdown, Stages) is { } stage && MstMap.instance.Search(stage.mapId) is { } map ? $"Stage:{map.mapType}" : "TestStage";

    /// <summary>Starts the battle, or the film of a stage that has one.</summary>
    public void Button2()
    {
        // Places from 0 that have a unit. The party's arrays below hold only these, side by side:
        // with the first and third list set, places is 0 and 2, and DebugUnitPosIdx becomes 1 and
        // 3.
        int[] places = [.. Enumerable.Range(0, Members).Where(place => Chosen(m_UnitDropdowns[place], Units) is not null)];
        if (places.Length == 0 || Chosen(m_MapDropdown, Stages) is not { } stage || Chosen(m_FormationDropdown, Formations) is not { } formation) return;
        if (MstMap.instance.Search(stage.mapId) is not { } map) return;

        (StageLoader.NoDebug, StageLoader.NoDebugBattleTestTool) = (false, true);
        (StageLoader.DebugStageId, StageLoader.DebugMapId, StageLoader.DebugMovieId) = (stage.id, map.id, map.movieId);
        StageLoader.DebugUnitIds = Array.ConvertAll(places, place => Chosen(m_UnitDropdowns[place], Units)!.id);
        StageLoader.DebugFriendUnit = Chosen(m_UnitDropdownFriend, Units) is { } friend ? new TeamSupportUnitSlot { unit = friend } : null;
        StageLoader.DebugSupportCharId = Chosen(m_UnitDropdownSupport, Player.SupportChars!)?.id ?? -1;
        // Unlike the party, the enemies keep an entry for each list, 0 where nobody is chosen, so
        // that RestoreChoices can take the index as the place.
        StageLoader.DebugEnemyIds = Array.ConvertAll(m_EnemyDropdowns, static list => Chosen(list, Units)?.id ?? 0);
        StageLoader.DebugFormationId = formation.id;
        StageLoader.DebugUnitPosIdx = Array.ConvertAll(places, static place => place + 1);
        StageLoader.DebugUnitPosXs = Array.ConvertAll(places, place => BattleStartManager.GetFormationX(formation, place));
        StageLoader.DebugUnitPosZs = Array.ConvertAll(places, place => BattleStartManager.GetFormationZ(formation, place));
        Go(map.mapType == MapType.Movie ? BattleStartManager.MovieScene : BattleStartManager.BattleScene);
    }

    public void Button2_SameParty()
    {
        // Set before Button2, as that call already leaves for the next scene.
        SameCharaBattleFlag = true;
        Button2();
    }

    public void ButtonSameParty()
    {
        SamePartyFlag = true;
        Button2();
    }

    public void ButtonQuickWin()
    {
        StageLoader.DebugTestWave = true;
        Button2();
    }

    static void SetAll(IEnumerable<DropdownSA> lists, int choice)
    {
        foreach (var list in lists) list.Value = choice;
    }

    /// <summary>
    /// Value 1 is rows[0], as option 0 stands for nothing. Null for 0, and for a value past the end
    /// of the rows.
    /// </summary>
    static T? Chosen<T>(DropdownSA list, IReadOnlyList<T> rows) where T : class => list.Value > 0 ? rows.ElementAtOrDefault(list.Value - 1) : null;

    void FillDropdowns()
    {
        // Options keep the order of the rows, which lets Chosen and Choose get from value to row
        // by a shift of one.
        string[] units = Array.ConvertAll(Units, static unit => Write(unit.mst_id));
        foreach (var list in Party.Concat(m_EnemyDropdowns).Append(m_UnitDropdownAll).Append(m_EnemyDropdownAll)) BattleTestUnitSet.Fill(list, units);
        BattleTestUnitSet.Fill(m_UnitDropdownSupport, Player.SupportChars!.Select(static character => Write(character.mst_id)));
        BattleTestUnitSet.Fill(m_MapDropdown, Stages.Select(static stage => "stage " + Write(stage.id)));
        BattleTestUnitSet.Fill(m_FormationDropdown, Formations.Select(static formation => "formation: " + Write(formation.id)));
    }

    static string Write(int id) => id.ToString(CultureInfo.InvariantCulture);

    void RestoreChoices()
    {
        // Choices for a first visit: units 1 to 4 in front, the fifth as friend, the same first
        // four as enemies with the last place empty, and no support.
        for (var place = 0; place < Members; place++) m_UnitDropdowns[place].Value = place + 1;
        for (var place = 0; place < m_EnemyDropdowns.Length; place++) m_EnemyDropdowns[place].Value = place < Members ? place + 1 : 0;
        m_UnitDropdownFriend.Value = Members + 1;
        m_UnitDropdownSupport.Value = 0;
        if (StageLoader.DebugUnitIds is { } party)
        {
            // A stored party replaces these choices, so they are cleared first. Otherwise a place
            // that was left empty, or whose unit is gone, would show a unit that was never chosen.
            m_UnitDropdownFriend.Value = 0;
            for (var place = 0; place < Members; place++) m_UnitDropdowns[place].Value = 0;
            for (var i = 0; i < party.Length; i++) Choose(m_UnitDropdowns[PlaceOf(i)], Units, unit => unit.id == party[i]);
            Choose(m_UnitDropdownFriend, Units, static unit => unit.id == StageLoader.DebugFriendUnit?.unit?.id);
            Choose(m_UnitDropdownSupport, Player.SupportChars!, static character => character.id == StageLoader.DebugSupportCharId);
        }

        if (StageLoader.DebugEnemyIds is { } enemies)
            for (var i = 0; i < enemies.Length; i++)
            {
                m_EnemyDropdowns[i].Value = 0;
                Choose(m_EnemyDropdowns[i], Units, unit => unit.id == enemies[i]);
            }

        // The last stage, unless the stored one is found. The count is the last option's value, as
        // option 0 comes before the stages.
        m_MapDropdown.Value = Stages.Count;
        Choose(m_MapDropdown, Stages, static stage => stage.id == StageLoader.DebugStageId);
        m_FormationDropdown.Value = 1;
        Choose(m_FormationDropdown, Formations, static formation => formation.id == StageLoader.DebugFormationId);
        StateListUpdate(m_MapDropdown.Value);
    }

    /// <summary>
    /// The list for a member of the stored party, from 0. With places 1 and 3 stored, member 1 goes
    /// to list 2; with no places stored, the members fill the lists in order.
    /// </summary>
    static int PlaceOf(int member) => (StageLoader.DebugUnitPosIdx?.ElementAtOrDefault(member) ?? member + 1) - 1;

    /// <summary>The list stays as it is when the row isn't there, as the player may have lost a unit since.</summary>
    static void Choose<T>(DropdownSA list, IReadOnlyList<T> rows, Predicate<T> isIt)
    {
        // Runs to the end, so of several matching rows the last is chosen.
        for (var i = 0; i < rows.Count; i++)
            if (isIt(rows[i])) list.Value = i + 1;
    }
}
