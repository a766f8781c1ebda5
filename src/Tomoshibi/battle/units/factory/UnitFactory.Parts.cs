/*
 * Turns an EntryUnit into a filled UnitParts. LoadParts looks up the table rows first, because
 * they name the body and the sub-units, then queues a load for each model. Its end doesn't mean
 * that the models are there: the caller must wait for the LoadList before reading the body or the
 * pieces. Missing content is logged and leaves a gap in the parts, which Build later bridges with
 * a neutral figure where needed.
 */
namespace Tomoshibi;

public sealed partial class UnitFactory
{
    const string HeadBone = "head_item";

    /// <summary>Looks a unit up in the tables, and starts to load all that it is put together from.</summary>
    /// <param name="isEnemy">Costumes that the enemy's side has of its own are taken.</param>
    IEnumerator LoadParts(EntryUnit eu, bool isEnemy, bool useSubUnit, bool subUnitsAreEnemies, UnitParts parts, LoadList loads)
    {
        UnitDatabase.Unit? unit = null;
        yield return LoadUnitDB(eu.modelId, eu.weaponType, eu.jobMotionType, eu.shieldId != 0, loads, found => unit = found);
        parts.Unit = unit ?? MakeNeutralUnit(eu, loads);
        if (useSubUnit)
        {
            // Places match the table's subUnits by index; an unknown body leaves its place null
            // instead of moving the later ones up.
            parts.SubUnits = new UnitParts?[parts.Unit.subUnits.Length];
            for (var i = 0; i < parts.SubUnits.Length; i++)
            {
                var sub = parts.Unit.subUnits[i];
                yield return LoadUnitDB(sub.modelId, WeaponType.None, JobMotionType.None, false, loads, found => unit = found);
                if (unit is null) continue;

                var subParts = parts.SubUnits[i] = new UnitParts { Unit = unit };
                LoadBody(subParts, loads);
                foreach (var id in sub.avatorIds) LoadClothAsset(CostumeFor(id, subUnitsAreEnemies), subParts, loads);
            }
        }

        foreach (var id in eu.headIds ?? [])
            LoadPiece(ResourceNames.HeadModel(id), HeadBone, $"Head model {id} is not found!", parts, loads);
        foreach (var id in eu.accessoryIds ?? [])
            LoadPiece(ResourceNames.AccessoryModel(id), HeadBone, $"Accessory model {id} is not found!", parts, loads);
        if (eu.shieldId != 0)
        {
            // The bone counts only for a rigid shield; a skinned one goes to Clothes, which
            // carries no bones.
            var bone = eu.weaponType == WeaponType.Bow ? "L_item" : "R_item";
            LoadPiece(ResourceNames.ShieldModel(eu.shieldId), bone, $"Shield model {eu.shieldId} is not found!", parts, loads);
        }

        foreach (var id in eu.clothIds ?? []) LoadClothAsset(CostumeFor(id, isEnemy), parts, loads);
        if (eu.weaponType != WeaponType.None && eu.weaponId != 0) LoadWeaponAsset(eu.weaponId, eu.weaponType, parts, loads);
        LoadBody(parts, loads);
    }

    /// <summary>A unit that the tables don't know moves like the first one that they do, so that it can fight.</summary>
    UnitDatabase.Unit MakeNeutralUnit(EntryUnit eu, LoadList loads)
    {
        Log.Error($"Unit model {eu.modelId} is not in the table: a neutral figure stands in.");
        // The model name stays empty, so LoadBody queues nothing and Build puts in the neutral
        // body. Without a loaded table the sets are empty.
        var sets = unitDBT?.unit.FirstOrDefault()?.motionSet ?? [];
        return Resolve(new() { modelId = eu.modelId }, ChooseMotionSet(sets, eu.weaponType, eu.jobMotionType, eu.shieldId != 0), loads);
    }

    /// <summary>
    /// The enemy's variant of a costume has the next id: for 120 on the enemy's side, 121 is taken
    /// if that asset exists, otherwise 120.
    /// </summary>
    static int CostumeFor(int id, bool isEnemy) =>
        isEnemy && AssetBundleController.ExistAsset(ResourceNames.AvatarModel(id + 1).ToLowerInvariant()) ? id + 1 : id;

    void LoadBody(UnitParts parts, LoadList loads)
    {
        var name = parts.Unit.model;
        if (name.Length == 0) return;

        loads.Add(onProgress => LoadAsset<Node>(ResourceNames.UnitModel(name), body =>
        {
            parts.Body = body;
            if (body is null) Log.Error($"Model {name} is not found!");
        }, onProgress));
    }

    /// <summary>
    /// Only a missing costume marks the parts as undressed, which makes Build replace the whole
    /// body; a missing head, accessory or shield is just left out.
    /// </summary>
    void LoadClothAsset(int id, UnitParts parts, LoadList loads) => LoadPiece(
        ResourceNames.AvatarModel(id), HeadBone, $"Avatar model {id} is not found!", parts, loads, () => parts.IsUndressed = true);

    void LoadPiece(string path, string bone, string error, UnitParts parts, LoadList loads, Action? onMissing = null)
    {
        // Reserved before the load starts, so pieces keep the order of the requests whichever load
        // ends first.
        var place = parts.Reserve(bone);
        loads.Add(onProgress => LoadAsset<Node>(path, piece =>
        {
            // An asset without an EquipMeshRoot counts as missing too; its place stays null and is
            // skipped by Accessories and Clothes.
            if (piece?.Get<EquipMeshRoot>() is not null)
            {
                parts.SetPiece(place, piece);
                return;
            }

            Log.Error(error);
            onMissing?.Invoke();
        }, onProgress));
    }

    void LoadWeaponAsset(int id, WeaponType weaponType, UnitParts parts, LoadList loads)
    {
        loads.Add(onProgress => LoadAsset<Node>(ResourceNames.WeaponModel(id), weapon =>
        {
            // A missing weapon leaves the hand empty, and the figure is still built.
            if (weapon is null) Log.Error($"Weapon model {id} is not found!");
            else parts.SetWeapon(weaponType, weapon);
        }, onProgress));
    }
}
