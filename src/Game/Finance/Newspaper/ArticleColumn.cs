using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shopping.Errand;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>A column of the newspaper: a title, a picture, the article, and below them what the player can do about it.</summary>
sealed class ArticleColumn : Column
{
    const float ColumnWidth = 528;
    const float PictureHeight = 160;
    const float PortraitSize = 64;

    readonly GameStage game;

    public ArticleColumn(GameStage game, News article, int titleId, bool isHeadline = false) : base(Gap.Tight)
    {
        this.game = game;
        FixedWidth = ColumnWidth;
        Add(Paper.PrintedLabel(game.Text(titleId), TextStyle.Head.Size, bold: true).Centered());
        var isAboutPlayer = article.newsType == NewsType.Arrival;
        Add(isAboutPlayer ? new ArrivalPhoto(game, ColumnWidth) : PictureOf(game, article));
        var style = isHeadline ? TextStyle.Title : TextStyle.Lead;
        Add(Paper.PrintedLabel(game.DataManager.Newspaper.TextOf(article), style.Size, bold: isHeadline));
        if (isAboutPlayer) Add(ArrivalPhoto.CreateReport(game));
        Add(new Space());
    }

    public static Picture PictureOf(GameStage game, News article) => Illustration(game, article.picture);

    public static Picture Illustration(GameStage game, string path) => new Picture(path, ColumnWidth, PictureHeight)
    {
        Light = Light.Noon,
        Season = Daylight.SeasonOf(game.PlayerData),
        Radius = 6,
    }.AlignSelf(Alignment.Center);

    public ArticleColumn WithByline(int contactId)
    {
        Add(new Row(Gap.Inner)
        {
            new Space(),
            Paper.PrintedLabel(game.DataManager.GetContactNameById(contactId), TextStyle.Body.Size),
            new Portrait(ContactAppearance.Of(contactId), PortraitSize),
        });
        return this;
    }

    public ArticleColumn WithNote(string? note)
    {
        if (note != null) Add(new Label(note, TextStyle.Note.Strong, Theme.Text));
        return this;
    }

    public ArticleColumn WithTerms(Element terms)
    {
        Add(terms);
        return this;
    }

    public ArticleColumn WithAction(IEnumerable<Chip> costs, Button button)
    {
        Add(new Flow(Gap.Tight).WithChildren(costs));

        // Room for the ring with which the lesson points at the button.
        var ringRoom = game.DataManager.Newspaper.IsLessonDue ? Gap.Tight : 0;
        Add(new Column { button }.Padding(new Padding(0, ringRoom, 0, 0)));
        return this;
    }
}
