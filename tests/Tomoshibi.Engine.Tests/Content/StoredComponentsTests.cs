namespace Tomoshibi.Engine.Tests;

public sealed class StoredComponentsTests
{
    public static TheoryData<Type> Components =>
        [.. typeof(Component).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericType)];

    /// <summary>A setting that content can't carry would only be noticed when a screen with it is made.</summary>
    [Theory]
    [MemberData(nameof(Components))]
    public void AllSettingsOfTheEnginesComponentsFitIntoContent(Type type) => FieldTable.Of(type);
}
