namespace Tomoshibi;

/// <summary>The window that tells of a higher level of the player or of a companion.</summary>
static class LevelUpTemplate
{
    /// <param name="sound">What is heard when it opens.</param>
    public static Node Build(string name, DialogBase dialog, string title, string sound, float height, params ReadOnlySpan<Component> parts)
    {
        var paper = DialogTemplate.Paper(sound, 680, height, parts);
        DialogTemplate.Title(out var plate).Value = title;
        paper.With(plate, Theme.Button("閉じる", dialog.OnButton_Close).At(Point.Bottom, 0, 30).OnBackKey());
        return DialogTemplate.Popup(name, dialog, paper);
    }
}
