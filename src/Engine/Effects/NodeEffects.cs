namespace LanternStreet.Engine.Effects;

/// <summary>Extension methods that start particle and flight effects on nodes.</summary>
public static class NodeEffects
{
    const int PurchaseSoundId = 21;
    const float AppearSeconds = .25f;
    const float HoverSeconds = .2f;
    const float FlightSeconds = .7f;
    const float LaunchIntervalSeconds = .06f;
    const float ArcHeight = 70;
    const float SpriteNodeSize = 200;
    const float ShowerStartMargin = 40;
    static readonly FloatRange StartOffset = (-70, 70);

    /// <summary>Emits a burst of particles from the center of a node. A popup that opens later covers them.</summary>
    public static void Burst(this Node node, ParticleStyle style, int count = 24)
    {
        var center = node.StageCenter;
        var emitter = new ParticleEmitter(style) { X = center.X, Y = center.Y, RemoveWhenEmpty = true };
        node.Stage.Popups.AddEffect(emitter, node);
        emitter.Burst(count);
    }

    /// <summary>Throws randomly chosen icons out of a node, in arcs that fall off the screen. Used to show a gain.</summary>
    public static void TossIcons(this Node node, int count, float size, params IReadOnlyList<string> icons)
    {
        for (; count > 0; count--)
        {
            var icon = ParticleShapes.Icon(icons[node.Stage.Random.Next(icons.Count)]);
            node.Burst(ParticleStyle.Tossed with { Shape = icon, Size = (size * .8f, size * 1.2f) }, 1);
        }
    }

    /// <summary>Plays the purchase sound and throws a few copies of a picture out of a node, such as the buy button.</summary>
    public static void CelebratePurchase(this Node node, string picturePath)
    {
        node.Stage.Sound.Play(PurchaseSoundId);
        var style = ParticleStyle.Tossed with { Shape = ParticleShapes.Picture(picturePath), Size = (70, 100) };
        node.Burst(style, node.Stage.Random.Next(5, 9));
    }

    /// <summary>Rains particles over the whole stage for some seconds.</summary>
    public static void Shower(this Stage stage, ParticleStyle style, float seconds = 3, float rate = 40) =>
        stage.Overlay.Shower(style, seconds, rate);

    /// <summary>Rains particles as a child of a node, so that popups appear in front of them.</summary>
    public static void Shower(this Node parent, ParticleStyle style, float seconds = 3, float rate = 40)
    {
        var falling = style with
        {
            Direction = (75, 105),
            Speed = (60, 240),
            Lifetime = (4, 6),
            Gravity = 110,
            Damping = .3f,
        };
        var emitter = new ParticleEmitter(falling)
        {
            Y = -ShowerStartMargin,
            Width = Stage.Width,
            Rate = rate,
            RemoveWhenEmpty = true,
        };
        parent.Add(emitter);
        emitter.After(seconds, () => emitter.Rate = 0);
    }

    /// <summary>
    /// Flies sprites from one node to another, such as coins into a wallet. The motion ends when the last one arrives.
    /// A popup in front of one of the two nodes covers them.
    /// <paramref name="landed"/> is called for each sprite that arrives while the target is still on the stage.
    /// </summary>
    public static Motion SendSprites(
        this Node from, Node to, ParticleShape shape, SKColor color, int count = 5, float size = 44, Action? landed = null)
    {
        var container = from.Stage.Popups.AddEffect(new SpriteFlight(), from, to);
        return container.Run(LaunchAll()).Then(container.Remove);

        IEnumerable<Wait> LaunchAll()
        {
            var start = from.StageCenter;
            Motion? last = null;
            for (var i = 0; i < count; i++)
            {
                var sprite = container.AddChild(new FlyingSprite(shape, color, size));
                var offsetX = StartOffset.Sample(container.Stage.Random);
                var offsetY = StartOffset.Sample(container.Stage.Random);
                last = sprite.Run(Fly(sprite, start + new SKSize(offsetX, offsetY)));
                yield return LaunchIntervalSeconds;
            }
            if (last != null) yield return last;
        }

        IEnumerable<Wait> Fly(FlyingSprite sprite, SKPoint start)
        {
            sprite.X = start.X - SpriteNodeSize / 2;
            sprite.Y = start.Y - SpriteNodeSize / 2;
            sprite.Scale = 0;
            yield return sprite.ScaleTo(1, AppearSeconds, Ease.OutBack);
            yield return HoverSeconds;
            var destination = start;
            yield return sprite.Animate(FlightSeconds, progress =>
            {
                // The target may move or be removed during the flight.
                if (to.OnStage) destination = to.StageCenter;
                sprite.X = float.Lerp(start.X, destination.X, progress) - SpriteNodeSize / 2;
                var lift = MathF.Sin(progress * MathF.PI) * ArcHeight;
                sprite.Y = float.Lerp(start.Y, destination.Y, progress) - lift - SpriteNodeSize / 2;
                sprite.Scale = 1 - .4f * progress;
            }, Ease.InOutQuad);
            sprite.Visible = false;
            if (to.OnStage) landed?.Invoke();
        }
    }

    /// <summary>Moves a node along a ballistic path. The spin is in degrees per second.</summary>
    public static Tween Throw(this Node node, SKPoint velocity, float seconds = 2, float gravity = 1800, float spin = 0)
    {
        var start = new SKPoint(node.X, node.Y);
        var startRotation = node.Rotation;
        return node.Animate(seconds, progress =>
        {
            var time = progress * seconds;
            node.X = start.X + velocity.X * time;
            node.Y = start.Y + velocity.Y * time + gravity * time * time / 2;
            node.Rotation = startRotation + spin * time;
        }, Ease.Linear);
    }

    /// <summary>The sprites that are on their way from one node to another.</summary>
    internal sealed class SpriteFlight : Node;

    sealed class FlyingSprite : Node
    {
        readonly ParticleShape shape;
        readonly SKColor color;
        readonly float size;

        public FlyingSprite(ParticleShape shape, SKColor color, float size)
        {
            this.shape = shape;
            this.color = color;
            this.size = size;
            Width = SpriteNodeSize;
            Height = SpriteNodeSize;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Translate(Width / 2, Height / 2);
            shape(canvas, size, color);
        }
    }
}
