namespace LanternStreet.Core.Life;

/// <summary>The tasks that a service counts for, by their <see cref="TaskId"/>.</summary>
sealed record ServiceTasks(int? Week = null, int? Daily = null, int? Promotion = null, (int Action, int Para)? Guided = null)
{
    /// <summary>The parameter by which a guided task asks for the kung fu lesson.</summary>
    public const int KungFuTraining = 4;

    public static ServiceTasks Of(Services service) => service switch
    {
        { id: ServiceId.DanceLesson } => new(TaskId.Week.DanceLessons, TaskId.Daily.DanceLesson, TaskId.Promotion.DanceLessons),
        { id: ServiceId.Burpees } => new(Promotion: TaskId.Promotion.Burpees),
        { id: ServiceId.KungFuLesson } => new(
            TaskId.Week.KungFuLessons,
            TaskId.Daily.KungFuLesson,
            TaskId.Promotion.KungFuLessons,
            (TaskId.Guided.TrainAtGym, KungFuTraining)),
        { serviceType: PlaceId.Cinema } =>
            new(TaskId.Week.SeeFilms, TaskId.Daily.SeeFilm, TaskId.Promotion.Films, (TaskId.Guided.SeeFilm, 0)),
        { serviceType: PlaceId.Bar } =>
            new(TaskId.Week.DrinkAtBar, TaskId.Daily.DrinkAtBar, Guided: (TaskId.Guided.DrinkAtBar, 0)),
        { serviceType: PlaceId.Cafe } =>
            new(TaskId.Week.DrinkAtCafe, TaskId.Daily.DrinkAtCafe, Guided: (TaskId.Guided.DrinkAtCafe, 0)),
        _ => new(),
    };
}
