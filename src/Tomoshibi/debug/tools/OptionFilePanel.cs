/*
 * Shows the path and size of the option file and the count of one tutorial flag, with buttons that
 * change them. CountFlag and ClearFlags alter the options in memory and go through Save, which
 * writes the file and redraws the text. DeleteFile redraws without saving, since a save would
 * write the file again.
 */
namespace Tomoshibi;

/// <summary>The file with the player's options, and the flags in it that say which tutorials have been seen.</summary>
public sealed class OptionFilePanel : Component
{
    const string Flag = "test";

    public Text _Text = null!;

    public void CountFlag()
    {
        var option = GameOptionManager.GetGameOption();
        option.SetTutorialFlag(Flag, option.GetTutorialFlag(Flag) + 1);
        Save();
    }

    public void ClearFlags()
    {
        GameOptionManager.GetGameOption().ClearTutorialFlag();
        Save();
    }

    public void DeleteFile()
    {
        GameOptionManager.DeleteSaveData();
        Show();
    }

    public static OptionFilePanel Build()
    {
        // The component joins the frame's own node, so whoever places the returned panel's Node
        // places the frame and its buttons too.
        var panel = new OptionFilePanel { _Text = Theme.Label("", alignment: Alignment.TopLeft).Filling(40, 120, 40, 40) };
        Theme.Panel(760, 360).Node.Add(panel).With(
            panel._Text, Theme.Button("旗を数える", panel.CountFlag, ButtonLook.Paper).Sized(200, 56).At(Point.BottomLeft, 40, 36),
            Theme.Button("旗を消す", panel.ClearFlags, ButtonLook.Paper).Sized(200, 56).At(Point.Bottom, 0, 36),
            Theme.Button("ファイルを消す", panel.DeleteFile, ButtonLook.Paper).Sized(200, 56).At(Point.BottomRight, -40, 36));
        return panel;
    }

    protected override void OnStarted() => Show();

    void Save()
    {
        GameOptionManager.instance.SaveData();
        Show();
    }

    void Show()
    {
        var path = GameOptionManager.GetOptionDataFilePath();
        // FileInfo.Length throws for a missing file, so the file's existence is checked first.
        _Text.Value = $"{path}\n{(File.Exists(path) ? $"{new FileInfo(path).Length} bytes" : "ありません")}\n旗: {GameOptionManager.GetGameOption().GetTutorialFlag(Flag)}";
    }
}
