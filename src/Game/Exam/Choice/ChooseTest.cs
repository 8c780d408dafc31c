namespace LanternStreet.Game.Exam.Choice;

/// <summary>Draws the questions of an entrance exam from all there are. Each choice begins with all of them again.</summary>
public sealed class ChooseTest(DataManager life)
{
    const int Traditional = 2;
    const int English = 3;

    /// <summary>The subjects in the order in which they are asked. They are keys of the question bank.</summary>
    static readonly string[] tenSubjects = ["直线题", "英语题", "拼图题1", "飞翔小鸟", "猜成语", "观察力", "躲炸弹", "数学题", "速算", "数独题"];
    static readonly string[] fifteenSubjects =
        [
            "算术题", "看图题", "猜成语", "拼图题1", "历史题", "诗词题", "观察力", "文化题", "数学题", "学识题", "逻辑题", "躲炸弹", "常识题",
            "猜字谜", "速算",
        ];

    readonly List<Item> itemList = [.. life.GameData.AllItems];

    /// <summary>Sits the exam: fifteen questions, or ten where the last five would not travel well.</summary>
    public void ChooseExam()
    {
        life.Shell.TrackEvent("#Exam");
        Take(life.GameData.GameLanguage switch
        {
            English => tenSubjects,
            Traditional => fifteenSubjects[..10],
            _ => fifteenSubjects,
        });
        life.PlayerData.testMode = 1;
    }

    /// <summary>Skips it: there is nothing to answer.</summary>
    public void QuitTest()
    {
        life.Shell.TrackEvent("#NoExam");
        Take([]);
        life.PlayerData.testMode = 0;
    }

    void Take(string[] subjects)
    {
        life.PlayerData.testArray = [.. subjects.Select(Draw)];
        life.PlayerData.testNum = 0;
    }

    Item Draw(string subject)
    {
        var fitting = itemList.Where(item => item.itemRangeType == subject).ToList();
        return fitting[life.Random.Next(fitting.Count)];
    }
}
