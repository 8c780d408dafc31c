namespace LanternStreet.Game.Shell.Readouts;

/// <summary>How the role feels: its energy, and if wanted its health and the pressure on it. They follow the life by themselves.</summary>
public sealed class Vitals : Row
{
    const int Energy = 81010;
    const int Health = 81008;
    const int Pressure = 81009;

    readonly GameStage game;
    readonly Readout energy = new("bolt", Colors.Rgb(0x6fe0bd));
    readonly Readout health = new("heart", Colors.Rgb(0xff8fb0));
    readonly Readout pressure = new("pressure", Colors.Rgb(0xffab5e)) { IsBurden = true };

    public Vitals(GameStage game, bool all = true) : base(Gap.Tight)
    {
        this.game = game;
        CanShrink = false;
        Add(energy);
        Add(new StateSubscription(game, Refresh));
        if (!all) return;
        Add(health);
        Add(pressure);
    }

    void Refresh()
    {
        var life = game.PlayerData;
        Show(energy, Energy, life.energy, game.DataManager.MostEnergy);
        Show(health, Health, life.healthy, 100);
        Show(pressure, Pressure, life.press, game.DataManager.Breakdowns.MaxPressure);
    }

    void Show(Readout readout, int name, int value, int most)
    {
        readout.Show(value, most);
        readout.TooltipText = $"{game.Text(name).Trim()} {value} / {most}";
    }
}
