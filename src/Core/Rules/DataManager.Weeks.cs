namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    public const int GymCardPrice = 800; // at once, and then every week
    const int MostWeeks = 160_000;
    const int GameCardPrice = 60;
    const int LoanLetter = 13;

    void EachWeekEvent()
    {
        PlayerData.weeks = Math.Min(PlayerData.weeks + 1, MostWeeks);
        InitMyWeekTask();
        PlayerData.triggerEventID = 0;
        if (PlayerData.hasGymCard) ChangePlayerPro(-GymCardPrice);
        if (PlayerData.hasGameCard) ChangePlayerPro(-GameCardPrice);
        FollowBankLoan();
        CloseWeekRecord();
        OpenWeekRecord();
        if (PlayerData.moneyFluList.Count > 4) PlayerData.moneyFluList.RemoveAt(0);
    }

    void FollowBankLoan()
    {
        if (PlayerData.bankLoanTurn >= 1)
        {
            if (!PlayerData.isPayBankLoan) MissInstalment();
            PlayerData.isPayBankLoan = false;
        }
        if (PlayerData.bankLoan <= 0 || GameData.AllLetters.Find(LoanLetter) is not { } letter) return;
        PlayerData.getLetters.Add(letter with { });
    }

    // It is added to the next one, as long as there is a next one.
    void MissInstalment()
    {
        setCreditValue(-5);
        if (PlayerData.bankLoanTurn - PlayerData.bankLoanDelayTimes > 1) PlayerData.bankLoanDelayTimes++;
    }

    void CloseWeekRecord()
    {
        if (PlayerData.moneyFluList.Count == 0) return;
        var week = PlayerData.moneyFluList[^1];
        week.bankSave = PlayerData.bankAccount;
        week.bankBorrow = PlayerData.bankLoan;
        foreach (var invest in PlayerData.myInvests) week.investSave += (int)(invest.cost * 0.9f);

        week.rent = 0;
        var isRentWeek = weeksOfMonth() == 4;
        if (!PlayerData.payRent || !isRentWeek) return;
        week.rent = PlayerData.dayCashFlow.rent = GameData.AllHouses.Find(PlayerData.myHouse.id)?.price ?? 0;
        setCreditValue(5);
    }
}
