namespace LanternStreet.Game.Shell.Readouts;

/// <summary>The time of day as a small pill, for places where hours are spent.</summary>
sealed class Hour : Row
{
    static readonly SKColor Moonlight = Colors.Rgb(0xffe6b8);

    readonly GameStage game;
    readonly Label clock = new("", TextStyle.Lead, SKColors.White);

    public Hour(GameStage game) : base(Gap.Tight)
    {
        this.game = game;
        this.WithSurface(Surfaces.Pill(Theme.Shadow.Fade(.3f)), (Gap.Inner, 0));
        MinHeight = 44;
        CanShrink = false;
        Add(new Icon("clock", 24, Moonlight));
        Add(clock);
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh() => clock.Text = $"{game.PlayerData.hour}:{game.PlayerData.minute:00}";
}
