namespace LanternStreet.Engine.Interface;

/// <summary>A table with names at the left and amounts at the right, for a payslip, a report or a bill.</summary>
public sealed class Ledger() : Column(Gap.Tight)
{
    public void Add(string name, string amount, SKColor? color = null) =>
        Add(AmountRow(name, amount, TextStyle.Body, color ?? Role.Text));

    /// <summary>Adds a divider and a larger row for the total.</summary>
    public Ledger Total(string name, string amount, SKColor? color = null)
    {
        Add(new Column
        {
            FixedHeight = 2,
            Surface = (canvas, element) => canvas.Box(0, 0, element.Width, element.Height, Role.Line),
        });
        Add(AmountRow(name, amount, TextStyle.Lead, color ?? Role.Price));
        return this;
    }

    static Row AmountRow(string name, string amount, TextStyle style, SKColor color) => new(Gap.Block)
    {
        new Label(name, style).Wide(),
        new Label(amount, style.Strong, color) { GivesWay = false },
    };
}
