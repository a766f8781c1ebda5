/*
 * Widens a choice of targets by the units standing around the first one, measured in columns
 * (posX) and rows (posZ). AddArea turns the extent into fixed places for AddAt or a test of
 * distances for AddAll, and both append to the given list with the area's gain. The list must
 * already hold a first target, and nobody is added twice.
 */
namespace Tomoshibi;

public abstract partial class UnitController
{
    /// <summary>Adds those who stand around the first target.</summary>
    /// <param name="side">The whole side of that target.</param>
    /// <param name="dead">Take the fallen instead of the living.</param>
    static void AddArea(List<TargetUnit> result, List<UnitController> side, AttackTargetExtent extent, int gain, bool dead)
    {
        // Taken before AimAtFront may replace the first target; the column stays the same, the row
        // may not.
        var (x, z) = (result[0].unit.entryUnit.posX, result[0].unit.entryUnit.posZ);
        switch (extent)
        {
            case AttackTargetExtent.SideOne:
                AddAt(x - 1, z);
                AddAt(x + 1, z);
                break;

            case AttackTargetExtent.VerticalOne:
                AddAt(x, z - 1);
                AddAt(x, z + 1);
                break;

            case AttackTargetExtent.BackAll:
                AddAt(x, z + 1);
                AddAt(x, z + 2);
                break;

            case AttackTargetExtent.VerticalAllFromFront:
                // With the chosen unit in row 3 and another in row 1, the front one becomes the
                // first target and keeps the full gain; the chosen one is then new again and gets
                // the area's gain from AddAll.
                AimAtFront();
                AddAll(static (dx, _) => dx == 0);
                break;

            case AttackTargetExtent.SideAll: AddAll(static (_, dz) => dz == 0); break;
            case AttackTargetExtent.VerticalAll: AddAll(static (dx, _) => dx == 0); break;
            // Reaches along the diagonals to any distance, not just to the neighbours.
            case AttackTargetExtent.SlantFour: AddAll(static (dx, dz) => dx == dz && dx != 0); break;
            case AttackTargetExtent.Circle: AddAll(static (dx, dz) => dx <= 1 && dz <= 1); break;
            case AttackTargetExtent.CrossFour: AddAll(static (dx, dz) => dx == 0 || dz == 0); break;
        }

        void AddAt(int atX, int atZ)
        {
            foreach (var unit in side)
            {
                // Empty places and units already chosen add nobody.
                if (!IsNew(unit) || unit.entryUnit.posX != atX || unit.entryUnit.posZ != atZ) continue;

                result.Add(new(unit, true, gain));
                return;
            }
        }

        // By the distances in columns and rows.
        void AddAll(Func<int, int, bool> isInside)
        {
            foreach (var unit in side)
            {
                var isHit = isInside(Math.Abs(unit.entryUnit.posX - x), Math.Abs(unit.entryUnit.posZ - z));
                if (isHit && IsNew(unit)) result.Add(new(unit, true, gain));
            }
        }

        // The blow runs through the column from its front.
        void AimAtFront()
        {
            // Compares with the current first target, so the loop ends on the lowest row.
            foreach (var unit in side)
                if (IsNew(unit) && unit.entryUnit.posX == x && unit.entryUnit.posZ < result[0].unit.entryUnit.posZ)
                    result[0] = result[0] with { unit = unit };
        }

        bool IsNew(UnitController unit) => unit.isDead == dead && !Contains(result, unit);
    }
}
