/*
 * Holds all places of the outfit in two rows, main and sub, of which the tabs show one at a time.
 * Build makes a place for each position and shares them out by TriedOutfit.IsSub. UpdateMask
 * depends on the unit, and Show on the outfit, so the page calls the first when it opens and the
 * second whenever the decided outfit is shown.
 */
namespace Tomoshibi;

/// <summary>What a unit wears: the main pieces, or those that only add to its values.</summary>
public sealed class OutfitPlaces : Component
{
    const float IconSize = 104;
    /// <summary>
    /// Five main places need 25 + 4 * 113 + 104 = 581 of the column's 616.
    /// </summary>
    const float Pitch = 113;

    public EquipmentPlace[] _Places = [];
    public Node _MainEquipments = null!;
    public Node _SubEquipments = null!;
    public SwitchUI _MainButton = null!;
    public SwitchUI _SubButton = null!;

    /// <summary>Covers the places for which the player has nothing.</summary>
    public void UpdateMask(MstUnit.Param unit)
    {
        foreach (var place in _Places) place._Mask.Active = TriedOutfit.CandidatesFor(place._Position, unit) is [];
    }

    public void Show(TriedOutfit outfit)
    {
        // An empty place yields 0, which also clears an icon left from the outfit before.
        foreach (var place in _Places) place.Show(outfit[place._Position]);
    }

    public void OnButton_Main() => ChangeMainSub(true);

    public void OnButton_Sub() => ChangeMainSub(false);

    /// <summary>
    /// Changes rows and tabs together, so that the lit tab matches the visible row.
    /// </summary>
    void ChangeMainSub(bool isMain)
    {
        (_MainEquipments.Active, _SubEquipments.Active) = (isMain, !isMain);
        _MainButton.SetSwitchOn(isMain);
        _SubButton.SetSwitchOn(!isMain);
    }

    public static OutfitPlaces Build(float width)
    {
        var places = new OutfitPlaces
        {
            _Places =
            [
                .. Enum.GetValues<EquipmentPosition>()
                    .Where(static position => position != EquipmentPosition.Unset)
                    .Select(static position => EquipmentPlace.Build(position, IconSize)),
            ],
        };
        // Both rows draw on _Places, so that must be filled first.
        var (main, sub) = (Row(places, isSub: false, width), Row(places, isSub: true, width));
        (places._MainEquipments, places._SubEquipments) = (main.Node, sub.Node);
        places._MainButton = TabTemplate.OnPlace("メイン", 120, places.OnButton_Main);
        places._SubButton = TabTemplate.OnPlace("サブ", 120, places.OnButton_Sub);
        (places._MainButton._OnStart, places._SubEquipments.Active) = (true, false);
        return new UINode("Places").Add(places).Sized(width, 212).With(
            TabTemplate.Row([places._MainButton, places._SubButton], 128).At(Point.TopLeft), main, sub);
    }

    static Component Row(OutfitPlaces places, bool isSub, float width)
    {
        var row = Theme.Frame("Glass").Sized(width, 164).At(Point.Bottom);
        // Counting starts after the filter, so each row begins at 0: the first sub weapon stands
        // at 25, just as the main weapon does in its own row.
        foreach (var (index, place) in places._Places.Where(place => TriedOutfit.IsSub(place._Position) == isSub).Index())
            row.With(place.At(Point.Left, 25 + index * Pitch));
        return row;
    }
}
