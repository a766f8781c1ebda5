namespace Tomoshibi.Server;

/// <summary>One party at a time is away on an expedition.</summary>
static class Expeditions
{
    /// <summary>Destinations of events can be reached while their event runs.</summary>
    public static bool IsOpen(MstExpedition.Param row, DateTime now) =>
        row.eventId == 0 || MstWorld.instance.Search(row.eventId) is { } held && now.IsWithin(held.startAt, held.endAt);

    public static ExpeditionData SetOut(int expedition, DateTime now) => new()
    {
        mst_expedition_id = expedition,
        started_at = now.ToStamp(),
        received_at = Stamps.Unset,
        limited_at = now.AddMinutes(MstConstant.Int(MstConstantType.EXPEDITION_TIME_MAX)).ToStamp(),
    };

    public static bool IsUnderWay(ExpeditionData expedition) => expedition is { mst_expedition_id: > 0, received_at: Stamps.Unset };
}
