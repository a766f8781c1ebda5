namespace Tomoshibi;

/// <summary>A sheet of days with their rewards, which marks those that the player has had.</summary>
public class LoginBonusListView : Component
{
    /// <summary>The type of the bonus in the names of its pictures, as in <see cref="ResourceNames.LoginBonusTitle"/>.</summary>
    public string _Kind = "";

    public UISA.Icon _TitleIcon = null!;
    public Text _InfoText = null!;
    public LoginBounusListItem[] _Days = [];

    public void Show(string message, int pictureId, IEnumerable<LoginBounusListItem.ViewData> days)
    {
        Node.Active = true;
        _InfoText.Value = message;
        IconManager.LoadIcon(_TitleIcon, ResourceNames.LoginBonusTitle(_Kind, pictureId), OnLoadTitle);
        using var data = days.GetEnumerator();
        foreach (var day in _Days)
        {
            day.Node.Active = data.MoveNext();
            if (day.Node.Active) day.SetItemData(data.Current);
        }
    }

    public void GetEffectPlay()
    {
        foreach (var day in _Days) day.PlayGet();
    }

    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadTitle);

    void OnLoadTitle(IconDataRef? icon) => _TitleIcon.IconDataRef = icon;
}
