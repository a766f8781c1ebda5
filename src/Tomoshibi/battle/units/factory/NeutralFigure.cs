namespace Tomoshibi;

/// <summary>Stands in for a model that is missing.</summary>
static class NeutralFigure
{
    static Node? s_template;

    public static Node Template => s_template ??= Templates.Build(() => new Node("Neutral"));
}
