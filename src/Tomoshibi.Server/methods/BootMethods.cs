/*
 * Tells a starting client whether there is maintenance, which client versions are wanted and which
 * addresses to use, and then hands out the master data. Check reads the server's switches and
 * addresses, and gives the same addresses as current and as next. LocateMasterData names the place
 * and the key of the tables, and SendMasterData returns the tables themselves.
 */
namespace Tomoshibi.Server;

/// <summary>What a client asks before anything else.</summary>
static class BootMethods
{
    [Method("boot/check")]
    static Response Check(Call call)
    {
        var server = call.Server;
        // Page names are appended without a separator, so this address has to end in a slash.
        var files = server.ContentAddress;
        return new JsonRpc.BootCheckRes
        {
            maintenance = server.Switches.MaintenanceNotice,
            maintenance_message = "ただいまメンテナンス中です。\n灯りが戻るまで、しばらくお待ちください。",
            maintenance_url = files + "pages/news.html",
            require_client_version = server.Switches.ClientVersions,
            require_client_android_version = server.Switches.ClientVersions,
            require_client_ios_version = server.Switches.ClientVersions,
            android_download_url = files + "pages/update.html",
            ios_download_url = files + "pages/update.html",
            current_api_server = server.ApiAddress,
            current_assets_url = files,
            current_scenarioassets_url = files,
            next_api_server = server.ApiAddress,
            next_assets_url = files,
            next_scenarioassets_url = files,
            jobs_flag = "0",
            maintenance_id = 1, // 0 would mean "now" to the client
            continue_id = 1, // a new one voids every unfinished battle
            cache_purge_id = 1,
        };
    }

    /// <summary>
    /// The key is bytes and travels as Base64 text. FileAddress, too, has to end in a slash, since
    /// "master" is appended directly.
    /// </summary>
    [Method("master/startup")]
    static Response LocateMasterData(Call call) => new JsonRpc.MasterStartupRes
    {
        data_dl_url = call.Server.FileAddress + "master",
        data_dl_key = Convert.ToBase64String(call.Server.MasterData.Key),
    };

    [Method("master/download")]
    static Response SendMasterData(Call call) => call.Server.MasterData.ReadTables();
}
