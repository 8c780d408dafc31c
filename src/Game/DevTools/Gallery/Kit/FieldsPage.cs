/*
 * Builds the gallery page for input controls, in three columns of cards. The controls get sample
 * values and are not tied to game data; no handler here passes on what is entered. Only the check
 * boxes react to each other, through the handlers set in CheckBoxes. That method and
 * TooltipButtons fill a card each, and WithChosen lets Make set a selection in the middle of an
 * expression.
 */
namespace LanternStreet.Game.DevTools;

/// <summary>Input controls: text fields, sliders, options and check boxes.</summary>
static class FieldsPage
{
    /// <summary>
    /// The position in this list also picks the hue of the tile, so a new order changes the
    /// colours.
    /// </summary>
    static readonly string[] Icons = ["pad", "puzzle", "duck", "lantern", "ship", "tower", "paw", "noodles"];

    public static Node Make(GameStage game)
    {
        // Shortens the calls below. The helpers outside Make take the game instead, as they cannot
        // see this local function.
        string Say(string simplified, string traditional, string english) => game.Say(simplified, traditional, english);
        return KitSamples.Board(Say("填写与选择", "填寫與選擇", "Fields and choices"),
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("填写", "填寫", "Fill in"),
                    new LabeledField(Say("你的名字", "你的名字", "Your name"),
                        new TextField { Placeholder = Say("写在这里", "寫在這裡", "Write here") }),
                    new LabeledField(Say("存多少", "存多少", "How much to save"), new AmountField(1200, 0, 12_800, 100)),
                    new Grid(2, Gap.Block)
                    {
                        new LabeledField(Say("几个", "幾個", "How many"), new Stepper(3, 1, 99)),
                        new LabeledField(Say("哪种茶", "哪種茶", "Which tea"),
                            new Dropdown([Say("茉莉", "茉莉", "Jasmine"), Say("陈年", "陳年", "Aged"),
                                Say("别人的", "別人的", "Somebody else's")])),
                        new LabeledField(Say("音量", "音量", "Volume"), new Slider(.64f)),
                        new LabeledField(Say("下雨时关窗", "下雨時關窗", "Close the window when it rains"),
                            new Toggle(true).AlignSelf(Alignment.Start)),
                    }),
                KitSamples.Card(Say("停一停，看说明", "停一停，看說明", "Rest on them for a word"), TooltipButtons(game)),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("选一个", "選一個", "One of them"),
                    new Options(1)
                    {
                        new Label(Say("分 4 周还，利息 2%", "分 4 週還，利息 2%", "4 weeks at 2 %")),
                        new Label(Say("分 12 周还，利息 5%", "分 12 週還，利息 5%", "12 weeks at 5 %")),
                        new Label(Say("慢慢还。银行会想你的。", "慢慢還。銀行會想你的。", "Take your time. The bank will miss you.")),
                    }.WithChosen(1)),
                KitSamples.Card(Say("一个图标", "一個圖示", "An icon"),
                    new Options(4)
                        .WithChildren(Icons.Select((icon, index) => new IconTile(icon, 72, KitSamples.Hue(index))))
                        .WithChosen(2)),
            },
            new Column(Gap.Edge)
            {
                KitSamples.Card(Say("都可以要", "都可以要", "As many as wanted"), CheckBoxes(game)),
                KitSamples.Card(Say("空的列表", "空的列表", "An empty list"),
                    new ScrollList<string>([], _ => new Space()) { EmptyText =
                        Say("背包是空的。它在等你。", "背包是空的。它在等你。", "Your bag is empty. It is waiting.") }.FixedHeight(150)),
            });
    }

    /// <summary>
    /// Returns the same object, so it can end a chain of calls. Make calls it after the children
    /// are added, when the index has an option to refer to.
    /// </summary>
    static Options WithChosen(this Options options, int index)
    {
        options.SelectedIndex = index;
        return options;
    }

    static Column CheckBoxes(GameStage game)
    {
        var all = new CheckBox(game.Say("全部", "全部", "All of them"));
        CheckBox[] boxes =
        [
            new(game.Say("城里话", "城裡話", "City talk"), on: true),
            new(game.Say("鸭子语", "鴨子語", "Duck"), on: true, new Badge(game.Say("新", "新", "New"), Theme.Info)),
            new(game.Say("猫语（猫不翻译）", "貓語（貓不翻譯）", "Cat (cats do not translate)")) { Disabled = true },
            new(game.Say("奶奶的比喻", "奶奶的比喻", "Granny's proverbs"), mark: new Chip("200", Theme.Price, "coin")),
        ];
        // A list made once, without the disabled box, so the box for all neither changes that one
        // nor waits for it.
        var enabled = boxes.Where(box => !box.Disabled).ToList();
        // Passes its state on in both directions: ticking it turns the enabled boxes on, clearing
        // it turns them off.
        all.Changed = on => enabled.ForEach(box => box.Checked = on);
        // The box's own new value is ignored and the whole list is read again, so one box turned
        // off is enough to clear the box for all. With the first two on, turning on the proverbs
        // completes the three and ticks it.
        foreach (var box in enabled) box.Changed = _ => all.Checked = enabled.TrueForAll(each => each.Checked);
        // Adds boxes, not enabled, so the disabled one is still shown.
        return new Column(Gap.Tiny) { all }.WithChildren(boxes);
    }

    static Row TooltipButtons(GameStage game)
    {
        (string Icon, string Tip)[] buttons =
        [
            ("umbrella", game.Say("带上它，就不会下雨。", "帶上它，就不會下雨。", "Take it along, and it will not rain.")),
            ("lock", game.Say("还差 30 点远见。", "還差 30 點遠見。", "You lack 30 foresight.")),
            ("cat", game.Say("它听得懂。它只是不想听。", "牠聽得懂。牠只是不想聽。", "It understands you. It would rather not.")),
        ];
        var row = new Row(Gap.Block);
        // These buttons get no Pressed handler; the tip is what they are here to show.
        foreach (var (icon, tip) in buttons) row.Add(new IconButton(icon, size: 64) { TooltipText = tip });
        return row;
    }
}
