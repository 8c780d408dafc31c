using System.Text.Json;
using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Rules;

public class DeterminismTests
{
    static readonly JsonSerializerOptions WithFields = new() { IncludeFields = true };

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    [InlineData(300)]
    public void Two_lives_with_the_same_seed_are_equal_after_ten_years(int seed)
    {
        var life = LiveTenYears(seed);

        Assert.Equal(2009, life.PlayerData.year);
        Assert.Equal(159, life.PlayerData.weeks); // the first week began before the life did
        Assert.Equal(Serialize(life), Serialize(LiveTenYears(seed)));
        Assert.NotEqual(Serialize(life), Serialize(LiveTenYears(seed + 1)));
    }

    static DataManager LiveTenYears(int seed)
    {
        var life = CreateLife(seed);
        life.PlayerData.money = 100_000;
        life.PlayerData.stockAccount = true;
        life.PlayerData.pet_cat = new() { id = 6, status = PetStatus.Fed, hp = 10 };
        while (life.PlayerData.year < 2009)
        {
            life.ChangeDate(0, 0, 0, life.Random.Next(1, 30), life.Random.Next(60));
            life.ChangePlayerPro(life.Random.Next(-50, 90), healthy: 1, energy: 10);
        }
        return life;
    }

    static string Serialize(DataManager life) => JsonSerializer.Serialize(life.PlayerData, WithFields);
}
