using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Career.Mirror;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The job market, job details and interviews.</summary>
sealed class CareerPages : IGalleryPageSet
{
    // Rows of the table Job.
    const int GameDesigner = 23;
    const int PageEditor = 36;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("market", game => Market(game, firstDay: true)),
        new("market-later", game => Market(game, firstDay: false, job: GameDesigner)),
        new("market-hint", game =>
        {
            var street = Market(game, firstDay: false);
            street.After(.1f, () => game.PointerMoved(game.Popups.Top!.Subtree().OfType<EmployerStallView>().Last().StageCenter));
            return street;
        }),
        new("job-entry", game => WithJobsOf(game, Market(game, firstDay: true), JobLine.Bank)),
        new("job-entry-employed", game => WithJobsOf(game, Market(game, firstDay: false, job: GameDesigner), JobLine.Bank)),
        new("job-entry-points", game => WithJobsOf(game, MarketWithPoints(game, firstDay: true), JobLine.Logistics)),
        new("job-next", game => new MapScene(game), NextJob),
        new("job-unqualified", game => WithJobsOf(game, MarketWithPoints(game), JobLine.Design)),
        new("market-points", MarketWithPoints, game => new RadarPanel(game, neededForJob: new Attributes(110, 50, 130, 50, 50))),
        new("interview", game => Interview(game, JobLine.Cinema)),
        new("interview-refused", game => Interview(game, JobLine.Design)),
        new("interview-verdict", RefusedContract),
        new("interview-hired", Hired),
    ];

    static MapScene Market(GameStage game, bool firstDay, int job = 0)
    {
        game.PlayerData.gameStatus = firstDay ? FirstDayStep.FindWork : FirstDayStep.Over;
        if (job != 0)
        {
            game.PlayerData.barLock = 1;
            game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(job)!);
        }
        new TalentMarketPanel(game).Open();
        return new MapScene(game);
    }

    static MapScene WithJobsOf(GameStage game, MapScene street, int line)
    {
        ((TalentMarketPanel)game.Popups.Top!).ShowJobs(Employer.Of(line));
        return street;
    }

    static MapScene MarketWithPoints(GameStage game) => MarketWithPoints(game, firstDay: false);

    static MapScene MarketWithPoints(GameStage game, bool firstDay)
    {
        game.DataManager.changePlayerPoint(35);
        return Market(game, firstDay);
    }

    static JobInfoPanel NextJob(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(PageEditor)!);
        return new JobInfoPanel(game);
    }

    static MapScene RefusedContract(GameStage game)
    {
        var street = Interview(game, JobLine.Design);
        var contract = game.Popups.Top!.Subtree().OfType<ContractPaper>().Single();
        foreach (var row in contract.Rows) row.Reveal();
        contract.ShowVerdict(hired: false);
        return street;
    }

    static MapScene Hired(GameStage game)
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        var street = Interview(game, JobLine.Bank);
        street.After(.5f, ((InterviewPanel)game.Popups.Top!).ShowVerdict);
        return street;
    }

    static MapScene Interview(GameStage game, int line)
    {
        var employer = Employer.All.First(employer => employer.Line == line);
        new InterviewPanel(game, employer, employer.Jobs(game.GameData).First()) { LeaveRequested = game.Popups.CloseAll }.Open();
        return new MapScene(game);
    }
}
