using LanternStreet.Game.Career.Work;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>Days at work.</summary>
sealed class WorkPages : IGalleryPageSet
{
    /// <summary>One job of each employer.</summary>
    static readonly int[] SampleJobs = [1, 8, 17, 21, 28, 33, 38];

    public IEnumerable<GalleryPage> Pages =>
    [
        .. SampleJobs.Select(job => new GalleryPage($"shift-{job}", stage => Shift(stage, job, 0))),
        new("payslip", stage => Shift(stage, 22, 1)),
        .. SampleJobs.Select(job => new GalleryPage($"workplace-{job}", stage => Visit(stage, job))),
        new("promoted", stage => Employed(stage, 17), stage =>
        {
            Employed(stage, 17);
            stage.DataManager.ChangePlayerPro(0, 0, passion: 500);
            stage.DataManager.GetCerById(7);
            stage.DataManager.ChangeJobValue(100);
            var panel = new JobRemindPanel(stage);
            panel.UpLogic();
            return panel;
        }),
        new("job", stage => Employed(stage, 22), stage =>
        {
            // Panels are rehearsed in a life without a job.
            Employed(stage, 22);
            return new JobRemindPanel(stage);
        }),
    ];

    static MapScene Visit(GameStage stage, int job)
    {
        var place = Employed(stage, job);
        new WorkplacePanel(stage).Open();
        return place;
    }

    static MapScene Employed(GameStage stage, int job)
    {
        stage.PlayerData.gameStatus = 0;
        stage.DataManager.Hiring.Employ(stage.GameData.AllJobs.Find(job)!);
        stage.DataManager.ChangeJobValue(70);
        return new MapScene(stage);
    }

    static MapScene Shift(GameStage stage, int job, int gameType)
    {
        var life = stage.DataManager;
        stage.PlayerData.gameStatus = 0;
        stage.PlayerData.energy = 100;
        stage.PlayerData.payRatio = 1.2;
        life.Hiring.Employ(stage.GameData.AllJobs.Find(job)!);
        life.Work.BeginShift();
        life.workValue = gameType == 0 ? 0 : 20;
        var gains = new Attributes(Leader: 7, Social: 3, Foresight: 9, Passion: 4, Iq: 5);
        new WorkResultPanel(stage).Show(life.workTimes, life.workValue, gains, gameType);
        return new MapScene(stage);
    }
}
