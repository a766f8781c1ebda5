namespace Tomoshibi.Content.Motions;

/// <summary>A weapon in the hands of a job. Most jobs use theirs as everybody does.</summary>
sealed record FightingStyle(WeaponType Weapon, JobMotionType Job = JobMotionType.None)
{
    /// <summary>Bows to her staff instead of swinging it.</summary>
    public static readonly FightingStyle Witch = new(WeaponType.Wand, JobMotionType.Witch);

    public string Name => Job == JobMotionType.None ? $"{Weapon}".ToLowerInvariant() : $"{Weapon}_{Job}".ToLowerInvariant();
}
