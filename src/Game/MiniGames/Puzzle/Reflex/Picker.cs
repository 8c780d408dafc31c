namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>The pointer in the middle of the ring. It shows the wanted colour and the number of hits.</summary>
sealed class Picker : Node
{
    public const float Radius = 158;

    const float TipHeight = 58;

    readonly Label countText = new("0", TextStyle.Figure, Theme.Shadow) { TextAlign = Align.Center };

    public ReflexColor Target { get; set => SetAndRedraw(ref field, value); } = ReflexColor.All[0];

    public int Count { set => countText.Text = $"{value}"; }

    public Picker()
    {
        Width = 2 * Radius;
        Height = 2 * Radius;
        var count = new Column { countText }.FixedWidth(Width);
        Add(count.Dock(Alignment.Center, Alignment.Center).Margin(new Padding(0, Radius, 0, 0)));
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Translate(Radius, Radius);
        canvas.Dot(0, 10, Radius + 6, Theme.Shadow.Fade(.4f));
        canvas.Polygon(SKColors.White, -74, -Radius + 24, 0, -Radius - TipHeight, 74, -Radius + 24);
        canvas.Dot(0, 0, Radius, SKColors.White);
        canvas.Polygon(Target.Color, -52, -Radius + 24, 0, -Radius - TipHeight + 18, 52, -Radius + 24);
        canvas.Dot(0, 0, Radius - 12, Target.Color);
        canvas.Dot(0, -34, 62, Target.Color.Lighten(.55f));
        canvas.Icon(Target.Icon, 0, -34, 92, Target.InkColor);
    }
}
