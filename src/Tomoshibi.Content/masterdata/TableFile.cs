using System.Globalization;
using System.Reflection;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Tomoshibi.Content.MasterData;

/// <summary>
/// A table as people edit it: a YAML list of rows by column name, with only the columns that differ from 0, false and
/// empty, and enumerations by name. A row can take over another one with <c>&lt;&lt;: *anchor</c>.
/// </summary>
static class TableFile
{
    static readonly YamlNode s_merge = "<<";

    public static Array Read(string path, Type rowType)
    {
        using var text = File.OpenText(path);
        var parser = new Parser(text);
        try
        {
            var stream = new YamlStream();
            stream.Load(parser);
            var rows = stream.Documents is [{ RootNode: YamlSequenceNode list }] ? list.Children : [];

            var table = Array.CreateInstance(rowType, rows.Count);
            for (int i = 0; i < rows.Count; i++) table.SetValue(ReadRow(path, rows[i], rowType), i);
            return table;
        }
        catch (YamlException fault)
        {
            throw new TableException(path, fault.Start.Line, fault.Message);
        }
        // The YAML reader throws no YamlException for a brace that isn't closed.
        catch (InvalidOperationException)
        {
            throw new TableException(path, parser.Current!.End.Line, "below this line a brace isn't closed");
        }
    }

    static object ReadRow(string path, YamlNode node, Type rowType)
    {
        var row = Activator.CreateInstance(rowType)!;
        ReadColumns(path, node, row);
        return row;
    }

    static void ReadColumns(string path, YamlNode node, object row)
    {
        if (node is not YamlMappingNode columns)
            throw new TableException(path, node.Start.Line, "a row is a list of columns");

        if (columns.Children.TryGetValue(s_merge, out var other)) ReadColumns(path, other, row);
        foreach (var (key, value) in columns.Children)
        {
            if (key.Equals(s_merge)) continue;

            var field = row.GetType().GetField(key.ToString())
                ?? throw new TableException(path, key.Start.Line, $"there is no column '{key}'");
            field.SetValue(row, ReadValue(path, field, value));
        }
    }

    static object ReadValue(string path, FieldInfo field, YamlNode node)
    {
        string text = (node as YamlScalarNode)?.Value
            ?? throw new TableException(path, node.Start.Line, "a column holds one value");
        try
        {
            if (!field.FieldType.IsEnum) return Convert.ChangeType(text, field.FieldType, CultureInfo.InvariantCulture);

            var value = Enum.Parse(field.FieldType, text);
            return Enum.IsDefined(field.FieldType, value) ? value : throw new ArgumentException(text);
        }
        catch (Exception fault) when (fault is FormatException or ArgumentException or OverflowException)
        {
            throw new TableException(path, node.Start.Line, $"'{text}' is no value of {field.Name}");
        }
    }
}
