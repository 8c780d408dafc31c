using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Workplaces, shifts, the payslip and promotion.</summary>
sealed class WorkPages : IGalleryPageSet
{
    const int TicketTearerJob = 17;
    const int LevelApprenticeJob = 22;
    const int WhisperCertificate = 7;

    // Values of gameType.
    const int QuietShift = 0;
    const int PlayedShift = 1;

    /// <summary>One job of each employer.</summary>
    static readonly int[] SampleJobs = [1, 8, 17, 21, 28, 33, 38];

    public IEnumerable<GalleryPage> Pages =>
    [
        .. SampleJobs.Select(job => new GalleryPage($"shift-{job}", game => Shift(game, job, QuietShift))),
        new("payslip", game => Shift(game, LevelApprenticeJob, PlayedShift)),
        .. SampleJobs.Select(job => new GalleryPage($"workplace-{job}", game => Workplace(game, job))),
        new("promoted", game => Employed(game, TicketTearerJob), game =>
        {
            Employed(game, TicketTearerJob);
            game.DataManager.ChangePlayerPro(0, 0, passion: 500);
            game.DataManager.GetCerById(WhisperCertificate);
            game.DataManager.ChangeJobValue(100);
            var panel = new JobRemindPanel(game);
            panel.UpLogic();
            return panel;
        }),
        new("job", game => Employed(game, LevelApprenticeJob), game =>
        {
            Employed(game, LevelApprenticeJob);
            return new JobRemindPanel(game);
        }),
    ];

    static MapScene Workplace(GameStage game, int job)
    {
        var street = Employed(game, job);
        new WorkplacePanel(game).Open();
        return street;
    }

    static MapScene Employed(GameStage game, int job)
    {
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.Find(job)!);
        game.DataManager.ChangeJobValue(70);
        return new MapScene(game);
    }

    static MapScene Shift(GameStage game, int job, int gameType)
    {
        var life = game.DataManager;
        game.PlayerData.gameStatus = FirstDayStep.Over;
        game.PlayerData.energy = 100;
        game.PlayerData.payRatio = 1.2;
        life.Hiring.Employ(game.GameData.AllJobs.Find(job)!);
        life.Work.BeginShift();
        life.workValue = gameType == QuietShift ? 0 : 20;
        var gains = new Attributes(Leader: 7, Social: 3, Foresight: 9, Passion: 4, Iq: 5);
        new WorkResultPanel(game).Show(life.workTimes, life.workValue, gains, gameType);
        return new MapScene(game);
    }
}
