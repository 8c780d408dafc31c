namespace LanternStreet.Game.DevTools.Cheats;

/// <summary>The developer panel of a test build (<c>./play --dev</c>), opened from the cash on the map.</summary>
public sealed partial class test1(GameStage game) : CheatSheet(
    game, game.Say("开发者面板", "開發者面板", "Developer panel"),
    game.Say("激励视频：", "獎勵影片：", "Rewarded videos: ") + game.Settings.GetInt(ClipCountSetting))
{
    const string ClipCountSetting = "RewardVideoLimit";

    private protected override IReadOnlyList<(string Name, Func<IEnumerable<Element>> Rows)> Pages =>
    [
        (Game.Say("时间", "時間", "Time"), TimeRows),
        (Game.Say("数值", "數值", "Values"), ValueRows),
        (Game.Say("职业", "職業", "Career"), CareerRows),
        (Game.Say("人物", "人物", "People"), PeopleRows),
        (Game.Say("物品", "物品", "Things"), ThingRows),
        (Game.Say("进度", "進度", "Progress"), ProgressRows),
        (Game.Say("界面", "介面", "Screens"), ScreenRows),
    ];

    private protected override string Status
    {
        get
        {
            var player = Game.PlayerData;
            var format = Game.Say("{0}　现金 {1:#,0}　体力 {2}　压力 {3}　健康 {4}", "{0}　現金 {1:#,0}　體力 {2}　壓力 {3}　健康 {4}",
                "{0}   cash {1:#,0}   energy {2}   pressure {3}   health {4}");
            var date = $"{player.year}-{player.month}-{player.day} {player.hour:00}:{player.minute:00}";
            return string.Format(format, date, player.money, player.energy, player.press, player.healthy);
        }
    }
}
