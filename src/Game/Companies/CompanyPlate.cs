using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies;

/// <summary>The company's name, its funds, its fans and any further readouts, at the top left of its office.</summary>
sealed class CompanyPlate : Column
{
    readonly GameStage game;
    readonly List<(string Icon, StatPill Pill, Func<long> GetValue)> readouts = [];
    readonly Row pills = new(Gap.Tight);

    public CompanyPlate(GameStage game) : base(Gap.Tiny)
    {
        this.game = game;
        this.WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight));
        BitmapCacheMargin = Gap.Edge;
        Add(new Label(game.PlayerData.myCompanyName, TextStyle.Lead, SKColors.White).ShrinkToFit());
        Add(pills);
    }

    /// <summary>Adds a number that follows its value by itself.</summary>
    public void AddReadout(string icon, SKColor color, string caption, Func<long> getValue, bool lowerIsBetter = false)
    {
        var pill = new StatPill(icon, color, caption) { Format = amount => WalletView.FormatMoney(game, amount), LowerIsBetter = lowerIsBetter };
        pill.Show(getValue());
        pills.Add(pill);
        readouts.Add((icon, pill, getValue));
    }

    /// <summary>The readout with this icon, as a target for what flies there.</summary>
    public StatPill ReadoutOf(string icon) => readouts.First(readout => readout.Icon == icon).Pill;

    protected override void Update(float seconds)
    {
        foreach (var (_, pill, getValue) in readouts) pill.ShowIfChanged(getValue());
    }
}
