using LanternStreet.Core.Save;
using LanternStreet.Tests.Bench.Companies;
using LanternStreet.Tests.Life.Days;

namespace LanternStreet.Tests.Life;

/// <summary>
/// Plays days with random input, from lives at several stages. After any input the next day can be reached, all money is booked, no text
/// is cut off, and every save loads.
/// </summary>
public class YearTests
{
    /// <summary>What a successful game company has after some sixty years.</summary>
    const int FansOfFamousStudio = 1_900_000_000;

    /// <summary>Some days of a few lives in each run of the tests; <c>./test --years</c> asks for whole years.</summary>
    static readonly int Lives = SettingOrDefault("LIVES", 2);
    static readonly int DaysEach = SettingOrDefault("DAYS", 7);

    [Theory]
    [InlineData(LifeStage.FirstMorning)]
    [InlineData(LifeStage.SecondYear)]
    [InlineData(LifeStage.NewStudio)]
    [InlineData(LifeStage.ListedStudio)]
    [InlineData(LifeStage.NewShop)]
    [InlineData(LifeStage.RichShop)]
    public void Random_play_always_reaches_the_next_day(LifeStage stage)
    {
        var lives = Enumerable.Range(1, Lives).AsParallel().WithExecutionMode(ParallelExecutionMode.ForceParallelism);
        var faults = lives.Select(seed => new RandomLife(stage, seed).Live(DaysEach)).OfType<string>().ToList();
        Assert.True(faults.Count == 0, $"{faults.Count} of {Lives} lives went wrong:\n{string.Join("\n\n", faults.Take(5))}");
    }

    /// <summary>Fans, sales and accounts grow all the time. None may overflow, and the life must still load.</summary>
    [Fact]
    public void A_game_company_can_last_a_hundred_years()
    {
        var studio = new SimulatedStudio(StudioOwner.Careful, TestGame.Tables, seed: 1);
        studio.Life.PlayerData.gameCompanyBase.fans = FansOfFamousStudio;
        LiveHundredYears(studio.Life, years => studio.WorkYears(years), () => studio.Life.PlayerData.gameCompanyBase.fans);
    }

    /// <inheritdoc cref="A_game_company_can_last_a_hundred_years"/>
    [Fact]
    public void An_online_shop_can_last_a_hundred_years()
    {
        var shop = new SimulatedShop(ShopOwner.Skilled, TestGame.Tables, seed: 1);
        LiveHundredYears(shop.Life, years => shop.WorkYears(years), () => shop.Life.PlayerData.businessCompanyBase.fans);
    }

    static void LiveHundredYears(DataManager life, Action<int> workUntil, Func<int> fans)
    {
        var company = life.PlayerData.myCompanyType;
        for (var year = 1; year <= 100; year++)
        {
            var fansBefore = fans();
            workUntil(year);
            Assert.True(fans() >= fansBefore / 2, $"{fansBefore} fans have become {fans()} in year {year}.");
        }

        var folder = Directory.CreateTempSubdirectory("lantern");
        var slots = new SaveSlots(folder.FullName, new MemorySettings());
        slots.Write(1, life.PlayerData);
        Assert.Equal(company, slots.Read(1)?.myCompanyType);
        folder.Delete(recursive: true);
    }

    static int SettingOrDefault(string name, int fallback) =>
        int.Parse(Environment.GetEnvironmentVariable(name) ?? $"{fallback}");
}
