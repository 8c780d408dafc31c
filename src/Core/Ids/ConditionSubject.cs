namespace LanternStreet.Core.Ids;

/// <summary>The values of <c>Condition.para1</c>, in a class for each <see cref="ConditionType"/>.</summary>
public static class ConditionSubject
{
    /// <summary>The mini-games that an event or a travel card can start.</summary>
    public static class MiniGame
    {
        public const int PipeOutGame = 1;
        public const int RotaryGame = 2;
        public const int PlaneGame = 3;
        public const int JigsawGame = 5;

        /// <summary><c>para2</c> is the chance to win in percent.</summary>
        public const int TurntableGame = 6;
    }

    /// <summary>An activity that a task counts, or the place where the player is.</summary>
    public static class Activity
    {
        public const int FirstCounted = 1;
        public const int LastCounted = 13;
        public const int CurrentPlace = 14;
    }

    /// <summary>An attribute. The numbers differ from those of <see cref="AttributeKind"/>.</summary>
    public static class Attribute
    {
        public const int Leader = 1;
        public const int Passion = 2;
        public const int Foresight = 3;
        public const int Social = 4;
        public const int Iq = 5;
    }

    /// <summary>An amount of money.</summary>
    public static class Wealth
    {
        public const int CashAndSavings = 1;
        public const int Cash = 2;
        public const int CompanyFundsInThousands = 3;
    }

    /// <summary>Any other fact of the player's life.</summary>
    public static class Life
    {
        public const int Home = 1;
        public const int TaskProgress = 2;
        public const int Investments = 3;
        public const int ContactInvests = 5;
        public const int StoryTold = 6;
        public const int JobLevel = 7;
        public const int DailyOrders = 8;
        public const int Computer = 9;
        public const int Flowerpot = 10;
        public const int Cat = 11;
        public const int Dog = 12;
    }

    /// <summary>The values of <c>Condition.para4</c> for <see cref="Life.Investments"/>.</summary>
    public static class Investments
    {
        public const int Count = 1;
        public const int PayoutYesterday = 2;
    }
}
