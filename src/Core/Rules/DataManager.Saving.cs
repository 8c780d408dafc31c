using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using LanternStreet.Core.Save;

namespace LanternStreet.Core.Rules;

// Beginning, saving and loading a life.
public sealed partial class DataManager
{
    /// <summary>The day without an automatic save. It begins inside the newspaper tutorial, which cannot be resumed.</summary>
    const int NewspaperTutorialDate = 1999_01_10;

    const double NotSavedTipSeconds = 2;

    /// <summary>The letters that wait to be written in a new life.</summary>
    static readonly int[] FirstLetters = [LetterId.ToOldFriend, LetterId.ToParents];

    [MemberNotNullWhen(true, nameof(Slots))]
    bool HasSlot => saveNum != 0 && Slots is not null;

    /// <summary>Replaces the saved state with that of a new life, which has no slot yet.</summary>
    public void initPlayerData()
    {
        PlayerData.CopyFrom(new PlayerData());
        AddMissingRecords();
        ResetSession(slot: 0);
        foreach (var letterId in FirstLetters)
        {
            if (GameData.AllLetters.Find(letterId) is { } letter) PlayerData.sentLetter.Add(letter with { });
        }
    }

    /// <summary>Saves the life to its slot. Returns false if it has no slot or the file cannot be written.</summary>
    /// <param name="label">The <see cref="SaveLabel"/> that chooses the caption.</param>
    public bool SaveByJson(int label)
    {
        if (!HasSlot) return false;
        PlayerData.dataLabel = label switch
        {
            SaveLabel.Exam => SetDataLabel_exam(),
            SaveLabel.University => SetDataLabel_university(),
            _ => SetDataLabel(),
        };
        return Slots.Write(saveNum, PlayerData);
    }

    /// <summary>
    /// Loads the life of a slot, and saves there from now on. Returns a <see cref="LoadResult"/>. A failure changes nothing.
    /// </summary>
    public int LoadByJson(int slot)
    {
        if (Slots?.IsTaken(slot) != true) return LoadResult.EmptySlot;
        if (Slots.Read(slot) is not { } save || !HasKnownHome(save)) return LoadResult.Unreadable;
        PlayerData.CopyFrom(save);
        AddMissingRecords();
        RenewRunningCourse();
        ResetSession(slot);
        return LoadResult.Loaded;
    }

    /// <summary>
    /// Sets the step of the opening sequence. A life without a slot is saved to <see cref="SaveSlots.BirthSlot"/>, so that it
    /// overwrites no other life. Shows a tip and returns false if the file cannot be written.
    /// </summary>
    public bool SaveAtStation(BirthStation station)
    {
        PlayerData.station = station;
        if (Slots is null || HasSlot) return true;
        PlayerData.dataLabel = station switch
        {
            BirthStation.Exam => SetDataLabel_exam(),
            BirthStation.University => SetDataLabel_university(),
            _ => $"{GetCommonContentById(Txt.OnTheWayCaption)}({GetFormatTime()})",
        };
        if (Slots.Write(SaveSlots.BirthSlot, PlayerData)) return true;
        ShowNotSavedTip();
        return false;
    }

    /// <summary>The automatic save, of a new day or a real-time reward. Only a failure shows a tip.</summary>
    internal void AutoSave()
    {
        if (!HasSlot || Progress.HasEnded || Events.IsBetweenLines || gameDate == NewspaperTutorialDate) return;
        if (!SaveByJson(SaveLabel.Date)) ShowNotSavedTip();
    }

    bool HasKnownHome(PlayerData save) => save.myHouse.id == 0 || GameData.AllHouses.Find(save.myHouse.id) != null;

    /// <summary>Sets the slot of a life that begins or goes on, and drops what was still to be shown of the previous one.</summary>
    void ResetSession(int slot)
    {
        saveNum = slot;
        Progress.HasEnded = false;
        ShowBuildingUI = false;
        showSleepPanel = false;
        SickBlink = false;
    }

    /// <summary>Adds a record for each row that has none, which is all of them in a new life, and new rows in an older save.</summary>
    void AddMissingRecords()
    {
        AddMissing(PlayerData.npcs, npc => npc.id, GameData.AllContacts.Select(row => new Npc { id = row.id }));
        AddMissing(PlayerData.myJobAwards, award => award.id, GameData.AllJobAwards.Select(row => new MyJobAward { id = row.id }));
        AddMissing(
            PlayerData.myTaskFollows,
            task => task.id,
            GameData.AllTaskFollows.Select(row => new MyTaskFollow { id = row.id, senceId = row.senceId }));
        SyncPlayerBookData();
        InitShopGoods();
        InitStories();
    }

    /// <summary>The running course is a copy of its row. This gives it the columns that are newer than the save.</summary>
    void RenewRunningCourse()
    {
        if (PlayerData.cer is { } course && GameData.AllCertificates.Find(course.id) is { } row)
            PlayerData.cer = row with { levels = course.levels };
    }

    static void AddMissing<T>(List<T> records, Func<T, int> idOf, IEnumerable<T> all)
    {
        var knownIds = records.Select(idOf).ToHashSet();
        records.AddRange(all.Where(record => !knownIds.Contains(idOf(record))));
    }

    static bool IsAddedStory(EventControl story) =>
        story.id is >= EventControlId.FirstAddedStory and <= EventControlId.LastAddedStory;

    /// <summary>Copies the stories from the tables. It runs once in a life, so that told stories do not come back.</summary>
    void InitStories()
    {
        if (PlayerData.hasStories) return;
        PlayerData.hasStories = true;
        if (PlayerData.mainEvent.Count == 0) PlayerData.mainEvent.AddRange(GameData.AllMainEvents.Select(row => row with { }));

        // A new life gets all stories. An older save gets only those that were added to the game later.
        var waiting = PlayerData.triggerEventList;
        if (waiting.Exists(IsAddedStory)) return;
        var missing = waiting.Count == 0 ? GameData.AllEventControls : GameData.AllEventControls.Where(IsAddedStory);
        waiting.AddRange(missing.Select(row => row with { }));
    }

    void ShowNotSavedTip() => shell.showTips(GetCommonContentById(SharedTxt.SaveFailed), NotSavedTipSeconds);

    /// <summary>Returns the caption of a save with the player's name and the game's date.</summary>
    string SetDataLabel()
    {
        var nameAndSeason = PlayerData.name + getYear(PlayerData.year) + getMonth(PlayerData.month);
        return IsEnglish ? $"{nameAndSeason} day{PlayerData.day}" : $"{nameAndSeason}{PlayerData.day}日({GetFormatTime()})";
    }

    /// <summary>Returns the caption of a save during the entrance exam.</summary>
    string SetDataLabel_exam() => NumberedCaption(Txt.ExamCaption, PlayerData.testNum + 1);

    /// <summary>Returns the caption of a save during university.</summary>
    string SetDataLabel_university() => NumberedCaption(Txt.UniversityCaption, PlayerData.universityProgress);

    string NumberedCaption(int textId, int number)
    {
        var caption = ReplaceTextLogic(PlaceholderKind.Number, GetCommonContentById(textId), number);
        return $"{caption}({GetFormatTime()})";
    }

    /// <summary>Today's real date.</summary>
    string GetFormatTime() => clock.GetLocalNow().ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);

    static partial class Txt
    {
        public const int ExamCaption = 11522;
        public const int UniversityCaption = 11523;
        public const int OnTheWayCaption = 67020;
    }
}
