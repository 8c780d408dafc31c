namespace LanternStreet.Tests.Core.GameCompany;

/// <summary>Creates a life whose player is in the office of a game company that finishes and sells games.</summary>
static class ReleaseLife
{
    public const int PuzzleOfDucks = 10001;

    /// <summary>What a guided task asks for with a good score.</summary>
    const int GoodScoreMilestone = 3;

    public static DataManager Create(long funds = 1_000_000)
    {
        var life = TestLife.CreateLifeWith(null,
            ("GameCompanyLan", """
                {"id":1,"nameId":1,"peoples":600}
                {"id":2,"nameId":1,"peoples":400,"costDays":1,"cost":10}
                {"id":3,"nameId":1,"peoples":1000,"costDays":4,"cost":90}
                """),
            ("GameProject", """
                {"id":10001,"typeId":10001,"contentId":20001,"degree":1}
                """),
            ("GamingPlatform", """
                {"id":1,"popularTypeId":10001}
                {"id":2,"popularTypeId":10002}
                """),
            ("GameCompanyAD", """
                {"id":1,"type":1,"salesPer":10,"cost":3000}
                {"id":2,"type":1,"salesPer":35,"cost":5000}
                {"id":4,"type":2,"salesPer":20,"cost":5000}
                """),
            ("GameCompanyNews", """
                {"id":10,"triggerDate":[3,2,3]}
                {"id":11,"triggerDate":[3,2,4]}
                {"id":12,"triggerDate":[11,2,3]}
                {"id":13,"triggerDate":[12,2,3]}
                {"id":20001,"AdBonus":1}
                {"id":20002,"AdBonus":1}
                {"id":20003,"AdBonus":1}
                {"id":20004,"AdBonus":1}
                {"id":20005,"AdBonus":1}
                {"id":20006,"AdBonus":1}
                """),
            ("CompanyTask", """
                {"id":5,"type":2,"condition":2,"conditionPara":6}
                {"id":6,"type":2,"condition":2,"conditionPara":9}
                """),
            ("TaskFollow", $$"""{"id":1,"action":{{TaskId.Guided.ReachGameMilestone}},"actionPara1":{{GoodScoreMilestone}}}"""));
        life.PlayerData.SetDate(month: 2, day: 1, hour: 10);
        life.PlayerData.myCompanyType = CompanyType.GameCompany;
        life.senceNow = new Sence { id = PlaceId.GameCompany };
        life.PlayerData.gameCompanyBase.funds = funds;
        return life;
    }

    /// <summary>Gives the company a small game that is ready for its review. It deserves the best score unless changed.</summary>
    public static MyGameProject AddFinishedGame(this DataManager life) => life.PlayerData.gameCompanyBase.myGameProject = new()
    {
        id = PuzzleOfDucks,
        name = "Duck",
        steps = 5,
        degree = 1,
        name_size = GameSize.Small.Id,
        quality = [10_000, 5_000, 5_000, 5_000, 0, 0],
        step_unlock = [1, 1, 1],
        step_job = [6, 6, 6],
        platformId = 2,
        price = 50,
        hasLanguages = true,
        paidUntilWeek = life.PlayerData.weeks,
    };
}
