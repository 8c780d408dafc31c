namespace LanternStreet.Core.Shopping;

/// <summary>The goals on the second page of the task list.</summary>
public enum LongTermGoal
{
    OwnHome,
    TopOfEmployer,
    Friends,
    Company,
    ListingAndMarriage,

    /// <summary>Stands in place of <see cref="ListingAndMarriage"/> for the owner of an online shop, which cannot be listed.</summary>
    AllInvestors,

    /// <summary>For a life without a company, or one that has handed in a manuscript.</summary>
    SignedAuthor,

    /// <summary>For a life with a home of its own.</summary>
    StreetLamp,

    /// <summary>Stands in place of <see cref="TopOfEmployer"/> for the owner of an online shop, who works for nobody.</summary>
    LargestWarehouse,
}
