using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Planning;

namespace LanternStreet.Game.GameCompany.Stages;

/// <summary>
/// Prepares the next stage of a game. People take seats at three stations and ten points are shared out between them; the panel
/// shows at once what that earns.
/// </summary>
sealed class GameStepPanel : OfficeSheet
{
    const float StartWidth = 300;
    const float RefusalHeight = 52;
    const float InfoWidth = 276;

    /// <summary>The people stand in two rows. Up to so many have room for their whole names.</summary>
    const int MaxNamedPeople = 4;

    static readonly SKColor HeaderColor = Colors.Rgb(0x5a6fc8);

    readonly StageSetup setup;
    readonly StationView[] stations;
    readonly StaffTile[] tiles;
    readonly GameCompanyStaff[] absentees;
    readonly Label pointsLabel = new("", TextStyle.Lead, Theme.Price) { CanShrink = false };
    readonly DevStaffInfoPanel info;
    readonly FocusRadar radar;
    readonly StageScoreView score;
    readonly Column start = new(Gap.Tight);
    Pointer? pointer;
    bool isChoosingTechniques;

    public GameStepPanel(GameStage game) : base(game, "people", HeaderColor, "")
    {
        setup = Life.Studio.Visit.StageSetup;
        stations = [.. Enumerable.Range(0, StageSetup.Stations).Select(station => new StationView(game, setup, station, ShowSetup, ShowInfo))];
        foreach (var station in stations) station.Points.Exhausted = () => pointsLabel.Pop(.15f);
        var people = Life.DevelopmentStages.StaffAtWork.ToList();
        absentees = [.. game.PlayerData.gameCompanyBase.staffs.Except(people)];
        tiles = [.. people.Select(staff => CreateTile(staff, HasRoomForNames))];
        info = new DevStaffInfoPanel(game, setup);
        info.Show(people[0]);
        radar = new FocusRadar(setup);
        score = new StageScoreView(game, setup);
    }

    protected override IEnumerable<Element?> Fill()
    {
        Title = isChoosingTechniques ? Game.Text(Txt.Techniques) : Game.StudioText(GameCommonTxt.Titles[setup.Stage - 1]);
        GoBack = isChoosingTechniques ? () => ShowTechniques(false) : null;
        if (isChoosingTechniques)
        {
            yield return new Label(Game.Text(Txt.TechniquesNote), TextStyle.Body, Theme.Soft);
            yield return new TechniquesPage(Game, setup);
            yield break;
        }
        ShowSetup();
        yield return new Row(Gap.Block)
        {
            SmallButton("stage.scoring", "help", Txt.Scoring, ExplainScore),
            setup.Stage == 1 ? null : SmallButton("stage.techniques", "idea", Txt.Techniques, () => ShowTechniques(true)),
            new Space(),
            pointsLabel,
        }.FixedHeight(Pressable.MinTargetSize);
        yield return new Grid(StageSetup.Stations, Gap.Inner).WithChildren(stations);
        yield return new Row(Gap.Inner) { CreateStaffList().Grow(), info.FixedWidth(InfoWidth), radar }.AlignChildren(Alignment.Stretch);
        yield return new Space();
        yield return new Row(Gap.Edge) { score.Grow(), start };
    }

