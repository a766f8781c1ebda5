namespace Tomoshibi.Gallery;

/// <summary>Films one skill after the other, and lays the pictures of each side by side: so all can be looked through at once.</summary>
/// <param name="who">Only skills of those with that in their names.</param>
/// <param name="isDouble">At the battle's double speed.</param>
sealed class SkillReel(string folder, string who, bool isDouble) : Component
{
    // Frames from one picture to the next, and how long the battle is looked at after the skill.
    const int Step = 3, Rest = 12;

    protected override void OnStarted() => StartRoutine(ShootAll());

    IEnumerator ShootAll()
    {
        // Whole words first: a short name may be a part of others.
        var skills = SkillFilmScene.All.Where(skill => $" {skill.Name} ".Contains($" {who} ")).ToArray();
        if (skills.Length == 0) skills = [.. SkillFilmScene.All.Where(skill => skill.Name.Contains(who))];
        if (skills.Length == 0) Log.Error($"Nobody with a skill is called \"{who}\". There are: {string.Join(", ", SkillFilmScene.All.Select(static skill => skill.Name))}");

        foreach (var (name, series, number) in skills)
        {
            if (SkillFilm.Shoot(series, number, isDouble) is not { } film) break;

            while (!SkillFilm.IsPlaying) yield return null;
            var sheet = new ScreenSheet(columns: 4, width: 400);
            for (var (frame, rest) = (0, Rest); rest > 0; frame++)
            {
                if (!SkillFilm.IsPlaying) rest--;
                yield return Wait.EndOfFrame;
                if (frame % Step == 0) sheet.Take();
            }

            sheet.Save(Path.Combine(folder, name.Replace(' ', '-') + ".png"));
            film.Node.Destroy();
        }

        Device.Quit();
    }
}
