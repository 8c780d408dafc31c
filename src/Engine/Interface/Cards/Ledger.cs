namespace LanternStreet.Engine.Interface;

/// <summary>A table with names at the left and amounts at the right, for a payslip, a report or a bill.</summary>
public sealed class Ledger() : Column(Gap.Tight)
{
    public void Add(string name, string amount, SKColor? color = null) =>
        Add(AmountRow(name, amount, TextStyle.Body, color ?? Theme.Text));

    /// <summary>Adds a divider and a larger row for the total.</summary>
    public Ledger WithTotal(string name, string amount, SKColor? color = null)
    {
        Add(new Column
        {
            FixedHeight = 2,
            Surface = (canvas, element) => canvas.Box(0, 0, element.Width, element.Height, Theme.Line),
        });
        Add(AmountRow(name, amount, TextStyle.Lead, color ?? Theme.Price));
        return this;
    }

    static Row AmountRow(string name, string amount, TextStyle style, SKColor color) => new(Gap.Block)
    {
        new Label(name, style).Grow(),
        new Label(amount, style.Strong, color) { CanShrink = false },
    };
}
