namespace Tomoshibi;

public sealed partial class Battlefield
{
    /// <summary>Who is on the field, counted for the conditions of passive skills.</summary>
    public sealed class ScoreBoard
    {
        public SideScore Player { get; } = new();

        public SideScore Enemy { get; } = new();

        public SideScore Of(bool playerSide) => playerSide ? Player : Enemy;
    }

    /// <summary>One side's living units.</summary>
    public sealed class SideScore
    {
        readonly int[] _elements = new int[(int)UnitElementType.Ten + 1];
        readonly int[] _weapons = new int[(int)WeaponType.EvolveWeapon + 1];

        /// <summary>The enemies that the side has felled since the last attack began.</summary>
        public int KillCount { get; set; }

        public int Units { get; private set; }

        public int Elements(UnitElementType element) => _elements[(int)element];

        public int Users(WeaponType weapon) => _weapons[(int)weapon];

        public void Count(IEnumerable<UnitController> units)
        {
            Units = 0;
            Array.Clear(_elements);
            Array.Clear(_weapons);
            foreach (var unit in units)
            {
                if (unit.isDead) continue;

                Units++;
                _elements[(int)unit.mstUnit.battleType]++;
                _weapons[(int)unit.mstWeapon.weaponType]++;
            }
        }
    }
}
