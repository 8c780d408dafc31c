using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>What the shop can look forward to, and how near each is.</summary>
sealed class ProspectsView : Column
{
    const float PictureSize = 40;

    ProspectsView() : base(Gap.Tiny)
    {
    }

    /// <summary>Creates the view, or returns null if there is nothing left to reach.</summary>
    public static ProspectsView? Create(GameStage game)
    {
        var prospects = game.DataManager.ShopProspects.All.ToList();
        if (prospects.Count == 0) return null;
        var view = new ProspectsView();
        view.WithChildren(prospects.Select(prospect => new ProspectBar(
            game, prospect, PictureSize, ProgressOf(game, prospect), TextStyle.Note, ProspectBar.NameOf(game, prospect))));
        return view;
    }

    /// <summary>Says what the shop has of the funds or of the day's orders that it needs.</summary>
    static string ProgressOf(GameStage game, ShopProspect prospect) => string.Format(
        game.Text(prospect.Kind == ShopProspectKind.Office ? Txt.Funds : Txt.OrdersOfDay),
        WalletView.FormatMoney(game, prospect.Current), WalletView.FormatMoney(game, prospect.Required));

    static class Txt
    {
        public const int Funds = 774853;
        public const int OrdersOfDay = 774854;
    }
}
