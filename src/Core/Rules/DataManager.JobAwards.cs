namespace LanternStreet.Core.Rules;

/// <summary>Awards for good shifts. A story at work announces one, and then it counts.</summary>
public sealed partial class DataManager
{
    // MyJobAward.status
    const int Collecting = 1;
    const int Reached = 2;

    public JobAward? GetJobAwardById(int id) => GameData.AllJobAwards.Find(id);

    /// <summary>0 not announced, 1 collecting shifts, 2 reached.</summary>
    public int GetMyJobAwardStatusById(int id) => AwardOf(id)?.status ?? 0;

    /// <summary>Shifts that have counted for an award.</summary>
    public int GetMyJobAwardValueById(int id) => AwardOf(id)?.value ?? 0;

    /// <summary>Announces an award, or takes it back.</summary>
    public void ChangeMyJobAwardStatusById(int id, int value)
    {
        if (AwardOf(id) is { } award) award.status = value;
    }

    /// <summary>A good shift is over.</summary>
    public void AddMyJobAwardValueById()
    {
        foreach (var award in PlayerData.myJobAwards)
        {
            if (award.status == Collecting) award.value++;
        }
        CheckJobAward();
    }

    /// <summary>Gives the awards whose shifts are complete.</summary>
    public void CheckJobAward()
    {
        foreach (var award in PlayerData.myJobAwards)
        {
            if (award.status == Collecting && award.value >= GetJobAwardById(award.id)?.con1) award.status = Reached;
        }
    }

    /// <summary>Awards belong to a job and end with it.</summary>
    public void ResetMyJobAward()
    {
        foreach (var award in PlayerData.myJobAwards) award.value = award.status = 0;
    }

    /// <summary>Stories that had to wait while the role was employed can begin again.</summary>
    public void RestoreJobTriggerEvent()
    {
        PlayerData.triggerEventList.AddRange(PlayerData.JobTriggerEventList);
        PlayerData.JobTriggerEventList.Clear();
    }

    MyJobAward? AwardOf(int id) => PlayerData.myJobAwards.Find(award => award.id == id);
}
