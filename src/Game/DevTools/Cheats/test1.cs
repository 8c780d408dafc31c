using LanternStreet.Core.DevTools;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.DevTools.Cheats;

/// <summary>
/// The developer panel of a test build (<c>./play --dev</c>), opened from the cash on the map. Every button acts at once.
/// </summary>
public sealed partial class test1 : HeaderSheet
{
    const string ClipCountSetting = "RewardVideoLimit";
    const float PageHeight = 560;

    readonly GameStage game;
    readonly CheatRules cheats;
    readonly Column page = new(Gap.Block);
    readonly Label status = new("", TextStyle.Note);

    DataManager Life => game.DataManager;

    public test1(GameStage game) : base(
        null, game.Say("开发者面板", "開發者面板", "Developer panel"),
        game.Say("激励视频：", "獎勵影片：", "Rewarded videos: ") + game.Settings.GetInt(ClipCountSetting), Theme.Info)
    {
        this.game = game;
        cheats = new CheatRules(Life);
        (string Name, Func<IEnumerable<Element>> Rows)[] pages =
        [
            (game.Say("时间", "時間", "Time"), TimeRows),
            (game.Say("数值", "數值", "Values"), ValueRows),
            (game.Say("职业", "職業", "Career"), CareerRows),
            (game.Say("人物", "人物", "People"), PeopleRows),
            (game.Say("物品", "物品", "Things"), ThingRows),
            (game.Say("进度", "進度", "Progress"), ProgressRows),
            (game.Say("界面", "介面", "Screens"), ScreenRows),
        ];
        Add(new Tabs(pages.Select(tab => tab.Name)) { Changed = index => ShowPage(pages[index].Rows()) });
        Add(new ScrollArea(page).FixedHeight(PageHeight));
        Add(status);
        Add(new StateSubscription(game, ShowStatus));
        ShowPage(pages[0].Rows());
    }

    void ShowPage(IEnumerable<Element> rows)
    {
        page.Clear();
        foreach (var row in rows) page.Add(row);
    }

    void ShowStatus()
    {
        var player = game.PlayerData;
        var format = game.Say("{0}　现金 {1:#,0}　体力 {2}　压力 {3}　健康 {4}", "{0}　現金 {1:#,0}　體力 {2}　壓力 {3}　健康 {4}",
            "{0}   cash {1:#,0}   energy {2}   pressure {3}   health {4}");
        var date = $"{player.year}-{player.month}-{player.day} {player.hour:00}:{player.minute:00}";
        status.Text = string.Format(format, date, player.money, player.energy, player.press, player.healthy);
    }

    static Flow Buttons(params IEnumerable<Button> buttons) => new Flow(Gap.Tight).WithChildren(buttons);

    Button Cheat(string simplified, string traditional, string english, Action action) =>
        Cheat(game.Say(simplified, traditional, english), action);

    Button Cheat(string caption, Action action) => new(caption, small: true)
    {
        Kind = ButtonKind.Secondary,
        AllowsRapidPresses = true,
        Pressed = () =>
        {
            action();
            // A change of nothing, which makes the HUD show the fields that were written directly.
            Life.ChangePlayerPro(0);
        },
    };

    /// <summary>A button that closes the panel first.</summary>
    Button Opener(string simplified, string traditional, string english, Action open) =>
        Cheat(simplified, traditional, english, () =>
        {
            Close();
            open();
        });

    /// <summary>A number field, and a button that passes its value.</summary>
    Row WithAmount(string caption, int value, int min, int max, Action<int> action)
    {
        var amount = new AmountField(value, min, max);
        return new Row(Gap.Block) { amount.FixedWidth(600), Cheat(caption, () => action(amount.Value)) };
    }

    /// <summary>A list of table rows, and buttons that pass the selected row.</summary>
    Row WithChoice<T>(IEnumerable<T> rows, Func<T, string> nameOf, params (string Caption, Action<T> Action)[] buttons)
    {
        var choices = rows.ToList();
        var list = new Dropdown([.. choices.Select(nameOf)]);
        return new Row(Gap.Block) { list.FixedWidth(600) }
            .WithChildren(buttons.Select(button => Cheat(button.Caption, () => button.Action(choices[list.SelectedIndex]))));
    }
}
