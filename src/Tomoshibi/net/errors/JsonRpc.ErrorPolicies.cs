namespace Tomoshibi;

/// <summary>The handlers of the server's error numbers 1 to 9: the client's own, and those that a scene puts over them.</summary>
public partial class JsonRpc
{
    public JsonRpcErrorPolicyHandler? DefInvaliteParamater;
    public JsonRpcErrorPolicyHandler? DefDatabaseError;
    public JsonRpcErrorPolicyHandler? DefInvaliteUser;
    public JsonRpcErrorPolicyHandler? DefMCryptError;
    public JsonRpcErrorPolicyHandler? DefLastActivityError;
    public JsonRpcErrorPolicyHandler? DefSessionTimeout;
    public JsonRpcErrorPolicyHandler? DefMaintenance;
    public JsonRpcErrorPolicyHandler? DefDuplicateLogin;
    public JsonRpcErrorPolicyHandler? DefMaintenanceLoginError;

    public JsonRpcErrorPolicyHandler? InvaliteParamater { get; set; }
    public JsonRpcErrorPolicyHandler? DatabaseError { get; set; }
    public JsonRpcErrorPolicyHandler? InvaliteUser { get; set; }
    public JsonRpcErrorPolicyHandler? MCryptError { get; set; }
    public JsonRpcErrorPolicyHandler? LastActivityError { get; set; }
    public JsonRpcErrorPolicyHandler? SessionTimeout { get; set; }
    public JsonRpcErrorPolicyHandler? Maintenance { get; set; }
    public JsonRpcErrorPolicyHandler? DuplicateLogin { get; set; }
    public JsonRpcErrorPolicyHandler? MaintenanceLoginError { get; set; }

    /// <summary>The nine defaults, then the nine overrides, in the order of the numbers. Empty slots are null.</summary>
    public JsonRpcErrorPolicyHandler?[] AllHandler() =>
    [
        DefInvaliteParamater.OrNull(), DefDatabaseError.OrNull(), DefInvaliteUser.OrNull(),
        DefMCryptError.OrNull(), DefLastActivityError.OrNull(), DefSessionTimeout.OrNull(),
        DefMaintenance.OrNull(), DefDuplicateLogin.OrNull(), DefMaintenanceLoginError.OrNull(),
        InvaliteParamater.OrNull(), DatabaseError.OrNull(), InvaliteUser.OrNull(),
        MCryptError.OrNull(), LastActivityError.OrNull(), SessionTimeout.OrNull(),
        Maintenance.OrNull(), DuplicateLogin.OrNull(), MaintenanceLoginError.OrNull(),
    ];

    // An override whose scene has gone counts as empty, so the client's own handler takes over again.
    JsonRpcErrorPolicyHandler? HandlerOf(string errorNumber)
    {
        if (!int.TryParse(errorNumber, out var number) || number is < 1 or > 9) return null;

        var handlers = AllHandler();
        return handlers[number - 1 + 9] ?? handlers[number - 1];
    }
}