    bool HasRoomForNames => Game.PlayerData.gameCompanyBase.staffs.Count <= MaxNamedPeople;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        ShowGuide();
    }

    StaffTile CreateTile(GameCompanyStaff staff, bool isWide) => new(Game, staff, isWide)
    {
        PointedAt = ShowInfo,
        Pressed = () =>
        {
            setup.PressPerson(staff);
            ShowSetup();
        },
    };

    void ShowInfo(GameCompanyStaff staff) => info.Show(staff);

    /// <summary>The people at work, and those on leave. Whoever is dropped here leaves the seat.</summary>
    Grid CreateStaffList()
    {
        var columns = (Math.Max(tiles.Length + absentees.Length, MaxNamedPeople) + 1) / 2;
        var list = new Grid(columns, Gap.Tight).WithChildren([.. tiles, .. absentees.Select(staff => new StaffTile(Game, staff, HasRoomForNames))]);
        list.DropTarget = new DropTarget(dragged => dragged.Source is SeatView { Staff: not null }, dragged =>
        {
            setup.Unseat(((SeatView)dragged.Source).Staff!);
            ShowSetup();
        });
        return list;
    }

    Button SmallButton(string name, string icon, int text, Action pressed) => new(Game.Text(text), small: true)
    {
        Name = name,
        Icon = icon,
        Kind = ButtonKind.Secondary,
        Pressed = pressed,
    };

    void ExplainScore()
    {
        var close = new Button(Game.Text(SharedTxt.Continue));
        new ConfirmDialog("star", Theme.Gold, Game.Text(Txt.Scoring), "", new ScoreRecipeView(Game), close).Open(Game);
    }

    void ShowTechniques(bool show)
    {
        isChoosingTechniques = show;
        Refresh();
    }

    void ShowSetup()
    {
        var forecast = Life.DevelopmentStages.Preview(setup);
        for (var station = 0; station < stations.Length; station++) stations[station].Refresh(forecast.Stations[station]);
        foreach (var tile in tiles)
        {
            tile.IsSeated = setup.StationOf(tile.Staff) >= 0;
            tile.IsSelected = tile.Staff == setup.Chosen;
        }
        pointsLabel.Text = string.Format(Game.Text(Txt.PointsLeft), setup.PointsLeft);
        pointsLabel.Color = setup.PointsLeft > 0 ? Theme.Price : Theme.Good;
        score.Refresh(forecast);
        info.Refresh();
        radar.Show(setup);
        RefreshStart();
        if (OnStage) ShowGuide();
    }

    void RefreshStart()
    {
        var refusal = Life.DevelopmentStages.RefusalOfStage(setup);
        start.Clear();
        start.Add(new Button(Game.Text(SharedTxt.Start))
        {
            Name = "stage.start",
            IsCostly = true,
            Large = true,
            Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
            Pressed = Start,
        });

        // It keeps its height without a text, so that the buttons stay where they are.
        var note = refusal == null && absentees.Length > 0 ? Game.Text(Txt.SomebodyIsAway) : Game.Text(refusal);
        start.Add(new Label(note, TextStyle.Tiny, Theme.Bad).Centered().FixedWidth(StartWidth).FixedHeight(RefusalHeight));
        start.Add(new Button(Game.Text(Txt.GiveUp), small: true) { Name = "stage.giveup", Kind = ButtonKind.Secondary, Pressed = AskToGiveUp });
    }

    void Start()
    {
        Life.DevelopmentStages.StartStage(setup);
        Close();
    }

    void AskToGiveUp()
    {
        var project = Game.PlayerData.gameCompanyBase.myGameProject;
        if (project.isContract)
        {
            CancelContractDialog.Create(Game, Close).Open(Game);
            return;
        }
        var keep = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var giveUp = new Button(Game.Text(Txt.GiveUp))
        {
            Name = "stage.giveup.confirm",
            Kind = ButtonKind.Danger,
            Pressed = () =>
            {
                Life.DevelopmentStages.GiveUpGame();
                Close();
            },
        };
        new ConfirmDialog("box", Theme.Bad, project.name, Game.StudioText(GameCommonTxt.GiveUpGame), keep, giveUp).Open(Game);
    }

    /// <summary>In the player's first game, points at what the stage still lacks.</summary>
    void ShowGuide()
    {
        if (Game.PlayerData.gameCompanyBase.developedGameSteps != GameGuideStep.FirstStage) return;
        var (target, text) = FindNextTile() is { } tile ? (tile, Txt.GuideToSeats)
            : setup.PointsLeft > 0 ? (stations[0].Points, Txt.GuideToPoints)
            : ((Node)start.Children[0], Txt.GuideToStart);
        if (pointer is { OnStage: true } && pointer.Target == target) return;
        pointer?.Remove();
        pointer = new Pointer(target, Game.Text(text));
        pointer.Show(Game);
    }

    /// <summary>Somebody without a seat whom a station wants or, if there is none, who fills an empty station. Null if all is well.</summary>
    StaffTile? FindNextTile()
    {
        var isStationEmpty = Enumerable.Range(0, StageSetup.Stations).Any(station => !setup.PeopleAt(station).Any());
        return tiles
            .Where(tile => setup.StationOf(tile.Staff) < 0 && (isStationEmpty || setup.IsWanted(tile.Staff)))
            .MinBy(tile => !setup.IsWanted(tile.Staff));
    }

    static class Txt
    {
        public const int GuideToSeats = 104018;
        public const int GuideToPoints = 104019;
        public const int GuideToStart = 104020;
        public const int Scoring = 765130;
        public const int Techniques = 765148;
        public const int TechniquesNote = 765149;
        public const int PointsLeft = 765150;
        public const int GiveUp = 765151;
        public const int SomebodyIsAway = 769902;
    }

    static class GameCommonTxt
    {
        public const int GiveUpGame = 43024;
        public static readonly TextRange Titles = new(43102, 3);
    }
}
