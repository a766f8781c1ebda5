using Tomoshibi;
using Tomoshibi.util.LocalNotification;

if (args.Contains("--help"))
{
    Console.WriteLine(
        $"""
        --data FOLDER                         keeps account, settings and cache there: for a second client on this machine
        --hidden                              plays out of sight
        --log-calls                           writes every call to the server, and its answer, to the log
        {WindowScript.Help}
        """);
    return;
}

if (Array.IndexOf(args, "--data") is >= 0 and var place && place + 1 < args.Length)
    (Files.Persistent, Files.Cache) = (Path.Combine(args[place + 1], "data"), Path.Combine(args[place + 1], "cache"));

JsonRpc.LogsCalls = args.Contains("--log-calls");
var script = WindowScript.FromArguments(args);
using var window = new GameWindow("灯火の旅団", isHidden: args.Contains("--hidden"));
Runtime.Start(new RuntimeOptions { Graphics = window.Graphics, Sound = SdlAudioOutput.Open() });
GameParts.Register();
LocalNotificationBanner.Start();
LocalServer.Begin();
Scenes.Load(WarmupController.SceneName);
window.Run(script);
Runtime.Stop();
LocalServer.End();
