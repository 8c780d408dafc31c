namespace LanternStreet.Game.DevTools;

/// <summary>What panels are mostly made of: people, bills, menus, and cards to choose from.</summary>
static class CardsPage
{
    static readonly int[] Friends = [27, 39, 26, 45];

    public static Node Make(GameStage stage)
    {
        string Say(string simplified, string traditional, string english) => stage.Say(simplified, traditional, english);
        return Samples.Board(Say("卡片", "卡片", "Cards"),
            new Column(Gap.Edge)
            {
                Samples.Card(Say("谁是朋友", "誰是朋友", "Who is a friend"),
                    [.. Friends.Select((id, index) => Friend(stage, stage.GameData.AllContacts.Find(id)!, 5 - index))]),
            },
            new Column(Gap.Edge)
            {
                Samples.Card(Say("一天的账", "一天的帳", "What a day comes to"), new Card(Say("星期三", "星期三", "Wednesday"))
                {
                    new Ledger
                    {
                        { Say("工资", "工資", "Wages"), "+220", Role.Good },
                        { Say("两碗面", "兩碗麵", "Two bowls of noodles"), "−72" },
                        { Say("给鸭子的面包", "給鴨子的麵包", "Bread for the ducks"), "−4" },
                    }.Total(Say("剩下", "剩下", "Left"), "+144"),
                }),
                Samples.Card(Say("去哪里", "去哪裡", "Where to"), new Grid(4, Gap.Tight)
                {
                    new TileButton("home", Samples.Hue(6), Say("家", "家", "Home")),
                    new Marked(new TileButton("mail", Samples.Hue(2), Say("信", "信", "Letters")), new Badge("2", Role.Bad)),
                    new TileButton("map", Samples.Hue(5), Say("地图", "地圖", "Map")),
                    new TileButton("gear", Samples.Hue(3), Say("设置", "設定", "Settings")),
                }),
            },
            new Column(Gap.Edge)
            {
                Samples.Card(Say("挑一张", "挑一張", "Pick one"), Jobs(stage)),
            });
    }

    static Entry Friend(GameStage stage, Contact who, int hearts) => new(
        new Portrait(Wardrobe.Shared.Who(who.id.ToString())), stage.GameData.Pick(who.name, who.name_cht, who.name_eng),
        stage.Say("今天还没说过话。", "今天還沒說過話。", "You have not talked today."),
        new Column(Gap.Tight)
        {
            new Rating("heart", hearts, 5, Role.Bad, 20),
            new Button(stage.Say("打招呼", "打招呼", "Say hello"), small: true)
            {
                Kind = hearts == 5 ? ButtonKind.Main : ButtonKind.Quiet,
            },
        });

    static Column Jobs(GameStage stage)
    {
        var data = stage.GameData;
        var cards = new List<Card>();
        foreach (var (job, index) in data.AllJobs.Take(4).Select((job, index) => (job, index)))
        {
            var card = new Entry("case", Samples.Hue(index + 2), data.Pick(job.jobName, job.jobName_cht, job.jobName_eng),
                mark: new Chip(job.money.ToString(), Role.Price, "coin"))
            { On = index == 1 };
            card.Pressed = () => cards.ForEach(each => each.On = each == card);
            cards.Add(card);
        }
        cards[^1].Disabled = true;
        return new Column(Gap.Inner).Holding(cards);
    }
}
