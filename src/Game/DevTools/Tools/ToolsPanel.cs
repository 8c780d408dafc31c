/*
 * Gathers the developer tools under tabs. Each tab has a function that makes its elements, and
 * ShowPage clears the page and calls the one that was chosen. Tools are therefore made only when
 * their tab is opened, and made anew the next time: the calendar, for example, is back at the
 * game's date.
 */
using LanternStreet.Core.DevTools.Colliders;

namespace LanternStreet.Game.DevTools.Tools;

/// <summary>The tools of a test build: timers, a calendar, figures, a demo of achievements, box colliders and a connection test.</summary>
sealed class ToolsPanel : HeaderSheet
{
    const int CountdownSeconds = 15;

    readonly GameStage game;
    readonly Column page = new(Gap.Block);

    /// <summary>
    /// The first page is shown by a call of its own, after the tabs are added. firstPage is an
    /// index into pages, from 0 to 5.
    /// </summary>
    public ToolsPanel(GameStage game, int firstPage = 0)
        : base(null, game.Say("开发者工具", "開發者工具", "Developer tools"), "", Theme.Info)
    {
        this.game = game;
        (string Name, Func<IEnumerable<Element>> Rows)[] pages =
        [
            (game.Say("计时", "計時", "Timers"), TimerRows),
            (game.Say("日历", "日曆", "Calendar"), () => [new Calendar(game)]),
            (game.Say("人物", "人物", "Figures"), () => [new CharacterDisplay(game)]),
            (game.Say("成就", "成就", "Achievements"), () => [new DemoMissionView(game)]),
            (game.Say("碰撞盒", "碰撞盒", "Box colliders"), ColliderRows),
            (game.Say("连接", "連線", "Connection"), ConnectionRows),
        ];
        Add(new Tabs(pages.Select(tab => tab.Name)) { SelectedIndex = firstPage, Changed = ShowPage });
        Add(page);
        ShowPage(firstPage);

        void ShowPage(int index)
        {
            page.Clear();
            foreach (var row in pages[index].Rows()) page.Add(row);
        }
    }

    /// <summary>
    /// The timer without a callback counts up and ignores Start while it runs. The countdown begins
    /// again from 15 at each Start, and plays the sound when it reaches 0.
    /// </summary>
    IEnumerable<Element> TimerRows() =>
    [
        new FPSCounter(),
        new Timing(game, limit: 0),
        new Timing(game, CountdownSeconds, () => game.Sound.Play(Sfx.TaskDone)),
    ];

    IEnumerable<Element> ColliderRows()
    {
        var result = new Column(Gap.Block);
        var rules = new Options(columns: 3) { Changed = Show };
        rules.Add(new Label(game.Say("碰到表面的格子", "碰到表面的格子", "Cells at the surface"), TextStyle.Body).Centered());
        rules.Add(new Label(game.Say("中心在里面的格子", "中心在裡面的格子", "Centre inside"), TextStyle.Body).Centered());
        rules.Add(new Label(game.Say("整个在里面的格子", "整個在裡面的格子", "All corners inside"), TextStyle.Body).Centered());
        // Has to match the call of Show below, or the marked rule and the boxes on show would
        // differ.
        rules.SelectedIndex = 1;
        Show(1);
        return [rules, result];

        void Show(int rule)
        {
            var mesh = SampleMesh.Lantern();
            // The index follows the order in which the rules were added: 0 sets neither switch, 1
            // the first and 2 the second. Mesh and boxes are computed again for each choice.
            var boxes = new NewMeshCollider { avoidGapsInside = rule == 1, avoidExceedingMesh = rule == 2 }.Calculate(mesh);
            result.Clear();
            result.Add(new MeshColliderView(mesh, boxes));
            var format = game.Say("{0} 个三角形 → {1} 个盒子", "{0} 個三角形 → {1} 個盒子", "{0} triangles → {1} boxes");
            result.Add(new Label(string.Format(format, mesh.Triangles.Count / 3, boxes.Count), TextStyle.Body).Centered());
        }
    }

    IEnumerable<Element> ConnectionRows()
    {
        var address = new TextField { Text = game.Settings.GetString(WebSocketClient.AddressSetting, "wss://localhost:8800/v1/test") };
        var reply = new Label("", TextStyle.Body);
        // The client may answer on another thread, since its work goes on after the press. It only
        // puts text in this queue, and the tick of the label takes it out, one answer at a time,
        // so the label is not touched from outside.
        var answers = new System.Collections.Concurrent.ConcurrentQueue<string>();
        var client = new WebSocketClient(answers.Enqueue);
        reply.Tick(4, () =>
        {
            if (answers.TryDequeue(out var answer)) reply.Text = answer;
        });
        return
        [
            new LabeledField(game.Say("服务器地址", "伺服器位址", "Server address"), address),
            new Button(game.Say("连接", "連線", "Connect")) { Pressed = Connect }.AlignSelf(Alignment.Start),
            reply,
        ];

        void Connect()
        {
            game.Settings.Set(WebSocketClient.AddressSetting, address.Text);
            reply.Text = "…";
            // Not awaited, so the game runs on meanwhile. The reply, or the message of a
            // connection error, comes through the queue and replaces the dots.
            _ = client.WebSocket(address.Text);
        }
    }
}
