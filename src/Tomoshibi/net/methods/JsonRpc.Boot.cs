namespace Tomoshibi;

/// <summary>The first call of all: which clients the server takes, whether it is up, and where everything lies.</summary>
public partial class JsonRpc
{
    public class BootCheckRes : Response
    {
        public bool maintenance;
        public string? maintenance_message;
        public string? maintenance_url;
        // The oldest and the newest client that may play, joined by two dots.
        public string? require_client_version;
        public string? require_client_android_version;
        public string? require_client_ios_version;
        public string? ios_download_url;
        public string? android_download_url;
        public string? current_api_server;
        public string? current_assets_url;
        public string? current_scenarioassets_url;
        // The next server, for clients newer than require_client_version.
        public string? next_api_server;
        public string? next_assets_url;
        public string? next_scenarioassets_url;
        public string? jobs_flag;
        // Each switch turns a feature off when it is not 0.
        public int customer_review_ios;
        public int customer_review_android;
        public int customer_reward_ios;
        public int customer_reward_android;
        public int friend_invite_ios;
        public int friend_invite_android;
        public int serial_ios;
        public int serial_android;
        public int platform_sns_ios;
        public int platform_sns_android;
        public int tutorial_shortcut_ios;
        public int tutorial_shortcut_android;
        public int maintenance_id;
        public int continue_id;
        public int cache_purge_id;
    }

    public JsonRpcPacket BootCheck(
        string aid, Action<BootCheckRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("boot/check", auth: false, onSuccess, onError, retry_type, body => body.WriteString("aid", aid));
}
