using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.University;

/// <summary>
/// The scene of the university years: the campus with a door for each branch, then one event for each day. The rules are in
/// <see cref="UniversityRules"/>.
/// </summary>
public sealed class UniversityEvent : Scene
{
    const string CampusPicture = "place/campus";
    const float FadeSeconds = .28f;
    const float CardWidth = 1500;
    const float ChoiceWidth = 340;
    const float LettersPerSecond = 70;

    /// <summary>The wardrobe key of the person beside each door.</summary>
    static readonly string[] doorGreeters = [$"{ContactId.Librarian}", "melody", "cook"];

    /// <summary>The light and the season of each day.</summary>
    static readonly (Light Light, Season Season)[] dayLooks =
    [
        (Light.Dusk, Season.Autumn), (Light.Noon, Season.Autumn), (Light.Morning, Season.Winter),
        (Light.Noon, Season.Winter), (Light.Dusk, Season.Summer), (Light.Dusk, Season.Summer),
    ];

    Chip? payChip;

    public UniversityEvent(GameStage game) : base(game, PlaceId.ExamHall)
    {
        if (Rules.CurrentEvent == null) ShowCampus();
        else ShowCurrentEvent();
    }

    UniversityRules Rules => Life.University;

    void ShowCampus()
    {
        Add(new SceneryPicture(CampusPicture, Light.Dusk, Season.Autumn));
        Add(new StationToolbar(Game));
        var skip = new Button(Game.Text(Txt.Skip)) { Kind = ButtonKind.Secondary, Pressed = AskToSkip };
        var enrol = new Button(Game.Text(Txt.Enrol)) { Icon = "cap" };
        var welcome = string.Format(Game.Text(Txt.Welcome), UniversityRules.PuzzleCount);
        var welcomeCard = new Column(Gap.Edge)
        {
            new Label(welcome, TextStyle.Head).Centered(),
            new Row(Gap.Wide)
            {
                Choice(skip, ExamRewardChips.NoPayRaise(Game)),
                Choice(enrol, ExamRewardChips.MostPayRaise(Game)),
            }.AlignSelf(Alignment.Center),
        };
        Add(welcomeCard
            .WithSurface(Surfaces.Sheet, Gap.Wide)
            .FixedWidth(1240)
            .Dock(Alignment.Center, Alignment.End)
            .Margin(Gap.Huge));
        enrol.Pressed = () =>
        {
            welcomeCard.Remove();
            ShowDoors();
        };
    }

    /// <summary>A button below what it brings.</summary>
    static Column Choice(Button button, Chip result) => new(Gap.Inner)
    {
        result.AlignSelf(Alignment.Center),
        button.FixedWidth(ChoiceWidth),
    };

