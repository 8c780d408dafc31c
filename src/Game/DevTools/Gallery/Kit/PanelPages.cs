/*
 * Builds a sample sheet of each kind for the gallery. Each page joins a key, a scene to stand
 * behind the sheet and a method that makes the sheet. Shop and LongList get their header from
 * Venue and add a body to it, while the others make their sheet directly. Names, goods, illnesses
 * and news come from the game's tables, so those tables must hold the rows picked here. Balances,
 * levels and ledgers are fixed text, and no handlers are set on the tabs and buttons.
 */
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.DevTools;

/// <summary>A mock-up of each kind of panel.</summary>
sealed class PanelPages : IGalleryPageSet
{
    /// <summary>
    /// Shop serves two pages, once over the city and once inside a room, so a change to it shows in
    /// both.
    /// </summary>
    public IEnumerable<GalleryPage> Pages =>
    [
        new("city-shop", SampleScenes.City, Shop),
        new("venue", SampleScenes.Room("shop"), Shop),
        new("list", SampleScenes.Room("hospital"), LongList),
        new("ask", SampleScenes.Room("home"), Question),
        new("side", SampleScenes.Room("home"), SidePanel),
        new("phone", SampleScenes.Room("cafe"), Bank),
        new("paper", SampleScenes.Room("cafe"), Newspaper),
    ];

    /// <summary>
    /// Lays out goods on the left and a narrow side column with the tip, the bag and a button on
    /// the right.
    /// </summary>
    static Sheet Shop(GameStage game)
    {
        // Takes the first four rows with onSale equal to 1 and a positive shopPrice, or fewer if
        // the table has fewer. Only the first card gets the badge; the rest pass null. Four cards
        // fill one row of the four-column grid below.
        var goods = game.GameData.AllGoods.Where(good => good is { onSale: 1, shopPrice: > 0 }).Take(4)
            .Select((good, index) => game.Goods(good, index,
                index == 0 ? new Badge(game.Say("新", "新", "New"), Theme.Info) : null));
        var tips = new Column(Gap.Inner)
        {
            new Row(Gap.Tight)
            {
                new Icon("info", 24, Theme.Price),
                new Label(game.Say("今日小贴士", "今日小貼士", "Tip of the day"), TextStyle.Body.Strong, Theme.Price),
            },
            new Label(game.Say(
                "全嫂卖你要的东西，外加一根绳子。", "全嫂賣你要的東西，外加一根繩子。", "Mrs Allgood sells you what you came for, plus string."), TextStyle.Note),
        }.WithSurface(Surfaces.Warm, 20);
        var panel = Venue(game, PlaceId.Shop);
        // The side column has a fixed width of 300, and the goods column grows into what is left.
        panel.Add(new Row(Gap.Edge)
        {
            new Column(Gap.Block)
            {
                new Tabs(game.Say("全部", "全部", "All"), game.Say("吃喝", "吃喝", "Food"), game.Say("书", "書", "Books"),
                    game.Say("礼物", "禮物", "Presents")),
                new Grid(4, Gap.Block).WithChildren(goods),
            }.Grow(),
            new Column(Gap.Block)
            {
                tips,
                Bag(game),
                new Space(),
                new Button(game.Say("都要", "都要", "Take it all")) { Icon = "cart" },
            }.AlignSelf(Alignment.Stretch).FixedWidth(300),
        });
        return panel;
    }

    /// <summary>
    /// Each inner pair of braces in the ledger is a call to its Add with a label and an amount. The
    /// total is text as well and is not summed, so change it by hand along with the rows.
    /// </summary>
    static Card Bag(GameStage game) => new(game.Say("你的袋子", "你的袋子", "Your bag"))
    {
        new Ledger { { game.Say("肉包", "肉包", "Pork Bun"), "× 2" }, { game.Say("绳子", "繩子", "String"), "× 1" } }
            .WithTotal(game.Say("一共", "一共", "Total"), "24"),
    };

