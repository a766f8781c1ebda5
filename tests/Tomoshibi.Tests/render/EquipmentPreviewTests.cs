/*
 * Checks how EquipmentModelLoader puts a weapon or a costume on a turntable for preview. The
 * constructor publishes test content, fills the weapon and avatar tables and builds the loader
 * with its turntable and pivot. Loading takes several frames, so the tests make a request and then
 * wait until the pivot is active and holds a child. Requests may overtake one another, name
 * missing content or carry their own framing.
 */
using System.Numerics;
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class EquipmentPreviewTests : IDisposable
{
    readonly TestFolders _folders = new();
    readonly EquipmentModelLoader _loader;

    public EquipmentPreviewTests()
    {
        Runtime.Start(new() { Http = new ContentServer() });
        TestFigures.AddContent();
        var framed = TestFigure.Costume("Robe", "body");
        framed.Add(new ModelImageSetup { m_TargetCenter = new(0, -0.4f, 0), m_TargetRotate = new(0, 90, 0), m_MannequinName = "Body" });
        TestContent.Add("Avatar000130", framed);
        TestContent.Publish();
        // The instance is dropped because building it is enough for the loader to find the rows.
        // The second row names a model for which no content is added.
        _ = new MstWeapon { list = [new() { id = 1, modelId = 5 }, new() { id = 2, modelId = 404 }] };
        _ = new MstAvatar
        {
            list =
            [
                new() { id = 1, avatarType = AvatarType.Whole, avatarId = 120 },
                new() { id = 2, avatarType = AvatarType.Whole, avatarId = 130 },
                new() { id = 3, avatarType = AvatarType.Buckler, avatarId = 9 },
            ],
        };
        new Node("Factory").Add(UnitTemplates.CreateFactory());
        var pivot = new Node("Pivot");
        var turntable = new Node("Turntable") { Children = { pivot } };
        _loader = new Node("Loader").Add(new EquipmentModelLoader { _Rotate = turntable, _Pivot = pivot });
    }

    public void Dispose()
    {
        // The runtime stops before the folders it may still be using are removed.
        Runtime.Stop();
        _folders.Dispose();
    }

    Node Wait()
    {
        // This relies on a new request clearing the old piece at once; otherwise the wait would
        // end on the previous child.
        Frames.Until(() => _loader._Pivot is { Active: true, Children.Count: > 0 });
        return _loader._Pivot.Children[0];
    }

    [Fact]
    public void OnlyTheNewestOfQuickRequestsIsShown()
    {
        _loader.CreateWeaponForPreview(1);
        _loader.CreateAvatarForPreview(1, null);
        Assert.Equal("model", Wait().Name);
        // The extra second gives the overtaken weapon time to arrive, and it must not be added.
        Frames.Run(1);
        Assert.Equal(1, _loader._Pivot.Children.Count);

        _loader.CreateWeaponForPreview(1);
        Frames.Until(() => _loader._Pivot.Children.Count > 0);
        Assert.Equal("Knife(Clone)", _loader._Pivot.Children[0].Name);
    }

    [Fact]
    public void APieceStandsAsItsKindAndItsModelAsk()
    {
        // Without framing of its own a piece is placed by its kind: a whole costume is lowered by
        // 0.5 and turned by 180 degrees, a buckler moved 0.35 sideways.
        _loader.CreateAvatarForPreview(1, new() { commonType = EquipmentCommonType.Whole });
        Assert.Equal((new Vector3(0, -0.5f, 0), 180), (Wait().LocalPosition, MathF.Round(Wait().LocalEulerAngles.Y)));

        _loader.CreateAvatarForPreview(3, new() { commonType = EquipmentCommonType.Buckler });
        Assert.Equal(new Vector3(0.35f, 0, 0), Wait().LocalPosition);
        Assert.Equal("Shield thing", Wait().Children[0].Name);

        // On a mannequin it hangs on the bones.
        _loader.CreateAvatarForPreview(2, new() { commonType = EquipmentCommonType.Whole });
        Assert.NotEmpty(Wait().Get<SkinnedMeshRenderer>()!.Bones);
        // The model's ModelImageSetup wins over the kind: its centre moves the pivot and its
        // rotation turns the turntable.
        Assert.Equal((new Vector3(0, -0.4f, 0), 90), (_loader._Pivot.LocalPosition, MathF.Round(_loader._Rotate.LocalEulerAngles.Y)));
    }

    [Fact]
    public void WhatThereIsNotStaysHidden()
    {
        // Here the row exists but its model does not; the next request has no row at all.
        _loader.CreateWeaponForPreview(2);
        _loader.CreateWeaponForPreview(99);
        Frames.Run(1);
        Assert.False(_loader._Pivot.Active);
    }
}
