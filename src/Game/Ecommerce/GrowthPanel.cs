using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Ecommerce;

/// <summary>What makes the shop grow: adverts, the versions of its app, and investors.</summary>
public sealed class GrowthPanel : OfficeSheet
{
    public enum Page { Adverts, App, Investors }

    const float AdvertIconSize = 68;

    static readonly SKColor AdvertColor = Colors.Rgb(0xd9622b);

    static readonly string[] AdvertIcons = ["news", "bus", "radio", "film", "lantern", "duck"];

    readonly Column adverts = new(Gap.Tight);
    ScrollArea? advertList;
    Tabs? tabs;
    Page page;

    public GrowthPanel(GameStage game, Page page = Page.Adverts)
        : base(game, "rocket", Colors.Rgb(0xc7304e), game.Text(Txt.Title)) => this.page = page;

    /// <summary>How many things wait on all pages together.</summary>
    public static int CountNews(DataManager life) => Enum.GetValues<Page>().Sum(page => CountNews(life, page));

    /// <summary>The page on which something waits. Investors come before the app, because they may not stay.</summary>
    public static Page PageWithNews(DataManager life) => Enum.GetValues<Page>().LastOrDefault(page => CountNews(life, page) > 0);

    protected override IEnumerable<Element?> Fill()
    {
        tabs = new Tabs(
            Game.ShopText(BusinessCommonTxt.Adverts), Game.ShopText(BusinessCommonTxt.App), Game.ShopText(BusinessCommonTxt.Investors))
        {
            Name = "growth.page",
            SelectedIndex = (int)page,
            Changed = index => Show((Page)index),
        };
        yield return tabs;
        foreach (var element in page switch
        {
            Page.Adverts => FillAdverts(),
            Page.App => FillApp(),
            _ => [new FinancingView(Game) { Answered = ShowNews }.Grow()],
        }) yield return element;
        ShowNews();
    }

    void ShowNews()
    {
        foreach (var tab in Enum.GetValues<Page>()) tabs?.ShowCount((int)tab, CountNews(Life, tab));
    }

    /// <summary>1 if a version of the app can be started, or if an investor waits.</summary>
    static int CountNews(DataManager life, Page page) => page switch
    {
        Page.App when life.ShopApp.RefusalOfVersion() == null => 1,
        Page.Investors when life.ShopFinancing.HasNewInvestor => 1,
        _ => 0,
    };

    void Show(Page next)
    {
        page = next;
        Refresh();
    }

    IEnumerable<Element?> FillAdverts()
    {
        var shop = Game.PlayerData.businessCompanyBase;
        var servers = Life.ShopCapacity.VisitorsPerDay;
        yield return new Row(Gap.Tight)
        {
            new Chip(string.Format(Game.Text(Txt.ServersTake), Number(servers)), Theme.Info, "laptop"),
            new Chip(string.Format(Game.Text(Txt.VisitorsNow), Number(Life.ShopDays.Outlook.Visitors)), Theme.Info, "people"),
        };
        yield return new Label(Game.Text(Txt.FansStay), TextStyle.Note, Theme.Soft);
        yield return new Label(Game.Text(Txt.OneAtATime), TextStyle.Note.Strong, Theme.Soft);
        adverts.Clear();
        adverts.WithChildren(ShopAdvert.All.Select(AdvertRow));
        yield return advertList ??= new ScrollArea(adverts);

        Card AdvertRow(ShopAdvert advert)
        {
            var isRunning = shop.ADType == advert.Kind;
            var refusal = isRunning ? null : Life.ShopAdverts.RefusalOf(advert);
            var isTooDear = refusal != null && shop.ADEffectDays == 0;
            var fans = ShopDayRules.ExpectedFansOf(advert);
            var card = new Card { Padding = (Gap.Block, Gap.Inner) };
            card.Add(new Row(Gap.Block)
            {
                new IconTile(AdvertIcons[advert.Kind - 1], AdvertIconSize, AdvertColor),
                new Column(Gap.Tiny)
                {
                    new Row(Gap.Block)
                    {
                        new Label(Game.NameOf(advert), TextStyle.Lead),
                        new Label(string.Format(Game.Text(Txt.Days), advert.Days), TextStyle.Tiny.Strong, Theme.Soft),
                    },
                    isTooDear
                        ? new Label(Game.Text(refusal), TextStyle.Tiny, Theme.Bad)
                        : new Label(Game.ShopText(BusinessCommonTxt.AdvertTexts[advert.Kind - 1]), TextStyle.Tiny, Theme.Soft),
                    new Flow(Gap.Tight)
                    {
                        new Chip(string.Format(Game.Text(Txt.VisitorsADay), Range(advert.MinVisitors, advert.MaxVisitors)), Theme.Info, "people"),
                        new Chip(string.Format(Game.Text(Txt.FansWhoStay), Range(fans.Fewest, fans.Most)), Theme.Good, "heart"),
                    },
                }.Grow(),
                isRunning
                    ? new Badge(string.Format(Game.Text(Txt.DaysLeft), shop.ADEffectDays), Theme.Good)
                    : new Button(Game.Text(SharedTxt.Buy), small: true)
                    {
                        Name = $"advert.{advert.Kind}",
                        Price = Number(advert.Price),
                        Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
                        TooltipText = refusal == null ? null : Game.Text(refusal),
                        Pressed = () => Ask(advert),
                    },
            });
            return card;
        }
    }

