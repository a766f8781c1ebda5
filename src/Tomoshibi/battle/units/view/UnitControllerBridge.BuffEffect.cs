namespace Tomoshibi;

public partial class UnitControllerBridge
{
    /// <summary>What is seen of buffs on a unit: one for each effect, however many buffs show it.</summary>
    public sealed class BuffEffect : IComparable<BuffEffect>
    {
        static readonly BuffEffect gSearchThunk = new();

        public int effectId;
        public int count; // the buffs that show it
        public EffectDatabase.Effect? effDB;
        public Node? effect;
        public Node? effect2;

        public int CompareTo(BuffEffect? other) => effectId - (other?.effectId ?? 0);

        /// <summary>To look an effect up in a sorted list; good until the next call.</summary>
        public static BuffEffect SearchThunk(int _id)
        {
            gSearchThunk.effectId = _id;
            return gSearchThunk;
        }
    }
}
