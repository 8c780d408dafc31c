using LanternStreet.Core.DevTools;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.DevTools.Cheats;

/// <summary>A developer panel: pages of buttons that act at once, and a line with the state that they change.</summary>
public abstract class CheatSheet : HeaderSheet
{
    const float PageHeight = 560;
    const int MaxDays = 28;

    readonly Column page = new(Gap.Block);
    readonly Label status = new("", TextStyle.Note);

    private protected GameStage Game { get; }
    private protected DataManager Life => Game.DataManager;
    private protected CheatRules LifeCheats => field ??= new CheatRules(Life);

    /// <summary>The names of the tabs, and what creates the rows of each page.</summary>
    private protected abstract IReadOnlyList<(string Name, Func<IEnumerable<Element>> Rows)> Pages { get; }

    /// <summary>The line below the page.</summary>
    private protected abstract string Status { get; }

    private protected CheatSheet(GameStage game, string title, string subtitle) : base(null, title, subtitle, Theme.Info)
    {
        Game = game;
        var pages = Pages;
        Add(new Tabs(pages.Select(tab => tab.Name)) { Changed = index => ShowPage(pages[index].Rows()) });
        Add(new ScrollArea(page).FixedHeight(PageHeight));
        Add(status);
        Add(new StateSubscription(game, () => status.Text = Status));
        ShowPage(pages[0].Rows());
    }

    void ShowPage(IEnumerable<Element> rows)
    {
        page.Clear();
        foreach (var row in rows) page.Add(row);
    }

    private protected static Flow Buttons(params IEnumerable<Button> buttons) => new Flow(Gap.Tight).WithChildren(buttons);

    private protected Button Cheat(string simplified, string traditional, string english, Action action) =>
        Cheat(Game.Say(simplified, traditional, english), action);

    private protected Button Cheat(string caption, Action action) => new(caption, small: true)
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
    private protected Button Opener(string simplified, string traditional, string english, Action open) =>
        Cheat(simplified, traditional, english, () =>
        {
            Close();
            open();
        });

    /// <summary>A number field, and a button that passes its value.</summary>
    private protected Row WithAmount(string caption, int value, int min, int max, Action<int> action)
    {
        var amount = new AmountField(value, min, max);
        return new Row(Gap.Block) { amount.FixedWidth(600), Cheat(caption, () => action(amount.Value)) };
    }

    /// <summary>A row that lets days pass and gives the player the energy for them.</summary>
    private protected Row DaysRow() => WithAmount(Game.Say("过几天", "過幾天", "Days pass"), 1, 0, MaxDays, LifeCheats.costday);

    /// <summary>A list of table rows, and buttons that pass the selected row.</summary>
    private protected Row WithChoice<T>(IEnumerable<T> rows, Func<T, string> nameOf, params (string Caption, Action<T> Action)[] buttons)
    {
        var choices = rows.ToList();
        var list = new Dropdown([.. choices.Select(nameOf)]);
        return new Row(Gap.Block) { list.FixedWidth(600) }
            .WithChildren(buttons.Select(button => Cheat(button.Caption, () => button.Action(choices[list.SelectedIndex]))));
    }
}
