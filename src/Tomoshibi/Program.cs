using Tomoshibi;
using Tomoshibi.util.LocalNotification;

if (args.Contains("--help"))
{
    Console.WriteLine(WindowScript.Help);
    return;
}

using var window = new GameWindow("灯火の旅団");
Runtime.Start(new RuntimeOptions { Graphics = window.Graphics, Sound = SdlAudioOutput.Open() });
GameParts.Register();
LocalNotificationBanner.Start();
Scenes.Load(LanternNight.Name);
window.Run(WindowScript.FromArguments(args));
Runtime.Stop();
