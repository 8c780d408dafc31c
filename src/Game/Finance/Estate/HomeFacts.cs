namespace LanternStreet.Game.Finance.Estate;

/// <summary>What Lise says about a home, what sleep is like there, and who lives next door.</summary>
sealed class HomeFacts : Column
{
    const int EachHour = 14150;
    const int Energy = 81010;
    const int Pressure = 81009;

    public HomeFacts(GameStage game, House house) : base(Gap.Inner)
    {
        Add(new Label(game.GameData.Pick(house.info, house.info_cht, house.info_eng), TextStyle.Head).Centered());
        Add(new Row(Gap.Inner)
        {
            new Chip($"{game.Text(EachHour)}{game.Text(Energy)}+{house.enegy}", Theme.Good, "bolt"),
            house.press == 0 ? null : new Chip($"{game.Text(Pressure)}{house.press}", Theme.Info, "pressure"),
            new Chip(house.npcInfo, Theme.Soft, "people"),
        }.AlignSelf(Alignment.Center));
    }
}
