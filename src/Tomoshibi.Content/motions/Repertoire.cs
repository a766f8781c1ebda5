/*
 * Holds texts for Performer to play, in the notation that Score reads. A key starts from the
 * values of the key before it, and a pose name replaces all of them except at and spin. Performer
 * supplies the named poses, which is how one text can fit different weapons. Texts meant for
 * Repeat return to the pose they start from, so that the loop closes. Where one motion leads to
 * another, as Fall leads to Lie and Rise, the first ends in the pose that the next begins with.
 */
namespace Tomoshibi.Content.Motions;

/// <summary>
/// Motions that serve everybody with every weapon: "ready" is the weapon's stance, "wind" and "hit" are the wind-up and the end of its
/// blow, "rest", "glad" and "sorry" the person's own poses. Where the game itself moves the figure, the motion stays in its place.
/// </summary>
static class Repertoire
{
    /// <summary>
    /// May name only stand, since Performer reads it before the other poses exist. L has three
    /// numbers of its four here, so the last becomes 0.
    /// </summary>
    public const string Lying = "stand hip 0 -.93 -1.1 tip -88 FR .28 -.34 0 -50 FL .24 -.58 0 -10 R .85 -.3 -.1 L .8 .5 -.1 openR openL blade .8 .5 .1 off .3 .5 .9 eyes 0";

    /// <summary>
    /// The plus adds to ready, whatever the weapon makes of it: +-.05 lowers the hip by .05, where
    /// -.05 would set it to that.
    /// </summary>
    public const string Idle = "ready / 28 hip +.08 +-.05 +-.04 bend +5 look +6 twist +6 / 28 ready";
    /// <summary>
    /// look +6 and then look +4 make 10 over rest, as the second key builds on the first.
    /// </summary>
    public const string Rest = "rest / 34 hip +.05 +-.03 +0 bend +4 tilt +-7 nod +3 look +6 / 22~ look +4 / 40 rest";

    /// <summary>
    /// at has to be led back to 0 in writing, since ready leaves it alone. The bare 5_ keeps the
    /// values of the key before it for five frames.
    /// </summary>
    public const string Flinch = "ready / 2! hip 0 -.1 -.36 lean -36 nod -16 twist -26 bend -10 eyes 0 mouth 1 R .6 -.1 .35 L .5 .1 .6 at -.35 / 6= hip 0 -.26 -.24 lean 16 nod 16 twist -10 bend 0 R .35 -.4 .5 L .3 -.3 .6 at -.85 / 5_ / 7^ ready at -.2 eyes 1 mouth 0 / 4 ready at 0";
    /// <summary>
    /// ready at -1.3 straightens the figure up where it was thrown to; the last key brings it home
    /// over 12 frames.
    /// </summary>
    public const string Knockback = "ready / 3! hip 0 -.26 -.5 lean 52 nod -10 turn 0 twist 0 R .2 0 1 L .3 .1 1 grip 0 blade -.2 .5 .8 eyes 0 mouth 1 FR .24 .1 0 -15 FL .24 .34 0 -15 at -.3 / 10= hip 0 -.34 -.25 lean 44 R .2 -.3 .8 L .3 -.2 .8 at -1.3 / 9 ready at -1.3 / 12 ready at 0";
    public const string Stagger = "ready / 2! hip 0 -.1 -.35 lean -34 nod -10 twist 20 R .7 .3 .2 L .7 .2 .3 grip 0 eyes 0 mouth 1 / 8 hip 0 -.2 -.5 lean -20 FR .2 -.7 FL .2 0 at -.3 / 8 hip 0 -.3 -.3 lean 20 nod 14 FL .2 -.4 / 10 ready at -.3 / 10 ready at 0";

