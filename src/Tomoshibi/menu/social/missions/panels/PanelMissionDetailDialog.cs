/*
 * Pops up a mission's name, picture and explanation. Open creates the dialog, wires the owner's
 * callback and fills it through Show, which joins the mission's master row with the note that
 * refers to it. The picture comes later through OnLoadIcon, so that callback is unlinked when the
 * dialog is destroyed.
 */
namespace Tomoshibi;

/// <summary>Explains what a cell of a sheet asks for.</summary>
public sealed class PanelMissionDetailDialog : DialogBase
{
    const string PrefabName = "PrefabPanelMissionDetailDialog";

    public Text _Name = null!;
    public UISA.Icon _Icon = null!;
    public Text _Note = null!;

    public static void Open(MissionList mission, Node? owner = null, string methodEnterCB = "")
    {
        if (Open<PanelMissionDetailDialog>(PrefabName, PrefabController.DirType.Dialog) is not { } dialog) return;

        dialog.SetCallBack(owner, methodEnterCB, "");
        dialog.Show(mission);
    }

    void Show(MissionList mission)
    {
        // Both rows are needed. If either is missing, the dialog stays open with nothing filled
        // in, and the reason goes to the log.
        if (MissionManager.GetMstMissionParam(mission) is not { } row || MstMissionNote.instance.list.Find(note => note.mstMissionId == row.id) is not { } note)
        {
            Log.Error("指定任務の詳細データが見つかりませんでした");
            return;
        }

        // The colour marks are cut out here, while a cell of the sheet turns them into rich text:
        // "#{COLOR}A#{ENDCOLOR} B" becomes "A B".
        _Name.Value = row.name.Replace("#{COLOR}", "").Replace("#{ENDCOLOR}", "");
        // A backslash and an n, two characters in the master text, become one real line break.
        _Note.Value = note.note.Replace("\\n", "\n");
        IconManager.LoadIcon(ResourceNames.MissionDetailIcon(note.imageId), OnLoadIcon);
    }

    void OnLoadIcon(IconDataRef? icondata) => _Icon.IconDataRef = icondata;

    protected override void OnDestroyed() => IconManager.DelegateUnlink(OnLoadIcon);

    [Template("Prefabs/Dialog/" + PrefabName)]
    static Node Build()
    {
        var dialog = new PanelMissionDetailDialog
        {
            _Name = DialogTemplate.Title(out var plate, 520),
            _Icon = IconTemplate.Picture(392, 292),
            _Note = Theme.Label("", alignment: Alignment.Left).Sized(510, 240).At(Point.Right, -44, 30),
        };
        var area = Theme.Frame("Field").Sized(400, 300).At(Point.Left, 40, 30).With(dialog._Icon);
        dialog._Name.BestFit = true;
        dialog._Note.LineSpacing = 1.25f;
        return DialogTemplate.Popup(PrefabName, dialog, DialogTemplate.Paper(
            1040, 460, plate, area, dialog._Note, Theme.Button("閉じる", dialog.OnButton_Close, ButtonLook.Night).At(Point.Bottom, 0, 26).OnBackKey()));
    }
}
