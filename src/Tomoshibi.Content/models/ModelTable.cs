using Tomoshibi.Content.Motions;

namespace Tomoshibi.Content.Models;

/// <summary>Tells the game which body each unit has and how it moves with each weapon.</summary>
static class ModelTable
{
    public static UnitDBT Make() => new()
    {
        unit = [.. MstUnit.instance.list.DistinctBy(unit => unit.modelId).Select(Entry), .. Menagerie.Shadows.Select(shadow => Shadow(shadow.Key, shadow.Value))],
    };

    static UnitDBT.Unit Entry(MstUnit.Param unit) => new()
    {
        modelId = unit.modelId,
        model = People.All.ContainsKey(People.SeriesOf(unit.modelId)) || Menagerie.All.ContainsKey(unit.modelId)
            ? ModelBundles.BodyName(unit.modelId)
            : ModelBundles.MannequinName,
        motionSet = MotionBundles.SetsOf(unit.unitSeriesId),
        subUnits = Menagerie.Shadows.TryGetValue(unit.unitSeriesId, out var shadow) ? [new() { modelId = shadow }] : [],
    };

    /// <summary>It moves as its owner does.</summary>
    static UnitDBT.Unit Shadow(int series, int model) =>
        new() { modelId = model, model = ModelBundles.BodyName(model), motionSet = MotionBundles.SetsOf(series) };
}
