using System.Linq.Expressions;
using System.Reflection;
using System.Text;

namespace Tomoshibi;

/// <summary>The columns of a row type, made from its public fields when its first table is read.</summary>
sealed class MasterColumns<TRow> where TRow : MasterRow<TRow>, new()
{
    public delegate void ColumnReader(TRow row, int column, ref MasterRowReader reader);

    public static readonly MasterColumns<TRow> Instance = new();

    readonly byte[][] _names;

    MasterColumns()
    {
        var fields = MasterTableInfo.ColumnsOf(typeof(TRow));
        _names = [.. fields.Select(field => Encoding.UTF8.GetBytes(field.Name))];
        Read = CompileReader(fields);
    }

    /// <summary>Reads the next value into a column of the row.</summary>
    public ColumnReader Read { get; }

    /// <summary>
    /// The number of the column with the name, or -1. Rows hold their columns in order, so the search begins where the
    /// next one should be.
    /// </summary>
    public int Find(ReadOnlySpan<byte> name, int start)
    {
        for (int i = start; i < _names.Length; i++)
            if (name.SequenceEqual(_names[i])) return i;
        for (int i = 0; i < start; i++)
            if (name.SequenceEqual(_names[i])) return i;
        return -1;
    }

    /// <summary>One compiled switch over all columns: setting fields by reflection would take far longer.</summary>
    static ColumnReader CompileReader(FieldInfo[] fields)
    {
        var row = Expression.Parameter(typeof(TRow));
        var column = Expression.Parameter(typeof(int));
        var reader = Expression.Parameter(typeof(MasterRowReader).MakeByRefType());

        var cases = fields.Select((field, i) =>
        {
            var store = Expression.Assign(Expression.Field(row, field), ReadValue(reader, field.FieldType));
            return Expression.SwitchCase(Expression.Block(typeof(void), store), Expression.Constant(i));
        });
        return Expression.Lambda<ColumnReader>(Expression.Switch(column, [.. cases]), row, column, reader).Compile();
    }

    static Expression ReadValue(Expression reader, Type type)
    {
        string method = type == typeof(string) ? nameof(MasterRowReader.ReadString)
            : type == typeof(float) ? nameof(MasterRowReader.ReadFloat)
            : type == typeof(bool) ? nameof(MasterRowReader.ReadBool)
            : nameof(MasterRowReader.ReadInt);
        var value = Expression.Call(reader, method, null);
        return type.IsEnum ? Expression.Convert(value, type) : value;
    }
}
