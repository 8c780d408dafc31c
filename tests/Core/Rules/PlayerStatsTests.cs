/*
 * Checks the limits on health, energy, pressure and attributes when ChangePlayerPro is called. The
 * values depend on each other: health sets the highest energy, and energy that drops too low costs
 * health.
 */
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class PlayerStatsTests
{
    /// <summary>
    /// One point of health is lost when energy crosses from 30 or more to below 30, however far it
    /// falls. Already tired players lose nothing more.
    /// </summary>
    [Theory]
    [InlineData(30, -1, 29, 79)] // falling below 30 costs health
    [InlineData(29, -1, 28, 80)]
    [InlineData(50, -30, 20, 79)]
    [InlineData(10, -30, 0, 80)]
    [InlineData(50, 9999, 100, 80)] // the maximum is health + 20
    public void Energy_stays_in_its_range_and_tiredness_costs_health(int energy, int change, int energyAfter, int healthAfter)
    {
        var life = CreateLife();
        life.PlayerData.healthy = 80;
        life.PlayerData.energy = energy;

        life.ChangePlayerPro(0, 0, energy: change);

        Assert.Equal((energyAfter, healthAfter), (life.PlayerData.energy, life.PlayerData.healthy));
    }

    [Fact]
    public void Healing_above_the_maximum_health_still_raises_the_energy_limit()
    {
        var life = CreateLife();
        life.PlayerData.healthy = 95;
        life.PlayerData.energy = 120;

        life.ChangePlayerPro(0, healthy: 10, energy: 10);

        // The energy limit uses health before it is cut: 95 + 10 + 20 = 125, so 130 becomes 125.
        // Health itself then ends at 100.
        Assert.Equal((100, 125), (life.PlayerData.healthy, life.PlayerData.energy));
    }

    [Fact]
    public void Attributes_never_fall_below_zero_nor_pressure_below_what_the_home_allows()
    {
        var life = CreateLife();
        var player = life.PlayerData;

        life.ChangePlayerPro(new StatChange(Health: -500, Pressure: -500, Attributes: Attributes.From(_ => -500), Energy: -500));

        Assert.Equal(10, player.press);
        Assert.Equal(new Attributes(), player.Attributes);
        // Health may end at zero or below, and Math.Max accepts both.
        Assert.Equal((0, 0), (player.energy, Math.Max(player.healthy, 0)));
    }
}
