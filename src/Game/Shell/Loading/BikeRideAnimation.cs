using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shell.Loading;

/// <summary>
/// The loading screen's animation, above a random gameplay tip: the player cycles along the street or, as long as the player has no
/// bicycle, the postman. A click hurries.
/// </summary>
sealed class BikeRideAnimation : Node
{
    const float Seconds = 2;
    const float FadeInSeconds = .25f;

    const float FastTimeScale = 8;

    /// <summary>How far the houses scroll during the ride.</summary>
    const float ScrollDistance = 760;

    static readonly (string Icon, uint Color)[] BasketItems =
    [
        ("duck", 0xffc94d), ("flower", 0xff8fb0), ("cat", 0xf0a35c), ("gift", 0xe4586a), ("fish", 0x5aa9e6),
        ("cake", 0xff9db5), ("balloon", 0xf0708a), ("noodles", 0xffd166), ("plant", 0x55c79a), ("music", 0xa78bda),
    ];

    readonly ParallaxLayer[] layers;
    readonly RideProgressBar progressBar;

    /// <param name="game">The stage.</param>
    /// <param name="destinationId">The <see cref="PlaceId"/> of the building at which the ride ends, or 0 for any.</param>
    public BikeRideAnimation(GameStage game, int destinationId = 0)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Touchable = true;
        Opacity = 0;

        var light = Daylight.LightOf(game.PlayerData);
        var season = Daylight.SeasonOf(game.PlayerData);
        var basketItem = BasketItems[game.Random.Next(BasketItems.Length)];
        var sky = AddChild(CreateSky(light, season));
        var houses = AddChild(new HouseRowLayer(
            game, light, season, Width + ScrollDistance, destinationId, RideProgressBar.EndX + ScrollDistance));
        var ownsBicycle = game.DataManager.checkProp2(GoodsId.Bicycle);
        var rider = ownsBicycle ? PlayerAppearance.Of(game.PlayerData) : ContactAppearance.Of(ContactId.Postman);
        var cyclist = new CyclistSprite(rider, light, basketItem.Icon, Colors.Rgb(basketItem.Color));
        progressBar = AddChild(new RideProgressBar(cyclist));
        var trees = AddChild(CreateTrees(light, season, game.Random));
        layers = [sky, houses, trees];

        var tip = game.TextInTurn(Txt.Tips);
        Add(new Row { new Label(tip, TextStyle.Head, SKColors.White) }
            .WithSurface(Surfaces.Dark, (Gap.Huge, Gap.Inner))
            .Dock(Alignment.Center, Alignment.End)
            .Margin(new Padding(0, 0, 0, 40)));
    }

    /// <summary>Starts the ride. The returned motion ends when the cyclist arrives.</summary>
    public Motion Start() => Run(Ride());

    protected override void OnClick() => TimeScale = FastTimeScale;

    IEnumerable<Wait> Ride()
    {
        // The layers are painted first, so that the animation does not stutter.
        yield return PrepareCaches();
        FadeTo(1, FadeInSeconds);
        yield return Animate(Seconds, ShowProgress, Ease.Linear);
    }

    void ShowProgress(float progress)
    {
        foreach (var layer in layers) layer.ScrollTo(ScrollDistance * progress);
        progressBar.Show(progress, ScrollDistance);
    }

    static ParallaxLayer CreateSky(Light light, Season season)
    {
        const float scale = 1.6f;
        const float speed = .1f;
        const float height = 740;
        var layer = new ParallaxLayer(speed, top: 0, Stage.Width + ScrollDistance * speed, height);
        layer.Add(new SceneryPicture("city/sky", light, season) { Pivot = default, Scale = scale });
        return layer;
    }

    /// <summary>Creates the foreground layer: trees of random size at uneven distances.</summary>
    static ParallaxLayer CreateTrees(Light light, Season season, Random random)
    {
        const float speed = 1.5f;
        const float height = 330;
        const float spacing = 540;
        var layer = new ParallaxLayer(speed, Stage.Height - height, Stage.Width + ScrollDistance * speed, height);
        for (var x = 0f; x < layer.Width; x += spacing)
        {
            var offset = random.Next(200);
            var scale = 2.2f + random.NextSingle();
            layer.Add(new SceneryPicture("city/tree", light, season).StandAt(x + offset, height + 76, scale));
        }
        return layer;
    }

    static class Txt
    {
        public static readonly int[] Tips = [.. new TextRange(200001, 10).Ids, .. new TextRange(711000, 60).Ids];
    }
}
