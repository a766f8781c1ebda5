using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Motions;

namespace Tomoshibi.Gallery;

/// <summary>A button for each skill of the company, its companions and the night: it is played at once, in a battle that nobody wins.</summary>
static class SkillFilmScene
{
    public const string Name = "Skill films";

    /// <summary>Named after their owners, and counted.</summary>
    public static IEnumerable<(string Name, int Series, int Number)> All =>
        from skill in SkillScores.All
        group skill by skill.Series into own
        from skill in own.Index()
        select ($"{MstUnit.instance.list.Find(unit => unit.unitSeriesId == own.Key)!.name} {skill.Index + 1}", own.Key, skill.Item.Number);

    [Scene(Name)]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(ShippedTables.Read());
        return
        [
            .. Page.Of(new(150, 32), All.Select(skill => ListScene.MakeButton(skill.Name, () => SkillFilm.Shoot(skill.Series, skill.Number)))),
            new Node("Events") { Components = { new EventSystem() } },
        ];
    }
}
