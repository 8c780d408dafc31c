using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Finding work and getting on.</summary>
sealed class CareerPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("market", stage => Visit(stage, firstDay: true)),
        new("market-later", stage => Visit(stage, firstDay: false, job: 23)),
        new("job-entry", stage => Visit(stage, firstDay: true), stage => new JobInfoPanel(stage, Employer.All[0])),
        new("job-next", stage => new MapScene(stage), NextRung),
        new("interview", stage => Interview(stage, line: 4)),
        new("interview-refused", stage => Interview(stage, line: 8)),
    ];

    static MapScene Visit(GameStage stage, bool firstDay, int job = 0)
    {
        stage.PlayerData.gameStatus = firstDay ? FirstDayStep.FindWork : 0;
        stage.DataManager.GetCerById(13);
        if (job != 0)
        {
            stage.PlayerData.barLock = 1;
            stage.DataManager.Hiring.Employ(stage.GameData.AllJobs.Find(job)!);
        }
        new TalentMarketPanel(stage).Open();
        return new MapScene(stage);
    }

    static JobInfoPanel NextRung(GameStage stage)
    {
        stage.DataManager.Hiring.Employ(stage.GameData.AllJobs.Find(28)!);
        return new JobInfoPanel(stage);
    }

    static MapScene Interview(GameStage stage, int line)
    {
        var employer = Employer.All.First(employer => employer.Line == line);
        new InterviewPanel(stage, employer, employer.Rungs(stage.GameData).First()) { Left = stage.Popups.CloseAll }.Open();
        return new MapScene(stage);
    }
}
