/*
 * Builds battle figures through UnitFactory out of test content and checks what stands there
 * afterwards. The constructor starts the runtime on a ContentServer, collects the log and
 * registers the content, but publishes nothing yet. A test that needs figures first changes
 * content or sets trouble as it likes, then calls Open, which publishes, loads the catalogue and
 * makes the factory. The factory answers through callbacks while frames run, so the tests step
 * frames until an answer is there and then look at the unit, the log or the names requested from
 * the server.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class UnitFactoryTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly ContentServer _server = new();
    readonly List<string> _log = [];
    /// <summary>
    /// Stays null until Open has run, so a test must call Open before it asks for a figure.
    /// </summary>
    UnitFactory _factory = null!;

    public UnitFactoryTests()
    {
        Runtime.Start(new() { Http = _server });
        // Messages go into a list, because the log is where the factory names what it could not
        // find.
        Log.Write = (_, text) => _log.Add(text);
        TestFigures.AddContent();
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    /// <summary>
    /// Call it after content has been added or replaced: what is added later is not in the
    /// published catalogue.
    /// </summary>
    void Open()
    {
        TestContent.Publish();
        Assert.True(TestContent.LoadCatalogue(ContentServer.Address));
        // Drops the requests made for the catalogue, so that only those made for figures are left
        // to check.
        _server.Requests.Clear();
        _factory = new Node("Factory").Add(UnitTemplates.CreateFactory());
    }

    /// <summary>
    /// The ids come back in bundle names, padded to six digits: cloth 120 is asked for as
    /// avatar000120, head 3 as head000003, weapon 5 as weapon000005.
    /// </summary>
    static EntryUnit Fighter(int modelId = 10) => new()
    {
        modelId = modelId, clothIds = [120], headIds = [3], shieldId = 9, weaponType = WeaponType.Knife, weaponId = 5,
    };

    /// <summary>
    /// Turns the callback into a plain return value by running frames until the unit has been
    /// handed over.
    /// </summary>
    UnitControllerPose CreatePose(EntryUnit eu, bool reverse = false)
    {
        UnitControllerPose? pose = null;
        var place = new ModelTrans(Vector3.One, Quaternion.Identity, 2);
        _factory.CreateUnitPose(isOnlyModel: false, eu, place, reverse, useSubUnit: true, (unit, _) => pose = unit);
        Frames.Until(() => pose is not null);
        return pose!;
    }

    [Fact]
    public void AFigureHasAllThatItsEntrySays()
    {
        Open();
        var unit = CreatePose(Fighter());
        Assert.Equal("idle", unit.motionSet!.normal!.idle!.Name);
        // There are three places for skills, and a place without one is null instead of being left
        // out.
        Assert.Equal(["slash", null, null], unit.motionSet.skills.Select(skill => skill?.skill!.Name));
        // A knife is held in both hands, whereas the bow further down is held in the left one
        // alone.
        Assert.Equal(("Knife", "Knife"), (unit.rightWeapon!.Name, unit.leftWeapon!.Name));
        Assert.Equal("head_item", Util.FindInChildren(unit.Node, "Crown thing")!.Parent!.Name);
        Assert.Equal("R_item", Util.FindInChildren(unit.Node, "Shield thing")!.Parent!.Name);
        Assert.Equal(Vector3.One, unit.Node.Position);
        Assert.Contains("avatar000120", _server.Requests);

        // The ghost stands there unseen; the other further body is in no table.
        Assert.Equal(2, unit.subUnits.Length);
        // An override of 0 hides the ghost, yet its model is loaded and can be checked.
        Assert.Equal((0, "Ghost"), (unit.subUnits[0]!.VisibleOverride(), unit.subUnits[0]!.model!.Name));
        Assert.Null(unit.subUnits[1]);
    }

    [Fact]
    public void EnemiesWearWhatIsMadeForTheirSide()
    {
        Open();
        CreatePose(Fighter(), reverse: true);
        // With reverse set, cloth 120 is replaced by 121, and the bundle of 120 is not even
        // requested.
        Assert.Contains("avatar000121", _server.Requests);
        Assert.DoesNotContain("avatar000120", _server.Requests);
    }

    /// <summary>
    /// In the first three rows only a part or the motions are missing, so the figure keeps its own
    /// body. In the others the body itself can't be had and a neutral one comes. The rows with
    /// "none" block nothing: there the model id causes the failure. In the last row the table is
    /// gone, so even the known id 10 isn't found.
    /// </summary>
    [Theory]
    [InlineData(10, "head000003", "Body", "Head model 3 is not found!")]
    [InlineData(10, "weapon000005", "Body", "Weapon model 5 is not found!")]
    [InlineData(10, "umdb_calm", "Body", "Motions calm are not found!")]
    [InlineData(10, "avatar000120", "Neutral", "Avatar model 120 is not found!")]
    [InlineData(12, "none", "Neutral", "Model Nowhere is not found!")]
    [InlineData(77, "none", "Neutral", "Unit model 77 is not in the table: a neutral figure stands in.")]
    [InlineData(10, "unitdbt", "Neutral", "Unit model 10 is not in the table: a neutral figure stands in.")]
    public void WhatIsMissingIsNamedAndAFigureComesAllTheSame(int modelId, string missing, string body, string message)
    {
        // Set before Open, so that it already holds for the first thing the factory asks for.
        _server.Trouble[missing] = () => ContentServer.Status(404);
        Open();
        var unit = CreatePose(Fighter(modelId));
        Frames.Run(0.1);
        Assert.Contains(message, _log);
        Assert.Equal(body, unit.model!.Name);
        Assert.NotEmpty(unit.Node.GetAllInChildren<SkinnedMeshRenderer>());
    }

    [Fact]
    public void FightersAndActorsAreBuiltFromTheSameParts()
    {
        Open();
        TestRules.Set(new() { mst_units = [new() { id = 7, size = 150 }] });
        var eu = new GameEntryUnit { modelId = 10, unit_mst_id = 7, maxHp = 5, clothIds = [120], weaponType = WeaponType.Bow, weaponId = 5 };
        UnitController? fighter = null;
        UnitControllerMovie? actor = null;
        // Keeps the last progress reported under each number. The numbers start at the 2000 passed
        // in, and a smallest value of 1 means that each part reported was finished.
        var progress = new SortedDictionary<int, float>();
        _factory.CreateUnit(false, false, eu, Vector3.UnitX, Quaternion.Identity, 2000,
            unit => fighter = unit, (part, number) => progress[number] = part);
        _factory.CreateUnitMovie(true, eu, Vector3.UnitX, Quaternion.Identity, unit => actor = unit);
        Frames.Until(() => fighter is not null && actor is not null);

        Assert.IsType<UnitControllerNonePlayer>(fighter);
        Assert.Equal((2000, 1), (progress.Keys.Min(), progress.Values.Min()));
        foreach (var unit in new UnitControllerBase[] { fighter, actor! })
        {
            // The size of 150 in the rules is a percentage: it gives a scale of 1.5, and a
            // modelSize of 0.6 * 1.5 = 0.9 just below.
            Assert.Equal((new Vector3(1.5f), Vector3.UnitX, 2), (unit.Node.LocalScale, unit.Node.Position, unit.subUnits.Length));
            Assert.Equal((null, "L_item"), (unit.rightWeapon, unit.leftWeapon!.Parent!.Name));
            Assert.Equal(0.6f * 1.5f, unit.modelSize, 0.001f);
        }

        Frames.Run(1);
        Assert.Equal("idleRelax", actor!.activeClipName);
        actor.AlphaOverride(0);
        Frames.Run(0.1);
        // At an alpha of 0 the renderer is switched off altogether, which takes effect while
        // frames run.
        Assert.False(actor.model!.GetInChildren<SkinnedMeshRenderer>()!.Enabled);
    }

    [Fact]
    public void ABodyThatCannotBePutTogetherIsReplaced()
    {
        var broken = TestFigure.Model();
        // The model still loads without trouble; it is only when its meshes are put together that
        // one is missing. This reaches another path than a bundle that can't be found.
        broken.Get<MeshLink>()!.m_CharMesh!.Get<CharacterMeshRoot>()!.m_SkinnedMeshRenderer!.Mesh = null;
        TestContent.Add("Body", broken);
        Open();
        var unit = CreatePose(Fighter());
        Assert.NotEqual("Body", unit.model!.Name);
        // Only the body is replaced. The motions are still those of the entry asked for.
        Assert.Equal("idle", unit.motionSet!.normal!.idle!.Name);
    }

    [Fact]
    public void OfQuickRequestsForOneStageOnlyTheNewestIsBuilt()
    {
        Open();
        var built = new List<int>();
        for (var i = 1; i <= 3; i++)
        {
            // A copy for each round, since the callbacks run after the loop and would otherwise
            // all see the final value of i, which is 4.
            var number = i;
            var eu = new EntryUnit { modelId = i == 3 ? 11 : 10, weaponType = i == 3 ? WeaponType.None : WeaponType.Knife, weaponId = 5 };
            _factory.CreateUnitPose(isOnlyModel: true, eu, new(), reverse: false, useSubUnit: false, (unit, _) =>
            {
                built.Add(number);
                // The third request differs from the others in model and weapon, so this also
                // shows that nothing of an older request got into the figure.
                Assert.Equal(("Ghost", null), (unit.model!.Name, unit.rightWeapon));
            });
        }

        // Figures for other stages, and those that are only loaded, don't replace the request that waits.
        _factory.PreloadUnitPose(Fighter(), reverse: false, useSubUnit: false);
        CreatePose(Fighter());
        Frames.Until(() => built.Count > 0);
        // Gives the two older requests time to be answered, which would add 1 or 2 to the list.
        Frames.Run(0.5);
        Assert.Equal([3], built);
    }

    /// <summary>Scenes overlap for a moment.</summary>
    [Fact]
    public void TheFactoryOfAnOldSceneLeavesTheNewOneInCharge()
    {
        Open();
        var next = new Node("Next").Add(UnitTemplates.CreateFactory());
        // The new factory already holds the static instance when the old one goes, so the old one
        // may clear it only if it is still its own.
        _factory.Node.Destroy();
        Runtime.Step(Frames.Length);
        Assert.Same(next, UnitFactory.instance);
    }

    [Fact]
    public void TheMotionsForTheWeaponCountMostThenTheJobThenTheShield()
    {
        UnitDBT.MotionSet Set(WeaponType weapon, JobMotionType job, bool shield) =>
            new() { weaponType = weapon, jobMotionType = job, useShield = shield };
        // The wish is always an archer with a shield; only the weapon and the sets on offer
        // change.
        UnitDBT.MotionSet? Choose(WeaponType weapon, params UnitDBT.MotionSet[] sets) =>
            UnitFactory.ChooseMotionSet(sets, weapon, JobMotionType.Archer, useShield: true);

        var archer = Set(WeaponType.Bow, JobMotionType.Archer, false);
        var anyArcher = Set(WeaponType.None, JobMotionType.Archer, false);
        var shield = Set(WeaponType.None, JobMotionType.Mercenary, true);
        var sword = Set(WeaponType.Sword, JobMotionType.Archer, true);
        // Both sets fit the bow. The right job without a shield beats the right shield with the
        // wrong job.
        Assert.Same(archer, Choose(WeaponType.Bow, Set(WeaponType.Bow, JobMotionType.Fencer, true), archer));
        // A set for no particular weapon beats one for a sword, though the sword's fits in both
        // job and shield. Between the two general sets the job decides.
        Assert.Same(anyArcher, Choose(WeaponType.Gun, sword, shield, anyArcher));
        // Neither weapon fits a gun, but a set for another weapon is still better than none, and
        // here the shield decides. Null comes only from an empty list.
        Assert.Same(sword, Choose(WeaponType.Gun, sword, archer));
        Assert.Null(Choose(WeaponType.Gun));
    }
}
