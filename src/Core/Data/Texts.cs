using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A general text of the game. See content/DataAssets/README.md.</summary>
public sealed record commonContent
{
    public int id;
    public string content_chs = "", content_cht = "", content_en = "";
}

/// <summary>A text of the online shop.</summary>
public sealed record BusinessCommon
{
    public int id;
    [Range(0, 8)] public int type; // groups texts that are alternatives, such as the complaints
    public string t_chs = "", t_cht = "", t_eng = "";
}

/// <summary>A text of the game company and its products.</summary>
public sealed record GameCommon
{
    public int id;
    public string t_chs = "", t_cht = "", t_eng = "";
    [Unread] public int type;

    // Only in the names of rivals' games, which the game show nominates.
    [Picture] public string cover = "";
    [Row<GameCompanyTechTree>] public int genre;
}
