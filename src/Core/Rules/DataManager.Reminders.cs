namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    // Kinds of reminder, for whoever removes one.
    public const int WorkRemind = 0;
    public const int FirstMonthRemind = 1;
    public const int GuidedRemind = 2;
    public const int UpRemind = 3;
    public const int CoffeeRemind = 4;
    public const int SellinvestRemind = 5;
    public const int SickRemind = 6;
    public const int StoryRemind = 7;
    public const int EnergyRemind = 8;

    /// <summary>Reminds the role to go to work.</summary>
    public void ResetWorkRemind() => ResetRemind(WorkRemind, 11496);

    /// <summary>Reminds of a promotion within reach.</summary>
    public void ResetUpRemind() => ResetRemind(UpRemind, 15322);

    /// <summary>Reminds of an appointment at the coffee shop.</summary>
    public void ResetCoffeeRemind(int sID) => ResetRemind(CoffeeRemind, sID);

    /// <summary>Reminds of the selling tip in today's newspaper.</summary>
    public void ResetSellinvestRemind() => ResetRemind(SellinvestRemind, 15330);

    /// <summary>Reminds of an illness.</summary>
    public void ResetSickRemind() => ResetRemind(SickRemind, 15332);

    /// <summary>Reminds of low energy.</summary>
    public void ResetEnergyRemind() => ResetRemind(EnergyRemind, 15337);

    /// <summary>Adds a hint of the guide to those already there.</summary>
    public void GuideRemind(int strId) => PlayerData.remindList.Add(new Remind { type = GuidedRemind, infoID = strId });

    /// <summary>Drops the reminders of one kind.</summary>
    public void RemoveRemindByType(int type) => PlayerData.remindList.RemoveAll(remind => remind.type == type);

    // One reminder of a kind is enough, and the newest comes last.
    void ResetRemind(int type, int infoID)
    {
        RemoveRemindByType(type);
        PlayerData.remindList.Add(new Remind { type = type, infoID = infoID });
        if (IsAtHome || IsOnMap) shell.StartRemindBlink();
    }
}
