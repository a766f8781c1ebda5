/*
 * Presents a unit's picture with a heading, a text, the icons of its rewards and a line about one
 * of them. Open fills a window that Build has laid out and returns it, so that the caller can
 * follow when it is gone. The window only displays: it grants no reward and reads nothing but its
 * arguments.
 */
namespace Tomoshibi;

/// <summary>Hands the player what a unit's growth has brought.</summary>
public sealed class UnitRewardWindow : DialogBase
{
    const string PrefabName = "PrefabSphereBoardReward";
    /// <summary>
    /// The number of icons that Build makes; the width of their row is worked out for it.
    /// </summary>
    const int MostRewards = 4;

    public Text _Topic = null!;
    public Text _RewardText = null!;
    public Text _ItemText = null!;
    public CommonIcon[] _ItemIcons = [];
    public UnitUpperBodyIcon _UnitUpperBodyIcon = null!;

    /// <param name="topic">The heading.</param>
    /// <param name="text">What exactly was reached.</param>
    /// <returns>The window, gone once the player has closed it; null when there is none.</returns>
    public static UnitRewardWindow? Open(string topic, string text, RewardData[] rewards, Unit unit)
    {
        // A caller that waits for the window has to handle null, as nothing has been shown then.
        if (Open<UnitRewardWindow>(PrefabName, PrefabController.DirType.SphereBoard) is not { } window) return null;

        (window._Topic.Value, window._RewardText.Value) = (topic, text);
        // Takes the id of the unit's master data, not that of the player's own record; an id below
        // 1 would clear the picture.
        window._UnitUpperBodyIcon.LoadIcon(unit.mst_id);
        window._ItemIcons.ShowEach(rewards, static (icon, reward) => icon.LoadIcon(reward.reward_type, reward.mst_id));
        // Only the last reward is put into words: of three, the icons stand for all and the line
        // names the third with its amount. An empty array skips the line.
        if (rewards is [.., var last]) window._ItemText.Value = $"{RewardUtil.GetRewardName(last)}×{last.amount}を獲得しました";
        return window;
    }

    /// <summary>The text with wide digits, as they stand between kanji.</summary>
    public static string GetZenkakuNum(string text) => string.Concat(text.Select(static letter => char.IsAsciiDigit(letter) ? (char)(letter + 0xFEE0) : letter));

    [Template("Prefabs/MenuSphereBoard/" + PrefabName)]
    static Node Build()
    {
        // Title has to run before the paper is put together, because it also hands out the plate
        // used there.
        var window = new UnitRewardWindow
        {
            _Topic = DialogTemplate.Title(out var plate),
            _RewardText = Theme.Label("", Theme.LargeText).Sized(440, 80).At(Point.TopRight, -40, -56),
            _ItemText = Theme.Label("").Sized(440, 66).At(Point.TopRight, -40, -284),
            _ItemIcons = [.. Enumerable.Range(0, MostRewards).Select(static _ => IconTemplate.Common(104))],
        };
        window._RewardText.Bold = true;
        var person = IconTemplate.Picture(330, 440).At(Point.Bottom, -180, 12);
        // The loader sits on the picture's own node and writes to that same picture, so placing
        // the picture on the paper brings both along.
        window._UnitUpperBodyIcon = person.Node.Add(new UnitUpperBodyIcon { _Icon = person });
        // Four icons of 104 and three gaps of 8 make exactly 440, so a change to one of these
        // numbers calls for a change to the others.
        var icons = new UINode("Rewards").Add(new HorizontalLayout { Spacing = 8, ChildAlignment = Alignment.Center })
            .Sized(440, 112).At(Point.TopRight, -40, -156).With(window._ItemIcons);
        return DialogTemplate.Popup(PrefabName, window, DialogTemplate.Paper(
            880, 470, person, plate, window._RewardText, icons, window._ItemText, Theme.Button("閉じる", window.OnButton_Close).At(Point.BottomRight, -150, 34).OnBackKey()));
    }
}
