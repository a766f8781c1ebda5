/*
 * Assembles a fighter in a coroutine: it gathers loads, waits for them, then builds the unit,
 * places it and gives it its further bodies before onComplete is called. The portrait and the boss
 * material arrive through callbacks that write to captured variables, so these may not be read
 * before the wait is over. The side decides template and direction: units that are not the
 * player's are built reversed, their further bodies too.
 */
namespace Tomoshibi;

public sealed partial class UnitFactory
{
    /// <summary>Builds a fighter.</summary>
    /// <param name="bContinueLoad">The battle goes on from where it was interrupted.</param>
    /// <param name="_prog_etc">The first of the numbers under which the loads of this unit report.</param>
    /// <param name="onProgress">Gets how much has come of a load, 0 to 1, and its number.</param>
    public Routine CreateUnit(
        bool bPlayer, bool bContinueLoad, EntryUnit eu, Vector3 position, Quaternion rotation, int _prog_etc,
        Action<UnitController> onComplete, Action<float, int>? onProgress = null) =>
        StartRoutine(_CreateUnit(bPlayer, bContinueLoad, eu, position, rotation, new LoadList(_prog_etc, onProgress), onComplete));

    IEnumerator _CreateUnit(
        bool bPlayer, bool bContinueLoad, EntryUnit eu, Vector3 position, Quaternion rotation, LoadList loads,
        Action<UnitController> onComplete)
    {
        var parts = new UnitParts();
        Node? cutin = null;
        Material? bossCutin = null;
        yield return LoadParts(eu, isEnemy: !bPlayer, useSubUnit: true, subUnitsAreEnemies: !bPlayer, parts, loads);
        // Creatures have none.
        var portrait = ResourceNames.UnitIllust(eu.unitSeriesId);
        // With no such asset no load starts and cutin stays null. A skipped portrait takes no
        // progress number either, so a boss's material then reports under the number that the
        // portrait would have had.
        if (AssetBundleController.ExistAsset(portrait.ToLowerInvariant())) loads.Add(onProgress => LoadAsset<Node>(portrait, icon => cutin = icon, onProgress));
        if (eu.boss)
        {
            var name = ResourceNames.UnitUpperBodyMat(eu.unitSeriesId);
            loads.Add(onProgress => LoadAsset<Material>(name, mat => bossCutin = mat, onProgress));
        }

        // The loads were started as they were added and run side by side, so waiting for them in
        // turn lasts about as long as the slowest.
        yield return loads.Wait();

        var unit = Build<UnitController>(bPlayer ? unitPlayerTemplate! : unitNonePlayerTemplate!, parts, (unit, parts) => unit.Initialize(
            parts.Body, parts.RightWeapon, parts.LeftWeapon, parts.Accessories, parts.AccessoryBones, parts.Clothes,
            cutin, bossCutin, reverse: !bPlayer, parts.Unit, eu, bContinueLoad));
        Place(unit, position, rotation);
        unit.subUnits = BuildSubUnits(parts, bPlayer ? unitBridgeTemplate! : unitReverseBridgeTemplate!, !bPlayer, position, rotation);
        Util.Guard(() => onComplete(unit));
    }

    /// <summary>The unit's further bodies, hidden at first.</summary>
    static UnitControllerBase?[] BuildSubUnits(UnitParts parts, Node template, bool reverse, Vector3 position, Quaternion rotation) =>
        Array.ConvertAll<UnitParts?, UnitControllerBase?>(parts.SubUnits, sub =>
        {
            // An entry without a body stays null and is not dropped, so positions in subUnits
            // match those in parts.SubUnits.
            if (sub?.Body is null) return null;

            var unit = Build<UnitControllerBridge>(template, sub,
                (unit, sub) => unit.Initialize(sub.Body!, sub.Clothes, reverse, sub.Unit));
            unit.VisibleOverride(0);
            Place(unit, position, rotation);
            return unit;
        });

    static void Place(UnitControllerBase unit, Vector3 position, Quaternion rotation) =>
        (unit.Node.Position, unit.Node.Rotation) = (position, rotation);
}
