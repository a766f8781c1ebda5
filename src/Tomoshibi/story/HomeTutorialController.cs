namespace Tomoshibi;

/// <summary>Leads a new player through the home screen, the first summons and the first quests.</summary>
public class HomeTutorialController : Component
{
    static HomeTutorialController? s_instance;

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

    /// <summary>Stops the script where it is.</summary>
    public void StopUpdate() => StopAllRoutines();

    protected override void OnCreated()
    {
        s_instance = this;
        Node.Persistent = true;
    }
}
