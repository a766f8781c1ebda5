using Tomoshibi.Content.MasterData;
using Tomoshibi.Content.Motions;

namespace Tomoshibi.Gallery;

/// <summary>A button for each skill of the company and of the night: it is played at once, in a battle that nobody wins.</summary>
static class SkillFilmScene
{
    [Scene("Skill films")]
    static IEnumerable<Node> Build()
    {
        MasterDecoder.SetupMaster(SampleTables.Read());
        return
        [
            .. Page.Of(new(150, 40), CompanySkills.All.Concat(NightSkills.All).Select(skill =>
                ListScene.MakeButton($"{MstUnit.instance.list.Find(unit => unit.unitSeriesId == skill.Series)!.name} {skill.Number - 10}", () => SkillFilm.Shoot(skill.Series, skill.Number - 11)))),
            new Node("Events") { Components = { new EventSystem() } },
        ];
    }
}
