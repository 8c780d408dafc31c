using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>Plays a commercial in its own shop, cue by cue.</summary>
sealed class Sketch : Node
{
    const int BurstSize = 40;
    const float LineStays = 2.2f;
    const float CameraMoves = .35f;
    const float LooksAbove = 280;
    const float Shows = .2f;
    const float FirstLook = 1.2f;

    readonly GameStage game;
    readonly Commercial commercial;
    readonly Camera camera;
    readonly Dictionary<string, Node> cast = [];

    public Sketch(GameStage game, Commercial commercial)
    {
        this.game = game;
        this.commercial = commercial;
        Width = Stage.Width;
        Height = Stage.Height;
        camera = Put(new Camera { Width = Width, Height = Height, Limits = Bounds, Zoom = FirstLook });
        var room = new RoomView(Spot.Of(commercial.Shop).Art, game.GameData, commercial.Light, Season.Summer);
        camera.Add(room);
        foreach (var (name, actor) in commercial.Cast)
        {
            Node node = actor.Person == null ? room.Put(new Prop(actor)) : Enter(room, actor);
            node.Opacity = actor.Hidden ? 0 : 1;
            cast[name] = node;
        }
        var people = cast.Values.Where(node => node.Opacity > 0).Select(Heart).ToArray();
        camera.Center = new SKPoint(people.Average(at => at.X), people.Average(at => at.Y));
    }

    protected override void Entered()
    {
        foreach (var cue in commercial.Script) After(cue.At, () => Play(cue));
    }

    static PersonView Enter(RoomView room, Actor actor)
    {
        var person = room.Put(Wardrobe.Shared.Who(actor.Person!), actor.Slot ?? "guest");
        if (actor.Slot == null) person.On(actor.X, actor.Y);
        if (actor.Do != null) person.Figure.Freeze(actor.Do);
        return person;
    }

    void Play(ClipCue cue)
    {
        if (cue.Sound is { } sound) Stage.Sound.Play(sound);
        if (cue.Who == null) return;
        var node = cast[cue.Who];
        if (cue.Near is { } zoom) camera.SlideTo(Heart(node), CameraMoves, zoom);
        if (cue.Seen is { } seen) node.FadeTo(seen, Shows);
        if (cue.Turn is { } degrees) node.TurnTo(node.Turn + degrees, cue.Seconds, Ease.InOutQuad);
        // Once the camera stands still.
        if (cue.Burst is { } burst) After(CameraMoves, () => node.Burst(SprayOf(burst), BurstSize));
        if (node is PersonView person) Direct(person, cue);
    }

    void Direct(PersonView person, ClipCue cue)
    {
        var extras = person.Figure.Who.Extras;
        if (cue.Loses != null) extras.Remove(cue.Loses);
        if (cue.Gets != null) extras.Add(cue.Gets);
        if (cue.X is { } x) Walk(person, x, cue.Seconds);
        else if (cue.Do != null || cue.Say != null) person.Play(cue.Do ?? "speak", cue.Do == null ? 1 : 0);
        if (cue.Say is not [var simplified, var traditional, var english]) return;
        foreach (var earlier in camera.Tree().OfType<Bubble>().ToArray()) earlier.Remove();
        new Bubble(new Label(game.GameData.Pick(simplified, traditional, english), TextStyle.Title).Centered())
            .Over(person, seconds: LineStays);
    }

    static void Walk(PersonView person, float x, float seconds)
    {
        var from = person.X + person.Pivot.X * person.Width;
        person.Figure.Turn = x < from ? -1 : 1;
        person.Play("walk");
        person.MoveTo(person.X + x - from, person.Y, seconds, Ease.Linear).Then(() => person.Play("stand"));
    }

    static SKPoint Heart(Node node) => node is PersonView person
        ? new SKPoint(person.X + person.Pivot.X * person.Width, person.Y + person.Pivot.Y * person.Height - LooksAbove)
        : new SKPoint(node.X + node.Width / 2, node.Y + node.Height / 2);

    static Spray SprayOf(string name) => name switch
    {
        "Confetti" => Spray.Confetti,
        "Stars" => Spray.Stars,
        "Hearts" => Spray.Hearts,
        "Coins" => Spray.Coins,
        "Sparks" => Spray.Sparks,
        _ => throw new ArgumentException($"Nothing called \"{name}\" can fly."),
    };

    /// <summary>A thing on the set. Its picture stands on X, Y.</summary>
    sealed class Prop : Node
    {
        readonly Artwork artwork;

        public Prop(Actor actor)
        {
            artwork = Art.Get(actor.Picture);
            var box = artwork.Box;
            X = actor.X + box.Left;
            Y = actor.Y + box.Top;
            Width = box.Width;
            Height = box.Height;
            Pivot = new SKPoint(-box.Left / box.Width, -box.Top / box.Height);
            Scale = actor.Width / box.Width;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Translate(-artwork.Box.Left, -artwork.Box.Top);
            canvas.DrawPicture(artwork.Picture);
        }
    }
}
