namespace Tomoshibi.Engine;

/// <summary>A bundle on its way out of the <see cref="BundleCache"/>, or over the network into it.</summary>
public sealed class BundleRequest : IDisposable
{
    readonly WebRequest _web;
    readonly string _name;
    readonly UInt128 _hash;
    Task? _task;

    internal BundleRequest(string address, string name, UInt128 hash)
    {
        _web = Web.Get(address);
        _name = name;
        _hash = hash;
    }

    public string Address => _web.Address;

    /// <summary>Seconds without a received byte after which the download fails; 0 waits for ever.</summary>
    public float Timeout
    {
        get => _web.Timeout;
        set => _web.Timeout = value;
    }

    public bool IsDone => _task is { IsCompleted: true };

    public float Progress => IsDone ? 1 : _web.Progress;

    /// <summary>The server's answer; 0 when none was needed or none came.</summary>
    public int Status => _web.Status;

    /// <summary>The bundle's file; null when none came.</summary>
    public byte[]? File { get; private set; }

    /// <summary>The bundle lies in the cache now.</summary>
    public bool IsCached { get; private set; }

    /// <summary>The bundle has come, but can't be written: the disk is full.</summary>
    public bool LacksRoom { get; private set; }

    /// <summary>Why there is no file, or why it is not in the cache.</summary>
    public string? Error { get; private set; }

    /// <summary>Starts the request (once). The task ends with the file or the failure and never throws.</summary>
    public Task Send() => _task ??= Run();

    /// <summary>Breaks off a download that still runs.</summary>
    public void Dispose() => _web.Dispose();

    async Task Run()
    {
        if (!BundleCache.IsName(_name))
        {
            Error = "Not a bundle's name";
            return;
        }

        File = await BundleCache.Read(_name, _hash).ConfigureAwait(false);
        IsCached = File is not null;
        if (!IsCached) await Download().ConfigureAwait(false);
    }

    async Task Download()
    {
        await _web.Send().ConfigureAwait(false);
        if (!_web.Succeeded)
        {
            Error = _web.Error ?? $"Status {Status}";
            return;
        }

        File = _web.Data;
        // Some networks answer with a page of their own, such as a hotel's log-in: that must not get into the cache.
        if (!Bundle.IsWhole(File))
        {
            Error = "Not a bundle";
            return;
        }

        try
        {
            await BundleCache.Write(_name, _hash, File).ConfigureAwait(false);
            IsCached = true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Error = exception.Message;
            LacksRoom = true;
        }
    }
}
