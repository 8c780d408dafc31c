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
        "铁柱", "狗蛋", "清风", "轩逸", "子涵", "进", "天河", "寻香", "无双", "堕落天使",
        "冷兮", "残影", "夜上弦", "笑笑", "飞雪", "朦胧", "天涯", "丑皇", "有钱", "の小霸王",
    ];

    static readonly string[] surname_cht =
    [
        "陳", "林", "黃", "張", "李", "王", "吳", "劉", "蔡", "楊",
        "許", "鄭", "謝", "郭", "洪", "邱", "曾", "廖", "賴", "徐",
    ];

    static readonly string[] name_cht =
    [
        "志明", "春嬌", "家豪", "淑芬", "怡君", "俊傑", "雅婷", "冠宇", "美玲", "建宏",
        "承恩", "品妤", "宗翰", "詩涵", "佳蓉", "柏翰", "心怡", "文雄", "秀英", "阿財",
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
