using LanternStreet.Game.GameCompany;
using LanternStreet.Game.GameCompany.Stages;

namespace LanternStreet.Game.DevTools;

/// <summary>The preparation of a game's three stages.</summary>
sealed class DevelopmentStagePages : IGalleryPageSet
{
    const int LongestStaffName = 20001;

    static readonly int[] Points = [2, 5, 3];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("stage-first", NewGame, game => new GameStepPanel(game)),
        new("stage-second-small", SecondStageOfNewGame, game => new GameStepPanel(game)),
        new("stage-too-few", NewGame, TooFewStaffDialog.Create),
        new("stage-second", game => Office(game, steps: 2), game => Prepared(game)),
        new("stage-third", game => Office(game, steps: 3), game => Prepared(game)),
        new("stage-techniques", game => Office(game, steps: 2), game => Techniques(game)),
        new("stage-techniques-sound", game => Office(game, steps: 3), game => Techniques(game)),
        new("stage-scoring", game => Office(game, steps: 2), game =>
        {
            var panel = Prepared(game);
            panel.After(0, ((Button)panel.Find("stage.scoring")!).Pressed!);
            return panel;
        }),
    ];

    static StudioScene NewGame(GameStage game)
    {
        var company = SampleStudio.New(game);
        company.myGameProject = new MyGameProject { id = 10001, name = "A", name_size = GameSize.Small.Id, stagePoint = [1, 6, 8] };
        company.developedGameSteps = GameGuideStep.FirstStage;
        return new StudioScene(game);
    }

    static StudioScene SecondStageOfNewGame(GameStage game)
    {
        var office = NewGame(game);
        var company = game.PlayerData.gameCompanyBase;
        company.myGameProject.steps = 2;
        (company.staffs[^1].onWork, company.staffs[^1].leaveDays) = (false, 2);
        return office;
    }

    static StudioScene Office(GameStage game, int steps)
    {
        var company = SampleStudio.Mature(game);
        SampleStudio.FillOffice(game);
        company.staffs[0].Id = LongestStaffName;
        (company.staffs[^1].onWork, company.staffs[^1].leaveDays) = (false, 12);
        company.myGameProject.steps = steps;
        company.myGameProject.quality = steps == 3 ? [9400, 12600, 8700, 0, 0, 0] : new double[6];
        company.techParas = [5, 6, 4, 5, 3, 4];
        company.developedGames.Add(new DevelopedGame
        {
            gameId = company.myGameProject.id,
            step_unlock = steps == 3 ? [1, 6, 8] : [1, 0, 0],
        });
        game.DataManager.Studio.Visit.Arrive();
        foreach (var tech in company.techs.Where((_, index) => index % 3 > 0)) tech.unlock = 1;
        return new StudioScene(game);
    }

    static GameStepPanel Prepared(GameStage game)
    {
        var panel = new GameStepPanel(game);
        panel.Refresh();
        foreach (var tile in panel.Subtree().OfType<StaffTile>().Take(5).ToList()) tile.Pressed!();
        foreach (var (index, station) in panel.Subtree().OfType<StationView>().Index().ToList()) station.Points.Changed!(Points[index]);
        return panel;
    }

    static GameStepPanel Techniques(GameStage game)
    {
        var panel = Prepared(game);
        ((Button)panel.Find("stage.techniques")!).Pressed!();
        return panel;
    }
}
