namespace LanternStreet.Game.Exam.University;

/// <summary>The button over a door of the campus picture, with a caption and a person who waves on hover.</summary>
sealed class BranchDoorButton : Pressable
{
    const float PersonScale = .72f;
    const float GreeterOffsetX = 186;
    const float GreeterOffsetY = 70;
    const float HighlightInset = 14;

    readonly PersonView greeter;

    public BranchDoorButton(SKRect bounds, string caption, string greeterKey)
    {
        IsCostly = true;
        IsDefaultFocus = true;
        CornerRadius = bounds.Width / 2;
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(bounds.Left, bounds.Top, 0, 0);
        FixedWidth = bounds.Width;
        FixedHeight = bounds.Height;
        Surface = DrawHighlight;
        greeter = new PersonView(Wardrobe.Shared.GetPerson(greeterKey), PersonScale)
            .StandAt(GreeterOffsetX + bounds.Width / 2, bounds.Height + GreeterOffsetY);
        greeter.Figure.Turn = -.4f;
        Add(greeter);
        AlignChildren = Alignment.End;
        Padding = new Padding(0, 0, 0, Gap.Wide);
        Add(new Row { new Label(caption, TextStyle.Lead, SKColors.White).ShrinkToFit() }
            .WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight)));
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        greeter.Play(over ? "wave" : "stand");
    }

    void DrawHighlight(SKCanvas canvas, Element door)
    {
        if (!Hovered && !Focused) return;
        var opening = new SKRect(HighlightInset, HighlightInset, door.Width - HighlightInset, door.Height + CornerRadius);
        canvas.Save();
        // The lower corners are not round, and the light stays off the floor.
        canvas.ClipRect(door.Bounds);
        canvas.DrawRoundRect(new SKRoundRect(opening, CornerRadius), Ink.Fill(Colors.Rgb(0xfff3c8, .35f)));
        canvas.Restore();
    }
}
