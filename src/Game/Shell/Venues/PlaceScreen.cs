using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Venues;

/// <summary>
/// The base of the full-screen popups in which people stand in a place and talk. It fades in when the place has been painted, and out
/// when it closes.
/// </summary>
public abstract class PlaceScreen : Node
{
    const float FadeSeconds = .4f;
    const int MaxPaintFrames = 4;

    bool isClosing;

    public RoomView Room { get; }

    /// <summary>The dialogue box.</summary>
    public abstract SceneTalk Talk { get; }

    /// <summary>Called once, when the screen has closed.</summary>
    public Action? Closed { get; set; }

    protected GameStage Game { get; }
    protected Light Light { get; }

    /// <param name="game">The stage.</param>
    /// <param name="place">The name of the picture in art/place, or the path of one in another folder.</param>
    /// <param name="light">The time of day.</param>
    /// <param name="colors">Overrides for the picture's named colours and optional objects.</param>
    /// <param name="sign">The building named on the room's sign, if it has one.</param>
    /// <param name="closeUp">The part of the picture to stretch over the screen, or null for all of it.</param>
    protected PlaceScreen(
        GameStage game, string place, Light light, string colors = "", BuildingInfo? sign = null, SKRect? closeUp = null)
    {
        Game = game;
        Light = light;
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        CoversStage = true;
        Room = AddChild(new RoomView(place, game, light, Daylight.SeasonOf(game.PlayerData), sign, colors, closeUp: closeUp));
    }

    public void Open() => Game.Popups.Open(this);

    /// <summary>Fades the screen out and calls <see cref="Closed"/>. Further calls do nothing.</summary>
    public virtual void Close()
    {
        if (isClosing) return;
        isClosing = true;
        Talk.NextRequested = null;
        FadeTo(0, FadeSeconds).Then(() =>
        {
            Game.Popups.Close(this);
            Closed?.Invoke();
        });
    }

    /// <summary>Called when the place has been painted and begins to appear.</summary>
    protected virtual void OnAppear() { }

    protected override void OnEnterStage()
    {
        Stage.KeyListener = Talk;
        Opacity = 0;
        PrepareCaches(MaxPaintFrames).Then(() =>
        {
            FadeTo(1, FadeSeconds);
            OnAppear();
        });
    }
}
