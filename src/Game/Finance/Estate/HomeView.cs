using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Finance.Estate;

/// <summary>A look into a home: its room in the light of the hour, its name, and the key once it belongs to the role.</summary>
sealed class HomeView : ZStack
{
    const float KeySize = 84;

    public HomeView(GameStage game, House house, float width, float height)
    {
        Add(Room(game, house, width, height, Corner.Card));
        Add(new Column
        {
            new Row { new Label(game.DataManager.GetHouseNameById(house.id), TextStyle.Head, SKColors.White) }
                .WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight)),
        }.Padding(Gap.Block).AlignSelf(Alignment.Start));
        if (game.PlayerData.myHouse.id != house.id) return;
        Add(new Column { new IconTile("key", KeySize, Theme.Gold, round: true) }.Padding(Gap.Block).AlignSelf(Alignment.End));
    }

    /// <summary>The room alone.</summary>
    public static Picture Room(GameStage game, House house, float width, float height, float radius) =>
        new($"place/home{house.id}", width, height)
        {
            Light = Daylight.LightOf(game.PlayerData),
            Season = Daylight.SeasonOf(game.PlayerData),
            Radius = radius,
        };
}
