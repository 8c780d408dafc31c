namespace LanternStreet.Engine.Interface;

/// <summary>A full-height sheet that slides in at the right edge, for the player's own data.</summary>
public class SideSheet : Sheet
{
    public SideSheet(string title, Element? badge = null)
    {
        FixedWidth = 660;
        Dock = (Alignment.End, Alignment.Stretch);
        Margin = Gap.Edge;
        Body.Padding = 0;
        Padding = 28;
        Spacing = Gap.Block;
        AddSection(new Row(Gap.Inner)
        {
            new Label(title, TextStyle.Head).ShrinkToFit().Grow(),
            badge,
            AsCloseButton(new IconButton("close", color: Theme.Soft)),
        });
        AddSection(Body);
    }

    protected override void AnimateOpening()
    {
        var x = X;
        X = x + 120;
        MoveTo(x, Y, .3f, Ease.OutCubic).Unscaled();
        FadeTo(1, .12f).Unscaled();
    }
}
