using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The button that enlarges the warehouse with one press, by what the shop can use. It costs nothing.</summary>
static class RoomButton
{
    /// <param name="game">The stage.</param>
    /// <param name="done">Called when there is more room.</param>
    /// <param name="small">Whether there is only room for a small button, which does not say how much it adds.</param>
    /// <returns>Null if the warehouse cannot grow now.</returns>
    public static Button? Create(GameStage game, Action done, bool small = false)
    {
        var capacity = game.DataManager.ShopCapacity;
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
