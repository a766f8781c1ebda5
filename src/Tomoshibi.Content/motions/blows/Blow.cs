using Tomoshibi.Content.Models;
using Tomoshibi.Content.Visuals;
using Tomoshibi.Engine;
using static Tomoshibi.UnitMotionTemplate;

namespace Tomoshibi.Content.Motions;

/// <summary>What an everyday attack brings along besides its motion. Every weapon is known by it, and so is every creature.</summary>
/// <param name="Hit">On whoever is struck.</param>
/// <param name="Sound">Of the weapon itself, as it strikes: the part of its name that differs.</param>
/// <param name="Bullet">Flies there first; the attacker stays in place.</param>
sealed record Blow(Node Hit, string Sound, Node? Bullet = null)
{
    // Frames by which a swing is heard before it hits.
    const int Ahead = 4;

    // Frames between a bullet's hit and the target's fall, so that the world stops first.
    const float Stand = 2;

    /// <param name="light">The colours of whoever strikes.</param>
    public static Blow Of(FightingStyle style, Color[] light, bool isCritical, bool isCounter)
    {
        var size = isCritical ? 1.25f : 1;
        return style.Weapon switch
        {
            WeaponType.Sword => new(Near("Cut", Marks.Cut(size)), "Blade"),
            WeaponType.BigSword => new(Near("Cut", [.. Marks.Cut(size * 1.35f, 68), .. Marks.Dust(size)]), "Heavy"),
            WeaponType.Club => new(Near("Blow", Marks.Blow(size * 1.2f)), "Heavy"),
            WeaponType.Spear => new(Near("Stab", Marks.Stab(size * 1.2f)), "Thrust"),
            // A counter to an attack from afar: the knife is thrown.
            WeaponType.Knife when isCounter => new(Far("Stab", Marks.Stab(size * 0.9f)), "Throw", Bullets.Knife()),
            WeaponType.Knife => new(Near("Cut", Marks.Cross(size)), "Throw"),
            WeaponType.Bow => new(Far("Stab", Marks.Stab(size)), "Bow", Bullets.Arrow()),
            WeaponType.Crossbow => new(Far("Stab", [.. Marks.Stab(size), .. Marks.Bits(Shape.Glint, 8, light)]), "Crossbow", Bullets.Star(light)),
            WeaponType.Gun => new(Far("Blow", [.. Marks.Blow(size), .. Marks.Bits(Shape.Glint, 8, Hues.Fire)]), "Gun", Bullets.Shot(Hues.Fire)),
            WeaponType.Magic => new(Far("Spell", Marks.Spell(size, light)), "Pages", Bullets.Light(Shape.Page, light)),
            WeaponType.Wand when style == FightingStyle.Witch => new(Far("Spell", Marks.Spell(size, light)), "Whisper", Bullets.Light(Shape.Moon, light)),
            WeaponType.Wand => new(Far("Spell", Marks.Spell(size, light)), "Staff", Bullets.Light(Shape.Glint, light)),
            _ => new(Near("Blow", Marks.Blow(size * 0.85f)), "Fist"),
        };

        Node Near(string sound, IEnumerable<(float, ParticleLook)> layers) => Strikes.Of(sound, light, isCritical, hasFlown: false, layers);
        Node Far(string sound, IEnumerable<(float, ParticleLook)> layers) => Strikes.Of(sound, light, isCritical, hasFlown: true, layers);
    }

    /// <param name="blows">The frames in which the motion strikes.</param>
    public void AddTo(UnitSkillMotionTemplate attack, int[] blows)
    {
        attack.hitEffect = Hit;
        attack.attackFrame = Array.ConvertAll(blows, frame => new AttackFrame { frame = frame, bullet = Bullet });
        attack.attackEffect = Array.ConvertAll(blows, frame => new AttackEffect
        {
            frame = Math.Max(0, Bullet is null ? frame - Ahead : frame), effect = Strikes.Noise($"SE_ATK_{Sound}01"),
        });
        if (Bullet is null) return;

        (attack.skillType, attack.dash, attack.attackCommitDelayFrame) = (UnitSkillMotionTemplate.SKILLTYPE.Fixed, null, Stand);
    }
}
