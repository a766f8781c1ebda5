namespace Tomoshibi.Gallery;

/// <summary>How the surfaces of a dressed figure are drawn.</summary>
enum Surfaces { AsInTheGame, OneByOne, Packed, BodyAndClothes }

/// <summary>Puts the surfaces of a dressed figure together in other ways, which look the same and cost more or less.</summary>
static class Packing
{
    const int Cells = 9;

    /// <returns>The number of draws that it takes.</returns>
    public static int Apply(UnitControllerPose figure, Surfaces way)
    {
        if (figure.Node.GetInChildren<CharacterMeshRoot>()?.m_SkinnedMeshRenderer is not { } body) return 0;

        var clothes = figure.Node.GetInChildren<MeshLink>()!.Node.Get<SkinnedMeshRenderer>();
        if (clothes is null || way == Surfaces.AsInTheGame) return DrawsOf(body) + (clothes is null ? 0 : DrawsOf(clothes));

        var (mesh, materials) = TakeApart(body, clothes);
        (body.Enabled, clothes.Enabled) = (false, false);
        var draws = 0;
        if (way == Surfaces.OneByOne)
        {
            Show(mesh, materials);
        }
        else if (way == Surfaces.Packed)
        {
            // Body and clothes share each cell; blue says which of the two textures is theirs.
            var packed = Enumerable.Range(0, Cells).Select(static cell => new MaterialIndex { submesh = [new(cell, 0), new(Cells + cell, 1)] });
            var others = Enumerable.Range(Cells * 2, materials.Length - Cells * 2).Select(static surface => new MaterialIndex { submesh = [new(surface, 0)] });
            Show(MeshTool.CopyMeshWithCompositeMaterial(mesh, [.. packed, .. others], Cells), [Both(materials[0], materials[Cells]), .. materials[(Cells * 2)..]]);
        }
        else
        {
            var (rest, own) = MeshTool.CopyMeshWithCompositeMaterial_SeparateCharacterBody(mesh, materials, materials[Cells..], Cells);
            Show(own!, [materials[0]]);
            Show(rest, [materials[Cells], .. materials[(Cells * 2)..]]);
        }

        return draws;

        void Show(Mesh shape, Material[] looks)
        {
            var node = new Node("Surfaces") { Layer = figure.Node.Layer };
            clothes.Node.Children.Add(node);
            draws += DrawsOf(node.Add(new SkinnedMeshRenderer
            {
                Mesh = shape, Materials = looks, Bones = [.. body.Bones, .. clothes.Bones], RootBone = body.RootBone, LocalBounds = body.LocalBounds,
            }));
        }
    }

    static int DrawsOf(SkinnedMeshRenderer renderer) => renderer.Mesh!.SubMeshes.Count(static triangles => triangles.Length > 0);

    /// <summary>A surface for each cell of the body, then of the clothes; then those with materials of their own, such as the face.</summary>
    static (Mesh Mesh, Material[] Materials) TakeApart(SkinnedMeshRenderer body, SkinnedMeshRenderer clothes)
    {
        var mesh = MeshTool.CopyMeshWithCompositeMaterial_BindMesh([body.Mesh!, clothes.Mesh!], 0, 0);
        var whole = mesh.SubMeshes.Zip([.. body.Materials, .. clothes.Materials]).ToArray();
        mesh.SubMeshes.Clear();
        var materials = new List<Material>();
        foreach (var (number, name) in new[] { (0, "CharacterBody"), (body.Mesh!.SubMeshes.Count, "Clothes") })
        {
            for (var cell = 0; cell < Cells; cell++)
            {
                mesh.SubMeshes.Add([.. whole[number].First.Chunk(3).Where(corners => CellOf(mesh.Colors![corners[0]]) == cell).SelectMany(static corners => corners)]);
                materials.Add(new(whole[number].Second!) { Name = $"{name}{cell}" });
            }
        }

        for (var i = 0; i < whole.Length; i++)
        {
            if (i == 0 || i == body.Mesh!.SubMeshes.Count) continue;

            mesh.SubMeshes.Add(whole[i].First);
            materials.Add(whole[i].Second!);
        }

        return (mesh, [.. materials]);
    }

    static int CellOf(Color color) => (int)MathF.Round(color.R * 2) + 3 * (int)MathF.Round(color.G * 2);

    static Material Both(Material body, Material clothes)
    {
        var both = new Material(MatCapShaders.TwoMeshes);
        foreach (var name in new[] { "_MainTex", "_MatCap" })
        {
            both.SetTexture(name + "0", body.GetTexture(name));
            both.SetTexture(name + "1", clothes.GetTexture(name));
        }

        return both;
    }
}
