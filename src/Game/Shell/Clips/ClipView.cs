using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Shell.Clips;

/// <summary>Shows the shop's room with the cast of a clip, and runs the clip's cues.</summary>
sealed class ClipView : Node
{
    const int BurstParticles = 40;
    const float BubbleSeconds = 2.2f;
    const float CameraMoveSeconds = .35f;
    const float FocusHeight = 280;
    const float FadeSeconds = .2f;
    const float DefaultMoveSeconds = 1;
    const float SignFrame = 20;

    readonly GameStage game;
    readonly ClipScript clip;
    readonly Camera camera;
    readonly SKRect sign;
    readonly Dictionary<string, Node> cast = [];

    public ClipView(GameStage game, ClipScript clip)
    {
        this.game = game;
        this.clip = clip;
        Width = Stage.Width;
        Height = Stage.Height;
        camera = AddChild(new Camera { Width = Width, Height = Height, WorldBounds = Bounds });
        var room = new RoomView(BuildingInfo.Of(clip.Shop).ArtName, game, clip.Light, Season.Summer);
        room.IsScenery = true;
        sign = SKRect.Inflate(room.Slot("sign"), 0, SignFrame);
        camera.Add(room);
        foreach (var (name, actor) in clip.Cast)
        {
            Node node = actor.Person == null ? room.AddChild(new PropSprite(actor)) : AddPerson(room, actor);
            node.Opacity = actor.Hidden ? 0 : 1;
            cast[name] = node;
        }
    }

    protected override void OnEnterStage()
    {
        foreach (var cue in clip.Script) After(cue.At, () => RunCue(cue));
    }

    static PersonView AddPerson(RoomView room, ClipActor actor)
    {
        var person = room.AddPerson(Wardrobe.Shared.GetPerson(actor.Person!), actor.Slot ?? "guest");
        if (actor.Slot == null) person.StandAt(actor.X ?? 0, actor.Y ?? ClipActor.FloorY);
        if (actor.Do != null) person.Figure.Freeze(actor.Do);
        return person;
    }

    void RunCue(ClipCue cue)
    {
        if (cue.Sound is { } sound) Stage.Sound.Play(sound);
        if (cue.Who == null) return;
        var node = cast[cue.Who];
        if (cue.Near is { } zoom) camera.PanTo(KeepSignWhole(FocusPoint(node), zoom), CameraMoveSeconds, zoom);
        if (cue.Seen is { } opacity) node.FadeTo(opacity, FadeSeconds);
        if (cue.Turn is { } degrees) node.RotateTo(node.Rotation + degrees, cue.Seconds ?? DefaultMoveSeconds, Ease.InOutQuad);
        // The particles wait until the camera has stopped moving.
        if (cue.Burst is { } burst) After(CameraMoveSeconds, () => node.Burst(ParticleStyleOf(burst), BurstParticles));
        if (node is PersonView person) RunPersonCue(person, cue);
    }

    void RunPersonCue(PersonView person, ClipCue cue)
    {
        var extras = person.Figure.Person.Extras;
        if (cue.Loses != null) extras.Remove(cue.Loses);
        if (cue.Gets != null) extras.Add(cue.Gets);
        if (cue.X is { } x) Walk(person, x, cue.Seconds ?? DefaultMoveSeconds);
        else if (cue.Do != null || cue.Say != null) person.Play(cue.Do ?? "speak", cue.Do == null ? 1 : 0);
        if (cue.Say is [var simplified, var traditional, var english])
            ShowBubble(person, game.GameData.Pick(simplified, traditional, english));
    }

    void ShowBubble(PersonView person, string text)
    {
        foreach (var earlier in camera.Subtree().OfType<SpeechBubble>().ToArray()) earlier.Remove();
        new SpeechBubble(new Label(text, TextStyle.Title).Centered()).ShowAbove(person, seconds: BubbleSeconds);
    }

    static void Walk(PersonView person, float x, float seconds)
    {
        var startX = person.X + person.Pivot.X * person.Width;
        person.Figure.Turn = x < startX ? -1 : 1;
        person.Play("walk");
        person.MoveTo(person.X + x - startX, person.Y, seconds, Ease.Linear).Then(() => person.Play("stand"));
    }

    /// <summary>The point that the camera centres on: a person's upper body, or the middle of a prop.</summary>
    static SKPoint FocusPoint(Node node) => node is PersonView person
        ? new SKPoint(person.X + person.Pivot.X * person.Width, person.Y + person.Pivot.Y * person.Height - FocusHeight)
        : new SKPoint(node.X + node.Width / 2, node.Y + node.Height / 2);

    /// <summary>Moves the centre of a view up or down so that the view does not cut the name sign.</summary>
    SKPoint KeepSignWhole(SKPoint center, float zoom)
    {
        var height = Height / zoom;
        var top = Math.Clamp(center.Y - height / 2, 0, Height - height);
        if (top <= sign.Top || top >= sign.Bottom) return center;
        var isNearerToTop = top - sign.Top < sign.Bottom - top;
        var edge = isNearerToTop || sign.Bottom + height > Height ? sign.Top : sign.Bottom;
        return center with { Y = edge + height / 2 };
    }

    static ParticleStyle ParticleStyleOf(ClipBurst burst) => burst switch
    {
        ClipBurst.Confetti => ParticleStyle.Confetti,
        ClipBurst.Stars => ParticleStyle.Stars,
        ClipBurst.Hearts => ParticleStyle.Hearts,
        ClipBurst.Coins => ParticleStyle.Coins,
        ClipBurst.Sparks => ParticleStyle.Sparks,
        _ => throw new ArgumentOutOfRangeException(nameof(burst)),
    };

    /// <summary>Draws a prop with the origin of its picture at the actor's X, Y.</summary>
    sealed class PropSprite : Node
    {
        readonly Artwork artwork;

        public PropSprite(ClipActor actor)
        {
            artwork = Art.Get(actor.Picture!);
            var box = artwork.ViewBox;
            X = (actor.X ?? 0) + box.Left;
            Y = (actor.Y ?? ClipActor.FloorY) + box.Top;
            Width = box.Width;
            Height = box.Height;
            Pivot = new SKPoint(-box.Left / box.Width, -box.Top / box.Height);
            Scale = actor.Width!.Value / box.Width;
        }

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Translate(-artwork.ViewBox.Left, -artwork.ViewBox.Top);
            canvas.DrawPicture(artwork.Picture);
        }
    }
}
