namespace Tomoshibi;

public abstract partial class UnitController
{
    /// <summary>One of a unit's attacks, made ready from the tables and the motions that play it.</summary>
    public sealed class AttackData
    {
        // What it does, by its hits and buffs; it can be several.
        public bool isAttack;
        public bool isResurrection;
        public bool isHealing;
        public bool isCure;
        public bool isDispel;
        public bool isStatusUp;

        public UnitSkillMotionTemplate.SKILLTYPE skillType; // where the attacker stands
        public Timeline? timeline; // null for a plain attack
        public int attackCount; // hits
        public int maxVoicePlayCh;
        public int maxSEPlayCh;

        // The motions of a plain attack.
        public Clip? skillPose;
        public Clip? dash;
        public Clip? skill;
        public Clip? goHome;
        public float dashSpeed; // seconds
        public float goHomeSpeed;
        public bool skipDash;
        public bool skipGoHome;

        // All by ascending frame.
        public UnitMotionTemplate.AttackEffect[] poseEffect = [];
        public UnitMotionTemplate.AttackEffect[] dashEffect = [];
        public UnitMotionTemplate.AttackFrame[] attackFrame = [];
        public UnitMotionTemplate.AttackEffect[] attackEffect = [];
        public UnitMotionTemplate.AttackEffect[] goHomeEffect = [];

        public float attackCommitDelayFrame;
        public int voiceFrame;
        public int cameraResetFrame;
        public bool disableDamagePopup;
        public bool disableDamagePopupAtZeroDamage;
        public Node? hitEffect;
        public Node? involvedHitEffect; // on those that the area catches

        public CameraFunction? poseCameraFunction;
        public CameraFunction? poseCameraFunctionForEnemySpecialized;
        public bool poseCameraReset;
        public CameraFunction? dashCameraFunction;
        public CameraFunction? dashCameraFunctionForEnemySpecialized;
        public bool dashCameraReset;
        public CameraFunction? cameraFunction;
        public CameraFunction? cameraFunctionForEnemySpecialized;

        // The stages: the second and third come by chance.
        public List<AttackMaster> attack1 = [];
        public List<MstBuff.Param> buff1 = [];
        public List<MstBuff.Param> subBuff1 = [];
        public List<AttackMaster> attack2 = [];
        public List<MstBuff.Param> buff2 = [];
        public List<MstBuff.Param> subBuff2 = [];
        public List<AttackMaster> attack3 = [];
        public List<MstBuff.Param> buff3 = [];
        public List<MstBuff.Param> subBuff3 = [];
    }

    /// <summary>A damage part with its extra damage against tags.</summary>
    public sealed record AttackMaster(MstAttack.Param mstAttack, MstAttackTagGroup.Param[] tags);
}
