using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Buildings;

namespace LanternStreet.Game.Shell.Venues;

/// <summary>The inside of a place in the light of the hour, with its name on the sign and whoever is there.</summary>
public sealed class RoomView : Node
{
    const float PersonSize = .84f;
    const float RightHalf = 1270;
    const float CounterTop = 660;
    const float Standing = 400;
    const float Dawning = 1;

    readonly Artwork artwork;
    readonly string path;
    readonly Season season;
    readonly Node walls;
    Light light;
    (float Zoom, float Y) near = (1, 0);

    /// <param name="art">The name of its picture in the folder "place".</param>
    /// <param name="data">Where the place has its name.</param>
    /// <param name="light">The light of the hour.</param>
    /// <param name="season">What is seen through the window.</param>
    /// <param name="sign">The building on its sign, if not the one that has this picture.</param>
    public RoomView(string art, GameData data, Light light, Season season, Spot? sign = null)
    {
        path = $"place/{art}";
        this.light = light;
        this.season = season;
        artwork = Art.Get(path, light, season);
        Width = Stage.Width;
        Height = Stage.Height;
        walls = AddChild(new Node { Width = Width, Height = Height });
        walls.Add(new Scenery(path, light, season));
        if ((sign ?? Spot.All.FirstOrDefault(spot => spot.Art == art)) is { } spot && artwork.Slots.TryGetValue("sign", out var place))
            Add(new Sign(spot, data, place));
    }

    /// <summary>It gets late, or early: one light melts into the next.</summary>
    public void FollowTheClock(Light now)
    {
        if (now == light) return;
        light = now;
        var before = walls.Children.ToArray();
        var next = walls.AddChild(new Scenery(path, now, season) { Opacity = 0 });
        next.FadeTo(1, Dawning).Then(() =>
        {
            foreach (var old in before) old.Remove();
        });
        foreach (var person in Children.OfType<PersonView>()) person.Figure.Light = person.Figure.Light;
    }

    /// <summary>Somebody comes in: a "host" stands behind the counter if there is one, everybody else on the floor.</summary>
    public PersonView Put(Person who, string slot)
    {
        var person = new PersonView(who, PersonSize);
        var place = artwork.Slot(slot);
        if (slot == "host" && place.Height < Standing) person.StandBehind(place);
        else person.StandAt(place);
        // People look at whoever is opposite.
        person.Figure.Turn = place.MidX > Width / 2 ? -.4f : .4f;
        person.Figure.Light = color => Art.ApplyLight(color, light, room: true);
        return AddChild(person);
    }

    /// <summary>Something is put down on a place that the picture keeps free.</summary>
    public T Stand<T>(T thing, string slot) where T : Node
    {
        var place = artwork.Slot(slot);
        thing.X = place.MidX - thing.Width / 2;
        thing.Y = place.Bottom - thing.Height;
        return AddChild(thing);
    }

    /// <summary>Lays a picture over somebody, on a place that the room's picture keeps for it.</summary>
    public Node Cover(string art, string slot)
    {
        var place = artwork.Slot(slot);
        var cover = new Scenery(art, light, Season.Summer) { Pivot = default };
        cover.X = place.Left;
        cover.Y = place.Top;
        cover.Scale = place.Width / cover.Width;
        return AddChild(cover);
    }

    /// <summary>
    /// Steps nearer, until a place of the picture stands in the right half of the screen: the left one is for what can be done.
    /// </summary>
    public void LookAt(string slot)
    {
        var place = artwork.Slot(slot);
        var zoom = Math.Max(1, RightHalf / place.MidX);
        Pivot = default;
        near = (zoom, Math.Clamp(CounterTop - place.Bottom * zoom, Height * (1 - zoom), 0));
        (Scale, Y) = near;
    }

    /// <summary>Steps back until the whole room is seen, or near again.</summary>
    public void StepBack(bool back, float seconds)
    {
        var (zoom, y) = back ? (1, 0) : near;
        if (zoom == Scale) return;
        ScaleTo(zoom, seconds, Ease.InOutQuad);
        MoveTo(X, y, seconds, Ease.InOutQuad);
    }

    sealed class Sign : Node
    {
        readonly Spot spot;
        readonly GameData data;

        public Sign(Spot spot, GameData data, SKRect place)
        {
            this.spot = spot;
            this.data = data;
            X = place.Left;
            Y = place.Top;
            Width = place.Width;
            Height = place.Height;
        }

        protected override void Draw(SKCanvas canvas) => NameSign.Write(canvas, Bounds, spot, data, Stage.Language);
    }
}
