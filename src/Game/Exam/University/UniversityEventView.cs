using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Exam.University;

/// <summary>The illustration of a university event, built from its row: the room, the people and props, and particles.</summary>
sealed class UniversityEventView : Node
{
    /// <summary>An entry of the cast that begins with this is the path of a picture. Any other is a person.</summary>
    const string PropPrefix = "prop/";

    // The cast stands in front of all furniture, with the feet behind the text, unless the room has a slot "cast".
    const float FrontPersonScale = 1.42f;
    const float FrontGroundY = 1030;
    const float SlotPersonScale = 1.06f;

    const float ReflectionFeetBelowGlass = 70;

    const float PropScale = 1.05f;
    const float RisingParticlesY = 712;
    const float PersonWidth = 420;
    const float PropWidth = 640;
    const float MaxCastWidth = 1800;
    const float SlideDistance = 70;
    const float StaggerSeconds = .12f;
    const float TurnToCenter = .45f;

    /// <summary>The particles for each value of <see cref="commonEvent.effect"/>.</summary>
    static readonly Dictionary<string, (ParticleStyle Style, float Rate, bool Rises)> effects = new()
    {
        ["rain"] = (ParticleStyle.Rain, 240, Rises: false),
        ["hearts"] = (ParticleStyle.Hearts, 5, Rises: true),
        ["stars"] = (ParticleStyle.Stars with { Gravity = 40, Speed = (20, 90), Lifetime = (1.5f, 2.5f) }, 8, Rises: true),
        ["confetti"] = (
            ParticleStyle.Confetti with { Direction = (60, 120), Speed = (60, 260), Gravity = 120, Lifetime = (4, 6) },
            26,
            Rises: false),
    };

    readonly Light light;
    readonly float groundY = FrontGroundY;
    readonly float personScale = FrontPersonScale;

    /// <param name="university">The name of the university, which stands on the sign of its rooms.</param>
    public UniversityEventView(commonEvent row, GameStage game, Light light, Season season, string university)
    {
        this.light = light;
        Width = Stage.Width;
        Height = Stage.Height;
        var building = BuildingInfo.All.FirstOrDefault(building => building.ArtName == row.place);
        Add(new RoomView(row.place, game, light, season, building == null ? null : building with { OwnName = university }));
        var slots = Art.Get($"place/{row.place}", light, season).Slots;
        if (slots.TryGetValue("glass", out var mirror)) Add(Reflection(row, mirror));
        if (slots.TryGetValue("cast", out var slot))
        {
            groundY = slot.Bottom;
            personScale = SlotPersonScale;
        }
        AddCast(row);
        AddParticles(row.effect);
    }

    static bool IsProp(string castEntry) => castEntry.StartsWith(PropPrefix);

    /// <summary>Places the cast in a centered row, closer together if the row would be too wide.</summary>
    void AddCast(commonEvent row)
    {
        var widths = row.cast.Select(entry => IsProp(entry) ? PropWidth : PersonWidth).ToList();
        var compression = Math.Min(1, MaxCastWidth / widths.Sum());
        var left = (Width - widths.Sum() * compression) / 2;
        for (var i = 0; i < row.cast.Length; i++)
        {
            var width = widths[i] * compression;
            var x = left + width / 2;
            left += width;
            var (key, animation) = ParseCastEntry(row.cast[i]);
            Node member = IsProp(key) ? CreateProp(key, x) : CreatePerson(key, animation, x, seed: row.id + i);
            SlideIn(member, delaySeconds: i * StaggerSeconds);
        }
    }

    /// <summary>Splits an entry such as "27 read". The animation is optional.</summary>
    static (string Key, string Animation) ParseCastEntry(string entry) =>
        entry.Split(' ') is [var key, var animation] ? (key, animation) : (entry, "");

    /// <summary>Creates the person with this wardrobe key. The name of a body gives a random person with that body.</summary>
    PersonView CreatePerson(string key, string animation, float x, int seed)
    {
        var person = Wardrobe.Shared.Choices.Bodies.ContainsKey(key)
            ? Wardrobe.Shared.RandomPerson(new Random(seed), key)
            : Wardrobe.Shared.GetPerson(key);
        var view = new PersonView(person, personScale).StandAt(x, groundY);
        view.Figure.Turn = Math.Sign(Width / 2 - x) * TurnToCenter;
        view.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        view.Play(animation);
        return view;
    }

    /// <summary>The first person of the cast, as seen in the mirror on the left.</summary>
    Node Reflection(commonEvent row, SKRect mirror)
    {
        var (key, animation) = ParseCastEntry(row.cast[0]);
        var person = CreatePerson(key, animation, mirror.Width / 2, seed: row.id);
        person.StandAt(mirror.Width / 2, mirror.Height + ReflectionFeetBelowGlass);
        var glass = new Node(mirror) { ClipsChildren = true };
        glass.Add(person);
        return glass;
    }

    SwingingPropView CreateProp(string path, float x) => new(Art.Get(path, light), new SKPoint(x, groundY));

    void SlideIn(Node node, float delaySeconds)
    {
        var targetX = node.X;
        node.X = targetX + SlideDistance;
        node.Opacity = 0;
        Add(node);
        node.FadeTo(1, .25f).Delay(delaySeconds);
        node.MoveTo(targetX, node.Y, .45f, Ease.OutCubic).Delay(delaySeconds);
    }

    void AddParticles(string effectName)
    {
        if (!effects.TryGetValue(effectName, out var effect)) return;
        var y = effect.Rises ? RisingParticlesY : -60;
        Add(new ParticleEmitter(effect.Style) { Rate = effect.Rate, Width = Width, Height = 10, Y = y });
    }

    /// <summary>The picture of a prop, which swings slightly around its foot.</summary>
    sealed class SwingingPropView : Node
    {
        readonly Artwork art;

        public SwingingPropView(Artwork art, SKPoint foot)
        {
            this.art = art;
            Width = art.ViewBox.Width * PropScale;
            Height = art.ViewBox.Height * PropScale;
            X = foot.X + art.ViewBox.Left * PropScale;
            Y = foot.Y + art.ViewBox.Top * PropScale;
            Pivot = new SKPoint(.5f, 1);
        }

        protected override void OnEnterStage() => Swing(1.6f, 1.7f);

        protected override void Draw(SKCanvas canvas)
        {
            canvas.Scale(PropScale);
            canvas.Translate(-art.ViewBox.Left, -art.ViewBox.Top);
            canvas.DrawPicture(art.Picture);
        }
    }
}
