using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>What the shop can look forward to, and how near each is.</summary>
sealed class ProspectsView : Column
{
    const float MeterWidth = 200;
    const float IconSize = 30;

    ProspectsView() : base(Gap.Tiny)
    {
    }

    /// <summary>Creates the view, or returns null if there is nothing left to reach.</summary>
    public static ProspectsView? Create(GameStage game)
    {
        var prospects = game.DataManager.ShopProspects.All.ToList();
        if (prospects.Count == 0) return null;
        var view = new ProspectsView();
        view.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Tight));
        foreach (var prospect in prospects)
        {
            view.Add(new Row(Gap.Inner)
            {
                new Icon(IconOf(prospect.Kind), IconSize, Theme.Main),
                new Label(NameOf(game, prospect), TextStyle.Note.Strong).ShrinkToFit().Grow(),
                new Label(ProgressOf(game, prospect), TextStyle.Note, Theme.Soft),
                new Meter((float)prospect.Nearness, Theme.BrightGood).FixedWidth(MeterWidth),
            });
        }
        return view;
    }

    public static string IconOf(ShopProspectKind kind) => kind switch
    {
        ShopProspectKind.Goods => "box",
        ShopProspectKind.Office => "case",
        _ => "pie",
    };

    public static string NameOf(GameStage game, ShopProspect prospect) => prospect switch
    {
        { Supply: { } supply } => string.Format(game.Text(Txt.Goods), game.DataManager.ShopStock.NameOf(supply.id)),
        { Kind: ShopProspectKind.Office } => game.Text(Txt.Office),
        _ => game.Text(Txt.Investor),
    };

    /// <summary>Says what the shop has of the funds or of the day's orders that it needs.</summary>
    public static string ProgressOf(GameStage game, ShopProspect prospect) => string.Format(
        game.Text(prospect.Kind == ShopProspectKind.Office ? Txt.Funds : Txt.OrdersOfDay),
        WalletView.FormatMoney(game, prospect.Current), WalletView.FormatMoney(game, prospect.Required));

    static class Txt
    {
        public const int Goods = 774850;
        public const int Office = 774851;
        public const int Investor = 774852;
        public const int Funds = 774853;
        public const int OrdersOfDay = 774854;
    }
}
