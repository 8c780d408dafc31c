namespace LanternStreet.Game.MiniGames.Arcade.Bill;

/// <summary>The track of a <see cref="PayBillMatch"/>, with the target zone and the bill's marker.</summary>
sealed class BillTrackView : Node
{
    public const float TrackHeight = 84;

    /// <summary>How fast the marker closes the distance to the bill's position, per second. This hides the fixed steps.</summary>
    const float FollowRate = 28;

    readonly PayBillMatch match;

    /// <summary>The position at which the bill is drawn, from the middle of the track.</summary>
    public float ShownPosition { get; private set => SetAndRedraw(ref field, value); }

    public BillTrackView(PayBillMatch match)
    {
        this.match = match;
        Width = PayBillMatch.TrackWidth + PayBillMatch.MarkerWidth;
        Height = TrackHeight;
    }

    protected override void Update(float seconds) =>
        ShownPosition = float.Lerp(match.Position, ShownPosition, MathF.Exp(-FollowRate * seconds));

    protected override void Draw(SKCanvas canvas)
    {
        const float halfTarget = PayBillMatch.TargetWidth / 2f;
        var middle = Width / 2;
        canvas.GradientBox(0, 0, Width, Height, Theme.Dark, Theme.DarkHighlight, Height / 2);
        canvas.Frame(0, 0, Width, Height, Colors.Rgb(0xffd98a), Height / 2, 5);

        var zoneColor = match.IsInTarget ? Theme.BrightGood : Theme.Good.Darken(.15f);
        canvas.Box(middle - halfTarget, 8, 2 * halfTarget, Height - 16, zoneColor, Corner.Chip);
        canvas.Frame(middle - halfTarget, 8, 2 * halfTarget, Height - 16, SKColors.White, Corner.Chip, match.IsInTarget ? 5 : 2);
        // Arrows on both sides point to the zone.
        for (var distance = halfTarget + 70; distance < middle - 40; distance += 100)
        {
            canvas.Icon("right", middle - distance, Height / 2, 34, SKColors.White.Fade(.35f));
            canvas.Icon("left", middle + distance, Height / 2, 34, SKColors.White.Fade(.35f));
        }

        var x = middle + ShownPosition;
        canvas.Polygon(SKColors.White, x - 20, 14, x + 20, 14, x, -18);
        canvas.Dot(x, Height / 2, 38, SKColors.White);
        canvas.Icon(match.IsInTarget ? "check" : "bill", x, Height / 2, 46, match.IsInTarget ? Theme.Good : Theme.Main);
    }
}
