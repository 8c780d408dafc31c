using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The job market, job details and interviews.</summary>
sealed class CareerPages : IGalleryPageSet
{
    // Rows of the table Job.
    const int GameDesigner = 23;
    const int Courier = 28;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("market", game => Market(game, firstDay: true)),
        new("market-later", game => Market(game, firstDay: false, job: GameDesigner)),
        new("job-entry", game => Market(game, firstDay: true), game => new JobInfoPanel(game, Employer.All[0])),
        new("job-next", game => new MapScene(game), NextJob),
        new("interview", game => Interview(game, JobLine.Cinema)),
        new("interview-refused", game => Interview(game, JobLine.Design)),
    ];

    static MapScene Market(GameStage game, bool firstDay, int job = 0)
    {
        game.PlayerData.gameStatus = firstDay ? FirstDayStep.FindWork : FirstDayStep.Over;
        game.DataManager.GetCerById(CertificateId.School);
        if (job != 0)
        {
            game.PlayerData.barLock = 1;
            game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(job)!);
        }
        new TalentMarketPanel(game).Open();
        return new MapScene(game);
    }

    static JobInfoPanel NextJob(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(Courier)!);
        return new JobInfoPanel(game);
    }

    static MapScene Interview(GameStage game, int line)
    {
        var employer = Employer.All.First(employer => employer.Line == line);
        new InterviewPanel(game, employer, employer.Jobs(game.GameData).First()) { LeaveRequested = game.Popups.CloseAll }.Open();
        return new MapScene(game);
    }
}
