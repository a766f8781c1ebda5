using Tomoshibi.Engine;

namespace Tomoshibi.Content.Motions;

/// <summary>Says which ailments show in how somebody stands.</summary>
static class Ailments
{
    /// <summary>Stunned stays the fifth: UnitControllerPose takes it from there.</summary>
    public static UnitBuffMotionTemplate Shown(Clip frozen, Clip shocked, Clip stunned, Clip asleep) => new()
    {
        buffMotions =
        [
            .. new[]
            {
                (BuffFuntion.AddFreeze, frozen), (BuffFuntion.AddPetrifaction, frozen), (BuffFuntion.AddElectric, shocked),
                (BuffFuntion.AddParalysis, shocked), (BuffFuntion.AddStun, stunned), (BuffFuntion.AddSleep, asleep),
            }.Select(ailment => new UnitBuffMotionTemplate.BuffData { function = ailment.Item1, clip = ailment.Item2 }),
        ],
    };
}
