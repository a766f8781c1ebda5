using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Tomoshibi.Engine;

/// <summary>How the values of one type of field are stored.</summary>
abstract class ValueCodec
{
    static readonly ConcurrentDictionary<Type, ValueCodec> s_codecs = new();

    /// <summary>Stored with the field's name: a value is only read back into a field of the same kind.</summary>
    public abstract string Signature { get; }

    public abstract void Write(object? value, AssetWriter output);

    public abstract object? Read(AssetReader input);

    /// <exception cref="ContentException">Fields of this type can't be stored.</exception>
    public static ValueCodec For(Type type) => s_codecs.GetOrAdd(type, Make);

    static ValueCodec Make(Type type)
    {
        if (type == typeof(string)) return new TextCodec();
        if (Nullable.GetUnderlyingType(type) is { } plain) return new OptionalCodec(For(plain));
        if (IsPlain(type)) return Generic(typeof(PlainCodec<>), type);
        if (type.IsAssignableTo(typeof(EngineObject)) || type.IsInterface) return new ReferenceCodec(type);
        if (type.IsAssignableTo(typeof(Delegate))) return new BindingCodec(type);
        if (type.IsSZArray && type.GetElementType() is { } element)
            return IsPlain(element) ? Generic(typeof(PlainArrayCodec<>), element) : new ListCodec(type, element);
        if (type.IsAssignableTo(typeof(IList)) && type.IsGenericType) return new ListCodec(type, type.GetGenericArguments()[0]);
        if (type.IsDefined(typeof(SavedAttribute))) return new RecordCodec(type);

        throw new ContentException($"{type} can't be stored; is it missing [Saved]?");
    }

    static ValueCodec Generic(Type codec, Type type) => (ValueCodec)Activator.CreateInstance(codec.MakeGenericType(type))!;

    // Numbers, enumerations, and structs of nothing else. Addresses of the machine's memory are none.
    static bool IsPlain(Type type)
    {
        if (type == typeof(nint) || type == typeof(nuint) || type.IsPointer || type.IsFunctionPointer || !type.IsValueType) return false;

        return type.IsPrimitive || type.IsEnum
            || type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).All(field => IsPlain(field.FieldType));
    }
}
