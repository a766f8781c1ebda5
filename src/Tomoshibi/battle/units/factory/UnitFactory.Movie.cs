/*
 * Queues an actor's parts and talk icon in one LoadList and waits once for both. Load callbacks
 * fill the parts, so the figure is assembled only after that wait. The caller gets it last, placed
 * and with its sub-units.
 */
namespace Tomoshibi;

public sealed partial class UnitFactory
{
    /// <summary>Builds an actor for a film of the story.</summary>
    public Routine CreateUnitMovie(
        bool bPlayer, EntryUnit eu, Vector3 position, Quaternion rotation, Action<UnitControllerMovie> onComplete) =>
        StartRoutine(_CreateUnitMovie(bPlayer, eu, position, rotation, onComplete));

    IEnumerator _CreateUnitMovie(
        bool bPlayer, EntryUnit eu, Vector3 position, Quaternion rotation, Action<UnitControllerMovie> onComplete)
    {
        var (parts, loads) = (new UnitParts(), new LoadList());
        Node? talkIcon = null;
        yield return LoadParts(eu, isEnemy: !bPlayer, useSubUnit: true, subUnitsAreEnemies: false, parts, loads);
        loads.Add(_ => LoadAsset<Node>(ResourceNames.UnitIcon(eu.unitSeriesId), icon => talkIcon = icon));
        yield return loads.Wait();

        // The inner parts is the argument, not the local: if initializing throws, Build calls this
        // again with a neutral body and no equipment.
        var unit = Build<UnitControllerMovie>(unitMoviePlayerTemplate!, parts, (unit, parts) => unit.Initialize(
            parts.Body!, parts.RightWeapon, parts.LeftWeapon, parts.Accessories, parts.AccessoryBones, parts.Clothes,
            talkIcon, parts.Unit, eu));
        Place(unit, position, rotation);
        unit.subUnits = BuildSubUnits(parts, unitBridgeTemplate!, !bPlayer, position, rotation);
        Util.Guard(() => onComplete(unit));
    }
}
