using LanternStreet.Game.Career.Writing;

namespace LanternStreet.Game.Shopping.Tasks;

/// <summary>A postcard that describes a long-term goal, and says whether the player has reached it.</summary>
sealed class ForwardTaskItem : TaskNote
{
    const float PictureWidth = 456;
    const float PictureHeight = 84;
    const float MarkSize = 24;

    // One for each LongTermGoal.
    static readonly string[] GoalPictures =
    [
        "place/home", "place/office", "place/cafe", "place/estate", "place/tower", "place/warehouse3", "place/library", "place/street",
        "place/warehouse2",
    ];

    /// <param name="game">The stage.</param>
    /// <param name="goal">The goal.</param>
    /// <param name="index">The position among the notes, which decides colour and tilt.</param>
    public ForwardTaskItem(GameStage game, LongTermGoal goal, int index)
        : this(game, (int)goal, index, game.DataManager.TaskRewards.IsReached(goal), CreateProgress(game, goal)) { }

    public static string NameOf(GameStage game, LongTermGoal goal) => game.Text(Txt.GoalNames[(int)goal]);

    /// <summary>
    /// What a goal asks for and what the player has: its conditions, of which those that are met have a check mark, or an amount such as
    /// "12,400 of 91,000 coins". Null for some goals.
    /// </summary>
    static Element? CreateProgress(GameStage game, LongTermGoal goal)
    {
        var life = game.DataManager;
        (string Text, bool IsMet)[] conditions = goal switch
        {
            LongTermGoal.ListingAndMarriage =>
                [(game.Text(Txt.Listing), life.TaskRewards.HasListedCompany), (game.Text(Txt.Marriage), life.CheckMarried())],
            LongTermGoal.SignedAuthor =>
            [
                Counted(WritingTxt.HoursRead, life.PlayerData.libraryHour, WriterTitle.All[^1].ReadingHours),
                Counted(WritingTxt.Submissions, life.PlayerData.writingSubmissions, WriterTitle.All[^1].Submissions),
                Counted(WritingTxt.EditorHearts, life.Manuscripts.EditorHearts, WriterTitle.All[^1].Hearts),
            ],
            LongTermGoal.StreetLamp =>
                [(game.Text(Txt.RooftopGarden), life.PlayerData.myHouse.id >= HouseId.RooftopGarden), (game.Text(Txt.EveningAtHome), false)],
            _ => [],
        };
        if (conditions.Length > 0) return new Flow(Gap.Tight).WithChildren(conditions.Select(ConditionRow)).AlignSelf(Alignment.Center);
        if (life.TaskRewards.ProgressOf(goal) is not { } progress) return null;
        var text = goal switch
        {
            LongTermGoal.TopOfEmployer => Txt.LevelProgress,
            LongTermGoal.Friends => Txt.HeartsProgress,
            LongTermGoal.Company => Txt.CapitalProgress,
            _ => Txt.CoinsProgress,
        };
        return new Label(string.Format(game.Text(text), progress.Required, progress.Current), TextStyle.Body.Strong, Theme.Text).Centered();

        (string Text, bool IsMet) Counted(int textId, int current, int required) =>
            ($"{game.Text(textId)} {Math.Min(current, required)}/{required}", current >= required);
    }

    static Row ConditionRow((string Text, bool IsMet) condition) => new(Gap.Tiny)
    {
        condition.IsMet ? new Icon("check", MarkSize, Theme.Good.ForText()) : new Icon("pin", MarkSize, Theme.Info),
        new Label(condition.Text, TextStyle.Note.Strong, Theme.Text),
    };

    ForwardTaskItem(GameStage game, int goal, int index, bool isReached, Element? progress)
        : base(index, isReached ? "check" : "pin", isReached ? Theme.Good : Theme.Info)
    {
        Padding = new Padding(18, 28, 18, 16);
        var picture = new Picture(GoalPictures[goal], PictureWidth, PictureHeight) { Light = Light.Dusk, Radius = 4 };
        Add(picture.AlignSelf(Alignment.Center));
        Add(Paper.PrintedLabel(game.Text(Txt.GoalNames[goal]), TextStyle.Lead.Size, bold: true).Centered().ShrinkToFit());
        Add(new Label(game.Text(Txt.GoalDescriptions[goal]), TextStyle.Body, Theme.Text).Centered());
        if (!isReached) Add(progress);
        Add(new Space());
        var benefits = game.Text(Txt.GoalBenefits[goal]);
        Add(isReached
            ? new Label(string.Format(game.Text(Txt.Reached), benefits), TextStyle.Note.Strong, Theme.Good.ForText()).Centered()
            : new Label(benefits, TextStyle.Note.Strong, AccentColor).Centered());
    }

    // Each array has one text for each LongTermGoal.
    static class Txt
    {
        public const int Reached = 747716;
        public const int CoinsProgress = 749110;
        public const int LevelProgress = 749111;
        public const int HeartsProgress = 749112;
        public const int CapitalProgress = 749113;
        public const int Listing = 749130;
        public const int Marriage = 749131;
        public const int RooftopGarden = 745211;
        public const int EveningAtHome = 745212;
        public static readonly int[] GoalNames = [160001, 160004, 160007, 160010, 160013, 747717, 749600, 749603, 749800];
        public static readonly int[] GoalDescriptions = [160002, 160005, 160008, 160011, 160014, 747718, 749601, 749604, 749801];
        public static readonly int[] GoalBenefits = [160003, 160006, 160009, 160012, 160015, 747719, 749602, 749605, 749802];
    }
}
