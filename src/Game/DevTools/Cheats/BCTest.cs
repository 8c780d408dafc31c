using LanternStreet.Core.DevTools;
using LanternStreet.Game.Ecommerce;

namespace LanternStreet.Game.DevTools.Cheats;

/// <summary>The developer panel of the online shop, opened in the office of a test build.</summary>
/// <param name="showComplains">Lets the complaints pass across the room.</param>
public sealed class BCTest(GameStage game, Action showComplains)
    : CheatSheet(game, game.Say("网店", "網路商店", "Online shop"), "")
{
    const int MostOrders = 10_000_000;

    ShopCheatRules Cheats => field ??= new ShopCheatRules(Life);

    BusinessCompanyBase Shop => Game.PlayerData.businessCompanyBase;

    private protected override IReadOnlyList<(string Name, Func<IEnumerable<Element>> Rows)> Pages =>
    [
        (Game.Say("数值", "數值", "Values"), ValueRows),
        (Game.Say("界面", "介面", "Screens"), ScreenRows),
    ];

    private protected override string Status => string.Format(
        Game.Say("资金 {0:#,0}　订单 {1:#,0}　昨天发出 {2:#,0}　投诉 {3}", "資金 {0:#,0}　訂單 {1:#,0}　昨天寄出 {2:#,0}　投訴 {3}",
            "funds {0:#,0}   orders {1:#,0}   parcels sent {2:#,0}   complaints {3}"),
        Shop.funds, Shop.DailyOrders, Shop.LastDailyOrderCompleted, Shop.complains.Count);

    IEnumerable<Element> ValueRows() =>
    [
        Buttons(Cheat("资金 +5000 万", "資金 +5000 萬", "Funds +50 million", Cheats.addMoney)),
        DaysRow(),
        WithAmount(Game.Say("每天的订单", "每天的訂單", "Orders a day"), 400, 0, MostOrders, Cheats.DailyOrders),
        WithAmount(Game.Say("昨天发出的包裹", "昨天寄出的包裹", "Parcels sent yesterday"), 100, 0, MostOrders, Cheats.SetLastDailyOrders),
        WithChoice(Game.GameData.AllMyCompanyInvests, row => Game.GameData.Pick(row.name, row.name_cht, row.name_eng),
            (Game.Say("加一笔投资", "加一筆投資", "Add the start-up"), row => Cheats.addInvest(row.id))),
    ];

    IEnumerable<Element> ScreenRows() =>
    [
        Buttons(
            Opener("八条投诉", "八則投訴", "Eight complaints", AddComplaints),
            Opener("本月报告", "本月報告", "Report of the month", () => new MonthReportPanel(Game, () => { }, () => { }, _ => { }).Open(Game))),
    ];

    void AddComplaints()
    {
        Cheats.addCpmplaint();
        showComplains();
    }
}
