/*
 * Merges units into the player's store and removes the new ones again, so that each call finds the
 * same 2,000.
 */
using BenchmarkDotNet.Attributes;

namespace Tomoshibi.Bench;

/// <summary>Merging a state delta of 50 units, half of them new, into a store of 2,000.</summary>
[MemoryDiagnoser]
public class StateDeltaBenchmark
{
    readonly PlayerCommon _store = Units(1, 2000);
    /// <summary>
    /// Ids 1976 to 2025: 25 are in the store already, 25 are new.
    /// </summary>
    readonly PlayerCommon _delta = Units(1976, 50);
    /// <summary>
    /// Lists ids 2001 to 2025 for removal, exactly those that the delta adds.
    /// </summary>
    readonly PlayerCommon _added = new() { remove_data = new() { units = Units(2001, 25).update_data!.units } };

    [GlobalSetup]
    public void Fill() => Player.ReceivePlayerCommon(_store);

    [Benchmark]
    public void MergeAndTakeBack()
    {
        Player.ReceivePlayerCommon(_delta);
        Player.ReceivePlayerCommon(_added);
    }

    static PlayerCommon Units(int firstId, int count) => new()
    {
        update_data = new() { units = [.. Enumerable.Range(firstId, count).Select(id => new Unit { id = id, level = 1 })] },
    };
}
