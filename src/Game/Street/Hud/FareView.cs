using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Street.Hud;

/// <summary>Shows the time, energy and coins that a trip costs, below a button of the dock that starts one.</summary>
sealed class FareView : Row
{
    const float IconSize = 20;

    readonly GameStage game;
    readonly Label minutes = new("", TextStyle.Tiny, SKColors.White);
    readonly Label energy = new("", TextStyle.Tiny, SKColors.White);
    readonly Label coins = new("", TextStyle.Tiny, SKColors.White);

    public FareView(GameStage game) : base(Gap.Tight)
    {
        this.game = game;
        Justify = Alignment.Center;
        Add(minutes);
        Add(new Row { new Icon("bolt", IconSize, Colors.Rgb(0x6fe0bd)), energy });
        Add(new Row(2) { new Icon("coin", IconSize, Theme.Gold), coins });
        Add(new StateSubscription(game, Refresh));
    }

    void Refresh()
    {
        var cost = game.DataManager.Trips.CostFromHere;
        minutes.Text = string.Format(game.Text(StreetTxt.Minutes), cost.Minutes);
        energy.Text = $"−{cost.Energy}";
        coins.Text = $"−{cost.Coins}";
    }
}
