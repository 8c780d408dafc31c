namespace LanternStreet.Tests.Bench.Lives.Feature;

/// <summary>The library and the college.</summary>
static class School
{
    public const int ReadingTask = 10002;
    const int Librarian = 27;

    public static bool CanRead(DataManager life, Book book) => life.Reading.RefusalOf(book, isOpen: false) == 0;

    public static void ReadAnHour(DataManager life, Book book)
    {
        life.Reading.ReadForAnHour(book);
        life.Closeness.ServedBy(Librarian, 1, CloseSource.Reading);
    }

    public static long PriceOfBuff(DataManager life, int attribute) =>
        1000 * (long)Math.Pow(10, life.PlayerData.ReadingBuffs[attribute]);

    /// <summary>One roll for a better memory. Every failure makes the next one likelier.</summary>
    public static void RollForBuff(DataManager life, int attribute)
    {
        var levels = life.PlayerData.ReadingBuffs;
        var chances = life.PlayerData.ReadingBuffPro;
        life.ChangePlayerPro(-PriceOfBuff(life, attribute));
        if (chances[attribute] >= life.Random.Next(1, 101))
        {
            levels[attribute] = levels[attribute] + 1;
            chances[attribute] = 10;
        }
        else chances[attribute] = Math.Min(chances[attribute] + 10, 100);
    }

    /// <summary>A course: its fee, and three puzzles that take no time of the life.</summary>
    public static bool TakeCourse(DataManager life, int certificate)
    {
        if (life.GameData.AllCertificates.Find(certificate) is not { } row || !life.Courses.Enrol(row)) return false;
        life.PlayerData.cer!.levels = CourseRules.LessonsPerCourse;
        return life.Courses.CheckGetCer() != null;
    }
}
