/*
 * Checks how the text of a story scene becomes steps that can be played: pages with speaker,
 * picture, text and deed, sounds with volumes, and errors that name the line. SceneScript.Read
 * gets a scene name and its lines, and the tests compare the steps it returns; one test also holds
 * the written scenes against the names in the stage tables.
 */
using Tomoshibi.Content.Stories;

namespace Tomoshibi.Content.Tests;

public sealed class SceneScriptTests
{
    [Fact]
    public void EveryScenarioThatAStageNamesIsWritten()
    {
        var written = SceneScript.All.Select(scene => scene.Name).ToHashSet();
        var tables = MasterData.ShippedTables.Read();
        MasterDecoder.SetupMaster(tables);
        // An empty name means that the stage has no such scene. Written scenes that no stage names
        // are allowed.
        var named = MstStage.instance.list.SelectMany(stage => new[] { stage.prologueScenarioFileName, stage.epilogueScenarioFileName }).Where(name => name != "");
        Assert.Empty(named.Except(written));
    }

    [Theory]
    [InlineData("灯（笑）：長い夜だね。／ね。", "灯", "figure_100100_smile", "長い夜だね。\nね。", "", false)]
    [InlineData("：火が身をかがめた。／＞手をかざす", "", "", "火が身をかがめた。", "手をかざす", false)]
    [InlineData("拳（閉・小声）：……鐘、です。", "拳", "figure_100500_closed", "……鐘、です。", "", true)]
    [InlineData("シフ：おいらッス。", "シフ", "figure_3010100", "おいらッス。", "", false)]
    [InlineData("颯太（話・声）：上だよ。", "？？？", "", "上だよ。", "", false)]
    public void ALineIsAPage(string line, string speaker, string picture, string text, string deed, bool isWhispered)
    {
        var page = Assert.Single(SceneScript.Read("scene", [line]).Steps);
        Assert.Equal((speaker, picture, text, deed, isWhispered), (page.Speaker, page.Picture, page.Text, page.Deed, page.IsWhispered));
    }

    [Fact]
    public void PeopleAreHeardWithTheirFirstWordsAndSoundsHaveVolumesOfTheirOwn()
    {
        // Both speakers are voiced once, with their first line that has words: the dots of the
        // second line stay silent, and that speaker is heard only at the end. Whispering halves
        // the volume, and 40 becomes 0.4.
        string[] lines = ["@響き 海 40", "拳（閉）：…………。", "灯（笑・小声）：ね。", "@音 門", "灯：ね。", "拳：はい！！"];
        Assert.Equal(
            [("SE_ENV_Sea01", 0.4f), ("", 1), ("VO_Story_100100_smile", 0.5f), ("SE_STORY_Gate01", 1), ("", 1), ("VO_Story_100500_calm", 1)],
            SceneScript.Read("scene", lines).Steps.Select(static step => (step.Sound, step.Volume)));
    }

    /// <summary>
    /// The picture is wanted only if the speaker is still there when another line follows that is
    /// not their own. A sound in between changes nothing; speaking again, leaving, a new place or
    /// the end of the scene gives none.
    /// </summary>
    [Theory]
    [InlineData("figure_100100_surprised_listening", "灯（驚）：鐘。", "@音 門", "颯太：鐘だ。")]
    [InlineData("figure_100100_surprised_listening", "灯（驚）：鐘。", "@退場 颯太", "：遠くなった。")]
    [InlineData("figure_100100_calm", "灯（話）：鐘。", "颯太：鐘だ。")]
    [InlineData("figure_100100_smile", "灯（大笑）：鐘。", "颯太：鐘だ。")]
    [InlineData("", "灯（笑）：鐘。", "颯太：鐘だ。")]
    [InlineData("", "お壱（伏）：鐘だね。", "颯太：鐘だ。")]
    [InlineData("", "灯（驚）：鐘。", "灯（笑）：やんだ。", "颯太：鐘だ。")]
    [InlineData("", "灯（驚）：鐘。", "@退場 灯", "颯太：鐘だ。")]
    [InlineData("", "灯（驚）：鐘。", "@退場", "颯太：鐘だ。")]
    [InlineData("", "灯（驚）：鐘。", "@場所 港", "颯太：鐘だ。")]
    [InlineData("", "灯（驚）：鐘。")]
    public void WhoSpokeWithTheirHandsOrAnOpenMouthHasAPictureToListenWithIfItIsSeen(string picture, params string[] lines) =>
        Assert.Equal(picture, SceneScript.Read("scene", lines).Steps[0].Listening);

    [Theory]
    [InlineData("@音 月の音")]
    [InlineData("@音 門 大きく")]
    [InlineData("灯：この文は、一行に入りきらないほど長いので、読む人が困ります。")]
    [InlineData("灯：一。／二。／三。／四。")]
    [InlineData("誰か：はじめまして。")]
    [InlineData("灯（平平）：はじめまして。")]
    [InlineData("@場所 月の裏")]
    [InlineData("@音楽 99")]
    [InlineData("@退場 誰か")]
    [InlineData("ただの文。")]
    public void WhatCanNotBePlayedNamesItsLine(string line)
    {
        // A good line comes first, so the message must count to 2 and not merely name the start.
        var error = Assert.Throws<FormatException>(() => SceneScript.Read("scene", ["灯：こんばんは。", line]));
        Assert.StartsWith("story/scenes/scene.txt:2: ", error.Message, StringComparison.Ordinal);
    }
}
