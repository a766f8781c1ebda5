namespace Tomoshibi.Content.Motions;

/// <summary>How somebody walks or runs, in numbers: lengths in leg lengths, turns in degrees.</summary>
/// <param name="Duty">How much of the time a foot is on the ground.</param>
/// <param name="Sink">How much lower the hips are than when standing.</param>
sealed record Gait(int Frames, float Stride, float Duty, float Lift, float Bounce, float Sway, float Yaw, float Swing, float Elbow, float Lean, float Sink)
{
    public static readonly Gait Walk = new(30, 1.75f, 0.6f, 0.25f, 0.06f, 0.05f, 11, 32, 22, 4, 0.09f);
    public static readonly Gait Run = new(18, 2.7f, 0.36f, 0.45f, 0.11f, 0.03f, 14, 48, 95, 17, 0.1f);
    public static readonly Gait Dash = new(14, 3.6f, 0.28f, 0.5f, 0.08f, 0.02f, 12, 0, 0, 30, 0.16f);

    /// <summary>Metres a second.</summary>
    public float Speed => Stride * Actor.Leg / 1000 * Engine.Clip.Rate / Frames;

    /// <summary>Fitted to a person, who may be slow or shy.</summary>
    public Gait Of(Manner manner) => this with
    {
        Frames = (int)MathF.Round(Frames * (1 + 0.25f * (manner.Weight - 0.5f) - 0.2f * manner.Energy)),
        Stride = Stride * (1 + 0.1f * manner.Energy + 0.05f * manner.Pride - 0.12f * manner.Shyness),
        Bounce = Bounce * (1 + 0.7f * manner.Energy + 0.6f * (manner.Weight - 0.5f)),
        Sway = Sway * (1 + 1.6f * (manner.Weight - 0.3f)),
    };

    /// <summary>A moment of the cycle, which begins when the right heel strikes.</summary>
    /// <param name="carrying">How the hands are held, where they don't swing.</param>
    public Moment At(float phase, Moment carrying, bool rightSwings, bool leftSwings)
    {
        var (moment, a) = (carrying.Copy(), phase * MathF.Tau);
        moment.Set(Word.HipX, new(Sway * MathF.Sin(a + 0.25f), -Bounce * MathF.Cos(2 * (a - 0.69f)) - Sink, 0));
        moment[Word.Turn] = -Yaw * MathF.Cos(a);
        moment[Word.Twist] = 2 * Yaw * MathF.Cos(a - 0.15f);
        moment[Word.Lean] = Lean;
        (moment[Word.Bend], moment[Word.RightToes], moment[Word.LeftToes]) = (0, 4, 4);
        Foot(moment, Word.RightFootX, phase);
        Foot(moment, Word.LeftFootX, phase + 0.5f);
        var swing = MathF.Cos(a - 0.3f);
        if (rightSwings) Arm(moment, Word.RightX, -swing);
        if (leftSwings) Arm(moment, Word.LeftX, swing);
        return moment;
    }

    void Foot(Moment moment, Word foot, float phase)
    {
        phase -= MathF.Floor(phase);
        moment[foot] = 0.13f;
        var reach = Duty * Stride / 2;
        if (phase < Duty)
        {
            var t = phase / Duty;
            moment[foot + 1] = reach * (1 - 2 * t);
            moment[foot + 2] = 0;
            moment[foot + 3] = t < 0.16f ? -22 * (1 - t / 0.16f) : t > 0.6f ? 48 * (t - 0.6f) / 0.4f : 0;
            return;
        }

        // The foot leaves the ground and lands at the speed at which the ground passes below the body, so it doesn't slide.
        var (s, pull) = ((phase - Duty) / (1 - Duty), -Stride * (1 - Duty));
        var (s2, s3) = (s * s, s * s * s);
        moment[foot + 1] = -reach * (2 * s3 - 3 * s2 + 1) + reach * (3 * s2 - 2 * s3) + pull * (2 * s3 - 3 * s2 + s);
        moment[foot + 2] = Lift * MathF.Sin(MathF.PI * s);
        moment[foot + 3] = 48 - 70 * s;
    }

    void Arm(Moment moment, Word hand, float forward)
    {
        var upper = float.DegreesToRadians(Swing * forward);
        var lower = upper + float.DegreesToRadians(Elbow * (1 + 0.45f * forward));
        moment.Set(hand, new(0.2f, -(MathF.Cos(upper) + MathF.Cos(lower)) / 2 * 0.97f, (MathF.Sin(upper) + MathF.Sin(lower)) / 2 * 0.97f));
    }
}
