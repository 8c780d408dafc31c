using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany;

/// <summary>The whiteboard: what is being made, and how far it is.</summary>
sealed class ProjectBoardView : Node
{
    const float Margin = 16;
    const float BarHeight = 14;

    /// <summary>A longer kind of game takes two lines, so that a long name has room beside it.</summary>
    const float MaxKindWidth = 180;

    static readonly SKColor[] StageColors = [Theme.BrightInfo, Theme.BrightGood, Theme.BrightMain];

    readonly GameStage game;
    string shownState = "";

    public ProjectBoardView(GameStage game, SKRect board)
    {
        this.game = game;
        Width = board.Width;
        Height = board.Height;
        BitmapCacheMargin = 0;
    }

    GameCompanyBase Company => game.PlayerData.gameCompanyBase;

    protected override void Update(float seconds)
    {
        var (name, bars) = Describe();
        var state = $"{name} {string.Join(' ', bars.Select(bar => bar.Progress))}";
        if (state == shownState) return;
        shownState = state;
        Clear();
        if (name == "") return;
        var column = new Column(Gap.Tight) { Padding = Margin };
        column.Add(new Row(Gap.Tight)
        {
            new Label(name, TextStyle.Head).ShrinkToFit().Grow(),
            game.DataManager.Studio.Work == StudioWork.Game
                ? new Label(KindOfGame(), TextStyle.Tiny) { MaxWidth = MaxKindWidth, TextAlign = Align.Right }
                : null,
        });
        for (var i = 0; i < bars.Length; i++)
        {
            column.Add(new Column
            {
                new Row(Gap.Tight)
                {
                    new Label(game.StudioText(bars[i].TextId), TextStyle.Tiny.Strong).ShrinkToFit().Grow(),
                    PercentOf(bars[i].Progress),
                },
                new Meter((float)bars[i].Progress / StudioRules.Complete, StageColors[i], BarHeight),
            });
        }
        Add(column.Dock(Alignment.Stretch, Alignment.Start));
    }

    /// <summary>The type and the content of the game that is being made.</summary>
    string KindOfGame()
    {
        var project = game.GameData.AllGameProjects.Find(Company.myGameProject.id);
        var news = game.DataManager.IndustryNews;
        return $"{news.NameOfTech(project?.typeId ?? 0)} + {news.NameOfTech(project?.contentId ?? 0)}";
    }

    /// <summary>How far a stage under way is, because the bar looks full before it is. Null for others.</summary>
    static Label? PercentOf(double progress) =>
        progress is > 0 and < StudioRules.Complete ? new Label($"{Math.Floor(progress)}%", TextStyle.Tiny.Strong) : null;

    (string Name, (int TextId, double Progress)[] Bars) Describe() => game.DataManager.Studio.Work switch
    {
        StudioWork.Game => (Company.myGameProject.name,
        [
            (GameCommonTxt.Stage1, Company.myGameProject.stepValue[0]),
            (GameCommonTxt.Stage2, Company.myGameProject.stepValue[1]),
            (GameCommonTxt.Stage3, Company.myGameProject.stepValue[2]),
        ]),
        StudioWork.Engine => (Company.myEngineProject.name, [(GameCommonTxt.Engine, Company.myEngineProject.degree)]),
        StudioWork.Research => (Company.gcInDev.name, [(GameCommonTxt.Research, Company.gcInDev.degree)]),
        _ => (game.DataManager.Studio.Visit.LearntTech, [(GameCommonTxt.Learnt, StudioRules.Complete)]),
    };

    static class GameCommonTxt
    {
        public const int Stage1 = 43102;
        public const int Stage2 = 43103;
        public const int Stage3 = 43104;
        public const int Learnt = 43056;
        public const int Engine = 43259;
        public const int Research = 43262;
    }
}
