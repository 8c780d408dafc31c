namespace LanternStreet.Game.Exam.University;

/// <summary>An open door with its name below, and somebody beside it who would like company.</summary>
sealed class Door : Pressable
{
    const float PersonSize = .72f;
    const float Beside = 232;
    const float Ground = 70;
    const float Frame = 14;

    readonly PersonView greeter;

    public Door(SKRect place, string name, string who)
    {
        CornerRadius = place.Width / 2;
        Dock = (Alignment.Start, Alignment.Start);
        Margin = new Padding(place.Left, place.Top, 0, 0);
        FixedWidth = place.Width;
        FixedHeight = place.Height;
        Surface = (canvas, on) =>
        {
            if (!Hovered && !Focused) return;
            canvas.DrawRoundRect(new SKRoundRect(new SKRect(Frame, Frame, on.Width - Frame, on.Height + CornerRadius), CornerRadius),
                Ink.Fill(Colors.Rgb(0xfff3c8, .35f)));
        };
        greeter = new PersonView(Wardrobe.Shared.GetPerson(who), PersonSize).StandAt(Beside + place.Width / 2, place.Height + Ground);
        greeter.Figure.Turn = -.4f;
        Add(greeter);
        AlignChildren = Alignment.End;
        Padding = new Padding(0, 0, 0, Gap.Wide);
        Add(new Row { new Label(name, TextStyle.Lead, SKColors.White).ShrinkToFit() }.WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight)));
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        if (over) greeter.Play("wave");
        else greeter.Play("stand");
    }
}
