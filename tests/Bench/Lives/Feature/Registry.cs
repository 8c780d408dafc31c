namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The desk where a game company is founded, and what the story brings along until then.</summary>
static class Registry
{
    public const int Licence = 51;
    public const int Fee = 10;
    const int GameCompany = 2;
    const int BossesGift = 4;

    // People of the story who put money into the company, and the day their story has come so far.
    static readonly (int Friend, int Day)[] Investors = [(1, 90), (44, 140), (7, 150), (45, 180), (9, 190), (16, 230)];

    public static void TellStory(DataManager life, int day)
    {
        foreach (var (friend, from) in Investors)
        {
            if (day >= from) life.raiseByNpc(friend, 1);
        }
        if (life.PlayerData.job?.jobLevel >= BossesGift) life.GetCerById(Licence);
    }

    /// <summary>What is asked of the founder.</summary>
    public static Attributes Demands(DataManager life) => life.GameData.AllCompanyAttrs.Find(GameCompany)!.RequiredAttributes;

    public static bool IsFit(DataManager life) => life.PlayerData.Attributes.Meets(Demands(life));

    /// <summary>Founds the company, when everything is there.</summary>
    public static bool TryFound(DataManager life)
    {
        if (!IsFit(life) || !life.CheckCerById(Licence) || life.PlayerData.Diamonds < Fee) return false;
        if (life.getCompanyInvest() < DataManager.funds) return false;
        life.InitShareHolding();
        life.changeDiamonds(-Fee);
        life.ChangePlayerProBank(life.getCompanyInvestByNpc() - DataManager.funds);
        life.PlayerData.myCompanyType = GameCompany;
        life.PlayerData.gameCompanyBase.funds = DataManager.funds;
        return true;
    }
}
