namespace LanternStreet.Core.Save;

/// <summary>
/// Brings a life up to date with the tables, which may have changed since it was saved. What the life has copied from a row is read
/// again by the row's id, so that a mended text, wage or price reaches it; only the player's progress is kept. What was agreed on a
/// day stays as it was: the cost of an investment, or the salary of somebody in the game company.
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
        DataManager.AddMissing(player.myJobAwards, award => award.id, tables.AllJobAwards.Select(row => new MyJobAward { id = row.id }));
        life.SyncPlayerBookData();
        life.InitShopGoods();
        AddStories();
        new GuidedTaskUpdate(life).Apply();
    }

    /// <summary>Updates each field of the saved state that holds whole rows.</summary>
    void UpdateRows()
    {
        player.job = Update(player.job, Update);
        player.cer = Update(player.cer, Update);
        player.sick = Update(player.sick, Update);
        player.cers = Update(player.cers, Update);
        player.testArray = Update(player.testArray, Update);
        player.universities = Update(player.universities, Update);
        player.professions = Update(player.professions, Update);
        player.sentLetter = Update(player.sentLetter, Update);
        player.letters = Update(player.letters, Update);
        player.getLetters = Update(player.getLetters, Update);
        player.mainEvent = Update(player.mainEvent, Update);
        player.setMainEvent = Update(player.setMainEvent, Update);
        player.triggerEventList = Update(player.triggerEventList, Update);
        player.JobTriggerEventList = Update(player.JobTriggerEventList, Update);
    }

    static T? Update<T>(T? copy, Func<T, T?> update) where T : class => copy == null ? null : update(copy);

    static List<T> Update<T>(List<T> copies, Func<T, T?> update) where T : class => [.. copies.Select(update).OfType<T>()];

    // Each returns the row with the player's progress. If the row has left the table, the life keeps its copy. Only letters and stories
    // go then, because their texts have left too.

    Job Update(Job copy)
    {
        if (tables.AllJobs.Find(copy.id) is not { } row) return copy;
        var tasks = row.upTaskIds.Where(id => id != 0)
            .Select(id => copy.JobTaskStates.Find(task => task.id == id) ?? new JobTaskState { id = id });
        return row with { value = Math.Min(copy.value, row.limitValue), JobTaskStates = [.. tasks] };
    }

    Certificate Update(Certificate copy) =>
        tables.AllCertificates.Find(copy.id) is { } row ? row with { levels = copy.levels } : copy;

    Sick Update(Sick copy) => tables.AllSicks.Find(copy.id) ?? copy;

    Item Update(Item copy) => tables.AllItems.Find(copy.itemId) ?? copy;

    University Update(University copy) => tables.AllUniversities.Find(copy.id) ?? copy;

    Profession Update(Profession copy) => tables.AllProfessions.Find(copy.id) ?? copy;

    Letter? Update(Letter copy) => tables.AllLetters.Find(copy.id) is { } row ? row with { arriveDay = copy.arriveDay } : null;

    MainEvent? Update(MainEvent copy) =>
        tables.AllMainEvents.Find(copy.id) is { } row ? row with { remainingDays = copy.remainingDays } : null;

    EventControl? Update(EventControl copy) => tables.AllEventControls.Find(copy.id);

    /// <summary>Adds the stories that are new to the life: they do not wait, and were never told.</summary>
    void AddStories()
    {
        // The head of a storyline leaves the list when it is told, but the events after it stay.
        var knownEvents = player.mainEvent.Select(row => row.id).ToHashSet();
        var newEvents = tables.AllMainEvents.Where(row => !knownEvents.Contains(row.id) && !EventsAfter(row).Any(knownEvents.Contains));
        player.mainEvent.AddRange(newEvents);

        var knownStories = player.triggerEventList.Concat(player.JobTriggerEventList).Select(row => row.id).ToHashSet();
        player.triggerEventList.AddRange(tables.AllEventControls.Where(row =>
            !knownStories.Contains(row.id) && !player.triggeredStoryEventIDList.Contains(row.eventHeadID)));
    }

    static IEnumerable<int> EventsAfter(MainEvent row) =>
        [.. row.nextEvent_Normal, .. row.nextEvent_1, .. row.nextEvent_2, .. row.nextEvent_3, .. row.eventTaskNext];
}
