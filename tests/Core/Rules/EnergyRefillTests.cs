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

    [Fact]
    public void Nobody_is_sold_a_refill_at_the_maximum_energy()
    {
        var shell = new RecordingShell();
        var life = CreateLife(shell: shell);
        life.PlayerData.Diamonds = 1;
        life.PlayerData.healthy = 5;
        life.PlayerData.energy = 25;

        life.EnergyLogic("");

        Assert.Equal((1, "tip"), (life.PlayerData.Diamonds, string.Join(", ", shell.Shown)));
    }
}