    void AskToSkip() =>
        new ConfirmDialog("cap", Theme.Info, Game.Text(Txt.SkipQuestion), Game.Text(Txt.SkipLoss), ExamRewardChips.NoPayRaise(Game),
            new Button(Game.Text(ExamTxt.GoBack)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.Skip)) { Kind = ButtonKind.Danger, Pressed = skipLogic }).Open(Game);

    void ShowDoors()
    {
        Add(new Row { new Label(Game.Text(Txt.ChooseDoor), TextStyle.Head, SKColors.White).Centered() }
            .WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Block))
            .Dock(Alignment.Center, Alignment.Start)
            .Margin(Gap.Wide));
        var art = Art.Get(CampusPicture, Light.Dusk);
        for (var i = 0; i < Txt.DoorNames.Count; i++)
        {
            var branch = i + 1;
            Add(new BranchDoorButton(art.Slot($"door{branch}"), Game.Text(Txt.DoorNames[i]), doorGreeters[i])
            {
                Name = $"door {branch}",
                Pressed = () => ChooseBranch(branch),
            });
        }
    }

    void ChooseBranch(int branch)
    {
        Rules.ChooseBranch(branch);
        FadeToCurrentEvent();
    }

    void FadeToCurrentEvent() => Stage.Curtain.Transition(ShowCurrentEvent, FadeSeconds);

    void ShowCurrentEvent()
    {
        Clear();
        var current = Rules.CurrentEvent!;
        var (light, season) = dayLooks[Math.Clamp(Rules.Day, 1, dayLooks.Length) - 1];
        var university = Game.PlayerData.universities is [var first, ..] ? Life.GetUniversityName(first) : "";
        Add(new UniversityEventView(current, Game, light, season, university));
        Add(new StationToolbar(Game));

        var title = string.Format(Game.Text(Txt.DayTitle), Rules.Day, UniversityRules.DayCount);
        payChip = CreatePayChip();
        var story = new Label(Game.Text(current.dialogueID), TextStyle.Head with { Bold = false, Leading = 1.4f });
        var storyCard = new Column(Gap.Inner)
        {
            new Row(Gap.Block)
            {
                new Label(title, TextStyle.Lead, Theme.Price),
                new DayProgressView(Rules.Day, UniversityRules.DayCount),
                new Space(),
                payChip,
            },
            new Row(Gap.Wide) { story.Grow(), ContinueButton() },
        };
        Add(storyCard
            .WithSurface(Surfaces.Sheet, (Gap.Wide, Gap.Edge))
            .FixedWidth(CardWidth)
            .Dock(Alignment.Center, Alignment.End)
            .Margin(Gap.Edge));
        story.Typewrite(lettersASecond: LettersPerSecond);
    }

    /// <summary>Creates the chip that shows what the puzzle ahead brings, or else the pay raise earned so far.</summary>
    Chip? CreatePayChip()
    {
        if (Rules.IsPuzzle)
            return new Chip(string.Format(Game.Text(Txt.PuzzleReward), UniversityRules.PayRaisePercent), Theme.Good, "coin");
        if (Game.PlayerData.universityWins == 0) return null;
        var payRaise = Game.PlayerData.universityWins * UniversityRules.PayRaisePercent;
        return new Chip(string.Format(Game.Text(Txt.PayRaise), payRaise), Theme.Good, "coin");
    }

    Button ContinueButton()
    {
        if (Rules.IsPuzzle) return new Button(Game.Text(Txt.StartPuzzle)) { Icon = "wrench", Pressed = LoadOneLineGame };
        return Rules.Day == UniversityRules.DayCount
            ? new Button(Game.Text(Txt.Graduate)) { Icon = "cap", Pressed = nextLogic }
            : new Button(Game.Text(SharedTxt.Continue)) { Pressed = nextLogic };
    }

    /// <summary>Opens the pipe puzzle. A win is saved at once, before the puzzle's closing animation.</summary>
    void LoadOneLineGame()
    {
        var puzzle = new PipeOutPanel(Game).LoadGame(PipeOutType.University);
        puzzle.CreateMainReward = CreatePayChip;
        puzzle.ConfirmGiveUp = AskToGiveUp;
        puzzle.Won = () => Rules.EndPuzzle(solved: true);
        puzzle.endAction = result => OnPuzzleClosed(solved: result == 1);
    }

    void AskToGiveUp(Action giveUp)
    {
        var loss = string.Format(Game.Text(Txt.GiveUpLoss), UniversityRules.PayRaisePercent);
        new ConfirmDialog("wrench", Theme.Info, Game.Text(Txt.GiveUpQuestion), loss,
            new Button(Game.Text(ExamTxt.GoBack)) { Kind = ButtonKind.Secondary },
            new Button(Game.Text(Txt.GiveUp)) { Kind = ButtonKind.Danger, Pressed = giveUp }).Open(Game);
    }

    void OnPuzzleClosed(bool solved)
    {
        if (!solved) Rules.EndPuzzle(solved: false);
        ShowCurrentEvent();
        if (solved) ShowPayRaise();
    }

    void ShowPayRaise()
    {
        var chip = payChip!;
        chip.Scale = 0;
        chip.ScaleTo(1, .5f, Ease.OutBack).Then(() => chip.Burst(ParticleStyle.Coins, 18));
        Game.Sound.Play(Sfx.Success);
    }

    /// <summary>Goes to the next day, or graduates after the last one.</summary>
    void nextLogic()
    {
        if (Rules.AdvanceDay())
        {
            FadeToCurrentEvent();
            return;
        }
        Rules.Graduate();
        Game.GoToStation(BirthStation.Classroom);
    }

    /// <summary>Skips all days, and with them the pay raise. Offered only before the first day.</summary>
    void skipLogic() => Game.GoToStation(BirthStation.Classroom);

    public static class Txt
    {
        public const int Enrol = 11089;
        public const int DayTitle = 11095;
        public const int Welcome = 15073;
        public const int ChooseDoor = 23991;
        public const int PayRaise = 23996;
        public const int StartPuzzle = 67873;
        public const int Graduate = 67874;
        public const int Skip = 720021;
        public const int SkipQuestion = 720022;
        public const int SkipLoss = 720023;
        public const int PuzzleReward = 720024;
        public const int GiveUpLoss = 720025;
        public const int GiveUpQuestion = 720026;
        public const int GiveUp = 720027;
        public static readonly TextRange DoorNames = new(11091, 3);
    }
}
