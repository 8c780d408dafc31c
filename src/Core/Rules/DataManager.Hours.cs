namespace LanternStreet.Core.Rules;

// These rules belong to an hour of the day. They look at the time a step ends at; an hour stepped over is missed.
public sealed partial class DataManager
{
    void CheckHour()
    {
        ReadyStockFluxLogic();
        if (PlayerData.hour == 7) WakePetsAndWorkers();
        if (PlayerData.hour == 8) AskForLoans();
        week1Check();
        gameOverCheck();
        if (PlayerData.hour == 23 && senceNow.id is Map or Coffee) shell.ShowTipsNoClose(GetCommonContentById(15132));
    }

    void ReadyStockFluxLogic()
    {
        if (PlayerData.stockAccount && PlayerData.stockFluxTimes.Remove(PlayerData.hour)) StockFluxLogic();
    }

    void WakePetsAndWorkers()
    {
        if (PlayerData.isEmployee) ResetWorkRemind();
        MakeHungry(PlayerData.pet_dog);
        MakeHungry(PlayerData.pet_cat);
    }

    // Once a day, or a pet fed at seven would be hungry again at half past.
    static void MakeHungry(MyPet? pet)
    {
        if (pet is null || pet.statusChanged) return;
        pet.status = 2;
        pet.statusChanged = true;
    }

    // Friends ring every seventh day of a loan. Contacts of kind 2 never ask for their money.
    void AskForLoans()
    {
        List<Npc> callers = [];
        foreach (var npc in PlayerData.npcs)
        {
            if (npc.loanStatus != 1 || npc.loanDays % 7 != 0 || GetContactById(npc.id)?.type == 2) continue;
            npc.loanStatus = 2;
            callers.Add(npc);
        }
        if (callers.Count > 0 && !(IsAtHome && shell.RoleIsBusy)) shell.ShowPhonePanel(callers);
    }

    void week1Check()
    {
        if (senceNow.id == ExamHall || !IsFirstMonth || PlayerData.week != 6 || PlayerData.hour is < 12 or > 22) return;
        if (PlayerData.remindList.Exists(remind => remind.type == FirstMonthRemind)) return;
        PlayerData.remindList.Add(new Remind { type = FirstMonthRemind, infoID = 11105 });
        if (IsOnMap) shell.StartRemindBlink();
    }

    // Whoever stays out all night in the first month falls over.
    void gameOverCheck()
    {
        if (IsAtHome || FirstMonthDay is not (14 or 21) || PlayerData.hour is < 3 or > 6) return;
        shell.showDarkPanelNoTip($"{GetCommonContentById(25003)}\n{GetCommonContentById(25012)}", 1);
    }
}
