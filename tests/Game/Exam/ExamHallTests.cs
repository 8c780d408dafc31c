using LanternStreet.Engine.Audit;
using LanternStreet.Game.Exam.Questions;

namespace LanternStreet.Tests.Exam;

public class ExamHallTests
{
    static readonly Key[] figures = [Key.One, Key.Two, Key.Three, Key.Four];

    [Fact]
    public void An_exam_is_sat_from_the_first_question_to_the_letter_with_the_keyboard()
    {
        var game = Sit(TestGame.Tables.AllItems.Where(row => row.itemType == 1).Take(3));
        var life = game.PlayerData;
        foreach (var question in life.testArray)
        {
            game.KeyPressed(new KeyPress(figures.Index().First(key => question.Option(key.Index) == question.itemAnswer).Item));
            game.PressKey(Key.Enter); // hands the answer over
            game.PressKey(Key.Enter); // turns the page
        }
        Assert.Equal([AnswerMark.Right, AnswerMark.Right, AnswerMark.Right], life.examProgress);
        Assert.Equal(50 + 60 + 70, life.examScore);
        Assert.Equal(BirthStation.Retake, life.station);

        game.Advance(2);
        game.PressButton(11053, thenWait: 2);
        Assert.Equal((BirthStation.Offer, 36), (life.station, life.point));
        game.PressButton(67660, thenWait: 0);
        Assert.Equal(BirthStation.Naming, life.station);
    }

    [Theory]
    [InlineData("12", "12", 50)]
    [InlineData("12", "13", 0)]
    [InlineData("Ab", "ab", 50)]
    [InlineData("AB", "ab", 0)]
    [InlineData("Ab", "ab ", 0)]
    public void A_gap_is_filled_by_typing_or_by_pressing_signs(string answer, string written, int score)
    {
        var tray = char.IsDigit(answer[0]) ? "" : "abAB ";
        foreach (var typed in new[] { true, false })
        {
            var game = Sit([new Item { itemType = 2, itemTopic = "?", itemAnswer = answer, itemAllOption = tray }]);
            foreach (var sign in written)
            {
                if (typed) ((ITextTarget)game.Focus!).Type(sign.ToString());
                else game.PressLabel(sign.ToString(), thenWait: 0);
            }
            game.PressButton(67650, thenWait: 0);
            Assert.Equal(score, game.PlayerData.examScore);
        }
    }

    [Fact]
    public void Whoever_hands_in_early_is_asked_and_keeps_what_was_won()
    {
        var game = Sit(TestGame.Tables.AllItems.Where(row => row.itemType == 1).Take(3));
        var host = game.Screen.Subtree().OfType<IQuestionHost>().Single();
        var page = new Won(game, host);
        game.Screen.Add(page);
        page.Win();
        game.Advance(.5);
        game.PressButton(11055);
        game.PressButton(11355, thenWait: 0);
        Assert.Equal(BirthStation.Exam, game.PlayerData.station);

        game.PressButton(11055);
        game.PressButton(14219, thenWait: 0);
        Assert.Equal((BirthStation.Retake, 50), (game.PlayerData.station, game.PlayerData.examScore));
    }

    sealed class Won(GameStage game, IQuestionHost host) : QuestionPage(game, host, 0)
    {
        public void Win() => ShowResult(passed: true, "");
    }

    [Fact]
    public void When_the_bell_rings_during_a_clip_the_answer_stands()
    {
        var game = Sit(TestGame.Tables.AllItems.Where(row => row.itemType == 1).Take(3), seconds: 3);
        var question = game.PlayerData.testArray[0];
        game.PressKey(figures.Index().First(key => question.Option(key.Index) != question.itemAnswer).Item, thenWait: .5);
        game.PressKey(Key.Enter, thenWait: .5);
        game.PressButton(14090, thenWait: 60);
        Assert.Equal([AnswerMark.Wrong], game.PlayerData.examProgress);
        Assert.Equal(BirthStation.Retake, game.PlayerData.station);
    }

    [Fact]
    public void Another_language_and_a_walk_outside_change_nothing_but_the_words()
    {
        var game = Sit(TestGame.Tables.AllItems.Where(row => row.itemType == 1).Take(3));
        game.PressKey(Key.A);
        game.PressKey(Key.Enter);
        game.Speak(Language.English);
        game.Advance(10);
        game.Click(game.Screen.Subtree().OfType<RoundButton>().Single(button => button.TooltipText == game.Text(67652)));
        game.Advance(6);
        game.LoadScene("Exam");
        var page = game.Screen.Subtree().OfType<QuestionPage>().Single();
        Assert.Equal((1, 1), (page.Index, game.PlayerData.examProgress.Count));
        Assert.InRange(game.PlayerData.examTimeLeft, 2600, 2695);
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Every_question_fits_on_its_sheet(Language language)
    {
        var game = Sit([], language: language);
        foreach (var question in TestGame.Tables.AllItems.Where(row => row.itemRangeType != "" && row.itemType <= 2))
        {
            game.PlayerData.testArray = [question];
            game.PlayerData.station = BirthStation.Exam;
            game.LoadScene("Exam");
            game.Advance(.1);
            Assert.All(StageAudit.FindProblems(game), fault => Assert.Fail($"question {question.itemId}: {fault}"));
        }
    }

    static GameStage Sit(IEnumerable<Item> questions, double seconds = 0, Language language = Language.Simplified)
    {
        var game = TestGame.Create();
        game.Speak(language);
        var life = game.PlayerData;
        life.testArray = [.. questions];
        life.testMode = ExamMode.Taken;
        life.station = BirthStation.Exam;
        life.examTimeLeft = seconds;
        game.LoadScene("Exam");
        game.Advance(.5);
        return game;
    }
}
