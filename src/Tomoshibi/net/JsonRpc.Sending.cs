namespace Tomoshibi;

/// <summary>The send queue: one request at a time, in order, each until it succeeded, was reported or was given up.</summary>
public partial class JsonRpc
{
    /// <summary>The longest wait between two attempts, in seconds.</summary>
    const int RETRY_INTERVAL = 15;

    /// <summary>How often a request is sent again before the player is asked.</summary>
    const int AUTO_RETRY = 2;

    readonly LinkedList<JsonRpcPacket> m_Messages = new();

    // Failed requests that wait for the player's answer, or for the end of the session.
    readonly List<JsonRpcPacket> m_Taken = [];

    // The one on its way.
    JsonRpcPacket? m_Sending;

    int m_Messageing;
    int error_interval = 1;

    public void MessageQueueing(JsonRpcPacket packet)
    {
        packet.isDone = false;
        m_Messages.AddLast(packet);
        if (m_Messageing < 1) StartRoutine(SendMessages());
    }

    /// <summary>Drops all waiting requests without calling back. The one on its way is not affected.</summary>
    public void ClearMessageQueueing()
    {
        // The input stays locked until each of them is done, also in the next scene.
        foreach (var packet in m_Messages.Concat(m_Taken)) packet.isDone = packet.isDropped = true;
        m_Messages.Clear();
        m_Taken.Clear();
    }

    /// <summary>Drops the one on its way as well: an answer to the last session would be told to the next one, which may be another player's.</summary>
    public void ForgetSession()
    {
        ClearMessageQueueing();
        if (m_Sending is { } packet) packet.isDone = packet.isDropped = true;
    }

    /// <summary>Ends the session: back to the start-up screens, with nothing left to send.</summary>
    public void BackToTitle()
    {
        ErrorBackToTitleManager.Instance.ErrorBackToTitle();
        ClearMessageQueueing();
    }

    protected override void OnAppPaused(bool paused)
    {
        if (!paused) error_interval = 1;
    }

    IEnumerator SendMessages()
    {
        using var awake = new SleepLock();
        m_Messageing++;
        try
        {
            while (m_Messages.First?.Value is { } packet)
            {
                m_Messages.RemoveFirst();
                m_Sending = packet;
                yield return SendMessage(packet);
                m_Sending = null;
            }
        }
        finally
        {
            m_Messageing--;
        }
    }

    IEnumerator SendMessage(JsonRpcPacket packet)
    {
        error_interval = 1;
        packet.retriesLeft = AUTO_RETRY;
        var isToRepeat = new Value<bool>(true);
        while (isToRepeat.val && !packet.isDone)
        {
            isToRepeat.val = false;
            yield return Attempt(packet, isToRepeat);
        }
    }

    IEnumerator Attempt(JsonRpcPacket packet, Value<bool> isToRepeat)
    {
        SetDefaultHeader(packet);
        using var www = packet.CreateWWW(AuthID, SaltKey, LoggedInAt, LastActivity + 1);
        LogRequest(packet);
        var start = Time.RealNow;
        var answer = www.Send();
        // Never call back before the caller has its packet in hand, however fast the server is.
        yield return null;
        yield return Wait.Until(() => answer.IsCompleted || packet.isDropped);
        if (packet.isDropped) yield break;

        LogHeaders(www);
        yield return IsSuccess(www) ? Receive(packet, www, Time.RealNow - start) : Fail(packet, www, isToRepeat);
    }

    IEnumerator Fail(JsonRpcPacket packet, WebRequest www, Value<bool> isToRepeat)
    {
        var errorNumber = ErrorNumberOf(www);
        if (HandlerOf(errorNumber) is { } handler)
        {
            // Read before Handle: the splash screen may reset the handler meanwhile.
            var goesOn = handler.errorFallThrough;
            yield return Handle(packet, handler, int.Parse(errorNumber));
            if (!goesOn) yield break;
        }

        // Maintenance takes hours: trying again is no use, whatever the status.
        if (www.Failed || errorNumber != "7" && IsOverloaded(www))
        {
            yield return WaitForRetry(www, packet);
            if (packet.retryType != JsonRpcPacket.RetryType.Through && !packet.isDropped) yield return DecideToRepeat(packet, isToRepeat);
            if (isToRepeat.val || packet.isDone) yield break;
        }

        Report(packet, www, errorNumber);
    }

