namespace Tomoshibi;

/// <summary>Holds one figure, and can trade it with another holder.</summary>
public sealed class ModelRoot : Component
{
    public Node? Model => Node.Children.FirstOrDefault();

    /// <summary>Each figure keeps its place and size within its holder. An empty holder only takes.</summary>
    public void Swap(ModelRoot swapModelRoot)
    {
        var (mine, theirs) = (Model, swapModelRoot.Model);
        mine?.SetParent(swapModelRoot.Node);
        theirs?.SetParent(Node);
    }
}
