using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Finance.Estate;

/// <summary>A large picture of a home with its name, and with a key if the player lives there.</summary>
sealed class HomePreview : ZStack
{
    const float KeySize = 84;

    public HomePreview(GameStage game, House house, float width, float height)
    {
        Add(PictureOf(game, house, width, height, Corner.Card));
        Add(new Column
        {
            new Row { new Label(game.DataManager.GetHouseNameById(house.id), TextStyle.Head, SKColors.White) }
                .WithSurface(Surfaces.Dark, (Gap.Edge, Gap.Tight)),
        }.Padding(Gap.Block).AlignSelf(Alignment.Start));
        if (game.PlayerData.myHouse.id != house.id) return;
        Add(new Column { new IconTile("key", KeySize, Theme.Gold, round: true) }.Padding(Gap.Block).AlignSelf(Alignment.End));
    }

    /// <summary>The picture of a home's room.</summary>
    public static Picture PictureOf(GameStage game, House house, float width, float height, float radius)
    {
        var picture = RoomPicture.Create(game, $"home{house.id}", width, height);
        picture.Radius = radius;
        return picture;
    }
}
