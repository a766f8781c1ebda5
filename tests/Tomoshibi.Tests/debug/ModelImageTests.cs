/*
 * Builds small trees of named nodes in place of real models, lets some frames run and then looks
 * where the named parts have ended up. The engine is started and the game's parts are registered
 * before each test.
 */
using Tomoshibi.Engine;

namespace Tomoshibi.Tests;

/// <summary>Pictures of equipment, and the body that testers turn.</summary>
public sealed class ModelImageTests : IDisposable
{
    public ModelImageTests()
    {
        Runtime.Start();
        GameParts.Register();
    }

    public void Dispose() => Runtime.Stop();

    /// <summary>
    /// A bone named by the picture goes before the mesh's own, which is "hand" here and is used if
    /// the name is empty. A name that the mannequin lacks leaves the piece on the mannequin's root.
    /// </summary>
    [Theory]
    [InlineData("", "hand")]
    [InlineData("head", "head")]
    [InlineData("nowhere", "Mannequin(Clone)")]
    public void AStiffPieceHangsOnItsBoneOrStandsWithTheMannequin(string bone, string expected)
    {
        var (pivot, rotate) = (new Node("Pivot"), new Node("Rotate"));
        new Node("Picture").Add(new ModelImageData
        {
            m_Mannequin = new Node("Mannequin") { Children = { new Node("hand"), new Node("head") } },
            m_Target = new Node("Crown") { Components = { new EquipMeshRoot { m_SingleMesh = new Node("Gold"), m_SingleMeshTargetBone = "hand" } } },
            m_TargetBone = bone, m_Pivot = pivot, m_Rotate = rotate, m_PreviewCamera = new Node("Camera").Add(new Camera()),
        });
        Frames.Run(2);
        Assert.Equal(expected, Util.FindInChildren(pivot, "Gold")!.Parent!.Name);
    }

    /// <summary>
    /// The side is the height, and the spare width is shared: (1920 - 1080) / 2 = 420.
    /// </summary>
    [Fact]
    public void ThePictureIsASquareInTheMiddle() => Assert.Equal(new Rect(420, 0, 1080, 1080), ModelImageData.SquareOf(1920, 1080));

    [Fact]
    public void TheBodyThatIsTurnedIsDressedAndHasAShadow()
    {
        Scenes.Load(CharTest.SceneName);
        Frames.Run(2);
        var test = Node.FindComponent<CharTest>()!;
        Assert.Equal(test.m_Camera.Node, test.m_Camera.m_Camera!.Node);

        // The model is swapped for a bare one before Load, which builds the body from it.
        test.m_Mode = new Node("Model") { Components = { new MeshLink { m_CharMesh = new Node("Skin") } } };
        test.Load();
        var body = Node.FindComponent<MeshLinkTest>()!.Node;
        // Sorted by name, so the order of the children doesn't matter.
        Assert.Equal(["Shadow", "Skin"], body.Children.Select(static part => part.Name).Order());
    }
}
