/*
 * Open creates the strip on first use, keeps it as the one instance across scenes and queues the
 * text. A single routine takes texts from the queue, waits until no ceremony is on, slides the
 * strip in and out, and hides the node once the queue is empty. The status tells whether that
 * routine is under way, so a message that comes meanwhile only joins the queue.
 */
namespace Tomoshibi;

/// <summary>Shows short confirmations one after another in a strip that slides in and blocks nothing.</summary>
public sealed class NotificationMessage : Component
{
    public enum Status
    {
        Default = 0,
        Progress = 1,
    }

    const string PrefabName = "PrefabNotificationMessage";

    static NotificationMessage? _Instance;

    public float _MoveSec = 0.2f;
    public float _ViewSec = 2;
    public Text? _Message;
    public TweenPosition? _TweenPosition;

    readonly Queue<string> _MessageQueue = new();
    Status _NotificationStatus;
    Wait _MoveWait = Wait.Seconds(0);
    Wait _ViewWait = Wait.Seconds(0);

    public static void Open(string message)
    {
        if (!_Instance.Alive())
        {
            _Instance = PrefabController.OpenResoucesPrefab(PrefabName, PrefabController.DirType.Common, true)?.Get<NotificationMessage>();
            if (_Instance is null) return;

            _Instance.Node.Persistent = true;
            // Must come before AddMessage, since it empties the queue.
            _Instance.Init();
        }

        _Instance.AddMessage(message);
    }

    /// <summary>What is still to be said was meant for the player of the last session.</summary>
    public static void Forget() => _Instance.OrNull()?.DiactiveMessage();

    public void Init()
    {
        _MessageQueue.Clear();
        _NotificationStatus = Status.Default;
        (_MoveWait, _ViewWait) = (Wait.Seconds(_MoveSec), Wait.Seconds(_ViewSec));
        // The slide lasts as long as _MoveWait, so the routine goes on only when the strip is out
        // again.
        if (_TweenPosition.Alive()) _TweenPosition.Duration = _MoveSec;
    }

    public void AddMessage(string message)
    {
        _MessageQueue.Enqueue(message);
        ViewMessage();
    }

    public void ViewMessage()
    {
        // The running routine will reach the new message in its own loop; a second one would move
        // the same strip.
        if (_NotificationStatus != Status.Default) return;

        _NotificationStatus = Status.Progress;
        Node.Active = true;
        StartRoutine(MessageController());
    }

    public void DiactiveMessage()
    {
        _MessageQueue.Clear();
        // Without this the next message would be queued but no routine started for it.
        _NotificationStatus = Status.Default;
        Node.Active = false;
    }

    IEnumerator MessageController()
    {
        while (_MessageQueue.TryDequeue(out var message))
        {
            if (_Message.Alive()) _Message.Value = message;
            // A frame later, as callers often open or close a dialog right after the message, and the edge depends on that.
            yield return null;
            yield return Ceremony.WaitForEnd();
            // Chosen after the waiting, because dialogs may have opened or closed in the meantime.
            ChooseEdge();
            _TweenPosition.OrNull()?.PlayForward();
            // Counts from the start of the slide in: with 2 and 0.2 seconds the strip rests for
            // about 1.8.
            yield return _ViewWait;
            _TweenPosition.OrNull()?.PlayBackward();
            yield return _MoveWait;
        }

        DiactiveMessage();
    }

    /// <summary>Comes from above, but over a dialog, whose title is there, from below.</summary>
    void ChooseEdge()
    {
        if (!_TweenPosition.Alive()) return;

        var isOverDialog = Node.FindComponents<PaperFade>().Exists(static dialog => dialog.IsOpen);
        // The sign points into the screen: at the top the strip moves from y 60 to -5, at the
        // bottom from -60 to 5. A dialog that is already closing does not count.
        var (edge, inwards) = isOverDialog ? (Point.Bottom, 1) : (Point.Top, -1);
        _TweenPosition.At(edge);
        (_TweenPosition.From, _TweenPosition.To) = (new(0, -60 * inwards, 0), new(0, 5 * inwards, 0));
        // Puts the strip outside the chosen edge before it slides in.
        _TweenPosition.JumpToStart();
    }

    [Template("Prefabs/Common/" + PrefabName)]
    static Node Build()
    {
        var text = Theme.Caption("", Theme.NormalText).Filling(60, 0, 60, 0);
        var strip = Theme.Frame("Caption").Sized(760, 54).At(Point.Top, 0, 60).With(text);
        strip.RaycastTarget = false;
        var slide = strip.Node.Add(new TweenPosition());
        return new UINode(PrefabName)
        {
            Components =
            {
                new Canvas { SortingOrder = DialogTemplate.NoticeOrder + 10 },
                new NotificationMessage { _Message = text, _TweenPosition = slide },
            },
            Children = { strip },
        };
    }
}
