using System.Text.Json.Serialization;

namespace LanternStreet.Core.Save;

/// <summary>The content of a save file. It shares its lists and records with the state it was copied from.</summary>
sealed class Save : PlayerData
{
    /// <summary>The <see cref="SaveFormat.Version"/> of the file, as its first field. Saves of older builds have none, which is 0.</summary>
    [JsonPropertyOrder(-1)]
    public int version;

    // Older builds read these. They are written with these default values and never used.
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

    public static Save dataCopy(PlayerData player)
    {
        var save = new Save { version = SaveFormat.Version };
        save.CopyFrom(player);
        return save;
    }
}
