/*
 * Lists one entry per model, taken from the first unit that has it, and one more for each
 * creature's shadow. Body names come from ModelBundles, so they match the bundles made there.
 */
using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content.Models;

/// <summary>Tells the game which body each unit has and how it moves with each weapon.</summary>
static class ModelTable
{
    public static UnitDBT Make() => new()
    {
        unit = [.. MstUnit.instance.list.DistinctBy(unit => unit.modelId).Select(Entry), .. Cast.All.OfType<Creature>().Where(creature => creature.Shadow is not null).Select(creature => Shadow(creature.Series, creature.Shadow!.Value))],
    };

    /// <summary>
    /// The body is looked up by the model's series, but motions and shadow by the unit's own.
    /// Whoever has neither Figure nor Body appears as the mannequin.
    /// </summary>
    static UnitDBT.Unit Entry(MstUnit.Param unit) => new()
    {
        modelId = unit.modelId,
        model = Cast.Find(ModelBundles.SeriesOf(unit.modelId)) is { Figure: not null } or { Body: not null }
            ? ModelBundles.BodyName(unit.modelId)
            : ModelBundles.MannequinName,
        motionSet = MotionBundles.SetsOf(unit.unitSeriesId),
        subUnits = Cast.Find(unit.unitSeriesId) is Creature { Shadow: { } shadow } ? [new() { modelId = shadow }] : [],
    };

    /// <summary>It moves as its owner does.</summary>
    static UnitDBT.Unit Shadow(int series, int model) =>
        new() { modelId = model, model = ModelBundles.BodyName(model), motionSet = MotionBundles.SetsOf(series) };
}
