using Tomoshibi.Server;

if (args is not [var dataFolder, var contentFolder, .. var rest] || rest.Length > 1)
{
    Console.Error.WriteLine("Usage: Tomoshibi.Server DATA_FOLDER CONTENT_FOLDER [PORT]");
    return 2;
}

// The standard output is for whoever started the server.
Tomoshibi.Engine.Log.Minimum = Tomoshibi.Engine.LogLevel.Error;
await using var server = await GameServer.Start(new ServerOptions
{
    DataFolder = dataFolder,
    ContentFolder = contentFolder,
    Port = rest is [var port] ? int.Parse(port) : 0,
});

// Whoever started the server reads from this line where it is and which certificate to trust.
Console.WriteLine($"{server.ApiAddress} {server.Fingerprint}");
_ = Task.Run(() => ConsoleCommands.Run(server));
await server.WaitForEnd();
return 0;
