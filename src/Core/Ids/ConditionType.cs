namespace LanternStreet.Core.Ids;

/// <summary>What a condition tests: values of <c>Condition.type</c>. <c>para2</c> is the required value.</summary>
public static class ConditionType
{
    /// <summary><c>para1</c> is a mini-game, whose result the event takes instead of a test.</summary>
    public const int MiniGame = 1;

    /// <summary>The player owns the good <c>para1</c>, or has enough pieces of it in the backpack.</summary>
    public const int Goods = 2;

    /// <summary>The player has the certificate <c>para1</c>.</summary>
    public const int Certificate = 3;

    /// <summary><c>para1</c> is a <see cref="ConditionSubject.Activity"/>.</summary>
    public const int Activity = 4;

    /// <summary><c>para1</c> is a <see cref="ConditionSubject.Attribute"/>.</summary>
    public const int Attribute = 5;

    /// <summary><c>para1</c> is a <see cref="ConditionSubject.Wealth"/>.</summary>
    public const int Wealth = 6;

    /// <summary><c>para1</c> is a <see cref="ConditionSubject.Life"/>.</summary>
    public const int Life = 7;

    /// <summary>The progress of a task has reached <c>para1</c>.</summary>
    public const int TaskProgress = 8;
}