    /// <summary>
    /// Gives the scrolling list a thousand rows, far more than fit in its height of 560.
    /// </summary>
    static Sheet LongList(GameStage game)
    {
        var data = game.GameData;
        var panel = Venue(game, PlaceId.Hospital);
        panel.FixedWidth = 1100;
        panel.Add(new Tabs(game.Say("看病", "看病", "Treatments"), game.Say("病历", "病歷", "Records"),
            game.Say("保险", "保險", "Insurance")));
        // Repeats the first ten illnesses: row 23 shows the one at position 3. ElementAt throws if
        // the table has fewer than ten. ToList does the lookups here, before the list is made.
        var rows = Enumerable.Range(0, 1000).Select(index => data.AllSicks.ElementAt(index % 10)).ToList();
        // The hue comes from the illness's id, not from its row, so an illness keeps its colour
        // each time it comes round. The price is the first entry of costMoney, which must not be
        // empty.
        panel.Add(new ScrollList<Sick>(rows, sick => new Entry("cross", KitSamples.Hue(sick.id),
            data.Pick(sick.name, sick.name_cht, sick.name_eng),
            data.Pick(sick.description, sick.description_cht, sick.description_eng),
            new Button(game.Say("治", "治", "Cure"), small: true) { Price = sick.costMoney[0].ToString() })).FixedHeight(560));
        return panel;
    }

    /// <summary>
    /// Asks whether to buy a house. The name, text and price come from the table, while the picture
    /// shows the home building and the chips are fixed.
    /// </summary>
    static Sheet Question(GameStage game)
    {
        var data = game.GameData;
        // Positions count from zero, so this is the second house, and the table needs at least
        // two.
        var house = game.GameData.AllHouses.ElementAt(1);
        return new ConfirmDialog(
            new FacadePicture(BuildingInfo.Of(PlaceId.Home), data, Light.Dusk, Season.Summer, .8f),
            data.Pick(house.name, house.name_cht, house.name_eng), data.Pick(house.info, house.info_cht, house.info_eng),
            new Flow(Gap.Tight)
            {
                new Chip(game.Say("压力 −1", "壓力 −1", "−1 pressure"), Theme.Good, "smile"),
                new Chip(game.Say("可养宠物", "可養寵物", "Pets welcome"), Theme.Info, "paw"),
            },
            new Button(game.Say("再想想", "再想想", "Let me think")) { Kind = ButtonKind.Secondary },
            new Button(game.Say("买下", "買下", "Buy it")) { Price = house.price.ToString("#,0") });
    }

    /// <summary>
    /// Shows the player's day with invented figures; only the radar's values come from elsewhere,
    /// from ChartsPage.
    /// </summary>
    static Sheet SidePanel(GameStage game)
    {
        // Each bar takes its filled part and its caption separately, such as .72 and "72 / 100".
        // Nothing ties the two together, so change both at once.
        return new SideSheet(game.Say("我的一天", "我的一天", "My day"), new Badge("Lv. 7", Theme.Gold))
        {
            new Tabs(game.Say("能力", "能力", "Abilities"), game.Say("履历", "履歷", "Records"), game.Say("朋友", "朋友", "Friends")),
            new Column { new Radar(300, ChartsPage.Abilities(game)).AlignSelf(Alignment.Center) }
                .WithSurface(Surfaces.Card, Gap.Inner),
            new Column(Gap.Block)
            {
                new StatBar(game.Say("精力", "精力", "Energy"), "bolt", KitSamples.Hue(5), .72f, "72 / 100"),
                new StatBar(game.Say("健康", "健康", "Health"), "heart", KitSamples.Hue(4), .86f, "86 / 100", "+6"),
                new StatBar(game.Say("压力", "壓力", "Pressure"), "warn", KitSamples.Hue(1), .48f, "48 / 100"),
            }.WithSurface(Surfaces.Card, 20),
            new Space(),
            new Grid(2, Gap.Block)
            {
                new Button(game.Say("看日记", "看日記", "Diary")) { Kind = ButtonKind.Secondary, Icon = "book" },
                new Button(game.Say("去睡觉", "去睡覺", "Go to bed")) { Icon = "moon" },
            },
        };
    }

    /// <summary>
    /// Held in a static field because it needs nothing from the game. It takes the size from the
    /// element it paints, so it fits whatever it is put on.
    /// </summary>
    static readonly Surface BalanceSurface = (canvas, on) =>
        canvas.GradientBox(0, 0, on.Width, on.Height, Theme.Good, Theme.Good.Darken(.2f), Corner.Card);

