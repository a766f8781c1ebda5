namespace Tomoshibi;

// The picture after a victory.
public sealed partial class Battlefield
{
    const int WinnersCameraLayer = 8;

    public void HideAllEnemies()
    {
        foreach (var unit in AllEnemies)
            if (!unit.isDead) unit.VisibleOverride(0);
    }

    /// <summary>Lines the party up, in the middle of the winners' line, and lets the survivors celebrate.</summary>
    public void GameClear()
    {
        if (Places.m_WinnersStage is { } line) LineUp(m_Players, line);

        var shot = Film(WinnersCameraLayer, Places.m_WinnersCamera);
        if (Places.m_WinnersStage is not null && m_Players.Find(static unit => !unit.isDead) is { } first) shot?.ForcusUnit(first, first);
    }

    /// <summary>The places of the fallen stay free: everybody stands above the card that shows what they have gained.</summary>
    static void LineUp(List<UnitController> party, StageLine line)
    {
        var offset = Middle(line, party.Count) - Middle(line, line.m_Line.Length);
        foreach (var (i, unit) in party.Index())
        {
            if (unit.isDead) continue;

            var place = line.GetPos(i + 1);
            unit.SetPosition(place.Position - offset, place.Rotation);
            unit.PlayCelebration();
        }
    }

    /// <summary>The middle of the box around the line's first places.</summary>
    static Vector3 Middle(StageLine line, int places)
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        for (var i = 1; i <= places; i++)
        {
            min = Vector3.Min(min, line.GetPos(i).Position);
            max = Vector3.Max(max, line.GetPos(i).Position);
        }

        return (min + max) / 2;
    }
}
