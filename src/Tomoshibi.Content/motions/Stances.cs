/*
 * Holds motion texts as constant strings and picks a pair of them by weapon: the pose in which a
 * fighter waits, and the series of poses that makes up the everyday attack. The units and axes are
 * those of Word: hips and feet in leg lengths, hands in arm lengths, turns in degrees, z towards
 * the enemy. Slashes part the steps of an attack, and a step names only some of the words, or
 * none, as "4_" does. Each attack starts from "ready" and comes back to it, and whatever opens the
 * mouth for the blow sets it to 0 again by the end.
 */
namespace Tomoshibi.Content.Motions;

/// <summary>How each weapon is carried into a fight, and the blow that it is made for.</summary>
static class Stances
{
    /// <summary>Everybody's pose without a thought. All others begin with it.</summary>
    public const string Stand = "hip 0 0 0 R .16 -.93 .08 L .16 -.93 .08 FR .17 0 FL .17 0 toes 10 10 blade .1 -.75 .6 off .1 -.75 .6 eyes 1";

    /// <summary>
    /// Arms are tried from the top, so the witch's must stay above the plain Wand, which would take
    /// her too; elsewhere the job is ignored. The club borrows the sword's attack through a second
    /// call, so changing that text changes both. A weapon without an arm gets the last pair instead
    /// of an exception. In the sword's text, hips turned 50 with the chest twisted 48 on top make
    /// 98 degrees; at the "3!" step they are -14 and -46, so the chest swings through 158 while the
    /// hips go from -.28 to .5, .78 leg lengths forward.
    /// </summary>
    public static (string Ready, string Attack) Of(FightingStyle style) => style.Weapon switch
    {
        WeaponType.Sword => (
            "hip 0 -.12 -.02 turn 22 twist 12 lean 8 R .34 -.5 .42 L .3 -.55 .35 blade -.25 .75 .6 FL .17 .28 FR .22 -.26 toes 28 0",
            "ready / 8 hip .06 -.24 -.24 turn 46 twist 42 lean -6 bend 8 R .45 .6 -.5 L .05 -.05 .9 blade .3 .6 -.75 FL .17 .34 / " +
            "4 hip .06 -.27 -.28 turn 50 twist 48 R .45 .62 -.56 / " +
            "3! hip -.04 -.3 .5 turn -14 twist -46 lean 26 R -.15 -.15 .98 L .6 -.3 -.5 blade -.55 -.1 .85 FL .2 .86 mouth 1 / " +
            "2~ turn -20 twist -56 R -.55 -.6 .55 blade -.85 -.45 -.25 / " +
            "9_ hip -.04 -.34 .48 turn -22 twist -58 lean 28 R -.6 -.62 .42 blade -.8 -.45 -.42 / 12 ready mouth 0"),
        // Struck like a sword, carried higher.
        WeaponType.Club => (
            "hip 0 -.12 -.02 turn 22 twist 12 lean 8 R .34 -.5 .42 L .3 -.55 .35 blade -.25 .75 .6 FL .17 .28 FR .22 -.26 toes 28 0 R .34 -.45 .35 blade .3 .85 -.3", Of(new(WeaponType.Sword)).Attack),
        WeaponType.BigSword => (
            "hip 0 -.12 -.04 turn 20 twist 10 lean 4 R .3 -.3 .5 L -.25 -.45 .5 grip -1 blade .5 .7 -.5 FL .2 .24 FR .26 -.24 toes 30 5",
            "ready / 8 hip .05 -.34 -.1 turn 30 twist 20 lean 16 R .3 -.45 .2 blade .45 .35 -.85 FL .2 .3 / " +
            "7 hip 0 .02 -.26 turn 10 twist 10 lean -20 R .15 1 -.05 L -.1 1 -.05 blade .1 .45 -.9 / " +
            "3 hip 0 .04 -.3 lean -24 blade .1 .3 -.95 / " +
            "3! hip 0 -.46 .4 turn 0 twist 0 lean 46 R -.05 -.55 .8 L .1 -.55 .8 blade 0 -.28 .96 FL .22 .8 mouth 1 / " +
            "2~ hip 0 -.4 .4 lean 40 blade 0 -.12 .99 / 8_ hip 0 -.48 .4 lean 46 blade 0 -.28 .96 / " +
            "6 hip 0 -.3 .1 lean 20 R .25 -.5 .5 blade .2 .3 .9 mouth 0 / 8 ready"),
        WeaponType.Bow => (
            "hip 0 -.1 0 turn 50 twist 10 lean 3 L .05 -.5 .7 R .3 -.7 .3 off -.1 -.35 .9 FL .12 .3 FR .14 -.28 toes 60 -5",
            "ready / 7 hip 0 -.38 -.06 turn 62 twist 0 lean 20 nod 6 L .1 -.75 .45 R 0 -.65 .45 off -.1 -.7 .7 FR .16 -.34 / " +
            "8 hip 0 -.16 -.12 turn 68 twist 20 lean -12 look -4 L 0 .38 .92 R .05 .2 .7 off 0 .42 .9 / " +
            "7 hip 0 -.26 -.2 turn 72 twist 26 lean -16 R .34 .12 -.18 60 / 7 hip 0 -.3 -.24 twist 29 R .38 .12 -.24 60 / " +
            "1! mouth 1 R .55 .15 -.6 openR / 2~ hip 0 -.2 -.06 twist 36 lean -4 R .75 .1 -.75 L .05 .3 .98 off 0 .1 1 / " +
            "12_ hip 0 -.22 -.08 R .78 0 -.72 off .1 -.3 .9 / 10 ready mouth 0"),
        // The witch bows to her staff, whispers, and lets the light rise out of the grass by itself.
        WeaponType.Wand when style == FightingStyle.Witch => (
            "hip 0 -.08 0 turn 6 twist 0 lean 12 nod 4 R -.42 -.32 .62 L -.26 -.5 .58 blade -.42 .85 .38 FL .12 .1 FR .12 -.06 toes 0 0",
            "ready / 9 hip 0 -.2 -.06 lean 30 nod 18 R 0 -.2 .45 L -.2 -.3 .45 blade .05 .9 .4 eyes 0 / 7_ lean 32 mouth .4 / " +
            "6 hip 0 .02 -.08 lean -6 nod -8 R .2 .35 .55 L .55 .35 .4 openL blade .1 1 0 eyes 1 mouth 0 / 4_ / " +
            "3! hip 0 -.1 .12 lean 14 nod 0 R .1 .1 .9 L .2 .1 .85 blade .05 .75 .65 FL .14 .3 mouth .7 / 12_ lean 16 / 11 ready mouth 0"),
        WeaponType.Wand => (
            "hip 0 -.06 0 turn 12 twist 5 lean 4 R .4 -.45 .55 L .05 -.4 .55 blade .05 .45 .9 FL .12 .12 FR .14 -.1 toes 20 5",
            "ready / 9 hip .05 -.22 -.1 turn 30 twist 25 lean 10 nod 10 R .35 -.45 .1 L .2 -.2 .6 blade .35 .8 -.45 eyes 0 / " +
            "8 hip 0 .03 0 turn 0 twist 0 lean -10 nod -14 R .2 .95 .25 L .75 .3 .2 openL blade 0 1 .1 FL .14 .2 / 5_ hip 0 .05 0 lean -12 / " +
            "3! hip 0 -.2 .2 turn -14 twist -20 lean 18 nod 0 R 0 .05 .98 L .7 -.2 -.35 blade -.1 .45 .9 eyes 1 mouth 1 FL .16 .48 / " +
            "12_ hip 0 -.22 .2 lean 20 / 11 ready mouth 0"),
        WeaponType.Knife => (
            "hip 0 -.3 -.04 turn -15 lean 26 nod -12 R .55 -.55 .3 L .45 -.35 .55 blade .3 .35 -.85 off .3 .5 -.8 FR .2 .32 FL .24 -.32 toes 5 30",
            "ready / 6 hip 0 -.46 -.2 turn 30 twist 40 lean 34 R .5 -.1 -.6 L -.2 -.2 .7 blade .4 .3 -.8 / " +
            "2! hip 0 -.4 .45 turn -20 twist -40 lean 30 R -.35 0 .9 L .6 -.4 -.4 blade -.8 0 .6 off .4 .2 -.9 FR .2 .85 mouth 1 / " +
            "3~ hip 0 -.36 .55 turn -30 twist -55 R -.6 -.3 .4 blade -.7 -.3 -.6 L .8 .1 -.3 / " +
            "2! turn 20 twist 45 L -.35 .05 .9 off -.7 .1 .7 R .7 -.3 -.4 blade .5 0 -.85 / " +
            "3~ turn 30 twist 55 L -.6 -.3 .4 off -.7 -.3 -.6 / 7_ hip 0 -.42 .5 / 8^ ready hip 0 -.3 0 mouth 0 / " +
            "5 ready hip 0 -.42 -.06 / 5 ready"),
        WeaponType.Spear => (
            "hip 0 -.2 -.05 turn 45 twist 15 lean 8 R .25 -.6 -.05 30 L -.1 -.4 .75 grip 1 blade -.22 .12 .97 FL .14 .38 FR .18 -.32 toes 55 0",
            "ready / 8 hip 0 -.36 -.3 turn 70 twist 20 lean -4 R .35 -.35 -.6 L -.1 -.25 .6 blade -.15 .05 .98 / " +
            "4 hip 0 -.38 -.34 R .35 -.35 -.66 / " +
            "2! hip 0 -.38 .55 turn 0 twist -30 lean 30 R -.1 -.1 .95 L .1 -.2 .9 grip 0 L .7 -.2 -.5 blade -.05 .02 1 FL .2 .95 mouth 1 / " +
            "9_ hip 0 -.4 .56 / 11 ready mouth 0"),
        WeaponType.Gun or WeaponType.Crossbow => (
            "hip 0 -.1 0 turn 25 twist 5 lean 4 R .1 -.45 .45 L 0 -.35 .65 blade -.1 .15 1 FL .16 .22 FR .2 -.22 toes 30 0",
            "ready / 8 hip 0 -.16 -.06 turn 55 twist 15 lean -2 nod 4 R 0 .08 .95 L .45 -.65 .1 60 blade -.05 .05 1 / " +
            "7_ hip 0 -.18 -.06 R -.02 .08 .97 / 1! hip 0 -.16 -.14 lean -14 R .05 .3 .8 blade 0 .55 .8 mouth 1 / " +
            "3~ hip 0 -.2 -.18 lean -18 R .1 .45 .62 blade 0 .85 .5 / 9 hip 0 -.14 -.06 lean 0 R .15 0 .6 blade 0 .6 .8 mouth 0 / 10 ready"),
        WeaponType.Magic => (
            "hip 0 -.04 0 turn 8 lean 2 L 0 -.3 .62 R .4 -.45 .45 FL .14 .1 FR .14 -.08 off 0 .9 .35",
            "ready / 8 hip 0 -.1 -.05 nod 10 lean 8 L .05 -.25 .6 R -.2 -.25 .6 / " +
            "7 hip 0 .02 0 lean -8 nod -8 R .45 .75 .2 openR L .1 -.05 .75 / 3! hip 0 -.12 .15 lean 14 R 0 .05 1 mouth 1 FR .14 .3 / " +
            "12_ lean 15 / 10 ready mouth 0"),
        // Companions fight with their voice: they call, and throw both hands forward.
        WeaponType.Monster => (
            "hip 0 -.05 0 turn 14 twist 4 lean 3 R .12 -.6 .34 L .1 -.52 .42 FR .15 -.08 FL .14 .12 toes 20 5",
            "ready / 8 hip 0 -.2 -.08 lean 16 nod 8 R 0 -.3 .42 L 0 -.3 .42 eyes 0 / 7 hip 0 .03 -.04 lean -12 nod -10 R .5 .7 .05 L .5 .7 .05 openR openL eyes 1 / " +
            "4_ lean -14 / 3! hip 0 -.14 .2 turn 0 twist 0 lean 20 R .22 .05 .95 L .22 .05 .95 mouth 1 FR .15 .36 / 12_ lean 22 / 11 ready mouth 0"),
        _ => (
            "hip 0 -.2 0 turn 30 twist 10 lean 12 R .02 -.2 .5 30 L .05 .02 .72 30 FL .15 .32 FR .18 -.3 toes 40 5",
            "ready / 7 hip 0 -.32 -.22 turn 55 twist 35 lean 6 R .3 -.35 -.45 30 L -.05 .05 .85 / " +
            "3 hip 0 -.35 -.26 turn 58 twist 38 R .32 -.33 -.52 / " +
            "2! hip 0 -.36 .48 turn -30 twist -30 lean 22 R -.22 .02 1.05 0 L .25 -.35 -.3 60 FL .2 .84 FR .2 -.22 mouth 1 / " +
            "9_ hip 0 -.38 .5 turn -33 twist -33 / 10 ready mouth 0"),
    };
}