    /// <summary>
    /// The balance, the ledger and the chart are separate samples and are not worked out from each
    /// other. The chart has seven labels for its seven values.
    /// </summary>
    static Sheet Bank(GameStage game)
    {
        // The exclamation mark only quiets the compiler. If the table had no row for the bank,
        // reading bank.name would throw.
        var bank = game.GameData.AllSences.Find(PlaceId.Bank)!;
        return new PhoneSheet("22:47", game.GameData.Pick(bank.name, bank.name_cht, bank.name_eng), Colors.Rgb(0x2f8f83))
        {
            new Column(Gap.Tiny)
            {
                new Label(game.Say("余额", "餘額", "Balance"), TextStyle.Note, SKColors.White),
                new Label("12,860", TextStyle.Figure, SKColors.White),
            }.WithSurface(BalanceSurface, 20),
            new Grid(4)
            {
                new TileButton("piggy", KitSamples.Hue(1), game.Say("存钱", "存錢", "Save")),
                new TileButton("wallet", KitSamples.Hue(6), game.Say("取钱", "取錢", "Take out")),
                new TileButton("case", KitSamples.Hue(3), game.Say("贷款", "貸款", "Borrow")),
                new TileButton("chart", KitSamples.Hue(5), game.Say("基金", "基金", "Funds")),
            },
            new Card { new LineChart(170, ["1", "2", "3", "4", "5", "6", "7"], [102, 104, 101, 108, 112, 110, 118], Theme.Good) },
            new Card
            {
                new Ledger
                {
                    { game.Say("工资", "工資", "Wages"), "+1,400", Theme.Good },
                    { game.Say("房租", "房租", "Rent"), "−600" },
                    { game.Say("牛肉面", "牛肉麵", "Beef noodles"), "−36" },
                },
            },
        };
    }

    /// <summary>
    /// Prints a front page, with the lead story in the left column and small ads in the right.
    /// </summary>
    static Sheet Newspaper(GameStage game)
    {
        var data = game.GameData;
        // Gets a news text by type and by position within that type, counted from zero in table
        // order. News(1, 2) is the third row of type 1. ElementAt throws past the end, so the page
        // needs three rows of type 1, two of type 4 and one of type 5.
        string News(int type, int index)
        {
            var row = data.AllNews.Where(news => news.newsType == type).ElementAt(index);
            return data.Pick(row.newsContent, row.newsContent_cht, row.newsContent_eng);
        }

        return new Paper(1240)
        {
            Paper.Divider(3),
            Paper.PrintedLabel(game.Say("灯火日报", "燈火日報", "The Lantern Daily"), 62, bold: true).Centered(),
            Paper.Divider(3),
            new Row(Gap.Wide)
            {
                new Column(Gap.Inner)
                {
                    // The headline and the text under the picture are two separate news rows, so
                    // they need not tell the same story.
                    Paper.PrintedLabel(News(4, 0), 32, bold: true),
                    new Picture("place/cafe", 680, 320) { Light = Light.Morning, Radius = 4 },
                    Paper.PrintedLabel(News(4, 1), 24),
                }.Grow(1.75f),
                new Column(Gap.Inner)
                {
                    Paper.PrintedLabel(game.Say("小广告", "小廣告", "Small ads"), 28, bold: true),
                    Paper.PrintedLabel(News(1, 0), 22), Paper.Divider(1), Paper.PrintedLabel(News(1, 1), 22), Paper.Divider(1),
                    Paper.PrintedLabel(News(1, 2), 22),
                    Paper.Divider(1), Paper.PrintedLabel(News(5, 0), 22),
                }.Grow(),
            }.AlignChildren(Alignment.Start),
        };
    }

    /// <summary>
    /// Makes the header that Shop and LongList share: the building's picture, the place's name and
    /// two purses. The id is used both for the building and for the table row, so it must be known
    /// to both.
    /// </summary>
    static HeaderSheet Venue(GameStage game, int placeId)
    {
        var data = game.GameData;
        var spot = BuildingInfo.Of(placeId);
        // A missing row is not handled here and would throw at place.name.
        var place = data.AllSences.Find(placeId)!;
        var panel = new HeaderSheet(new FacadePicture(spot, data, Light.Dusk, Season.Summer, .6f),
            data.Pick(place.name, place.name_cht, place.name_eng),
            game.Say("风雨无阻", "風雨無阻", "Come rain or shine"), spot.Color);
        // Sample amounts, not the player's own; the second purse is the one for gems.
        panel.ShowPurse(new Purse("12,860"), new Purse("45", gems: true));
        return panel;
    }
}
