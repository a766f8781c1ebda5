namespace Tomoshibi;

public sealed partial class Battlefield
{
    /// <summary>Who is on the field, counted for the conditions of passive skills.</summary>
    public sealed class ScoreBoard
    {
        // Since the last attack began.
        public int PlayerKillCount, EnemyKillCount;

        public int WaveNo;

        // The living, then those of each element and with each weapon.
        public int PlayerUnits;
        public int PlayerElementsPowerful, PlayerElementsTricky, PlayerElementsSchemer;
        public int PlayerElementsNegative, PlayerElementsPositive, PlayerElementsTen;
        public int PlayerSwordUsers, PlayerKnifeUsers, PlayerClubUsers, PlayerBowUsers, PlayerWandUsers, PlayerGunUsers;
        public int PlayerCrossbowUsers, PlayerSpearUsers, PlayerLargeSword, PlayerMagicUsers, PlayerHandUsers;

        public int EnemyUnits;
        public int EnemyElementsPowerful, EnemyElementsTricky, EnemyElementsSchemer;
        public int EnemyElementsNegative, EnemyElementsPositive, EnemyElementsTen;
        public int EnemySwordUsers, EnemyKnifeUsers, EnemyClubUsers, EnemyBowUsers, EnemyWandUsers, EnemyGunUsers;
        public int EnemyCrossbowUsers, EnemySpearUsers, EnemyLargeSword, EnemyMagicUsers, EnemyHandUsers;
    }
}
