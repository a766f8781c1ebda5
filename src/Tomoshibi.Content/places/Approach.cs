namespace Tomoshibi.Content.Places;

/// <summary>From where enemies walk into a field.</summary>
enum Approach
{
    /// <summary>From the right, along the way that leads on.</summary>
    Side,

    /// <summary>From far behind the field.</summary>
    Depth,

    /// <summary>Past who looks on.</summary>
    Front,
}
