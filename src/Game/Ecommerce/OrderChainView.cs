using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The way from visitors to orders to parcels on the next day. The station that holds it up is red. Below is the last day.</summary>
sealed class OrderChainView : Column
{
    public OrderChainView(GameStage game) : base(Gap.Tight)
    {
        var chain = new Row(Gap.Tight);
        foreach (var station in OrderStation.Of(game))
        {
            if (chain.Children.Count > 0) chain.Add(new Icon("right", 30, Theme.Soft));
            chain.Add(StationView(game, station).Grow());
        }
        Add(chain);
        Add(OrderStation.CreateAdvice(game, TextStyle.Note.Strong).Centered());

        var shop = game.PlayerData.businessCompanyBase;
        if (shop.DailyVisitors == 0) return;
        var lastDay = string.Format(
            game.Text(Txt.LastDay), WalletView.FormatMoney(game, shop.DailyVisitors), WalletView.FormatMoney(game, shop.LastDailyOrderCompleted),
            game.DataManager.ShopDays.LastOrderRate.ToString("#,0.#"));
        Add(new Label(lastDay, TextStyle.Tiny, Theme.Soft).Centered());
    }

    static Column StationView(GameStage game, OrderStation station) => new Column(Gap.Tiny)
    {
        new Row(Gap.Tight)
        {
            new IconTile(station.Icon, 48, station.IsStuck ? Theme.Bad : Theme.Info, round: true),
            new Column(0)
            {
                new Label(station.Name, TextStyle.Tiny, Theme.Soft).ShrinkToFit(),
                new Label(WalletView.FormatMoney(game, station.Expected), TextStyle.Head, station.IsStuck ? Theme.Bad : Theme.Text),
            }.Grow(),
        },
        new Row(Gap.Tight)
        {
            new Label(station.LimitName, TextStyle.Tiny, Theme.Soft).Grow(),
            new Label(WalletView.FormatMoney(game, station.Limit), TextStyle.Tiny.Strong, station.IsStuck ? Theme.Bad : Theme.Soft),
        },
    }.WithSurface(station.IsStuck ? Surfaces.Warm : Surfaces.Well, Gap.Inner);

    static class Txt
    {
        public const int LastDay = 770061;
    }
}
