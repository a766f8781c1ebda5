/*
 * Checks how EffectController gathers the wishes of effects frame by frame, how ShakeCamera moves
 * the battle camera, and how long the effect database lives. The constructor wires a controller to
 * bare nodes, so a test can read the outcome from their positions and active flags. Components
 * such as Asker reach the controller through its static instance, which is why the runtime has to
 * be started first and stopped afterwards.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class EffectControllerTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly EffectController _effects;

    public EffectControllerTests()
    {
        Runtime.Start();
        _effects = new Node("Effects").Add(new EffectController
        {
            m_ShakeTarget = new Node("Shaken"),
            m_GrabCamera = new Node("Grab"),
            m_UIEffectCamera = new Node("Screen effects"),
            m_GamePostProcessing = new Node("Camera").Add<GamePostProcessing>(),
        });
    }

    public void Dispose()
    {
        Runtime.Stop();
        _folders.Dispose();
    }

    [Fact]
    public void WhatIsAskedForHoldsForOneFrame()
    {
        // Two askers show how wishes combine: the shake offsets add up, 2 × (1, 2) = (2, 4), while
        // the blur power stays at 0.5.
        var quake = new Node("Quake") { Components = { new Asker(), new Asker(), new DistortionEffectEnabler(), new StageUIEffectEnabler() } };
        Frames.Run(Frames.Length);
        var look = _effects.m_GamePostProcessing!;
        Assert.Equal(new Vector3(2, 4, 0), _effects.m_ShakeTarget!.LocalPosition);
        Assert.Equal((true, 0.5f), (look.m_RadialBlur, look.m_RadialBlurPower));
        Assert.Equal((true, true, false), (look.Enabled, look.m_DistortionEffect, look.m_OverScreen));
        Assert.Equal((true, true), (_effects.m_GrabCamera!.Active, _effects.m_UIEffectCamera!.Active));

        // With the askers gone nobody renews the wishes, so a single further frame must bring
        // everything back to rest.
        quake.Destroy();
        Frames.Run(Frames.Length);
        Assert.Equal((Vector3.Zero, false), (_effects.m_ShakeTarget.LocalPosition, look.Enabled));
        Assert.Equal((false, false), (_effects.m_GrabCamera.Active, _effects.m_UIEffectCamera.Active));
    }

    [Fact]
    public void TheCameraShakesAboutItsPlaceAndOnlyWhileASkillPlays()
    {
        BattleView.Build();
        var camera = CameraController.instance!.CurrentCamera()!;
        CameraController.instance.ResetCameraPos(new(new(5, 0, 0), new(5, 0, 9), Vector3.UnitY, 60));
        // The curve climbs from 0 to 2 in one second, so half a second of shaking moves X by 1,
        // from 5 to 6.
        new Node().Add(new ShakeCamera { m_XCurve = Curve.Linear(0, 0, 1, 2) });
        Frames.Run(0.5);
        Assert.Equal(new(5, 0, 0), camera.Node.Position);
        TimelineBridge.SetInGame(true);
        Frames.Run(0.5);
        // Had the half second before SetInGame counted, the curve would already stand at 2 and X
        // at 7.
        Assert.Equal(6, camera.Node.Position.X, 0.01f);
        TimelineBridge.SetInGame(false);
        Frames.Run(0.1);
        Assert.Equal(5, camera.Node.Position.X, 0.01f);
    }

    [Fact]
    public void TheDatabaseIsLoadedOnceAndGoesWithTheBattle()
    {
        var dome = Templates.Build(() => new Node("Dome"));
        // The id 3 occurs twice, and the second entry has no prefab; Find must give the first.
        TestContent.Add("EffectDatabase", new EffectDatabase { effect = [new() { id = 3, effectPrefab = dome }, new() { id = 3 }] });
        TestContent.Publish();
        var answers = 0;
        EffectDatabase.Initialize(() => answers++);
        Frames.Until(() => answers == 1);
        EffectDatabase.Initialize(() => answers++);
        // No frame has run since the second Initialize, so its answer has to come within the call
        // itself.
        Assert.Equal(2, answers);
        Assert.Equal("Dome", EffectDatabase.Find(3)?.effectPrefab?.Name);
        Assert.Null(EffectDatabase.Find(4));

        // The database is let go together with the controller's node, not with the runtime.
        _effects.Node.Destroy();
        Frames.Run(Frames.Length);
        Assert.Null(EffectDatabase.instance);
    }

    sealed class Asker : Component
    {
        protected override void OnFrame()
        {
            EffectController.instance!.AddCameraShakeOffset(1, 2);
            EffectController.instance.UseRadialBlur(Node.Position, 0.5f);
        }
    }
}
