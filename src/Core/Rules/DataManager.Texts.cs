namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>A text of the street in the player's language.</summary>
    public string GetCommonContentById(int id) =>
        GameData.AllCommonContent.Find(id) is { } row ? GameData.Pick(row.content_chs, row.content_cht, row.content_en) : "";
}
