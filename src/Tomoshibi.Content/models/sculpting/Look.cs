namespace Tomoshibi.Content.Models;

/// <summary>What a surface is made of, and what moves it; stiff things need no bones.</summary>
sealed record Look(Sphere Sphere, Vector3 Color, Follow? Follow = null)
{
    /// <summary>The part of the picture that lies on the surface, multiplied by the colour.</summary>
    public Cell Cell { get; init; } = Cell.Whole;

    /// <summary>The cell shows one half: from the edges of the sheet to its middle.</summary>
    public bool IsHalf { get; init; }

    /// <summary>Which of the model's materials it has.</summary>
    public int Material { get; init; }

    /// <summary>The name by which equipment that lies over the surface can hide it.</summary>
    public string Surface { get; init; } = "";

    /// <summary>Changes the directions that the light sees, by point and direction: faces borrow those of an egg.</summary>
    public Func<Vector3, Vector3, Vector3>? Soften { get; init; }

    /// <summary>Light in the air, or what is there only at times: it takes no light from others, nor others from it, and can't be hidden.</summary>
    public bool IsAir { get; init; }

    /// <summary>Moves away from what hides it at rest, so it is built as a whole: skirts behind wide sleeves.</summary>
    public bool IsWhole { get; init; }

    /// <summary>How thick the outline is, from 0 for none.</summary>
    public float Outline { get; init; } = 1;

    /// <summary>Its edges stay straight from near, where all others curve: blades, books.</summary>
    public bool IsAngular { get; init; }

    /// <summary>How far light reaches round an edge, from 0 for none. Only things of the battle's places have it.</summary>
    public float Softness { get; init; }

    /// <summary>How many decimetres the wind moves a point to and fro. Only things of the battle's places have it.</summary>
    public Func<Vector3, float>? Sway { get; init; }
}
