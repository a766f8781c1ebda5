/*
 * Stores a byte for null or not, then the count and each element through the codec of the element
 * type.
 */
using System.Collections;

namespace Tomoshibi.Engine;

/// <summary>Arrays and lists of anything that can be stored.</summary>
sealed class ListCodec(Type type, Type elementType) : ValueCodec
{
    readonly ValueCodec _element = For(elementType);

    /// <summary>
    /// Arrays and lists share signature and layout, so a field that changes from one to the other
    /// keeps its key in FieldTable.
    /// </summary>
    public override string Signature => _element.Signature + "[]";

    public override void Write(object? value, AssetWriter output)
    {
        output.Bytes.Raw<bool>([value is not null]);
        if (value is not IList list) return;

        output.Bytes.Count(list.Count);
        for (var i = 0; i < list.Count; i++) ContentException.At($"[{i}]", () => _element.Write(list[i], output));
    }

    public override object? Read(AssetReader input)
    {
        if (input.Bytes.Raw<byte>() == 0) return null;

        // Count refuses more elements than there are bytes left, which bounds the array made from
        // it.
        var count = input.Bytes.Count();
        if (type.IsArray)
        {
            var array = Array.CreateInstance(elementType, count);
            for (var i = 0; i < count; i++) array.SetValue(_element.Read(input), i);
            return array;
        }

        var list = (IList)Activator.CreateInstance(type)!;
        for (var i = 0; i < count; i++) list.Add(_element.Read(input));
        return list;
    }
}
