namespace Tomoshibi.Play.Tests;

public sealed class NewPlayerTests
{
    static readonly string[] s_start = ["see 画面をタップして旅をはじめる", "tap 320 195"];

    [Fact]
    public void ANewPlayerComesToTheCampAndIsKnownThereTheNextTime()
    {
        using var game = new BuiltGame();
        game.Play(
        [
            .. s_start,
            "see ダウンロードします", "press はい",
            "press ビギナー", .. Enumerable.Repeat("key Backspace", 4), "type ルカ",
            "press 利用規約に同意する", "press 旅に出る",
            "see Lv", "see ルカ",
        ]);
        game.Play([.. s_start, "see Lv", "see ルカ"]);
    }
}
