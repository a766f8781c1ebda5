/*
 * Decodes small hand-built MessagePack tables and checks which values a typed column accepts and
 * how damaged input ends. Url and Map wrap one column and its value bytes in a one-row table
 * through Table and Text, run it through Decode and hand back that single row. Values that cannot
 * be converted must raise FormatException, or OverflowException for a number text that is too
 * large. The last tests measure the allocations of the current thread, so a false length or row
 * count in the data must not lead to a large allocation.
 */
using System.Text;

namespace Tomoshibi.Tests;

public class MasterRowReaderTests
{
    // MstUrl has an enumeration and a bool column beside its texts, MstMap the float columns.
    static MstUrl.Param Url(string column, byte[] value) => MstUrl.Decode(Table(column, value))!.Single();
    static MstMap.Param Map(string column, byte[] value) => MstMap.Decode(Table(column, value))!.Single();

    /// <summary>
    /// 0x91 announces an array of one row and 0x82 a map of two entries: id with the value 7, then
    /// the column under test.
    /// </summary>
    static byte[] Table(string column, byte[] value) => [0x91, 0x82, .. Text("id"), 7, .. Text(column), .. value];
    /// <summary>
    /// The length sits in the low five bits of the first byte, so this holds for texts of up to 31
    /// UTF-8 bytes. "id" gives a2 69 64.
    /// </summary>
    static byte[] Text(string text) => [(byte)(0xa0 + Encoding.UTF8.GetByteCount(text)), .. Encoding.UTF8.GetBytes(text)];

