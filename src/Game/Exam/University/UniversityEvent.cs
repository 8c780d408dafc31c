using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.MiniGames.Puzzle.Pipes;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.University;

/// <summary>The university years: three doors on the first day, and eight memories behind each of them.</summary>
public sealed class UniversityEvent : Scene
{
    const int Welcome = 15073;
    const int Enter = 11089;
    const int Skip = 11090;
    const int Doors = 23991;
    const int NumberBefore = 11094;
    const int NumberAfter = 11095;
    const int Next = 11182;
    const int Raise = 23996;
    const int TakeSpanner = 67873;
    const int Leave = 67874;
    static readonly int[] doors = [11091, 11092, 11093];
    static readonly string[] greeters = ["27", "melody", "cook"];

    const float TimeToTurn = .28f;
    const float CardWidth = 1500;
    const float LettersASecond = 70;

    static readonly (Light Light, Season Season)[] days =
    [
        (Light.Dusk, Season.Autumn), (Light.Noon, Season.Autumn), (Light.Night, Season.Winter), (Light.Morning, Season.Winter),
        (Light.Dusk, Season.Spring), (Light.Noon, Season.Spring), (Light.Dusk, Season.Summer), (Light.Dusk, Season.Summer),
    ];

    readonly UniversityRules years;

    public UniversityEvent(GameStage game) : base(game, senceID: 24)
    {
        years = game.DataManager.University;
        if (years.CurrentEvent == null) ShowYard();
        else ShowMemory();
    }

    void ShowYard()
    {
        Add(new Scenery("place/campus", Light.Dusk, Season.Autumn));
        Add(new StationTools(Game));
        var welcome = AddChild(new Column(Gap.Edge)
        {
            new Label(Game.Text(Welcome), TextStyle.Head).Centered(),
            new Row(Gap.Block)
            {
                new Button(Game.Text(Skip)) { Kind = ButtonKind.Secondary, Pressed = skipLogic }.FixedWidth(220),
                new Button(Game.Text(Enter)) { Icon = "cap" }.FixedWidth(300),
            }.AlignSelf(Alignment.Center),
        }.WithSurface(Surfaces.Sheet, Gap.Wide).FixedWidth(1100).Dock(Alignment.Center, Alignment.End).Margin(Gap.Huge));
        welcome.Subtree().OfType<Button>().Last().Pressed = () =>
        {
            welcome.Remove();
            OpenDoors();
        };
    }

    void OpenDoors()
    {
        Add(new Row { new Label(Game.Text(Doors), TextStyle.Head, SkiaSharp.SKColors.White).Centered() }
            .WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Block)).Dock(Alignment.Center, Alignment.Start).Margin(Gap.Wide));
        var yard = Art.Get("place/campus", Light.Dusk);
        for (var i = 0; i < doors.Length; i++)
        {
            var branch = i + 1;
            Add(new Door(yard.Slot($"door{branch}"), Game.Text(doors[i]), greeters[i])
            {
                Name = $"door {branch}",
                Pressed = () => TurnPage(() => years.ChooseBranch(branch)),
            });
        }
    }

    void ShowMemory()
    {
        var (light, season) = days[Math.Clamp(years.Day, 1, days.Length) - 1];
        Add(new Tableau(years.CurrentEvent!, Game.GameData, light, season));
        Add(new StationTools(Game, new Button(Game.Text(Skip)) { Kind = ButtonKind.Secondary, Icon = "next", Pressed = skipLogic }));
        var words = new Label(Game.Text(years.CurrentEvent!.dialogueID), TextStyle.Head with { Bold = false, Leading = 1.4f });
        Add(new Column(Gap.Inner)
        {
            new Row(Gap.Block)
            {
                new Label(Game.Text(NumberBefore) + years.Day + Game.Text(NumberAfter), TextStyle.Lead, Theme.Price).Grow(),
                new DayLanterns(years.Day, UniversityRules.DayCount),
            },
            new Row(Gap.Wide) { words.Grow(), GoOnButton() },
        }.WithSurface(Surfaces.Sheet, (Gap.Wide, Gap.Edge)).FixedWidth(CardWidth).Dock(Alignment.Center, Alignment.End).Margin(Gap.Edge));
        words.Typewrite(lettersASecond: LettersASecond);
    }

    Button GoOnButton()
    {
        if (years.IsPuzzle) return new Button(Game.Text(TakeSpanner)) { Icon = "wrench", Pressed = LoadOneLineGame };
        var last = years.Day == UniversityRules.DayCount;
        return new Button(Game.Text(last ? Leave : Next)) { Icon = last ? "cap" : null, Pressed = nextLogic };
    }

    void LoadOneLineGame()
    {
        var pipes = new PipeOutPanel(Game).LoadGame(PipeOutType.University);
        pipes.Won = () => years.EndPuzzle(solved: true);
        pipes.endAction = solved =>
        {
            if (solved == 0) years.EndPuzzle(solved: false);
            Clear();
            ShowMemory();
            if (solved == 1) Celebrate();
        };
    }

    void Celebrate()
    {
        var raise = AddChild(new Chip($"{Game.Text(Raise)}{years.PayRatio:0.##}", Theme.Good, "coin")
            .Dock(Alignment.Center, Alignment.Start).Margin(Gap.Huge));
        raise.Scale = 0;
        raise.ScaleTo(1.7f, .5f, Ease.OutBack).Then(() => raise.Burst(ParticleStyle.Coins, 18));
        Stage.Sound.Play("success");
    }

    void nextLogic() => TurnPage(() =>
    {
        if (!years.AdvanceDay()) overLogic();
    });

    void skipLogic() => overLogic();

    void overLogic()
    {
        years.Graduate();
        Game.Lead(BirthStation.Classroom);
    }

    /// <summary>Changes the life at once, and then the page.</summary>
    void TurnPage(Action change)
    {
        change();
        if (Game.PlayerData.station != BirthStation.University) return;
        Stage.Curtain.Transition(() =>
        {
            Clear();
            ShowMemory();
        }, TimeToTurn);
    }
}
