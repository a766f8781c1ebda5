/*
 * Plays the built game twice on the same files: first as a new player from sign-up to the camp,
 * then again to see that level and name were kept.
 */
namespace Tomoshibi.Play.Tests;

public sealed class NewPlayerTests
{
    static readonly string[] s_start = ["see 画面をタップして旅をはじめる", "tap 320 195"];

    [Fact]
    public void ANewPlayerFightsComesToTheCampAndIsKnownThereTheNextTime()
    {
        using var game = new BuiltGame();
        // The four Backspaces clear ビギナー, one for each character, before the new name is typed.
        game.Play(
        [
            .. s_start,
            "see ダウンロードします", "press はい",
            "press ビギナー", .. Enumerable.Repeat("key Backspace", 4), "type ルカ",
            "press 利用規約に同意する", "press 旅に出る",
            // The first story, the first fight, and what the guide shows in the camp.
            "see 小さな火", "press スキップ", "press はい",
            "see 鼠を押すッス", "press OK", "see スキルが光った", "press OK", "press Skill 1",
            "see 手に入れたもの", "press 次へ", "see おかえり", "press OK",
            "press 召喚", "see 灯札", "press OK", "press 召喚する", "see 引き直せます", "press 召喚する",
            "press とばす", "press 決める", "see 知り合い", "press OK", "see 鍛錬",
            "press 編成", "press 部隊編成", "see 来たばかり", "press OK", "press 保存", "see 鍋が煮えた", "press OK",
        ]);
        // No sign-up here: the same BuiltGame means the same data folder.
        game.Play([.. s_start, "see Lv", "see ルカ"]);
    }
}
