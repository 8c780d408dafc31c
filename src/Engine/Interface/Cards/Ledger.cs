namespace LanternStreet.Engine.Interface;

/// <summary>Names at the left, what they amount to at the right: a payslip, a report, a bill.</summary>
/// <example><c>new Ledger { { "Wages", "+1,400", Role.Good }, { "Rent", "−600" } }.Total("Left", "+800")</c></example>
public sealed class Ledger() : Column(Gap.Tight)
{
    public void Add(string name, string amount, SKColor? color = null) =>
        Add(Line(name, amount, TextStyle.Body, color ?? Role.Text));

    public Ledger Total(string name, string amount, SKColor? color = null)
    {
        Add(new Column { FixedHeight = 2, Surface = (canvas, on) => canvas.Box(0, 0, on.Width, on.Height, Role.Line) });
        Add(Line(name, amount, TextStyle.Lead, color ?? Role.Price));
        return this;
    }

    static Row Line(string name, string amount, TextStyle style, SKColor color) => new(Gap.Block)
    {
        new Label(name, style).Wide(),
        new Label(amount, style.Strong, color) { GivesWay = false },
    };
}
