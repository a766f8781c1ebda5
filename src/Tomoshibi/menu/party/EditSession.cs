namespace Tomoshibi;

/// <summary>Working copies that the player changes on several pages, and then saves or drops.</summary>
public abstract class EditSession
{
    /// <summary>The copies differ from what was last saved.</summary>
    public bool IsEdited { get; set; }

    public abstract void Save();

    /// <summary>Goes elsewhere. If changes would be lost, the player is asked first, and stays to save them.</summary>
    public void Leave(Action leave)
    {
        if (!IsEdited)
        {
            leave();
            return;
        }

        ConfirmDialog.OpenReply("確認", "変更が保存されていません。\n保存しますか？", saves =>
        {
            if (saves)
            {
                Save();
                return;
            }

            Drop();
            IsEdited = false;
            leave();
        }, onPutOff: static () => { });
    }

    /// <summary>Takes the copies anew from what is stored.</summary>
    protected abstract void Drop();

    protected void TellSaved(string message)
    {
        IsEdited = false;
        // In the tutorial its own message comes next, which the notice would cover.
        if (!Player.IsTutorial()) ConfirmDialog.Open("確認", message, null);
        MainMenuController.Instance?.RefreshView();
    }
}
