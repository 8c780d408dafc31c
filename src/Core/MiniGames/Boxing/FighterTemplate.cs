namespace LanternStreet.Core.MiniGames.Boxing;

/// <summary>The abilities of a boxer.</summary>
/// <param name="Health">The damage that it takes to knock the boxer down.</param>
/// <param name="PunchPower">The damage of a punch.</param>
public sealed record FighterTemplate(float Health, float PunchPower)
{
    const float BasePunchPower = 10;

    /// <summary>Punches a second.</summary>
    public int PunchRate { get; init; } = 3;

    /// <summary>Steps a second. A step is <see cref="FighterController.StepLength"/> long.</summary>
    public int Speed { get; init; } = 35;

    /// <summary>How far in front of the body the left and the right glove end.</summary>
    public (float Left, float Right) Reach { get; init; } = (2.4f, 2.4f);

    /// <summary>How long a punch on this boxer's raised gloves leaves the other boxer open.</summary>
    public float OpeningSeconds { get; init; } = .25f;

    /// <summary>How often the boxer must be knocked down to lose.</summary>
    public int KnockOutsLimit { get; init; } = 1;

    /// <summary>Whether somebody beside the ring throws socks at the other boxer.</summary>
    public bool HasHelper { get; init; }

    /// <summary>The player's boxer. Lessons in kung fu make it stronger.</summary>
    public static FighterTemplate Of(PlayerData player) => new(
        player.healthy + GymRules.StaminaPerKungFuLesson * player.learnkongfu,
        BasePunchPower + GymRules.PunchPerKungFuLesson * player.learnkongfu);

    public static FighterTemplate Of(Boxer boxer) => new(boxer.hp, boxer.power)
    {
        PunchRate = boxer.punchRate,
        Speed = boxer.speed,
        Reach = ((float)boxer.reach[0], (float)boxer.reach[1]),
        OpeningSeconds = (float)boxer.openingSeconds,
        KnockOutsLimit = boxer.knockOutsLimit,
        HasHelper = boxer.hasHelper,
    };
}
