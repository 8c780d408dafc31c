using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.Data;

/// <summary>A certificate and the course that leads to it. The player studies on a copy.</summary>
public sealed record Certificate
{
    public int id;
    public string cerName = "", cerName_cht = "", cerName_eng = "";
    public string description = "", description_cht = "", description_eng = "";
    [Range(0, 13)] public int jobType; // the college's tab; 0 is not listed among the player's certificates
    [Required, Picture("icon")] public string icon = "";
    [Amount] public int costMoney;
    [Row<Certificate>] public int cerId; // the certificate needed before this one
    [Row<Profession>] public int professionId; // the major that the course grants instead of a certificate
    [Unread] public int diamonds;
    [Unread] public bool isCost;

    [Amount, Progress] public int levels; // lessons passed so far; the third earns the certificate
}

/// <summary>A study major; those of type 2 are offered after the entrance exam.</summary>
public sealed record Profession
{
    public int id;
    [Range(1, 2)] public int type;
    public string name_chs = "", name_cht = "", name_eng = "";
    public bool isForTopScore; // offered to everybody with a top score in the entrance exam
}

/// <summary>A university and the exam score it requires.</summary>
public sealed record University
{
    public int id;
    public string name_chs = "", name_cht = "", name_eng = "";
    [Amount] public int score;
}

/// <summary>A book of the library and the effect of reading it for an hour.</summary>
public sealed record Book
{
    // Values of type.
    public const int SoldInShop = 0;
    public const int OwnerOnly = 1; // a present; it also ends the library's list, which begins with the first row

    public int id;
    public string name = "", name_cht = "", name_eng = "";
    [Required, Picture("book")] public string icon = "";
    [OneOf(SoldInShop, OwnerOnly)] public int type;
    [Change] public int leader, passion, foresight, social, iq;
    [Range(-100, 0)] public int energy; // change in an hour of reading
    [Amount, Unused(When = nameof(type), Is = OwnerOnly)] public int money;
    public string[] textList = [], textChtList = [], textEngList = []; // its pages

    /// <summary>The attributes gained in an hour of reading.</summary>
    public Attributes Gains => new(leader, social, foresight, passion, iq);
}

/// <summary>A question of an exam or a test.</summary>
public sealed record Item
{
    public int itemId;
    [Kind(typeof(QuestionType))] public int itemType;
    [Range(0, 2)] public int itemAnswerType; // 2: the answers are pictures
    [Text] public int itemTypeID; // its subject
    [Untranslated] public string itemRangeType = ""; // the tests that may ask it
    public string itemTopic = "", itemTopic_chs = "", itemTopic_eng = ""; // _chs is traditional Chinese here
    [Untranslated] public string itemImageName = "0"; // an art path, "0" none

    // Four answers to choose from.
    [Untranslated] public string itemOptionA = "", itemOptionA_cht = "", itemOptionA_eng = "";
    [Untranslated] public string itemOptionB = "", itemOptionB_cht = "", itemOptionB_eng = "";
    [Untranslated] public string itemOptionC = "", itemOptionC_cht = "", itemOptionC_eng = "";
    [Untranslated] public string itemOptionD = "", itemOptionD_cht = "", itemOptionD_eng = "";

    // The right answer. For a question with options, it equals the first column of the right option.
    [Untranslated] public string itemAnswer = "", itemAnswer_cht = "", itemAnswer_eng = "";

    // All pieces of a piece puzzle, all figures of a number puzzle, or the characters offered to spell an answer.
    [Untranslated] public string itemAllOption = "", itemAllOption_cht = "", itemAllOption_eng = "";

    [Unread] public string itemOptionE = "";
    [Unread] public int itemOptionNum;
    [Unread] public int[] itemSubType = [];

    /// <summary>One of the four answers, 0 to 3. In simplified Chinese it is what <c>itemAnswer</c> is compared with.</summary>
    public string Option(int index, int language = LanguageId.SimplifiedChinese) => index switch
    {
        0 => GameData.PickOrFallBack(language, itemOptionA, itemOptionA_cht, itemOptionA_eng),
        1 => GameData.PickOrFallBack(language, itemOptionB, itemOptionB_cht, itemOptionB_eng),
        2 => GameData.PickOrFallBack(language, itemOptionC, itemOptionC_cht, itemOptionC_eng),
        _ => GameData.PickOrFallBack(language, itemOptionD, itemOptionD_cht, itemOptionD_eng),
    };

    /// <summary>Whether this answer is offered. A and B always are, even if they read "0"; in C and D that means none.</summary>
    public bool HasOption(int index) => index < 2 || Option(index) is not ("0" or "");

    /// <summary>The answer to a fill-in question.</summary>
    public string Answer(int language) => GameData.PickOrFallBack(language, itemAnswer, itemAnswer_cht, itemAnswer_eng);

    /// <summary>The characters offered to spell that answer; empty if it is a number.</summary>
    public string Tray(int language) => GameData.PickOrFallBack(language, itemAllOption, itemAllOption_cht, itemAllOption_eng);
}
