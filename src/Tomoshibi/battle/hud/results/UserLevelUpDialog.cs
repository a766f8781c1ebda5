namespace Tomoshibi;

/// <summary>The player has reached a new level.</summary>
public sealed class UserLevelUpDialog : DialogBase
{
    const string PrefabName = "PrefabUserLevelUpDialog";

    public PlayerExpGauge _PlayerGauge = null!;

    /// <returns>Whether there is something to close.</returns>
    public static bool Open(User before, StageResultData result, Node owner, string methodEnterCB, string methodCloseCB)
    {
        if (Open<UserLevelUpDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return false;

        dialog._PlayerGauge.SetValue(before.exp, result.user_data!.exp, result.get_user_exp);
        dialog.SetCallBack(owner, methodEnterCB, methodCloseCB);
        return true;
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new UserLevelUpDialog { _PlayerGauge = GaugeTemplate.PlayerExp(460, onPaper: true) };
        return LevelUpTemplate.Build(
            PrefabName, dialog, "団長レベルアップ", "SE_SYS_Levelup01", 360,
            Theme.Label("旅団の灯りが、またひとつ強くなった。\n霊気も、すっかり満ちている。").Sized(560, 72).At(Point.Top, 0, -56),
            dialog._PlayerGauge.At(Point.Center, 0, -8));
    }
}
