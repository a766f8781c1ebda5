namespace Tomoshibi;

/// <summary>A companion of the party, small.</summary>
public sealed class SupportCharIcon : IconBase
{
    public SupportChar? SupportChar { get; private set; }

    /// <summary>There is somebody to be seen.</summary>
    public bool IsEnabledIcon { get; private set; }

    public void LoadSupportCharIcon(SupportChar? character)
    {
        SupportChar = character;
        IsEnabledIcon = character is { mst_id: > 0 };
        if (IsEnabledIcon)
        {
            IconManager.LoadIcon(SupportCharManager.GetIconResourceName(character), OnLoadIcon);
            return;
        }

        IconManager.DelegateUnlink(OnLoadIcon);
        _Icon.IconDataRef = null;
    }

    public override void OnLoadIcon(IconDataRef? icondata)
    {
        if (SupportChar is not null) _Icon.IconDataRef = icondata;
        else icondata?.Dispose();
    }

    public override void Release()
    {
        IsEnabledIcon = false;
        base.Release();
    }
}
