namespace LanternStreet.Game.Shell.Readouts;

/// <summary>
/// A small pill for the header of a place where money is spent. It says that the day already ends with more outlay than income, so
/// that the pressure comes whatever else the player buys. Hidden on any other day.
/// </summary>
sealed class OverspentPill : Row
{
    readonly GameStage game;

    public OverspentPill(GameStage game)
    {
        this.game = game;
        this.WithSurface(Surfaces.Pill(Theme.Bad.ForText()), (Gap.Inner, 1));
        CanShrink = false;
        Add(new Label(OverspendingWarning.ShortTextOf(game), TextStyle.Note.Strong, SKColors.White));
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh() => Visible = game.DataManager.Sleep.IsDayOverspent;
}
