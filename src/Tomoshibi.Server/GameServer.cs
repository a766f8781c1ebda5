using System.Net;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.Extensions.FileProviders;

namespace Tomoshibi.Server;

/// <summary>
/// Stands in for the game's online service, for the players of one machine: the game's calls over HTTPS, the content
/// files and a few pages over plain HTTP, both on the loopback address only.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    /// <summary>A damaged file costs no more than what was played in this time.</summary>
    static readonly TimeSpan s_timeBetweenCopies = TimeSpan.FromMinutes(5);

    readonly WebApplication _web;
    readonly ITimer _copying;

    /// <summary>The games that play here, and one for the console. At 0 the server ends.</summary>
    int _company = 1;

    GameServer(ServerOptions options)
    {
        Options = options;
        MakePrivateFolder(options.DataFolder);
        Store = PlayersFile.Open(options.DataFolder);
        _copying = options.Clock.CreateTimer(
            _ => PlayersFile.RefreshCopy(Store, options.DataFolder), null, s_timeBetweenCopies, s_timeBetweenCopies);
        MasterData = new MasterData(options.ContentFolder);

        var certificate = ServerCertificate.LoadOrMake(options.DataFolder);
        Fingerprint = certificate.GetCertHashString(HashAlgorithmName.SHA256);

        var builder = WebApplication.CreateSlimBuilder();
        // The standard output belongs to the answers on the console.
        builder.Logging.AddConsole(console => console.LogToStandardErrorThreshold = LogLevel.Trace)
            .SetMinimumLevel(LogLevel.Warning).AddFilter("Tomoshibi", LogLevel.Information)
            // A failed start isn't logged: Start tries another port, or throws.
            .AddFilter("Microsoft.Extensions.Hosting.Internal.Host", LogLevel.None);
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.Limits.MaxRequestBodySize = 1 << 20;
            kestrel.Listen(IPAddress.Loopback, options.Port, endpoint => endpoint.UseHttps(certificate));
            kestrel.Listen(IPAddress.Loopback, options.Port == 0 ? 0 : options.Port + 1);
        });
        _web = builder.Build();
        AddRoutes();
    }

    public ServerOptions Options { get; }

    public Switches Switches { get; } = new();

    /// <summary>Where the game's calls go.</summary>
    public string ApiAddress { get; private set; } = "";

    /// <summary>Where the master data and the <see cref="ContentAddress"/> lie.</summary>
    public string FileAddress { get; private set; } = "";

    /// <summary>Where content lies, and the game's own pages in a folder beside it.</summary>
    public string ContentAddress => FileAddress + "files/";

    /// <summary>Cancelled when the server begins to end.</summary>
    public CancellationToken Stopping => _web.Lifetime.ApplicationStopping;

    /// <summary>SHA-256 of the certificate, for the client to trust.</summary>
    public string Fingerprint { get; }

    internal Store Store { get; }

    internal MasterData MasterData { get; }

    /// <summary>Starts on the port that was asked for, or on any free one if another program was quicker to take it.</summary>
    public static async Task<GameServer> Start(ServerOptions options)
    {
        var server = new GameServer(options);
        try
        {
            await server._web.StartAsync();
        }
        catch (IOException) when (options.Port != 0)
        {
            await server.DisposeAsync();
            return await Start(options with { Port = 0 });
        }

        var addresses = server._web.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses;
        server.ApiAddress = addresses.Single(address => address.StartsWith("https:")) + "/index.php/";
        server.FileAddress = addresses.Single(address => address.StartsWith("http:")) + "/";
        return server;
    }

    public Task WaitForEnd() => _web.WaitForShutdownAsync();

    public void Stop() => _web.Lifetime.StopApplication();

    /// <summary>Renews the spare copy once the call under way is kept: without the new key in it, a damaged file would cost the account.</summary>
    public void CopyPlayersSoon() => _copying.Change(TimeSpan.Zero, s_timeBetweenCopies);

    /// <summary>The console has ended.</summary>
    public void LeaveConsole() => Leave();

    /// <summary>All sessions run out at once.</summary>
    public void ExpireSessions()
    {
        lock (Store.Turn) Store.ExpireSessions();
    }

    public async ValueTask DisposeAsync()
    {
        await _web.DisposeAsync();
        await _copying.DisposeAsync();
        PlayersFile.RefreshCopy(Store, Options.DataFolder); // one that was due soon may not have begun
        Store.Dispose();
    }

    /// <summary>Other users of this machine can't read the players' keys there.</summary>
    internal static void MakePrivateFolder(string path)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(path);
        else Directory.CreateDirectory(path, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    void Leave()
    {
        if (Interlocked.Decrement(ref _company) == 0) Stop();
    }

    // The answer has no end while the game runs. However the game ends, the system closes the connection.
    async Task Accompany(HttpContext context)
    {
        Interlocked.Increment(ref _company);
        try
        {
            using var end = CancellationTokenSource.CreateLinkedTokenSource(context.RequestAborted, Stopping);
            await context.Response.Body.FlushAsync(end.Token);
            await Task.Delay(Timeout.Infinite, end.Token);
        }
        catch (OperationCanceledException)
        {
        }
        finally
        {
            Leave();
        }
    }

    void AddRoutes()
    {
        var gate = new Gate(this, _web.Logger);
        _web.MapPost("/index.php/{**method}", (HttpContext context, string method) => gate.Answer(context, method));
        _web.MapGet("/company", Accompany);
        _web.MapGet("/master", (string d) => MasterData.AnswersTo(d) ? Results.Bytes(MasterData.Archive) : Results.NotFound());

        _web.MapGet("/files/pages/summons/{group:int}", Summons.ShowChances);
        _web.MapPost("/store/buy/{productCode}", (string productCode, HttpRequest request) => AppStore.Buy(Store, productCode, request));
        _web.MapPost("/store/pending", (HttpRequest request) => AppStore.ListPending(Store, request));
        _web.MapPost("/store/confirm", (HttpRequest request) => AppStore.Confirm(Store, request));

        _web.Use((context, next) =>
        {
            if (!Switches.FilesOverloaded || context.Request.Method != "GET") return next(context);

            context.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
            return Task.CompletedTask;
        });
        Serve("/files/pages", Path.Combine(AppContext.BaseDirectory, "pages"));
        // Not the whole folder: the key of the rules lies there too.
        foreach (var folder in new[] { "assetbundles", "Android", "banners" })
            Serve("/files/" + folder, Path.Combine(Options.ContentFolder, folder));
    }

    void Serve(string path, string folder)
    {
        if (!Directory.Exists(folder)) return;

        _web.UseStaticFiles(new StaticFileOptions
        {
            RequestPath = path,
            FileProvider = new PhysicalFileProvider(Path.GetFullPath(folder)),
            ServeUnknownFileTypes = true, // bundles have no extension
        });
    }
}
