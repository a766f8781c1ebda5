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
    static readonly Color s_listening = new(0.85f, 0.74f, 0.79f);

    public RawImage _Place = null!;

    /// <summary>Lies over the place and fades out, so that one place turns into the next.</summary>
    public RawImage _LastPlace = null!;

    public UINode _People = null!;

    readonly List<Person> _people = [];
    int _turn;
    Color _light;
    Color _nextLight;

    public int MostPeople { get; set; } = 3;

    /// <param name="light">What shines on people there; black for nothing.</param>
    public void ShowPlace(Texture? picture, Color light = default)
    {
        _nextLight = light;
        (_LastPlace.Texture, _Place.Texture) = (_Place.Texture, picture);
        (_LastPlace.Color, _Place.Color) = (Shown(_LastPlace.Texture), Shown(picture));
        Leave();
    }

    /// <summary>
    /// Without a picture nobody comes forward, as for a narrator's text. Somebody with a name but no picture is part of the place:
    /// only one person stays then, at the left, so that nobody hides who speaks.
    /// </summary>
    /// <param name="listening">Their picture once somebody else speaks; none for the same.</param>
    public void ShowSpeaker(string name, Texture? picture, Texture? listening = null)
    {
        foreach (var other in _people) other.Speaks = false;
        if (picture is null)
        {
            if (name.Length > 0)
                foreach (var other in _people.Where(static person => !person.Leaves).Skip(1)) other.Leaves = true;
            return;
        }

        var person = _people.Find(person => person.Name == name && !person.Leaves) ?? Enter(name);
        (person.Speaking, person.Listening) = (picture, listening ?? picture);
        (person.Speaks, person.LastTurn) = (true, ++_turn);
        person.Figure.Node.SiblingIndex = _People.Children.Count - 1;
    }

    /// <param name="name">One person, while the others stay. Without one, everybody leaves.</param>
    public void Leave(string name = "")
    {
        foreach (var person in _people) person.Leaves |= name.Length == 0 || person.Name == name;
    }

    public void Clear()
    {
        foreach (var person in _people) person.Figure.Node.Destroy();
        _people.Clear();
        (_Place.Texture, _LastPlace.Texture) = (null, null);
        _Place.Color = _LastPlace.Color = Color.Clear;
    }

    protected override void OnFrame()
    {
        var part = 1 - MathF.Exp(-Pace * Time.UnscaledDelta);
        _LastPlace.Color = Color.Lerp(_LastPlace.Color, _LastPlace.Color.WithAlpha(0), part * 0.5f);
        _light = Color.Lerp(_light, _nextLight, part * 0.5f);
        var (present, place) = (_people.Count(static person => !person.Leaves), 0);
        for (var i = _people.Count - 1; i >= 0; i--)
        {
            if (!_people[i].Leaves || _people[i].Figure.Color.A > 0.01f) continue;

            _people[i].Figure.Node.Destroy();
            _people.RemoveAt(i);
        }

        foreach (var person in _people)
        {
            person.Move(person.Leaves ? null : SpotOf(place++, present), part);
            person.Figure.Light = _light;
        }
    }

    static Color Shown(Texture? picture) => picture is null ? Color.Clear : Color.White;

    // Evenly over the stage. Even somebody alone doesn't stand in its middle, where they would hide what the place shows.
    static float SpotOf(int place, int count) => count < 3 ? place * 520 - 260 : (place / (count - 1f) - 0.5f) * 780;

    Person Enter(string name)
    {
        var present = _people.FindAll(static person => !person.Leaves);
        if (present.Count >= MostPeople)
        {
            var silent = present.MinBy(static person => person.LastTurn)!;
            silent.Leaves = true;
            present.Remove(silent);
        }

        // Whoever is still fading out there stays: with a second picture of them over the first, the place would shine through both.
        var spot = SpotOf(present.Count, present.Count + 1);
        var person = _people.Find(person => person.Name == name && MathF.Abs(person.Figure.UINode.AnchoredPosition.X - spot) < FigureWidth / 2);
        if (person is null) person = new(name, AddFigure(name));
        else _people.Remove(person);

        person.Leaves = false;
        _people.Add(person);
        return person;
    }

    ScenarioFigure AddFigure(string name)
    {
        var figure = new UINode(name).Add(new ScenarioFigure { Color = s_listening.WithAlpha(0), RaycastTarget = false })
            .Sized(FigureWidth, FigureHeight).At(Point.Bottom);
        _People.Children.Add(figure);
        return figure;
    }

    sealed class Person(string name, ScenarioFigure figure)
    {
        bool _isPlaced;

        public string Name => name;

        public ScenarioFigure Figure => figure;

        public Texture Speaking = null!;
        public Texture Listening = null!;
        public bool Speaks;
        public bool Leaves;
        public int LastTurn;

        /// <param name="spot">Null stays where it is.</param>
        public void Move(float? spot, float part)
        {
            var goal = (Speaks ? Color.White : s_listening).WithAlpha(Leaves ? 0 : 1);
            figure.Color = Color.Lerp(figure.Color, goal, part);
            if (spot is not { } x) return;

            figure.Show(Speaks ? Speaking : Listening, looksRight: x < 0);
            var node = figure.UINode;
            if (!_isPlaced) node.AnchoredPosition = new(x + 40 * MathF.CopySign(1, x), SilentHeight);
            _isPlaced = true;
            node.AnchoredPosition = Vector2.Lerp(node.AnchoredPosition, new(x, Speaks ? Height : SilentHeight), part);
        }
    }
}
