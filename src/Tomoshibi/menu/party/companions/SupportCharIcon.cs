/*
 * Shows one companion's picture, or nothing for null or an id that isn't positive.
 * LoadSupportCharIcon keeps the character and starts the load, and OnLoadIcon puts the result in
 * place.
 */
namespace Tomoshibi;

/// <summary>A companion of the party.</summary>
public sealed class SupportCharIcon : IconBase
{
    /// <summary>Shows the whole figure.</summary>
    public bool _IsFullSize;

    public SupportChar? SupportChar { get; private set; }

    /// <summary>There is somebody to be seen.</summary>
    public bool IsEnabledIcon { get; private set; }

    public void LoadSupportCharIcon(SupportChar? character)
    {
        SupportChar = character;
        IsEnabledIcon = character is { mst_id: > 0 };
        if (IsEnabledIcon)
        {
            IconManager.LoadIcon(_Icon, SupportCharManager.GetIconResourceName(character!.mst_id, _IsFullSize), OnLoadIcon);
            return;
        }

        // The handler is unlinked before the picture is cleared, or a load still under way could
        // fill the emptied icon again.
        IconManager.DelegateUnlink(OnLoadIcon);
        _Icon.IconDataRef = null;
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        // With no character to show, the picture isn't kept, so its reference is given back here.
        if (SupportChar is not null) _Icon.IconDataRef = icondata;
        else icondata?.Dispose();
    }

    public override void Release()
    {
        IsEnabledIcon = false;
        base.Release();
    }
}
