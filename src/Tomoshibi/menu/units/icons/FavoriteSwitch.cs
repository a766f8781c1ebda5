using Tomoshibi.UISA;

namespace Tomoshibi;

/// <summary>The heart of a unit: the home page shows one of those for whom it is lit, so that there must always be one.</summary>
public sealed class FavoriteSwitch : Component
{
    static readonly Color s_rose = Color.FromHex("#ff7f9c");

    public SwitchUI _Switch = null!;
    public Button _Button = null!;

    /// <summary>Shown for a moment when it lights.</summary>
    public Node _Effect = null!;

    /// <summary>The server has lit the heart, or put it out.</summary>
    public Signal Changed = new();

    long _unitId;

    /// <param name="unit">One of the player's own; null for nobody.</param>
    public void SetUnit(Unit? unit)
    {
        _unitId = unit?.id ?? 0;
        _Button.Interactable = unit is not null;
        _Switch.SetSwitchOn(unit is { is_favorite: true });
    }

    public void OnFavoriteChange()
    {
        if (UnitManager.GetUnit(_unitId) is not { } unit) return;

        if (unit.is_favorite && UnitManager.GetFavoriteUnitNum() < 2)
        {
            NotificationMessage.Open("お気に入りが１名に満たなくなるため外せません");
            return;
        }

        InputLock.Lock(MenuNetworkManager.Post_UnitSet_favorite(unit.id, !unit.is_favorite, response => Finish(unit.id, response.is_favorite)));
    }

    void Finish(long unitId, bool isFavorite)
    {
        // The answer may have brought a new record of the unit.
        if (UnitManager.GetUnit(unitId) is { } unit) unit.is_favorite = isFavorite;
        NotificationMessage.Open(isFavorite ? "お気に入りに登録しました" : "お気に入り登録を解除しました");
        // The heart may have been touched in a dialog: the page behind it shows the unit, too.
        foreach (var icon in Node.FindComponents<UnitIcon>()) icon.ShowFavorite(unitId, isFavorite);
        foreach (var other in Node.FindComponents<FavoriteSwitch>()) other.SetUnit(UnitManager.GetUnit(other._unitId));
        if (!this.Alive()) return;

        _Effect.Active = isFavorite;
        Changed.Invoke();
    }

    public static FavoriteSwitch Build(float size)
    {
        var favorite = new FavoriteSwitch { _Switch = new SwitchUI() };
        var (on, off) = (Heart(size, s_rose), Heart(size, Theme.Moonlight.WithAlpha(0.45f)));
        (favorite._Switch._OnTarget, favorite._Switch._OffTarget) = (on.Node, off.Node);
        var button = Theme.RoundButton(null, favorite.OnFavoriteChange).Sized(size, size);
        button.Node.Name = "Favorite";
        favorite._Button = button;
        var effect = Effect();
        favorite._Effect = effect.Node;
        return button.With(new UINode("Look").Add(favorite._Switch).Filling().With(on, off), effect).Node.Add(favorite);
    }

    /// <summary>A heart that rises and fades.</summary>
    static Component Effect()
    {
        const float Seconds = 0.9f;

        var effect = new UINode("Effect").Add(new CanvasGroup { BlocksRaycasts = false }).Sized(44, 44).With(
            Theme.Picture("Glow", s_rose.WithAlpha(0.6f)).Sized(160, 160), Heart(88, s_rose));
        effect.Node.Active = false;
        effect.Node.Add(new TweenScale { From = new(0.6f), To = new(1.5f), Duration = Seconds, PlaysWhenShown = true });
        effect.Node.Add(new TweenPosition { To = new(0, 46, 0), Duration = Seconds, PlaysWhenShown = true });
        var fade = effect.Node.Add(new TweenAlpha { From = 1, To = 0, Delay = Seconds * 0.3f, Duration = Seconds * 0.7f, PlaysWhenShown = true });
        effect.Node.Add(new DisableOnAnimationEnd { targetAnim = fade });
        return effect;
    }

    static ImageSA Heart(float size, Color color) => Theme.Picture("IconHeart", color).Sized(size * 0.5f, size * 0.5f);
}