    static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));

    /// <summary>
    /// Integers wider than the column keep their low 32 bits: ce ff ff ff ff is 4294967295 and
    /// becomes -1, and cf with 1 in the upper and 2 in the lower half becomes 2. Floats are cut
    /// towards zero, 2.9 to 2 and -2.9 to -2. Number texts may have spaces around them.
    /// </summary>
    public static TheoryData<string, int> Ints => new()
    {
        { "0c", 12 }, { "ff", -1 }, { "d0 80", -128 }, { "d1 ff 00", -256 }, { "cd 03 e8", 1000 },
        { "ce ff ff ff ff", -1 }, { "cf 00 00 00 01 00 00 00 02", 2 }, { "cf ff ff ff ff ff ff ff fe", -2 },
        { "d3 ff ff ff ff 00 00 00 05", 5 }, { "ca 40 39 99 9a", 2 }, { "cb c0 07 33 33 33 33 33 33", -2 },
        { "c3", 1 }, { "c2", 0 }, { "a2 31 32", 12 }, { "a4 20 2d 37 20", -7 }, { "da 00 01 39", 9 },
    };

    [Theory, MemberData(nameof(Ints))]
    public void AnIntColumnTakesEveryValueThatConverts(string hex, int expected) =>
        Assert.Equal(expected, Url("groupId", Bytes(hex)).groupId);

    /// <summary>
    /// A text column does not narrow numbers as an integer column does, so the largest 64-bit value
    /// keeps its twenty digits. Nil becomes the empty text, and a byte that is not valid UTF-8
    /// becomes the replacement character.
    /// </summary>
    public static TheoryData<string, string> Texts => new()
    {
        { "05", "5" }, { "ff", "-1" }, { "cf ff ff ff ff ff ff ff ff", "18446744073709551615" }, { "c0", "" },
        { "ca 3f c0 00 00", "1.5" }, { "cb 3f b9 99 99 99 99 99 9a", "0.1" }, { "a3 e7 81 af", "灯" }, { "a1 ff", "\ufffd" },
    };

    [Theory, MemberData(nameof(Texts))]
    public void ATextColumnShowsNumbersInDecimal(string hex, string expected) =>
        Assert.Equal(expected, Url("title", Bytes(hex)).title);

    [Fact]
    public void FloatAndBoolColumnsConvertToo()
    {
        Assert.Equal(3f, Map("wcParam1", [3]).wcParam1);
        Assert.Equal(2.5f, Map("wcParam1", Text("2.5")).wcParam1);
        // A number other than 0 or 1 still counts as true.
        Assert.True(Url("isActive", [2]).isActive);
        Assert.True(Url("isActive", Text(" tRUE ")).isActive);
        Assert.Equal(UrlType.Help, Url("urlType", [3]).urlType);
    }

    [Theory]
    [InlineData("groupId", "c0")] // nothing in a number
    [InlineData("groupId", "a3 31 2e 35")] // "1.5"
    [InlineData("groupId", "90")]
    [InlineData("isActive", "a3 79 65 73")] // "yes"
    [InlineData("title", "c2")]
    [InlineData("title", "d9 01 41")] // the newer short text
    [InlineData("title", "c4 01 41")]
    [InlineData("title", "a5 41")] // cut
    [InlineData("unknown", "c3")]
    [InlineData("unknown", "91 01")]
    [InlineData("unknown", "80")]
    public void OtherValuesRejectTheTable(string column, string hex) =>
        Assert.Throws<FormatException>(() => Url(column, Bytes(hex)));

    /// <summary>
    /// Number texts are range-checked where binary integers wrap: 99999999999 lies above 2147483647
    /// and raises an exception of its own kind, not FormatException.
    /// </summary>
    [Fact]
    public void AnIntegerTextOutsideTheRangeOverflows() =>
        Assert.Throws<OverflowException>(() => Url("groupId", Text("99999999999")));

    [Fact]
    public void KeysMatchExactlyAndTheLastOneWins()
    {
        // Three entries to be skipped: a key that differs from id only in case, a number as key
        // and nil as key. If "ID" matched, it would still be overwritten by the later id, so the
        // row shows 3 either way.
        byte[] unknown = [.. Text("ID"), 5, 7, 7, 0xc0, 0xc0];
        byte[] known = [.. Text("title"), .. Text("a"), .. Text("id"), 3, .. Text("title"), .. Text("b")];
        byte[] data = [0x91, 0x86, .. unknown, .. known, 0xc1]; // what follows the table is ignored
        var row = MstUrl.Decode(data)!.Single();
        Assert.Equal((3, "b"), (row.id, row.title));
    }

    [Fact]
    public void NilIsNoTableAndOtherValuesAreDamage()
    {
        Assert.Null(MstUrl.Decode([0xc0]));
        Assert.Empty(MstUrl.Decode([0x90])!);
        // In turn: no input, a number or a map instead of the array, a missing row, a row that is
        // no map, a second row that is missing, and then a row count, an entry count and a key
        // length of 4294967295 with nothing behind them.
        string[] damaged =
            ["", "05", "80", "91", "91 05", "92 80", "dd ff ff ff ff", "91 df ff ff ff ff", "91 81 db ff ff ff ff"];
        foreach (string hex in damaged) Assert.Throws<FormatException>(() => MstUrl.Decode(Bytes(hex)));
    }

    [Fact]
    public void ATableOfMillionsOfEmptyRowsIsDamage()
    {
        // The count 0x00200000 is 2097152 and exactly that many empty maps follow, so comparing
        // the count with the remaining bytes does not reveal the damage. The array is built before
        // the measurement starts and is not part of the limit of 1 MiB.
        byte[] data = [0xdd, 0, 0x20, 0, 0, .. Enumerable.Repeat((byte)0x80, 0x200000)];
        var before = GC.GetAllocatedBytesForCurrentThread();
        Assert.Throws<FormatException>(() => MstUrl.Decode(data));
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1 << 20);
    }

    [Fact]
    public void DamagedTablesEndAsErrorsWithoutAskingForMemory()
    {
        byte[] row = [0x84, .. Text("id"), 7, .. Text("title"), .. Text("灯"), .. Text("isActive"), 0xc3, .. Text("groupId"), 0xcd, 1, 2];
        // 0xdc carries a 16-bit count, here 50. The undamaged table is decoded once first, so that
        // the mutations start from data known to be readable.
        byte[] good = [0xdc, 0, 50, .. Enumerable.Repeat(row, 50).SelectMany(bytes => bytes)];
        Assert.Equal(50, MstUrl.Decode(good)!.Length);

        // The fixed seed repeats the same sequence of mutations, so a failure can be reproduced.
        var random = new Random(2);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 5000; i++)
        {
            // A mutated table may still decode, which is fine. Any exception other than these two,
            // such as an index out of range, passes the filter and fails the test.
            try
            {
                MstUrl.Decode(Mutations.Of(good, random));
            }
            catch (Exception fault) when (fault is FormatException or OverflowException)
            {
            }
        }
        // The limit averages 100,000 bytes a round and includes what the mutation and the thrown
        // exceptions allocate themselves.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 5000L * 100_000);
    }
}
