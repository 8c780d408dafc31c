using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.MiniGames.Arcade.Bird;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.DevTools;

/// <summary>The games of the exam, each on a desk of its own. Whoever has done with one finds it there again.</summary>
sealed class ExamGamePages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("memory", Of(6, (stage, host, index) => new FlopGameExam(stage, host, index))),
        new("jigsaw", Of(5, (stage, host, index) => new PuzzleGameExam(stage, host, index))),
        new("sums", Of(7, (stage, host, index) => new OneSecondGameExam(stage, host, index))),
        new("sums-alone", SampleScenes.Room("cafe"), stage => new OneSecondGame(stage, target: 8)),
        new("sparrow", Of(8, (stage, host, index) => new BirdGame(stage, host, index))),
        new("sparrow-cafe", SampleScenes.Room("netcafe"), stage => new FBirdGame(stage)),
    ];

    /// <param name="itemType">The kind of question in the table.</param>
    /// <param name="make">Makes its page.</param>
    static Func<GameStage, Node> Of(int itemType, Func<GameStage, IQuestionHost, int, QuestionPage> make) => stage =>
    {
        stage.PlayerData.testArray = [stage.GameData.AllItems.First(item => item.itemType == itemType)];
        stage.PlayerData.testNum = 0;
        var room = new RoomView("exam", stage.GameData, Light.Noon, Season.Spring);
        room.Add(new Desk(host => make(stage, host, 0)));
        return room;
    };

    /// <summary>Gives the same question again and again, and no marks that count.</summary>
    sealed class Desk : Column, IQuestionHost
    {
        readonly Func<IQuestionHost, QuestionPage> make;

        public bool CanHandIn => true;

        public Desk(Func<IQuestionHost, QuestionPage> make)
        {
            this.make = make;
            this.On(Surfaces.Sheet, Gap.Edge);
            Add(make(this));
        }

        public int GetScore(int index) => 60;
        public void NextButton(QuestionPage page, string anwser, int score) => Done();
        public void OtherGameNext(QuestionPage page, int score) => Done();

        public void Done()
        {
            Clear();
            Add(make(this));
        }
    }
}
