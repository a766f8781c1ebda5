namespace Tomoshibi;

/// <summary>A large picture that a screen names in its template.</summary>
public sealed class BgIcon : IconBase
{
    public string _ImageName = "";

    public override void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;

    protected override void OnCreated()
    {
        if (_ImageName.Length > 0) IconManager.LoadIcon(ResourceNames.CommonImage(_ImageName), OnLoadIcon);
    }
}
