namespace LanternStreet.Engine.Interface;

/// <summary>A full-height sheet that slides in at the right edge, for the player's own data.</summary>
public class Side : Sheet
{
    public Side(string title, Element? badge = null)
    {
        FixedWidth = 560;
        Dock = (Place.End, Place.Fill);
        Margin = Gap.Edge;
        Body.Padding = 0;
        Padding = 28;
        Spacing = Gap.Block;
        AddPart(new Row(Gap.Inner)
        {
            new Label(title, TextStyle.Head).Fitted().Wide(),
            badge,
            Closer(new IconButton("close", color: Role.Soft)),
        });
        AddPart(Body);
    }

    protected override void AnimateOpening()
    {
        var x = X;
        X = x + 120;
        MoveTo(x, Y, .3f, Ease.OutCubic).Unscaled();
        FadeTo(1, .12f).Unscaled();
    }
}
