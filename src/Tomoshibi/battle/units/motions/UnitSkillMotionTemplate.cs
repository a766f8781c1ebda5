namespace Tomoshibi;

/// <summary>One attack or skill of a model: a timeline, or a pose, a dash, the blows and the way back.</summary>
public sealed class UnitSkillMotionTemplate : UnitMotionTemplate
{
    /// <summary>Where the attacker stands.</summary>
    public enum SKILLTYPE
    {
        Fixed,
        FaceToFace,
        PlayerCenterStage,
        EnemyCenterStage,
        FrontLineToFace,
        Freeze,
        PlayerLookForwardAtCenterStage,
        EnemyLookForwardAtCenterStage,
    }

    /// <summary>The number by which the rows of attacks name it.</summary>
    public int skillModelId;

    public Timeline? timeline;
    public SKILLTYPE skillType;
    public Clip? skillPose;
    public Clip? dash;
    public Clip? skill;
    public Clip? goHome;

    // Seconds of the way there and back, where there is a clip for it.
    public float dashSpeed = 0.5f;
    public float goHomeSpeed = 0.5f;

    public bool skipDash;
    public bool skipGoHome;
    public AttackEffect[] poseEffect = [];
    public AttackEffect[] dashEffect = [];
    public AttackFrame[] attackFrame = [];
    public AttackEffect[] attackEffect = [];
    public float attackCommitDelayFrame;
    public AttackEffect[] goHomeEffect = [];
    public int voiceFrame;
    public int cameraResetFrame;
    public bool disableDamagePopup;
    public bool disableDamagePopupAtZeroDamage;
    public Node? hitEffect;
    public Node? involvedHitEffect;

    // Enemies can have cameras of their own.
    public CameraFunction? poseCameraFunction;
    public CameraFunction? poseCameraFunctionForEnemySpecialized;
    public bool poseCameraReset;
    public CameraFunction? dashCameraFunction;
    public CameraFunction? dashCameraFunctionForEnemySpecialized;
    public bool dashCameraReset;
    public CameraFunction? cameraFunction;
    public CameraFunction? cameraFunctionForEnemySpecialized;
}
