using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>The news ticker below the date at home. It scrolls the paper's third article and opens the paper.</summary>
sealed class NewsController : Pressable
{
    const float StripWidth = 640;
    const float Top = 116;

    readonly GameStage game;
    readonly Marquee newsText = new(TextStyle.Note, SKColors.White) { ScrollSpeed = 80 };
    string shownText = "";

    public NewsController(GameStage game)
    {
        this.game = game;
        Name = "hud.news";
        FixedWidth = StripWidth;
        Dock = (Alignment.Center, Alignment.Start);
        Margin = new Padding(0, Top, 0, 0);
        Add(new Row(Gap.Inner)
        {
            new Icon("news", 28, Theme.Gold),
            new Label(game.Text(SharedTxt.Newspaper), TextStyle.Note.Strong, Theme.Gold) { CanShrink = false },
            newsText,
        }.WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight)).FixedHeight(48));
        Add(new StateSubscription(game, UpdateNews));
    }

    void UpdateNews()
    {
        var text = game.DataManager.Newspaper.TickerText;
        // The first papers are opened by a hand, which is enough.
        Visible = text != "" && !game.DataManager.Newspaper.IsLessonDue;
        if (text == shownText) return;
        shownText = text;
        newsText.Show(text, times: int.MaxValue);
    }
}
