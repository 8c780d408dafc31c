namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Shows the player's energy, health and pressure, and updates itself.</summary>
public sealed class VitalsView : Row
{
    const int MaxHealth = 100;

    readonly GameStage game;
    readonly StatPill energy = new("bolt", Colors.Rgb(0x6fe0bd));
    readonly StatPill health = new("heart", Colors.Rgb(0xff8fb0));
    readonly StatPill pressure = new("pressure", Colors.Rgb(0xffab5e)) { LowerIsBetter = true };

    public VitalsView(GameStage game, bool energyOnly = false) : base(Gap.Tight)
    {
        this.game = game;
        CanShrink = false;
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
        Show(health, SharedTxt.Health, player.healthy, MaxHealth);
        Show(pressure, SharedTxt.Pressure, player.press, game.DataManager.Breakdowns.MaxPressure);
    }

    void Show(StatPill pill, int nameTextId, int value, int max)
    {
        pill.Show(value, max);
        pill.TooltipText = $"{game.Text(nameTextId).Trim()} {value} / {max}";
    }
}
