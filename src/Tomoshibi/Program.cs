/*
 * Reads the command line, starts the local server and the game's runtime, and runs the window with
 * the script taken from the arguments. When the window's run ends, the runtime stops first and the
 * server after it. With --help it prints the options and leaves before any of this begins.
 */
using System.Text;
using Tomoshibi;
using Tomoshibi.util.LocalNotification;

// Windows would write question marks for what is Japanese in the log.
Console.OutputEncoding = Encoding.UTF8;

if (args.Contains("--help"))
{
    Console.WriteLine(
        $"""
        --data FOLDER                         keeps account, settings and cache there: for a second client on this machine
        --players FOLDER                      plays with the players who are kept there: games on the same folder share a server.
                                              Without it, all games of a user do
        --hidden                              plays out of sight
        --log-calls                           writes every call to the server, and its answer, to the log
        {WindowScript.Help}
        """);
    return;
}

// The folders have to be set before the server begins and anything below reads from them.
if (FolderAfter("--data") is { } data) (Files.Persistent, Files.Cache) = (Path.Combine(data, "data"), Path.Combine(data, "cache"));
if (FolderAfter("--players") is { } players) LocalServer.Players = players;

NativeHeap.ReturnFreedMemory();
JsonRpc.LogsCalls = args.Contains("--log-calls");
var script = WindowScript.FromArguments(args);
// It needs the longest, so it starts while the window opens.
LocalServer.Begin();
using var window = GameWindow.Open("灯火の旅団", isHidden: args.Contains("--hidden"));
window.SetIcon(Path.Combine(Files.Shipped, "WindowIcon.png"));
Runtime.Start(new RuntimeOptions { Graphics = window.Graphics, Sound = SdlAudioOutput.Open() });
PictureQuality.Reset();
GameParts.Register();
LocalNotificationBanner.Start();
Scenes.Load(WarmupController.SceneName);
window.Run(script);
Runtime.Stop();
LocalServer.End();

// Null if the flag is absent or is the last argument; the folder then keeps its default.
string? FolderAfter(string flag) => Array.IndexOf(args, flag) is >= 0 and var place ? args.ElementAtOrDefault(place + 1) : null;
