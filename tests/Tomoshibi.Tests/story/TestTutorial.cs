namespace Tomoshibi.Tests;

/// <summary>Runs a home tutorial of the test's own.</summary>
static class TestTutorial
{
    /// <summary>One that does nothing but wait.</summary>
    public static HomeTutorialController Begin() => Begin((TutorialCommandType.WaitGachaResult, ""));

    /// <summary>Steps 10, 20, 30 and so on.</summary>
    public static HomeTutorialController Begin(params (TutorialCommandType Command, string Argument)[] steps)
    {
        new MstHomeTutorial().list.AddRange(steps.Select((step, index) =>
            new MstHomeTutorial.Param { id = (index + 1) * 10, prev = index * 10, command = step.Command, arg = step.Argument }));
        HomeTutorialController.InitUser();
        return HomeTutorialController.Create()!;
    }
}
