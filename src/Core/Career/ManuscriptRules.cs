namespace LanternStreet.Core.Career;

/// <summary>The library's editor: commissions for novels, the fee and fans for a manuscript, and writer's titles.</summary>
public sealed class ManuscriptRules(DataManager life)
{
    public static readonly Refusal TitleIsHeld = Refusal.Of(Txt.TitleIsHeld);

    public const int MinWords = 2000;
    public const int WordsPerThousand = 1000;
    public const int ReadingHoursForCommission = 10;
    public const int CreditPerManuscript = 4;

    const int BaseRate = 2;
    const int WordsPerRate = 500;
    const int OwnCompanyFansMultiplier = 2;
    const int MaxWordsOfKind = 100_000_000;

    /// <summary>By the editor's hearts: the tenths of the player's reading hours that are added to the rate.</summary>
    static readonly int[] RateTenths = [3, 3, 4, 5, 6, 10, 10];

    PlayerData Player => life.PlayerData;

    public int EditorHearts => life.GetNpcById(ContactId.Librarian)?.Level ?? 0;

    /// <summary>The fee for the manuscript. It is higher if handing in fills one of the editor's hearts.</summary>
    public long Fee => FeeFor(Player.WritingNumber);

    public long FeePerThousandWords => FeeFor(WordsPerThousand);

    /// <summary>The fans that the manuscript would win.</summary>
    public int Fans => Player.WritingNumber / WordsPerThousand * FansPerThousandWords(Player.WritingType);

    /// <summary>The fee for so many words of the player's.</summary>
    public long FeeFor(int words) => FeeOf(words, EditorHearts, Player.libraryHour);

    public static long FeeOf(int words, int hearts, int readingHours)
    {
        var rate = BaseRate + (long)RateTenths[Math.Clamp(hearts, 0, RateTenths.Length - 1)] * readingHours / 10;
        return words * rate / WordsPerRate;
    }

    /// <summary>The lowest fee for 1,000 words that the player will get on meeting the requirements of a title.</summary>
    public long FeeWithTitle(WriterTitle title) =>
        FeeOf(WordsPerThousand, Math.Max(EditorHearts, title.Hearts), Math.Max(Player.libraryHour, title.ReadingHours));

    /// <summary>The fans that 1,000 words of a <see cref="NovelKind"/> win.</summary>
    public int FansPerThousandWords(int kind)
    {
        if (kind == NovelKind.None) return 0;
        var fans = WriterTitle.All.FirstOrDefault(title => title.CerId == life.GetWritingCerId())?.FansMultiplier ?? 1;
        return kind == Player.myCompanyType ? fans * OwnCompanyFansMultiplier : fans;
    }

    /// <summary>The reason why the editor gives no commission, or null.</summary>
    public Refusal? RefusalOfCommission() => RefusalsOfCommission().Cast<Refusal?>().FirstOrDefault();

    /// <summary>All reasons why the editor gives no commission.</summary>
    public IEnumerable<Refusal> RefusalsOfCommission()
    {
        if (EditorHearts == 0) yield return Refusal.Of(Txt.EditorIsStranger);
        if (Player.libraryHour < ReadingHoursForCommission) yield return Refusal.Of(Txt.ReadFirst).With(Player.libraryHour);
        if (Player.WritingStatus != ManuscriptStatus.None) yield return Refusal.Of(Txt.HasManuscript);
    }

    /// <summary>Accepts a commission for a <see cref="NovelKind"/>. Returns false if it is refused.</summary>
    public bool TakeCommission(int kind)
    {
        if (RefusalOfCommission() != null) return false;
        if (Player.WritingTip == WritingHint.NotDue) Player.WritingTip = WritingHint.Due;
        Player.WritingStatus = ManuscriptStatus.Commissioned;
        Player.WritingType = kind;
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.TakeCommission, 0);
        life.Shell.Refresh();
        return true;
    }

    /// <summary>The reason why the manuscript cannot be handed in, or null.</summary>
    public Refusal? RefusalOfHandIn() => Player.WritingNumber < MinWords ? Refusal.Of(Txt.TooShort) : null;

    /// <summary>Hands the manuscript in and pays for it. Returns null if it is refused.</summary>
    public ManuscriptReceipt? HandIn()
    {
        if (RefusalOfHandIn() != null) return null;
        var words = Player.WritingNumber;
        var closeness = life.Closeness.ServedBy(ContactId.Librarian, words / WordsPerThousand, CloseSource.Manuscript);
        var receipt = new ManuscriptReceipt(Player.WritingType, words, Fee, Fans, closeness);

        Player.WritingNumber = 0;
        Player.WritingStatus = ManuscriptStatus.None;
        Player.writingSubmissions++;
        if (Player.UnlockGym == UnlockState.Locked) Player.UnlockGym = UnlockState.JustUnlocked;
        AddToTotals(receipt);
        ReportHandIn();
        life.setCreditValue(CreditPerManuscript);
        life.Earn(receipt.Fee, Booking.Writing);
        return receipt;
    }

    /// <summary>The reason why a title cannot be claimed, or null. Titles are claimed in any order.</summary>
    public Refusal? RefusalOfTitle(WriterTitle title)
    {
        if (life.CheckCerById(title.CerId)) return TitleIsHeld;
        var isEarned = Player.libraryHour >= title.ReadingHours
            && Player.writingSubmissions >= title.Submissions
            && EditorHearts >= title.Hearts;
        return isEarned ? null : Refusal.Of(Txt.TitleNotEarned);
    }

    /// <summary>Grants the certificate of a title. Returns false if it is refused.</summary>
    public bool ClaimTitle(WriterTitle title)
    {
        if (RefusalOfTitle(title) != null) return false;
        life.GetCerById(title.CerId);
        return true;
    }

    void AddToTotals(ManuscriptReceipt receipt)
    {
        if (receipt.Kind == NovelKind.None) return;
        var index = receipt.Kind - 1;
        Total.Add(ref Player.writingNums[index], receipt.Words, MaxWordsOfKind);
        Total.Add(ref Player.writingFans[index], receipt.Fans);
        Total.Add(ref Player.writingFansHouse[index], receipt.Fans);
    }

    void ReportHandIn()
    {
        life.DoneMyTaskFollow_Repeat(TaskId.Guided.HandInManuscript, 0);
        life.SyncMyTaskDailyById(TaskId.Daily.HandInManuscript);
        life.SyncMyWeekTaskById(TaskId.Week.HandInManuscript, 1);
        life.SyncMyWeekTaskById(TaskId.Week.HandInTwoManuscripts, 1);
    }

    public static class Txt
    {
        public const int TitleIsHeld = 15044;
        public const int TitleNotEarned = 15045;
        public const int EditorIsStranger = 15052;
        public const int HasManuscript = 15053;
        public const int ReadFirst = 15054;
        public const int TooShort = 15056;
    }
}
