namespace LanternStreet.Core.Shopping;

/// <summary>The goals on the second page of the task list, in their order there.</summary>
public enum LongTermGoal
{
    OwnHome,
    TopOfEmployer,
    Friends,
    Company,
    ListingAndMarriage,
}
