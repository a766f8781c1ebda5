namespace Tomoshibi;

/// <summary>The stage that the player has chosen to play.</summary>
public sealed class SelectStageElement
{
    public UserStage UserStage { get; private set; } = new();

    /// <summary>0 normal, 1 hard, 2 very hard, 3 ultra hard; -1 while nothing is chosen.</summary>
    public int Difficulty { get; set; } = -1;

    public void SelectItem(UserStage stage, int difficulty) => (UserStage, Difficulty) = (stage, difficulty);

    public int id => UserStage.id;
    public int mst_id => UserStage.mst_id;

    public int cost => Difficulty switch
    {
        0 => UserStage.normal_cost,
        1 => UserStage.hard_cost,
        2 => UserStage.veryhard_cost,
        _ => 0,
    };

    public int status => Difficulty switch
    {
        0 => UserStage.normal_status,
        1 => UserStage.hard_status,
        2 => UserStage.veryhard_status,
        _ => 0,
    };
}
