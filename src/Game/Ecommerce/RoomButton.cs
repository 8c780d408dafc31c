using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The button that enlarges the warehouse with one press, by all that the shop can use. It costs nothing.</summary>
static class RoomButton
{
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when there is more room.</param>
    /// <param name="small">Whether there is only room for a small button, which does not say how much it adds.</param>
    /// <param name="unitsToBuy">What the player is about to buy.</param>
    /// <returns>Null if there is room enough, or if the warehouse cannot grow now.</returns>
    public static Button? Create(GameStage game, Action done, bool small = false, int unitsToBuy = 0)
    {
        var capacity = game.DataManager.ShopCapacity;
        if (!capacity.NeedsStorage(unitsToBuy)) return null;
        var units = capacity.UsefulStorage;
        if (units == 0) return null;
        var text = small ? game.Text(Txt.MoreRoom) : string.Format(game.Text(Txt.RoomForMore), WalletView.FormatMoney(game, units));
        return new Button(text, small)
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
        public const int RoomForMore = 774971;
        public const int MoreRoom = 774980;
    }
}
