namespace LanternStreet.Game.GameCompany.Team;

/// <summary>A window with the upper body of an employee, who reacts to what the boss does.</summary>
sealed class StaffPortraitView : Element
{
    const float FigureScale = .98f;
    const float FaceY = 165;

    readonly SKColor color;

    public PersonView Figure { get; }

    public StaffPortraitView(Person person, SKColor color)
    {
        this.color = color;
        FixedWidth = 330;
        CanShrink = false;
        ClipsChildren = true;
        ClipRadius = Corner.Card;
        Figure = AddChild(new PersonView(person, FigureScale));
        Figure.Figure.HasShadow = false;
    }

    protected override void Arrange() =>
        Figure.StandAt(Width / 2, FaceY - Figure.Figure.FaceCenter.Y * FigureScale).Figure.HasShadow = false;

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, Width, Height, Colors.Mix(color, SKColors.White, .8f), Colors.Mix(color, SKColors.White, .5f), Corner.Card);
        canvas.Dot(Width / 2, FaceY, Width * .42f, SKColors.White.Fade(.3f));
    }
}
