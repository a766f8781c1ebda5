/*
 * Checks how stored message texts get their values through MessageManager and MstMessageManager.
 * Store creates a new MstMessage table with one row, which the managers then read. The constructor
 * redirects the static Log.Write into _log, and Dispose puts back the delegate saved in _write.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

public sealed class MessageTests : IDisposable
{
    const int Id = 10001;

    readonly Action<LogLevel, string> _write = Log.Write;
    readonly List<string> _log = [];

    public MessageTests() => Log.Write = (_, text) => _log.Add(text);

    public void Dispose() => Log.Write = _write;

    static void Store(string message, string title = "") =>
        new MstMessage { list = [new() { id = Id, title = title, message = message }] };

    [Theory]
    [InlineData("#{x}と#{y}", "1と#{y}")]
    [InlineData(@"一\n#{x}", "一\n1")]
    [InlineData("#{x}}", "1}")]
    [InlineData("#{X}", "#{X}")]
    public void NamedTemplatesTakeTheirValues(string stored, string shown)
    {
        Store(stored, stored);
        // Only the placeholder with the given name is filled, and case counts. Without a name the
        // text comes back as stored.
        Assert.Equal(shown, MessageManager.GetMessage(Id, "x", "1"));
        Assert.Equal(shown, MessageManager.GetTitle(Id, "x", "1"));
        Assert.Equal(stored, MessageManager.GetMessage(Id));
    }

    [Fact]
    public void AMissingRowHasFixedTexts()
    {
        Store("");
        Assert.Equal(("title", "no message"), (MessageManager.GetTitle(1, null), MessageManager.GetMessage(1)));
        Assert.Equal("", MstMessageManager.GetMessage(1));
        // Three lookups miss, yet just one line is logged.
        Assert.Equal(["MstMessageに指定Idがありませんでした :1"], _log);
    }

    [Theory]
    [InlineData("#{Count}と#{Count}", 1234567, "1,234,567と1,234,567")]
    [InlineData("#{Count}", -5, "-5")]
    [InlineData("#{Count}", MstMessageManager.NoValue, "#{Count}")]
    [InlineData(@"#{Name}\n#{COLOR}x#{ENDCOLOR}", 0, "<color=ff0000><b>灯</b></color>\n<color=ff0000><b>x</b></color>")]
    public void SingleValuesFillEveryPlaceOfTheirKind(string stored, int count, string shown)
    {
        Store(stored);
        // The name brings colour marks of its own, and these are filled as well. NoValue leaves
        // #{Count} standing.
        Assert.Equal(shown, MstMessageManager.GetMessage(Id, count, "#{Color}灯#{EndColor}", "ff0000"));
        Assert.Equal(shown, MstMessageManager.GetMstMessageParam(Id, count, "#{Color}灯#{EndColor}", "ff0000")!.message);
        // The filled text must not be written into the table, or later calls would find no
        // placeholders.
        Assert.Equal(stored, MstMessage.instance.Search(Id)!.message);
    }

    [Fact]
    public void ManyValuesFillThePlacesInOrder()
    {
        Store(@"#{Name}\n#{Count}/#{Count} #{Color}a#{EndColor}#{Name}");
        Assert.Equal(
            "章\n1/2,000 <color=f00><b>a</b></color>話",
            MstMessageManager.GetMstMessageParam(Id, [1, 2000], ["章", "話"], ["f00"])!.message);
        Assert.Single(_log); // the capital form of the colour marks is not there

        // With one value for two places the text stays whole; not even the first place is filled.
        Assert.Equal("#{Count}、#{Count}。", MstMessageManager.GetFormattedMessage("#{Count}、#{Count}。", [1], null, null));
    }
}
