namespace LanternStreet.Core.Ids;

/// <summary>What a rule reports when the player has done something that a task may ask for.</summary>
public static class TaskId
{
    /// <summary>Rows of the table WeekTask that code names, for <c>SyncMyWeekTaskById</c>.</summary>
    public static class Week
    {
        public const int RegisterCompany = 0;
        public const int InvestFromNewspaper = 1;
        public const int SellInvestment = 2;
        public const int EnterCollege = 3;
        public const int FinishShifts = 4;
        public const int Greet = 5;
        public const int OpenStall = 6;
        public const int BuyLotteryTicket = 7;
        public const int BuyInvestment = 8;
        public const int BuyShares = 16;
        public const int WinBout = 9;
        public const int UseHouseTicket = 10;
        public const int HandInManuscript = 12;
        public const int SeeFilms = 15;
        public const int ReadThreeHours = 19;
        public const int Chat = 21;
        public const int HandInTwoManuscripts = 22;
        public const int FindWindmill = 23;
        public const int BuyStallGoods = 24;
        public const int TravelToIsland = 25;
        public const int MeetAngler = 26;
        public const int DrinkAtCafe = 27;
        public const int BuyManyStallGoods = 28;
        public const int TravelToSprings = 29;
        public const int MeetTeaLady = 30;
        public const int ChatWithCafeOwner = 31;
        public const int DrinkAtBar = 32;
        public const int DanceLessons = 33;
        public const int ReadSixHours = 34;
        public const int GivePresents = 35;
        public const int BirdGameScore = 37;
        public const int PlayWithFriend = 41;
        public const int KungFuLessons = 44;
        public const int TreatToMidnightSnack = 46;
        public const int BrowseAtNetCafe = 63;
        public const int FridayVisit = 64;
        public const int ThursdayVisit = 66;
        public const int BuyDevice = 68;
        public const int PlayMatch3 = 69;
        public const int DyeCloth = 70;
        public const int FitPolygons = 71;
        public const int SolveSudoku = 72;
        public const int DrawOneLine = 73;
        public const int PushBoxes = 74;
    }

    /// <summary>Rows of the table TaskDaily that code names, for <c>SyncMyTaskDailyById</c>.</summary>
    public static class Daily
    {
        public const int BuyLotteryTicket = 11;
        public const int DrinkAtBar = 12;
        public const int Box = 13;
        public const int HandInManuscript = 14;
        public const int SeeFilm = 15;
        public const int KungFuLesson = 16;
        public const int DanceLesson = 17;
        public const int DrinkAtCafe = 18;
        public const int PlayColourReflex = 10;
    }

    /// <summary>Rows of the table JobTask that count an activity, for <c>SyncJobTask</c>.</summary>
    public static class Promotion
    {
        public const int BottlesToday = 10001;
        public const int ReadingHours = 10002;
        public const int WritingSessions = 10003;
        public const int StallOpenings = 10004;
        public const int Films = 10005;
        public const int BoutsWon = 10006;
        public const int Chats = 10007;
        public const int DanceLessons = 10009;
        public const int Burpees = 10010;
        public const int KungFuLessons = 10011;
        public const int BirdRunsOfEight = 10012;
        public const int Bottles = 10014;
        public const int BirdRunOfFiveToday = 10015;
        public const int ColourRunOfSixtyEight = 10008;
        public const int ColourRunsOfEighteen = 10013;
    }

    /// <summary>Values of <c>TaskFollow.action</c>, for the <c>DoneMyTaskFollow</c> methods.</summary>
    public static class Guided
    {
        public const int FinishShift = 1;
        public const int Greet = 2;
        public const int BuyBook = 4;
        public const int ReadAtHome = 5;
        public const int Sleep = 6;
        public const int BuyInvestment = 7;
        public const int WinMatch3 = 8;
        public const int DrinkAtBar = 9;
        public const int FollowSellingTip = 10;
        public const int SeeFilm = 11;
        public const int ReadNewspaper = 12;
        public const int TakeLoan = 13;
        public const int BuyGood = 14;
        public const int TakeCommission = 15;
        public const int Write = 16;
        public const int HandInManuscript = 17;
        public const int EarnCertificate = 18;
        public const int BuyStallGoods = 19;
        public const int OpenStall = 20;
        public const int TrainAtGym = 21;
        public const int PayLoan = 23;
        public const int BuyKindOfGoods = 24;
        public const int Call = 25;
        public const int PlayColourReflex = 22;
        public const int PlayBirdGame = 26;
        public const int Box = 27;
        public const int PlayWithFriend = 28;
        public const int TreatToMidnightSnack = 29;
        public const int Chat = 30;
        public const int DrinkAtCafe = 31;
        public const int LookAtHomes = 32;
        public const int BuyShares = 33;
        public const int PushBoxes = 34;
        public const int GivePresent = 35;
        public const int Date = 36;
        public const int ReachWealth = 37;
        public const int Flirt = 38;
        public const int ReachGameMilestone = 39;
        public const int ReachEngineLevel = 40;
        public const int ReachOfficeLevel = 41;
        public const int ListCompany = 42;
        public const int Marry = 43;
        public const int ReachHearts = 44;
        public const int TrainStaff = 45;
        public const int PlaceAdvert = 46;
    }
}
