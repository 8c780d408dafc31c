namespace LanternStreet.Game.Companies;

/// <summary>A number below a small caption. In the rows of a list, the same numbers stand below each other and can be compared.</summary>
sealed class CaptionedNumber : Column
{
    readonly Label captionLabel = new Label("", TextStyle.Tiny, Theme.Soft).ShrinkToFit().Centered();
    readonly Label numberLabel;

    public CaptionedNumber(float width, TextStyle? style = null) : base(2)
    {
        FixedWidth = width;
        numberLabel = new Label("", style ?? TextStyle.Lead).ShrinkToFit().Centered();
        Add(captionLabel);
        Add(numberLabel);
    }

    public CaptionedNumber Show(string caption, string number, SKColor? color = null)
    {
        captionLabel.Text = caption;
        numberLabel.Text = number;
        numberLabel.Color = color ?? Theme.Text;
        return this;
    }
}
