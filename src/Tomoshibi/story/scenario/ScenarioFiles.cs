namespace Tomoshibi;

/// <summary>The files of the scenes, on their server: which there are, and those that are on their way.</summary>
/// <param name="owner">Its routines fetch, so all ends with it.</param>
sealed class ScenarioFiles(Component owner, string address)
{
    readonly BundleCatalogue _catalogue = new(address);
    readonly Dictionary<string, BundleFetch> _fetches = [];
    readonly Dictionary<string, Texture?> _pictures = [];
    string? _reported;

    /// <summary>Hears of a file that doesn't come. The next one is told once <see cref="Reload"/> was called.</summary>
    public event Action<string>? Failed;

    public bool IsOpen => _catalogue.IsComplete;

    public int DownloadingCount { get; private set; }

    public IEnumerator Open() =>
        _catalogue.Load<InitialAssetBundle>(AssetBundleSign.ScenarioBundleName, InitialAssetBundle.BundleName, list => list.m_AssetBundles);

    public bool Contains(string file) => _catalogue.Manifest?.HashOf(file) is not null;

    public Texture? Picture(string file) => _pictures.GetValueOrDefault(file);

    public void FetchPicture(string file)
    {
        if (_pictures.TryAdd(file, null)) owner.StartRoutine(Fetch<Texture>(file, picture => _pictures[file] = picture));
    }

    /// <summary>Gives null for a file that the server lacks or that holds something else.</summary>
    public IEnumerator Fetch<T>(string file, Action<T?> onCome) where T : class
    {
        DownloadingCount++;
        var fetch = _fetches[file] = new BundleFetch(() => _catalogue.Fetch(file));
        var coming = owner.StartRoutine(fetch.Run());
        while (!fetch.IsDone)
        {
            if (fetch.IsStuck) Report(file);
            yield return null;
        }

        yield return coming;
        _fetches.Remove(file);
        var asset = fetch.File is null ? Task.FromResult<T?>(null) : Load<T>(file, fetch.File);
        yield return asset;
        onCome(asset.Result);
        DownloadingCount--;
    }

    /// <summary>Lets all files that are stuck try again: they failed by the same connection.</summary>
    public void Reload()
    {
        _reported = null;
        foreach (var fetch in _fetches.Values) fetch.ResetRetryCount();
    }

    public void Release()
    {
        foreach (var picture in _pictures.Values) picture.Destroy();
        _pictures.Clear();
    }

    void Report(string file)
    {
        if (_reported is not null) return;

        _reported = file;
        Failed?.Invoke(file);
    }

    // An asset is named like its file.
    static Task<T?> Load<T>(string file, byte[] content) where T : class
    {
        try
        {
            return Bundle.LoadOne<T>(file, content);
        }
        catch (InvalidDataException exception)
        {
            Log.Error($"{file}: {exception.Message}");
            return Task.FromResult<T?>(null);
        }
    }
}
