namespace LanternStreet.Game.Shell.Readouts;

/// <summary>Shows the player's energy, health and pressure, and updates itself.</summary>
public sealed class VitalsView : Row
{
    readonly GameStage game;
    readonly StatPill energy;
    readonly StatPill health;
    readonly StatPill pressure;

    /// <param name="energyOnly">Shows one small pill, for a header, instead of three with names and limits.</param>
    /// <param name="addsPressure">Adds a second small pill for the pressure.</param>
    public VitalsView(GameStage game, bool energyOnly = false, bool addsPressure = false) : base(Gap.Tight)
    {
        this.game = game;
        CanShrink = false;
        energy = new StatPill("bolt", Colors.Rgb(0x6fe0bd), Caption(SharedTxt.Energy));
        health = new StatPill("heart", Colors.Rgb(0xff8fb0), Caption(SharedTxt.Health));
        pressure = new StatPill("pressure", Colors.Rgb(0xffab5e), Caption(SharedTxt.Pressure))
        {
            LowerIsBetter = true,
            LowestNote = game.Text(Txt.Lowest),
        };
        Add(energy);
        Add(new StateSubscription(game, Refresh));
        if (!energyOnly) Add(health);
        if (!energyOnly || addsPressure) Add(pressure);

        string? Caption(int textId) => energyOnly ? null : game.Text(textId).Trim();
    }

    void Refresh()
    {
        var player = game.PlayerData;

        Show(energy, SharedTxt.Energy, player.energy, game.DataManager.MaxEnergy);
        // Healing can leave the energy above its limit until the next change.
        var limitNote = game.Text(player.energy > game.DataManager.MaxEnergy ? Txt.EnergyAboveLimit : Txt.EnergyLimit);
        energy.TooltipText += $"\n{string.Format(limitNote, DataManager.MaxEnergyAboveHealth)}";
        foreach (var buff in game.DataManager.DailyBuffs.Where(buff => buff.DailyEffect is { Energy: not 0 }))
        {
            var name = game.GameData.Pick(buff.name, buff.name_cht, buff.name_eng);
            energy.TooltipText += $"\n{string.Format(game.Text(Txt.EnergyAtMidnight), buff.DailyEffect!.Value.Energy, name)}";
        }
        Show(health, SharedTxt.Health, player.healthy, DataManager.MaxHealth);
        health.TooltipText += $"\n{string.Format(game.Text(Txt.WhatChangesHealth), DataManager.TiredBelowEnergy)}";
        pressure.Lowest = game.DataManager.MinPressure;
        Show(pressure, SharedTxt.Pressure, player.press, game.DataManager.Breakdowns.MaxPressure);
        var cause = game.DataManager.Sleep.IsDayOverspent
            ? OverspendingWarning.TextAfter(game, price: 0)
            : string.Format(game.Text(Txt.WhatRaisesPressure), SleepRules.PressureForOverspending);
        pressure.TooltipText += $"\n{cause}\n{game.Text(Txt.WhatLowersPressure)}";
        if (game.DataManager.MinPressure is > 0 and var minimum)
            pressure.TooltipText += $"\n{string.Format(game.Text(Txt.PressureOfHome), minimum)}";
    }

    void Show(StatPill pill, int nameTextId, int value, int max)
    {
        pill.Show(value, max);
        pill.TooltipText = $"{game.Text(nameTextId).Trim()} {value} / {max}";
    }

    static class Txt
    {
        public const int EnergyLimit = 729100;
        public const int EnergyAboveLimit = 729101;
        public const int EnergyAtMidnight = 729102;
        public const int WhatChangesHealth = 729200;
        public const int WhatRaisesPressure = 729202;
        public const int WhatLowersPressure = 729203;
        public const int PressureOfHome = 729410;
        public const int Lowest = 729750;
    }
}
