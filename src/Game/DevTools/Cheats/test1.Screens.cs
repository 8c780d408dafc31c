using LanternStreet.Engine.Sound;
using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Work;
using LanternStreet.Game.DevTools.Tools;
using LanternStreet.Game.Exam.University;
using LanternStreet.Game.Finance.Newspaper;
using LanternStreet.Game.MiniGames.Arcade.Boxing;
using LanternStreet.Game.MiniGames.Arcade.Bugs;
using LanternStreet.Game.MiniGames.Puzzle.Numbers;
using LanternStreet.Game.MiniGames.Puzzle.Triangles;
using LanternStreet.Game.Shell.Tips;
using LanternStreet.Game.Social.Phone;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools.Cheats;

// The page whose buttons open screens out of turn, play sounds and write diagnostics.
public sealed partial class test1
{
    const int SampleGoods = GoodsId.LanternForTwo;
    const int SampleEffect = 66;
    const int SampleBugs = 44;
    const int PhoneReward = 60501;

    EffectPlayback? loopedSound;
    Tween? shake;

    MapScene? Map => Game.Screen.Children.OfType<MapScene>().FirstOrDefault();

    protected override void OnExitStage()
    {
        base.OnExitStage();
        stopLoopSfx();
    }

    IEnumerable<Element> ScreenRows() =>
    [
        Buttons(
            Opener("地图引导", "地圖導覽", "The map's guide", () => Map?.OpenGuide()),
            Opener("季节卡片", "季節卡片", "The season's card", () => Map?.Add(new SeasonCard(Game, Season.Spring))),
            Opener("大学岁月", "大學時光", "The university years", () => Game.ShowScene(() => new UniversityEvent(Game))),
            Opener("报纸", "報紙", "The newspaper", () => ShowNewspaper.InitNewspaper(Game)),
            Opener("工作事件卡", "工作事件卡", "A work card", showCardPanel),
            Opener("拳击", "拳擊", "The boxing ring", () => new BoxingReadyPanel(Game).Open()),
            Opener("找漏洞", "找臭蟲", "The search for bugs", () => new FixBugGame(Game, SampleBugs, _ => { }).Open()),
            Opener("短信", "簡訊", "The messenger", () => new TaskDialogue(Game).Open(Game)),
            Opener("开发者工具", "開發者工具", "The developer tools", () => new ToolsPanel(Game).Open(Game)),
            Opener("三角拼图题", "三角拼圖題", "The triangle puzzles", () => new PuzzleTest(Game).Open(Game)),
            Opener("数字题", "數字題", "A number puzzle", () => new NumGamePanel(Game).Open()),
            Opener("纸条关卡", "紙條關卡", "The tile game's levels", () => new MatchLevelEdit(Game).Open(Game)),
            Cheat("奖励弹窗", "獎勵視窗", "The reward panel", showEffectItem),
            Cheat("所有提醒", "所有提醒", "All reminders", LifeCheats.RemindBtnTest),
            Opener("重新载入场景", "重新載入場景", "Reload the scene", () => Game.LoadScene(SceneName.Map))),
        Buttons(
            Cheat("播放音效", "播放音效", "Play a sound", () => Game.Sound.Play(SampleEffect)),
            Cheat("循环音效", "循環音效", "Loop a sound", playLoopSfx),
            Cheat("停止循环", "停止循環", "Stop the loop", stopLoopSfx),
            Cheat("抖动面板", "抖動面板", "Shake the panel", sk),
            Cheat("停止抖动", "停止抖動", "Stop shaking", stopSk)),
        Buttons(
            Cheat("输出证书", "輸出證書", "Log the certificates", showCer),
            Cheat("输出是否有电话", "輸出是否有電話", "Log whether a phone is owned", phoneTest),
            Cheat("输出语言设置", "輸出語言設定", "Log the language setting", ShowLan),
            Cheat("清除存档标题", "清除存檔標題", "Clear the captions of the saves", () => Life.Slots?.ClearCaptions())),
    ];

    void showCardPanel()
    {
        if (Life.WorkCards.Deal() is not { } dealt)
        {
            Game.GlobalTip.showTips(Game.Say("先找一份工作。", "先找一份工作。", "Take a job first."), 2);
            return;
        }
        var card = new cardBtn(Game, Employer.OfPlayer(Game), dealt) { Turned = () => { } };
        Game.Popups.Open(card.Dock(Alignment.Center, Alignment.Center), light: true);
    }

    void showEffectItem()
    {
        var sprite = Life.GetGoodsDataById(SampleGoods)!.sprite;
        new GetRewardPanel(Game).ShowPicture(showTip: true, Life.GetPropName(SampleGoods), $"goods/{sprite}");
    }

    void playLoopSfx() => loopedSound ??= Game.Sound.Play(Sfx.CallOut, loop: true);

    void stopLoopSfx()
    {
        loopedSound?.Stop();
        loopedSound = null;
    }

    void sk() => shake ??= Shake(reach: 20, seconds: 1).Then(() =>
    {
        shake = null;
        sk();
    });

    void stopSk()
    {
        shake?.Stop();
        shake = null;
        ResetVisualOffset();
    }

    void showCer()
    {
        foreach (var certificate in Game.PlayerData.cers) ErrorOutput.WriteLine(certificate.cerName);
    }

    void phoneTest() => ErrorOutput.WriteLine(Life.CheckOwnReward(PhoneReward) ? "yes" : "no");

    void ShowLan() => ErrorOutput.WriteLine($"{Game.Settings.GetInt(GameStage.LanguageKey)}");
}
