namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Says what an action that takes hours and coins costs besides: pay, or a day that ends overspent.</summary>
static class PriceWarning
{
    /// <summary>Returns one line for each such cost, or an empty text.</summary>
    public static string Of(GameStage game, int hours, long price) => string.Join(
        '\n',
        new[] { ShiftWarning.Of(game, game.DataManager.Work.PayLostIn(hours)), OverspendingWarning.Of(game, price) }.Where(line => line != null));
}
