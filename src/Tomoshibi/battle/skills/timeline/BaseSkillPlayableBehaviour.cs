using System.Diagnostics.CodeAnalysis;

namespace Tomoshibi;

/// <summary>A clip on the timeline of a skill.</summary>
public abstract class BaseSkillPlayableBehaviour(Director director) : ClipBehaviour
{
    /// <summary>Whom the skill is about; none when the timeline plays without units.</summary>
    protected TimelineBaseUnitLineUp? tbulu { get; } = TimelineBaseUnitLineUp.Of(director);

    /// <summary>There is a unit to work with.</summary>
    [MemberNotNullWhen(true, nameof(tbulu), nameof(unit))]
    protected bool resolved => unit is not null;

    /// <summary>Whom the timeline moves.</summary>
    protected UnitControllerBase? unit => tbulu?.unit.OrNull();
}
