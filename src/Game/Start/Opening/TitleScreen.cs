using LanternStreet.Game.Street.City;

namespace LanternStreet.Game.Start.Opening;

/// <summary>The street in the evening, its name, and the ways into it.</summary>
public sealed class TitleScreen : Scene
{
    const string Privacy = nameof(Privacy);
    const int Agreed = 1;
    const int HasBegun = 2;
    const int Evening = 20;
    const float LookAround = .5f;

    readonly TitleMenu menu;

    public TitleScreen(GameStage game) : base(game, senceID: 22)
    {
        Add(new Town(game.GameData, Light.Dusk, Season.Autumn, game.Random) { Strolls = true });
        Add(new Dusk());
        Add(new Logo());
        menu = AddChild(new TitleMenu(game));
    }

    /// <summary>Whoever has just agreed to play for the first time is shown no menu: the story begins.</summary>
    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(1, Evening);
        if (Game.Settings.GetInt(Privacy) != Agreed) return;
        Game.Settings.Set(Privacy, HasBegun);
        // The machine may have forgotten its settings, but not the lives.
        if (menu.AnythingSaved) return;
        menu.Visible = false;
        After(LookAround, menu.Begin);
    }

    /// <summary>The park grows dark, so that what is written in front of it can be read.</summary>
    sealed class Dusk : Node
    {
        const float Reach = 460;

        public Dusk()
        {
            Y = Stage.Height - Reach;
            Width = Stage.Width;
            Height = Reach;
            BitmapCacheMargin = 0;
        }

        protected override void Draw(SKCanvas canvas) =>
            canvas.GradientBox(0, 0, Width, Height, Colors.Rgb(0x1a1238, 0), Colors.Rgb(0x1a1238, .86f));
    }
}
