/*
 * Loads the skill preview scene, gives its stage a player figure and a part for each of four enemy
 * places, and plays a short timeline to its end. Witness rides on the effect of that timeline and
 * keeps the last line-up and clip time it was handed. The test compares these with the parts
 * chosen and with the timeline's duration.
 */
using Tomoshibi.Engine;
using static Tomoshibi.Tests.SkillStage;
using Part = Tomoshibi.SkillTimelineSetter.Part;

namespace Tomoshibi.Tests;

public sealed class SkillPreviewTests : IDisposable
{
    readonly TestFolders _folders = new();

    public SkillPreviewTests()
    {
        Runtime.Start();
        GameParts.Register();
        TestRules.Set(new());
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    /// <summary>Without any content neutral figures stand in, on no ground.</summary>
    [Fact]
    public void ASkillIsShownToWhomeverOneChoosesUpToItsLastMoment()
    {
        Scenes.Load(UnitPreviewSetup.SceneName);
        Frames.Until(static () => Node.FindComponent<SkillTimelineSetter>() is not null);
        var stage = Node.FindComponent<SkillTimelineSetter>()!;
        // The figure is handed over through a callback, so the stage has its player unit only once
        // that has run; hence the wait on the next line.
        UnitFactory.instance!.CreateUnitPose(isOnlyModel: false, new EntryUnit(), new(), reverse: false, useSubUnit: false, (figure, _) => stage.PlayerUnit = figure);
        Frames.Until(() => stage.PlayerUnit is not null);
        (stage[0], stage[1], stage[2], stage[3]) = (Part.InvolvedTarget, Part.Target, Part.Onlooker, Part.SubTarget);
        // Three and a half frames, so the end falls between two frames. Stopping at the last whole
        // frame would give 3 and overshooting would give 4.
        var duration = Frames.Length * 3.5;
        // The clip starts at 0 and is twice as long as the timeline, so its time equals the
        // timeline's and its own end cannot hide an overshoot.
        var timeline = new Timeline
        {
            Duration = duration,
            Tracks = [new SkillEffectTrack { Clips = [Clip(new SkillEffectAsset { effect = Template("Witness", new Witness()) }, duration: duration * 2)] }],
        };

        var show = stage.StartRoutine(stage.Play(timeline));
        Frames.Until(() => show.IsDone);

        var cast = Witness.LineUp!;
        // The middle of the front row is aimed at first.
        Assert.Equal(stage.EnemyUnits.Take(2), cast.targetUnits);
        // The place set as InvolvedTarget comes second here although it has index 0. The Onlooker
        // appears in neither list, so the sub targets begin after three units.
        Assert.Equal([false, true], cast.involvedTargetUnits);
        Assert.Equal(stage.EnemyUnits.Skip(3), cast.subTargetUnits);
        Assert.Equal(duration, Witness.LastTime, 6);
        Assert.False(SkillMovieController.instance!.Playing);
    }

    sealed class Witness : Component, ITLEffect
    {
        /// <summary>
        /// Static, so the test can read the values without finding the node that played the effect,
        /// even after it is gone.
        /// </summary>
        public static TimelineBaseUnitLineUp? LineUp { get; private set; }

        public static double LastTime { get; private set; }

        /// <summary>
        /// Each call overwrites the one before, so what remains is the state at the last frame
        /// processed.
        /// </summary>
        public void ProcessFrame(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu) => (LineUp, LastTime) = (tbulu, clip.Time);
    }
}
