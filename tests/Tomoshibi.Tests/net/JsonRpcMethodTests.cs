/*
 * Checks that a method of JsonRpc builds its packet's url, json and retry type at once, with a
 * placeholder where the activity counter goes when the request is sent.
 */
namespace Tomoshibi.Tests;

public class JsonRpcMethodTests
{
    [Fact]
    public void AMethodWritesItsValuesAndThePlaceOfTheActivityCounter()
    {
        var client = new JsonRpc { DomainName = "https://localhost/index.php/" };

        var packet = client.Periodic_connect(PeriodicConnectType.News, null, null, JsonRpcPacket.RetryType.Through);

        Assert.Equal("https://localhost/index.php/periodic_connect", packet.url);
        Assert.Equal("""{"type":2,"last_activity":"placeholder"}""", packet.json);
        Assert.Equal(JsonRpcPacket.RetryType.Through, packet.retryType);
    }
}
