namespace Tomoshibi;

/// <summary>
/// Opens somebody's skill: the fight darkens, a band of their colour tears open, they break out of it, and the skill's name is
/// struck on it. All goes by the time that it is told, so it keeps pace with the battle.
/// </summary>
public sealed class SkillBand : Component, IMovesByClip, ITLEffect
{
    const float FramesPerSecond = 30;

    const float Opens = 1.6f, Open = 4;
    const float Comes = 2.2f, Stands = 5.8f;
    const float Coloured = 4.2f;
    const float Speaks = 5.5f;
    const float Named = 8;
    const float Leaves = 14.5f, Gone = 17.5f;

    public Image Shade = null!;
    public BandGround Ground = null!;
    public BandLines Streaks = null!;
    public BandFigure Behind = null!;
    public BandFigure Trail = null!;
    public BandFigure Person = null!;
    public BandFigure Flare = null!;
    public BandDrift Drift = null!;
    public BandLines Edges = null!;
    public BandLetters Skill = null!;

    /// <summary>The person's name and their line.</summary>
    public Node Said = null!;

    public Image Tag = null!;
    public Text Who = null!;
    public Text Line = null!;

    static readonly Slant s_aboveAll = new(-300, 0), s_belowAll = new(1100, 0);

    SkillBandLook _look = null!;
    UIIconData? _picture;
    float _time;
    bool _isMoved;

    public void MoveTo(float time)
    {
        _isMoved = true;
        Show(time);
    }

    /// <summary>Previews have no battlefield to ask for the attacker: there it is the timeline's owner.</summary>
    public void OnBehaviourPlay(ClipBehaviour clip, FrameInfo frame, TimelineBaseUnitLineUp tbulu, bool runInStoppedTime)
    {
        if (Battlefield.instance is null) Write(tbulu.ownerUnit, "", "", tbulu.skillName);
    }

    protected override void OnCreated()
    {
        var attacker = Battlefield.instance?.GetInAttackUnit();
        Write(attacker, attacker?.mstUnit.name ?? "", attacker?.UsedAttack?.description ?? "", attacker?.UsedSkillName ?? "");
        // The ribbons would show the skill's name a second time.
        StageInterfaceController.instance?.HideSkillNames();
        Show(0);
    }

    protected override void OnFrame()
    {
        if (_isMoved) return;

        // Shown by itself, not by a skill's timeline.
        _time += GameTime.deltaTime;
        Show(_time);
        if (_time * FramesPerSecond > Gone) Node.Destroy();
    }

    void Write(UnitControllerBase? attacker, string who, string line, string skill)
    {
        _picture = attacker?.cutinIcon;
        _look = _picture?.Node.Get<SkillBandLook>() ?? new();
        (Who.Value, Line.Value, Tag.Enabled) = (who, line, who.Length > 0);
        Skill.Write(skill, _look.Light, _look.NameWidth);
        (Behind.Color, Tag.Color, Drift.Color) = (_look.Band.WithAlpha(0.41f), _look.Light, _look.Light);
        Tag.UINode.SizeDelta = new(Who.NaturalSize.X + 34, Tag.UINode.SizeDelta.Y);
        Line.UINode.AnchoredPosition = new(Tag.UINode.SizeDelta.X + 12, 0);
    }

    void Show(float time)
    {
        var frame = time * FramesPerSecond;
        // At double speed an entrance would leave no time to read the name.
        if (GameController.BaseTimeScale > 1) frame = Math.Max(frame, Named);
        var leaving = MathF.Pow(Part(frame, Leaves, Gone), 3);
        var middle = BandShape.Between(0.5f);
        var (lid, floor) = (Slant.Between(s_aboveAll, middle, leaving), Slant.Between(BandShape.Lower, middle, leaving));

        Shade.Color = Shade.Color.WithAlpha(0.6f * Part(frame, 0, 3) * (1 - Part(frame, Leaves, Gone)));
        ShowBand(frame, lid, floor, leaving > 0);
        ShowPerson(frame, leaving, lid, leaving > 0 ? floor : s_belowAll);
        Drift.Show(_look.Drift, frame);
        Drift.Enabled = frame is > Stands and < Leaves;
        Said.Active = frame is >= Speaks and < Leaves + 1;
    }

    void ShowBand(float frame, Slant lid, Slant floor, bool isLeaving)
    {
        var open = Opening(Part(frame, Opens, Open)) / 2;
        var (upper, lower) = (BandShape.Between(0.5f - open), BandShape.Between(0.5f + open));
        if (isLeaving) (upper, lower) = (lid.Height > upper.Height ? lid : upper, floor);
        Ground.Show(_look, upper, lower);
        Streaks.Begin();
        Edges.Begin();
        if (frame < Open) Edges.AddCut(_look, Part(frame, 0, 2), 1 - Part(frame, Opens, Open));
        if (open <= 0) return;

        Streaks.AddStreaks(_look, frame, upper, lower);
        Streaks.AddEdge(_look, upper, outside: -1);
        Edges.AddEdge(_look, lower, outside: 1);
        if (!isLeaving) return;

        Edges.AddFire(_look, lid);
        Edges.AddFire(_look, floor);
    }

    void ShowPerson(float frame, float leaving, Slant lid, Slant floor)
    {
        const float Way = 620;

        var coming = Part(frame, Comes, Stands);
        var flare = Part(frame, Leaves, Gone);
        var held = Math.Clamp(frame, Named - 1, Leaves) - Named + 1;
        var x = Way * MathF.Pow(1 - coming, 3) - 4 * held - 130 * leaving;
        // Only along the band's edge, at which the picture is cut.
        var offset = new Vector2(x, x * BandShape.Lower.Fall);
        var picture = coming > 0 ? _picture : null;

        Behind.Show(picture, offset + new Vector2(44, 6), lid.Height > BandShape.Upper.Height ? lid : BandShape.Upper, floor);
        Trail.Color = _look.Light.WithAlpha(0.4f * (1 - coming));
        Trail.Show(picture, offset, lid, floor);
        Person.Show(picture, offset, lid, floor);
        Flare.Color = Color.White.WithAlpha(Math.Max(0.82f * (1 - Part(frame, Coloured, Stands)), 0.7f * flare));
        Flare.Show(picture, offset, lid, floor);
        Skill.Show(frame - Open, 1.2f * held - 150 * leaving, 0.7f * flare, lid, floor);
    }

    static float Part(float frame, float from, float to) => Math.Clamp((frame - from) / (to - from), 0, 1);

    /// <summary>A little too far, and back.</summary>
    static float Opening(float part) => part <= 0 ? 0 : 1 - MathF.Pow(1 - part, 3) + 0.12f * part * part * (1 - part);
}
