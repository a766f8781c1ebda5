namespace Tomoshibi.Server;

/// <summary>Turns the <see cref="Switches"/> from the console.</summary>
static class ConsoleCommands
{
    const string Help = "maintenance on|off, notice on|off, versions MIN..MAX, files on|off, goods on|off, drop, expire, quit";

    /// <summary>Reads commands until the input ends, which it does with the program that started the server.</summary>
    public static void Run(GameServer server)
    {
        while (Console.ReadLine() is { } line)
        {
            switch (line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                case ["maintenance", var state]: server.Switches.Maintenance = state == "on"; break;
                case ["notice", var state]: server.Switches.MaintenanceNotice = state == "on"; break;
                case ["versions", var versions]: server.Switches.ClientVersions = versions; break;
                case ["files", var state]: server.Switches.FilesOverloaded = state == "off"; break;
                case ["goods", var state]: server.Switches.DebugGoods = state == "on"; break;
                case ["drop"]: server.Switches.DropNextAnswer(); break;
                case ["expire"]: server.ExpireSessions(); break;
                case ["quit"]: server.Stop(); return;
                default: Console.WriteLine(Help); continue;
            }
            Console.WriteLine("ok");
        }
        server.LeaveConsole();
    }
}
