namespace Tomoshibi;

/// <summary>
/// The picture of an icon and how it is framed by default: on the root of each icon template, and in screens that place
/// a fixed picture. Each index from 1 on picks an entry of <see cref="UIIconFrameMaster"/>; 0 is none.
/// </summary>
public sealed class UIIconData : Component
{
    public enum TYPE
    {
        UNIT, SKILL, SKILLICON, WEAPON, AVATAR, ITEM, SOULPIECE, RAWIMAGE, MEMORIA, EXPEDITION, SUPPORTCHAR, PLAYER,
        QUESTBANNER, UNIT_LARGE, MEMORIA_LARGE, PANELMISSION, MISSION_DETAIL, TALK_ICON,
    }

    public Texture? TextureRGB;

    /// <summary>Carries the picture's transparency when its colours don't.</summary>
    public Texture? TextureAAA;

    /// <summary>The picture's own size.</summary>
    public Vector2 SrcSize;

    public int FrameIndex;
    public int ClassIndex;
    public int RarityIndex;
    public int OverTalentIndex;
    public int AwakeIndex;
    public TYPE IconType;
}
