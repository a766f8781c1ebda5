/*
 * Stores a NodeTree in two passes: first the nodes with the type names of their components, then
 * one block of fields for each component. Read makes all nodes and components inside
 * Templates.Build before it fills in any field, so a field can refer to a node or component that
 * comes later in the tree. Both passes go by place, the node's number in the tree, and need the
 * same order when writing and reading.
 */
namespace Tomoshibi.Engine;

/// <summary>Templates and scenes: nodes with their components. First all of them are made, then their fields filled in.</summary>
sealed class TreeKind : AssetKind
{
    // Deeper than any real tree. Code that walks trees calls itself for each level, and would run out of stack.
    const int MaxDepth = 200;

    public override void Write(object asset, AssetWriter output)
    {
        var tree = (NodeTree)asset;
        output.Bytes.Count(tree.Count);
        for (var place = 0; place < tree.Count; place++)
        {
            var node = tree.NodeAt(place);
            // The parent's place plus one, with 0 for a root: a root at place 0 writes 0, its
            // children write 1. NodeTree.Of numbers parents before their children, which ReadNodes
            // relies on.
            output.Bytes.Count(node.Parent is { } parent ? tree.PlaceOf(parent) + 1 : 0);
            WriteNode(node, output);
            output.Bytes.Count(node.Components.Count);
            foreach (var component in node.Components) output.TypeName(component.GetType());
        }

        for (var place = 0; place < tree.Count; place++)
        {
            foreach (var component in tree.ComponentsAt(place))
                ContentException.At(tree.NodeAt(place).Name,
                    () => output.Bytes.Block(() => FieldTable.Of(component!.GetType()).Write(component, output)));
        }
    }

    public override object Read(Type type, AssetReader input)
    {
        var tree = new NodeTree();
        input.Begin(tree);
        Templates.Build(() =>
        {
            ReadNodes(tree, input);
            return tree.Roots[0];
        });
        // There is a block for each component, even one whose type wasn't found. FieldTable.Read
        // gets null for it and skips its fields, and the following blocks still meet their own
        // components.
        for (var place = 0; place < tree.Count; place++)
            foreach (var component in tree.ComponentsAt(place)) FieldTable.Read(component, input.Inside(input.Bytes.Block()));
        return tree;
    }

    static void ReadNodes(NodeTree tree, AssetReader input)
    {
        var count = input.Bytes.Count();
        // Read hands Roots[0] to Templates.Build, so there must be a node. The first one can only
        // be a root, as its index must be below 1.
        if (count == 0) throw new InvalidDataException("A tree without nodes.");

        var depths = new int[count];
        for (var place = 0; place < count; place++)
        {
            // Only nodes already read can be parents: at place 3 the stored number may be 0 to 3,
            // which gives -1 to 2. This rules out cycles.
            var parent = input.Bytes.Index(place + 1) - 1;
            depths[place] = parent < 0 ? 0 : depths[parent] + 1;
            // Checked before the node is made and attached; a depth of 200 still passes, 201
            // doesn't.
            if (depths[place] > MaxDepth) throw new InvalidDataException("A tree without end.");

            var node = ReadNode(input);
            tree.Add(node, ReadComponents(node, input));
            if (parent < 0) tree.Roots.Add(node);
            else tree.NodeAt(parent).Children.Add(node);
        }
    }

    static Component?[] ReadComponents(Node node, AssetReader input)
    {
        // An unknown type leaves its slot null instead of closing the gap, since NodeTree.At finds
        // components by their number and the field blocks follow the same order.
        var components = new Component?[input.Bytes.Count()];
        for (var i = 0; i < components.Length; i++)
        {
            var name = input.ReadName();
            // Registered content includes assets and records too, so the type must also be a
            // component before one is made.
            if (ContentTypes.Find(name) is { } type && type.IsAssignableTo(typeof(Component)))
                components[i] = node.Add((Component)Activator.CreateInstance(type, nonPublic: true)!);
            else
                Log.Warning($"{input.Name}: there is no component \"{name}\".");
        }

        return components;
    }

    static void WriteNode(Node node, AssetWriter output)
    {
        output.Bytes.Raw([node is UINode, node.Active, node.Persistent]);
        output.Bytes.Text(node.Name);
        output.Bytes.Text(node.Tag);
        output.Bytes.Count(node.Layer);
        output.Bytes.Raw([node.LocalPosition, node.LocalScale]);
        output.Bytes.Raw([node.LocalRotation]);
        if (node is UINode ui) output.Bytes.Raw([ui.AnchorMin, ui.AnchorMax, ui.Pivot, ui.SizeDelta, ui.AnchoredPosition]);
    }

    /// <summary>
    /// Takes the values in the order of WriteNode. The first byte decides the node's class, and
    /// thereby whether the five UI vectors follow. A layer of LayerCount or more ends in
    /// InvalidDataException.
    /// </summary>
    static Node ReadNode(AssetReader input)
    {
        var bytes = input.Bytes;
        var (isUI, active, persistent) = (bytes.Raw<byte>() != 0, bytes.Raw<byte>() != 0, bytes.Raw<byte>() != 0);
        var name = bytes.Text();
        var node = isUI ? new UINode(name) : new Node(name);
        (node.Active, node.Persistent) = (active, persistent);
        node.Tag = bytes.Text();
        node.Layer = bytes.Index(Node.LayerCount);
        node.LocalPosition = bytes.Raw<Vector3>();
        node.LocalScale = bytes.Raw<Vector3>();
        node.LocalRotation = bytes.Raw<Quaternion>();
        if (node is not UINode ui) return node;

        (ui.AnchorMin, ui.AnchorMax, ui.Pivot) = (bytes.Raw<Vector2>(), bytes.Raw<Vector2>(), bytes.Raw<Vector2>());
        (ui.SizeDelta, ui.AnchoredPosition) = (bytes.Raw<Vector2>(), bytes.Raw<Vector2>());
        return ui;
    }
}
