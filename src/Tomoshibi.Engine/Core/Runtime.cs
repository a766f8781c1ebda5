namespace Tomoshibi.Engine;

/// <summary>The engine itself: started once, then stepped frame by frame, by the window or by a test.</summary>
public static class Runtime
{
    static bool s_isPaused;

    public static RuntimeOptions Options { get; private set; } = new();

    public static Random Random => Options.Random;

    public static void Start(RuntimeOptions? options = null)
    {
        Stop();
        Options = options ?? new();
        Screen.SetSize(Options.ScreenWidth, Options.ScreenHeight);
        Web.UseHandler(Options.Http);
        Audio.Start(Options.Sound);
    }

    /// <summary>One frame that takes the given real time.</summary>
    public static void Step(double seconds)
    {
        if (Time.Steady > 0) seconds = Time.Steady;
        Time.Advance(seconds);
        Input.NextFrame();
        EventSystem.Dispatch();
        Audio.Advance(seconds);
        AssetLoading.FinishReady();

        while (Time.TakeFixedStep())
        {
            FrameCalls.FixedStep();
            Triggers.Step();
            RoutineRunner.Run(RoutinePhase.FixedStep);
        }

        FrameCalls.StartNewcomers();
        FrameCalls.Frame();
        DelayedCalls.Run();
        RoutineRunner.Run(RoutinePhase.Frame);
        FrameCalls.Animate();
        Tween.AdvanceAll();
        TintFades.Run();

        FrameCalls.LateFrame();
        Canvases.Update();
        Camera.DrawAll();

        RoutineRunner.Run(RoutinePhase.EndOfFrame);
        Graveyard.Empty();
        Scenes.BringUpWaiting();
        Graphics.EndFrame();
    }

    /// <summary>The window was minimised, came back or closes.</summary>
    public static void SetPaused(bool paused)
    {
        if (s_isPaused == paused) return;

        s_isPaused = paused;
        Audio.IsPaused = paused;
        Scenes.TellAppPaused(paused);
    }

    /// <summary>Ends everything: all objects are destroyed and told so.</summary>
    public static void Stop()
    {
        Scenes.Reset();
        Graveyard.Reset();
        FrameCalls.Reset();
        RoutineRunner.Reset();
        DelayedCalls.Reset();
        Tween.ResetAll();
        Time.Reset();
        Input.Reset();
        EventSystem.Reset();
        PointerCamera.Reset();
        Physics.Colliders.Clear();
        Triggers.Reset();
        TintFades.Reset();
        Camera.Reset();
        Canvases.Reset();
        Layouts.Reset();
        RenderTexture.Reset();
        ShaderGlobals.Reset();
        Light.Reset();
        Surroundings.Reset();
        Graphics.Reset();
        AssetLoading.Reset();
        Bundle.Reset();
        Audio.Reset();
        Web.Reset();
        Device.Reset();
        // The window may close now, and nothing can be drawn with its device any more.
        Options = new();
        s_isPaused = false;
    }
}
