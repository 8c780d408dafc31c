using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell.Looks;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>The role cycles along the street and is there in two seconds. Below stands something worth knowing.</summary>
sealed class BikeRide : Node
{
    const int FirstTip = 200001, Tips = 10;
    const float Seconds = 2, Size = .62f;
    const float Kerb = 722, Road = 758, Track = 872, Grass = 912;
    const float Start = 260, End = 1600, Scrolls = 760;
    const int Houses = 7;
    const float HouseSize = 1.5f, HousesApart = 450, LampSize = 2.3f, TreeSize = 2.2f;

    /// <summary>What is in the basket today.</summary>
    static readonly (string Thing, uint Color)[] Loads =
    [
        ("duck", 0xffc94d), ("flower", 0xff8fb0), ("cat", 0xf0a35c), ("gift", 0xe4586a), ("fish", 0x5aa9e6), ("cake", 0xff9db5),
        ("balloon", 0xf0708a), ("noodles", 0xffd166), ("plant", 0x55c79a), ("music", 0xa78bda),
    ];

    readonly Light light;
    readonly Season season;
    readonly Node houses = new(), park = new();
    readonly Scenery sky;
    readonly Cyclist cyclist;
    float done;

    public BikeRide(GameStage game)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        Touchable = true;
        (light, season) = (Daylight.LightOf(game.PlayerData), Daylight.SeasonOf(game.PlayerData));

        sky = Put(new Scenery("city/sky", light, season) { Pivot = default, Scale = 1.6f });
        Add(houses);
        Add(new Ground(this));
        var (thing, color) = Loads[game.Dice.Next(Loads.Length)];
        cyclist = Put(new Cyclist(Player.Of(game.PlayerData), light, thing, Colors.Rgb(color)) { Y = Track, Scale = Size, Pivot = default });
        Build(game);
        Add(park);
        Add(new Row { new Label(game.Text(FirstTip + game.Dice.Next(Tips)), TextStyle.Head, SKColors.White) }
            .On(Surfaces.Night, (Gap.Huge, Gap.Inner)).Docked(Place.Middle, Place.End).Apart(new Padding(0, 0, 0, 40)));
        Show(0);
    }

    /// <summary>The ride, from its beginning to its end.</summary>
    public Tween Go() => Animate(Seconds, Show, Ease.Linear).Unscaled();

    void Build(GameStage game)
    {
        var spots = Spot.All.ToArray();
        game.Dice.Shuffle(spots);
        for (var i = 0; i < Houses; i++)
        {
            var x = i * HousesApart - 80;
            houses.Add(new Facade(spots[i], game.GameData, light, season, HouseSize)
                .Docked(Place.Start, Place.Start).Apart(new Padding(x, Kerb - Facade.FullHeight * HouseSize, 0, 0)));
            Stand(houses, "city/streetlamp", x, Kerb + 12, LampSize);
            // Nearer things are larger and pass by faster.
            Stand(park, "city/tree", i * HousesApart * 1.2f + game.Dice.Next(200), Stage.Height + 76, TreeSize + game.Dice.NextSingle());
        }
    }

    /// <summary>Puts something with its foot on a point.</summary>
    void Stand(Node where, string picture, float x, float y, float size)
    {
        var thing = where.Put(new Scenery(picture, light, season) { Pivot = default, Scale = size });
        (thing.X, thing.Y) = (x - thing.Width * size / 2, y - thing.Height * size);
    }

    void Show(float at)
    {
        done = at;
        houses.X = -Scrolls * at;
        sky.X = houses.X * .1f;
        park.X = houses.X * 1.5f;
        cyclist.X = float.Lerp(Start, End, at);
        cyclist.Way = (cyclist.X + Scrolls * at) / Size;
        Redraw();
    }

    /// <summary>The pavement, the road, and on it the way that is done.</summary>
    sealed class Ground(BikeRide ride) : Node
    {
        const float DashLength = 70, DashGap = 50;

        /// <summary>From spring to winter.</summary>
        static readonly uint[] Lawn = [0x7dbb7c, 0x6fae84, 0xa9ad62, 0xe6eefc];

        protected override void Draw(SKCanvas canvas)
        {
            var shift = -Scrolls * ride.done;
            canvas.Box(0, Kerb, Stage.Width, Road - Kerb, Lit(0xdccdd8));
            canvas.Box(0, Road - 6, Stage.Width, 6, Lit(0xb9a9bf));
            canvas.Grad(0, Road, Stage.Width, Grass - Road, Lit(0x4d476d), Lit(0x5f5984));
            for (var x = shift % (DashLength + DashGap); x < Stage.Width; x += DashLength + DashGap)
                canvas.Box(x, Road + 34, DashLength, 6, Lit(0xf6d9b0), 3);
            canvas.Grad(0, Grass, Stage.Width, Stage.Height - Grass, Lit(Lawn[(int)ride.season]), Lit(Lawn[(int)ride.season]).Dark(.3f));
            canvas.Box(Start, Track - 4, End - Start, 10, SKColors.White.Fade(.18f), 5);
            canvas.Box(Start, Track - 4, (End - Start) * ride.done, 10, Colors.Rgb(0xffd166), 5);
        }

        SKColor Lit(uint color) => Art.Lit(Colors.Rgb(color), ride.light);
    }
}
