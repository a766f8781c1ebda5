/*
 * Sets up to twelve units of the tables against each other and puts them through a round of hits.
 * `FighterDirector` asks the factory for the units when it starts and gathers them as they are
 * finished; `HitNext` then calls itself again every two seconds. Other scenes use the director
 * with their own `Count` and `Apart`, or just `Entry`, which turns a table row into what the
 * factory needs.
 */
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Gallery;

/// <summary>The company faces itself: battle units of both sides, as the tables dress and arm them.</summary>
static class FighterScene
{
    [Scene("Fighters")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        return
        [
            new Node("Events") { Components = { new EventSystem() } },
            new Node("Factory") { Components = { UnitTemplates.CreateFactory() } },
            new Node("Camera")
            {
                Tag = "MainCamera",
                LocalPosition = new(0, 2.1f, -6.4f),
                LocalEulerAngles = new(12, 0, 0),
                Components = { new Camera { Background = Theme.Night, FieldOfView = 34 } },
            },
            Blocks.Block(Page.Dusk, 0, new(0, -0.06f, 0), new(14, 0.1f, 8)),
            Blocks.Block(Page.Lamp, 0, Vector3.Zero, new(0.08f, 0.06f, 4)),
            new Node("Director") { Components = { new FighterDirector() } },
        ];
    }
}

/// <summary>Lets everybody come, and then shows what hits do to them.</summary>
sealed class FighterDirector : Component
{
    const int Columns = 3;

    public int Count = 12;

    /// <summary>From one to the next, across and away.</summary>
    public Vector2 Apart = new(1.1f, 1.5f);

    /// <summary>
    /// Filled by the factory's callback, so a unit that is finished late joins the next round of
    /// hits.
    /// </summary>
    readonly List<UnitController> _units = [];
    int _next;

    protected override void OnStarted()
    {
        // Tests open the scene without any content: then nobody comes.
        if (!AssetBundleController.ExistAsset("unitdbt")) return;

        // One unit per series, in the order of the table; there may be fewer than `Count`.
        var people = MstUnit.instance.list.DistinctBy(static unit => unit.unitSeriesId).Take(Count).ToList();
        for (var i = 0; i < people.Count; i++)
        {
            var isPlayer = i % 2 == 0;
            // Even numbers stand left, odd ones right, and pairs fill three columns before the
            // next row. With the default distances number 7 is pair 3: x = 1.1 on the right, z =
            // 1.5 - 0.6 = 0.9.
            var place = new Vector3((isPlayer ? -1 : 1) * (1 + i / 2 % Columns) * Apart.X, 0, i / 2 / Columns * Apart.Y - 0.6f);
            // Turned by 90 degrees either way, the sides look at each other across the middle.
            var rotation = Maths.FromEuler(new(0, isPlayer ? 90 : -90, 0));
            UnitFactory.instance!.CreateUnit(isPlayer, false, Entry(people[i], isPlayer), place, rotation, 0, unit =>
            {
                // Whoever was knocked over comes back here.
                unit.SetPosition(place, rotation);
                _units.Add(unit);
            });
        }

        CallLater(nameof(HitNext), 2);
    }

    [Handler]
    void HitNext()
    {
        // Four steps make a round of eight seconds: flinch, knockback, knockdown, and getting up
        // for those who are down. After the last one the round begins again.
        foreach (var unit in _units)
        {
            if (_next % 4 == 0) unit.PlayFlinch();
            if (_next % 4 == 1) unit.PlayKnockback();
            if (_next % 4 == 2) unit.PlaySkillKnockdown();
            if (_next % 4 == 3 && unit.EnterSkillKnockdown) unit.SkillPickOneselfUp();
        }

        _next++;
        // Each call asks for just one more, so without this line the hits would stop.
        CallLater(nameof(HitNext), 2);
    }

    public static GameEntryUnit Entry(MstUnit.Param unit, bool isPlayer)
    {
        // A unit without a row for outfit or weapon gets an empty one, so the entry is still made,
        // with the defaults of those rows.
        var outfit = MstDefaultAvatar.instance.Search(unit.id) ?? new();
        var weapon = MstWeapon.instance.Search(unit.weaponId1) ?? new();
        return new()
        {
            isPlayerSide = isPlayer,
            modelId = unit.modelId,
            unitSeriesId = unit.unitSeriesId,
            unit_mst_id = unit.id,
            job_mst_id = unit.jobId1,
            weapon_mst_id = weapon.id,
            weaponType = weapon.weaponType,
            weaponId = weapon.modelId,
            clothIds = [.. Models(outfit.upper, outfit.downer)],
            headIds = [.. Models(outfit.head)],
            maxHp = 1,
            hp = 1,
        };

        // Ids that the avatar table doesn't know give null and are dropped by `OfType`, so a
        // missing piece shortens the list.
        static IEnumerable<int> Models(params int[] ids) =>
            ids.Select(MstAvatar.instance.Search).OfType<MstAvatar.Param>().Select(static piece => piece.avatarId);
    }
}
