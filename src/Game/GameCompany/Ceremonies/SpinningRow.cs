namespace LanternStreet.Game.GameCompany.Ceremonies;

/// <summary>
/// A roulette of things that run past a row of places, and stop with the winner in the middle. With few of them, each appears
/// several times.
/// </summary>
sealed class SpinningRow : Node
{
    const int MinLength = 7;
    const int Rounds = 2;
    const int MinSteps = 22;
    const float SpinSeconds = 5;
    const float MiddleScale = 1.18f;
    const float WinnerScale = 1.5f;
    const float LoserOpacity = .35f;
    const float RevealSeconds = .5f;

    readonly int count;
    readonly SKPoint[] places;
    readonly Node[] items;
    Motion? spin;
    float position;

    /// <summary>The position with the winner in the middle.</summary>
    float end;

    /// <summary>The index of the thing in the middle.</summary>
    public int Current => (int)MathF.Round(position) % items.Length % count;

    /// <param name="count">How many things there are.</param>
    /// <param name="create">Creates the picture of the one with this index.</param>
    /// <param name="places">Where the things stand: the middle of the bottom edge, from left to right.</param>
    public SpinningRow(int count, Func<int, Node> create, SKPoint[] places)
    {
        this.count = count;
        this.places = places;
        Width = Stage.Width;
        Height = Stage.Height;
        var length = count * ((MinLength + count - 1) / count);
        items = [.. Enumerable.Range(0, length).Select(index => AddChild(Hold(create(index % count))))];
        Arrange();
    }

    /// <summary>Puts a picture into a plain node, which no layout moves.</summary>
    static Node Hold(Node picture)
    {
        var holder = new Node { Width = picture.Width, Height = picture.Height, Pivot = new SKPoint(.5f, 1) };
        holder.Add(picture);
        return holder;
    }

    /// <summary>Runs, slows down, and stops at the winner. Calls <paramref name="passed"/> for each that reaches the middle.</summary>
    public Motion SpinTo(int winner, Action<int> passed)
    {
        var steps = Math.Max(MinSteps, Rounds * items.Length);
        var start = position;
        end = start + steps + (winner - (int)(start + steps) % count + count) % count;
        var last = Current;
        return spin = Animate(SpinSeconds, progress =>
        {
            position = float.Lerp(start, end, progress);
            Arrange();
            if (Current == last) return;
            last = Current;
            passed(last);
        }, Ease.OutCubic);
    }

    /// <summary>Stops at the winner, brings it forward, and dims the others.</summary>
    public void Reveal()
    {
        spin?.Stop();
        position = end;
        Arrange();
        var winner = items[(int)MathF.Round(position) % items.Length];
        winner.BringToFront();
        winner.ScaleTo(WinnerScale, RevealSeconds, Ease.OutBack);
        winner.Burst(ParticleStyle.Stars, 20);
        foreach (var item in items.Where(item => item != winner && item.Opacity > 0)) item.FadeTo(LoserOpacity, RevealSeconds);
    }

    void Arrange()
    {
        var middle = places.Length / 2;
        for (var i = 0; i < items.Length; i++)
        {
            // How far this one is from the middle, to either side.
            var distance = (i - position) % items.Length;
            if (distance > items.Length / 2f) distance -= items.Length;
            if (distance < -items.Length / 2f) distance += items.Length;
            Place(items[i], middle + distance, MathF.Abs(distance));
        }
    }

    void Place(Node item, float place, float distance)
    {
        var last = places.Length - 1;
        item.Opacity = Math.Clamp(Math.Min(place, last - place) + 1, 0, 1);
        item.Visible = item.Opacity > 0;
        var left = (int)Math.Clamp(MathF.Floor(place), 0, last - 1);
        var (step, progress) = (places[left + 1] - places[left], place - left);
        var point = places[left] + new SKPoint(step.X * progress, step.Y * progress);
        item.X = point.X - item.Width / 2;
        item.Y = point.Y - item.Height;
        item.Scale = 1 + (MiddleScale - 1) * Math.Max(0, 1 - distance);
    }
}
