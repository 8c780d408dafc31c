using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shell.Shelves;

/// <summary>The card of the selected shelf item: its effects, a Buy button, and a Use button if it can be used.</summary>
sealed class InHand : SelectionCard
{
    /// <summary>Whether the item's icon pulses, to suggest buying it.</summary>
    public bool IsHinted { get; init; }

    public InHand(GameStage game, Ware item)
        : base(item.Icon, item.Color, item.Name, item.About, item.StockText)
    {
        Tell(item.Effects.Select(effect => effect.ToChip()));

        var isRefused = item.Missing != "";
        var enabledKind = item.CostsDiamonds ? ButtonKind.Gem : ButtonKind.Main;
        var buyButton = new Button(game.Text(SharedTxt.Buy))
        {
            Name = "shop.buy",
            Kind = isRefused ? ButtonKind.Locked : enabledKind,
            Price = item.CostsDiamonds && isRefused ? null : item.Price,
            Pressed = item.Buy,
        };
        Offer(buyButton, item.Missing);

        if (item.Use == null) return;
        Offer(new Button(game.Text(SharedTxt.Use), small: true)
        {
            Name = "shop.use",
            Kind = ButtonKind.Secondary,
            Pressed = item.Use,
        });
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsHinted) Thing.Pulse(.12f);
    }
}
