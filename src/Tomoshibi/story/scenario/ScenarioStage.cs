namespace Tomoshibi;

/// <summary>
/// The place of a scene and the people in it. Who speaks comes forward into the light; when it gets crowded, whoever has
/// been silent longest leaves. Pictures look to the left, so whoever stands at that side is turned round.
/// </summary>
public sealed class ScenarioStage : Component
{
    const float Pace = 7;
    const float FigureWidth = 632;
    const float FigureHeight = 704;
    const float Height = 0;
    const float SilentHeight = -14;

    // Warm enough for faces to stay alive, as most people of a scene only listen.
    static readonly Color s_listening = new(0.74f, 0.7f, 0.8f);

    public RawImage _Place = null!;

    /// <summary>Lies over the place and fades out, so that one place turns into the next.</summary>
    public RawImage _LastPlace = null!;

    public UINode _People = null!;

    readonly List<Person> _people = [];
    int _turn;

    public int MostPeople { get; set; } = 3;

    public void ShowPlace(Texture? picture)
    {
        (_LastPlace.Texture, _Place.Texture) = (_Place.Texture, picture);
        (_LastPlace.Color, _Place.Color) = (Shown(_LastPlace.Texture), Shown(picture));
        foreach (var person in _people) person.Leaves = true;
    }

    /// <summary>Without a picture nobody comes forward, as for a narrator's text.</summary>
    public void ShowSpeaker(string name, Texture? picture)
    {
        foreach (var other in _people) other.Speaks = false;
        if (picture is null) return;

        var person = _people.Find(person => person.Name == name && !person.Leaves) ?? Enter(name);
        person.Image.Texture = picture;
        (person.Speaks, person.LastTurn) = (true, ++_turn);
        person.Image.Node.SiblingIndex = _People.Children.Count - 1;
    }

    /// <summary>One person leaves; the others stay.</summary>
    public void Leave(string name)
    {
        foreach (var person in _people)
            if (person.Name == name) person.Leaves = true;
    }

    public void Clear()
    {
        foreach (var person in _people) person.Image.Node.Destroy();
        _people.Clear();
        (_Place.Texture, _LastPlace.Texture) = (null, null);
        _Place.Color = _LastPlace.Color = Color.Clear;
    }

    protected override void OnFrame()
    {
        var part = 1 - MathF.Exp(-Pace * Time.UnscaledDelta);
        _LastPlace.Color = Color.Lerp(_LastPlace.Color, _LastPlace.Color.WithAlpha(0), part * 0.5f);
        var (present, place) = (_people.Count(static person => !person.Leaves), 0);
        for (var i = _people.Count - 1; i >= 0; i--)
        {
            if (!_people[i].Leaves || _people[i].Image.Color.A > 0.01f) continue;

            _people[i].Image.Node.Destroy();
            _people.RemoveAt(i);
        }

        foreach (var person in _people) person.Move(person.Leaves ? null : SpotOf(place++, present), part);
    }

    static Color Shown(Texture? picture) => picture is null ? Color.Clear : Color.White;

    // Evenly over the stage. Even somebody alone doesn't stand in its middle, where they would hide what the place shows.
    static float SpotOf(int place, int count) => count < 3 ? place * 520 - 260 : (place / (count - 1f) - 0.5f) * 780;

    Person Enter(string name)
    {
        var present = _people.FindAll(static person => !person.Leaves);
        if (present.Count >= MostPeople) present.MinBy(static person => person.LastTurn)!.Leaves = true;

        var image = new UINode(name).Add(new RawImage { Color = s_listening.WithAlpha(0), RaycastTarget = false })
            .Sized(FigureWidth, FigureHeight).At(Point.Bottom);
        _People.Children.Add(image);
        var person = new Person(name, image);
        _people.Add(person);
        return person;
    }

    sealed class Person(string name, RawImage image)
    {
        bool _isPlaced;

        public string Name => name;

        public RawImage Image => image;

        public bool Speaks;
        public bool Leaves;
        public int LastTurn;

        // Whose clothes are crossed on the chest has a picture for each side, beside each other: turned round, they would be closed the wrong way.
        Rect PartFor(bool isLeft) => image.Texture is { } picture && picture.Width > picture.Height
            ? new(isLeft ? 0.5f : 0, 0, 0.5f, 1)
            : isLeft ? new(1, 0, -1, 1) : new(0, 0, 1, 1);

        /// <param name="spot">Null stays where it is.</param>
        public void Move(float? spot, float part)
        {
            var goal = (Speaks ? Color.White : s_listening).WithAlpha(Leaves ? 0 : 1);
            image.Color = Color.Lerp(image.Color, goal, part);
            var node = image.UINode;
            if (spot is not { } x) return;

            image.UvRect = PartFor(x < 0);
            if (!_isPlaced) node.AnchoredPosition = new(x + 40 * MathF.CopySign(1, x), SilentHeight);
            _isPlaced = true;
            node.AnchoredPosition = Vector2.Lerp(node.AnchoredPosition, new(x, Speaks ? Height : SilentHeight), part);
        }
    }
}
