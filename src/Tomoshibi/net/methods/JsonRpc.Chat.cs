/*
 * Wraps the chat and message requests in typed methods that hand a method name, callbacks and a
 * retry type to the shared Send and return the packet it gives back. Where a request has
 * arguments, a lambda writes them into the body under literal keys, so renaming a C# parameter
 * leaves the request as it was. No type argument is passed to Send; the type of onSuccess is what
 * ties a request to its answer class. Reading and writing answer with the same data type, so a
 * caller can redraw from either.
 */
namespace Tomoshibi;

/// <summary>The chat room and the direct messages between players.</summary>
public partial class JsonRpc
{
    public class ChatGetRes : SessionResponse
    {
        public ChatData? chat_data;
    }

    public JsonRpcPacket ChatGet(
        int channel, string? request_time,
        Action<ChatGetRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("chat/get", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("channel", channel);
            body.WriteString("request_time", request_time);
        });

    public class ChatWriteRes : SessionResponse
    {
        public ChatData? chat_data;
    }

    /// <summary>
    /// Text goes out as given; nothing is checked or trimmed here, so an empty text is the caller's
    /// to stop.
    /// </summary>
    public JsonRpcPacket ChatWrite(
        int channel, int type, string? text, string? request_time,
        Action<ChatWriteRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("chat/write", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("channel", channel);
            body.WriteNumber("type", type);
            body.WriteString("text", text);
            body.WriteString("request_time", request_time);
        });

    public class MessageListRes : SessionResponse
    {
        /// <summary>
        /// One Message object, not an array, in spite of the field's name.
        /// </summary>
        public Message? message_list;
    }

    public JsonRpcPacket MessageList(
        Action<MessageListRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("message/list", onSuccess, onError, retry_type);

    public class MessageGetRes : SessionResponse
    {
        public MessageData? message_data;
    }

    /// <summary>
    /// The other player's id is an int here, while the friend requests take a long; a caller
    /// holding a long must narrow it first, which works only up to 2,147,483,647.
    /// </summary>
    public JsonRpcPacket MessageGet(
        int target_user_id, string? request_time,
        Action<MessageGetRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("message/get", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("target_user_id", target_user_id);
            body.WriteString("request_time", request_time);
        });

    public class MessageWriteRes : SessionResponse
    {
        public MessageData? message_data;
    }

    public JsonRpcPacket MessageWrite(
        int target_user_id, int type, string? text, string? request_time,
        Action<MessageWriteRes>? onSuccess, OnErrorCallback? onError, JsonRpcPacket.RetryType retry_type) =>
        Send("message/write", onSuccess, onError, retry_type, body =>
        {
            body.WriteNumber("target_user_id", target_user_id);
            body.WriteNumber("type", type);
            body.WriteString("text", text);
            body.WriteString("request_time", request_time);
        });
}
