namespace Tomoshibi.Engine;

/// <summary>
/// Marks a private field of a component that copies and content bundles carry, as they do public ones; on a class or
/// struct, that its fields are carried one by one.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class SavedAttribute : Attribute;

/// <summary>Takes a public field out of copies and content bundles.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotSavedAttribute : Attribute;