    /// <summary>
    /// Names no at, so the figure keeps its place, and ends in lying, where Lie and Rise begin.
    /// </summary>
    public const string Fall = "ready / 3! hip 0 -.1 -.2 turn 0 twist -20 lean -24 nod -20 R .6 .2 .3 L .6 .3 .3 grip 0 blade .3 .9 .2 eyes 0 mouth 1 / 4^ hip 0 -.25 -.62 tip -50 lean 10 nod 20 R .5 .5 .6 L .5 .5 .6 FR .2 -.05 .1 FL .2 .1 .2 / 6^ lying hip 0 -.92 -1 tip -84 R .8 .3 .3 L .8 .4 .3 FR .25 -.1 .25 -40 FL .25 0 .35 -40 mouth 1 / 4 lying hip 0 -.86 -1.1 tip -80 lean 18 R .9 .1 .1 L .9 .2 .1 FR .25 -.3 .1 -60 FL .25 -.25 .2 -60 / 7 lying";
    public const string Lie = "lying / 25 lean 4 nod 4 / 25 lying";
    /// <summary>
    /// The body tips up from lying's -88 by way of -30 to 0, and only then do the legs stretch
    /// towards ready.
    /// </summary>
    public const string Rise = "lying / 9 hip 0 -.9 -1.05 tip -30 lean 10 nod 16 FR .25 -.42 0 -20 FL .22 -.6 R .45 -.85 -.35 L .45 -.85 -.35 blade .6 -.1 .7 eyes 1 / 10 hip .04 -.55 -.7 tip 0 turn -20 lean 42 nod 10 FR .2 -.95 0 45 FL .18 -.45 R .35 -.85 .35 L .1 -.45 .55 blade 0 -.6 .8 / 9 hip 0 -.3 -.3 lean 30 nod 14 FR .2 -.4 FL .18 -.2 R .3 -.7 .4 L .25 -.7 .4 / 4~ look 16 / 4~ look -14 / 9 ready";
    /// <summary>
    /// Falls the other way from Fall, with tip 80 where lying has -88. It does not go back to a
    /// named pose: the clip holds its last key.
    /// </summary>
    public const string Die = "ready / 3! hip 0 -.1 -.14 lean -18 nod 10 R .4 -.3 .3 L .4 -.3 .3 grip 0 blade .3 .5 .6 eyes 0 mouth 1 / 9 hip 0 -.62 -.05 lean 10 nod 20 turn 0 twist 0 R .2 -.9 .1 L .2 -.9 .1 FR .16 -.5 0 50 FL .16 -.5 0 50 blade .4 -.4 .8 mouth 0 / 8_ hip 0 -.64 -.03 bend 6 nod 26 / 7! hip 0 -.9 .25 tip 80 lean 4 nod -10 look 50 R .6 .5 .2 L .4 .8 .2 openL FR .18 -.65 0 60 FL .16 -.6 0 60 blade .3 1 0 / 12_ bend 2";

    public const string Enter = "ready hip 0 -.2 0 lean 26 / 11^ ready hip 0 0 -.1 lean -8 R .7 .1 -.2 L .7 .1 .1 / 4 ready hip 0 -.48 .1 lean 30 nod -10 / 5_ hip 0 -.5 .1 / 9 ready";
    public const string Leap = "ready hip 0 -.3 0 lean 20 / 13^ ready hip 0 0 .1 lean 10 R .6 .3 .2 L .6 .3 .2 / 4 ready hip 0 -.42 -.1 lean 24 / 9 ready";
    /// <summary>
    /// Two hops. The last key is still one of flight, so no landing follows.
    /// </summary>
    public const string Withdraw = "ready / 3 ready hip 0 -.35 .1 lean 24 / 8^ ready lean 16 / 3 hip 0 -.35 0 / 8^ ready lean 16";
    /// <summary>
    /// The blow mark makes the figure snap into wind at full speed; then it creeps on for 30
    /// frames.
    /// </summary>
    public const string CutIn = "ready turn -50 twist -30 look -60 nod 16 lean 20 / 5! wind nod 4 / 30_ hip 0 -.3 -.2 nod 2";

    /// <summary>
    /// Hops back to -1.2, winds up there and leaps home, so that the hit falls at 0. With the
    /// frames as written it comes after 8 + 6 + 7 + 10 + 2 = 33.
    /// </summary>
    public const string Critical = "ready / 8^ ready hip 0 -.1 0 at -1.2 lean 8 / 6 wind hip 0 -.48 -.3 at -1.2 / 7_ hip 0 -.52 -.34 nod 6 / 10^ wind hip 0 .05 0 at 0 lean -12 / 2! hit at 0 / 12_ lean 34 / 10 ready mouth 0";
    /// <summary>
    /// Guards first, then strikes. Performer.Counter takes GreatCounter for a BigSword; the two
    /// differ in the guard key alone, so changes to the rest belong in both.
    /// </summary>
    public const string Counter = "ready / 3! hip 0 -.28 -.3 lean -10 turn 30 R -.1 .2 .7 blade -.7 .7 .2 L .1 .2 .5 nod 10 / 7_ hip 0 -.3 -.36 / 3! hit / 9_ hip 0 -.36 .5 / 10 ready mouth 0";
    // A great sword bars the way before the chest. Higher up it would come out of a beard.
    public const string GreatCounter = "ready / 3! hip 0 -.28 -.3 lean -10 turn 20 R .35 -.25 .85 blade -.9 .35 .4 L .1 .1 .55 nod 10 / 7_ hip 0 -.3 -.36 / 3! hit / 9_ hip 0 -.36 .5 / 10 ready mouth 0";
    /// <summary>
    /// +0 keeps a value that has to be passed over, since a number left out would become 0. openR
    /// and openL last until wind, which brings its own values for the hands.
    /// </summary>
    public const string Skill = "ready / 8 ready hip 0 -.44 -.05 lean 28 nod 10 eyes 0 grip 0 R -.05 -.45 .45 L -.05 -.45 .45 / 5_ hip +0 +-.03 +0 lean +3 / 5 ready hip 0 .05 -.05 lean -16 nod -12 grip 0 R .75 .45 -.1 L .75 .45 -.1 openR openL blade .5 .85 -.1 mouth 1 FR .24 -.1 FL .24 .1 / 7_ lean +-2 / 6 wind hip +0 +-.06 +-.04 / 3_ hip +0 +-.03 +-.04 / 3! hit / 12_ hip +0 +-.04 +0 lean +4 / 10 ready mouth 0";
    /// <summary>
    /// Strikes twice, with a second wind between: as written, after 34 and after 51 frames.
    /// </summary>
    public const string GreatSkill = "ready / 9 ready hip 0 -.5 .05 lean 26 nod 10 eyes 0 / 6_ hip +0 +-.03 +0 lean +3 / 16^ wind hip 0 .1 0 lean -16 mouth 1 / 3! hit / 7_ hip +0 +-.05 +0 lean +4 / 7 wind / 3! hit / 14_ hip +0 +-.04 +0 lean +4 / 11 ready mouth 0";

