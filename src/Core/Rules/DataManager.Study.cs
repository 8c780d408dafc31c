namespace LanternStreet.Core.Rules;

// The player's education: books, certificates and majors.
public sealed partial class DataManager
{
    public Book? GetBookDataById(int bookId) => GameData.AllBooks.Find(bookId);

    /// <summary>Adds a record for each book of the table that has none.</summary>
    public void SyncPlayerBookData() =>
        AddMissing(PlayerData.books, book => book.id, GameData.AllBooks.Select(row => new MyBook { id = row.id }));

    /// <summary>Whether the player owns a book.</summary>
    public bool HaveBookById(int bookId) => PlayerData.books.Exists(book => book.id == bookId && book.isOwn);

    /// <summary>Marks a book as owned. The caller pays for it.</summary>
    public void buyBookById(int bookId)
    {
        foreach (var book in PlayerData.books.Where(book => book.id == bookId)) book.isOwn = true;
    }

    /// <summary>Whether the player has a certificate.</summary>
    public bool CheckCerById(int id) => PlayerData.cers.Exists(certificate => certificate.id == id);

    /// <summary>Grants a certificate, unless the player has it.</summary>
    public void GetCerById(int id)
    {
        if (CheckCerById(id)) return;
        if (id is >= CertificateId.NightSchoolPass and <= CertificateId.OnlineShopLicence) shell.TrackEvent($"#Cer{id}");
        if (id == CertificateId.NightSchoolPass) UnlockCollege();
        DoneMyTaskFollow_Once(TaskId.Guided.EarnCertificate, id, 0);
        if (GameData.AllCertificates.Find(id) is { } row) PlayerData.cers.Add(row with { });
    }

    /// <summary>Grants the certificate of a reward, and nothing else of it.</summary>
    public void GetCerReward(int rewardId)
    {
        if (GetRewardDataById(rewardId) is { cerId: > 0 } reward) GetCerById(reward.cerId);
    }

    /// <summary>The id of the player's highest writing title, or 0.</summary>
    public int GetWritingCerId() => PlayerData.cers
        .Select(certificate => certificate.id)
        .Where(id => id is >= CertificateId.FirstWritingTitle and <= CertificateId.LastWritingTitle)
        .DefaultIfEmpty()
        .Max();

    /// <summary>Whether the player has studied a major.</summary>
    public bool checkProfessionById(int majorId) => PlayerData.professions.Exists(major => major.id == majorId);

    /// <summary>Replaces all of the player's majors with this one.</summary>
    public void changeProfession(int majorId) =>
        PlayerData.professions = GameData.AllProfessions.Find(majorId) is { } row ? [row] : [];

    void UnlockCollege()
    {
        if (PlayerData.UnlockCollege == UnlockState.Locked)
        {
            PlayerData.UnlockCollege = UnlockState.JustUnlocked;
            shell.Refresh();
        }
        SyncMyWeekTaskById(TaskId.Week.EnterCollege, 1);
    }
}
