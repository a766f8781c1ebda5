using System.Buffers.Binary;
using System.Globalization;
using System.Text;

namespace Tomoshibi;

/// <summary>
/// Reads master rows from MessagePack. The server writes the old type set, in which every text is raw, and is free in
/// how it writes a value: a column takes each one that converts to its type. Anything else is a format error.
/// </summary>
public ref struct MasterRowReader(ReadOnlySpan<byte> data)
{
    /// <summary>Far more than any table has. An empty row takes one byte of data and a hundred times as much memory.</summary>
    const int MaxRows = 100_000;

    enum Kind { Nil, Bool, Integer, Unsigned, Single, Double, Text, Array, Map }

    readonly ReadOnlySpan<byte> data = data;
    int position;

    // What the value read last holds: a number, the length of an array or map, or a text.
    long _integer;
    double _real;
    ReadOnlySpan<byte> text;

    public TRow[]? ReadTable<TRow>() where TRow : MasterRow<TRow>, new()
    {
        var kind = ReadValue();
        if (kind == Kind.Nil) return null;
        if (kind != Kind.Array || _integer > MaxRows) throw Unreadable("array of rows");

        var rows = new TRow[_integer];
        var columns = MasterColumns<TRow>.Instance;
        for (int i = 0; i < rows.Length; i++) rows[i] = ReadRow(columns);
        return rows;
    }

    TRow ReadRow<TRow>(MasterColumns<TRow> columns) where TRow : MasterRow<TRow>, new()
    {
        if (ReadValue() != Kind.Map) throw Unreadable("row");

        var row = new TRow();
        int next = 0;
        for (long pairs = _integer; pairs > 0; pairs--)
        {
            var key = ReadValue();
            int column = key == Kind.Text ? columns.Find(text, next) : -1;
            if (column >= 0)
            {
                columns.Read(row, column, ref this);
                next = column + 1;
            }
            else if (!IsTextual(key) || !IsTextual(ReadValue()))
            {
                throw Unreadable("text");
            }
        }
        return row;
    }

    public int ReadInt()
    {
        // Most columns hold a small number.
        if (position < data.Length && data[position] <= 0x7f) return data[position++];

        return ReadValue() switch
        {
            Kind.Integer or Kind.Unsigned or Kind.Bool => (int)_integer,
            Kind.Single or Kind.Double => (int)_real,
            Kind.Text => int.Parse(text, CultureInfo.InvariantCulture),
            _ => throw Unreadable("int"),
        };
    }

    public float ReadFloat() => ReadValue() switch
    {
        Kind.Integer or Kind.Bool => _integer,
        Kind.Unsigned => (ulong)_integer,
        Kind.Single or Kind.Double => (float)_real,
        Kind.Text => float.Parse(text, CultureInfo.InvariantCulture),
        _ => throw Unreadable("float"),
    };

    public bool ReadBool() => ReadValue() switch
    {
        Kind.Integer or Kind.Unsigned or Kind.Bool => _integer != 0,
        Kind.Single or Kind.Double => _real != 0,
        Kind.Text => bool.Parse(Encoding.UTF8.GetString(text)),
        _ => throw Unreadable("bool"),
    };

    public string ReadString() => ReadValue() switch
    {
        Kind.Nil => "",
        Kind.Text => Encoding.UTF8.GetString(text),
        Kind.Integer => _integer.ToString(CultureInfo.InvariantCulture),
        Kind.Unsigned => ((ulong)_integer).ToString(CultureInfo.InvariantCulture),
        Kind.Single => _real.ToString("G7", CultureInfo.InvariantCulture),
        Kind.Double => _real.ToString("G15", CultureInfo.InvariantCulture),
        _ => throw Unreadable("text"),
    };

    /// <summary>Whether a text column takes the value; a value without a column must be one of these, too.</summary>
    static bool IsTextual(Kind kind) => kind is not (Kind.Bool or Kind.Array or Kind.Map);

    Kind ReadValue()
    {
        byte code = Take(1)[0];
        return code switch
        {
            <= 0x7f or >= 0xe0 => Integer((sbyte)code),
            <= 0x8f => Count(Kind.Map, code & 0x0f),
            <= 0x9f => Count(Kind.Array, code & 0x0f),
            <= 0xbf => Text(code & 0x1f),
            0xc0 => Kind.Nil,
            0xc2 or 0xc3 => Bool(code == 0xc3),
            0xca => Real(Kind.Single, BinaryPrimitives.ReadSingleBigEndian(Take(4))),
            0xcb => Real(Kind.Double, BinaryPrimitives.ReadDoubleBigEndian(Take(8))),
            0xcc => Integer(Take(1)[0]),
            0xcd => Integer(BinaryPrimitives.ReadUInt16BigEndian(Take(2))),
            0xce => Integer(BinaryPrimitives.ReadUInt32BigEndian(Take(4))),
            0xcf => Unsigned(BinaryPrimitives.ReadUInt64BigEndian(Take(8))),
            0xd0 => Integer((sbyte)Take(1)[0]),
            0xd1 => Integer(BinaryPrimitives.ReadInt16BigEndian(Take(2))),
            0xd2 => Integer(BinaryPrimitives.ReadInt32BigEndian(Take(4))),
            0xd3 => Integer(BinaryPrimitives.ReadInt64BigEndian(Take(8))),
            0xda => Text(BinaryPrimitives.ReadUInt16BigEndian(Take(2))),
            0xdb => Text(BinaryPrimitives.ReadUInt32BigEndian(Take(4))),
            0xdc => Count(Kind.Array, BinaryPrimitives.ReadUInt16BigEndian(Take(2))),
            0xdd => Count(Kind.Array, BinaryPrimitives.ReadUInt32BigEndian(Take(4))),
            0xde => Count(Kind.Map, BinaryPrimitives.ReadUInt16BigEndian(Take(2))),
            0xdf => Count(Kind.Map, BinaryPrimitives.ReadUInt32BigEndian(Take(4))),
            _ => throw new FormatException($"type 0x{code:x2} at byte {position - 1} is not one of the old set"),
        };
    }

    Kind Integer(long value)
    {
        _integer = value;
        return Kind.Integer;
    }

    Kind Unsigned(ulong value)
    {
        _integer = (long)value;
        return Kind.Unsigned;
    }

    Kind Bool(bool value)
    {
        _integer = value ? 1 : 0;
        return Kind.Bool;
    }

    Kind Real(Kind kind, double value)
    {
        _real = value;
        return kind;
    }

    Kind Text(long length)
    {
        text = Take(length);
        return Kind.Text;
    }

    /// <summary>Elements take at least a byte each, so a forged count fails here and not at gigabytes of memory.</summary>
    Kind Count(Kind kind, long count)
    {
        if (count > data.Length - position) throw CutShort();
        _integer = count;
        return kind;
    }

    ReadOnlySpan<byte> Take(long length)
    {
        if (length > data.Length - position) throw CutShort();
        var bytes = data.Slice(position, (int)length);
        position += (int)length;
        return bytes;
    }

    static FormatException CutShort() => new("the data ends inside a value");

    readonly FormatException Unreadable(string wanted) => new($"no {wanted} before byte {position}");
}
