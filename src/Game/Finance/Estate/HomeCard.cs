namespace LanternStreet.Game.Finance.Estate;

/// <summary>One home among the others: a small look inside, its name, and whether it can be had.</summary>
public sealed class HomeCard : Card
{
    const float PictureWidth = 172;
    const float PictureHeight = 97;
    const float MarkSize = 34;

    public HomeCard(GameStage game, House house) : base(gap: Gap.Tiny)
    {
        Padding = Gap.Tight;
        var home = game.PlayerData.myHouse.id;
        var mark = home == house.id ? new IconTile("key", MarkSize, Theme.Gold, round: true)
            : home < house.id && !game.DataManager.Homes.CanMoveTo(house) ? new IconTile("lock", MarkSize, Theme.Soft, round: true)
            : null;
        Add(new ZStack { HomeView.Room(game, house, PictureWidth, PictureHeight, Corner.Picture), mark?.AlignSelf(Alignment.End) });
        Add(new Label(game.DataManager.GetHouseNameById(house.id), TextStyle.Note.Strong).Centered().ShrinkToFit());
    }
}
