using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Venues;

/// <summary>
/// The full-screen picture of a room with its name sign. People and props are placed in the picture's named slots, such as
/// "host" and "guest".
/// </summary>
public sealed class RoomView : PeopleLayer
{
    const float PersonScale = .84f;
    const float SecondRowScale = .72f;
    const float SecondRowRise = 112;
    const float PersonTurn = .4f;

    /// <summary>A "host" slot that is less high than this is behind a counter.</summary>
    const float MinStandingSlotHeight = 400;

    // Where zooming puts the middle of a slot's bottom edge on the screen.
    const float ZoomTargetX = 1270;
    const float ZoomTargetY = 660;

    readonly GameStage game;
    readonly Artwork artwork;
    readonly string path;
    readonly LitPicture background;
    readonly RainOverlay rain = new();
    string colors;
    bool isRaining;
    Light light;
    (float Zoom, float Y) zoomedIn = (1, 0);

    /// <param name="art">The name of the picture in art/place, or the path of one in another folder.</param>
    /// <param name="sign">The building named on the sign. By default it is the one that this picture belongs to.</param>
    /// <param name="colors">Overrides for the picture's named colours and optional objects.</param>
    /// <param name="isRaining">Whether it rains outside. By default the current weather.</param>
    /// <param name="closeUp">The part of the picture to stretch over the screen, or null for all of it.</param>
    public RoomView(string art, GameStage game, Light light, Season season, BuildingInfo? sign = null, string colors = "",
        bool? isRaining = null, SKRect? closeUp = null)
    {
        this.game = game;
        ArtName = art;
        path = art.Contains('/') ? art : $"place/{art}";
        this.light = light;
        this.colors = colors;
        this.isRaining = isRaining ?? Daylight.IsRaining(game.DataManager);
        artwork = Art.Get(path, light, season, colors);
        Width = Stage.Width;
        Height = Stage.Height;
        background = AddChild(new LitPicture((light, season) =>
            new SceneryPicture(path, light, season, Sky + this.colors, closeUp)));
        background.ApplyDaylight(light, season);
        if (artwork.Slots.ContainsKey(RainOverlay.Slot)) Add(rain);
        rain.IsRaining = this.isRaining;
        Clock = WallClockView.Of(artwork);
        if (Clock != null) Add(Clock);

        sign ??= BuildingInfo.All.FirstOrDefault(building => building.ArtName == art);
        if (sign != null && artwork.Slots.TryGetValue("sign", out var signBounds)) Add(new RoomSign(sign, game.GameData, signBounds));
    }

    /// <summary>The name of the picture in art/place, or the path of one in another folder.</summary>
    public string ArtName { get; }

    string Sky => Daylight.SkyOf(game.DataManager, isRaining);

    /// <summary>The clock on the wall, or null if the room has none.</summary>
    public WallClockView? Clock { get; }

    /// <summary>Cross-fades the room to the light, the season and the weather of the player's date, if they have changed.</summary>
    public void FollowDaylight() => ApplyDaylight(Daylight.LightOf(game.PlayerData), Daylight.SeasonOf(game.PlayerData));

    /// <summary>Cross-fades the room to a light, a season and the current weather, if they have changed.</summary>
    public void ApplyDaylight(Light light, Season season) => Apply(light, season, Daylight.IsRaining(game.DataManager));

    /// <summary>Lets it rain, whatever the weather, until the room follows the daylight again.</summary>
    public void StartRain() => Apply(light, Daylight.SeasonOf(game.PlayerData), isRaining: true);

    /// <summary>Changes the overrides for the picture's named colours and optional objects. A new picture fades in.</summary>
    public void Recolor(string newColors)
    {
        if (newColors == colors) return;
        colors = newColors;
        background.Repaint(light, Daylight.SeasonOf(game.PlayerData));
    }

    /// <summary>The bounds of a slot in the picture.</summary>
    public SKRect Slot(string name) => artwork.Slot(name);

    /// <summary>The lower edge of the name sign, or 0 if the room has none.</summary>
    public float SignBottom => artwork.Slots.TryGetValue("sign", out var sign) ? sign.Bottom : 0;

