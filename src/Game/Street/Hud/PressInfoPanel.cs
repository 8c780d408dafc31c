namespace LanternStreet.Game.Street.Hud;

/// <summary>Explains energy, health and pressure: their limits, what changes them, and what happens at the limit.</summary>
public sealed class PressInfoPanel : HeaderSheet
{
    readonly GameStage game;

    DataManager Life => game.DataManager;
    PlayerData Player => game.PlayerData;

    public PressInfoPanel(GameStage game) : base(null, game.Text(Txt.Title), "", Theme.Price)
    {
        this.game = game;
        FixedWidth = 1560;
        Add(new Grid(2, Gap.Edge)
        {
            new Column(Gap.Edge) { CreateEnergyCard().Grow(), CreateHealthCard().Grow() },
            CreatePressureCard(),
        });
    }

    Card CreateEnergyCard() => new(gap: Gap.Block)
    {
        CreateBar(SharedTxt.Energy, "bolt", Theme.BrightGood, Player.energy, Life.MaxEnergy),
        CreateLine("fall", Theme.Bad, Txt.EnergyRunsOut),
        CreateLine("warn", Theme.Bad, Txt.TirednessCostsHealth, DataManager.TiredBelowEnergy),
        CreateLine("bed", Theme.Good, Txt.EnergyReturns, DataManager.MaxEnergyAboveHealth),
    };

    Card CreateHealthCard() => new(gap: Gap.Block)
    {
        CreateBar(SharedTxt.Health, "heart", Theme.BrightBad, Player.healthy, DataManager.MaxHealth),
        CreateLine("bandage", Theme.Bad, Txt.LowHealth),
        CreateLine("dumb", Theme.Good, Txt.HealthReturns),
    };

    Card CreatePressureCard() => new(gap: Gap.Block)
    {
        CreateBar(SharedTxt.Pressure, "pressure", Theme.BrightMain, Player.press, Life.Breakdowns.MaxPressure),
        CreateLine("fall", Theme.Bad, Txt.Breakdown, BreakdownRules.HealthLoss),
        CreateLine("coin", Theme.Bad, Txt.Overspending, SleepRules.PressureForOverspending),
        CreateLine("bandage", Theme.Bad, Txt.IllnessAndNoHome, DataManager.PressureWithoutHome),
        CreateLine("film", Theme.Good, Txt.Leisure),
        CreateLine("bed", Theme.Good, Txt.Sleep),
        CreateLine("chair", Theme.Good, Txt.Furniture),
        CreateLine("home", Theme.Info, Txt.LowestPressure, Life.MinPressure),
    };

    Column CreateBar(int nameId, string icon, SKColor color, int value, int max) => new(Gap.Tight)
    {
        new Row(Gap.Inner)
        {
            new Icon(icon, 36, color),
            new Label(game.Text(nameId).Trim(), TextStyle.Head).Grow(),
            new Label($"{value} / {max}", TextStyle.Head),
        },
        new Meter((float)value / max, color),
    };

    /// <param name="amount">Fills the text's placeholder, if it has one.</param>
    Row CreateLine(string icon, SKColor color, int textId, int amount = 0) => new(Gap.Block)
    {
        new IconTile(icon, 48, color, round: true),
        new Label(string.Format(game.Text(textId), amount), TextStyle.Body).Grow(),
    };

    static class Txt
    {
        public const int Title = 14100;
        public const int Breakdown = 14101;
        public const int Overspending = 14102;
        public const int IllnessAndNoHome = 14103;
        public const int Leisure = 14104;
        public const int Sleep = 14105;
        public const int Furniture = 14106;
        public const int LowestPressure = 14107;
        public const int EnergyRunsOut = 725030;
        public const int TirednessCostsHealth = 725031;
        public const int EnergyReturns = 725032;
        public const int LowHealth = 725033;
        public const int HealthReturns = 725034;
    }
}
