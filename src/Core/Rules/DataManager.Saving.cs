using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Reflection;
using LanternStreet.Core.Save;

namespace LanternStreet.Core.Rules;

// Beginning, saving and loading a life.
public sealed partial class DataManager
{
    const double NotSavedTipSeconds = 2;

    /// <summary>The letters that wait to be written in a new life.</summary>
    static readonly int[] FirstLetters = [LetterId.ToOldFriend, LetterId.ToParents];

    /// <summary>The fields that begin anew with each life, the rules of all features among them. Events keep their listeners.</summary>
    static readonly FieldInfo[] FieldsOfLife =
    [
        .. typeof(DataManager).GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => !field.IsInitOnly && field.FieldType != typeof(Action) && !field.IsDefined(typeof(OutlivesLifeAttribute))),
    ];

    /// <summary>Whether the life is in the middle of a step of which only the end is saved.</summary>
    bool isInStep;

    /// <summary>Whether such a step has asked for a save, which comes at its end.</summary>
    bool isSaveDue;

    [MemberNotNullWhen(true, nameof(Slots))]
    bool HasSlot => saveNum != 0 && Slots is not null;

    /// <summary>Replaces the saved state with that of a new life, which has no slot yet.</summary>
    public void initPlayerData()
    {
        PlayerData.CopyFrom(new PlayerData());
        ResetSession(slot: 0);
        new TableUpdate(this).AddRecords();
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
        PlayerData.isInOffice = CompanyAccount.IsInOwnOffice;
        PlayerData.isAtHome = IsAtHome;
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
        if (Slots is null) return LoadResult.EmptySlot;
        var result = Slots.Read(slot, out var save);
        if (save is null) return result;
        PlayerData.CopyFrom(save);
        ResetSession(slot);
        new TableUpdate(this).Apply();
        EndInterruptedDraws();
        return LoadResult.Loaded;
    }

    /// <summary>Ends what the player was being shown, or had to answer, when the program was closed. Its result was saved when it was drawn.</summary>
    void EndInterruptedDraws()
    {
        Investments.EndInterruptedSale();
        Lottery.GiveUnseenPrizes();
        Stall.LoseGoodsInRain();
        FriendGames.LoseInterruptedMatch();
        WorkCards.AnswerInterrupted();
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

    /// <summary>
    /// The automatic save: of a new day, of each ride, so that a crash costs little, of a real-time reward, and of each result of luck that has
    /// a price or a risk, so that closing the program gives no second try. Only a failure shows a tip.
    /// </summary>
    internal void AutoSave()
    {
        isSaveDue = isInStep;
        if (!HasSlot || Progress.HasEnded || isInStep) return;
        if (!SaveByJson(SaveLabel.Date)) ShowNotSavedTip();

        // Only the day's first, because the owner may have spent the funds before a later one.
        else if (OnlineShop.HasWeekAhead && !Slots.HasCheckpointOfDay(saveNum, PlayerData)) Slots.WriteCheckpoint(saveNum, PlayerData);
    }

    /// <summary>
    /// Puts the life in its slot back to its checkpoint, before the week in which its online shop has failed. Without one, it goes on
    /// from its last save, outside of the office.
    /// </summary>
    internal void ReturnToCheckpoint()
    {
        if (!HasSlot || (Slots.ReadCheckpoint(saveNum) ?? Slots.Read(saveNum)) is not { } save) return;
        save.isInOffice = false;

        // A rich card belongs to the machine and stays, so the life does not get back what it has cost.
        save.Diamonds = Math.Max(save.Diamonds + save.diamondsForRichCards - PlayerData.diamondsForRichCards, 0);
        save.diamondsForRichCards = PlayerData.diamondsForRichCards;
        Slots.Write(saveNum, save);
    }

    /// <summary>
    /// Runs a step that changes more after it has moved the clock or drawn a result. What it wants to save is saved at its end, because a
    /// save in the middle would hold half of it.
    /// </summary>
    /// <param name="step">Returns whether its end is saved.</param>
    internal void SaveAfter(Func<bool> step)
    {
        var isPartOfStep = isInStep;
        isInStep = true;
        try
        {
            var isEndSaved = step();
            isSaveDue &= isEndSaved;
        }
        finally
        {
            isInStep = isPartOfStep;
        }
        if (isSaveDue && !isInStep) AutoSave();
    }

    /// <summary>Runs a step of which only the end is saved.</summary>
    internal void SaveAfter(Action step) => SaveAfter(() =>
    {
        step();
        return true;
    });

    /// <summary>Sets the slot of a life that begins or goes on, and drops whatever is not saved of the previous one.</summary>
    void ResetSession(int slot)
    {
        var unused = new DataManager(gameData, shell, clock, random, slots);
        foreach (var field in FieldsOfLife) field.SetValue(this, field.GetValue(unused));
        saveNum = slot;
    }

    /// <summary>Adds the records whose ids the list does not have.</summary>
    internal static void AddMissing<T>(List<T> records, Func<T, int> idOf, IEnumerable<T> all)
    {
        var knownIds = records.Select(idOf).ToHashSet();
        records.AddRange(all.Where(record => !knownIds.Contains(idOf(record))));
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
