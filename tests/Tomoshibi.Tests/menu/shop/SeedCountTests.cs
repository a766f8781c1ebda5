/*
 * Checks that the seed count dialog puts each number into its own field, and that Instance gives
 * another dialog once one is closing.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class SeedCountTests : IDisposable
{
    public SeedCountTests()
    {
        Runtime.Start();
        GameParts.Register();
    }

    public void Dispose() => Runtime.Stop();

    [Fact]
    public void EachCountStandsInItsOwnPlace()
    {
        var dialog = SeedCountDetailDialog.Instance!;
        // All seven numbers differ, so swapped fields would show; 1259 is the sum of the other
        // six.
        dialog.SetLifeSeedCount(1200, 35, 0);
        dialog.SetTechniqueSeedCount(7, 8, 9);
        dialog.SetJewelCount(1259);
        Assert.Equal(["1,200", "35", "0"], dialog._Numbers[..3].Select(static number => number.Value));
        Assert.Equal(["7", "8", "9", "1,259"], [.. dialog._Numbers[^3..].Select(static number => number.Value), dialog._Number_S_AllSeed.Value]);

        // One that is on its way out doesn't count as open.
        dialog.OnButton_Close();
        Assert.NotSame(dialog, SeedCountDetailDialog.Instance);
    }
}
