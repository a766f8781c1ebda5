/*
 * Loads a section's picture under a name made from the world id and the section's place in that
 * world, and gives it to the icon when it arrives.
 */
namespace Tomoshibi;

/// <summary>The picture of a section, by its place in its world.</summary>
public sealed class WorldImageIcon : IconBase
{
    int _MstWorldID;

    public int MstWorldID => _MstWorldID;

    public void SetItemData(int mst_world_id, int index)
    {
        (_MstWorldID, Index) = (mst_world_id, index);
        if (mst_world_id > 0) LoadIcon();
    }

    public void LoadIcon()
    {
        if (_MstWorldID < 1) Release();
        else IconManager.LoadIcon(_Icon, NameOf(_MstWorldID, Index), OnLoadIcon);
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (icondata is not null) _Icon.IconDataRef = icondata;
    }

    /// <summary>
    /// The index counts from 0 but the name from 1: world 3 with index 0 gives World0003_01_btn.
    /// </summary>
    public static string NameOf(int world, int index) => ResourceNames.WorldImage($"World{world:0000}_{index + 1:00}_btn");
}
