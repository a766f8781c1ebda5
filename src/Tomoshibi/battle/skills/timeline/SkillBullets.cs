namespace Tomoshibi;

/// <summary>The bullets of a clip: for every target one of each kind. They are where the clip's time puts them.</summary>
public sealed class SkillBullets
{
    readonly List<BulletBase> _striking = [];
    readonly List<BulletBase> _lasting = [];
    readonly EffectMotions _motions = new();
    Vector3 _muzzle;

    public bool IsEmpty => _striking.Count == 0 && _lasting.Count == 0;

    /// <param name="bullet">Seen until it hits.</param>
    /// <param name="bullet2">Seen as long as the clip plays.</param>
    /// <param name="positionTag">Where on the attacker they start; 0 is the weapon.</param>
    public void Make(TimelineBaseUnitLineUp tbulu, BulletBase? bullet, BulletBase? bullet2, int positionTag)
    {
        if (bullet is null && bullet2 is null || tbulu.unit.OrNull() is not { } unit) return;

        _muzzle = (unit.boneWeapon.OrNull() ?? unit.Node).Position;
        if (positionTag != 0 && EffectPositionTag.On(unit, positionTag).LastOrDefault() is { } muzzle) _muzzle = muzzle.Position;
        for (var i = 0; i < tbulu.targetUnits.Length; i++)
        {
            Load(_striking, bullet, unit);
            Load(_lasting, bullet2, unit);
        }
    }

    /// <param name="hitTime">When they arrive, in seconds of the clip.</param>
    /// <param name="blast">They fly on past the target.</param>
    public void Fly(TimelineBaseUnitLineUp tbulu, float t, float hitTime, bool blast)
    {
        foreach (var bullet in _striking) bullet.Node.Active = t <= hitTime;
        if (t <= hitTime) Fly(_striking, tbulu, t, hitTime, blast);
        Fly(_lasting, tbulu, t, hitTime, blast);
        _motions.MoveTo(t);
    }

    public void Remove()
    {
        _motions.Clear();
        foreach (var bullet in _striking) bullet.Node.Destroy();
        foreach (var bullet in _lasting) bullet.Node.Destroy();
        _striking.Clear();
        _lasting.Clear();
    }

    void Load(List<BulletBase> bullets, BulletBase? template, UnitControllerBase unit)
    {
        if (template is null) return;

        var copy = Util.Instantiate(template.Node, null, reverse: false);
        (copy.Position, copy.Rotation) = (unit.Node.Position, unit.Node.Rotation);
        bullets.Add(copy.Get<BulletBase>()!);
        _motions.Add(copy);
    }

    void Fly(List<BulletBase> bullets, TimelineBaseUnitLineUp tbulu, float t, float hitTime, bool blast)
    {
        for (var i = 0; i < bullets.Count; i++)
        {
            if (tbulu.targetUnits[i].OrNull() is not { } target) continue;

            var aim = (target.boneTarget.OrNull() ?? target.Node).Position;
            bullets[i].TLFire(t, Math.Max(hitTime, 0.0001f), aim, _muzzle, blast);
        }
    }
}
