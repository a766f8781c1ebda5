/*
 * Reads and writes the chat room, addressed by channel, and the direct messages, addressed by
 * target_user_id. Each side has a get and a write call whose answers hold the same record type, so
 * a screen can show both through one path. MessageList stands apart: it takes no parameters and
 * answers with a record of its own. The calls need an open session, because auth is set and BodyOf
 * then decrypts the answer with the session's key.
 */
namespace Tomoshibi;

/// <summary>The chat room and the direct messages between players.</summary>
public partial class JsonRpc
{
    public delegate void OnChatGet(ChatGetRes response);

    public class ChatGetRes : SessionResponse
    {
        /// <summary>
        /// Null is possible, so a handler has to check before it reads the messages.
        /// </summary>
        public ChatData? chat_data;
    }

    public class ChatGetPacket(string url, bool auth, bool https, OnChatGet? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ChatGetRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Asks for one channel. The request_time may be null, but its key is written all the same,
    /// unlike the optional arrays in ArenaFinish, which are left out.
    /// </summary>
    public JsonRpcPacket ChatGet(
        int channel, string? request_time, OnChatGet? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ChatGetPacket(DomainName + "chat/get", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("channel", channel);
            body.WriteString("request_time", request_time);
        });

    public delegate void OnChatWrite(ChatWriteRes response);

    /// <summary>
    /// Holds the same ChatData as ChatGetRes, so the caller can refresh the room from this answer
    /// without another ChatGet.
    /// </summary>
    public class ChatWriteRes : SessionResponse
    {
        public ChatData? chat_data;
    }

    public class ChatWritePacket(string url, bool auth, bool https, OnChatWrite? onSuccess, OnErrorCallback? onError)
        : MethodPacket<ChatWriteRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Nothing is checked here: type goes out as a bare number and text may be null or empty, so
    /// any limits on a message are for the caller to apply first.
    /// </summary>
    public JsonRpcPacket ChatWrite(
        int channel, int type, string? text, string? request_time,
        OnChatWrite? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new ChatWritePacket(DomainName + "chat/write", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("channel", channel);
            body.WriteNumber("type", type);
            body.WriteString("text", text);
            // Sent with a new message too, just as ChatGet sends it, since this answer also brings
            // chat data back.
            body.WriteString("request_time", request_time);
        });

    public delegate void OnMessageList(MessageListRes response);

    public class MessageListRes : SessionResponse
    {
        /// <summary>
        /// One Message record and not an array, whatever the field's name suggests.
        /// </summary>
        public Message? message_list;
    }

    public class MessageListPacket(string url, bool auth, bool https, OnMessageList? onSuccess, OnErrorCallback? onError)
        : MethodPacket<MessageListRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Sends no target and no time, so it can't be narrowed down to one player.
    /// </summary>
    public JsonRpcPacket MessageList(OnMessageList? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new MessageListPacket(DomainName + "message/list", true, false, onSuccess, onError), retry_type);

    public delegate void OnMessageGet(MessageGetRes response);

    public class MessageGetRes : SessionResponse
    {
        /// <summary>
        /// The same type as in MessageWriteRes, as with ChatData in the room's two answers.
        /// </summary>
        public MessageData? message_data;
    }

    public class MessageGetPacket(string url, bool auth, bool https, OnMessageGet? onSuccess, OnErrorCallback? onError)
        : MethodPacket<MessageGetRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// The counterpart of ChatGet for two players: target_user_id takes the place of the channel,
    /// and request_time is again written even when null.
    /// </summary>
    public JsonRpcPacket MessageGet(
        int target_user_id, string? request_time, OnMessageGet? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new MessageGetPacket(DomainName + "message/get", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("target_user_id", target_user_id);
            body.WriteString("request_time", request_time);
        });

    public delegate void OnMessageWrite(MessageWriteRes response);

    public class MessageWriteRes : SessionResponse
    {
        public MessageData? message_data;
    }

    /// <summary>
    /// Passes a null onSuccess quietly, so a message can be sent without handling the answer;
    /// failures go to onError on their own path.
    /// </summary>
    public class MessageWritePacket(string url, bool auth, bool https, OnMessageWrite? onSuccess, OnErrorCallback? onError)
        : MethodPacket<MessageWriteRes>(url, auth, https, response => onSuccess?.Invoke(response), onError);

    /// <summary>
    /// Differs from ChatWrite only in the address and the path. A field added to one of them is not
    /// added to the other, as each writes its own body.
    /// </summary>
    public JsonRpcPacket MessageWrite(
        int target_user_id, int type, string? text, string? request_time,
        OnMessageWrite? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send(new MessageWritePacket(DomainName + "message/write", true, false, onSuccess, onError), retry_type, body =>
        {
            body.WriteNumber("target_user_id", target_user_id);
            body.WriteNumber("type", type);
            body.WriteString("text", text);
            body.WriteString("request_time", request_time);
        });
}
