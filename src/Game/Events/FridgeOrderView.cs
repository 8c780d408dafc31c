namespace LanternStreet.Game.Events;

/// <summary>The number of drinks to order for the office fridge, and their price. Made to fit a phone.</summary>
sealed class FridgeOrderView : Column
{
    readonly GameStage game;
    readonly Label terms = new("", TextStyle.Body.Strong);

    /// <summary>The number that the player has chosen.</summary>
    public int Amount { get; private set; }

    public int Price => game.DataManager.Fridge.CostOf(Amount);

    /// <summary>Called when the player has chosen another number.</summary>
    public Action? Changed { get; set; }

    public FridgeOrderView(GameStage game) : base(Gap.Tight)
    {
        this.game = game;
        this.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

        // A click beside the field must not count as a click on the dialogue.
        Touchable = true;
        var (min, max) = game.DataManager.Fridge.OrderLimits;
        Add(terms);
        Add(new AmountField(min, min, max) { Name = "fridge.amount", Changed = SetAmount });
        SetAmount(min);
    }

    void SetAmount(int amount)
    {
        Amount = amount;
        var funds = game.PlayerData.gameCompanyBase.funds;
        terms.Text = string.Format(game.Text(Txt.Terms), amount, Price, funds);
        Changed?.Invoke();
    }

    static class Txt
    {
        public const int Terms = 766116;
    }
}
