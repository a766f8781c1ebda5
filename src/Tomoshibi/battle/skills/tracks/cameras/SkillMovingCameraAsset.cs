namespace Tomoshibi;

/// <summary>A shot with a move of its own, and what it is placed by.</summary>
public abstract class SkillMovingCameraAsset : ClipAsset
{
    public enum PARENTTYPE
    {
        TRACE_PLAYER_UNIT,
        TRACE_MAIN_TARGET,

        /// <summary>At the attacker, turned to the target.</summary>
        LOOKUP_MAIN_TARGET,

        /// <summary>In the middle between the two parties, as the map lies.</summary>
        FIELD,
    }

    public PARENTTYPE parentType;

    /// <summary>The target is to be seen whole: the taller it is, the further away the shot stands.</summary>
    public bool fitsTarget;
}

/// <summary>Flies the camera along a path. A path turned to the target follows both units.</summary>
public sealed class SkillPathCameraTrack : TimelineTrack;

public sealed class SkillPathCameraAsset : SkillMovingCameraAsset
{
    public CFPathCamera? pathCamera;

    public override ClipBehaviour Create(Director director) =>
        new SkillMovingCameraBehaviour(director, pathCamera, parentType, layer: 4, followsUnits: true) { FitsTarget = fitsTarget };
}

/// <summary>Films with an animated shot. One turned to the target stays where the units were when the clip began.</summary>
public sealed class SkillPrefabCameraTrack : TimelineTrack;

public sealed class SkillPrefabCameraAsset : SkillMovingCameraAsset
{
    public CFPrefabCamera? prefabCamera;

    public override ClipBehaviour Create(Director director) =>
        new SkillMovingCameraBehaviour(director, prefabCamera, parentType, layer: 8, followsUnits: false);
}
