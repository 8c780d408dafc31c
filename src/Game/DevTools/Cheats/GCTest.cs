using LanternStreet.Core.DevTools;
using LanternStreet.Game.GameCompany.Research;

namespace LanternStreet.Game.DevTools.Cheats;

/// <summary>The developer panel of the game company, opened in the office of a test build.</summary>
/// <param name="showBugs">Lets a bug fly to the counter from each of these desks, and from the boss.</param>
public sealed class GCTest(GameStage game, Action<IReadOnlyList<int>> showBugs)
    : CheatSheet(game, game.Say("游戏公司", "遊戲公司", "Game company"), "")
{
    const int LargestOffice = 3;
    const int LongestEventName = 30;

    static readonly int[] Investors = [ContactId.Angler, ContactId.TeaLady, ContactId.GrannyHou];

    StudioCheatRules Cheats => field ??= new StudioCheatRules(Life);

    GameCompanyBase Company => Game.PlayerData.gameCompanyBase;

    private protected override IReadOnlyList<(string Name, Func<IEnumerable<Element>> Rows)> Pages =>
    [
        (Game.Say("资金", "資金", "Money"), MoneyRows),
        (Game.Say("员工", "員工", "Staff"), StaffRows),
        (Game.Say("游戏", "遊戲", "Games"), GameRows),
        (Game.Say("奇遇", "奇遇", "Events"), EventRows),
        (Game.Say("玩家", "玩家", "Player"), PlayerRows),
        (Game.Say("当前项目", "目前專案", "This game"), ProjectRows),
    ];

    private protected override string Status => string.Format(
        Game.Say("资金 {0:#,0}　粉丝 {1:#,0}　第 {2} 年　办公室 {3} 级", "資金 {0:#,0}　粉絲 {1:#,0}　第 {2} 年　辦公室 {3} 級",
            "funds {0:#,0}   fans {1:#,0}   year {2}   office level {3}"),
        Company.funds, Company.fans, Company.years, Company.officeLevel);

    IEnumerable<Element> MoneyRows() =>
    [
        Buttons(
            Cheat("资金 +9000 万", "資金 +9000 萬", "Funds +90 million", Cheats.addMoney),
            Cheat("资金 −100 万", "資金 −100 萬", "Funds −1 million", Cheats.costAllFunds),
            Cheat("资金 = 1 亿", "資金 = 1 億", "Funds = 100 million", Cheats.duMoney),
            Cheat("粉丝 +1000", "粉絲 +1000", "Fans +1,000", Cheats.addFans),
            Cheat("公司 +1 年", "公司 +1 年", "Company a year older", Cheats.addYear)),
        Buttons(
            Cheat("交房租", "繳房租", "Pay the rent", Cheats.payRent),
            Cheat("本月收入 +3650 万", "本月收入 +3650 萬", "Earn 36.5 million this season", Cheats.InitAgedFundFlus),
            Cheat("账目翻到明年", "帳目翻到明年", "Close the year's accounts", Cheats.ResetFundFlu),
            Cheat("清空去年的账目", "清空去年的帳目", "Empty last year's accounts", Cheats.InitAgedFundFlus2),
            Cheat("加一笔投资", "加一筆投資", "Add a start-up", Cheats.AddIvest)),
        WithAmount(Game.Say("办公室等级", "辦公室等級", "Office level"), 1, 1, LargestOffice, Cheats.office),
    ];

    IEnumerable<Element> StaffRows() =>
    [
        WithChoice(Game.GameData.AllStaffs, row => Game.GameData.Pick(row.name, row.name_cht, row.name_eng),
            (Game.Say("招进来", "招進來", "Hire"), row => Cheats.addStaffById(row.id)),
            (Game.Say("请走", "請走", "Remove"), row => Cheats.cleanStaffById(row.id)),
            (Game.Say("累坏", "累壞", "Tire"), row => Cheats.changeStaffHp(row.id))),
        WithAmount(Game.Say("改变心情", "改變心情", "Change the mood"), 20, -150, 150, Cheats.changeStaffMp),
        Buttons(
            Cheat("忠诚 = 100", "忠誠 = 100", "Loyalty = 100", Cheats.loyaltys),
            Opener("每人一只虫子", "每人一隻蟲子", "A bug from everybody", () => showBugs(Cheats.BugBubble()))),
    ];

    IEnumerable<Element> GameRows() =>
    [
        Buttons(
            Cheat("三款在售", "三款在售", "Three games on sale", Cheats.addSold),
            Cheat("十款下架，满分", "十款下架，滿分", "Ten sold games with score 10", Cheats.addGame)),
        Buttons(
            Cheat("六项能力 = 9", "六項能力 = 9", "All qualities = 9", Cheats.techParas),
            Cheat("引擎 5 级", "引擎 5 級", "Engine level 5", Cheats.engineDevLvTest),
            Cheat("做完引擎", "做完引擎", "Finish the engine", Cheats.FinishEngine),
            Cheat("解锁引擎技术", "解鎖引擎技術", "Unlock all engine technology", Cheats.unlockAllGameEngineTech)),
        WithChoice(EnginePart.All, part => part.Name(Game),
            (Game.Say("解锁这类技术", "解鎖這類技術", "Unlock its technology"), part => Cheats.unlockGameEngineTech(part.Type))),
        Buttons(
            Cheat("结束首款游戏的引导", "結束首款遊戲的引導", "End the first game's guide", Cheats.changeGuideState),
            Cheat("重看首个引擎的引导", "重看首個引擎的引導", "Explain the first engine again", Cheats.EngineDevTest)),
    ];

    IEnumerable<Element> EventRows() =>
    [
        WithAmount(Game.Say("做完的游戏数", "做完的遊戲數", "Games finished"), 1, 1, 10, Cheats.SetGamesMade),
        WithAmount(Game.Say("资金（万）", "資金（萬）", "Funds, in 10,000"), 10, 0, 100_000, amount => Cheats.SetFunds(10_000L * amount)),
        WithChoice(Investors, Life.GetContactNameById, (Game.Say("给 20% 股份", "給 20% 股份", "Give 20 % of the shares"), Cheats.AddShareholder)),
        WithChoice(Game.GameData.AllBaseEventControls, NameOf, (Game.Say("排进奇遇", "排進奇遇", "Queue"), rule => Cheats.addEventById(rule.id))),
        Buttons(
            Cheat("两位熟人出资", "兩位熟人出資", "Two contacts invest", Cheats.addInvestorByNpcId),
            Cheat("答应参加游戏展", "答應參加遊戲展", "Accept the game show", Cheats.AcceptGameShow),
            Opener("游戏展", "遊戲展", "Game show", () => Game.Views.OpenCeremony(Life.GameShow.Hold(), () => { })),
            Opener("年会", "年會", "Annual meeting", () => Game.Views.OpenCeremony(Life.AnnualMeeting.Hold(), () => { })),
            Opener("上市", "上市", "Listing", ListCompany)),
    ];

    IEnumerable<Element> PlayerRows() =>
    [
        WithAmount(Game.Say("改变压力", "改變壓力", "Change pressure"), 50, -150, 150, Cheats.changePressValue),
        WithAmount(Game.Say("改变领导力", "改變領導力", "Change leadership"), 50, -1000, 1000, Cheats.changeLeadValue),
        Buttons(Cheat("体力 = 0", "體力 = 0", "Energy = 0", Cheats.EneryCost)),
        DaysRow(),
    ];

    /// <summary>An event's rule, with the start of the event's first line.</summary>
    string NameOf(BaseEventControl rule)
    {
        var dialogId = Game.GameData.AllBaseEvents.Find(rule.eventHeadID)?.dialogId ?? 0;
        var line = Game.GameData.AllBaseEventDialogs.Find(dialogId) is { } row
            ? Game.GameData.Pick(row.content, row.content_cht, row.content_eng)
            : "";
        return $"{rule.id} {(line.Length > LongestEventName ? $"{line[..LongestEventName]}…" : line)}";
    }

    void ListCompany()
    {
        if (Life.Listing.List() is { } listing) Game.Views.OpenCeremony(listing, () => { });
    }

    /// <summary>What the rules know about the game in development and the player does not see.</summary>
    IEnumerable<Element> ProjectRows()
    {
        var project = Company.myGameProject;
        for (var stage = 0; stage < StudioRules.LastStage; stage++)
        {
            var format = Game.Say("阶段 {0}：侧重 {1}，职位 {2}，进度 {3:0}", "階段 {0}：側重 {1}，職位 {2}，進度 {3:0}",
                "Stage {0}: focus {1}, job {2}, progress {3:0}");
            yield return new Label(
                string.Format(format, stage + 1, project.step_unlock[stage], project.step_job[stage], project.stepValue[stage]), TextStyle.Body);
        }
        yield return new Label(string.Join("  ", project.quality.Select(quality => $"{quality:#,0}")), TextStyle.Body);
    }
}
