namespace LanternStreet.Game.Career.Mirror;

/// <summary>A tall mirror that shows a person.</summary>
sealed class MirrorView : Node
{
    const float MirrorWidth = 400;
    const float MirrorHeight = 700;
    const float FrameWidth = 20;
    const float GlassWidth = MirrorWidth - 2 * FrameWidth;
    const float GlassHeight = MirrorHeight - 2 * FrameWidth;
    const float GlassRadius = GlassWidth / 2;
    const float PersonScale = 1.08f;

    static readonly SKColor FrameColor = Colors.Rgb(0xd99a5c);
    static readonly SKColor GlassTopColor = Colors.Rgb(0xd6ecfa);
    static readonly SKColor GlassBottomColor = Colors.Rgb(0xf7e6ea);

    public MirrorView(Person person)
    {
        Width = MirrorWidth;
        Height = MirrorHeight;
        Add(new FramePicture { Width = Width, Height = Height, BitmapCacheMargin = Gap.Huge });
        var glass = AddChild(new Node
        {
            X = FrameWidth,
            Y = FrameWidth,
            Width = GlassWidth,
            Height = GlassHeight,
            ClipsChildren = true,
            ClipRadius = GlassRadius,
        });
        Reflection = glass.AddChild(new PersonView(person, PersonScale).StandAt(GlassWidth / 2, GlassHeight - 56));
    }

    public PersonView Reflection { get; }

    sealed class FramePicture : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            canvas.Shadow(0, 0, Width, Height, Width / 2, 14, .25f, 8);
            canvas.GradientBox(0, 0, Width, Height, FrameColor.Lighten(.3f), FrameColor.Darken(.1f), Width / 2);

            var glass = SKRect.Create(FrameWidth, FrameWidth, GlassWidth, GlassHeight);
            canvas.GradientBox(glass.Left, glass.Top, GlassWidth, GlassHeight, GlassTopColor, GlassBottomColor, GlassRadius);

            // Two streaks of light, and the shadow under the feet.
            canvas.Save();
            canvas.ClipRoundRect(new SKRoundRect(glass, GlassRadius), antialias: true);
            canvas.Line(60, 420, 330, 60, SKColors.White.Fade(.35f), 44);
            canvas.Line(110, 470, 380, 110, SKColors.White.Fade(.25f), 14);
            canvas.DrawOval(Width / 2, Height - 62, 120, 22, Ink.Fill(Theme.Shadow.Fade(.14f)));
            canvas.Restore();
        }
    }
}
