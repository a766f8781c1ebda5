/*
 * Shows figures that the caller has worked out and asks for a yes or a no; it takes nothing from
 * the player itself. Open makes the dialog, registers the owner's handler and writes the texts,
 * while the materials are read from the list in MenuGameData. OnCreated has to empty the views
 * before UpdateMaterialItems fills them, for that method skips places and never clears one. Yes
 * closes the dialog and then calls the owner; no only closes it.
 */
namespace Tomoshibi;

/// <summary>Asks before a piece is enhanced: what goes into it, what that costs, and what it gains.</summary>
public sealed class EquipmentEnhanceCheck : EquipmentEnhancePanel
{
    const string PrefabName = "PrefabEquipmentEnhanceCheck";
    /// <summary>
    /// 352 + 28 = 380 from one view to the next; three views take 3 * 352 + 2 * 28 = 1112 of the
    /// paper's 1190.
    /// </summary>
    const float Pitch = EquipmentInfoTemplate.Width + 28;

    /// <summary>One for each material that there can be.</summary>
    public EquipmentInfoView[] _SelectedEnhanceMaterialInfoList = [];

    public Text _PossesionElec = null!;
    public Text _RequiredElec = null!;
    public Text _GainExp = null!;
    public Text _NextLvExp = null!;

    /// <summary>Asks about the materials that are chosen in the menu.</summary>
    /// <param name="methodYes">The owner's handler that goes on.</param>
    public static void Open(int cost, int gain, int missing, Node owner, string methodYes)
    {
        if (Open<EquipmentEnhanceCheck>(PrefabName, PrefabController.DirType.Common) is not { } panel) return;

        panel.SetCallBack(owner, methodYes, "");
        panel.SetUnimplementedMessage("：結果を見るだけで、素材は減りません。");
        // The player's points are read once, here, and don't follow later changes. N0 groups the
        // digits of the points and the cost, while the two amounts of experience stay plain.
        panel.SetEnhanceEquipDialogData($"{UserManager.Format_Zec:N0}", $"{cost:N0}", $"{gain}", $"{missing}");
    }

    public void SetEnhanceEquipDialogData(string owned, string required, string gain, string next)
    {
        (_PossesionElec.Value, _RequiredElec.Value, _GainExp.Value, _NextLvExp.Value) = (owned, required, gain, next);
        UpdateMaterialItems();
    }

    /// <summary>Places without a material, and those whose material is gone, stay as they are.</summary>
    public void UpdateMaterialItems()
    {
        var materials = MenuGameData.Instance!.SelectedMaterialList;
        foreach (var (index, view) in _SelectedEnhanceMaterialInfoList.Index())
        {
            // The materials lie at the front of the list, so after the first place without one
            // there can be none. With two materials the loop ends at index 2.
            if (index >= materials.Count)
            {
                Log.Info($"選択素材が表示アイテム数以下でした :index:{index}");
                return;
            }

            var material = materials[index];
            // SetItemData would show a dummy of the same kind for a piece that the player no
            // longer has, so ownership is checked before.
            if (EquipmentManager.ConvertToWeapon(material) is not null || EquipmentManager.ConvertToCloth(material) is not null) view.SetItemData(material);
        }
    }

    public void OnButtonYes()
    {
        // A second press while the dialog is closing would call the owner twice.
        if (IsClosing) return;

        // Closing comes first because the owner's handler may open the next dialog at once.
        OnButton_Close();
        SendMessageEnterCallback(0);
    }

    protected override void OnCreated()
    {
        // A place that gets no material keeps this look: "-" for a name, "Lv. 00/00" and no lock.
        foreach (var view in _SelectedEnhanceMaterialInfoList) view.Clear();
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        // With three materials the views stand at -380, 0 and 380 from the middle. Halving by 2f
        // would keep an even number centred too.
        var panel = new EquipmentEnhanceCheck
        {
            _DialogTitle = DialogTemplate.Title(out var plate),
            _DialogText = Theme.Label("", Theme.ButtonText).Sized(1000, 36).At(Point.Top, 0, -46),
            _SelectedEnhanceMaterialInfoList = [.. Enumerable.Range(0, EquipmentEnhancement.MaxMaterials).Select(static place =>
                EquipmentInfoTemplate.Build().At(Point.Top, (place - (EquipmentEnhancement.MaxMaterials - 1) / 2f) * Pitch, -96))],
        };
        // The lines assign the panel's text fields through out while the list is being built, so
        // the panel must exist before it.
        return DialogTemplate.Popup(PrefabName, panel, DialogTemplate.Paper(
            1190, 560, [plate, panel._DialogText, .. panel._SelectedEnhanceMaterialInfoList,
            Line("所持する雲嶺ポイント", out panel._PossesionElec, 0, 0), Line("必要な雲嶺ポイント", out panel._RequiredElec, 0, 1),
            Line("獲得経験値", out panel._GainExp, 1, 0), Line("次のLvまで", out panel._NextLvExp, 1, 1),
            Theme.Button("いいえ", panel.OnButton_Close, ButtonLook.Night).At(Point.Bottom, -130, 30).OnBackKey(),
            Theme.Button("はい", panel.OnButtonYes).At(Point.Bottom, 130, 30)]));
    }

    static Component Line(string name, out Text value, int column, int line)
    {
        value = Theme.Label("", alignment: Alignment.Right).Filling();
        value.Bold = true;
        return new UINode(name).Add(new CanvasGroup()).Sized(420, 36).At(Point.Bottom, (column - 0.5f) * 500, 146 - line * 38)
            .With(Theme.Label(name, Theme.ButtonText, Theme.FaintInk, Alignment.Left).Filling(), value);
    }
}
