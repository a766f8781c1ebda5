namespace Tomoshibi;

/// <summary>The numbers and words that blows throw up, each kind in its own colours.</summary>
static class PopupTemplates
{
    static readonly Look s_normal = new(38, "#ffffff", "#e8d8c0", "#2a2448");
    static readonly Look s_critical = new(58, "#fff060", "#ff6a14", "#7a1414") { IsLoud = true };

    public static void AddTo(StageInterfaceController overlay)
    {
        overlay.m_DamagePopupPrefab = Number(s_normal);
        overlay.m_CriticalPopupPrefab = Number(s_critical with { HasBurst = true }, "クリティカル");
        // Who strikes is of the stronger class, or of the weaker one. Players read both as said of their own people.
        overlay.m_WeekPopupPrefab = Number(new(50, "#ffffff", "#ff4a78", "#6a0c3c") { IsLoud = true }, "有利", overOwn: "不利");
        overlay.m_ResistPopupPrefab = Number(new(30, "#d8e0f0", "#7c88b0", "#1c2448"), "不利", overOwn: "有利");
        // Words alone: the blow's own popup shows the number.
        overlay.m_GuardPopupPrefab = Word("防御", new(30, "#e8f8ff", "#4c90d0", "#14305c"));
        overlay.m_MissPopupPrefab = Word("抵抗", new(32, "#ffffff", "#b8c0f0", "#20183c"));
        // What strikes somebody harder: stages name it beforehand, and cards add to it.
        overlay.m_TagAttackPopupPrefab = Word("弱点", new(32, "#fff4d0", "#ff8a54", "#6a2410"));
        overlay.m_ReflectionPopupPrefab = Word("反射", s_normal with { Size = 30 });
        overlay.m_RecoveryPopupPrefab = Number(new(40, "#ffffff", "#3cc860", "#0c4a30"));
        overlay.m_TotalDamagePopupPrefab = Number(new(64, "#ffffff", "#f0a030", "#6a2c10") { IsLoud = true }, "合計");
        overlay.m_DoubleAttackPopupPrefab = Word("二回攻撃", s_critical with { Size = 34 });
        overlay.m_CounterAttackPopupPrefab = Word("反撃", s_critical with { Size = 34 });
        overlay.m_StatePopupPrefabs = [.. Enum.GetValues<BuffFuntion>().Select(State)];
    }

    /// <summary>The sign that stays over a unit's head while a condition lasts, with room for how many there are.</summary>
    public static Node?[] StateIcons() => [.. Enum.GetValues<BuffFuntion>().Select(static function =>
        StateSign.Of(function)?.Build(28).With(Theme.Caption("", 19).Sized(22, 22).At(Point.TopRight, 7, 3)).Node)];

    static Node? State(BuffFuntion function)
    {
        if (StateSign.Of(function) is not { } sign) return null;

        var look = new Look(24, "#ffffff", sign.IsGood ? "#ffd890" : "#b8c0f0", "#20183c");
        var width = sign.Word.Length * look.Size;
        var (letters, tile) = (Letters(sign.Word, look).At(Point.Center, 16), sign.Build(28).At(Point.Center, -width / 2 - 6));
        var popup = Build(look, null, new(width + 36, 30), letters, tile);
        popup.Add(new StatePopup { Function = function, Word = sign.Word, IsGood = sign.IsGood, Letters = letters.UINode, Sign = tile.UINode });
        return popup;
    }

    /// <param name="overOwn">Stands for the word when one of the player's people is struck.</param>
    static Node Number(Look look, string word = "", string overOwn = "")
    {
        var small = look with { Size = Math.Max(18, look.Size * 0.4f) };
        // The word stands above the number's left end.
        var over = word.Length == 0 ? 0 : small.Size;
        var number = Letters("", look).At(Point.Center, 0, -over / 2);
        var letters = Letters(word, small).At(Point.Center, -look.Size * 0.6f, look.Size * 0.72f - over / 2);
        Component[] parts = word.Length == 0 ? [number] : [.. Behind(look), number, letters];
        var popup = Build(look, number, new((look.HasBurst ? 3 : 2) * look.Size, look.Size + over), parts);
        if (overOwn.Length > 0) (popup.Get<DamagePopup>()!.Word, popup.Get<DamagePopup>()!.WordOverOwn) = (letters, overOwn);
        return popup;
    }

    static Component[] Behind(Look look) => look.HasBurst ? [Theme.Picture("HitBurst").Sized(220, 124).At(Point.Center)] : [];

    static Node Word(string word, Look look) => Build(look, null, new(word.Length * look.Size, look.Size), Letters(word, look).At(Point.Center));

    static Node Build(Look look, Text? number, Vector2 size, params ReadOnlySpan<Component> parts)
    {
        var content = new UINode("Content");
        foreach (var part in parts) content.Children.Add(part);
        var group = new CanvasGroup { BlocksRaycasts = false };
        return new UINode("Popup")
        {
            Active = false,
            Components =
            {
                group,
                new DamagePopup { m_Text = number, Room = size + new Vector2(DamagePopup.Gap, PopupMotion.Rise) },
                new PopupMotion
                {
                    Content = content, Group = group, ComesSecond = number is null,
                    Life = look.IsLoud ? 0.95f : 0.75f, Strike = look.IsLoud ? 1.7f : 1.35f,
                },
            },
            Children = { content },
        };
    }

    static Text Letters(string text, Look look)
    {
        var letters = Theme.Label(text, look.Size, Color.White).Sized(320, look.Size * 1.4f);
        letters.Bold = true;
        letters.Wrap = false;
        letters.Node.Add(new StruckLetters { Size = look.Size, Top = Color.FromHex(look.Top), Foot = Color.FromHex(look.Foot), Color = Color.FromHex(look.Rim) });
        return letters;
    }

    sealed record Look(float Size, string Top, string Foot, string Rim)
    {
        /// <summary>Strikes harder and stays longer.</summary>
        public bool IsLoud { get; init; }

        public bool HasBurst { get; init; }
    }
}
