namespace Tomoshibi;

// The party's substitute comes in.
public sealed partial class Battlefield
{
    /// <summary>One of the party's units on the field changes places with the substitute.</summary>
    /// <param name="index">In <see cref="GetPlayers"/>.</param>
    public IEnumerator SwapSupporter2Player(int index)
    {
        var (leaving, entering) = (m_Players[index], m_Supporter!);
        var place = leaving.entryUnit;
        SetPlace(entering, place.posIdx, place.posX, place.posZ);
        SetPlace(leaving, 0, 0, 0);
        (m_Players[index], m_Supporter) = (entering, leaving);
        yield return leaving._EscapeUnit();
        leaving.VisibleOverride(0);
        entering.VisibleOverride(1);
        yield return entering._EntryUnit();
    }

    /// <summary>The substitute takes a place where nobody stands.</summary>
    public IEnumerator EntrySupporter(int posIdx, int posX, int posZ)
    {
        var entering = m_Supporter!;
        SetPlace(entering, posIdx, posX, posZ);
        m_Players.Add(entering);
        m_Supporter = null;
        entering.VisibleOverride(1);
        yield return entering._EntryUnit();
    }

    static void SetPlace(UnitController unit, int posIdx, int posX, int posZ)
    {
        var entry = unit.entryUnit;
        (entry.posIdx, entry.posX, entry.posZ) = (posIdx, posX, posZ);
    }
}
