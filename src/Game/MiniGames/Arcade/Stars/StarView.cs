namespace LanternStreet.Game.MiniGames.Arcade.Stars;

/// <summary>A star as it is seen and touched. It has weight: it falls faster and faster, and is squeezed when it lands.</summary>
public sealed class StarView : Node
{
    const float Gravity = 7500;
    const float TimeToSquash = .2f;
    const float Squash = .22f;
    const float TimeToSlide = .2f;
    const float Share = .95f;
    const float Bleed = 4;

    readonly StarField sky;
    (float X, float Y) goal;

    public Star Star { get; }

    /// <summary>On its way to its place. Nobody can catch it.</summary>
    public bool IsMoving
    {
        get;
        private set
        {
            field = value;
            Touchable = Focusable = sky.IsPlayed && !value;
        }
    }

    /// <summary>Would go if the player touched what they point at.</summary>
    public bool Lit { get; set => SetAndRedraw(ref field, value); }

    public StarView(StarField sky, Star star)
    {
        this.sky = sky;
        Star = star;
        Width = StarField.Cell;
        Height = StarField.Cell;
        Pivot = new SKPoint(.5f, 1);
        Touchable = Focusable = sky.IsPlayed;
        BitmapCacheMargin = Bleed;
        (X, Y) = goal = Place;
    }

    (float X, float Y) Place => StarField.PlaceOf(Star, sky.Rows);

    /// <summary>Comes from above, after a moment.</summary>
    public void DropIn(float wait)
    {
        goal = (X, Y -= StarField.Cell * (sky.Rows + 1));
        Travel(wait);
    }

    /// <summary>Goes to where the rules say it is by now.</summary>
    public void Travel(float wait = 0)
    {
        if (goal == Place) return;
        goal = Place;
        StopMotions(nameof(Travel));
        // What falls already does not stop in the air.
        Run(Way(IsMoving ? 0 : wait)).Named(nameof(Travel));
        IsMoving = true;
    }

    IEnumerable<Wait> Way(float wait)
    {
        if (wait > 0) yield return wait;
        var start = (X, Y);
        if (goal.Y > start.Y)
        {
            var time = MathF.Sqrt(2 * (goal.Y - start.Y) / Gravity);
            yield return Animate(time, at => Y = float.Lerp(start.Y, goal.Y, at), Ease.InQuad).Named(nameof(Travel));
            Animate(TimeToSquash, at => ScaleY = 1 - Squash * MathF.Sin(at * MathF.PI) * (1 - at), Ease.Linear);
        }
        Y = goal.Y;
        if (goal.X != start.X)
            yield return Animate(TimeToSlide, at => X = float.Lerp(start.X, goal.X, at), Ease.OutBack).Named(nameof(Travel));
        X = goal.X;
        IsMoving = false;
        sky.Land(this);
    }

    /// <summary>It pops when the pointer goes down, not when it is let go.</summary>
    protected override void OnPress(Touch touch) => sky.Touch(this);

    protected override void OnRelease(Touch touch) { }

    protected override void OnClick() => sky.Touch(this);

    protected override void OnHover(bool over) => sky.PointAt(over ? this : null);

    protected override void OnFocus(bool focused)
    {
        base.OnFocus(focused);
        sky.PointAt(focused ? this : null);
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Lit) canvas.Box(0, 0, Width, Height, SKColors.White.Fade(.2f), 10);
        canvas.Star(Star.Attr, Width / 2, Height / 2, Width * (Lit ? 1 : Share));
        if (Focused) canvas.Frame(3, 3, Width - 6, Height - 6, Colors.Rgb(0xffe08a), 14, 4);
    }
}
