using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class EnergyRefillTests
{
    [Theory]
    [InlineData(1, 0, 100, "question")]
    [InlineData(0, 10, 5, "question, question, AD_Diamond10")] // the clip pays diamonds, but no energy
    public void A_diamond_buys_energy_and_a_clip_buys_diamonds(int diamonds, int diamondsAfter, int energyAfter, string shown)
    {
        var shell = new RecordingShell();
        var life = CreateLife(shell: shell);
        life.PlayerData.Diamonds = diamonds;
        life.PlayerData.energy = 5;

        life.EnergyLogic("");

        Assert.Equal((diamondsAfter, energyAfter), (life.PlayerData.Diamonds, life.PlayerData.energy));
        Assert.Equal(shown, string.Join(", ", shell.Shown));
    }

    [Theory]
    [InlineData(25, 0)]
    [InlineData(5, 30)]
    public void Nobody_is_sold_a_refill_if_the_maximum_energy_is_too_little(int energy, int energyNeeded)
    {
        var shell = new RecordingShell();
        var life = CreateLife(shell: shell);
        life.PlayerData.Diamonds = 1;
        life.PlayerData.healthy = 5;
        life.PlayerData.energy = energy;

        life.EnergyLogic("", energyNeeded: energyNeeded);

        Assert.Equal((1, "tip"), (life.PlayerData.Diamonds, string.Join(", ", shell.Shown)));
    }
}
