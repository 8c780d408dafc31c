namespace LanternStreet.Core.Rules;

public sealed partial class DataManager
{
    /// <summary>A text of the street in the player's language; a text that is not there is empty.</summary>
    public string GetCommonContentById(int id) =>
        GameData.AllCommonContent.Find(id) is { } row ? GameData.Pick(row.content_chs, row.content_cht, row.content_en) : "";

    /// <summary>A text of the online shop.</summary>
    public string GetBusinessContentById(int id) =>
        GameData.AllBusinessCommons.Find(id) is { } row ? GameData.Pick(row.t_chs, row.t_cht, row.t_eng) : "";

    /// <summary>A text of the game company: type 0 in the player's language, 1 to 3 in the language of that number.</summary>
    public string GetGameCommonById(int id, int type = 0)
    {
        if (GameData.AllGameCommons.Find(id) is not { } row) return "";
        return type == 0 ? GameData.Pick(row.t_chs, row.t_cht, row.t_eng) : GameData.Pick(type, row.t_chs, row.t_cht, row.t_eng);
    }

    public string GetBookName(Book book) => GameData.Pick(book.name, book.name_cht, book.name_eng);

    public string GetBoxerName(Boxer boxer) => GameData.Pick(boxer.name, boxer.name_cht, boxer.name_eng);

    public string GetBoxerDes(Boxer boxer) => GameData.Pick(boxer.des, boxer.des_cht, boxer.des_eng);

    public string GetUniversityName(University university) =>
        GameData.Pick(university.name_chs, university.name_cht, university.name_eng);

    public string GetProfessionName(Profession profession) =>
        GameData.Pick(profession.name_chs, profession.name_cht, profession.name_eng);

    public string GetJobName(Job job) => GameData.Pick(job.jobName, job.jobName_cht, job.jobName_eng);

    public string GetCertificateName(Certificate cer) => GameData.Pick(cer.cerName, cer.cerName_cht, cer.cerName_eng);

    public string GetNewsContent(News news) => GameData.Pick(news.newsContent, news.newsContent_cht, news.newsContent_eng);

    public string GetStoryDialogueContent(StoryDialogue line) => GameData.Pick(line.content, line.content_cht, line.content_eng);

    public string GetBaseEventDialogContent(BaseEventDialog line) =>
        GameData.Pick(line.content, line.content_cht, line.content_eng);

    public string GetInvestContent(Invest row) => GameData.Pick(row.content, row.content_cht, row.content_eng);

    public string GetInvestSuccessContent(Invest row) =>
        GameData.Pick(row.successContent, row.successContent_cht, row.successContent_eng);

    public string GetInvestFailContent(Invest row) => GameData.Pick(row.failContent, row.failContent_cht, row.failContent_eng);

    public string GetInvestName(int investId) =>
        GameData.AllInvests.Find(investId) is { } row
            ? GameData.Pick(row.investName, row.investName_cht, row.investName_eng)
            : "";

    public string GetHouseNameById(int houseId) =>
        GameData.AllHouses.Find(houseId) is { } row ? GameData.Pick(row.name, row.name_cht, row.name_eng) : "";

    /// <summary>What a question of an exam asks.</summary>
    public string GetTopicContent(Item question) =>
        GameData.Pick(question.itemTopic, question.itemTopic_chs, question.itemTopic_eng);

    /// <summary>One of the four answers of a question, 0 to 3, as the player reads it; for a picture answer its picture.</summary>
    public string GetOptionText(Item question, int place) => question.Option(place, GameData.GameLanguage);

    /// <summary>What the player has to write as the answer to a fill-in question.</summary>
    public string GetAnswerText(Item question) => question.Answer(GameData.GameLanguage);

    /// <summary>The characters from which a fill-in answer can be put together; empty if it is a number.</summary>
    public string GetAnswerTray(Item question) => question.Tray(GameData.GameLanguage);

    /// <summary>The picture of a book. English books have covers of their own.</summary>
    public string GetBookIcon(Book book) => InLanguage(book.icon);

    /// <summary>The picture of a certificate. English certificates are worded differently.</summary>
    public string GetCertificateIcon(int cerId) => GameData.AllCertificates.Find(cerId) is { } row ? InLanguage(row.icon) : "";

    string InLanguage(string icon) => GameData.GameLanguage == English ? $"{icon}_{English}" : icon;
}
