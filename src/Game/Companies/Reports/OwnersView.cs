using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies.Reports;

/// <summary>Who owns the company: a ring of shares, and beside it the owners. What each has put in is in a tooltip, because later shares cost more than the first ones.</summary>
sealed class OwnersView : Row
{
    const float RingSize = 360;
    const float PortraitSize = 84;

    /// <summary>Five and a half rows, so that a longer list shows that it goes on.</summary>
    const float MaxListHeight = 5.5f * (PortraitSize + Gap.Block);

    static readonly SKColor[] OwnerColors =
    [
        Colors.Rgb(0xf0806a), Colors.Rgb(0x5aa9e6), Colors.Rgb(0x43b89a), Colors.Rgb(0xf5b63a), Colors.Rgb(0xa78bfa), Colors.Rgb(0xe0688e),
        Colors.Rgb(0x7a9a3a), Colors.Rgb(0x4a6fae),
    ];

    public OwnersView(GameStage game) : base(Gap.Wide)
    {
        var life = game.DataManager;
        var rules = life.Shareholders;
        List<(Person Person, string Name, int Share, long Invested)> owners =
            [(PlayerAppearance.Of(game.PlayerData), game.Text(Txt.You), rules.OwnShare, rules.OwnInvestment)];
        owners.AddRange(rules.Investors.OrderByDescending(owner => owner.holding).Select(owner =>
            (ContactAppearance.Of(owner.npcId), life.GetContactNameById(owner.npcId), owner.holding, rules.InvestedBy(owner.npcId))));

        var parts = owners.Select((owner, i) => ((float)owner.Share, OwnerColors[i % OwnerColors.Length]));
        var figures = new Ledger();
        var isListed = life.Stocks.GetListedStockById(StockId.OwnCompany) != null;
        if (isListed)
        {
            figures.Add(game.Text(Txt.SharePrice), $"{life.Stocks.GetStockPriceRealTimeById(StockId.OwnCompany):#,0}");
            figures.Add(game.Text(Txt.SharesBought), $"{life.Stocks.SharesHeld(StockId.OwnCompany):#,0}");
        }
        Add(new Column(Gap.Edge)
        {
            new ShareRing([.. parts]) { Caption = $"{owners[0].Share}%" },
            isListed ? figures : null,
            isListed ? new Label(game.Text(Txt.TradedApart), TextStyle.Note, Theme.Soft) : null,
        }.FixedWidth(RingSize).AlignSelf(Alignment.Center));
        var list = new Column(Gap.Block);
        foreach (var (index, (person, name, share, invested)) in owners.Index())
        {
            var color = OwnerColors[index % OwnerColors.Length];
            var investedText = string.Format(game.Text(Txt.Invested), WalletView.FormatMoney(game, invested));
            list.Add(new Row(Gap.Block)
            {
                new Portrait(person, PortraitSize),
                new Column(Gap.Tight)
                {
                    new Label(name, TextStyle.Lead).ShrinkToFit(),
                    new Meter(share / 100f, color),
                }.Grow(),
                new Label($"{share}%", TextStyle.Head) { TextAlign = Align.Right, TooltipText = investedText }.FixedWidth(110),
            });
        }
        var height = owners.Count * (PortraitSize + Gap.Block) - Gap.Block;
        Add(new ScrollArea(list) { Name = "owners" }.FixedHeight(Math.Min(height, MaxListHeight)).Grow().AlignSelf(Alignment.Center));
    }

    /// <summary>A ring whose parts are as long as the shares. The player's own share stands in the middle.</summary>
    sealed class ShareRing(IReadOnlyList<(float Share, SKColor Color)> parts) : Element
    {
        const float HoleShare = .62f;
        const float GapDegrees = 1.5f;

        public required string Caption { get; init; }

        protected override SKSize Measure(float width) => new(RingSize, RingSize);

        protected override void Draw(SKCanvas canvas)
        {
            var bounds = SKRect.Create((Width - RingSize) / 2, (Height - RingSize) / 2, RingSize, RingSize);
            var total = parts.Sum(part => part.Share);
            var gap = parts.Count > 1 ? GapDegrees : 0;
            var start = -90f;
            foreach (var (share, color) in parts)
            {
                var sweep = 360 * share / total;
                if (sweep > 0) canvas.DrawArc(bounds, start, Math.Max(sweep - gap, GapDegrees), useCenter: true, Ink.Fill(color));
                start += sweep;
            }
            canvas.Dot(bounds.MidX, bounds.MidY, RingSize / 2 * HoleShare, Theme.Paper);
            var text = Paragraph.Layout(Caption, TextStyle.Figure, Language);
            text.Draw(canvas, Width / 2, (Height - text.Height) / 2, Theme.Text, Align.Center);
        }
    }

    static class Txt
    {
        public const int You = 11011;
        public const int Invested = 760578;
        public const int SharePrice = 766259;
        public const int SharesBought = 769734;
        public const int TradedApart = 769735;
    }
}
