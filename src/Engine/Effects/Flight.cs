namespace LanternStreet.Engine.Effects;

/// <summary>Short words for what flies around nodes.</summary>
public static class Flight
{
    const int Purchase = 21;
    const float TimeToShow = .25f;
    const float TimeToWait = .2f;
    const float TimeToFly = .7f;
    const float TimeBetween = .06f;
    const float Bow = 70;
    const float Room = 200;
    const float Above = 40;
    static readonly Between Scattered = (-70, 70);

    /// <summary>Lets many small things burst out of the middle of a node, above everything.</summary>
    public static void Burst(this Node node, Spray spray, int count = 24)
    {
        var middle = node.StageMiddle;
        node.Stage.Air.Put(new Particles(spray) { X = middle.X, Y = middle.Y, EndsEmpty = true }).Burst(count);
    }

    /// <summary>Some icons jump out of a node in a bow and fall off the screen: here something has grown.</summary>
    public static void Toss(this Node node, int count, float size, params IReadOnlyList<string> icons)
    {
        for (; count > 0; count--)
        {
            var icon = Pieces.Icon(icons[node.Stage.Dice.Next(icons.Count)]);
            node.Burst(Spray.Tossed with { Piece = icon, Size = (size * .8f, size * 1.2f) }, 1);
        }
    }

    /// <summary>Celebrates what was bought, on its button or its picture: <c>goods.Bought("bun", "noodles")</c>.</summary>
    public static void Bought(this Node goods, params IReadOnlyList<string> icons)
    {
        goods.Stage.Sound.Play(Purchase);
        goods.Toss(goods.Stage.Dice.Next(5, 9), 46, icons);
    }

    /// <summary>Lets things fall from above, all over the stage, for some seconds: a prize was won.</summary>
    public static void Shower(this Stage stage, Spray spray, float seconds = 3, float rate = 40) =>
        stage.Air.Shower(spray, seconds, rate);

    /// <summary>Lets things fall in front of a place, and behind the panels that open above it.</summary>
    public static void Shower(this Node place, Spray spray, float seconds = 3, float rate = 40)
    {
        var falling = spray with { Way = (75, 105), Speed = (60, 240), Seconds = (4, 6), Gravity = 110, Air = .3f };
        var sky = place.Put(new Particles(falling) { Y = -Above, Width = Stage.Width, Rate = rate, EndsEmpty = true });
        sky.After(seconds, () => sky.Rate = 0);
    }

    /// <summary>
    /// Sends things from one node to another, as coins into a purse. Only a show: the money has changed hands before.
    /// The motion ends when the last has arrived. <paramref name="landed"/> is called for each that finds the other node still there.
    /// </summary>
    public static Motion Send(
        this Node from, Node to, Piece piece, SKColor color, int count = 5, float size = 44, Action? landed = null)
    {
        var air = from.Stage.Air.Put(new Node());
        return air.Run(Convoy()).Then(air.Remove);

        IEnumerable<Wait> Convoy()
        {
            var start = from.StageMiddle;
            Motion? last = null;
            for (var i = 0; i < count; i++)
            {
                var thing = air.Put(new Thing(piece, color, size));
                var across = Scattered.Any(air.Stage.Dice);
                var down = Scattered.Any(air.Stage.Dice);
                last = thing.Run(Travel(thing, start + new SKSize(across, down)));
                yield return TimeBetween;
            }
            if (last != null) yield return last;
        }

        IEnumerable<Wait> Travel(Thing thing, SKPoint start)
        {
            thing.X = start.X - Room / 2;
            thing.Y = start.Y - Room / 2;
            thing.Scale = 0;
            yield return thing.ScaleTo(1, TimeToShow, Ease.OutBack);
            yield return TimeToWait;
            var goal = start;
            yield return thing.Animate(TimeToFly, at =>
            {
                // The purse may move, or close.
                if (to.OnStage) goal = to.StageMiddle;
                thing.X = float.Lerp(start.X, goal.X, at) - Room / 2;
                // Up first, then over: things thrown by hand fly in a bow.
                thing.Y = float.Lerp(start.Y, goal.Y, at) - MathF.Sin(at * MathF.PI) * Bow - Room / 2;
                thing.Scale = 1 - .4f * at;
            }, Ease.InOutQuad);
            thing.Visible = false;
            if (to.OnStage) landed?.Invoke();
        }
    }

    /// <summary>Throws a node: it flies, falls and turns as long as it is told to.</summary>
    public static Tween Throw(this Node node, SKPoint speed, float seconds = 2, float gravity = 1800, float spin = 0)
    {
        var start = new SKPoint(node.X, node.Y);
        var turn = node.Turn;
        return node.Animate(seconds, at =>
        {
            var time = at * seconds;
            node.X = start.X + speed.X * time;
            node.Y = start.Y + speed.Y * time + gravity * time * time / 2;
            node.Turn = turn + spin * time;
        }, Ease.Linear);
    }

    sealed class Thing : Node
    {
        readonly Piece piece;
        readonly SKColor color;
        readonly float size;

        public Thing(Piece piece, SKColor color, float size)
        {
            this.piece = piece;
            this.color = color;
            this.size = size;
            Width = Room;
            Height = Room;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Translate(Width / 2, Height / 2);
            piece(canvas, size, color);
        }
    }
}
