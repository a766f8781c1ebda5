namespace Tomoshibi;

/// <summary>Unpacks the master tables after the login's download, on worker threads while the frames go on.</summary>
public class MasterDecoder : Component
{
    const string ERROR_MSG = "接続に失敗しました。少しお待ちいただいてから再度お試しください。";
    const int MAX_THREAD = 4;

    readonly JsonRpc.MasterDownloadRes m_Result = new();
    volatile string? m_Err;
    int m_ReadIndex = -1;
    volatile int m_ThreadCount;

    public delegate void OnSuccess(JsonRpc.MasterDownloadRes record);

    /// <summary>Calls one of the callbacks later, on the main thread.</summary>
    public static void Decode(byte[] data, byte[] key, OnSuccess onSuccess, JsonRpc.OnErrorCallback onError)
    {
        var decoder = new Node("_MasterDecoder") { Persistent = true }.Add<MasterDecoder>();
        decoder.StartRoutine(decoder.SpawnStart(data, key, onSuccess, onError));
    }

    /// <summary>Makes the tables of a download the current ones; those that it lacks stay as they are.</summary>
    public static void SetupMaster(JsonRpc.MasterDownloadRes res)
    {
        foreach (var table in MasterTables.All) table.Install(res);
    }

    IEnumerator SpawnStart(byte[] data, byte[] key, OnSuccess onSuccess, JsonRpc.OnErrorCallback onError)
    {
        try
        {
            var archive = new MasterArchive(data, key);
            m_ThreadCount = MAX_THREAD;
            for (int i = 0; i < MAX_THREAD; i++)
                new Thread(() => threadMain(archive)) { IsBackground = true, Name = nameof(MasterDecoder) }.Start();
        }
        catch (Exception exception)
        {
            m_Err = exception.ToString();
        }
        while (m_ThreadCount != 0) yield return null;

        Node.Destroy();
        if (m_Err is null)
        {
            onSuccess(m_Result);
            yield break;
        }
        Log.Error(m_Err);
        onError(ERROR_MSG);
    }

    /// <summary>Takes the next table that no other thread has, until none is left.</summary>
    void threadMain(MasterArchive archive)
    {
        for (int i; (i = Interlocked.Increment(ref m_ReadIndex)) < archive.Count;)
        {
            try
            {
                archive.ReadTable(i, m_Result);
            }
            catch (Exception exception)
            {
                m_Err = exception.ToString();
            }
        }
        Interlocked.Decrement(ref m_ThreadCount);
    }
}
