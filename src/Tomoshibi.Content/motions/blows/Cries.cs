using Tomoshibi.Engine;
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>What one of the people shouts in a fight. Everyday blows are silent: there are too many of them.</summary>
sealed class Cries(int series)
{
    // As long as a voice may take to be loaded.
    const float Patience = 1;

    /// <summary>Null for who has no voice.</summary>
    public static Cries? Of(int series) => MstUnitVoiceList.instance.Search(series) is null ? null : new(series);

    /// <summary>A moment late, as the blow that fells them may make them cry out, too.</summary>
    public AttackEffect[] WhenFallen => [Cry(UnitVoiceCategoryType.Dead, frame: 14)];

    /// <summary>Only half of the hits are answered with a cry, as a skill can hit all at once.</summary>
    public GroupRandomEffect[] WhenHit => [new() { effect = [Cry(UnitVoiceCategoryType.Damage)] }, new()];

    /// <param name="attack">The number of its motions.</param>
    public AttackEffect[] At(int attack) => attack switch
    {
        2 => [Cry(UnitVoiceCategoryType.Attack)],
        3 => [Cry(UnitVoiceCategoryType.Attack, 1)],
        11 => [Cry(UnitVoiceCategoryType.SkillA)],
        12 => [Cry(UnitVoiceCategoryType.SkillB)],
        _ => [],
    };

    AttackEffect Cry(UnitVoiceCategoryType category, int line = 0, int frame = 0)
    {
        var voice = MstUnitVoiceText.instance.list.Find(text => text.voiceCategoryType == category)!;
        var name = UnitVoiceManager.GetFilename(MstUnitVoiceList.instance.Search(series)!, voice, line);
        return new()
        {
            frame = frame,
            effect = Templates.Build(() => new("Cry")
            {
                Components =
                {
                    new VoiceAudioClip { m_ClipName = name },
                    new EventVoiceAudio { threeD = false, useStartSound = true },
                    new DestroyAtTime { destroyTime = Patience },
                },
            }),
        };
    }
}
