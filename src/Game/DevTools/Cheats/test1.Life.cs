using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.DevTools.Cheats;

// The pages whose buttons change the life.
public sealed partial class test1
{
    const int MaxDaysToSkip = 112;
    const int LastMatch3Level = 801;

    IEnumerable<Element> TimeRows() =>
    [
        Buttons(
            Cheat("+1 小时", "+1 小時", "+1 hour", LifeCheats.costOneHour),
            Cheat("+12 小时", "+12 小時", "+12 hours", LifeCheats.cost12Hour),
            Cheat("+1 天", "+1 天", "+1 day", LifeCheats.cost1Day),
            Cheat("+12 天，不休息", "+12 天，不休息", "+12 days without rest", LifeCheats.cost12days),
            Cheat("跳到明年冬天", "跳到明年冬天", "Jump to next year's winter", LifeCheats.ToM)),
        WithAmount(Game.Say("跳过天数", "跳過天數", "Skip days"), 7, 1, MaxDaysToSkip, LifeCheats.costDays),
        Buttons(
            Cheat("结束新手引导", "結束新手引導", "End the first day's guide", LifeCheats.NoGuide),
            Cheat("保存", "儲存", "Save", () => Life.SaveByJson(SaveLabel.Date))),
    ];

    IEnumerable<Element> ValueRows() =>
    [
        Buttons(
            Cheat("现金 = 1 万", "現金 = 1 萬", "Cash = 10,000", LifeCheats.SetMoney1W),
            Cheat("现金 +5000 万", "現金 +5000 萬", "Cash +50 million", LifeCheats.addMoney),
            Cheat("现金 = 0", "現金 = 0", "Cash = 0", LifeCheats.noMoney),
            Cheat("自由点数 +50", "自由點數 +50", "Talent points +50", LifeCheats.addPoint),
            Cheat("富裕出身", "富裕出身", "Rich family", LifeCheats.beRichMan),
            Cheat("没有住处", "沒有住處", "No home", LifeCheats.noHome)),
        Buttons(
        [
            Cheat("全部属性 +50", "全部屬性 +50", "All attributes +50", LifeCheats.addAttr50),
            .. AttributeStyle.All.Select(style => Cheat($"{Game.Text(style.NameTextId).Trim()} +50", () => LifeCheats.Add50(style.Kind))),
            Cheat("属性有增有减", "屬性有增有減", "Mixed change", LifeCheats.changeAttr),
            Cheat("游戏公司所需属性", "遊戲公司所需屬性", "Attributes for a game company", LifeCheats.gameCompanyAttr),
            Cheat("网店所需属性", "網店所需屬性", "Attributes for an online shop", LifeCheats.businessCompanyAttr),
        ]),
        Buttons(
            Cheat("体力 = 2", "體力 = 2", "Energy = 2", LifeCheats.EnergyIs2),
            Cheat("体力 −150", "體力 −150", "Energy −150", LifeCheats.badEnd),
            Cheat("压力 +20", "壓力 +20", "Pressure +20", LifeCheats.addpress20),
            Cheat("压力 = 0", "壓力 = 0", "Pressure = 0", LifeCheats.pressZero),
            Cheat("健康 +15", "健康 +15", "Health +15", LifeCheats.Add15Healthy),
            Cheat("健康 = 0", "健康 = 0", "Health = 0", LifeCheats.gameOver),
            Cheat("生病", "生病", "Fall ill", LifeCheats.getSick),
            Cheat("完全恢复", "完全恢復", "Recover", LifeCheats.goodbody)),
        WithAmount(Game.Say("改变体力", "改變體力", "Change energy"), 50, -150, 150, LifeCheats.changeEneryByValue),
        WithAmount(Game.Say("改变压力", "改變壓力", "Change pressure"), 50, -150, 150, LifeCheats.changePress),
        WithAmount(Game.Say("改变钻石", "改變鑽石", "Change diamonds"), 100, -1000, 1000, Life.changeDiamonds),
        WithAmount(Game.Say("改变信用", "改變信用", "Change credit"), 10, -100, 100, Life.setCreditValue),
    ];

