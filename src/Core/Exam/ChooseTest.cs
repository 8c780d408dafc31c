namespace LanternStreet.Core.Exam;

/// <summary>The rules of the choice to take or skip the entrance exam. Taking it draws one question for each subject.</summary>
public sealed class ChooseTest(DataManager life)
{
    // The subjects (values of Item.itemRangeType) in the order in which they are asked.
    static readonly string[] englishSubjects =
    [
        "直线题", "英语题", "拼图题1", "飞翔小鸟", "猜成语", "观察力", "躲炸弹", "数学题", "速算", "数独题",
    ];

    static readonly string[] traditionalSubjects =
    [
        "算术题", "看图题", "猜成语", "拼图题1", "历史题", "诗词题", "观察力", "文化题", "数学题", "学识题",
    ];

    static readonly string[] simplifiedSubjects = [.. traditionalSubjects, "逻辑题", "躲炸弹", "常识题", "猜字谜", "速算"];

    PlayerData Player => life.PlayerData;

    /// <summary>The number of questions: fifteen in Simplified Chinese, ten in the other languages.</summary>
    public int QuestionCount => Subjects.Length;

    string[] Subjects => life.GameData.GameLanguage switch
    {
        LanguageId.English => englishSubjects,
        LanguageId.TraditionalChinese => traditionalSubjects,
        _ => simplifiedSubjects,
    };

    /// <summary>Chooses to take the exam.</summary>
    public void ChooseExam()
    {
        life.Shell.TrackEvent("#Exam");
        DrawQuestions(Subjects);
        Player.testMode = ExamMode.Taken;
    }

    /// <summary>Chooses to skip the exam.</summary>
    public void QuitTest()
    {
        life.Shell.TrackEvent("#NoExam");
        DrawQuestions([]);
        Player.testMode = ExamMode.Skipped;
    }

    /// <summary>Replaces the questions of the running test by a random one of each subject.</summary>
    internal void DrawQuestions(string[] subjects)
    {
        Player.testArray = [.. subjects.Select(DrawQuestion)];
        Player.testNum = 0;
    }

    Item DrawQuestion(string subject)
    {
        var itemList = life.GameData.AllItems.Where(item => item.itemRangeType == subject).ToList();
        return itemList[life.Random.Next(itemList.Count)];
    }
}
