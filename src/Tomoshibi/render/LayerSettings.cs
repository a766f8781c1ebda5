namespace Tomoshibi;

/// <summary>The layers by which cameras choose what they show, with their masks.</summary>
public static class LayerSettings
{
    public const int UI = 5;
    public const int Unit = 8;
    public const int UnitTrigger = 9;
    public const int MapField = 10;

    // Units that play a part in a skill, so that it can be filmed without the others.
    public const int UnitFocus = 11;
    public const int UnitFriends = 12;
    public const int UnitEnemies = 13;
    public const int UnitTargets = 14;
    public const int UnitSubTargets = 15;

    public const int UI_Mask = 1 << UI;
    public const int Unit_Mask = 1 << Unit;
    public const int UnitTrigger_Mask = 1 << UnitTrigger;
    public const int MapField_Mask = 1 << MapField;
    public const int UnitFocus_Mask = 1 << UnitFocus;
    public const int UnitFriends_Mask = 1 << UnitFriends;
    public const int UnitEnemies_Mask = 1 << UnitEnemies;
    public const int UnitTargets_Mask = 1 << UnitTargets;
    public const int UnitSubTargets_Mask = 1 << UnitSubTargets;
}
