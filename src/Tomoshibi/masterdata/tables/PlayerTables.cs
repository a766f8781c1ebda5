namespace Tomoshibi;

/// <summary>Levels of the player; the id is the level.</summary>
public sealed class MstUserLevelExp : MasterTable<MstUserLevelExp, MstUserLevelExp.Param>
{
    public sealed class Param : LevelRow<Param>
    {
        public int maxActivePoint;
    }
}

/// <summary>Icons that a player can show beside the name.</summary>
public sealed class MstUserIcon : MasterTable<MstUserIcon, MstUserIcon.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int mstLocalnotifId;
        public string name = "";
    }
}
