/*
 * Announces the reward for a finished section or chapter, in two templates that differ in their
 * name and wording. Open picks the template, fills in the reward and registers the owner's
 * callbacks. Build wires the rest: the end of the paper's opening turns on the light through
 * OnStartEffect, and the button closes the dialog.
 */
namespace Tomoshibi;

/// <summary>What a finished section or chapter has brought.</summary>
public sealed class StageClearRewardDialog : DialogBase
{
    const string StagePrefab = "PrefabStageClearRewardDialog";
    const string ChapterPrefab = "PrefabChapterClearRewardDialog";

    public RewardInfoView _RewardInfoView = null!;

    /// <summary>How many there are. Somebody who joins isn't counted.</summary>
    public Node[] _Count = [];

    /// <summary>Light behind the reward, once the dialog is open.</summary>
    public Node? _Effect;

    public static void Open(string? text, RewardData reward, bool isChapter, Node? owner, string methodEnter, string methodClose)
    {
        var template = isChapter ? ChapterPrefab : StagePrefab;
        // When no dialog can be opened, nothing is filled in and the owner's methods aren't
        // registered.
        if (Open<StageClearRewardDialog>(template, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog._RewardInfoView.SetRewardData(text, reward);
        // Units, support characters and player icons show their name alone; for other rewards the
        // "×" and the amount follow it.
        foreach (var part in dialog._Count) part.Active = reward.reward_type is not (RewardType.Unit or RewardType.Supportchar or RewardType.PlayerIcon);
        dialog.SetCallBack(owner, methodEnter, methodClose);
    }

    /// <summary>Bound to the end of the opening.</summary>
    public void OnStartEffect()
    {
        if (_Effect.Alive()) _Effect.Active = true;
    }

    /// <summary>
    /// The path ends in the same constant that Open passes as the template's name, so the two must
    /// change together.
    /// </summary>
    [Template("Prefabs/Dialog/" + StagePrefab)]
    static Node BuildStage() => Build(StagePrefab, "この話を踏破！", "踏破報酬");

    [Template("Prefabs/Dialog/" + ChapterPrefab)]
    static Node BuildChapter() => Build(ChapterPrefab, "この章を踏破！", "章の報酬");

    static Node Build(string name, string title, string what)
    {
        var dialog = new StageClearRewardDialog();
        var glow = Theme.Picture("Glow", Theme.Flame).Sized(420, 420).At(Point.Center, 0, 4);
        (dialog._Effect, glow.Node.Active) = (glow.Node, false);
        // Plays when its node is shown, so activating the glow in OnStartEffect is enough to fade
        // it from 0 to 0.9.
        glow.Node.Add(new TweenAlpha { From = 0, To = 0.9f, Duration = 0.4f, PlaysWhenShown = true });

        var icon = IconTemplate.Icon(128).At(Point.Center, 0, 16);
        var reward = icon.Node.Add(new RewardIcon { _Icon = icon });
        icon.Node.Add(new Button { Transition = SelectableTransition.None }).Clicked.Bind(reward.OnClick_Icon);
        var amount = Theme.Label("", Theme.LargeText, alignment: Alignment.Left);
        amount.Bold = true;
        // Controls the widths of its children, which are therefore given 0. With the sign and the
        // amount hidden, the name alone is centred.
        var line = new UINode("Line").Add(new HorizontalLayout { Spacing = 10, ChildAlignment = Alignment.Center, ControlsWidth = true })
            .Sized(600, 40).At(Point.Center, 0, -80);
        dialog._RewardInfoView = new RewardInfoView
        {
            _Text = Theme.Label("", color: Theme.FaintInk).Sized(600, 34).At(Point.Top, 0, -54),
            _RewardIcon = reward,
            _Name = Theme.Label("").Sized(0, 40),
            _Amount = amount.Sized(0, 40),
        };
        var times = Theme.Label("×", Theme.SmallText, Theme.FaintInk).Sized(0, 40);
        // The sign and the number are switched together, so neither is left without the other.
        dialog._Count = [times.Node, amount.Node];
        line.With(dialog._RewardInfoView._Name, times, amount);
        DialogTemplate.Title(out var plate).Value = title;
        // The glow comes before the icon and so lies behind it.
        var paper = DialogTemplate.Paper(720, 430, plate, glow, dialog._RewardInfoView._Text,
            Theme.Label(what, Theme.SmallText, Theme.FaintInk).Sized(300, 26).At(Point.Top, 0, -86), icon, line,
            Theme.Button("受け取る", dialog.OnButton_Close).At(Point.Bottom, 0, 30).OnBackKey());
        paper.Node.Add(dialog._RewardInfoView);
        paper.Finished.Bind(dialog.OnStartEffect);
        return DialogTemplate.Popup(name, dialog, paper);
    }
}
