/*
 * Pairs the name of each bundle with a delegate that makes its sound, so that names can be listed
 * or searched without rendering anything. A pair from the songs or the short sounds can be handed
 * to Make, which runs the delegate and packs the result. Nothing is kept here: invoking a delegate
 * again renders the sound again.
 */
using Tomoshibi.Content.Delivery;
using Tomoshibi.Content.Motions;
using Tomoshibi.Engine;

namespace Tomoshibi.Content.Sounds;

/// <summary>All music and sounds, each in a bundle of its own, named as the game asks for them.</summary>
static class SoundBundles
{
    public static IEnumerable<(string Name, Func<Song> Compose)> Songs =>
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
        // For scenes of the story.
        ("BGM000015", QuietNight.Compose),
        ("BGM000016", BattleComical.ComposeQuiet),
    ];

    /// <summary>
    /// Wraps composing and performing in one delegate, so a song costs nothing until that is
    /// invoked.
    /// </summary>
    public static IEnumerable<(string Name, Func<Sound> Make)> Music => Songs.Select(song => (song.Name, (Func<Sound>)(() => song.Compose().Perform())));

    /// <summary>
    /// Looks through the names alone; no song is composed to answer.
    /// </summary>
    public static bool HasSong(int number) => Songs.Any(song => song.Name == ResourceNames.BGM(number));

    /// <summary>All that isn't music, by where it is heard.</summary>
    public static IEnumerable<(string Group, IEnumerable<(string Name, Func<Sound> Make)> Sounds)> ShortSounds(JsonRpc.MasterDownloadRes tables) =>
    [
        ("interface", Effects.All),
        ("summons", SummonsEffects.All),
        ("hit", BattleEffects.All),
        ("attack", AttackSounds.All),
        ("skill", SkillScores.Sounds),
        ("ambience", Ambience.All),
        ("story", StoryEvents.All),
        ("story voice", StoryVoices.All),
        ("voice", [.. KeeperVoices.All, .. Voices.In(tables)]),
    ];

    /// <summary>
    /// The same name goes to the clip and to the bundle around it. Rendering and encoding both
    /// happen within this call.
    /// </summary>
    public static byte[] Make(string name, Func<Sound> make) => Bundles.Of(name, AudioClip.FromOgg(name, OggFile.Encode(make())));
}
