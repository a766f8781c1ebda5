using System.Collections.Concurrent;
using Tomoshibi.Content.MasterData;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Sounds;

/// <summary>All music and sounds, each in a bundle of its own, named as the game asks for them.</summary>
static class SoundBundles
{
    public static IEnumerable<(string Name, Func<Sound> Make)> Music =>
    [
        ("BGM000001", Title.Compose),
        ("BGM000002", Home.Compose),
        ("BGM000003", Story.Compose),
        ("BGM000004", Summon.Compose),
        ("BGM000005", Shop.Compose),
        ("BGM000006", Arena.ComposeMain),
        ("BGM000007", Arena.ComposeBattle),
        ("BGM000008", BattleEasy.Compose),
        ("BGM000009", BattleHard.Compose),
        ("BGM000010", BattleComical.Compose),
        ("BGM000011", Bosses.ComposeGiant),
        ("BGM000012", Bosses.ComposeHunter),
        ("BGM000013", Bosses.ComposeNight),
        ("BGM000014", BattleWin.Compose),
    ];

    public static void Make(string folder)
    {
        Directory.CreateDirectory(folder);
        var sounds = Music.Concat(Effects.All).Concat(Voices.In(SampleTables.Read()));
        // The long ones first, each by the next who is free, and not more at once than the memory holds.
        Parallel.ForEach(
            Partitioner.Create(sounds, EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = Math.Min(Environment.ProcessorCount, 8) },
            sound => Write(folder, sound.Name, OggFile.Encode(sound.Make())));
    }

    static void Write(string folder, string name, byte[] file)
    {
        var bundle = new BundleWriter();
        bundle.Add(name, AudioClip.FromOgg(name, file));
        File.WriteAllBytes(Path.Combine(folder, name.ToLowerInvariant()), bundle.ToArray());
    }
}
