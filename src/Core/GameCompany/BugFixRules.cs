namespace LanternStreet.Core.GameCompany;

/// <summary>
/// The search for the bugs of a finished game or engine. The first search is free, and every further one costs more. A game may
/// keep its bugs, which ruin its score; an engine may not.
/// </summary>
public sealed class BugFixRules(DataManager life)
{
    const int DaysForGame = 4;
    const int DaysForEngine = 2;
    const int FirstPrice = 2_500;
    const int HighestPrice = 20_000;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    bool IsEngine => life.Studio.Work == StudioWork.Engine;

    /// <summary>The bugs that are left in the current work.</summary>
    public int Bugs => life.Studio.Bugs;

    /// <summary>The days that a search takes.</summary>
    public int Days => IsEngine ? DaysForEngine : DaysForGame;

    /// <summary>The weekday on which a search ends that begins now.</summary>
    public int LastWeekday => (life.PlayerData.week + Days - 1) % DataManager.DaysPerWeek + 1;

    /// <summary>Whether a search that begins now goes on until the next Sunday or longer. It begins tomorrow.</summary>
    public bool TakesWeekend => life.PlayerData.week % DataManager.DaysPerWeek + Days >= DataManager.DaysPerWeek;

    /// <summary>What the searches cost, from the first to the one whose price stays for all that follow.</summary>
    public static IReadOnlyList<int> Prices { get; } = [0, .. PricesFrom(FirstPrice)];

    /// <summary>What the next search costs; 0 for the first.</summary>
    public int Cost => SavedCost;

    /// <summary>The number of ladybirds that must run past the duck until no bug is left.</summary>
    public int LadybirdsLeft => (Bugs + BugDodge.BugsPerLadybird - 1) / BugDodge.BugsPerLadybird;

    public bool HasSearched => SavedCost > 0;

    /// <summary>Whether the next search would leave so little money that the company must close.</summary>
    public bool IsNextSearchTheEnd => HasSearched && Company.funds - Cost < StudioRules.MinWorkingFunds;

    /// <summary>Whether the work can go on without another search.</summary>
    public bool CanLeave => Bugs == 0 || !IsEngine;

    ref int SavedCost => ref IsEngine ? ref Company.myEngineProject.bugFixCost : ref Company.myGameProject.bugFixCost;

    /// <summary>Pays for a search, and lets its days pass. Returns false if the company did not survive that.</summary>
    public bool BeginSearch()
    {
        if (life.Studio.Work is StudioWork.None or StudioWork.Research || Bugs == 0) return false;
        var days = Days;
        var cost = Cost;
        SavedCost = PriceAfter(cost);
        if (cost > 0)
        {
            life.StudioAccount.Pay(cost, month => ref month.otherCost);
            if (Company.funds < StudioRules.MinWorkingFunds) life.CompanyAccount.CloseCompany();
        }
        if (life.Studio.IsOpen) life.Studio.PassDays(days);
        return life.Studio.IsOpen;
    }

    static int PriceAfter(int cost) => cost == 0 ? FirstPrice : Math.Min(cost * 2, HighestPrice);

    static IEnumerable<int> PricesFrom(int price)
    {
        for (; price < HighestPrice; price = PriceAfter(price)) yield return price;
        yield return HighestPrice;
    }

    /// <summary>Removes the bugs that a search has caught. Returns how many are left.</summary>
    public int EndSearch(int caughtBugs)
    {
        life.Studio.RefreshBugs(-caughtBugs);
        return Bugs;
    }

    /// <summary>Sends a game on to its translation. An engine without bugs needs no such step.</summary>
    public void Leave()
    {
        if (CanLeave && life.Studio.Work == StudioWork.Game) Company.myGameProject.steps = StudioRules.LastStage + 2;
    }
}
