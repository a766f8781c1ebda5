namespace Tomoshibi.Content.Art;

/// <summary>How everybody is built and stands, by series. Whoever isn't named here stands upright.</summary>
static class Postures
{
    static readonly Dictionary<int, Posture> s_all = new()
    {
        // 灯: ready to go, one hip out.
        [100100] = new(Shoulders: 6, Hips: -8, Sway: 26, Turn: 6) { Build = (0.98f, 1, 1) },
        // 厳: a gate in armour.
        [100200] = new(Shoulders: -2, Hips: 2, Sway: -6, Turn: -16) { Build = (1.12f, 1.06f, 1) },
        // 颯太: springs from one leg to the other.
        [100300] = new(Shoulders: -9, Hips: 9, Sway: -34, Turn: 8) { Build = (0.97f, 0.92f, 0.94f) },
        // 澪: upright and slim.
        [100400] = new(Shoulders: 2, Hips: -3, Sway: 10, Turn: 14) { Build = (0.92f, 0.92f, 0.96f) },
        // 拳: short and square.
        [100500] = new(Shoulders: 5, Hips: -4, Sway: 14, Turn: -14) { Build = (1.08f, 1.12f, 1.08f) },
        // ももか: about to jump.
        [100600] = new(Shoulders: 10, Hips: -11, Sway: 40, Turn: 6) { Build = (0.92f, 0.9f, 1.02f) },
        // 鈴: proud, with all her weight on one hip.
        [100700] = new(Shoulders: -8, Hips: 10, Sway: -30, Turn: 10) { Build = (1.02f, 0.92f, 1.02f) },
        // 綴: closed like her book.
        [100800] = new(Shoulders: 3, Hips: -3, Sway: 12, Turn: 18) { Build = (0.88f, 0.92f, 0.94f) },
        // 紫乃: makes herself small.
        [100900] = new(Shoulders: -5, Hips: 3, Sway: -12, Turn: 16) { Build = (0.86f, 0.92f, 0.96f) },
        // 迅: taut like a bow.
        [101000] = new(Shoulders: -5, Hips: 6, Sway: -20, Turn: -8) { Build = (1.06f, 0.94f, 0.94f) },
        // ひなた: round and soft.
        [101100] = new(Shoulders: -5, Hips: 6, Sway: -20, Turn: 2) { Build = (0.96f, 1.04f, 1.08f) },
        // 星歌: a child has no waist yet.
        [101200] = new(Shoulders: 5, Hips: -5, Sway: 16, Turn: -8) { Build = (0.92f, 1.06f, 0.98f) },
        // お壱: a little bent, and as broad as her apron.
        [3010200] = new(Shoulders: 3, Hips: -2, Sway: 8, Turn: 6) { Build = (0.96f, 1.08f, 1.08f) },
        // 宙: one shoulder up.
        [3010300] = new(Shoulders: -8, Hips: 7, Sway: -24, Turn: 4) { Build = (0.9f, 0.94f, 0.94f) },
        // 市の主人
        [3030100] = new(Shoulders: -3, Hips: 3, Sway: -10, Turn: -8) { Build = (1.04f, 1.12f, 1.1f) },
        // 屋台の娘
        [3030200] = new(Shoulders: 7, Hips: -8, Sway: 26, Turn: 4) { Build = (0.98f, 0.96f, 1.02f) },
    };

    static readonly Posture s_upright = new();

    public static Posture Of(int series) => s_all.GetValueOrDefault(series, s_upright);
}
