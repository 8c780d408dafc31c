namespace LanternStreet.Game.Ecommerce;

/// <summary>The button that enlarges the warehouse with one press, by all that the shop can use. It costs nothing.</summary>
static class RoomButton
{
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when there is more room.</param>
    /// <param name="unitsToBuy">What the player is about to buy.</param>
    /// <returns>Null if there is room enough, or if the warehouse cannot grow now.</returns>
    public static Button? Create(GameStage game, Action done, int unitsToBuy = 0)
    {
        var capacity = game.DataManager.ShopCapacity;
        if (!capacity.NeedsStorage(unitsToBuy)) return null;
        var units = capacity.UsefulStorage;
        if (units == 0) return null;
        return new Button(game.Text(Txt.MoreRoom), small: true)
        {
            Name = "stock.room",
            Kind = ButtonKind.Secondary,
            Pressed = () =>
            {
                capacity.AddStorage(units);
                game.Sound.Play(Sfx.TaskDone);
                done();
            },
        };
    }

    static class Txt
    {
        public const int MoreRoom = 774980;
    }
}
