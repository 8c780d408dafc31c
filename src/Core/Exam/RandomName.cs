namespace LanternStreet.Core.Exam;

/// <summary>Generates a name for the player from a random surname and a random given name.</summary>
public static class RandomName
{
    static readonly string[] surname =
    [
        "赵", "王", "钱", "李", "周", "吴", "龚", "颜", "上官", "南宫",
        "北冥", "独孤", "龙城", "无敌", "寂寞小", "奶茶", "八月", "少年", "阳光下的", "独奏",
    ];

    static readonly string[] name =
    [
        "铁柱", "狗蛋", "清风", "轩逸", "子涵", "进", "天河", "寻香", "无双", "°堕落天使",
        "°冷兮", "残影", "夜上弦", "笑笑", "飞雪", "朦胧", "天涯", "丑皇", "有钱", "の小霸王",
    ];

    static readonly string[] surname_cht =
    [
        "趙", "王", "錢", "李", "周", "吳", "龔", "顏", "上官", "南宮",
        "北冥", "獨孤", "龍城", "無敵", "寂寞小", "奶茶", "八月", "少年", "陽光下的", "獨奏",
    ];

    static readonly string[] name_cht =
    [
        "鐵柱", "狗蛋", "清風", "軒逸", "子涵", "進", "天河", "尋香", "無雙", "°墮落天使",
        "°冷兮", "殘影", "夜上弦", "笑笑", "飛雪", "朦朧", "天涯", "醜皇", "有錢", "の小霸王",
    ];

    // A name has no space, so an English one is a single word: the beginning and the end of a surname.
    static readonly string[] surname_eng =
    [
        "Amber", "Apple", "Barley", "Bramble", "Candle", "Cherry", "Fern", "Hazel", "Honey", "Lark",
        "Merry", "Nettle", "Pepper", "Pickle", "Plum", "Sorrel", "Summer", "Tumble", "Winter", "Wren",
    ];

    static readonly string[] name_eng =
    [
        "bridge", "brook", "bury", "by", "combe", "cott", "croft", "dale", "field", "ford",
        "holt", "hurst", "mere", "shaw", "stead", "thwaite", "ton", "wick", "wood", "worth",
    ];

    /// <summary>Draws until <see cref="InputLimit"/> accepts the name. The language is a <see cref="LanguageId"/>.</summary>
    public static string Draw(Random dice, int language)
    {
        var (surnames, givenNames) = language switch
        {
            LanguageId.English => (surname_eng, name_eng),
            LanguageId.TraditionalChinese => (surname_cht, name_cht),
            _ => (surname, name),
        };
        while (true)
        {
            var drawn = surnames[dice.Next(surnames.Length)] + givenNames[dice.Next(givenNames.Length)];
            if (InputLimit.CreatePlayer(drawn) == NameError.None) return drawn;
        }
    }
}
