/*
 * Shows a unit's name, credits and fight picture on one panel. Build makes the controls; SetParams
 * fills the texts at once and asks IconManager for the picture, which arrives through OnLoadIcon.
 */
namespace Tomoshibi;

/// <summary>Who painted a unit and who speaks it, below a picture of it in a fight.</summary>
public sealed class UnitProfileView : IconBase
{
    const float Width = 560;
    const float PictureHeight = Width * 0.58f;

    public Text _Name = null!;
    public Text _IllustratorName = null!;
    public Text _VoiceActorName = null!;
    public Text _Comment = null!;

    public void SetParams(Unit unit)
    {
        _Name.Value = UnitManager.GetName(unit.mst_id);
        _IllustratorName.Value = $"Illustrator: {UnitManager.GetIllustrator(unit.mst_id)}";
        _VoiceActorName.Value = $"CV: {UnitManager.GetVoiceActor(unit.mst_id)}";
        // The level follows the comment after a space, so the comment has to read well with a
        // number behind it.
        _Comment.Value = $"{UnitManager.GetUnitComment(unit.mst_id)} {unit.level}";
        // Looks the picture up by the unit's series, so units of one series share it.
        IconManager.LoadIcon(_Icon, ResourceNames.UnitIllust(UnitManager.GetSeriesID(unit.mst_id)), OnLoadIcon);
    }

    /// <summary>
    /// Hands the result on as it comes, null included.
    /// </summary>
    public override void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;

    public static UnitProfileView Build()
    {
        var view = new UnitProfileView
        {
            _Icon = IconTemplate.Picture(Width, PictureHeight).At(Point.Top),
            _Name = Theme.Caption("", Theme.TitleText, alignment: Alignment.Left).Sized(300, 44).At(Point.BottomLeft, 24, 82),
            _Comment = Theme.Caption("", Theme.ButtonText, Theme.Gold, Alignment.Right).Sized(200, 30).At(Point.BottomRight, -24, 86),
            _IllustratorName = Credit().At(Point.BottomLeft, 24, 48),
            _VoiceActorName = Credit().At(Point.BottomLeft, 24, 20),
        };
        view._Name.Bold = true;
        // Covers the lower edge of the person's picture, which was painted for a skill's band and is cut off there.
        var plate = Theme.Frame("PanelNight").Sized(Width, 150).At(Point.Bottom).With(view._Name, view._Comment, view._IllustratorName, view._VoiceActorName);
        // The panel is 324.8 + 128 = 452.8 high, so the plate of 150 starts at 302.8 and covers
        // the picture's lowest 22.
        return Theme.Frame("Glass").Sized(Width, PictureHeight + 128).With(view._Icon, plate).Node.Add(view);
    }

    /// <summary>
    /// Leaves 24 free at both sides; the caller sets the height at which it stands.
    /// </summary>
    static Text Credit() => Theme.Caption("", Theme.SmallText, Theme.Moonlight, Alignment.Left).Sized(Width - 48, 28);
}
