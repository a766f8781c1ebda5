namespace Tomoshibi;

/// <summary>A figure in the menus: it shows its motions with their effects, blinks, and throws a round shadow.</summary>
public sealed partial class UnitControllerPose : UnitControllerBase
{
    /// <summary>The clip of the motion that was played last.</summary>
    public Clip? Motion { get; private set; }

    /// <param name="motionName">As the motions are called in the menus' own language: "emo celebration".</param>
    /// <param name="autoIdle">Goes on with an idle motion when it is over,</param>
    /// <param name="autoRotate">with the relaxed one.</param>
    /// <param name="singleMotion">Its effects stay when it is over.</param>
    public void PlayMotion(string motionName, bool autoIdle, bool autoRotate, float fade, bool singleMotion) =>
        throw new NotImplementedException();

    public void PlayMotion(UnitMotionType motion, bool autoIdle, bool autoRotate, float fade, bool singleMotion) =>
        throw new NotImplementedException();

    public void PlayRelax(float fade) => throw new NotImplementedException();

    public void PlayIdle(float fade) => throw new NotImplementedException();

    public void PlayRun() => throw new NotImplementedException();

    /// <summary>Shows a skill from its motions, on the spot.</summary>
    public Routine? Attack(int index) => throw new NotImplementedException();
}