    string Range(long fewest, long most) => fewest == most ? Number(most) : $"{Number(fewest)}–{Number(most)}";

    /// <summary>Asks before a campaign is bought, and warns if it brings more than the shop can take.</summary>
    void Ask(ShopAdvert advert)
    {
        var outlook = Life.ShopDays.Outlook;
        var mostVisitors = Life.ShopDays.MostVisitorsWith(advert);
        var warnings = new[]
        {
            mostVisitors >= outlook.MaxVisitors ? string.Format(Game.Text(Txt.ServersMayFail), Number(mostVisitors), Number(outlook.MaxVisitors)) : null,
            SalaryCheck.WarningOf(Game, advert.Price),
            outlook.Demand + Life.ShopDays.ExpectedOrdersOf(advert) > outlook.MaxParcels
                ? string.Format(Game.Text(Txt.PackersSendOnly), Number(outlook.MaxParcels))
                : null,
            advert.Days > 1 ? string.Format(Game.Text(Txt.BlocksOthers), advert.Days) : null,
        };
        new ConfirmDialog(
            AdvertIcons[advert.Kind - 1], AdvertColor, Game.NameOf(advert), string.Join("\n", warnings.OfType<string>()),
            new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(SharedTxt.Buy)) { Name = "advert.buy", Price = Number(advert.Price), Pressed = () => Buy(advert) }).Open(Game);
    }

    void Buy(ShopAdvert advert)
    {
        Life.ShopAdverts.Buy(advert);
        Game.Sound.Play(Sfx.TaskDone);
        Game.GlobalTip.showTips(Game.ShopText(BusinessCommonTxt.AdvertIsOut), 2);
        Refresh();
    }

    IEnumerable<Element?> FillApp()
    {
        var app = Life.ShopApp;
        if (app.NeedsFirstVersion) yield return new Label(Game.Text(Txt.FirstVersion), TextStyle.Lead);
        var refusal = app.RefusalOfVersion();
        yield return new Label(string.Format(Game.Text(Txt.AppExplanation), ShopAppRules.DaysPerVersion), TextStyle.Body);
        var effort = string.Format(Game.Text(Txt.VersionTakes), ShopAppRules.DaysPerVersion);
        yield return new Entry(
            "code", Colors.Rgb(0x2f69b8), NameOf(app.Version + 1),
            refusal == null ? effort : Game.Text(refusal),
            new Button(Game.Text(SharedTxt.Start))
            {
                Name = "app.start",
                Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
                Pressed = StartVersion,
            });
        yield return new ScrollList<int>([.. Enumerable.Range(1, app.Version).Reverse()], VersionRow, Gap.Tight).Grow();
    }

    /// <summary>A version that was begun, and how far it is.</summary>
    Card VersionRow(int version)
    {
        var daysLeft = version == Life.ShopApp.Version ? Life.ShopApp.DaysToRelease : 0;
        var state = daysLeft > 0 ? string.Format(Game.Text(Txt.DaysToRelease), daysLeft) : Game.Text(Txt.Released);
        var card = new Card();
        card.Add(new Row(Gap.Block)
        {
            new Label(NameOf(version), TextStyle.Lead).Grow(),
            new Label(state, TextStyle.Body, Theme.Soft),
        });
        card.Add(new Meter(1 - (float)daysLeft / ShopAppRules.DaysPerVersion, daysLeft > 0 ? Theme.BrightInfo : Theme.BrightGood));
        return card;
    }

    string NameOf(int version) => $"{Game.DataManager.GetBusinessContentById(BusinessCommonTxt.BeforeVersion)}{version}{VersionSuffix}";

    /// <summary>Chinese counts versions with a word after the number.</summary>
    string VersionSuffix => Game.GameData.GameLanguage == LanguageId.English ? "" : Game.ShopText(BusinessCommonTxt.AfterVersion);

    void StartVersion()
    {
        Life.ShopApp.StartVersion();
        Game.Sound.Play(Sfx.TaskDone);
        Refresh();
    }

    string Number(long value) => WalletView.FormatMoney(Game, value);

    static class Txt
    {
        public const int Title = 770070;
        public const int ServersTake = 770071;
        public const int VisitorsNow = 770072;
        public const int VisitorsADay = 774810;
        public const int FansWhoStay = 774846;
        public const int Days = 774847;
        public const int FansStay = 774811;
        public const int DaysLeft = 766187;
        public const int AppExplanation = 770074;
        public const int DaysToRelease = 770075;
        public const int Released = 770076;
        public const int VersionTakes = 770077;
        public const int OneAtATime = 770078;
        public const int BlocksOthers = 774216;
        public const int FirstVersion = 770079;
        public const int PackersSendOnly = 770063;
        public const int ServersMayFail = 774961;
    }

    static class BusinessCommonTxt
    {
        public const int Adverts = 10040;
        public const int App = 10042;
        public const int Investors = 10043;
        public const int BeforeVersion = 10080;
        public const int AfterVersion = 10081;
        public const int AdvertIsOut = 20022;

        // In the order of the adverts' kinds.
        public static readonly TextRange AdvertTexts = new(10067, 6);
    }
}
