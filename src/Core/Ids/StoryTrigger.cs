namespace LanternStreet.Core.Ids;

/// <summary>What a story waits for, besides its place and time: values of <see cref="EventControl.triggerType"/>.</summary>
public static class StoryTrigger
{
    public const int Nothing = 0;

    /// <summary>The step <c>para1</c> of another story was played.</summary>
    public const int AfterStep = 1;

    /// <summary>The week task <c>para2</c> has the <see cref="WeekTaskStatus"/> <c>para1</c>.</summary>
    public const int WeekTask = 2;

    /// <summary>The contact <c>para1</c> has <c>para2</c> hearts.</summary>
    public const int Hearts = 3;

    /// <summary>The player has the level <c>joblevel</c> of the <see cref="JobLine"/> <c>para1</c>. The boss tells the story.</summary>
    public const int JobLevel = 4;

    /// <summary>The award <c>para2</c> has the <see cref="JobAwardStatus"/> <c>para1</c>. The boss tells the story.</summary>
    public const int JobAward = 5;

    /// <summary>The player owns the home <c>para1</c> or a later one. Two can be bought on the same day.</summary>
    public const int OwnsHome = 6;

    public const int OwnsNoHome = 7;

    /// <summary>The player has married the contact <c>para1</c>, or anybody if it is 0, at least <c>para2</c> days ago.</summary>
    public const int Married = 8;

    /// <summary>The player is married to the contact <c>para1</c>, or to anybody if it is 0, and has another partner.</summary>
    public const int SecondLove = 9;
}