    IEnumerator DecideToRepeat(JsonRpcPacket packet, Value<bool> isToRepeat)
    {
        isToRepeat.val = --packet.retriesLeft >= 0;
        if (isToRepeat.val) yield break;

        packet.retriesLeft = AUTO_RETRY;
        yield return AskToRetry(packet, yes => isToRepeat.val = yes);
        if (isToRepeat.val || packet.isDone || packet.retryType != JsonRpcPacket.RetryType.TitleBack) yield break;

        m_Taken.Add(packet);
        BackToTitle();
    }

    IEnumerator Receive(JsonRpcPacket packet, WebRequest www, double seconds)
    {
        UpdateCookieStore(www);
        var body = BodyOf(packet, www);
        LogAnswer(packet, body, seconds);

        var counter = LastActivity;
        packet.error = null;
        packet.lastActivity = counter;
        yield return Guarded(() => packet.OnSuccess(www, body));

        if (packet.lastActivity != counter) LastActivity = packet.lastActivity;
        if (packet.error is not null)
        {
            Log.Error($"NetException(3): {packet.error}");
            Tell(packet, "NetException(3)");
        }
        packet.isDone = true;
    }

    IEnumerator Handle(JsonRpcPacket packet, JsonRpcErrorPolicyHandler handler, int errorNumber)
    {
        if (handler.autoRecovery && !packet.isControlPacket) m_Messages.AddFirst(packet);
        else if (!handler.errorFallThrough) m_Taken.Add(packet);

        if (handler.ProtocolInjection() is { } injected) m_Messages.AddFirst(injected);
        yield return Guarded(() => handler.Execute(errorNumber));
    }

    void Report(JsonRpcPacket packet, WebRequest www, string errorNumber)
    {
        if (outputJson) Log.Asked($"NetError: STATUS{www.Status};{errorNumber};{www.Address};{www.Error}");

        Tell(packet, errorNumber != "" ? $"CODE:{errorNumber}" : $"STATUS:{www.Status}");
        packet.isDone = true;
    }

    IEnumerator WaitForRetry(WebRequest www, JsonRpcPacket? packet = null)
    {
        var end = Time.RealNow + error_interval;
        yield return Wait.Until(() => Time.RealNow >= end || packet is { isDropped: true });
        Log.Info($"Retry: {www.Address}");
        error_interval = Math.Min(error_interval + 1, RETRY_INTERVAL);
    }

    // Without an answer when the session ends first: the packet is done then.
    IEnumerator AskToRetry(JsonRpcPacket packet, Action<bool> onAnswer)
    {
        m_Taken.Add(packet);
        // The screen that waits for the request has locked the input; the question needs it.
        EventSystemController.Unlock(EventSystemController.ControlLevel.Network);
        var question = StartRoutine(ErrorDialog.Ask("確認", "通信に失敗しました。再度通信を試みますか？", onAnswer));
        yield return Wait.Until(() => question.IsDone || packet.isDone);
        question.Stop();
        EventSystemController.ReleaseControlLevel(EventSystemController.ControlLevel.Network);
        m_Taken.Remove(packet);
    }

    // An exception in a callback or an error handler is logged and ends this routine only; the queue waits for it and goes on.
    Routine Guarded(Func<IEnumerator?> begin)
    {
        return StartRoutine(Run());

        IEnumerator Run()
        {
            if (begin() is { } steps) yield return steps;
        }
    }

    static void Tell(JsonRpcPacket packet, string error)
    {
        try
        {
            packet.OnError(error);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
