namespace Tomoshibi;

/// <summary>Leads a new player through the home screen, the first summons and the first quests.</summary>
public class HomeTutorialController : Component
{
    static HomeTutorialController? s_instance;
    static Action? s_endAction;
    static bool s_finished;

    /// <summary>The tutorial under way, or null.</summary>
    public static HomeTutorialController? Instance => s_instance.OrNull();

    /// <summary>The step of the script that is running.</summary>
    public int TutorialProgress { get; set; }

    // Answers that steps of the script wait for. Whoever gets the answer raises the flag, the waiting step clears it.
    public bool PostFinished_UserName { get; set; }
    public bool PostFinished_TeamEntry { get; set; }
    public bool PostFinished_QuestFinish { get; set; }
    public bool PostFinished_GachaReDraw { get; set; }
    public bool PostFinished_GachaConfirm { get; set; }
    public bool PostFinished_MissionList { get; set; }
    public bool PostFinished_MissionReceive { get; set; }
    public bool PostFinished_SectionList { get; set; }
    public bool PostFinished_WorldList { get; set; }

    /// <summary>Another player may have logged in: the tutorial can run again.</summary>
    public static void InitUser() => s_finished = false;

    /// <summary>Sets what happens when the script has ended. Once the tutorial is over, nothing does.</summary>
    public static void AddEndAction(Action action)
    {
        if (!s_finished) s_endAction = action;
    }

    /// <summary>Stops the script where it is.</summary>
    public void StopUpdate() => StopAllRoutines();

    /// <summary>Ends the tutorial for this session: the next login takes it up at the step that the server knows.</summary>
    public void OnNetworkError()
    {
        EventSystemController.Unlock(EventSystemController.ControlLevel.Default);
        MenuGameData.Instance?.Node.Destroy();
        Node.Destroy();
    }

    protected override void OnCreated()
    {
        s_instance = this;
        s_finished = false;
        Node.Persistent = true;
    }

    protected override void OnDestroyed()
    {
        s_endAction = null;
        s_finished = true;
    }
}
