/*
 * Looks for gaps in the cast: companions in the master table who lack something that is shown, and
 * overrides that stand in the wrong source file. Both tests are queries that yield a sentence for
 * each failure and expect none, so one run names them all. A monster needs no portrait at rest,
 * and a body stands in for both figure and bearing.
 */
using System.Text.RegularExpressions;
using Tomoshibi.Content.Delivery;
using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Content.Tests;

public sealed partial class CastTests
{
    /// <summary>
    /// Runs once, before the first test, as the tables are only read here.
    /// </summary>
    static CastTests() => MasterDecoder.SetupMaster(ShippedTables.Read());

    /// <summary>Whoever of the company lacks something doesn't compile. Companions may be anybody.</summary>
    [Fact]
    public void CompanionsHaveAllThatIsShownOfThem() => Assert.Empty(
        from companion in MstSupportchar.instance.list
        let who = Cast.Find(MstUnit.instance.Search(companion.charUnitId)!.unitSeriesId)!
        from part in new (string Name, object? Own)[]
        {
            (nameof(who.AtRest), who as Monster ?? (object?)who.AtRest), (nameof(who.Home), who.Home), (nameof(who.Voice), who.Voice),
            (nameof(who.Figure), who.Body ?? (object?)who.Figure), (nameof(Human.Bearing), who.Body ?? (object?)(who as Human)?.Bearing),
            (nameof(who.Attack), who.Attack), (nameof(who.Skill), who.Skill), (nameof(who.GreatSkill), who.GreatSkill),
        }
        where part.Own is null
        select $"{who.Name} has no {part.Name}.");

    /// <summary>For a word of a skill no picture is painted again, so whatever one sees of somebody would stay old beside it.</summary>
    [Fact]
    public void MovesHoldNothingThatIsPainted()
    {
        string[] moves =
        [
            nameof(Character.Voice), nameof(Comrade.Cries), nameof(Human.Bearing), nameof(Creature.Blow),
            nameof(Character.Attack), nameof(Character.Skill), nameof(Character.GreatSkill),
        ];
        // Reads the source text itself, so the sources must be at hand when the tests run.
        Assert.Empty(
            from file in Workshop.FilesIn("Tomoshibi.Content/cast", "*.Moves.cs")
            from part in OverridePattern().Matches(File.ReadAllText(file))
            let name = part.Groups["name"].Value
            where !moves.Contains(name)
            select $"{name} doesn't belong into {Path.GetFileName(file)}.");
    }

    /// <summary>
    /// Four blanks and no more restrict it to members of an outermost class. The name is the last
    /// word before the parameters, the arrow, the brace or the line's end: "public override Move
    /// Attack =&gt; x" gives "Attack".
    /// </summary>
    [GeneratedRegex(@"^    public override .*?(?<name>\w+)(\(.*\))?( =>| \{|$)", RegexOptions.Multiline)]
    private static partial Regex OverridePattern();
}
