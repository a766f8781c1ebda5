using System.Reflection;

namespace Tomoshibi;

/// <summary>One master table on its way from the archive over the download record to its class.</summary>
public abstract class MasterTableInfo(FieldInfo field, Type tableType, Type rowType)
{
    /// <summary>The name of the table in the archive. One field of the record is not named like its entry.</summary>
    public string EntryName { get; } = field.Name == "mst_unit_voice_list" ? "mst_unit_voice_lists" : field.Name;

    public Type TableType => tableType;

    public Type RowType => rowType;

    /// <summary>The columns, "id" first.</summary>
    public FieldInfo[] Columns { get; } = ColumnsOf(rowType);

    public Array? GetRows(JsonRpc.MasterDownloadRes record) => (Array?)field.GetValue(record);

    public void SetRows(JsonRpc.MasterDownloadRes record, Array? rows) => field.SetValue(record, rows);

    /// <summary>Reads the table's bytes into the record.</summary>
    public abstract void Decode(JsonRpc.MasterDownloadRes record, byte[] data);

    /// <summary>Makes the record's rows the current table; without any the earlier ones stay.</summary>
    public abstract void Install(JsonRpc.MasterDownloadRes record);

    internal static FieldInfo[] ColumnsOf(Type rowType) =>
        [.. rowType.GetFields().OrderByDescending(field => field.Name == "id")];

    internal static MasterTableInfo Of(FieldInfo field)
    {
        var row = field.FieldType.GetElementType()!;
        var info = typeof(Typed<,>).MakeGenericType(row.DeclaringType!, row);
        return (MasterTableInfo)Activator.CreateInstance(info, field)!;
    }

    sealed class Typed<TTable, TRow>(FieldInfo field) : MasterTableInfo(field, typeof(TTable), typeof(TRow))
        where TTable : MasterTable<TTable, TRow>, new()
        where TRow : MasterRow<TRow>, new()
    {
        public override void Decode(JsonRpc.MasterDownloadRes record, byte[] data) =>
            SetRows(record, MasterTable<TTable, TRow>.Decode(data));

        public override void Install(JsonRpc.MasterDownloadRes record)
        {
            if (GetRows(record) is not TRow[] rows) return;

            var table = new TTable { list = [.. rows] };
            table.list.Sort();
        }
    }
}
