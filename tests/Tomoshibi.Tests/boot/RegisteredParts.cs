using System.Runtime.CompilerServices;

namespace Tomoshibi.Tests;

/// <summary>The game's parts are known before the first test, as in the game: no test needs another one to have run before it.</summary>
static class RegisteredParts
{
    [ModuleInitializer]
    public static void Register() => GameParts.Register();
}
