using LanternStreet.Core.Data;
using LanternStreet.Core.Rules;

namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The library and the college.</summary>
static class School
{
    public const int ReadingTask = 10002;
    const int Librarian = 27;

    public static bool CanRead(DataManager life, Book book) =>
        life.PlayerData.energy > Math.Max(-book.energy, 9) && life.PlayerData.hour < 22;

    public static void ReadAnHour(DataManager life, Book book)
    {
        life.ChangeDate(0, 0, 0, 1, 0);
        life.PlayerData.libraryHour++;
        life.SyncJobTask(ReadingTask, 0);
        life.SyncMyWeekTaskById(19, 1);
        life.SyncMyWeekTaskById(34, 1);
        Friends.ServedBy(life, Librarian, 1);
        var buffs = life.PlayerData.ReadingBuffs;
        life.ChangePlayerPro(0, 0, leader: book.leader + buffs[0], passion: book.passion + buffs[2],
            foresight: book.foresight + buffs[1], social: book.social + buffs[3], iq: book.iq + buffs[4], energy: book.energy);
    }

    public static long PriceOfBuff(DataManager life, int attribute) =>
        1000 * (long)Math.Pow(10, life.PlayerData.ReadingBuffs[attribute]);

    /// <summary>One roll for a better memory. Every failure makes the next one likelier.</summary>
    public static void RollForBuff(DataManager life, int attribute)
    {
        var (levels, chances) = (life.PlayerData.ReadingBuffs, life.PlayerData.ReadingBuffPro);
        life.ChangePlayerPro(-PriceOfBuff(life, attribute));
        if (chances[attribute] >= life.Random.Next(1, 101)) (levels[attribute], chances[attribute]) = (levels[attribute] + 1, 10);
        else chances[attribute] = Math.Min(chances[attribute] + 10, 100);
    }

    /// <summary>A course: its fee, and three puzzles that take no time of the life.</summary>
    public static bool TakeCourse(DataManager life, int certificate)
    {
        if (life.GameData.AllCertificates.Find(certificate) is not { } row || life.PlayerData.money < row.costMoney) return false;
        if (row.cerId != 0 && !life.CheckCerById(row.cerId)) return false;
        life.ChangePlayerPro(-row.costMoney);
        life.Book(row.costMoney, static (flow, cost) => flow.studyCost += cost);
        life.GetCerById(certificate);
        return true;
    }
}
