/*
 * Shows the materials, the cost and the player's points, and fuses nothing itself. Open fills a
 * dialog built from the template and registers the owner's handler by name. Confirming closes the
 * dialog and calls that handler, which checks once more that the fusion is possible before it
 * posts the request.
 */
namespace Tomoshibi;

/// <summary>Asks before cards are fused. Where the player may value one of them it warns, and can't be confirmed in haste.</summary>
public sealed class MemoriaFusionCheckDialog : DialogBase
{
    const string PrefabName = "PrefabMemoriaFusionCheckDialog";

    public Text _Title = null!;
    public Text _Message = null!;
    public Text _AttentionMessage = null!;
    public MemoriaMaterialFrameView _MaterialView = null!;
    public Text _Elec = null!;
    public Text _PossessionElec = null!;
    public Button _OkButton = null!;

    /// <param name="warning">Empty for cards that nobody would miss.</param>
    /// <param name="methodEnterCB">The owner's handler that fuses them.</param>
    public static void Open(MemoriaFusionMode mode, IReadOnlyList<Memorial> materials, int cost, string warning, Node owner, string methodEnterCB)
    {
        if (Open<MemoriaFusionCheckDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        // Only confirming has a handler; the empty name means that declining tells the owner
        // nothing.
        dialog.SetCallBack(owner, methodEnterCB, "");
        (dialog._Title.Value, dialog._Message.Value) = mode == MemoriaFusionMode.Evolution
            ? ("進化の確認", "この素材を使って進化させます。よろしいですか？")
            : ("強化の確認", "これらの素材を使って強化します。よろしいですか？");
        dialog._MaterialView.SetMemorialData(materials);
        (dialog._Elec.Value, dialog._PossessionElec.Value) = ($"{cost:N0}", $"{UserManager.Format_Zec:N0}");
        // WarningFor starts its second sentence with a line break, so a warning about equipped
        // cards alone would otherwise begin with an empty line.
        dialog._AttentionMessage.Value = warning.TrimStart();
        // Added to the opened dialog rather than in the template, because only a warning calls for
        // the pause.
        if (warning.Length > 0) dialog._OkButton.Node.Add<ReadingPause>();
    }

    public void OnButton_Ok()
    {
        // Drops further taps while the dialog closes, so that one confirmation doesn't call the
        // handler twice.
        if (IsClosing) return;

        OnButton_Close();
        SendMessageEnterCallback(0);
    }

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new MemoriaFusionCheckDialog
        {
            _Title = DialogTemplate.Title(out var plate),
            _Message = Theme.Label("").Sized(760, 40).At(Point.Top, 0, -56),
            _AttentionMessage = Theme.Label("", Theme.ButtonText, Theme.Closing).Sized(760, 64).At(Point.Top, 0, -196),
            _MaterialView = MemoriaMaterialFrameView.Build(MemoriaEnhanceMenuView.MaxMaterials, 72, 4).At(Point.Top, 0, -112),
            _Elec = Theme.Label("", Theme.LargeText, alignment: Alignment.Right).Filling(),
            _PossessionElec = Theme.Label("", alignment: Alignment.Right).Filling(),
        };
        // The frame has places for the largest enhancement. Hiding the unused ones also narrows it
        // to the cards: one evolution material gives 1 * (72 + 4) = 76, which keeps it centred.
        dialog._MaterialView._HidesEmptyPlaces = true;
        (dialog._Elec.Bold, dialog._AttentionMessage.Bold) = (true, true);
        // Made after the dialog because the button needs its OnButton_Ok as handler.
        var ok = Theme.Button("はい", dialog.OnButton_Ok).At(Point.Bottom, 130, 34);
        dialog._OkButton = ok;
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            820, 460, plate, dialog._Message, dialog._MaterialView, dialog._AttentionMessage,
            Line("必要な雲嶺ポイント", dialog._Elec, 152), Line("所持する雲嶺ポイント", dialog._PossessionElec, 114),
            Theme.Button("いいえ", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 34).OnBackKey(), ok));
    }

    /// <summary>
    /// Name and value fill the same box; their left and right alignment keeps them apart.
    /// </summary>
    static Component Line(string name, Text value, float y) => new UINode(name).Add(new CanvasGroup()).Sized(460, 36).At(Point.Bottom, 0, y)
        .With(Theme.Label(name, Theme.ButtonText, Theme.FaintInk, Alignment.Left).Filling(), value);
}