    /// <summary>
    /// Ends in glad, from which Joyful loops.
    /// </summary>
    public const string Joy = "ready / 6 glad hip 0 -.42 0 lean 28 nod 8 R .3 -.8 -.4 L .3 -.8 -.4 FR .2 0 FL .2 0 eyes 1 / 2~ glad hip 0 .05 0 lean -4 FR .2 0 0 40 FL .2 0 0 40 / 10^ glad hip 0 0 0 FR .2 0 FL .2 0 / 4 glad hip 0 -.36 0 lean 16 FR .2 0 FL .2 0 / 9 glad";
    public const string Joyful = "glad / 8~ hip +0 +-.1 +0 bend +-4 / 8 glad / 8~ hip +.06 +-.1 +0 bend +5 tilt +6 / 8 glad";
    /// <summary>
    /// Ends in sorry, from which Grieving loops.
    /// </summary>
    public const string Grief = "ready / 16 ready nod 14 lean 14 R .2 -.9 .1 L .2 -.9 .1 grip 0 / 22 sorry";
    /// <summary>
    /// nod +7 and then +-2 leave the head at 5 over sorry, before the last key returns to it.
    /// </summary>
    public const string Grieving = "sorry / 18 nod +7 lean +3 / 8~ nod +-2 / 18 sorry";
    public const string Cheer = "rest / 7 glad hip +0 +-.3 +0 / 9^ glad / 4 glad hip +0 +-.25 +0 / 24 glad / 14 rest";

    // Under ailments.
    public const string Frozen = "ready hip 0 -.1 -.1 lean -6 R .3 .1 .7 L .3 .1 .7 nod -6 eyes 0 mouth 1 / 30 lean -6";
    /// <summary>
    /// The starting pose has no name, so the last key spells it out again. A change to one must be
    /// made in the other, or the loop jumps; the same goes for Asleep and Dizzy.
    /// </summary>
    public const string Shocked = "ready hip 0 -.2 0 lean 12 R .6 -.1 .3 L .6 -.1 .3 eyes 0 mouth 1 / 3~ bend 5 nod 6 / 3~ bend -5 nod 0 / 3~ bend 4 twist 6 / 3 ready hip 0 -.2 0 lean 12 R .6 -.1 .3 L .6 -.1 .3 eyes 0 mouth 1";
    public const string Asleep = "stand hip 0 -.25 0 lean 18 nod 30 tilt 14 R .15 -.95 .2 L .15 -.95 .2 blade .3 -.8 .5 FR .22 .1 FL .2 -.1 eyes 0 / 40 hip 0 -.33 0 lean 26 nod 38 / 30 stand hip 0 -.25 0 lean 18 nod 30 tilt 14 R .15 -.95 .2 L .15 -.95 .2 blade .3 -.8 .5 FR .22 .1 FL .2 -.1 eyes 0";
    /// <summary>
    /// The hips go round, sideways from .08 over 0 to -.08 and back over 0, in four steps of 12
    /// frames.
    /// </summary>
    public const string Dizzy = "stand hip .08 -.2 0 lean 16 bend 10 nod 12 tilt 10 R .3 -.85 .3 L .3 -.85 .3 blade .3 -.7 .6 FR .24 .1 FL .24 -.1 eyes 0 / 12~ hip 0 -.24 .06 bend 0 lean 22 / 12~ hip -.08 -.2 0 bend -10 tilt -10 / 12~ hip 0 -.18 -.05 bend 0 lean 8 / 12 stand hip .08 -.2 0 lean 16 bend 10 nod 12 tilt 10 R .3 -.85 .3 L .3 -.85 .3 blade .3 -.7 .6 FR .24 .1 FL .24 -.1 eyes 0";
}
