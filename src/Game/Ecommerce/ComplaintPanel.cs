using LanternStreet.Game.Companies;

namespace LanternStreet.Game.Ecommerce;

/// <summary>The customers' open complaints. They are forgotten at the end of the week; until then, many of them cost orders.</summary>
public sealed class ComplaintPanel : OfficeSheet
{
    const double ThanksSeconds = 4;

    static readonly (int Count, int TextId)[] Limits =
    [
        (ShopComplaintRules.FewComplaints, Txt.FewerOrders),
        (ShopComplaintRules.SomeComplaints, Txt.FarFewerOrders),
        (ShopComplaintRules.ManyComplaints, Txt.FansLeave),
    ];

    /// <summary>Stays, so that it keeps how far it is scrolled.</summary>
    readonly ScrollList<BusinessComplain> list;

    public ComplaintPanel(GameStage game) : base(game, "chat", Colors.Rgb(0xb94714), game.ShopText(BusinessCommonTxt.Title)) =>
        list = new ScrollList<BusinessComplain>([], ComplaintRow, Gap.Tight) { EmptyText = game.Text(Txt.NoComplaints) };

    protected override IEnumerable<Element?> Fill()
    {
        var complaints = Game.PlayerData.businessCompanyBase.complains;
        var isWeekDone = Life.OnlineShop.IsWeekDone;
        var limits = new Row(Gap.Tight);
        foreach (var (count, textId) in Limits)
        {
            var isPassed = complaints.Count > count;
            limits.Add(new Chip(string.Format(Game.Text(textId), count), isPassed ? Theme.Bad : Theme.Soft, isPassed ? "warn" : null));
        }
        yield return new StatBar(
            Game.ShopText(BusinessCommonTxt.Title), "chat", complaints.Count > ShopComplaintRules.FewComplaints ? Theme.BrightBad : Theme.BrightGood,
            (float)complaints.Count / ShopComplaintRules.ManyComplaints, $"{complaints.Count}");
        yield return limits;
        list.Items = [.. complaints];
        yield return list;

        // Below the list, because the complaints are there to be read.
        yield return new Row(Gap.Block)
        {
            new Label(Game.Text(isWeekDone ? Txt.EndWithReport : Txt.Forgotten), TextStyle.Note, Theme.Soft).Grow(),
            complaints.Count < 2 || isWeekDone ? null : new Button(Game.Text(Txt.SettleAll)) { Name = "complaint.settle.all", Pressed = SettleAll },
        };
    }

    Entry ComplaintRow(BusinessComplain complaint) => new(
        IconOf(complaint), Theme.Info, Game.ShopText(complaint.userId), Game.ShopText(complaint.infoId),
        Life.OnlineShop.IsWeekDone ? null : new Button(Game.Text(Txt.Settle), small: true)
        {
            Name = "complaint.settle",
            Kind = ButtonKind.Secondary,
            AllowsRapidPresses = true,
            Pressed = () => Do(() => Life.ShopComplaints.Settle(complaint)),
        });

    /// <summary>Shows what would help: packers, servers or goods.</summary>
    string IconOf(BusinessComplain complaint) => Game.GameData.AllBusinessCommons.Find(complaint.infoId)?.type switch
    {
        ComplaintKind.Waiting => "truck",
        ComplaintKind.App => "laptop",
        _ => "box",
    };

    /// <summary>Leaves nothing to do here, so the panel closes. One of the customers says thanks.</summary>
    void SettleAll()
    {
        var customer = Game.ShopText(Game.PlayerData.businessCompanyBase.complains[0].userId);
        Life.ShopComplaints.SettleAll();
        Close();
        Game.GlobalTip.showTips(string.Format(Game.TextInTurn(Txt.Thanks.Ids), customer), ThanksSeconds);
    }

    void Do(Action action)
    {
        action();
        Refresh();
    }

    static class Txt
    {
        public const int EndWithReport = 774973;
        public const int FewerOrders = 770090;
        public const int FarFewerOrders = 770091;
        public const int FansLeave = 770092;
        public const int NoComplaints = 770093;
        public const int Settle = 770094;
        public const int Forgotten = 770095;
        public const int SettleAll = 770096;
        public static readonly TextRange Thanks = new(774230, 8);
    }

    static class BusinessCommonTxt
    {
        public const int Title = 10044;
    }
}
