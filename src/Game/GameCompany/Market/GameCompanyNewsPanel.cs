using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;

namespace LanternStreet.Game.GameCompany.Market;

/// <summary>The industry's newspaper: the news of the week, the adverts that work now, and the popular games.</summary>
sealed class GameCompanyNewsPanel : Paper
{
    const float PageWidth = 1000;
    const float BoxHeight = 250;
    const float PictureSize = 130;

    public GameCompanyNewsPanel(GameStage game) : base(PageWidth)
    {
        var news = game.DataManager.IndustryNews;
        news.Read();
        Dock = (Alignment.Start, Alignment.Center);
        Margin = Gap.Huge;
        Add(PrintedLabel(game.Text(Txt.Title), 48, bold: true).Centered());
        Add(Divider(4));
        var latest = news.Current == "" ? game.Text(Txt.Quiet) : news.Current;
        Add(Article(game.StudioText(GameCommonTxt.Latest), latest, new IconTile("news", PictureSize / 2, Theme.Info)));
        Add(Divider());
        Add(Article(game.StudioText(GameCommonTxt.Adverts), news.AdvertTrend, AdvertPicture(game)));
        Add(Divider());
        if (news.PopularProject is not { } popular) return;
        var (type, content) = (news.NameOfTech(popular.typeId), news.NameOfTech(popular.contentId));
        var trend = game.StudioText(GameCommonTxt.Trend).Replace("XXX", type).Replace("YYY", content);
        var box = new GameBoxPicture(new GameCover(type, popular.typeId, popular.contentId, StyleId: 0), BoxHeight);
        Add(Article(game.StudioText(GameCommonTxt.Players), trend, box));
    }

    /// <summary>The cheapest advert of the kind that works now.</summary>
    static Picture AdvertPicture(GameStage game)
    {
        var adverts = game.GameData.AllGCAD;
        var advert = adverts.FirstOrDefault(row => game.DataManager.GameAdverts.IsFavoured(row.type)) ?? adverts[0];
        return new Picture($"studio/ad-{advert.id}", PictureSize, PictureSize) { Light = Light.Noon, Radius = 0 };
    }

    static Row Article(string title, string text, Element picture) => new Row(Gap.Edge)
    {
        new Column(Gap.Tight) { PrintedLabel(title, 30, bold: true), PrintedLabel(text, 26) }.Grow(),
        picture,
    }.AlignChildren(Alignment.Center);

    static class Txt
    {
        public const int Title = 765740;
        public const int Quiet = 765741;
    }

    static class GameCommonTxt
    {
        public const int Latest = 43057;
        public const int Adverts = 43058;
        public const int Players = 43301;
        public const int Trend = 43302;
    }
}
