/*
 * Follows which units and memorials still carry a "new" mark, and how that knowledge is stored.
 * Marks belong to a series and not to a single id, so the constructor first fills the master
 * tables and then gives the player unit 11 and memorial 51. Tests call Initialize, which loads the
 * file or starts from what is owned, then Check to record a look, and IsNew to ask. Reloaded reads
 * the same file with a fresh manager.
 */
namespace Tomoshibi.Tests;

public sealed class NewItemInfoTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly NewItemInfoManager _seen = new();

    public NewItemInfoTests()
    {
        // Units 11 and 12 share series 10, while 21 is alone in series 20. The tables are created
        // for their side effect, so the objects are dropped.
        _ = new MstUnit
        {
            list = [new() { id = 11, unitSeriesId = 10 }, new() { id = 12, unitSeriesId = 10 }, new() { id = 21, unitSeriesId = 20 }],
        };
        _ = new MstEquipment { list = [new() { id = 51, equipmentSeriesId = 5 }] };
        Player.DebugClear();
        Player.Debug_OnlineSetup();
        Player.ReceivePlayerCommon(new PlayerCommon
        {
            update_data = new() { units = [new Unit { id = 1, mst_id = 11 }], memorias = [new Memorial { id = 1, mst_id = 51 }] },
        });
    }

    static string MainFile => SaveFileUtility.GetCachePath() + "/ninfo";

    public void Dispose()
    {
        Player.DebugClear();
        _folders.Dispose();
    }

    static NewItemInfoManager Reloaded()
    {
        var next = new NewItemInfoManager();
        next.Initialize();
        return next;
    }

    [Fact]
    public void WithoutAFileAllThatIsOwnedCountsAsSeen()
    {
        _seen.Initialize();

        // Unit 12 is not owned, but 11 of the same series is, so the mark is absent.
        Assert.False(_seen.IsNew(new Unit { mst_id = 12 }));
        Assert.False(_seen.IsNew(new Memorial { mst_id = 51 }));
        Assert.True(_seen.IsNew(new Unit { mst_id = 21 }));
    }

    [Fact]
    public void ALookAtOneVariantClearsTheMarkOfItsSeriesForGood()
    {
        _seen.Initialize();
        // The dictionary also shows units that are not owned.
        _seen.Check(new Unit { id = 0, mst_id = 21 });
        // Memorials 99 and 98 are not in the table. After a look at 99, 98 is not new either,
        // while unit 99, just as unknown, keeps its mark below.
        _seen.Check(new Memorial { mst_id = 99 });
        var written = File.ReadAllBytes(MainFile);
        // A repeated look teaches nothing new and must leave the file byte for byte the same.
        _seen.Check(new Unit { id = 0, mst_id = 21 });
        Assert.Equal(written, File.ReadAllBytes(MainFile));

        var next = Reloaded();
        Assert.False(next.IsNew(new Unit { mst_id = 21 }));
        Assert.False(next.IsNew(new Memorial { mst_id = 98 }));
        Assert.True(next.IsNew(new Unit { mst_id = 99 }));
    }

    [Fact]
    public void ADamagedFileGivesWayToTheOldCopy()
    {
        _seen.Initialize();
        _seen.Check(new Unit { mst_id = 21 });
        // The second look moves the first save to the old copy. Series 20 is then recorded in both
        // files, so either one can answer for unit 21.
        _seen.Check(new Unit { mst_id = 99 });
        var (good, old) = (File.ReadAllBytes(MainFile), File.ReadAllBytes(MainFile + "old"));
        var random = new Random(5);
        var known = 0;

        for (var i = 0; i < 500; i++)
        {
            File.WriteAllBytes(MainFile, Mutations.Of(good, random));
            if (!Reloaded().IsNew(new Unit { mst_id = 21 })) known++;
            // Loading a damaged file must not replace the old copy with it.
            Assert.Equal(old, File.ReadAllBytes(MainFile + "old"));
        }

        // Damage that strikes nothing but an id goes unnoticed.
        Assert.InRange(known, 450, 500);
    }
}
