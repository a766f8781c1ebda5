namespace Tomoshibi;

/// <summary>
/// What a battle is seen through: the camera with its shots, the timelines of skills, and what effects ask of the picture.
/// </summary>
public static class BattleView
{
    /// <param name="isPreview">There is no battle, only somebody who shows a skill: its shots move what the camera hangs on.</param>
    public static Node Build(bool isPreview = false)
    {
        var camera = new Camera { LayerMask = ~LayerSettings.UI_Mask, Clear = ClearMode.Sky };
        var (follow, look) = (new FollowCamera(), new GamePostProcessing { Enabled = false });
        var shaken = new Node("Shaken")
        {
            Children = { new Node("Battle camera") { Tag = "MainCamera", Components = { follow, camera, look, new AudioListener() } } },
        };
        var grab = GrabCamera.Below(camera);
        (look.m_TexOverScreen, look.m_TexDistortion) = (grab.m_DstTexture3, grab.m_DstTexture1);
        var director = new Director();
        var (top, bottom) = (MakeBar(), MakeBar());
        var screen = ScreenEffects();
        return new Node("Battle view")
        {
            Children = { shaken, screen, new Node("Top") { Components = { top } }, new Node("Bottom") { Components = { bottom } } },
            Components =
            {
                new CameraController { m_FollowCamera = follow, m_OuterTopCamera = top, m_OuterBottomCamera = bottom },
                director,
                new TimelineBridge { mainPlayableDirector = director },
                new PreloadShaderVariants(),
                new EffectController
                {
                    Preview = isPreview, m_ShakeTarget = isPreview ? null : shaken, m_GamePostProcessing = look, m_GrabCamera = grab.Node, m_UIEffectCamera = screen,
                },
            },
        };
    }

    /// <summary>Draws over the interface, and sees it as the canvases' own camera does.</summary>
    static Node ScreenEffects() => new("Screen effects")
    {
        Active = false,
        Components =
        {
            new Camera
            {
                Depth = Camera.AboveInterface + 1, Clear = ClearMode.Depth, LayerMask = LayerSettings.UI_Mask,
                Orthographic = true, OrthographicSize = Canvas.DesignHeight / 2,
            },
        },
    };

    static Camera MakeBar() => new() { LayerMask = 0, Enabled = false };
}
