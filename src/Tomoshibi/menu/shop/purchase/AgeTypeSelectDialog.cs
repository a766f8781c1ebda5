using Tomoshibi.Game.Scene;

namespace Tomoshibi;

/// <summary>Asks for the player's age bracket. It can't be closed without an answer.</summary>
public sealed class AgeTypeSelectDialog : GeneralDialogBase<AgeTypeSelectDialog>
{
    const string PrefabName = "PrefabInAppPurchaseAgeTypeSelectDialog";

    /// <summary>Calls back at once when the bracket is known, and else after the player's choice.</summary>
    public static void CheckAge(Action callback)
    {
        if (ProductPrefs.SelectAgeType != ProductPrefs.AgeType.NoSelect) callback();
        else if (Open(PrefabName, PrefabController.DirType.Dialog, true)) Registered?.SetCallBack(callback);
    }

    public void OnClick_Under16() => SelectAge(ProductPrefs.AgeType.Under16);
    public void OnClick_Over16() => SelectAge(ProductPrefs.AgeType.Over16);
    public void OnClick_NoLimit() => SelectAge(ProductPrefs.AgeType.NoLimit);

    void SelectAge(ProductPrefs.AgeType bracket)
    {
        ProductPrefs.Select(bracket);
        CloseDialog();
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new AgeTypeSelectDialog();
        DialogTemplate.Title(out var plate).Value = "年齢の確認";
        dialog.tweenScale = DialogTemplate.Paper(
            760, 430, plate,
            Theme.Label("ひと月に使えるお金は、年齢で決まります。\nあてはまるものをえらんでください。").Sized(680, 70).At(Point.Top, 0, -48),
            Choice("16歳未満", "月に5,000円まで", dialog.OnClick_Under16, -136),
            Choice("16歳以上 20歳未満", "月に20,000円まで", dialog.OnClick_Over16, -222),
            Choice("20歳以上", "制限なし", dialog.OnClick_NoLimit, -308));
        // The back key does nothing: without this it would reach the page below.
        dialog.tweenScale.Node.Add(new BackKeyButton { _Priority = DialogTemplate.SortingOrder });
        return DialogTemplate.Frame(PrefabName, dialog, dialog.tweenScale);
    }

    static Component Choice(string age, string limit, Action pressed, float y)
    {
        var button = Theme.Button(age, pressed, ButtonLook.Night).Sized(560, 72).At(Point.Top, 0, y);
        button.Label!.Filling(28, 0, 200, 0).Alignment = Alignment.Left;
        return button.With(Theme.Caption(limit, Theme.SmallText, Theme.Gold, Alignment.Right).Filling(300, 0, 28, 0));
    }
}
