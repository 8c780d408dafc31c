namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    // On or after the day: a trip over it must not lock a place for ever.
    void OpenFirstMonthPlaces()
    {
        if (gameDate >= 1999_01_28 && PlayerData.UnlockCoffee == 0) PlayerData.UnlockCoffee = 1;
        if (gameDate >= 1999_01_14) PlayerData.barLock = 1;
    }

    void ResetJobTask(int taskId)
    {
        if (PlayerData.job is null) return;
        foreach (var task in PlayerData.job.JobTaskStates)
        {
            if (task.id == taskId) task.current = 0;
        }
    }

    void AgePets()
    {
        PlayerData.pet_dog = Aged(PlayerData.pet_dog);
        PlayerData.pet_cat = Aged(PlayerData.pet_cat);
    }

    // A pet that went to bed hungry gets weaker, and in the end it is gone.
    MyPet? Aged(MyPet? pet)
    {
        if (pet is null) return null;
        pet.statusChanged = false;
        pet.playTimes = pet.feedTimes = pet.treatTimes = 1;
        if (pet.status != 2 || --pet.hp >= 1) return pet;
        RemoveProp2ById(pet.id);
        return null;
    }

    void StartNpcDay()
    {
        foreach (var npc in PlayerData.npcs)
        {
            npc.Interacted = npc.called = false;
            if (npc.loanStatus == 0) continue;
            npc.loanStatus = 1;
            npc.loanDays++;
        }
    }

    void CountDatingDays()
    {
        foreach (var npc in PlayerData.npcs)
        {
            if (npc.gfState != Together || ++npc.gfDays < 28) continue;
            npc.gfState = Parted;
            npc.toRaise = Declined;
            npc.Shares = 0; // no money, no part of the company
        }
    }

    void RefillShop()
    {
        foreach (var good in PlayerData.shopGoods)
        {
            if (GameData.AllGoods.Find(good.id) is { } row) good.amount = row.amount;
        }
    }

    void CountDownEventsAndLetters()
    {
        foreach (var story in PlayerData.setMainEvent)
        {
            if (story.remainingDays > 0) story.remainingDays--;
        }
        PlayerData.isTriggerMainEvent = true;
        if (Comes(2, DaysOfWeek)) PlayerData.isTriggerRandomEvent = true;
        foreach (var letter in PlayerData.getLetters) letter.arriveDay--;
    }

    /// <summary>Holds up the letters of a person that are still on the road: they arrive in sixteen days.</summary>
    public void resetletterDays(int npcId)
    {
        foreach (var letter in PlayerData.getLetters)
        {
            if (letter.formNpcId == npcId && letter.arriveDay > 0) letter.arriveDay = 16;
        }
    }

    // rentHome stays set: who was put out still counts as a tenant until the agent finds another home.
    void CountUnpaidRent()
    {
        if (PlayerData.hasHome || !PlayerData.rentHome || PlayerData.payRent || PlayerData.delayDay > 6) return;
        if (++PlayerData.delayDay == 7) PlayerData.myHouse = new MyHouse();
    }
}
