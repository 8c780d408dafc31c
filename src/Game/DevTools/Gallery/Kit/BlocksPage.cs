using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.DevTools;

/// <summary>Text styles, buttons, badges, toasts and rows.</summary>
static class BlocksPage
{
    const string OtherPerson = "7";

    public static Node Make(GameStage game)
    {
        string Say(string simplified, string traditional, string english) => game.Say(simplified, traditional, english);
        Button Button(string text, ButtonKind kind = ButtonKind.Main, string? icon = null, string? price = null,
            bool small = false) =>
            new(text, small) { Kind = kind, Icon = icon, Price = price };
        var goods = game.GameData.AllGoods;

        return KitSamples.Board(Say("积木", "積木", "Blocks"),
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("字", "字", "Letters"),
                    new Label("56 1,280", TextStyle.Figure),
                    new Label(Say("40 场所的名字", "40 場所的名字", "40 The name of a place"), TextStyle.Title),
                    new Label(Say("32 一句问话", "32 一句問話", "32 A question"), TextStyle.Head),
                    new Label(Say("28 一行的标题", "28 一行的標題", "28 The title of a row"), TextStyle.Lead),
                    new Label(Say(
                        "24 正文：读完它要<color=#2f69b8>三个晚上</color>，外加一壶茶。",
                        "24 正文：讀完它要<color=#2f69b8>三個晚上</color>，外加一壺茶。",
                        "24 Text: reading it takes <color=#2f69b8>three evenings</color> and a pot of tea.")),
                    new Label(Say("22 说明：茶要热的。", "22 說明：茶要熱的。", "22 Note: the tea should be hot."), TextStyle.Note, Theme.Soft),
                    new Label(Say("20 最小的字", "20 最小的字", "20 The smallest"), TextStyle.Tiny, Theme.Soft)),
                KitSamples.Card(Say("标记", "標記", "Marks"),
                    new Flow(Gap.Tight)
                    {
                        new Chip(Say("智力 +5", "智力 +5", "+5 IQ"), Theme.Info, "brain"),
                        new Chip(Say("健康 +2", "健康 +2", "+2 health"), Theme.Good, "arm"),
                        new Chip(Say("压力 +3", "壓力 +3", "+3 pressure"), Theme.Bad, "warn"),
                        new Chip("+320", Theme.Price, "coin"),
                    },
                    new Flow(Gap.Tight)
                    {
                        new Badge("3", Theme.Bad), new Badge(Say("新", "新", "New"), Theme.Info), new Badge("−30%", Theme.Good),
                        new Badge("Lv. 7", Theme.Gold),
                    },
                    new Row(Gap.Block)
                    {
                        new Portrait(ContactAppearance.Of(ContactId.Librarian), 60, new Badge("3", Theme.Bad)),
                        new Portrait(ContactAppearance.Of(ContactId.Coach), 60,
                            new IconTile("heart", 26, Theme.Bad, round: true)),
                        new Portrait(ContactAppearance.Of(ContactId.CafeOwner), 60),
                        new Portrait(Wardrobe.Shared.GetPerson(OtherPerson), 60, new Badge("Lv. 2", Theme.Gold)),
                    }),
                KitSamples.Card(Say("页签", "頁籤", "Tabs"),
                    new Tabs(Say("能力", "能力", "Abilities"), Say("履历", "履歷", "Work history"), Say("朋友", "朋友", "Friends"),
                        Say("奖状", "獎狀", "Awards"))),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("按钮", "按鈕", "Buttons"),
                    new Grid(2, Gap.Block)
                    {
                        Button(Say("去上班", "去上班", "Go to work")),
                        Button(Say("再想想", "再想想", "Not today"), ButtonKind.Secondary),
                        Button(Say("买", "買", "Buy"), price: "86"),
                        Button(Say("快一点", "快一點", "Faster"), ButtonKind.Gem, price: "12"),
                        Button(Say("辞职", "辭職", "Resign"), ButtonKind.Danger, "warn"),
                        Button(Say("收下", "收下", "Take it"), ButtonKind.Good, "gift"),
                        Button(Say("还没开门", "還沒開門", "Not open yet"), ButtonKind.Locked),
                        Button(Say("看日记", "看日記", "Diary"), ButtonKind.Secondary, "book"),
                    },
                    new Row(Gap.Inner)
                    {
                        Button(Say("小", "小", "Small"), small: true),
                        Button(Say("取消", "取消", "Cancel"), ButtonKind.Secondary, small: true),
                        Button(Say("买", "買", "Buy"), price: "28", small: true), new IconButton("plus"),
                        new IconButton("close", color: Theme.Soft),
                    }),
                KitSamples.Card(Say("状态", "狀態", "State"),
                    new StatBar(Say("精力", "精力", "Energy"), "bolt", KitSamples.Hue(5), .72f, "72 / 100"),
                    new StatBar(Say("健康", "健康", "Health"), "heart", KitSamples.Hue(4), .86f, "86 / 100", "+6"),
                    new StatBar(Say("压力", "壓力", "Pressure"), "warn", KitSamples.Hue(1), .31f, "31 / 100")),
                KitSamples.Card(Say("消息", "消息", "Messages"),
                    new Toast("check", Theme.Good, Say("存好了。海豚眨了眨眼。", "存好了。海豚眨了眨眼。", "Saved. The dolphin winks.")),
                    new Toast("heart", Colors.Rgb(0xff6f91), Say("季页更喜欢你了一点。", "季頁更喜歡你了一點。", "Paige likes you a little more."),
                        new Chip("+6", Theme.Bad, "heart"))),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("一行一行", "一行一行", "Rows"),
                    new Entry("mug", KitSamples.Hue(0), Say("热茶", "熱茶", "Hot tea"),
                        Say("精力 +15。晚上别喝第三杯。", "精力 +15。晚上別喝第三杯。", "Energy +15. Not a third one after supper."),
                        Button(Say("买", "買", "Buy"), price: "28", small: true), new Badge(Say("新", "新", "New"), Theme.Info)),
                    new Entry("lock", Colors.Rgb(0xb6aecb), Say("钟楼的钥匙", "鐘樓的鑰匙", "The key to the clock"),
                        Say("需要远见 80。", "需要遠見 80。", "Needs 80 foresight."),
                        Button(Say("还没有", "還沒有", "Not yet"), ButtonKind.Locked, small: true))),
                KitSamples.Card(Say("货架", "貨架", "Goods"),
                    new Grid(2, Gap.Inner).WithChildren(goods.Skip(2).Take(2).Select((good, index) => game.Goods(good, index)))),
            });
    }
}
