namespace LanternStreet.Game.Shell.Readouts;

/// <summary>A small pill that shows the time of day and updates itself.</summary>
sealed class ClockPill : Row
{
    static readonly SKColor IconColor = Colors.Rgb(0xffe6b8);

    readonly GameStage game;
    readonly Label clock;

    /// <param name="game">The stage.</param>
    /// <param name="small">Makes it as low as a <see cref="HeaderNote"/>, to stand beside one.</param>
    public ClockPill(GameStage game, bool small = false) : base(small ? Gap.Tiny : Gap.Tight)
    {
        this.game = game;
        this.WithSurface(Surfaces.Pill(Theme.Shadow.Fade(.3f)), (Gap.Inner, small ? 1 : 0));
        MinHeight = small ? 0 : 44;
        CanShrink = false;
        clock = new Label("", small ? TextStyle.Note.Strong : TextStyle.Lead, SKColors.White);
        Add(new Icon("clock", small ? 20 : 24, IconColor));
        Add(clock);
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh() => clock.Text = $"{game.PlayerData.hour}:{game.PlayerData.minute:00}";
}
