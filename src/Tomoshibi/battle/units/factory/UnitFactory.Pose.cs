namespace Tomoshibi;

public sealed partial class UnitFactory
{
    // The stages for which a single figure is being built, and which one each of them wants next.
    readonly Dictionary<Component, PoseRequest?> m_NextPoses = [];

    /// <summary>Builds a figure for a menu.</summary>
    /// <param name="isOnlyModel">
    /// One at a time: while such a figure is being built, only the stage's newest other request waits, and takes its place.
    /// Requests in between are dropped, without a call of <paramref name="onComplete"/>.
    /// </param>
    /// <param name="reverse">The figure stands on the enemy's side.</param>
    /// <param name="onComplete">Gets the figure, and the place that was asked for; its scale is left to the caller.</param>
    /// <param name="stage">Where the figure is to stand, if there are several stages.</param>
    public void CreateUnitPose(
        bool isOnlyModel, EntryUnit eu, ModelTrans trans, bool reverse, bool useSubUnit, Action<UnitControllerPose, ModelTrans> onComplete,
        Component? stage = null)
    {
        stage ??= this;
        var request = new PoseRequest(eu, trans, reverse, useSubUnit, onComplete);
        if (!isOnlyModel) StartRoutine(_CreateUnitPose(request));
        else if (m_NextPoses.ContainsKey(stage)) m_NextPoses[stage] = request;
        else StartRoutine(_CreateOnlyPose(request, stage));
    }

    /// <summary>Loads all that a figure needs, without building it. If <see cref="cacheEnable"/> is set, the figure then comes at once.</summary>
    public Routine PreloadUnitPose(EntryUnit eu, bool reverse, bool useSubUnit) =>
        StartRoutine(LoadPose(new(eu, new(), reverse, useSubUnit, null), new UnitParts()));

    IEnumerator _CreateOnlyPose(PoseRequest request, Component stage)
    {
        m_NextPoses[stage] = null;
        var parts = new UnitParts();
        try
        {
            yield return LoadPose(request, parts);
            while (m_NextPoses[stage] is { } next)
            {
                (request, m_NextPoses[stage], parts) = (next, null, new UnitParts());
                yield return LoadPose(request, parts);
            }
        }
        finally
        {
            m_NextPoses.Remove(stage);
        }

        BuildPose(request, parts);
    }

    IEnumerator _CreateUnitPose(PoseRequest request)
    {
        var parts = new UnitParts();
        yield return LoadPose(request, parts);
        BuildPose(request, parts);
    }

    IEnumerator LoadPose(PoseRequest request, UnitParts parts)
    {
        var loads = new LoadList();
        yield return LoadParts(request.Unit, request.Reverse, request.UseSubUnit, request.Reverse, parts, loads);
        yield return loads.Wait();
    }

    void BuildPose(PoseRequest request, UnitParts parts)
    {
        var template = request.Reverse ? unitReversePoseTemplate! : unitPoseTemplate!;
        var unit = Build<UnitControllerPose>(template, parts, (unit, parts) =>
        {
            var shadow = unitShadow is null ? null : Util.Instantiate(unitShadow, unit.Node, reverse: false);
            unit.Initialize(parts.Body!, parts.RightWeapon, parts.LeftWeapon, parts.Accessories, parts.AccessoryBones, parts.Clothes,
                request.Reverse, sizeScale: 1, parts.Unit, shadow);
        });
        Place(unit, request.Trans.Pos, request.Trans.Rot);
        unit.subUnits = Array.ConvertAll<UnitParts?, UnitControllerBase?>(
            parts.SubUnits, sub => sub?.Body is null ? null : BuildPoseSubUnit(request, sub));
        Util.Guard(() => request.OnComplete?.Invoke(unit, request.Trans));
    }

    UnitControllerPose BuildPoseSubUnit(PoseRequest request, UnitParts sub)
    {
        var template = request.Reverse ? unitReversePoseTemplate! : unitPoseTemplate!;
        var unit = Build<UnitControllerPose>(template, sub, (unit, sub) => unit.Initialize(
            sub.Body!, null, null, null, null, sub.Clothes, request.Reverse, sizeScale: 1, sub.Unit, _goShadow: null));
        unit.VisibleOverride(0);
        Place(unit, request.Trans.Pos, request.Trans.Rot);
        return unit;
    }

    sealed record PoseRequest(
        EntryUnit Unit, ModelTrans Trans, bool Reverse, bool UseSubUnit, Action<UnitControllerPose, ModelTrans>? OnComplete);
}
