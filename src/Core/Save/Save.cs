namespace LanternStreet.Core.Save;

/// <summary>A life as it is written to its file. Lists and records are still those of the life.</summary>
sealed class Save : PlayerData
{
    // Older builds read these. They are written as they stand here and never read.
    public int age;
    public House? house;
    public List<Invest> invests = [];
    public DateEvent? date;
    public bool isDate;
    public bool quitTest;
    public List<Shop> playerItem = [];
    public List<News> newsPaper = [];
    public List<Invest> newsInvests = [];
    public List<Invest> newsInvests2 = [];
    public List<News> newsType3List = [];
    public List<Contact> contacts = [];

    public static Save dataCopy(PlayerData life)
    {
        var save = new Save();
        save.TakeOver(life);
        return save;
    }
}
