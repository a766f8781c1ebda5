namespace Tomoshibi;

/// <summary>Placed in a scene: its handlers win over the client's own while that scene's object lives.</summary>
public class JsonRpcErrorPolicy : Component
{
    public JsonRpcErrorPolicyHandler? InvaliteParamater;
    public JsonRpcErrorPolicyHandler? DatabaseError;
    public JsonRpcErrorPolicyHandler? InvaliteUser;
    public JsonRpcErrorPolicyHandler? MCryptError;
    public JsonRpcErrorPolicyHandler? LastActivityError;
    public JsonRpcErrorPolicyHandler? SessionTimeout;
    public JsonRpcErrorPolicyHandler? Maintenance;
    public JsonRpcErrorPolicyHandler? DuplicateLogin;
    public JsonRpcErrorPolicyHandler? MaintenanceLoginError;

    /// <summary>The policy of all scenes after the splash: maintenance ends the session there, while the splash shows it itself.</summary>
    public static Node CreateNode()
    {
        var disconnection = new ForceDisconnection();
        return new Node(nameof(JsonRpcErrorPolicy))
        {
            Components = { new JsonRpcErrorPolicy { Maintenance = disconnection } },
            Children = { new Node(nameof(ForceDisconnection)) { Components = { disconnection } } },
        };
    }

    protected override void OnCreated()
    {
        if (JsonRpc.instance is not { } client) return;

        client.InvaliteParamater = Own(InvaliteParamater);
        client.DatabaseError = Own(DatabaseError);
        client.InvaliteUser = Own(InvaliteUser);
        client.MCryptError = Own(MCryptError);
        client.LastActivityError = Own(LastActivityError);
        client.SessionTimeout = Own(SessionTimeout);
        client.Maintenance = Own(Maintenance);
        client.DuplicateLogin = Own(DuplicateLogin);
        client.MaintenanceLoginError = Own(MaintenanceLoginError);
    }

    // A handler elsewhere in the scene would not leave together with this policy.
    JsonRpcErrorPolicyHandler? Own(JsonRpcErrorPolicyHandler? handler)
    {
        if (handler.Alive() && handler.Node.Parent != Node) Log.Error("Invalid Child Object");
        return handler;
    }
}
