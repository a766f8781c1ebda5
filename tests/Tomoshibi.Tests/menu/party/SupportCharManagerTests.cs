/*
 * Checks levels, voice lines and icons of support characters against a small rule set that the
 * constructor installs before each test case, since xUnit builds the class anew for every one.
 * Level n of curve 100 begins at a total of 5 × n × (n − 1), and the expected numbers for growth
 * follow from that and from the caps of 5 and 10. Character 9 is in no table and shows what the
 * managers answer for an unknown id.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public class SupportCharManagerTests
{
    // Character 1 ends at level 5 of a curve that goes on to 10: 0, 10, 30, 60, 100, ...
    public SupportCharManagerTests() => TestRules.Set(new()
    {
        mst_supportchars =
        [
            new() { id = 1, charImageId = 12, expTypeId = 100, levelCap = 5, charSkillId2 = 8 },
            new() { id = 2, expTypeId = 100, levelCap = 10 },
        ],
        mst_supportchar_skills = [new() { id = 8, iconId = 80 }],
        mst_supportchar_level_exps =
        [
            .. Enumerable.Range(1, 10).Select(level => new MstSupportcharLevelExp.Param
            {
                id = 100 + level, type = 100, level = level, exp = 5 * level * (level - 1), maxCost = 20 + level,
            }),
            new() { id = 201, type = 200, level = 1 },
        ],
    });

    /// <summary>
    /// With 99 at level 4, one point is missing of a span of 100 − 60 = 40, and 20 more would make
    /// 119 but stop at the cap of 5. At the cap nothing is missing, yet the span still reads 150 −
    /// 100 = 50.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 4, 21, 6, 10, 2)]
    [InlineData(1, 4, 99, 24, 1, 40, 5)]
    [InlineData(1, 5, 100, 25, 0, 50, 5)]
    [InlineData(1, 6, 150, 0, 60, 60, 6)] // above its cap a character has no points
    [InlineData(2, 10, 450, 30, 0, 0, 10)]
    [InlineData(9, 1, 0, 0, 0, 1, 1)]
    public void ACharacterGrowsUpToItsCap(int character, int level, int exp, int cost, int missing, int span, int after)
    {
        var shown = new SupportChar { mst_id = character, level = level, exp = exp };

        Assert.Equal((cost, missing, span),
            (SupportCharManager.GetCost(shown), SupportCharManager.GetNextLevelExp(shown), SupportCharManager.GetNextBaseExp(shown)));
        // A gain of 0 must give back the stored level, even 6 above a cap of 5.
        Assert.Equal((level, after), (SupportCharManager.GetAttainedLevel(shown, 0), SupportCharManager.GetAttainedLevel(shown, 20)));
    }

    [Theory]
    [InlineData(1, false, "解放条件：レベルを2にする")]
    [InlineData(2, true, "")]
    public void TheLineForANewLevelOpensWithTheFirst(int level, bool isReleased, string condition)
    {
        var lines = SupportCharVoiceManager.GetSupportCharVoiceList(new() { mst_id = 1, level = level });

        Assert.Equal((10, 9 + (isReleased ? 1 : 0)), (lines.Count, lines.Count(static line => line.isReleased)));
        Assert.Equal(condition, lines[^1].releaseText);
        Assert.Empty(SupportCharVoiceManager.GetSupportCharVoiceList(new() { mst_id = 9 }));
    }

    [Theory]
    [InlineData(30, 3, 0, 30)]
    [InlineData(99, 4, 39, 1)]
    [InlineData(100, 5, 0, 0)]
    public void ATotalStandsAtALevel(int exp, int level, int gained, int missing)
    {
        // 99 stands 39 past the 60 of level 4 and 1 short of the 100 of level 5.
        var stand = SupportCharManager.GetLevelAndNextExp(100, exp, 5);

        Assert.Equal((level, 5, gained, missing), (stand.Level, stand.MaxLevel, stand.RestExp, stand.NextExp));
    }

    [Fact]
    public void OnlyAnUnknownCharacterIsWorthAWarning()
    {
        // The log's delegate is static, so it is put back in the finally block; otherwise later
        // tests would write into this list. Ids 0 and 9 both get the fallback icon, but just 9 may
        // warn.
        var (write, warnings) = (Log.Write, new List<string>());
        Log.Write = (_, text) => warnings.Add(text);
        try
        {
            Assert.Equal(("SupportCharIcon000012", "SupportCharIcon999999", "SupportCharIcon999999"),
                (SupportCharManager.GetIconResourceName(1), SupportCharManager.GetIconResourceName(0),
                    SupportCharManager.GetIconResourceName(9)));
        }
        finally
        {
            Log.Write = write;
        }
        Assert.Equal(["マスターデータに無い情報が指定されている:SupportcharMstID=9"], warnings);
        Assert.Equal((0, 80, 0),
            (SupportCharManager.GetSkillIconID1(1), SupportCharManager.GetSkillIconID2(1), SupportCharManager.GetSkillIconID2(9)));
    }
}
