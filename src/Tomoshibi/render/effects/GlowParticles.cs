namespace Tomoshibi;

/// <summary>Particles of light that come with the game itself, and not with a battle's content.</summary>
static class GlowParticles
{
    public static ParticleSystem Build(ParticleLook look)
    {
        (look.Colors, look.Paint) = ([Theme.Gold, Theme.Flame], 0);
        var glow = Artwork.Alpha("Glow");
        if (glow is not null)
        {
            var size = new Vector2(glow.Texture.Width, glow.Texture.Height);
            look.Cell = new(glow.Rect.Min / size, glow.Rect.Size / size);
        }

        return new() { Look = look, UsesRealTime = true, Materials = [new("Effects/Particles") { MainTexture = glow?.Texture }] };
    }
}
