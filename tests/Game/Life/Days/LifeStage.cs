using System.Collections.Concurrent;
using LanternStreet.Tests.Bench.Companies;
using LanternStreet.Tests.Bench.Lives;

namespace LanternStreet.Tests.Life.Days;

/// <summary>A time of life from which a test can start.</summary>
public enum LifeStage
{
    FirstMorning,
    SecondYear,
    NewStudio,
    ListedStudio,
    NewShop,
    RichShop,
}

/// <summary>Lives at each <see cref="LifeStage"/>, lived once by the rules. Write them to a save slot, and do not change them.</summary>
static class LifeStages
{
    const int Seed = 3;
    const int DaysToSecondYear = 110;
    const int WeeksToRichShop = 32;

    static readonly ConcurrentDictionary<LifeStage, Lazy<PlayerData>> Lives = [];

    public static PlayerData PlayerAt(LifeStage stage) => Lives.GetOrAdd(stage, _ => new Lazy<PlayerData>(() => LiveTo(stage))).Value;

    static PlayerData LiveTo(LifeStage stage)
    {
        var person = new SimulatedPlayer(PlayStyle.Careful, TestGame.Tables, Seed) { FoundsCompany = false };
        var life = person.Life;
        switch (stage)
        {
            case LifeStage.SecondYear:
                while (person.Statistics.Days < DaysToSecondYear) person.LiveDay();
                break;
            case LifeStage.NewStudio or LifeStage.ListedStudio:
                while (life.Founding.Found(CompanyType.GameCompany) == null) person.LiveDay();
                var studio = new SimulatedStudio(StudioOwner.Careful, life);
                do studio.WorkWeek();
                while (stage == LifeStage.ListedStudio && !life.PlayerData.gameCompanyBase.Listing);
                break;
            case LifeStage.NewShop or LifeStage.RichShop:
                while (life.Founding.Found(CompanyType.OnlineShop) == null) person.LiveDay();
                var shop = new SimulatedShop(ShopOwner.Skilled, life);
                do shop.WorkWeek();
                while (stage == LifeStage.RichShop && shop.Weeks < WeeksToRichShop);
                break;
        }
        life.PlayerData.station = BirthStation.Born;
        return life.PlayerData;
    }
}
