namespace LanternStreet.Core.Companies;

/// <summary>Who owns how much of the player's company, in percent.</summary>
public sealed class ShareholderRules(DataManager life)
{
    internal const int WholeCompanyPercent = 100;

    /// <summary>The owners besides the player.</summary>
    public IReadOnlyList<CompanyShareHolding> Investors => Holdings.FindAll(holder => holder.npcId > 0);

    /// <summary>What the investors leave to the player.</summary>
    public int OwnShare => WholeCompanyPercent - Investors.Sum(holder => holder.holding);

    /// <summary>The money with which the company was founded.</summary>
    public int Capital => FoundingRules.CapitalFor(life.PlayerData.myCompanyType);

    /// <summary>The player's part of the capital. The first investors have paid the rest.</summary>
    public long OwnInvestment =>
        Math.Max(Capital - Investors.Where(investor => FundsFromLater(investor.npcId) == null).Sum(investor => InvestedBy(investor.npcId)), 0);

    /// <summary>What an investor has put into the company: money for a later share, or a part of the capital.</summary>
    public long InvestedBy(int npcId) =>
        FundsFromLater(npcId) ?? (life.GetNpcById(npcId) is { } npc ? life.Fundraising.PledgeOf(npc) : 0);

    /// <summary>What the company gets from somebody who can only invest after the founding; null for all others.</summary>
    long? FundsFromLater(int npcId)
    {
        if (life.PlayerData.myCompanyType == CompanyType.OnlineShop)
            return FinancingRound.All.FirstOrDefault(round => round.InvestorId == npcId)?.Funds;
        var step = life.GameData.AllBaseEvents.FirstOrDefault(row => row.dilutedShares.Chunk(2).Any(pair => pair is [_, var id] && id == npcId));
        return step == null ? null : step.funds * CompanyEventEffects.FundsUnit * 2 / step.dilutedShares.Length;
    }

    List<CompanyShareHolding> Holdings => life.PlayerData.myCompanyType == CompanyType.OnlineShop
        ? life.PlayerData.businessCompanyBase.shareHoldings
        : life.PlayerData.gameCompanyBase.shareHoldings;

    /// <summary>What would be left to the player if somebody got a new share.</summary>
    public int OwnShareAfter(int newShare) =>
        WholeCompanyPercent - newShare - Investors.Sum(holder => Dilute(holder.holding, newShare));

    /// <summary>The part of the company's funds that a share stands for. The account book counts the player's own.</summary>
    public static long PartOf(long funds, int share) => Math.Max(funds, 0) / WholeCompanyPercent * share;

    static int Dilute(int share, int newShare) => share > 1 ? share * (WholeCompanyPercent - newShare) / WholeCompanyPercent : share;

    /// <summary>Adds an investor. All earlier holders give up the same part of their shares, down to one percent.</summary>
    public void DilutedSharesLogicBase(int npcId, int holding)
    {
        foreach (var earlier in Holdings) earlier.holding = Dilute(earlier.holding, holding);
        Holdings.Add(new CompanyShareHolding { npcId = npcId, holding = holding });
    }

    /// <summary>Changes an investor's share. What the investor gains the player loses, but not the other way round.</summary>
    /// <returns>False if the player had too few shares to give, and so has lost the company.</returns>
    public bool ChangeShareHolding(int npcId, int change)
    {
        if (Holdings.Find(holder => holder.npcId == npcId) is not { } investor) return true;
        investor.holding += change;
        if (investor.holding < 1) life.RemoveShareHoldingById(npcId);
        if (change <= 0) return true;

        Holdings[0].holding -= change;
        if (Holdings[0].holding >= 0) return true;
        LoseCompany();
        return false;
    }

    /// <summary>Takes the game company from the player. What friends have pledged for the next one stays.</summary>
    public void LoseCompany()
    {
        life.CompanyAccount.CloseCompany();
        life.PlayerData.gameCompanyBase = new GameCompanyBase();
    }
}
