using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shell.Shelves;

/// <summary>
/// The thing that was taken off the shelf: what it is good for, and one button; a second one uses what was bought.
/// </summary>
sealed class InHand : SelectionCard
{
    const int BuyIt = 18226;
    const int UseIt = 11457;

    /// <summary>Asks to be bought.</summary>
    public bool IsHinted { get; init; }

    public InHand(GameStage game, Ware ware) : base(ware.Icon, ware.Color, ware.Name, ware.About, ware.State)
    {
        Tell(ware.Effects.Select(effect => effect.ToChip()));
        Offer(new Button(game.Text(BuyIt))
        {
            Name = "shop.buy",
            Kind = ware.Missing != "" ? ButtonKind.Locked : ware.Gems ? ButtonKind.Gem : ButtonKind.Main,
            Price = ware.Gems && ware.Missing != "" ? null : ware.Price,
            Pressed = ware.Buy,
        }, ware.Missing);
        // Nobody has to go home to eat a bun while it is warm.
        if (ware.Use == null) return;
        Offer(new Button(game.Text(UseIt), small: true) { Name = "shop.use", Kind = ButtonKind.Secondary, Pressed = ware.Use });
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (IsHinted) Thing.Pulse(.12f);
    }
}
