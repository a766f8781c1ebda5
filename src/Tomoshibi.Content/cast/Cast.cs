namespace Tomoshibi.Content;

/// <summary>Everybody in the game. Whoever shows somebody asks for them here.</summary>
static class Cast
{
    static readonly List<Member> s_all = [];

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
    public static Being Shifu { get; } = Add(new Shifu());
    public static Traveller Oichi { get; } = Add(new Oichi());
    public static Traveller Sora { get; } = Add(new Sora());
    public static Thing Kiln { get; } = Add(new Kiln());

    // Who keeps the shops.
    public static Human Shopkeeper { get; } = Add(new Shopkeeper());
    public static Human StallGirl { get; } = Add(new StallGirl());

    // Who passes by in films.
    public static Passerby OilSeller { get; } = Add(new OilSeller());
    public static Passerby Docker { get; } = Add(new Docker());
    public static Passerby Child { get; } = Add(new Child());

    // Who is met in the night.
    public static Thing SootMouse { get; } = Add(new SootMouse());
    public static Thing ShadowWolf { get; } = Add(new ShadowWolf());
    public static Thing NightMoth { get; } = Add(new NightMoth());
    public static Thing InkGhost { get; } = Add(new InkGhost());
    public static Thing RustyArmour { get; } = Add(new RustyArmour());
    public static Thing StoneLantern { get; } = Add(new StoneLantern());
    public static Thing HoodedCrow { get; } = Add(new HoodedCrow());
    public static Thing LostFlame { get; } = Add(new LostFlame());
    public static Thing CoinFrog { get; } = Add(new CoinFrog());
    public static Thing LightEater { get; } = Add(new LightEater());
    public static Thing GateCrow { get; } = Add(new GateCrow());

    // Whom one practises with.
    public static Thing StrawFigure { get; } = Add(new StrawFigure());

    public static IReadOnlyList<Member> All => s_all;

    public static IReadOnlyList<Comrade> Company { get; } = [.. All.OfType<Comrade>()];

    /// <param name="series">Of a unit. The tables also know some whom nobody has drawn.</param>
    public static Member? Find(int series) => s_all.Find(member => member.Series == series);

    public static Member Called(string name) => s_all.Find(member => member.Name == name) ?? throw new KeyNotFoundException($"Nobody is called \"{name}\".");

    static T Add<T>(T member) where T : Member
    {
        s_all.Add(member);
        return member;
    }
}
