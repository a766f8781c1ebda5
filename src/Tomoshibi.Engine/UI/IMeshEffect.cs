namespace Tomoshibi.Engine;

/// <summary>A component that changes the mesh of the graphic on its node after the graphic has filled it.</summary>
public interface IMeshEffect
{
    void ChangeMesh(MeshBuilder mesh);
}
