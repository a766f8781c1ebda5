using System.Globalization;
using MessagePack;

namespace Tomoshibi;

/// <summary>
/// Reads master rows from MessagePack. The server writes the old type set, in which every text is raw, and is free
/// in how it writes a number: a column takes each value that converts to its type. Anything else is a
/// <see cref="FormatException"/>.
/// </summary>
public ref struct MasterRowReader(ReadOnlyMemory<byte> data)
{
    MessagePackReader reader = new(data);

    public TRow[]? ReadTable<TRow>() where TRow : MasterRow<TRow>, new()
    {
        try
        {
            if (Next() == MessagePackType.Nil) return null;

            // The header is checked against the bytes left, so a forged count can't ask for gigabytes.
            var rows = new TRow[reader.ReadArrayHeader()];
            for (int i = 0; i < rows.Length; i++) rows[i] = ReadRow<TRow>();
            return rows;
        }
        catch (Exception e) when (e is MessagePackSerializationException or EndOfStreamException)
        {
            throw new FormatException($"{typeof(TRow).DeclaringType?.Name}: damaged table", e);
        }
    }

    TRow ReadRow<TRow>() where TRow : MasterRow<TRow>, new()
    {
        if (Next() != MessagePackType.Map) throw Unreadable("row");

        var row = new TRow();
        int column = -1;
        for (int pairs = reader.ReadMapHeader(); pairs > 0; pairs--)
        {
            int found = Next() == MessagePackType.String && reader.TryReadStringSpan(out var key)
                ? MasterColumns<TRow>.Find(key, column + 1)
                : SkipValue();
            if (found < 0) SkipValue();
            else MasterColumns<TRow>.Read(row, column = found, ref this);
        }
        return row;
    }

    public int ReadInt()
    {
        switch (Next())
        {
            case MessagePackType.Integer:
                return reader.NextCode == MessagePackCode.UInt64 ? (int)reader.ReadUInt64() : (int)reader.ReadInt64();
            case MessagePackType.Float: return (int)reader.ReadDouble();
            case MessagePackType.Boolean: return reader.ReadBoolean() ? 1 : 0;
            case MessagePackType.String: return int.Parse(reader.ReadString()!, CultureInfo.InvariantCulture);
            default: throw Unreadable("int");
        }
    }

    public float ReadFloat()
    {
        switch (Next())
        {
            case MessagePackType.Integer or MessagePackType.Float: return (float)reader.ReadDouble();
            case MessagePackType.Boolean: return reader.ReadBoolean() ? 1 : 0;
            case MessagePackType.String: return float.Parse(reader.ReadString()!, CultureInfo.InvariantCulture);
            default: throw Unreadable("float");
        }
    }

    public bool ReadBool()
    {
        switch (Next())
        {
            case MessagePackType.Integer or MessagePackType.Float: return reader.ReadDouble() != 0;
            case MessagePackType.Boolean: return reader.ReadBoolean();
            case MessagePackType.String: return bool.Parse(reader.ReadString()!);
            default: throw Unreadable("bool");
        }
    }

    public string ReadString()
    {
        switch (Next())
        {
            case MessagePackType.Nil: reader.ReadNil(); return "";
            case MessagePackType.String: return reader.ReadString()!;
            case MessagePackType.Integer:
                return reader.NextCode == MessagePackCode.UInt64
                    ? reader.ReadUInt64().ToString(CultureInfo.InvariantCulture)
                    : reader.ReadInt64().ToString(CultureInfo.InvariantCulture);
            case MessagePackType.Float:
                string digits = reader.NextCode == MessagePackCode.Float32 ? "G7" : "G15";
                return reader.ReadDouble().ToString(digits, CultureInfo.InvariantCulture);
            default: throw Unreadable("text");
        }
    }

    /// <summary>Drops a value that belongs to no column; it must still be one that a text column takes.</summary>
    int SkipValue()
    {
        if (Next() is not (MessagePackType.Nil or MessagePackType.String or MessagePackType.Integer or MessagePackType.Float))
            throw Unreadable("text");
        reader.Skip();
        return -1;
    }

    /// <summary>The kind of the next value. A text of the newer, short kind counts as unknown.</summary>
    readonly MessagePackType Next() =>
        reader.NextCode == MessagePackCode.Str8 ? MessagePackType.Unknown : reader.NextMessagePackType;

    readonly FormatException Unreadable(string wanted) =>
        new($"{wanted} expected, type 0x{reader.NextCode:x2} found at byte {reader.Consumed}");
}
