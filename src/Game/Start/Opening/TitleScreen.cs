using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Start.Opening;

/// <summary>The title screen: the street at dusk, the logo and the main menu.</summary>
public sealed class TitleScreen : Scene
{
    const int MusicHour = 20;
    const float IntroDelaySeconds = .5f;

    readonly TitleMenu menu;

    public TitleScreen(GameStage game) : base(game, PlaceId.Title)
    {
        Add(new TownView(game.GameData, Light.Dusk, Season.Autumn, game.Random) { AutoScrolls = true });
        Add(new MenuShade());
        Add(new TitleLogo());
        menu = AddChild(new TitleMenu(game));
    }

    /// <summary>Right after the first consent, the menu is skipped and the intro begins.</summary>
    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(MusicId.Street, MusicHour);
        SaveKeyNotice.ShowIfNeeded(Game);
        if (!Game.TakeFirstStart()) return;
        // The settings may have been lost while saved lives still exist.
        if (menu.AnythingSaved) return;
        menu.Visible = false;
        After(IntroDelaySeconds, menu.Begin);
    }

    /// <summary>Darkens the bottom of the screen, so that the menu can be read.</summary>
    sealed class MenuShade : Node
    {
        const float ShadeHeight = 460;

        public MenuShade()
        {
            Y = Stage.Height - ShadeHeight;
            Width = Stage.Width;
            Height = ShadeHeight;
            BitmapCacheMargin = 0;
        }

        protected override void Draw(SKCanvas canvas) =>
            canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x1a1238, 0), Colors.Rgb(0x1a1238, .86f));
    }
}
