namespace LanternStreet.Tests.Bench.Lives.Actions;

/// <summary>The exam, the first home and the first job: everything before the first free morning.</summary>
static class NewLifeActions
{
    const int SchoolCertificate = 13;
    const int Degree = 14;
    const int PassMark = 500;
    const int LeastMoney = 3000;

    public static void Begin(DataManager life, int score)
    {
        life.PlayerData.mode = Mode.平民;
        life.PlayerData.examScore = score;
        life.changePlayerPoint(score > 4 ? score / 5 : 50);
        life.ChangePlayerPro((long)Math.Max(score * 6, LeastMoney));
        life.GetCerById(SchoolCertificate);
        if (score >= PassMark)
        {
            life.GetCerById(Degree);
            life.PlayerData.payRatio = 1 + 0.25 * life.Random.Next(1, 4); // three games at university, some of them won
        }
        life.PlayerData.gameStatus = 0;
        life.Homes.dealRent(life.GameData.AllHouses[0]);
        life.Hiring.Employ(life.GameData.AllJobs[0]);
        BuyFirstNewspaper(life);
        life.StartMyTaskFollow();
        life.InitMyWeekTask();
    }

    static void BuyFirstNewspaper(DataManager life)
    {
        var offers = life.GameData.AllInvests.Where(row => row.sellType == InvestSellType.Newspaper);
        life.PlayerData.myNewsInvests.AddRange(offers.Select(row => new MyInvest { id = row.id }));
        life.ResetNews();
    }
}
