namespace Tomoshibi.Gallery;

/// <summary>A figure of blocks that skills can move like any unit.</summary>
sealed class Puppet : UnitControllerBase
{
    static readonly Clip s_flinch = Move(0.5f,
        ("Hip", t => (new(0, 0.2f * Arc(t), -0.5f * Arc(t)), new(-40 * Arc(t), 0, 0))));

    static readonly Clip s_rest = Move(2,
        ("Hip", t => (new(0, 0.05f * Arc(t), 0), Vector3.Zero)),
        ("Arm", _ => (new(0.38f, 0.7f, 0), Vector3.Zero)));

    public Puppet(Color color, Vector3 place, float turn, float size = 1)
    {
        boneWeapon = rightWeapon = Blocks.Block(Page.Paper, 0, new(0, -0.05f, 0.45f), new(0.07f, 0.07f, 0.9f));
        boneTarget = new Node("Hip")
        {
            Children =
            {
                Blocks.Block(color, 0, new(0, 0.5f, 0), new(0.55f, 0.65f, 0.4f)),
                Blocks.Block(Page.Ink, 0, new(0, 0.88f, 0), new(0.7f, 0.1f, 0.6f)),
                Blocks.Block(Page.Paper, 0, new(0, 0.55f, 0.2f), new(0.3f, 0.18f, 0.04f)),
                new Node("Arm") { LocalPosition = new(0.38f, 0.7f, 0), Children = { rightWeapon } },
            },
        };
        anim = new ClipPlayer();
        model = new Node("Puppet")
        {
            LocalPosition = place,
            LocalEulerAngles = new(0, turn, 0),
            LocalScale = new(size),
            Components = { anim, this },
            Children = { boneTarget },
        };
        unitParam.attackPos = new(new CurveKey(0, 0), new CurveKey(1, 1));
    }

    /// <summary>Who is thrown back when this one strikes.</summary>
    [NotSaved] public Puppet[] Targets = [];

    public override void TimeLineAttackFire(bool playDamageEffect, int damageEffectGroupId, bool skillKnockdown)
    {
        foreach (var target in Targets) target.CrossFadeAnew(s_flinch, 0);
    }

    /// <summary>A motion of named parts.</summary>
    /// <param name="parts">For each, where it is and how it is turned at a time from 0 to 1.</param>
    public static Clip Move(float length, params (string Part, Func<float, (Vector3 Place, Vector3 Turn)> Pose)[] parts)
    {
        var times = Enumerable.Range(0, (int)(length * Clip.Rate) + 1).Select(i => i / (length * Clip.Rate)).ToArray();
        return new Clip
        {
            Name = "motion",
            Length = length,
            Wrap = ClipWrap.Loop,
            Tracks = Array.ConvertAll(parts, part => new ClipTrack
            {
                Node = part.Part,
                Positions = Array.ConvertAll(times, time => part.Pose(time).Place),
                Rotations = Array.ConvertAll(times, time => Maths.FromEuler(part.Pose(time).Turn)),
            }),
        };
    }

    /// <summary>Up and down again.</summary>
    public static float Arc(float t) => MathF.Sin(t * MathF.PI);

    protected override void OnStarted()
    {
        AddClip(s_rest);
        AddClip(s_flinch);
        PlayQueued(s_rest);
    }

    protected override void OnFrame()
    {
        if (activeClipName.Length > 0 && anim![Util.ClipName(s_flinch)] is { Enabled: true } flinch && flinch.Time > flinch.Length - 0.05f)
            CrossFade(s_rest, 0.2f);
    }
}
