using Tomoshibi.Content.MasterData;

namespace Tomoshibi.Content.Tests;

public sealed class CastTests
{
    static CastTests() => MasterDecoder.SetupMaster(SampleTables.Read());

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
}
