using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Text;

namespace Tomoshibi.Server;

/// <summary>
/// Where a server listens. The same folder leads to the same ports whenever they are free: games that play while their
/// server falls find the next one under the address that they know.
/// </summary>
static class Ports
{
    // Below those that the system hands out.
    const int First = 20_000;
    const int Pairs = 6_000;

    /// <summary>The first of two free ports in a row.</summary>
    public static int For(string folder)
    {
        var hash = SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFullPath(folder)));
        for (var pair = BitConverter.ToUInt16(hash) % Pairs; ; pair = (pair + 1) % Pairs)
        {
            var port = First + pair * 2;
            if (IsFree(port) && IsFree(port + 1)) return port;
        }
    }

    static bool IsFree(int port)
    {
        try
        {
            using var listener = new TcpListener(IPAddress.Loopback, port);
            listener.Start();
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }
}
