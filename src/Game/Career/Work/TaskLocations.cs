namespace LanternStreet.Game.Career.Work;

/// <summary>Finds the building where a task of a job is done. The result is 0 if there is no single such building.</summary>
static class TaskLocations
{
    const int NoPlace = 0;

    // One entry for each row of the table TaskDaily, in order.
    static readonly int[] DailyTaskPlaces =
    [
        // Chat with the person who works there.
        PlaceId.Library,
        PlaceId.Bar,
        PlaceId.Bank,
        PlaceId.College,
        PlaceId.Cinema,
        PlaceId.NetCafe,
        PlaceId.TravelClub,
        PlaceId.Hospital,
        PlaceId.Gym,

        PlaceId.NetCafe, // play the colour game
        PlaceId.Shop, // buy a lottery ticket
        PlaceId.Bar, // have a drink
        PlaceId.TravelClub, // box a match
        PlaceId.Library, // hand in a manuscript
        PlaceId.Cinema, // see a film
        PlaceId.Gym, // take a kung fu lesson
        PlaceId.Gym, // take a dance lesson
        PlaceId.Cafe, // have a drink
    ];

    /// <summary>The building for a promotion task. All attributes lead to the library, since reading raises each.</summary>
    public static int OfPromotionTask(JobTask? task) => task switch
    {
        { para1: JobTaskKind.HoldCertificate or JobTaskKind.HoldMajor } => PlaceId.College,
        { para1: >= JobTaskKind.ReachLeader and <= JobTaskKind.ReachSocial } => PlaceId.Library,
        { id: TaskId.Promotion.ReadingHours or TaskId.Promotion.WritingSessions } => PlaceId.Library,
        { id: TaskId.Promotion.Bottles or TaskId.Promotion.BottlesToday } => PlaceId.Bar,
        { id: TaskId.Promotion.BirdRunsOfEight or TaskId.Promotion.BirdRunOfFiveToday } => PlaceId.NetCafe,
        { id: TaskId.Promotion.ColourRunsOfEighteen or TaskId.Promotion.ColourRunOfSixtyEight } => PlaceId.NetCafe,
        { id: TaskId.Promotion.StallOpenings } => PlaceId.NightStall,
        { id: TaskId.Promotion.Films } => PlaceId.Cinema,
        { id: TaskId.Promotion.BoutsWon } => PlaceId.TravelClub,
        { id: TaskId.Promotion.DanceLessons or TaskId.Promotion.Burpees or TaskId.Promotion.KungFuLessons } => PlaceId.Gym,
        _ => NoPlace,
    };

    /// <summary>The building for a row of the table TaskDaily.</summary>
    public static int OfDailyTask(int taskId) => DailyTaskPlaces.ElementAtOrDefault(taskId - 1);
}
