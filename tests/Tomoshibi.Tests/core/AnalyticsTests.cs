/*
 * Compares the analytics log in the cache folder with the lines that purchase, login and
 * quest-finish calls should have written. The tests make their calls first and then read Sent,
 * which parses the log line by line as JSON, skips the leading property because the time differs
 * from run to run, and joins the remaining values with spaces.
 */
using System.Text.Json;

namespace Tomoshibi.Tests;

public sealed class AnalyticsTests : IDisposable
{
    readonly TestFolders _folders = new();

    static string LogFile => SaveFileUtility.GetCachePath() + "/analytics.log";

    public void Dispose() => _folders.Dispose();

    /// <summary>Each event's values without its time.</summary>
    static string[] Sent => File.Exists(LogFile)
        ? [.. File.ReadLines(LogFile)
            .Select(line => string.Join(" ", JsonDocument.Parse(line).RootElement.EnumerateObject().Skip(1).Select(p => p.Value)))]
        : [];

    [Fact]
    public void APurchaseIsASpendInWholeUnitsToo()
    {
        // Halves round to the even neighbour: 2.5 is spent as 2 and 3.5 as 4, so neither
        // truncating nor rounding up would pass. The null currency leaves an empty value, hence
        // the trailing space.
        TelemetryCall.Purchase("stone_1", 2.5, null);
        TelemetryCall.Purchase("stone_2", 3.5, "JPY");
        TallyCall.LogLogin("normal", true);

        Assert.Equal(
            ["telemetry purchase stone_1 2.5 ", "telemetry spend stone_purchase stone_purchase 2",
             "telemetry purchase stone_2 3.5 JPY", "telemetry spend stone_purchase stone_purchase 4", "tally login normal True"], Sent);
    }

    /// <summary>
    /// Categories and names are paired by position, and an empty part still counts: "a," with "x,y"
    /// gives "a x" and " y". Lists of unequal length send nothing, nor do two empty texts.
    /// </summary>
    [Theory]
    [InlineData("a,b", "x,y", "a x", "b y")]
    [InlineData("a,", "x,y", "a x", " y")]
    [InlineData("a,b", "x")]
    [InlineData("", "")]
    public void AClearedStageSendsItsPairs(string categories, string names, params string[] pairs)
    {
        _ = new MstStage { list = [new() { id = 7, telemetryCategory = categories, telemetrySubCategory = names }] };

        QuestFinishTelemetryManager.Call(7);
        // No stage has id 8, so this call must add no line.
        QuestFinishTelemetryManager.Call(8);

        Assert.Equal(pairs.Select(pair => $"telemetry event {pair} 1"), Sent);
    }

    [Fact]
    public void AFailingLogHarmsNobody()
    {
        // A directory at the log's path makes writing impossible; the test passes if no exception
        // escapes.
        Directory.CreateDirectory(LogFile);

        TallyCall.LogCustom("start up");
    }
}
