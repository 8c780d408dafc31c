namespace LanternStreet.Core.Life;

/// <summary>The gym's membership card, and the certificates that its lessons earn.</summary>
public sealed class GymRules(DataManager life)
{
    /// <summary>The price of the card. It is paid at once, and again every week.</summary>
    public const int CardPrice = 800;

    // What each counted kung fu lesson adds to the player's values in a boxing match.
    public const int StaminaPerKungFuLesson = 5;
    public const float PunchPerKungFuLesson = .5f;

    public const int MaxKungFuLessons = 50;
    const int MaxDanceLessons = 99_999;

    static readonly Milestone[] Milestones =
    [
        new(ServiceId.DanceLesson, 3, CertificateId.Dance),
        new(ServiceId.KungFuLesson, 2, CertificateId.KungFu1),
        new(ServiceId.KungFuLesson, 5, CertificateId.KungFu2),
        new(ServiceId.KungFuLesson, 10, CertificateId.KungFu3),
    ];

    PlayerData Player => life.PlayerData;

    /// <summary>A certificate that the player has earned and not collected yet, or null.</summary>
    public int? CertificateToCollect => Milestones
        .FirstOrDefault(goal => goal.Lessons <= LessonsIn(goal.Service) && !life.CheckCerById(goal.Certificate))
        ?.Certificate;

    /// <summary>The dearest training. The card pays soonest for who takes this one.</summary>
    public Services DearestTraining => life.Services.At(PlaceId.Gym).MaxBy(training => training.servicePrice)!;

    /// <summary>How often a week the player must take <see cref="DearestTraining"/> for the card to cost no more than it saves.</summary>
    public int TrainingsToRepayCard => (int)Math.Ceiling((double)CardPrice / DearestTraining.servicePrice);

    /// <summary>The reason why the player cannot buy the card, or null.</summary>
    public Refusal? RefusalOfCard() => Player.money < CardPrice ? Refusal.NoMoney : null;

    /// <summary>Buys the card, unless the player has it. Shows a tip and returns false if the cash is not enough.</summary>
    public bool BuyCard()
    {
        if (Player.hasGymCard) return true;
        if (RefusalOfCard() != null)
        {
            life.Shell.showTips(life.GetCommonContentById(SharedTxt.EmptyPurse), 0.8);
            return false;
        }
        Player.hasGymCard = true;
        life.Pay(CardPrice, Booking.Gym);
        return true;
    }

    /// <summary>How many lessons of a training the player has taken.</summary>
    public int LessonsIn(int serviceId) => serviceId switch
    {
        ServiceId.DanceLesson => Player.learndance,
        ServiceId.KungFuLesson => Player.learnkongfu,
        _ => 0,
    };

    /// <summary>The total number of lessons that the next certificate of a training needs; 0 if none is left.</summary>
    public int LessonsForNext(int serviceId) =>
        Milestones.FirstOrDefault(goal => goal.Service == serviceId && goal.Lessons > LessonsIn(serviceId))?.Lessons ?? 0;

    /// <summary>The price of the next lesson for a certificate that takes more of them, or 0.</summary>
    internal int PriceOfLessonFor(int certificateId) =>
        Array.Find(Milestones, goal => goal.Certificate == certificateId && goal.Lessons > LessonsIn(goal.Service)) is { } goal
            ? life.Services.PriceOf(life.GameData.AllServices.Find(goal.Service)!)
            : 0;

    /// <summary>Grants a certificate. The first one in kung fu also unlocks the travel club.</summary>
    public void CollectCertificate(int certificateId)
    {
        life.GetCerById(certificateId);
        if (certificateId != CertificateId.KungFu1 || Player.UnlockTravelClub != UnlockState.Locked) return;
        Player.UnlockTravelClub = UnlockState.JustUnlocked;
        life.Shell.Refresh();
    }

    internal void CountLesson(int serviceId)
    {
        if (serviceId == ServiceId.DanceLesson) Player.learndance = Math.Min(Player.learndance + 1, MaxDanceLessons);
        if (serviceId == ServiceId.KungFuLesson) Player.learnkongfu = Math.Min(Player.learnkongfu + 1, MaxKungFuLessons);
    }

    /// <summary>Weekly: charges for the card, if the player has it.</summary>
    internal void PayWeeklyFee()
    {
        if (Player.hasGymCard) life.Pay(CardPrice, Booking.Gym);
    }

    /// <summary>The certificate that a number of lessons of a training earns.</summary>
    sealed record Milestone(int Service, int Lessons, int Certificate);
}
