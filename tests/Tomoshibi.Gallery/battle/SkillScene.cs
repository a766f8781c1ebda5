/*
 * Shows a skill's score as rows of boxes below the stage it plays on. Build writes the score once
 * and gives the same timeline to the stage and to the rows, so the boxes match what is played. The
 * slider joins the two halves: the stage moves it while playing, and dragging it moves the stage.
 */
namespace Tomoshibi.Gallery;

/// <summary>A skill with all its tracks. Its time can be dragged to and fro: everything follows.</summary>
static class SkillScene
{
    const float Left = 250;
    const float Width = 960;
    const float RowHeight = 26;

    [Scene("Skill timeline")]
    static IEnumerable<Node> Build()
    {
        var skill = SkillPiece.Write();
        var stage = new SkillStage(skill);
        var panel = Kit.Box("Panel", 0, 416, 1280, 304, new Image { Color = Page.Paper });
        var slider = Kit.Slider("Time", Left, 8, Width, 0, (float)skill.Duration);
        var play = Kit.Button("Play", 40, 8, 160, 40);
        panel.Children.Add(play);
        // Nine tracks fit: the last row starts at 54 + 8 * 26 = 262, and a tenth would run over
        // the panel's 304.
        for (var row = 0; row < skill.Tracks.Length; row++) AddRow(panel, skill.Tracks[row], 54 + row * RowHeight, skill.Duration);
        panel.Children.Add(slider);

        // Must be set before the stage starts, since its OnStarted listens to the slider.
        stage.Slider = slider.Get<Slider>()!;
        play.Get<Button>()!.Clicked.Add(stage.TogglePlay);
        return
        [
            new Node("Events") { Components = { new EventSystem() } },
            .. stage.Build(),
            new UINode("Canvas") { Components = { new Canvas() }, Children = { panel } },
        ];
    }

    static void AddRow(UINode panel, TimelineTrack track, float y, double duration)
    {
        var name = track.GetType().Name.Replace("Skill", "").Replace("Track", "");
        panel.Children.Add(Kit.Label(name, 40, y, 200, RowHeight - 4, 17));
        // The slider's handle runs within its track by half its own width.
        foreach (var clip in track.Clips)
            panel.Children.Add(Kit.Box(name, Left + 16 + (Width - 32) * (float)(clip.Start / duration), y,
                (Width - 32) * (float)(clip.Duration / duration) - 3, RowHeight - 5, Kit.Rounded(Page.Dusk.WithAlpha(0.75f), 6)));
    }
}
