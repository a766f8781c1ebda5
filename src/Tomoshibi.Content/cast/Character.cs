using Tomoshibi.Content.Art;
using Tomoshibi.Content.Models;
using Tomoshibi.Content.Sounds;

namespace Tomoshibi.Content;

/// <summary>
/// Somebody in the game, with all that is theirs alone. How everybody is painted, modelled, moved and heard lies in art, models, motions and
/// sound, which ask here for what differs. Whoever lacks something has null there.
/// </summary>
/// <param name="series">Their number in the tables.</param>
/// <param name="name">As the story's scenes call them.</param>
abstract class Character(int series, string name)
{
    public int Series => series;

    public string Name => name;

    /// <summary>The portrait of those who show what they feel, as they rest in the camp.</summary>
    public virtual Portrait? AtRest => null;

    /// <summary>As they take part in the story. Where somebody lacks this pose or one of the next, another takes its place.</summary>
    public virtual Portrait? InStories => AtRest;

    /// <summary>As they speak there with their hands.</summary>
    public virtual Portrait? Lively => InStories;

    /// <summary>As they are angry there, with hands that say so.</summary>
    public virtual Portrait? Angry => Lively;

    /// <summary>As they draw back there.</summary>
    public virtual Portrait? Low => InStories;

    /// <summary>As they put their palms together there, before a meal or for a good night.</summary>
    public virtual Portrait? Thankful => Low;

    /// <summary>As they face each other in the arena.</summary>
    public virtual Portrait? Fighting => AtRest;

    /// <summary>As they wait for the player.</summary>
    public virtual Portrait? Waiting => AtRest;

    /// <summary>
    /// Pictures of them alone are turned round, so that not all heads in a row look to the left. Not for who has a scar or a mole; the lamp at
    /// their home has to be at the right.
    /// </summary>
    public virtual bool LooksRight => false;

    /// <summary>How far down they stand in scenes: children are smaller than the others.</summary>
    public virtual float Lowered => 0;

    /// <summary>No stage is large enough for them: the place shows them, and they speak from there.</summary>
    public virtual bool IsPartOfPlaces => false;

    public virtual OwnPlace? Home => null;

    public virtual Costume? Costume => null;

    /// <summary>In 3D, in clothes that others can wear, too.</summary>
    public virtual Person? Figure => null;

    /// <summary>In 3D, if they wear no clothes.</summary>
    public virtual CreatureBody? Body => null;

    /// <summary>What companions do when they strike. Skills are written as <see cref="Motions.SkillScore"/> tells.</summary>
    public virtual string? Attack => null;

    public virtual string? Skill => null;

    public virtual string? GreatSkill => null;

    /// <summary>Of those who speak in the story.</summary>
    public virtual Voice? Voice => null;
}
