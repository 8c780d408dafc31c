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
        Rounding = place.Width / 2;
        Dock = (Place.Start, Place.Start);
        Margin = new Padding(place.Left, place.Top, 0, 0);
        FixedWidth = place.Width;
        FixedHeight = place.Height;
        Surface = (canvas, on) =>
        {
            if (!Over && !Focused) return;
            canvas.DrawRoundRect(new SKRoundRect(new SKRect(Frame, Frame, on.Width - Frame, on.Height + Rounding), Rounding),
                Ink.Fill(Colors.Rgb(0xfff3c8, .35f)));
        };
        greeter = new PersonView(Wardrobe.Shared.Who(who), PersonSize).On(Beside + place.Width / 2, place.Height + Ground);
        greeter.Figure.Turn = -.4f;
        Add(greeter);
        Align = Place.End;
        Padding = new Padding(0, 0, 0, Gap.Wide);
        Add(new Row { new Label(name, TextStyle.Lead, SKColors.White).Fitted() }.On(Surfaces.Night, (Gap.Edge, Gap.Tight)));
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        if (over) greeter.Play("wave");
        else greeter.Play("stand");
    }
}
