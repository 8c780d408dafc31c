namespace LanternStreet.Core.Save;

/// <summary>
/// Brings a life up to date with the tables, which may have changed since it was saved. What the life has copied from a row is
/// read again by the row's id, so that a mended text, wage or price reaches it; only the player's progress is kept. What was
/// agreed on a day stays as it was, such as the cost of an investment or a salary in the game company.
/// </summary>
sealed partial class TableUpdate(DataManager life)
{
    readonly PlayerData player = life.PlayerData;
    readonly GameData tables = life.GameData;

    /// <summary>Updates a loaded life. With the tables that it was saved with, nothing changes.</summary>
    public void Apply()
    {
        UpdateRows();
        RemoveRecords();
        UpdateRecords();
        AddRecords();
    }

    /// <summary>Gives the life a record for each row that has none, which is all of them in a new life.</summary>
    public void AddRecords()
    {
        DataManager.AddMissing(player.npcs, npc => npc.id, tables.AllContacts.Select(row => new Npc { id = row.id }));
        DataManager.AddMissing(
            player.myJobAwards, award => award.id, tables.AllJobAwards.Select(row => new MyJobAward { id = row.id }));
        life.SyncPlayerBookData();
        life.InitShopGoods();
        AddStories();
        new GuidedTaskUpdate(life).Apply();
    }

    /// <summary>Updates each field of the saved state that holds whole rows.</summary>
    void UpdateRows()
    {
        player.job = Renew(player.job, ReadRow);
        player.cer = Renew(player.cer, ReadRow);
        player.sick = Renew(player.sick, ReadRow);
        player.cers = Renew(player.cers, ReadRow);
        player.testArray = Renew(player.testArray, ReadRow);
        player.universities = Renew(player.universities, ReadRow);
        player.professions = Renew(player.professions, ReadRow);
        player.sentLetter = Renew(player.sentLetter, ReadRow);
        player.letters = Renew(player.letters, ReadRow);
        player.getLetters = Renew(player.getLetters, ReadRow);
        player.mainEvent = Renew(player.mainEvent, ReadRow);
        player.setMainEvent = Renew(player.setMainEvent, ReadRow);
        player.triggerEventList = Renew(player.triggerEventList, ReadRow);
        player.JobTriggerEventList = Renew(player.JobTriggerEventList, ReadRow);
    }

    static T? Renew<T>(T? copy, Func<T, T?> readRow) where T : class => copy == null ? null : readRow(copy);

    static List<T> Renew<T>(List<T> copies, Func<T, T?> readRow) where T : class => [.. copies.Select(readRow).OfType<T>()];

    // Each returns the row of a copy, with the progress that the player has made on the copy. If the row has left the table, the life
    // keeps the copy. Only letters and stories go then, because their texts have left too.

    Job ReadRow(Job copy)
    {
        if (tables.AllJobs.Find(copy.id) is not { } row) return copy;
        return row with { value = Math.Min(copy.value, row.limitValue), JobTaskStates = PromotionTasksOf(copy, row) };
    }

    /// <summary>
    /// The promotion tasks of the day on which the player took the job, so that no promotion moves away. What was the top of its line
    /// then had none, and gets those of the table.
    /// </summary>
    List<JobTaskState> PromotionTasksOf(Job copy, Job row)
    {
        var known = copy.JobTaskStates.FindAll(task => tables.AllJobTasks.Find(task.id) != null);
        return known.Count > 0 ? known : [.. row.upTaskIds.Where(id => id != 0).Select(id => new JobTaskState { id = id })];
    }

    Certificate ReadRow(Certificate copy) =>
        tables.AllCertificates.Find(copy.id) is { } row ? row with { levels = copy.levels } : copy;

    Sick ReadRow(Sick copy) => tables.AllSicks.Find(copy.id) ?? copy;

    Item ReadRow(Item copy) => tables.AllItems.Find(copy.itemId) ?? copy;

    University ReadRow(University copy) => tables.AllUniversities.Find(copy.id) ?? copy;

    Profession ReadRow(Profession copy) => tables.AllProfessions.Find(copy.id) ?? copy;

    Letter? ReadRow(Letter copy) => tables.AllLetters.Find(copy.id) is { } row ? row with { arriveDay = copy.arriveDay } : null;

    MainEvent? ReadRow(MainEvent copy) =>
        tables.AllMainEvents.Find(copy.id) is { } row ? row with { remainingDays = copy.remainingDays } : null;

    EventControl? ReadRow(EventControl copy) => tables.AllEventControls.Find(copy.id);

    /// <summary>Adds the stories that are new to the life: they do not wait, and were never told.</summary>
    void AddStories()
    {
        // The head of a storyline leaves the list when it is told, but the events after it stay. They show it in saves that have no
        // list of the told ones.
        var knownEvents = player.mainEvent.Select(row => row.id).Concat(player.toldMainEvents).ToHashSet();
        player.mainEvent.AddRange(tables.AllMainEvents.Where(row =>
            !knownEvents.Contains(row.id) && !EventsAfter(row).Any(knownEvents.Contains)));

        var knownStories = player.triggerEventList.Concat(player.JobTriggerEventList).Select(row => row.id).ToHashSet();
        var newStories = tables.AllEventControls.Where(row =>
            !knownStories.Contains(row.id) && !player.triggeredStoryEventIDList.Contains(row.eventHeadID));
        foreach (var row in newStories) (IsPassed(row) ? player.JobTriggerEventList : player.triggerEventList).Add(row);
    }

    /// <summary>Whether a story belongs to a level of the present career line that the player has left behind.</summary>
    bool IsPassed(EventControl row) =>
        row.triggerType == StoryTrigger.JobLevel && player.CurrentJob is { } job && job.jobType == row.para1 && row.joblevel < job.jobLevel;

    static IEnumerable<int> EventsAfter(MainEvent row) =>
        [.. row.nextEvent_Normal, .. row.nextEvent_1, .. row.nextEvent_2, .. row.nextEvent_3, .. row.eventTaskNext];
}
