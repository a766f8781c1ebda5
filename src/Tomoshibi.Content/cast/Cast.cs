/*
 * Creates one shared instance of each character when the class is first used and hands out that
 * same object from then on. Each property passes its new character through Add, which records it
 * in s_all; All sorts that list by series, and Company and Called read from All. A new character
 * needs such a line here, or the lookups will not know them.
 */
namespace Tomoshibi.Content;

/// <summary>Everybody in the game. Whoever shows somebody asks for them here.</summary>
static class Cast
{
    /// <summary>
    /// Has to stay above the properties: static initialisers run from top to bottom, and Add needs
    /// the list from the first of them on.
    /// </summary>
    static readonly List<Character> s_all = [];

    // The company.
    public static Comrade Akari { get; } = Add(new Akari());
    public static Comrade Gen { get; } = Add(new Gen());
    public static Comrade Sota { get; } = Add(new Sota());
    public static Comrade Mio { get; } = Add(new Mio());
    public static Comrade Ken { get; } = Add(new Ken());
    public static Comrade Momoka { get; } = Add(new Momoka());
    public static Comrade Suzu { get; } = Add(new Suzu());
    public static Comrade Tsuzuri { get; } = Add(new Tsuzuri());
    public static Comrade Shino { get; } = Add(new Shino());
    public static Comrade Jin { get; } = Add(new Jin());
    public static Comrade Hinata { get; } = Add(new Hinata());
    public static Comrade Seika { get; } = Add(new Seika());

    // Their companions.
    public static Creature Shifu { get; } = Add(new Shifu());
    public static Human Oichi { get; } = Add(new Oichi());
    public static Human Sora { get; } = Add(new Sora());
    public static Monster Kiln { get; } = Add(new Kiln());

    // Who keeps the shops.
    public static Human Shopkeeper { get; } = Add(new Shopkeeper());
    public static Human StallGirl { get; } = Add(new StallGirl());

    // Who passes by in films.
    public static Human OilSeller { get; } = Add(new OilSeller());
    public static Human Docker { get; } = Add(new Docker());
    public static Human Child { get; } = Add(new Child());

    // Who is met in the night.
    public static Monster SootMouse { get; } = Add(new SootMouse());
    public static Monster ShadowWolf { get; } = Add(new ShadowWolf());
    public static Monster NightMoth { get; } = Add(new NightMoth());
    public static Monster InkGhost { get; } = Add(new InkGhost());
    public static Monster RustyArmour { get; } = Add(new RustyArmour());
    /// <summary>
    /// A monster with its own class; Wayside.StoneLantern is the method that paints the lamp by the
    /// road.
    /// </summary>
    public static Monster StoneLantern { get; } = Add(new StoneLantern());
    public static Monster HoodedCrow { get; } = Add(new HoodedCrow());
    public static Monster LostFlame { get; } = Add(new LostFlame());
    public static Monster CoinFrog { get; } = Add(new CoinFrog());
    public static Monster LodgerCrab { get; } = Add(new LodgerCrab());
    public static Monster LightEater { get; } = Add(new LightEater());
    public static Monster GateCrow { get; } = Add(new GateCrow());

    // Whom one practises with.
    public static Monster StrawFigure { get; } = Add(new StrawFigure());

    // By series, so that the order of the lines above decides nothing.
    public static IReadOnlyList<Character> All => field ??= [.. s_all.OrderBy(who => who.Series)];

    /// <summary>
    /// Filtered from All, so it is in order of series, too. Both lists are made at first use and
    /// then kept.
    /// </summary>
    public static IReadOnlyList<Comrade> Company => field ??= [.. All.OfType<Comrade>()];

    /// <param name="series">Of a unit. The tables also know some whom nobody has drawn.</param>
    public static Character? Find(int series) => s_all.Find(who => who.Series == series);

    /// <summary>
    /// The name has to match exactly. If several share it, the one with the lowest series is
    /// returned. An unknown name throws at once and lists the known ones, each once.
    /// </summary>
    public static Character Called(string name) => All.FirstOrDefault(who => who.Name == name)
        ?? throw new KeyNotFoundException($"Nobody is called \"{name}\", but {string.Join("、", All.Select(who => who.Name).Distinct())}.");

    /// <summary>
    /// T is the character's own class, so the result fits whichever base type the property
    /// declares.
    /// </summary>
    static T Add<T>(T who) where T : Character
    {
        s_all.Add(who);
        return who;
    }
}