    IEnumerable<Element> CareerRows() =>
    [
        WithChoice(Game.GameData.AllJobs, Life.GetJobName, (Game.Say("入职", "到職", "Take the job"), LifeCheats.AddNewJob)),
        WithChoice(Game.GameData.AllCertificates, Life.GetCertificateName,
            (Game.Say("获得证书", "獲得證書", "Get the certificate"), certificate => Life.GetCerById(certificate.id))),
        WithChoice(Game.GameData.AllProfessions, Life.GetProfessionName,
            (Game.Say("改为这个专业", "改為這個科系", "Change the major"), major => Life.changeProfession(major.id))),
        WithAmount(Game.Say("设置业绩", "設定業績", "Set performance"), 0, 0, 10_000, LifeCheats.SetJobValue),
        Buttons(
            Cheat("业绩 80%", "業績 80%", "Performance 80%", LifeCheats.AddJobTaskValue),
            Cheat("工时 +100", "工時 +100", "Hours worked +100", LifeCheats.addJobExp),
            Cheat("阅读 +80 小时", "閱讀 +80 小時", "Hours read +80", LifeCheats.addLibraryHour),
            Cheat("投稿 +5", "投稿 +5", "Submissions +5", LifeCheats.addWritingSubmissions),
            Cheat("中学毕业证", "中學畢業證書", "School diploma", LifeCheats.addDiploma)),
    ];

    IEnumerable<Element> PeopleRows() =>
    [
        WithChoice(Game.PlayerData.npcs, npc => Life.GetContactNameById(npc.id),
            (Game.Say("四颗心", "四顆心", "Four hearts"), npc => LifeCheats.NpcLevelTo4(npc.id)),
            (Game.Say("列入黑名单", "列入黑名單", "Blacklist"), npc => Life.inBlackListById(npc.id))),
        Buttons(
            Cheat("可恋爱的人满心", "可戀愛的人滿心", "All hearts for those one can court", LifeCheats.NpcTop),
            Cheat("四位熟人两颗心", "四位熟人兩顆心", "Two hearts for four hosts", LifeCheats.SJNB),
            Cheat("认识两位投资人", "認識兩位投資人", "Meet two investors", LifeCheats.sayHelloByNpcId),
            Cheat("五位朋友出资", "五位朋友出資", "Five friends pledge", LifeCheats.getRaisedByNpcId)),
        WithAmount(Game.Say("拥有游戏公司（办公室等级）", "擁有遊戲公司（辦公室等級）", "Own a game company of this office level"),
            3, 1, 3, LifeCheats.GiveGameCompany),
        Buttons(Cheat("游戏公司上市", "遊戲公司上市", "List the game company", LifeCheats.ListGameCompany)),
        Buttons(
            Cheat("公司资金 +800 万", "公司資金 +800 萬", "Company funds +8 million", LifeCheats.costFunds),
            Cheat("结转公司年度账目", "結轉公司年度帳目", "Close the company's yearly accounts", Life.StudioAccount.ResetGameCompanyFundFlu)),
    ];

    IEnumerable<Element> ThingRows() =>
    [
        WithChoice(Game.GameData.AllGoods, goods => Life.GetPropName(goods.shopId),
            (Game.Say("获得物品", "獲得物品", "Get one"), goods => LifeCheats.addPropById(goods.shopId))),
        WithChoice(Game.GameData.AllInvests, invest => Life.GetInvestName(invest.id),
            (Game.Say("获得投资", "獲得投資", "Get the investment"), invest => LifeCheats.addInvestById(invest.id))),
        Buttons(
            Cheat("电话", "電話", "A phone", LifeCheats.getPhone),
            Cheat("三件物品", "三件物品", "Three goods", LifeCheats.addProps),
            Cheat("两项投资", "兩項投資", "Two investments", LifeCheats.addinvests),
            Cheat("清空投资", "清空投資", "Remove all investments", LifeCheats.CleanAllInvest)),
    ];

    IEnumerable<Element> ProgressRows() =>
    [
        Buttons(
            Cheat("解锁所有建筑", "解鎖所有建築", "Unlock the buildings", LifeCheats.UnlockBuilding),
            Cheat("解锁摊位", "解鎖攤位", "Unlock the stall", LifeCheats.openStall),
            Cheat("重置每日礼物", "重設每日禮物", "Reset the daily gift", LifeCheats.cleanSignData),
            Cheat("数独提示 +100", "數獨提示 +100", "Sudoku hints +100", LifeCheats.AddSudokuTips),
            Cheat("小球回到第 1 关", "小球回到第 1 關", "Ball game to level 1", LifeCheats.ResetBallLevel)),
        WithAmount(Game.Say("设置三消关卡", "設定三消關卡", "Set the match-3 level"), 1, 1, LastMatch3Level, LifeCheats.ChangeMatch3Level),
    ];
}
