namespace LanternStreet.Core.GameCompany;

/// <summary>The news of the games industry: the item of the week, the adverts that work now, and the games of the year.</summary>
public sealed class IndustryNewsRules(DataManager life)
{
    const int AdvertNewsDays = 14;

    // The news that favour a kind of advert are rows with consecutive ids.
    const int FirstAdvertNews = 20001;
    const int AdvertNews = 6;

    /// <summary>The first of the years whose news can be read again. They come back in turn after the last year of the table.</summary>
    const int FirstRepeatedYear = 11;

    /// <summary>The <see cref="GameProject.degree"/> of the projects that can become the year's popular one.</summary>
    const int PopularProjectDegree = 1;

    GameCompanyBase Company => life.PlayerData.gameCompanyBase;

    /// <summary>The id of the current news item, or 0.</summary>
    public int CurrentId => Company.gcCurrentNews.newsId;

    /// <summary>The current news item, or an empty text.</summary>
    public string Current => TextOf(CurrentId);

    /// <summary>The news that says which adverts work now, or an empty text.</summary>
    public string AdvertTrend => TextOf(Company.gcCurrentAD.adId);

    /// <summary>The kind of game that is popular this year.</summary>
    public GameProject? PopularProject => life.GameData.AllGameProjects.Find(Company.PopProjectId);

    /// <summary>How many days that kind stays popular, with today. Null before the last season of the year.</summary>
    public int? DaysLeftOfFashion => life.PlayerData.month == DataManager.MonthsPerYear ? DataManager.DaysPerMonth + 1 - life.PlayerData.day : null;

    public string NameOfTech(int techId) =>
        life.GameData.AllGCTechTrees.Find(techId) is { } tech ? life.GameData.Pick(tech.name, tech.name_cht, tech.name_eng) : "";

    /// <summary>Whether the player has not opened the news since the trend of the year has changed.</summary>
    public bool IsUnread => !Company.clickNewsBtn;

    /// <summary>The player opens the news.</summary>
    public void Read()
    {
        Company.clickNewsBtn = true;
        if (Company.PopProjectId == 0) RefusePopProjectId();
    }

    /// <summary>Takes the current news item if it has not run through the office yet. Returns null otherwise.</summary>
    public string? TakeHeadline()
    {
        var news = Company.gcCurrentNews;
        if (news.newsId == 0 || news.triggered) return null;
        news.triggered = true;
        return Current;
    }

    /// <summary>Draws the kind of game that is popular this year.</summary>
    internal void RefusePopProjectId()
    {
        var candidates = life.GameData.AllGameProjects.Where(project => project.degree == PopularProjectDegree).ToList();
        if (candidates.Count > 0) Company.PopProjectId = candidates[life.Random.Next(candidates.Count)].id;
    }

    /// <summary>Yearly: another kind of game becomes popular, which the player can read in the news.</summary>
    internal void RunYear()
    {
        RefusePopProjectId();
        Company.clickNewsBtn = false;
    }

    /// <summary>The player enters the office, where the news runs. Another kind of advert may come into fashion.</summary>
    internal void Enter()
    {
        triggerCurrentNewsLogic();
        if (Company.gcCurrentAD.days <= 0) InitAD();
    }

    internal void RunDay()
    {
        if (life.senceNow.id == PlaceId.GameCompany) triggerCurrentNewsLogic();
        if (Company.gcCurrentAD.days > 0) Company.gcCurrentAD.days--;
    }

    /// <summary>The year of the table whose news come this year.</summary>
    int NewsYear
    {
        get
        {
            var lastYear = life.GameData.AllGCNews.Select(row => row.triggerDate.FirstOrDefault()).DefaultIfEmpty().Max();
            var repeatedYears = lastYear - FirstRepeatedYear + 1;
            if (Company.years <= lastYear || repeatedYears <= 0) return Company.years;
            return FirstRepeatedYear + (Company.years - FirstRepeatedYear) % repeatedYears;
        }
    }

    string TextOf(int newsId) =>
        life.GameData.AllGCNews.Find(newsId) is { } news
            ? life.GameData.Pick(news.content, news.content_cht, news.content_eng)
            : "";

    void triggerCurrentNewsLogic()
    {
        var player = life.PlayerData;
        int[] week = [NewsYear, player.month, life.weeksOfMonth()];
        var news = life.GameData.AllGCNews.FirstOrDefault(row => row.id != CurrentId && row.triggerDate.SequenceEqual(week));
        if (news != null) Company.gcCurrentNews = new GameCompanyCurrentNews { newsId = news.id };
    }

    void InitAD()
    {
        var id = FirstAdvertNews + life.Random.Next(AdvertNews);
        if (life.GameData.AllGCNews.Find(id) is not { } news) return;
        Company.gcCurrentAD = new GameCompanyCurrentAD { adId = id, bonus = news.AdBonus, days = AdvertNewsDays };
    }
}
