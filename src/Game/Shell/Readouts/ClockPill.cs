namespace LanternStreet.Game.Shell.Readouts;

/// <summary>A small pill that shows the time of day and updates itself.</summary>
sealed class ClockPill : Row
{
    static readonly SKColor IconColor = Colors.Rgb(0xffe6b8);

    readonly GameStage game;
    readonly Label clock = new("", TextStyle.Lead, SKColors.White);

    public ClockPill(GameStage game) : base(Gap.Tight)
    {
        this.game = game;
        this.WithSurface(Surfaces.Pill(Theme.Shadow.Fade(.3f)), (Gap.Inner, 0));
        MinHeight = 44;
        CanShrink = false;
        Add(new Icon("clock", 24, IconColor));
        Add(clock);
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh() => clock.Text = $"{game.PlayerData.hour}:{game.PlayerData.minute:00}";
}
