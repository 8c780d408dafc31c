namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Shows the player's energy, health and pressure, and updates itself.</summary>
public sealed class VitalsView : Row
{
    readonly GameStage game;
    readonly StatPill energy;
    readonly StatPill health;
    readonly StatPill pressure;

    /// <param name="energyOnly">Shows one small pill, for a header, instead of three with names and limits.</param>
    public VitalsView(GameStage game, bool energyOnly = false) : base(Gap.Tight)
    {
        this.game = game;
        CanShrink = false;
        energy = new StatPill("bolt", Colors.Rgb(0x6fe0bd), energyOnly ? null : game.Text(SharedTxt.Energy).Trim());
        health = new StatPill("heart", Colors.Rgb(0xff8fb0), game.Text(SharedTxt.Health).Trim());
        pressure = new StatPill("pressure", Colors.Rgb(0xffab5e), game.Text(SharedTxt.Pressure).Trim()) { LowerIsBetter = true };
        Add(energy);
        Add(new StateSubscription(game, Refresh));
        if (energyOnly) return;
        Add(health);
        Add(pressure);
    }

    void Refresh()
    {
        var player = game.PlayerData;
        Show(energy, SharedTxt.Energy, player.energy, game.DataManager.MaxEnergy);
        Show(health, SharedTxt.Health, player.healthy, DataManager.MaxHealth);
        Show(pressure, SharedTxt.Pressure, player.press, game.DataManager.Breakdowns.MaxPressure);
    }

    void Show(StatPill pill, int nameTextId, int value, int max)
    {
        pill.Show(value, max);
        pill.TooltipText = $"{game.Text(nameTextId).Trim()} {value} / {max}";
    }
}
