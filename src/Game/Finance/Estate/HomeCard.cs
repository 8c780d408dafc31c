namespace LanternStreet.Game.Finance.Estate;

/// <summary>One home among the others: a small look inside, its name, and whether it can be had.</summary>
public sealed class HomeCard : Card
{
    const float PictureWidth = 172;
    const float PictureHeight = 97;
    const float MarkSize = 34;

    public HomeCard(GameStage game, House house) : base(gap: Gap.Hair)
    {
        Padding = Gap.Tight;
        var home = game.PlayerData.myHouse.id;
        var mark = home == house.id ? new Tile("key", MarkSize, Role.Gold, round: true)
            : home < house.id && !game.DataManager.Homes.CanMoveTo(house) ? new Tile("lock", MarkSize, Role.Soft, round: true)
            : null;
        Add(new Pile { HomeView.Room(game, house, PictureWidth, PictureHeight, Corner.Picture), mark?.At(Place.End) });
        Add(new Label(game.DataManager.GetHouseNameById(house.id), TextStyle.Note.Strong).Centered().Fitted());
    }
}
