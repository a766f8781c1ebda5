namespace Tomoshibi;

/// <summary>
/// The common core of the encrypted key-value stores: typed access to a store's values, and its file. A null
/// dictionary is a store that is not loaded.
/// </summary>
public abstract class PlayerPrefsBase
{
    /// <summary>One stored value. Codes that this version does not know are kept without a value.</summary>
    public sealed class Data
    {
        public enum DTYPE
        {
            INT,
            FLOAT,
            STRING,
        }

        public DTYPE type;
        public int i;
        public float f;
        public string? s;
    }

    public static int BaseGetInt(Dictionary<string, Data>? vals, string key, int defaultValue) =>
        Find(vals, key, Data.DTYPE.INT)?.i ?? defaultValue;

    public static float BaseGetFloat(Dictionary<string, Data>? vals, string key, float defaultValue) =>
        Find(vals, key, Data.DTYPE.FLOAT)?.f ?? defaultValue;

    public static string BaseGetString(Dictionary<string, Data>? vals, string key, string defaultValue) =>
        Find(vals, key, Data.DTYPE.STRING)?.s ?? defaultValue;

    public static bool BaseHasKey(Dictionary<string, Data>? vals, string key) => vals?.ContainsKey(key) ?? false;

    public static void BaseSetInt(Dictionary<string, Data>? vals, string key, int value) =>
        Set(vals, key, new Data { type = Data.DTYPE.INT, i = value, s = "" });

    public static void BaseSetFloat(Dictionary<string, Data>? vals, string key, float value) =>
        Set(vals, key, new Data { type = Data.DTYPE.FLOAT, f = value, s = "" });

    public static void BaseSetString(Dictionary<string, Data>? vals, string key, string? value) =>
        Set(vals, key, new Data { type = Data.DTYPE.STRING, s = value ?? "" });

    public static void BaseDeleteKey(Dictionary<string, Data>? vals, string key) => vals?.Remove(key);

    /// <summary>Reads one file; the result is null unless all of it could be read.</summary>
    public static LOADSTATE DoSLoad(string path, out Dictionary<string, Data>? result)
    {
        result = null;
        if (!File.Exists(path)) return LOADSTATE.DATAERROR;

        var vals = new Dictionary<string, Data>();
        var state = EncryptedFile.Read(path, Keys, reader => ReadEntries(reader, vals));
        if (state == LOADSTATE.SUCCESS) result = vals;
        return state;
    }

    /// <summary>Writes the store so that a good file is there at any moment. A failed save changes nothing, and answers false.</summary>
    public static bool DoSSave(Dictionary<string, Data> vals, string savePath, string tmpSavePath, string oldSavePath) =>
        EncryptedFile.Replace(
            savePath, tmpSavePath, oldSavePath, Keys, writer => WriteEntries(writer, vals),
            keepsPrevious: () => DoSLoad(savePath, out _) == LOADSTATE.SUCCESS);

    static FileKeys Keys() => SecretSettings.Current.StoreKeys;

    static Data? Find(Dictionary<string, Data>? vals, string key, Data.DTYPE type) =>
        vals is not null && vals.TryGetValue(key, out var data) && data.type == type ? data : null;

    static void Set(Dictionary<string, Data>? vals, string key, Data data)
    {
        if (vals is not null) vals[key] = data;
    }

    static void ReadEntries(BinaryReader reader, Dictionary<string, Data> vals)
    {
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var key = reader.ReadString();
            var data = new Data { type = (Data.DTYPE)reader.ReadInt32() };
            switch (data.type)
            {
                case Data.DTYPE.INT: data.i = reader.ReadInt32(); break;
                case Data.DTYPE.FLOAT: data.f = reader.ReadSingle(); break;
                case Data.DTYPE.STRING: data.s = reader.ReadString(); break;
            }
            vals.Add(key, data);
        }
    }

    static void WriteEntries(BinaryWriter writer, Dictionary<string, Data> vals)
    {
        writer.Write(vals.Count);
        foreach (var (key, data) in vals)
        {
            writer.Write(key);
            writer.Write((int)data.type);
            switch (data.type)
            {
                case Data.DTYPE.INT: writer.Write(data.i); break;
                case Data.DTYPE.FLOAT: writer.Write(data.f); break;
                case Data.DTYPE.STRING: writer.Write(data.s ?? ""); break;
            }
        }
    }
}
