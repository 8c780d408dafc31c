using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The whiteboard: what the next day brings, from visitors to parcels, where it is stuck, and what the shop's orders and funds open next.</summary>
sealed class ShopBoardView : Node
{
    const float Margin = 8;
    const float NumberWidth = 140;

    const float GoodsPictureSize = 26;
    const float IconSize = 24;

    /// <summary>Not each frame, because it takes time to find out what holds the shop up.</summary>
    const float SecondsBetweenLooks = .1f;

    readonly GameStage game;
    ShopOutlook? shownOutlook;
    List<ShopProspect> shownProspects = [];
    float secondsToNextLook;

    public ShopBoardView(GameStage game, SKRect board)
    {
        this.game = game;
        Width = board.Width;
        Height = board.Height;
        BitmapCacheMargin = 0;
    }

    protected override void Update(float seconds)
    {
        secondsToNextLook -= seconds;
        if (secondsToNextLook > 0) return;
        secondsToNextLook = SecondsBetweenLooks;
        var outlook = game.DataManager.ShopDays.Outlook;
        var prospects = game.DataManager.ShopProspects.All.ToList();
        if (outlook == shownOutlook && prospects.SequenceEqual(shownProspects)) return;
        (shownOutlook, shownProspects) = (outlook, prospects);
        Clear();
        var column = new Column(Gap.Tiny) { Padding = (Margin, 0) };
        column.Add(new Column(0)
            .WithChildren(OrderStation.Of(game).Select(station => NumberRow(station.Icon, station.Name, station.Expected, station.IsStuck))));
        column.WithChildren(ProspectRows());

        // It needs the whole width: people stand in front of the board's lower edge, and would hide a third line. The boss's head covers
        // the corner on the left, where a second line would begin.
        column.Add(OrderStation.CreateAdvice(game, TextStyle.Tiny.Strong).Centered());
        Add(column.Dock(Alignment.Stretch, Alignment.Start));
    }

    /// <summary>The next good has a row of its own. The next office and investor share one.</summary>
    IEnumerable<Element> ProspectRows()
    {
        foreach (var prospect in shownProspects.Where(prospect => prospect.Supply != null)) yield return GoodsBar(prospect);
        if (shownProspects.Where(prospect => prospect.Supply == null).ToList() is { Count: > 0 } others)
            yield return new Row(Gap.Tiny).WithChildren(others.Select(ShortBar));
    }

    ProspectBar GoodsBar(ShopProspect prospect) => new(
        game, prospect, GoodsPictureSize, string.Format(game.Text(Txt.OrdersForGoods), GameFunc.NumDispose2(prospect.Required, game.GameData.GameLanguage)),
        TextStyle.Tiny, game.DataManager.ShopStock.NameOf(prospect.Supply!.id));

    /// <summary>Names only what the shop needs. What it has stands on the plate.</summary>
    Element ShortBar(ShopProspect prospect)
    {
        var text = game.Text(prospect.Kind == ShopProspectKind.Office ? Txt.FundsForOffice : Txt.OrdersForInvestor);
        var required = GameFunc.NumDispose2(prospect.Required, game.GameData.GameLanguage);
        return new ProspectBar(game, prospect, IconSize, string.Format(text, required), TextStyle.Tiny).Grow();
    }

    Row NumberRow(string icon, string name, long number, bool isStuck)
    {
        var color = isStuck ? Theme.Bad : Theme.Text;
        return new Row(Gap.Tight)
        {
            new Icon(icon, 28, isStuck ? Theme.Bad : Theme.Info),
            new Label(name, TextStyle.Note, color).ShrinkToFit().Grow(),
            new Label(WalletView.FormatMoney(game, number), TextStyle.Body.Strong, color) { TextAlign = Align.Right }.FixedWidth(NumberWidth),
        };
    }

    static class Txt
    {
        public const int OrdersForGoods = 770139;
        public const int FundsForOffice = 774867;
        public const int OrdersForInvestor = 774868;
    }
}
