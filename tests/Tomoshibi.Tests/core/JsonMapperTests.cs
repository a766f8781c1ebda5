/*
 * Pins down the JSON that JsonMapper writes and what it accepts when reading. Writing is strict,
 * with a fixed field order and number format, while reading converts between simple types and
 * skips unknown keys. Record gathers the supported kinds of field, and most tests write or read
 * one Record and compare the outcome.
 */
using System.Text.Json;

namespace Tomoshibi.Tests;

public class JsonMapperTests
{
    /// <summary>
    /// Second is 2 although it stands at position 1, so the tests can tell the number from the
    /// position.
    /// </summary>
    public enum Kind { None, Second = 2 }

    public class Base
    {
        public long id;
    }

    public class Record : Base
    {
        public string? name;
        public Kind kind;
        public bool open = true;
        public float rate;
        public int[]? numbers;
        public List<Record>? children;
        public int[]?[]? rows;
        public Record? next;
        public Dictionary<string, int>? marks;
        public Vector3 place;
        /// <summary>
        /// Neither this static field nor the property below appears in the expected JSON, which
        /// holds instance fields alone.
        /// </summary>
        public static int Shared = 1;
        public bool IsNamed => name is not null;
    }

    /// <summary>
    /// The inherited id comes first. Missing arrays and lists become [], even inside rows, but a
    /// missing object or dictionary becomes null.
    /// </summary>
    [Fact]
    public void WritesPublicFieldsInDeclarationOrderAndMissingListsAsEmpty()
    {
        var record = new Record { id = long.MaxValue, name = "灯\"火", kind = Kind.Second, rows = [null, [1]], place = new(1, 0.5f, 0) };

        Assert.Equal("""{"id":9223372036854775807,"name":"灯\"火","kind":2,"open":true,"rate":0.0,"numbers":[],"children":[]""" +
                     ""","rows":[[],[1]],"next":null,"marks":null,"place":{"x":1.0,"y":0.5,"z":0.0}}""", JsonMapper.ToJson(record));
    }

    /// <summary>
    /// A float is widened to double before printing, so 0.1f shows the digits 0.10000000149011612.
    /// Whole numbers keep a ".0", and narrowing the parsed text gives the same float again.
    /// </summary>
    [Theory]
    [InlineData(3f, "3.0")]
    [InlineData(0.5f, "0.5")]
    [InlineData(0.1f, "0.10000000149011612")]
    [InlineData(-1e-10f, "-1.000000013351432E-10")]
    [InlineData(1e20f, "1.0000000200408773E+20")]
    public void FloatsAreWrittenFromTheWidenedDoubleAndReadBackExactly(float value, string text)
    {
        Assert.Equal(text, JsonMapper.ToJson(value));
        Assert.Equal(value, JsonMapper.FromJson<float>(text));
    }

    /// <summary>
    /// Numbers become text, "3" becomes 3, null in an int list becomes 0, and 0 becomes false.
    /// Unknown keys are skipped with their nested values, and absent vector parts stay 0.
    /// </summary>
    [Fact]
    public void ReadsWhatTheServerSendsLooselyTyped()
    {
        var record = JsonMapper.FromJson<Record>(
            """{"new_key":{"a":[1]},"name":12,"numbers":["3",null,4],"open":0,"rate":2,"marks":{"x":1},"kind":2,"place":{"y":2,"w":[]}}""")!;

        Assert.Equal("12", record.name);
        Assert.Equal([3, 0, 4], record.numbers!);
        Assert.False(record.open);
        Assert.Equal(2f, record.rate);
        Assert.Equal(1, record.marks!["x"]);
        Assert.Equal(Kind.Second, record.kind);
        Assert.Equal(new Vector3(0, 2, 0), record.place);
        // A key that is absent leaves the field's initial value, here true.
        Assert.True(JsonMapper.FromJson<Record>("{}")!.open);
    }

    [Fact]
    public void BareValuesSurviveTheRoundTrip()
    {
        Assert.Equal(Kind.Second, JsonMapper.FromJson<Kind>(JsonMapper.ToJson(Kind.Second)));
        Assert.True(JsonMapper.FromJson<bool>(JsonMapper.ToJson(true)));
    }

    /// <summary>
    /// Leniency ends where no conversion exists: a word for a number, an object for a list, 0.5 for
    /// a bool, or a text cut short. Callers can rely on catching JsonException or a type derived
    /// from it; another exception type fails the test.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("{\"numbers\":[1,")]
    [InlineData("{\"numbers\":[\"four\"]}")]
    [InlineData("{\"numbers\":{}}")]
    [InlineData("{\"place\":3}")]
    [InlineData("{\"place\":{\"x\":")]
    [InlineData("{\"place\":{\"x\":[]}}")]
    [InlineData("{\"rate\":\"much\"}")]
    [InlineData("{\"open\":0.5}")]
    public void ATextOfAnotherShapeIsAJsonError(string json) =>
        Assert.ThrowsAny<JsonException>(() => JsonMapper.FromJson<Record>(json));
}
