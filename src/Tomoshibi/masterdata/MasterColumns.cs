using System.Linq.Expressions;
using System.Reflection;
using System.Text;

namespace Tomoshibi;

/// <summary>The columns of a row type, made from its public fields when its first table is read.</summary>
static class MasterColumns<TRow> where TRow : MasterRow<TRow>, new()
{
    public delegate void ColumnReader(TRow row, int column, ref MasterRowReader reader);

    static readonly FieldInfo[] fields =
        [.. typeof(TRow).GetFields().Where(field => !field.IsStatic).OrderByDescending(field => field.Name == "id")];

    static readonly byte[][] keys = [.. fields.Select(field => Encoding.UTF8.GetBytes(field.Name))];

    /// <summary>Reads the next value into a column of the row.</summary>
    public static readonly ColumnReader Read = CompileReader();

    /// <summary>
    /// The number of the column with the name, or -1. Rows list their columns in order, so the search begins where the
    /// next one should be.
    /// </summary>
    public static int Find(ReadOnlySpan<byte> name, int start)
    {
        for (int i = start; i < keys.Length; i++)
            if (name.SequenceEqual(keys[i])) return i;
        for (int i = 0; i < start; i++)
            if (name.SequenceEqual(keys[i])) return i;
        return -1;
    }

    /// <summary>One switch over all columns: reflection would cost more than reading the data.</summary>
    static ColumnReader CompileReader()
    {
        var row = Expression.Parameter(typeof(TRow));
        var column = Expression.Parameter(typeof(int));
        var reader = Expression.Parameter(typeof(MasterRowReader).MakeByRefType());

        var cases = fields.Select((field, i) => Expression.SwitchCase(
            Expression.Block(typeof(void), Expression.Assign(Expression.Field(row, field), ReadValue(reader, field.FieldType))),
            Expression.Constant(i)));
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
