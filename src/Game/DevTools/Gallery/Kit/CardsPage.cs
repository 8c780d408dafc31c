using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.DevTools;

/// <summary>List entries, ledgers, menu tiles and selectable cards.</summary>
static class CardsPage
{
    const int AuntieHua = 45;

    static readonly int[] Friends = [ContactId.Librarian, ContactId.CafeOwner, ContactId.Coach, AuntieHua];

    public static Node Make(GameStage game)
    {
        string Say(string simplified, string traditional, string english) => game.Say(simplified, traditional, english);
        return KitSamples.Board(Say("卡片", "卡片", "Cards"),
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("谁是朋友", "誰是朋友", "Who is a friend"),
                    [.. Friends.Select((id, index) => Friend(game, game.GameData.AllContacts.Find(id)!, 5 - index))]),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("一天的账", "一天的帳", "What a day comes to"), new Card(Say("星期三", "星期三", "Wednesday"))
                {
                    new Ledger
                    {
                        { Say("工资", "工資", "Wages"), "+220", Theme.Good },
                        { Say("两碗面", "兩碗麵", "Two bowls of noodles"), "−72" },
                        { Say("给鸭子的面包", "給鴨子的麵包", "Bread for the ducks"), "−4" },
                    }.WithTotal(Say("剩下", "剩下", "Left"), "+144"),
                }),
                KitSamples.Card(Say("去哪里", "去哪裡", "Where to"), new Grid(4, Gap.Tight)
                {
                    new TileButton("home", KitSamples.Hue(6), Say("家", "家", "Home")),
                    new BadgeAnchor(new TileButton("mail", KitSamples.Hue(2), Say("信", "信", "Letters")),
                        new Badge("2", Theme.Bad)),
                    new TileButton("map", KitSamples.Hue(5), Say("地图", "地圖", "Map")),
                    new TileButton("gear", KitSamples.Hue(3), Say("设置", "設定", "Settings")),
                }),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("挑一张", "挑一張", "Pick one"), Jobs(game)),
            });
    }

    static Entry Friend(GameStage game, Contact contact, int hearts) => new(
        new Portrait(ContactAppearance.Of(contact.id)),
        game.GameData.Pick(contact.name, contact.name_cht, contact.name_eng),
        game.Say("今天还没说过话。", "今天還沒說過話。", "You have not talked today."),
        new Column(Gap.Tight)
        {
            new Rating("heart", hearts, 5, Theme.Bad, 20),
            new Button(game.Say("打招呼", "打招呼", "Say hello"), small: true)
            {
                Kind = hearts == 5 ? ButtonKind.Main : ButtonKind.Secondary,
            },
        });

    static Column Jobs(GameStage game)
    {
        var data = game.GameData;
        var cards = new List<Card>();
        foreach (var (index, job) in data.AllJobs.Take(4).Index())
        {
            var card = new Entry("case", KitSamples.Hue(index + 2), data.Pick(job.jobName, job.jobName_cht, job.jobName_eng),
                mark: new Chip(job.money.ToString(), Theme.Price, "coin"))
            { IsSelected = index == 1 };
            card.Pressed = () => cards.ForEach(each => each.IsSelected = each == card);
            cards.Add(card);
        }
        cards[^1].Disabled = true;
        return new Column(Gap.Inner).WithChildren(cards);
    }
}
