/*
 * Opens a dialog that sets the player's old level beside the new one, above a gauge of the
 * experience gained. Build lays it out with empty labels; Open then fills in levels and gauge and
 * hands over the owner's callbacks.
 */
namespace Tomoshibi;

/// <summary>The player has reached a new level.</summary>
public sealed class UserLevelUpDialog : DialogBase
{
    const string PrefabName = "PrefabUserLevelUpDialog";

    public PlayerExpGauge _PlayerGauge = null!;
    public Text _LevelBefore = null!;
    public Text _LevelAfter = null!;

    /// <returns>Whether there is something to close.</returns>
    public static bool Open(User before, StageResultData result, Node owner, string methodEnterCB, string methodCloseCB)
    {
        // On false no callback has been registered, so the caller has to go on by itself instead
        // of waiting for a close.
        if (Open<UserLevelUpDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return false;

        (dialog._LevelBefore.Value, dialog._LevelAfter.Value) = ($"Lv.{before.level}", $"Lv.{result.user_data!.level}");
        // The result's user_data must be set by here, since the level text above has already read
        // it.
        dialog._PlayerGauge.SetValue(before.exp, result.user_data.exp, result.get_user_exp);
        dialog.SetCallBack(owner, methodEnterCB, methodCloseCB);
        return true;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new UserLevelUpDialog
        {
            _PlayerGauge = GaugeTemplate.PlayerExp(460, onPaper: true),
            _LevelBefore = Theme.Label("", Theme.HeroText, Theme.FaintInk).Sized(180, 60).At(Point.Top, -116, -142),
            _LevelAfter = Theme.Burning("", Theme.HeroText).Sized(180, 60).At(Point.Top, 116, -142),
        };
        dialog._LevelAfter.Node.Add(new TweenScale { From = new(0.4f), Duration = 0.5f, Ease = Ease.OutBack, PlaysWhenShown = true });
        // The glow shares x 116 with the new level, which it lights; the old level mirrors it at
        // -116, with the arrow between them at 0.
        return LevelUpTemplate.Build(
            PrefabName, dialog, "団長レベルアップ", "SE_SYS_Levelup01", 420,
            Theme.Picture("Glow", Theme.Flame.WithAlpha(0.5f)).Sized(320, 200).At(Point.Top, 116, -72),
            Theme.Label("旅団の灯りが、またひとつ強くなった。\n霊気も、すっかり満ちている。").Sized(560, 72).At(Point.Top, 0, -56),
            dialog._LevelBefore, Theme.Picture("IconNext", Theme.Brass).Sized(36, 36).At(Point.Top, 0, -154), dialog._LevelAfter,
            dialog._PlayerGauge.At(Point.Bottom, 0, 110));
    }
}
