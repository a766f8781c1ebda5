/*
 * Checks how WebPage.Read turns the bytes of an HTML page into a flat list of blocks, and that odd
 * or huge input still comes to an end. The local Read helper writes each block as its kind, text
 * and address, joined by bars, with the link colour shown as square brackets.
 */
using System.Text;

namespace Tomoshibi.Tests;

public class WebPageTests
{
    static readonly Uri s_address = new("https://news.test/info/today.html");

    static async Task<string> Read(string html) => string.Join('|', (await WebPage.Read(Encoding.UTF8.GetBytes(html), s_address))!
        .Select(block => $"{block.Kind}:{block.Text.Replace("<color=#2f5fb3>", "[").Replace("</color>", "]")}{(block.Address is null ? "" : $" <{block.Address}>")}"));

    /// <summary>
    /// A block carries one address, so a second link in a paragraph begins a new block. Relative
    /// addresses are resolved against s_address: "more.html" lies under /info/, "/a" at the root.
    /// Links to scripts, files or places in the page keep only their text.
    /// </summary>
    [Theory]
    [InlineData("<title>x</title><h1>お知らせ</h1><p>灯火祭が<b>始まり</b>ます。\n\n  ぜひ<br>ご参加を。</p>", "Heading:お知らせ|Text:灯火祭が始まります。 ぜひ\nご参加を。")]
    [InlineData("<ul><li>金貨<p>二枚</p></li><li>魂片</li></ul><hr>", "Item:金貨|Text:二枚|Item:魂片|Line:")]
    [InlineData("詳細は<a href='more.html'>こちら</a>をどうぞ", "Text:詳細は[こちら]をどうぞ <https://news.test/info/more.html>")]
    [InlineData("<a href='/a'><p>甲</p></a><p><a href='/b'>乙</a>と<a href='/c'>丙</a></p>",
        "Text:[甲] <https://news.test/a>|Text:[乙]と <https://news.test/b>|Text:[丙] <https://news.test/c>")]
    [InlineData("<a href='/a'><img src='b.png' alt='旗'>旗の話</a>", "Picture:旗 <https://news.test/info/b.png>|Text:[旗の話] <https://news.test/a>")]
    [InlineData("<table><tr><td>★5</td><td>3%</td></tr><tr><td>★4</td><td>12%</td></tr></table>", "Text:★5　3%|Text:★4　12%")]
    [InlineData("<script>alert(1)</script><a href='javascript:alert(1)'>a</a> <a href='file:///etc/passwd'>b</a> <a href='#x'>c</a>", "Text:a b c")]
    [InlineData("<img src='file:///etc/passwd'><p>a &lt;b&gt; c", "Text:a <b> c")]
    [InlineData("", "")]
    public async Task APageBecomesBlocks(string html, string blocks) => Assert.Equal(blocks, await Read(html));

    [Fact(Timeout = 120_000)]
    public async Task AHostilePageEnds()
    {
        // 300 levels must still give their text. For 100,000 it is enough that the call returns,
        // since a stack overflow would end the whole test process.
        Assert.Equal("Text:底", await Read(new StringBuilder().Insert(0, "<div>", 300).Append('底').ToString()));
        await WebPage.Read(Encoding.UTF8.GetBytes(new StringBuilder().Insert(0, "<div>", 100_000).ToString()), s_address);
        // Of 1000 paragraphs only the first-come limit of 500 blocks is returned.
        Assert.Equal(500, (await WebPage.Read(Encoding.UTF8.GetBytes(string.Concat(Enumerable.Repeat("<p>a", 1000))), s_address))!.Count);
        var noise = new byte[100_000];
        // The fixed seed makes a failure repeatable. Any result will do, as long as nothing is
        // thrown.
        new Random(6).NextBytes(noise);
        await WebPage.Read(noise, s_address);
    }
}
