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

    /// <summary>Lines the survivors up, in the middle of the winners' line, and lets them celebrate.</summary>
    public void GameClear()
    {
        var winners = Places.m_WinnersStage is null ? [] : m_Players.FindAll(static unit => !unit.isDead);
        if (Places.m_WinnersStage is { } line && winners.Count > 0) LineUp(winners, line);

        var shot = Film(WinnersCameraLayer, Places.m_WinnersCamera);
        if (winners is [var first, ..]) shot?.ForcusUnit(first, first);
    }

    static void LineUp(List<UnitController> winners, StageLine line)
    {
        var offset = Middle(line, winners.Count) - Middle(line, line.m_Line.Length);
        for (var i = 0; i < winners.Count; i++)
        {
            var place = line.GetPos(i + 1);
            winners[i].SetPosition(place.Position - offset, place.Rotation);
            winners[i].PlayCelebration();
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
