namespace Tomoshibi;

/// <summary>
/// Remembers which units and memorias the player has looked at, so that the dictionary can mark the others as new. All
/// variants of a character or card share one mark, that of their series.
/// </summary>
public sealed class NewItemInfoManager
{
    List<int> _CheckUnits = [];
    List<int> _CheckMemorias = [];

    public static NewItemInfoManager instance { get; } = new();

    static string savePath => SaveFileUtility.GetCachePath() + "/ninfo";

    static string oldSavePath => savePath + "old";

    static string tmpSavePath => savePath + "tmp";

    /// <summary>Reads the file anew: at every login, once the player's things are known.</summary>
    public void Initialize()
    {
        (_CheckUnits, _CheckMemorias) = ([], []);
        Load();
    }

    /// <summary>What another company has looked at says nothing about the next one.</summary>
    public static void Forget()
    {
        foreach (var path in new[] { savePath, oldSavePath }) SaveFileUtility.DeleteFile(path);
    }

    public bool IsNew(Unit unit) => !_CheckUnits.Contains(SeriesOf(unit));

    public bool IsNew(Memorial memoria) => !_CheckMemorias.Contains(SeriesOf(memoria));

    /// <summary>The player has looked at it.</summary>
    public void Check(Unit unit)
    {
        if (IsNew(unit)) Check([unit]);
    }

    public void Check(Memorial memoria)
    {
        if (IsNew(memoria)) Check([memoria]);
    }

    public void Check(Unit[] units)
    {
        _CheckUnits = [.. _CheckUnits.Union(units.Select(SeriesOf))];
        Save();
    }

    public void Check(Memorial[] memorias)
    {
        _CheckMemorias = [.. _CheckMemorias.Union(memorias.Select(SeriesOf))];
        Save();
    }

    static int SeriesOf(Unit unit) => UnitManager.GetSeriesID(unit.mst_id);

    static int SeriesOf(Memorial memoria) => MemoriaManager.GetSeriesID(memoria.mst_id);

    static FileKeys Keys() => SecretSettings.Current.StoreKeys;

    void Load()
    {
        if (DoLoad(savePath) == LOADSTATE.SUCCESS || DoLoad(oldSavePath) == LOADSTATE.SUCCESS) return;

        // Without a file only what comes from now on is new.
        Check(Player.units ?? []);
        Check(Player.memorias ?? []);
    }

    LOADSTATE DoLoad(string path)
    {
        if (!File.Exists(path)) return LOADSTATE.FILEERROR;

        (_CheckUnits, _CheckMemorias) = ([], []);
        return EncryptedFile.Read(path, Keys, reader =>
        {
            ReadIds(reader, _CheckUnits);
            ReadIds(reader, _CheckMemorias);
        });
    }

    void Save() => EncryptedFile.Replace(
        savePath, tmpSavePath, oldSavePath, Keys,
        writer =>
        {
            WriteIds(writer, _CheckUnits);
            WriteIds(writer, _CheckMemorias);
        },
        keepsPrevious: () => true);

    static void ReadIds(BinaryReader reader, List<int> ids)
    {
        for (var left = reader.ReadInt32(); left > 0; left--) ids.Add(reader.ReadInt32());
    }

    static void WriteIds(BinaryWriter writer, List<int> ids)
    {
        writer.Write(ids.Count);
        foreach (var id in ids) writer.Write(id);
    }
}
