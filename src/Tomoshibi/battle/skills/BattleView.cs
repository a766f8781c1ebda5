namespace Tomoshibi;

/// <summary>
/// What a battle is seen through: the camera with its shots, the timelines of skills, and what effects ask of the picture.
/// </summary>
public static class BattleView
{
    /// <param name="isPreview">There is no battle, only somebody who shows a skill.</param>
    public static Node Build(bool isPreview = false)
    {
        var camera = new Camera { LayerMask = ~LayerSettings.UI_Mask, Clear = ClearMode.Sky };
        var (follow, look) = (new FollowCamera(), new GamePostProcessing { Enabled = false });
        var shaken = new Node("Shaken")
        {
            Children = { new Node("Battle camera") { Tag = "MainCamera", Components = { follow, camera, look } } },
        };
        var grab = GrabCamera.Below(camera);
        (look.m_TexOverScreen, look.m_TexDistortion) = (grab.m_DstTexture3, grab.m_DstTexture1);
        var director = new Director();
        var (top, bottom) = (MakeBar(), MakeBar());
        return new Node("Battle view")
        {
            Children = { shaken, new Node("Top") { Components = { top } }, new Node("Bottom") { Components = { bottom } } },
            Components =
            {
                new CameraController { m_FollowCamera = follow, m_OuterTopCamera = top, m_OuterBottomCamera = bottom },
                director,
                new TimelineBridge { mainPlayableDirector = director },
                new PreloadShaderVariants(),
                new EffectController { Preview = isPreview, m_ShakeTarget = shaken, m_GamePostProcessing = look, m_GrabCamera = grab.Node },
            },
        };
    }

    static Camera MakeBar() => new() { LayerMask = 0, Enabled = false };
}
