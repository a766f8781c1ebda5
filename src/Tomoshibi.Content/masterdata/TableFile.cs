using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using YamlDotNet.Core;
using YamlDotNet.RepresentationModel;

namespace Tomoshibi.Content.MasterData;

/// <summary>
/// Tables as people edit them: YAML lists of rows by column name, with only the columns that differ from 0, false and
/// empty, and enumerations by name. A row can take over another one of its file with <c>&lt;&lt;: *anchor</c>.
/// </summary>
static class TableFile
{
    static readonly YamlNode s_merge = "<<";

    static readonly ConditionalWeakTable<object, TablePlace> s_places = [];

    /// <summary>Where a row that was read stands, for who finds a fault in it.</summary>
    public static TablePlace PlaceOf(object row) =>
        s_places.TryGetValue(row, out var place) ? place : throw new ArgumentException("The row comes from no file.", nameof(row));

    /// <summary>The rows of a file: either one list, for the table that the file is named after, or lists under the names of theirs.</summary>
    public static object[] Read(string path) => Load(path) switch
    {
        null => [],
        YamlMappingNode tables => [.. tables.Children.SelectMany(table => ReadRows(path, table.Key, table.Value))],
        var rows => ReadRows(path, Path.GetFileNameWithoutExtension(path), rows),
    };

    static YamlNode? Load(string path)
    {
        using var text = File.OpenText(path);
        var parser = new Parser(text);
        try
        {
            var stream = new YamlStream();
            stream.Load(parser);
            return stream.Documents is [var document] ? document.RootNode : null;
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

    static object[] ReadRows(string path, YamlNode name, YamlNode node)
    {
        var table = MasterTables.All.FirstOrDefault(table => table.TableType.Name == $"{name}")
            ?? throw new TableException(path, name.Start.Line, $"there is no table '{name}', but {LikeIt($"{name}", MasterTables.All.Select(table => table.TableType.Name))}");
        if (node is not YamlSequenceNode rows) throw new TableException(path, node.Start.Line, "a table is a list of rows");

        return [.. rows.Select(row => ReadRow(path, row, table.RowType))];
    }

    static object ReadRow(string path, YamlNode node, Type rowType)
    {
        var row = Activator.CreateInstance(rowType)!;
        ReadColumns(path, node, row);
        s_places.Add(row, new(path, node.Start.Line));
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
                ?? throw new TableException(path, key.Start.Line, $"there is no column '{key}', but {LikeIt($"{key}", row.GetType().GetFields().Select(column => column.Name))}");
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
            throw new TableException(path, node.Start.Line, $"'{text}' is no value of {field.Name}{(field.FieldType.IsEnum ? $", but {string.Join(", ", Enum.GetNames(field.FieldType))}" : "")}");
        }
    }

    /// <summary>Names that begin and end like one that nobody knows: one of them was meant. Wide tables have a hundred.</summary>
    static string LikeIt(string unknown, IEnumerable<string> names)
    {
        return string.Join(", ", names.OrderByDescending(Likeness).Take(5));

        int Likeness(string name) => unknown.AsSpan().CommonPrefixLength(name)
            + unknown.Reverse().Zip(name.Reverse()).TakeWhile(static letters => letters.First == letters.Second).Count();
    }
}
