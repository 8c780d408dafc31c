namespace LanternStreet.Game.DevTools;

/// <summary>Charts, the prize wheel, flip cards and the progress card.</summary>
static class ChartsPage
{
    static readonly string[] Prizes = ["coin", "heart", "gem", "food", "book", "gift", "star", "clover"];

    public static Node Make(GameStage game)
    {
        string Say(string simplified, string traditional, string english) => game.Say(simplified, traditional, english);
        var wheel = new Wheel(430, [.. Prizes.Select((icon, index) =>
            new WheelSector(icon, (index * 5 + 5).ToString(), KitSamples.Hue(index)))]);
        var spin = new Button(Say("转一次", "轉一次", "Spin")) { Kind = ButtonKind.Gem, Price = "5" };
        spin.Pressed = () => wheel.Spin(game.Random.Next(Prizes.Length));
        var working = new Working("place/gym", Say("再来两个！", "再來兩個！", "Two more!"),
            new Chip(Say("健康 +2", "健康 +2", "+2 health"), Theme.Good, "arm"),
            new Chip(Say("精力 −15", "精力 −15", "−15 energy"), Theme.Soft, "bolt"));
        working.SetProgress(.64f, Say("还有 12 分钟", "還有 12 分鐘", "12 minutes left"));

        return KitSamples.Board(Say("图表与运气", "圖表與運氣", "Charts and luck"),
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("五项能力", "五項能力", "Five abilities"),
                    new Radar(340, Abilities(game)).AlignSelf(Alignment.Center)),
                KitSamples.Card(Say("一条曲线", "一條曲線", "A course"),
                    new LineChart(220, ["1", "2", "3", "4", "5", "6", "7"], [96, 104, 99, 108, 103, 111, 118], Theme.Main)),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("转盘", "轉盤", "Wheel"), wheel.AlignSelf(Alignment.Center), spin.AlignSelf(Alignment.Center)),
                KitSamples.Card(Say("翻牌", "翻牌", "Cards to turn"), FlipCards(game)),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("需要时间", "需要時間", "It takes time"), working),
                KitSamples.Card(Say("每天卖多少", "每天賣多少", "Sold each day"), SalesChart()),
                new Column(Gap.Tight)
                {
                    new Row(Gap.Tight)
                    {
                        new Icon("info", 24, Theme.Price),
                        new Label(Say("小贴士", "小貼士", "A tip"), TextStyle.Body.Strong, Theme.Price),
                    },
                    new Label(Say("下雨天的咖啡馆最热闹。", "下雨天的咖啡館最熱鬧。", "The café is fullest when it rains."), TextStyle.Note),
                }.WithSurface(Surfaces.Warm, 20),
            });
    }

    public static RadarAxis[] Abilities(GameStage game) =>
    [
        new(game.Say("智力", "智力", "IQ"), .72f, "172", .6f),
        new(game.Say("社交", "社交", "Social"), .58f, "158", .5f),
        new(game.Say("远见", "遠見", "Foresight"), .46f, "146", .4f),
        new(game.Say("热情", "熱情", "Passion"), .66f, "166", .6f),
        new(game.Say("领导", "領導", "Leadership"), .81f, "181", .7f),
    ];

    static BarChart SalesChart()
    {
        var chart = new BarChart(190, KitSamples.Hue(2));
        chart.Run(AddDays());
        return chart;

        IEnumerable<Wait> AddDays()
        {
            int[] sold = [1250, 1180, 990, 870, 640, 910, 1420, 1330, 760];
            for (var day = 0; day < sold.Length; day++) yield return chart.Add((day + 1).ToString(), sold[day]);
        }
    }

    static Row FlipCards(GameStage game)
    {
        var row = new Row(Gap.Block) { Justify = Alignment.Center };
        foreach (var (index, icon) in ((string[])["clover", "gift", "heart"]).Index())
        {
            var card = new FlipCard(icon, game.Say("好运 +3", "好運 +3", "Luck +3"), KitSamples.Hue(5 + index));
            var isFaceUp = false;
            card.Pressed = () => card.Flip(isFaceUp = !isFaceUp);
            row.Add(card);
        }
        return row;
    }
}
