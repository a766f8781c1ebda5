namespace Tomoshibi;

/// <summary>Battle maps, and the movies of story-only stages.</summary>
public sealed class MstMap : MasterTable<MstMap, MstMap.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int mapModel; // 0: no battle
        public int waveNum;
        public WinningCondition winningCondition;
        public float wcParam1, wcParam2;
        public MapType mapType;
        public int movieId;
    }
}

/// <summary>How a battle is won.</summary>
public enum WinningCondition { Default, TimeLimit, LeaderSurvivalHP }

public enum MapType { Normal, Movie }

/// <summary>Enemies of a map by wave.</summary>
public sealed class MstMapEnemy : MasterTable<MstMapEnemy, MstMapEnemy.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int mapId;
        public int unitId;
        public int level;
        public int wave;
        public int posZ; // row, 1 in front
        public int posX; // column
        public bool boss;
        public string bluster = "";
        public float blusterTime;
        public string partingShot = "";
        public float partingShotTime;
        public int displayEnemiesFlag; // 1: in the stage's list of enemies
    }
}

/// <summary>Places of the party on the battle grid.</summary>
public sealed class MstFormation : MasterTable<MstFormation, MstFormation.Param>
{
    public sealed class Param : MasterRow<Param>
    {
        public int groupId;
        public int level;
        public string name = "";
        public string effectDesc = "";
        public string disp = "";
        public int nextGold;
        public int nextRate;
        public int pos1Z, pos1X, buff11, buff11Num; // place on the grid, first passive skill and how many follow it
        public int pos2Z, pos2X, buff21, buff21Num;
        public int pos3Z, pos3X, buff31, buff31Num;
        public int pos4Z, pos4X, buff41, buff41Num;
        public int pos5Z, pos5X, buff51, buff51Num;
        public int pos6Z, pos6X, buff61, buff61Num;
    }
}
