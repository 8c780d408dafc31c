namespace LanternStreet.Game.Finance.Estate;

/// <summary>The description of a home, what living there does to the player, and its neighbours.</summary>
sealed class HomeFactsView : Column
{
    readonly GameStage game;

    public HomeFactsView(GameStage game, House house) : base(Gap.Tight)
    {
        this.game = game;
        Add(new Label(game.GameData.Pick(house.info, house.info_cht, house.info_eng), TextStyle.Lead));
        Add(new Flow(Gap.Tight).WithChildren(Facts(house)));
    }

    IEnumerable<Chip> Facts(House house)
    {
        yield return Fact(Txt.EnergyPerHour, Theme.Good, "bolt", house.enegy);
        if (house.press != 0) yield return Fact(Txt.PressurePerHour, Theme.Good, "pressure", Signed(house.press));
        if (house.healthyEffect is [var days, var health])
            yield return Fact(Txt.HealthEveryFewDays, health > 0 ? Theme.Good : Theme.Bad, "pulse", Signed(health), days);
        if (house.pressLower > 0) yield return Fact(Txt.MinPressure, Theme.Info, "pressure", house.pressLower);

        var neighbours = game.GameData.Pick(house.npcInfo, house.npcInfo_cht, house.npcInfo_eng);
        yield return Fact(Txt.Neighbours, Theme.Soft, "people", neighbours);
    }

    Chip Fact(int textId, SKColor color, string icon, params object[] values) =>
        new(string.Format(game.Text(textId), values), color, icon);

    static string Signed(int value) => $"{value:+0;−0}";

    static class Txt
    {
        public const int EnergyPerHour = 14150;
        public const int PressurePerHour = 750030;
        public const int HealthEveryFewDays = 750031;
        public const int MinPressure = 750032;
        public const int Neighbours = 750033;
    }
}
