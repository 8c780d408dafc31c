namespace LanternStreet.Core.Rules;

/// <summary>The player's health, pressure and energy. <see cref="DataManager.VitalsAfter"/> tells what a change makes of them.</summary>
public readonly record struct Vitals(int Health, int Pressure, int Energy)
{
    /// <summary>The maximum energy. It depends on the health.</summary>
    public int MaxEnergy => Health + DataManager.MaxEnergyAboveHealth;

    /// <summary>What has changed since earlier values. Energy above its maximum, which healing can leave, is no loss.</summary>
    public StatChange ChangeSince(Vitals before)
    {
        var energy = Energy - Math.Clamp(Energy, Math.Min(before.Energy, before.MaxEnergy), before.Energy);
        return new(Health: Health - before.Health, Pressure: Pressure - before.Pressure, Energy: energy);
    }

    /// <summary>Whether a change of the energy makes the player tired, which costs <see cref="DataManager.HealthLostByTiring"/>.</summary>
    public bool BecomesTired(int energyChange) =>
        Energy >= DataManager.TiredBelowEnergy && Energy + energyChange < DataManager.TiredBelowEnergy;
}
