namespace LanternStreet.Game.Finance.Estate;

/// <summary>The description of a home, the effects of sleeping there, and its neighbours.</summary>
sealed class HomeFactsView : Column
{
    public HomeFactsView(GameStage game, House house) : base(Gap.Inner)
    {
        Add(new Label(game.GameData.Pick(house.info, house.info_cht, house.info_eng), TextStyle.Head).Centered());
        Add(new Row(Gap.Inner)
        {
            new Chip($"{game.Text(Txt.PerHourOfSleep)}{game.Text(SharedTxt.Energy)}+{house.enegy}", Theme.Good, "bolt"),
            house.press == 0 ? null : new Chip($"{game.Text(SharedTxt.Pressure)}{house.press}", Theme.Info, "pressure"),
            new Chip(house.npcInfo, Theme.Soft, "people"),
        }.AlignSelf(Alignment.Center));
    }

    static class Txt
    {
        public const int PerHourOfSleep = 14150;
    }
}
