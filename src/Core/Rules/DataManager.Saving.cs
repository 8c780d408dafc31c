using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using LanternStreet.Core.Save;

namespace LanternStreet.Core.Rules;

// Beginning, saving and loading a life.
public sealed partial class DataManager
{
    /// <summary>Begins a new life: nothing of the one before is left, and no slot is chosen for it yet.</summary>
    public void initPlayerData()
    {
        saveNum = 0;
        PlayerData.CopyFrom(new PlayerData
        {
            npcs = [.. GameData.AllContacts.Select(contact => new Npc { id = contact.id })],
            myJobAwards = [.. GameData.AllJobAwards.Select(award => new MyJobAward { id = award.id })],
            myTaskFollows = [.. GameData.AllTaskFollows.Select(row => new MyTaskFollow { id = row.id, senceId = row.senceId })],
        });
        SyncPlayerBookData();
        InitShopGoods();
        InitStories();

        // Two letters lie on the desk from the first day, the second one on top.
        foreach (var id in new[] { 2, 1 })
            if (GameData.AllLetters.Find(id) is { } letter) PlayerData.sentLetter.Add(letter with { });
    }

    /// <summary>Puts goods that the shop does not know yet on its shelves.</summary>
    public void InitShopGoods()
    {
        var goods = PlayerData.shopGoods;
        if (goods.Count < GameData.AllGoods.Count)
        {
            var known = goods.Select(good => good.id).ToHashSet();
            goods.AddRange(GameData.AllGoods.Where(row => !known.Contains(row.shopId)).Select(row => new MyShop
            {
                id = row.shopId,
                tabType = row.tabType,
                shopType = row.shopType,
                amount = row.amount,
                onSale = row.onSale,
            }));
        }

        foreach (var good in goods.Where(good => good.onSale < 0)) good.onSale = GetShopListOnsale(good.id);
    }

    /// <summary>
    /// Gives a life the stories that may happen to it. It gets them once: those that were told do not begin again.
    /// </summary>
    void InitStories()
    {
        if (PlayerData.hasStories) return;
        PlayerData.hasStories = true;
        if (PlayerData.mainEvent.Count == 0) PlayerData.mainEvent.AddRange(GameData.AllMainEvents.Select(row => row with { }));

        // A life from before the newest stories were written still has to hear of those.
        var waiting = PlayerData.triggerEventList;
        if (waiting.Exists(story => IsNewest(story.id))) return;
        var unknown = GameData.AllEventControls.Where(row => waiting.Count == 0 || IsNewest(row.id));
        waiting.AddRange(unknown.Select(row => row with { }).ToList());

        static bool IsNewest(int story) => story is >= 50001 and <= 50004;
    }

    const int Loaded = 0;
    const int NoData = 1;
    const int BadData = 2;

    /// <summary>
    /// Saves this life to its slot, captioned for the exam (1), the university (2) or by its date. True when it is safe
    /// on the disk; a life without a slot is not saved.
    /// </summary>
    public bool SaveByJson(int type)
    {
        if (!HasSlot) return false;
        PlayerData.dataLabel = type switch
        {
            1 => SetDataLabel_exam(),
            2 => SetDataLabel_university(),
            _ => SetDataLabel(),
        };
        return Slots.Write(saveNum, PlayerData);
    }

    /// <summary>
    /// Takes a life that is not on the street yet to a station, and saves it there: it has no slot, and may
    /// overwrite none. False when the disk refused.
    /// </summary>
    public bool MoveTo(BirthStation station)
    {
        PlayerData.station = station;
        if (Slots is null || HasSlot) return true;
        PlayerData.dataLabel = station switch
        {
            BirthStation.Exam => SetDataLabel_exam(),
            BirthStation.University => SetDataLabel_university(),
            _ => $"{GetCommonContentById(67020)}({GetFormatTime()})",
        };
        if (Slots.Write(SaveSlots.BirthSlot, PlayerData)) return true;
        TellNotSaved();
        return false;
    }

    /// <summary>The life has reached the street: it lives in the chosen slot from now on.</summary>
    public bool Arrive(int slot)
    {
        PlayerData.station = BirthStation.Born;
        PlayerData.examProgress = [];
        PlayerData.universityProgress = 0;
        saveNum = slot;
        if (!SaveByJson(0)) return false;
        Slots!.Delete(SaveSlots.BirthSlot);
        return true;
    }

    // Nobody asked for this save, so only its failure is told.
    internal void SaveDay()
    {
        // The newspaper's first lesson is not finished when this day begins, and a life must not continue from inside it.
        if (!HasSlot || gameDate == 1999_01_10) return;
        if (!SaveByJson(0)) TellNotSaved();
    }

    void TellNotSaved() => shell.showTips(GetCommonContentById(15007), 2);

    [MemberNotNullWhen(true, nameof(Slots))]
    bool HasSlot => saveNum != 0 && Slots is not null;

    /// <summary>
    /// Goes on with the life of a slot, which is saved there from now on. Answers 0; or 1 when the slot is empty and 2
    /// when its file is no readable life, and then nothing has changed.
    /// </summary>
    public int LoadByJson(int slot)
    {
        if (Slots?.IsTaken(slot) != true) return NoData;
        if (Slots.Read(slot) is not { } save) return BadData;
        PlayerData.CopyFrom(save);
        InitShopGoods();
        InitStories();
        saveNum = slot;
        return Loaded;
    }

    string SetDataLabel()
    {
        var season = PlayerData.name + getYear(PlayerData.year) + getMonth(PlayerData.month);
        return GameData.GameLanguage == English
            ? $"{season} day{PlayerData.day}"
            : $"{season}{PlayerData.day}日({GetFormatTime()})";
    }

    string SetDataLabel_exam() => $"{Numbered(11522, PlayerData.testNum + 1)}({GetFormatTime()})";

    string SetDataLabel_university() => $"{Numbered(11523, PlayerData.universityProgress)}({GetFormatTime()})";

    string Numbered(int text, int number) => ReplaceTextLogic(0, GetCommonContentById(text), number);

    string GetFormatTime() => clock.GetLocalNow().ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);
}
