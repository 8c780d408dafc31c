namespace LanternStreet.Game.Finance.Mirror;

/// <summary>A tall mirror, and whoever looks into it.</summary>
sealed class Glass : Node
{
    const float Frame = 20;
    const float FullWidth = 400;
    const float FullHeight = 700;
    const float Size = 1.08f;
    static readonly SKColor Wood = Colors.Rgb(0xd99a5c);

    public PersonView Me { get; }

    public Glass(Person who)
    {
        Width = FullWidth;
        Height = FullHeight;
        var width = FullWidth - 2 * Frame;
        var height = FullHeight - 2 * Frame;
        var inside = AddChild(new Node { X = Frame, Y = Frame, Width = width, Height = height, ClipsChildren = true, ClipRadius = width / 2 });
        Me = inside.AddChild(new PersonView(who, Size).StandAt(width / 2, height - 56));
    }

    protected override void Draw(SKCanvas canvas)
    {
        var width = Width - 2 * Frame;
        var height = Height - 2 * Frame;
        canvas.Shadow(0, 0, Width, Height, Width / 2, 14, .25f, 8);
        canvas.GradientBox(0, 0, Width, Height, Wood.Lighten(.3f), Wood.Darken(.1f), Width / 2);
        canvas.GradientBox(Frame, Frame, width, height, Colors.Rgb(0xd6ecfa), Colors.Rgb(0xf7e6ea), width / 2);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(Frame, Frame, width, height), width / 2), antialias: true);
        canvas.Line(60, 420, 330, 60, SKColors.White.Fade(.35f), 44);
        canvas.Line(110, 470, 380, 110, SKColors.White.Fade(.25f), 14);
        canvas.DrawOval(Width / 2, Height - 62, 120, 22, Ink.Fill(Theme.Shadow.Fade(.14f)));
        canvas.Restore();
    }
}
