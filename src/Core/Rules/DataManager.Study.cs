namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    const int FirstCertificate = 48;
    const int LastMilestone = 52;
    const int FirstWritingCer = 40;
    const int LastWritingCer = 43;

    /// <summary>Tells a life of the books that the library has bought since it last looked.</summary>
    public void SyncPlayerBookData() =>
        PlayerData.books.AddRange(GameData.AllBooks.Skip(PlayerData.books.Count).Select(row => new MyBook { id = row.id }));

    public bool HaveBookById(int bookId) => PlayerData.books.Exists(book => book.id == bookId && book.isOwn);

    /// <summary>The book is the role's own from now on.</summary>
    public void buyBookById(int bookId)
    {
        foreach (var book in PlayerData.books.Where(book => book.id == bookId)) book.isOwn = true;
    }

    public Book? GetBookDataById(int bookId) => GameData.AllBooks.Find(bookId);

    /// <summary>Whether the role has earned a certificate.</summary>
    public bool CheckCerById(int id) => PlayerData.cers.Exists(cer => cer.id == id);

    /// <summary>Grants a certificate, once.</summary>
    public void GetCerById(int id)
    {
        if (CheckCerById(id)) return;
        if (id is >= FirstCertificate and <= LastMilestone) shell.TrackEvent($"#Cer{id}");
        if (id == FirstCertificate) OpenCollege();
        DoneMyTaskFollow_Once(18, id, 0);
        if (GameData.AllCertificates.Find(id) is { } row) PlayerData.cers.Add(row with { });
    }

    void OpenCollege()
    {
        if (PlayerData.UnlockCollege == 0)
        {
            PlayerData.UnlockCollege = 1;
            shell.Refresh();
        }
        SyncMyWeekTaskById(3, 1);
    }

    /// <summary>Grants the certificate of a reward, and nothing else of it.</summary>
    public void GetCerReward(int id)
    {
        if (GetRewardDataById(id) is { cerId: > 0 } reward) GetCerById(reward.cerId);
    }

    /// <summary>Whether the role has studied a major.</summary>
    public bool checkProfessionById(int pId) => PlayerData.professions.Exists(profession => profession.id == pId);

    /// <summary>The role studies something else.</summary>
    public void changeProfession(int id) =>
        PlayerData.professions = GameData.AllProfessions.Find(id) is { } row ? [row] : [];

    /// <summary>The best writing certificate of the role, 0 without any.</summary>
    public int GetWritingCerId() =>
        PlayerData.cers.Select(cer => cer.id).Where(id => id is >= FirstWritingCer and <= LastWritingCer).DefaultIfEmpty().Max();
}
