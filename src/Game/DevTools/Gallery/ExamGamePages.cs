using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.MiniGames.Arcade.Bird;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.DevTools;

/// <summary>The exam's mini-games, outside an exam. A game that ends starts again.</summary>
sealed class ExamGamePages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("memory", Question(QuestionType.Memory, (game, host, index) => new FlopGameExam(game, host, index))),
        new("jigsaw", Question(QuestionType.Jigsaw, (game, host, index) => new PuzzleGameExam(game, host, index))),
        new("sums", Question(QuestionType.QuickSums, (game, host, index) => new OneSecondGameExam(game, host, index))),
        new("sums-alone", game => new OneSecondGame(game, target: 8) { ShowsRulesAtFirstPlay = false }),
        new("sums-paused", PausedSums),
        new("sparrow", Question(QuestionType.Bird, (game, host, index) => new BirdGame(game, host, index))),
        new("sparrow-cafe", game => new FBirdGame(game) { ShowsRulesAtFirstPlay = false }),
        new("sparrow-crash", SparrowCrash),
        new("sparrow-cafe-rules", SparrowRules),
    ];

    static Node PausedSums(GameStage game)
    {
        var sums = new OneSecondGame(game, target: 8) { ShowsRulesAtFirstPlay = false };
        sums.After(0, sums.AskToLeave);
        return sums;
    }

    static Node SparrowRules(GameStage game)
    {
        var sparrowGame = new FBirdGame(game) { ShowsRulesAtFirstPlay = false };
        sparrowGame.After(0, sparrowGame.ShowRules);
        return sparrowGame;
    }

    static FBirdGame SparrowCrash(GameStage game)
    {
        var sparrowGame = new FBirdGame(game) { ShowsRulesAtFirstPlay = false };
        sparrowGame.After(0, sparrowGame.GameOverLogic);
        return sparrowGame;
    }

    static Func<GameStage, Node> Question(int itemType, Func<GameStage, IQuestionHost, int, QuestionPage> create) => game =>
    {
        game.PlayerData.testArray = [game.GameData.AllItems.First(item => item.itemType == itemType)];
        game.PlayerData.testNum = 0;
        var room = new RoomView("exam", game, Light.Noon, Season.Spring);
        room.Add(new RepeatingHost(host => create(game, host, 0)));
        return room;
    };

    /// <summary>Shows the same question again after every answer, and keeps no score.</summary>
    sealed class RepeatingHost : Column, IQuestionHost
    {
        readonly Func<IQuestionHost, QuestionPage> create;

        public RepeatingHost(Func<IQuestionHost, QuestionPage> create)
        {
            this.create = create;
            this.WithSurface(Surfaces.Sheet, Gap.Edge);
            Add(create(this));
        }

        public int GetScore(int index) => 60;
        public void NextButton(QuestionPage page, string anwser, int score) => Done();
        public void RecordWin() { }
        public void OtherGameNext(QuestionPage page, int score) => Done();

        public void Done()
        {
            Clear();
            Add(create(this));
        }
    }
}