    /// <summary>Adds a person in a slot, facing the middle of the room. A host stands behind the counter, if any.</summary>
    /// <param name="isBehind">Whether the slot ends at a table that hides the rest of the person.</param>
    /// <param name="isInSecondRow">Whether the person stands a step further back than the others at the table.</param>
    public PersonView AddPerson(Person person, string slot, bool isBehind = false, bool isInSecondRow = false)
    {
        var view = new PersonView(person, isInSecondRow ? SecondRowScale : PersonScale);
        var bounds = artwork.Slot(slot);
        if (isBehind || (slot == "host" && bounds.Height < MinStandingSlotHeight)) view.StandBehind(bounds, isInSecondRow ? SecondRowRise : 0);
        else view.StandAt(bounds);
        view.Figure.Turn = bounds.MidX > Width / 2 ? -PersonTurn : PersonTurn;
        view.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        return AddChild(view);
    }

    /// <summary>Adds a node, centred on the bottom edge of a slot.</summary>
    public T AddProp<T>(T prop, string slot) where T : Node
    {
        var bounds = artwork.Slot(slot);
        prop.X = bounds.MidX - prop.Width / 2;
        prop.Y = bounds.Bottom - prop.Height;
        return AddChild(prop);
    }

    /// <summary>Adds a picture in front of the people, scaled to the width of a slot.</summary>
    public Node AddCover(string art, string slot)
    {
        var bounds = artwork.Slot(slot);
        var cover = new SceneryPicture(art, light, Season.Summer) { Pivot = default };
        cover.X = bounds.Left;
        cover.Y = bounds.Top;
        cover.Scale = bounds.Width / cover.Width;
        return AddChild(cover);
    }

    /// <summary>Zooms in at once until a slot is in the right half of the screen, where a venue's sheet leaves room.</summary>
    public void ZoomToSlot(string slot)
    {
        var bounds = artwork.Slot(slot);
        var zoom = Math.Max(1, ZoomTargetX / bounds.MidX);
        var y = Math.Clamp(ZoomTargetY - bounds.Bottom * zoom, Height * (1 - zoom), 0);
        zoomedIn = (zoom, y);
        Pivot = default;
        Scale = zoom;
        Y = y;
    }

    /// <summary>Zooms in at once until the name sign is above the screen, for a game that has its own buttons there.</summary>
    public void ZoomBelowSign()
    {
        if (!artwork.Slots.TryGetValue("sign", out var sign)) return;
        var top = sign.Bottom + sign.Height / 2;
        Pivot = default;
        Scale = Height / (Height - top);
        X = (Width - Width * Scale) / 2;
        Y = Height - Height * Scale;
    }

    /// <summary>Animates to the whole room, or back to the view that <see cref="ZoomToSlot"/> has set.</summary>
    public void SetZoomedOut(bool zoomedOut, float seconds)
    {
        var (zoom, y) = zoomedOut ? (1, 0) : zoomedIn;
        if (zoom == Scale) return;
        ScaleTo(zoom, seconds, Ease.InOutQuad);
        MoveTo(X, y, seconds, Ease.InOutQuad);
    }

    void Apply(Light light, Season season, bool isRaining)
    {
        this.light = light;
        if (this.isRaining == isRaining)
        {
            background.ApplyDaylight(light, season);
        }
        else
        {
            this.isRaining = isRaining;
            rain.IsRaining = isRaining;
            background.Repaint(light, season);
        }
        // Setting a figure's light function makes it compute its colours again.
        foreach (var person in Children.OfType<PersonView>()) person.Figure.Light = person.Figure.Light;
    }

    sealed class RoomSign : Node
    {
        readonly BuildingInfo building;
        readonly GameData data;

        public RoomSign(BuildingInfo building, GameData data, SKRect bounds) : base(bounds)
        {
            this.building = building;
            this.data = data;
        }

        protected override void Draw(SKCanvas canvas) => NameSignPainter.Paint(canvas, Bounds, building, data, Stage.Language);
    }
}
