namespace LanternStreet.Game.Finance.Estate;

/// <summary>A home in the estate agent's list: a small picture, its name and price, and a key or a lock.</summary>
public sealed class HomeCard : Card
{
    const float PictureWidth = 180;
    const float PictureHeight = 97;
    const float IconSize = 38;

    public HomeCard(GameStage game, House house) : base(gap: Gap.Tiny)
    {
        Padding = Gap.Tight;
        Add(new ZStack
        {
            HomePreview.PictureOf(game, house, PictureWidth, PictureHeight, Corner.Picture),
            StatusIcon(game.DataManager, house)?.AlignSelf(Alignment.End),
        });
        Add(new Label(game.DataManager.GetHouseNameById(house.id), TextStyle.Note.Strong).Centered().Grow());

        var priceText = house.IsForRent
            ? string.Format(game.Text(Txt.RentPerPeriod), $"{house.price:#,0}", HomeRules.RentPeriodDays)
            : $"{house.price + house.servicePrice:#,0}";
        Add(new Row(Gap.Tiny)
        {
            new Icon("coin", TextStyle.Note.Size, Theme.Gold),
            new Label(priceText, TextStyle.Note.Strong, Theme.Price).ShrinkToFit(),
        }.AlignSelf(Alignment.Center));
    }

    /// <summary>A key for the player's home, a lock for a better home that cannot be bought yet, otherwise null.</summary>
    static IconTile? StatusIcon(DataManager life, House house)
    {
        var currentId = life.PlayerData.myHouse.id;
        if (house.id == currentId) return new IconTile("key", IconSize, Theme.Gold, round: true);
        var isLocked = house.id > currentId && !life.Homes.CanMoveTo(house);
        return isLocked ? new IconTile("lock", IconSize, Theme.Soft, round: true) : null;
    }

    static class Txt
    {
        public const int RentPerPeriod = 750034;
    }
}
