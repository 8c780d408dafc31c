namespace LanternStreet.Core.Social;

/// <summary>The activity that changed the closeness to a contact.</summary>
public enum CloseSource
{
    None,
    Meeting,
    Manuscript,
    Reading,
    Drink,
    Film,
    Coffee,
    Training,
    Internet,
    Work,
}

/// <summary>A change of closeness to a contact.</summary>
/// <param name="Source">The activity that caused it.</param>
/// <param name="Gained">The change without the job bonus. It can be negative.</param>
/// <param name="JobBonus">The closeness added by the player's job level.</param>
/// <param name="NewHeart">Whether it filled a heart.</param>
/// <param name="Lost">How much of the gain did not fit into that heart.</param>
public readonly record struct CloseChange(CloseSource Source, int Gained, int JobBonus, bool NewHeart, int Lost = 0)
{
    /// <summary>The same change with only the closeness that has arrived, as actions promise it.</summary>
    public CloseChange WithoutLoss => Lost == 0 ? this : this with { Gained = Gained + JobBonus - Lost, JobBonus = 0, Lost = 0 };

    /// <summary>Adds up two changes from the same activity.</summary>
    public static CloseChange operator +(CloseChange first, CloseChange? second) => second is not { } next ? first
        : new(
            first.Source, first.Gained + next.Gained, first.JobBonus + next.JobBonus, first.NewHeart || next.NewHeart,
            first.Lost + next.Lost);
}
