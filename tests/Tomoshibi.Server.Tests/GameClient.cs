using Tomoshibi.Engine;
using Tomoshibi.Tests;

namespace Tomoshibi.Server.Tests;

/// <summary>The game's own client, without a window, against a running server.</summary>
sealed class GameClient : IDisposable
{
    readonly string _folder;

    /// <param name="folder">Where the client keeps its account; the same one again is the same player.</param>
    public GameClient(LocalServer server, string folder)
    {
        _folder = folder;
        Start();
        Connect(server);
    }

    public JsonRpc Rpc => JsonRpc.instance!;

    public List<string?> Errors { get; } = [];

    public void Dispose() => Runtime.Stop();

    /// <summary>Closes the game and starts it again.</summary>
    public void Restart(LocalServer server)
    {
        Runtime.Stop();
        Start();
        Connect(server);
    }

    public void Connect(LocalServer server)
    {
        Web.TrustedCertificate = server.Certificate;
        Rpc.DomainName = server.ApiAddress;
    }

    public void SignUp(string name) => Do(done => LoginController.Signup(name, done, Fail));

    public void LogIn() => Do(done => LoginController.Login(done, Fail));

    /// <summary>Runs one call of the player's store to its answer.</summary>
    public T Call<T>(Func<Action<T>, JsonRpc.OnErrorCode, object?> send) where T : class
    {
        T? answer = null;
        Do(done => send(response => { answer = response; done(); }, code => Fail($"{code}")));
        return answer!;
    }

    /// <summary>Steps frames until the work reports its end; fails with the error that it reports.</summary>
    public void Do(Action<Action> begin)
    {
        var isDone = false;
        begin(() => isDone = true);
        Frames.Until(() => isDone || Errors.Count > 0);
        Assert.Empty(Errors);
    }

    void Start()
    {
        Runtime.Start();
        GameParts.Register();
        Scenes.Register("Splash", () => []); // the tests log in by themselves
        (Files.Persistent, Files.Cache) = (_folder, Path.Combine(_folder, "cache"));
        SPlayerPrefs.Load();
        ServerAddress.ServerID = "test";
        LoginController.messagepack = true;
        JsonRpc.CreateNode();
        Player.Debug_OnlineSetup();
    }

    void Fail(string? error) => Errors.Add(error);
}
