using static LanternStreet.Tests.Core.SmallStreet;

namespace LanternStreet.Tests.Core.Rules;

public class EnergyRefillTests
{
    [Theory]
    [InlineData(1, 0, 100, "question")]
    [InlineData(0, 10, 5, "question, question, AD_Diamond10")] // the clip pays diamonds; energy must be asked for again
    public void A_diamond_buys_energy_and_a_clip_buys_diamonds(int diamonds, int left, int energy, string said)
    {
        var shell = new TalkingShell();
        var life = CreateLife(shell: shell);
        life.PlayerData.Diamonds = diamonds;
        life.PlayerData.energy = 5;

        life.EnergyLogic("");

        Assert.Equal((left, energy), (life.PlayerData.Diamonds, life.PlayerData.energy));
        Assert.Equal(said, string.Join(", ", shell.Said));
    }
}
