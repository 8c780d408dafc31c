using LanternStreet.Engine.Audit;
using LanternStreet.Game.Exam;
using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Exam.Hall;
using LanternStreet.Game.Exam.Questions;
using LanternStreet.Game.Exam.Result;
using LanternStreet.Game.Shell.Games;

namespace LanternStreet.Tests.Exam.Hall;

public class ExamHallTests
{
    static readonly Key[] optionKeys = [Key.One, Key.Two, Key.Three, Key.Four];

    static IEnumerable<Item> ThreeChoiceQuestions =>
        TestGame.Tables.AllItems.Where(item => item.itemType == QuestionType.Choice).Take(3);

    [Fact]
    public void An_exam_can_be_answered_with_the_keyboard_and_leads_to_the_admission_letter()
    {
        var game = StartExam(ThreeChoiceQuestions);
        var player = game.PlayerData;
        foreach (var question in player.testArray)
        {
            game.PressKey(KeyOfOption(question, isRight: true));
            game.PressKey(Key.Enter); // goes to the next question
        }
        Assert.Equal([AnswerMark.Right, AnswerMark.Right, AnswerMark.Right], player.examProgress);
        Assert.Equal(50 + 60 + 70, player.examScore);
        Assert.Equal(BirthStation.Retake, player.station);

        game.Advance(2);
        game.PressButton(SelectRepeatPanel.Txt.Accept, thenWait: 2);
        Assert.Equal((BirthStation.Offer, 36), (player.station, player.point));
        game.PressButton(AdmissionLetterScene.Txt.Register, thenWait: 0);
        Assert.Equal(BirthStation.Naming, player.station);
    }

    [Fact]
    public void After_a_right_answer_the_next_question_comes_by_itself_and_after_a_wrong_one_with_a_click_anywhere()
    {
        var game = StartExam(ThreeChoiceQuestions);
        PressOption(game, isRight: true, thenWait: 3);
        Assert.Equal(1, ShownQuestion(game));

        PressOption(game, isRight: false, thenWait: 20);
        Assert.Equal(1, ShownQuestion(game));
        game.Click(game.Screen.All<TopicView>().Single());
        game.Advance(.1);
        Assert.Equal(2, ShownQuestion(game));
        Assert.Equal([AnswerMark.Right, AnswerMark.Wrong], game.PlayerData.examProgress);
    }

    [Fact]
    public void After_a_wrong_answer_Enter_goes_on_only_when_Tab_has_led_to_the_button()
    {
        var game = StartExam(ThreeChoiceQuestions);
        game.PressKey(KeyOfOption(game.PlayerData.testArray[0], isRight: false));
        game.PressKey(Key.Enter);
        Assert.Equal(0, ShownQuestion(game));

        game.PressKey(Key.Tab);
        game.PressKey(Key.Enter);
        Assert.Equal(1, ShownQuestion(game));
    }

    [Fact]
    public void After_failed_sums_Tab_leads_to_another_try()
    {
        var game = StartExam([TestGame.Tables.AllItems.First(item => item.itemType == QuestionType.QuickSums)]);
        foreach (var key in new[] { Key.Tab, Key.Enter }) game.PressKey(key);
        game.WaitUntil(() => game.Popups.Top is ConfirmDialog, timeout: 60);
        foreach (var key in new[] { Key.Enter, Key.Tab }) game.PressKey(key);
        Assert.Equal("clip", game.Focus?.Name);
    }

    [Fact]
    public void Tab_leads_to_the_first_answer_of_a_question_whatever_had_the_focus_before()
    {
        var game = StartExam(ThreeChoiceQuestions);
        game.MoveFocus(game.Screen.All<AnswerCard>().Last());
        game.PressKey(KeyOfOption(game.PlayerData.testArray[0], isRight: true), thenWait: 3);
        game.PressKey(Key.Tab);
        Assert.Equal((1, "A"), (ShownQuestion(game), (game.Focus as AnswerCard)?.Letter));
    }

    [Fact]
    public void An_answer_can_be_typed_at_once_and_after_a_click_elsewhere()
    {
        var game = StartExam([TestGame.Tables.AllItems.First(item => item.itemType == QuestionType.FillIn)]);
        Assert.IsType<TextField>(game.Focus);

        game.Press(game.Screen.All<TopicView>().Single());
        Assert.IsType<TextField>(game.Focus);

        game.Click(game.Screen.All<PersonView>().First());
        Assert.IsType<TextField>(game.Focus);

        game.PressLabel("耳");
        Assert.IsType<TextField>(game.Focus);

        game.Press("test.scratch-pad");
        game.PressKey(Key.Escape);
        Assert.IsType<TextField>(game.Focus);
    }

    [Theory]
    [InlineData(QuestionType.Memory, Key.Tab, Key.Enter, Key.Right, Key.Right)]
    [InlineData(QuestionType.Jigsaw, Key.Right)]
    public void The_keys_lead_to_the_board_of_a_game_and_stay_there(int questionType, params Key[] keys)
    {
        var game = StartExam([TestGame.Tables.AllItems.First(item => item.itemType == questionType)]);

        foreach (var key in keys) game.PressKey(key);

        Assert.True(game.Focus is not Button && game.Focus?.IsInSubtreeOf(game.Screen.All<QuestionPage>().Single()) == true);
    }

    [Fact]
    public void A_click_that_comes_too_late_to_call_the_next_question_does_not_answer_it()
    {
        var game = StartExam(ThreeChoiceQuestions);
        PressOption(game, isRight: true, thenWait: 0);
        var pointer = game.Pointer;
        game.WaitUntil(() => ShownQuestion(game) == 1);
        game.Advance(.4);
        game.PointerPressed(pointer);
        game.PointerReleased(pointer);
        Assert.Equal([AnswerMark.Right], game.PlayerData.examProgress);
    }

    [Fact]
    public void A_question_is_covered_while_its_clock_stands_still_and_stays_readable_above_the_scratch_pad()
    {
        var game = StartExam(ThreeChoiceQuestions);
        Assert.False(IsCovered());
        game.Press("test.scratch-pad");
        game.Advance(.5);
        Assert.False(IsCovered());
        game.PressKey(Key.Escape);
        game.PressButton(ExamHallScene.Txt.HandInEarly, thenWait: .5);
        Assert.True(IsCovered());
        game.PressButton(ExamHallScene.Txt.ContinueExam, thenWait: .5);
        Assert.False(IsCovered());

        bool IsCovered() => game.Screen.All<PauseCover>().Single().Visible;
    }

    [Fact]
    public void The_next_question_waits_while_a_dialog_is_open()
    {
        var game = StartExam(ThreeChoiceQuestions);
        PressOption(game, isRight: true, thenWait: .5);
        game.PressButton(ExamHallScene.Txt.HandInEarly, thenWait: 5);
        Assert.Equal(0, ShownQuestion(game));
        game.PressButton(ExamHallScene.Txt.ContinueExam, thenWait: 3);
        Assert.Equal(1, ShownQuestion(game));
    }

    [Theory]
    [InlineData("0", "4", "9", "1000", "ABCD")]
    [InlineData("4", "0", "0", "0", "AB")]
    public void An_option_that_reads_zero_is_hidden_only_as_C_or_D(string a, string b, string c, string d, string letters)
    {
        var question = new Item
        {
            itemType = QuestionType.Choice,
            itemOptionA = a,
            itemOptionB = b,
            itemOptionC = c,
            itemOptionD = d,
            itemAnswer = "0",
        };
        var game = StartExam([question]);
        Assert.Equal(letters, string.Concat(game.Screen.All<AnswerCard>().Select(card => card.Letter)));

        game.PressLabel("0");
        Assert.Equal([AnswerMark.Right], game.PlayerData.examProgress);
    }

    [Theory]
    [InlineData("12", "12", 50)]
    [InlineData("12", "13", 0)]
    [InlineData("Ab", "ab", 50)]
    [InlineData("AB", "ab", 0)]
    [InlineData("Ab", "ab ", 0)]
    public void A_blank_is_filled_by_typing_or_by_pressing_characters(string answer, string input, int score)
    {
        var offered = char.IsDigit(answer[0]) ? "" : "abAB ";
        foreach (var isTyped in new[] { true, false })
        {
            var question = new Item
            {
                itemType = QuestionType.FillIn,
                itemTopic = "?",
                itemAnswer = answer,
                itemAllOption = offered,
            };
            var game = StartExam([question]);
            foreach (var character in input)
            {
                if (isTyped) ((ITextTarget)game.Focus!).Type(character.ToString());
                else game.PressLabel(character.ToString(), thenWait: 0);
            }
            game.PressButton(ExamTxt.SubmitAnswer, thenWait: 0);
            Assert.Equal(score, game.PlayerData.examScore);
        }
    }

    [Fact]
    public void Enter_alone_goes_on_after_a_won_game_and_answers_nothing()
    {
        var game = StartExam(ThreeChoiceQuestions);
        game.PressKey(Key.Enter, thenWait: 0);
        var page = new PassedGamePage(game, game.Screen.All<IQuestionHost>().Single());
        game.Screen.Add(page);
        page.Win();
        game.Advance(1);
        for (var press = 0; press < 3; press++) game.PressKey(Key.Enter, thenWait: .3);
        Assert.Equal([AnswerMark.Right], game.PlayerData.examProgress);
    }

    [Fact]
    public void Handing_in_early_asks_for_confirmation_and_keeps_the_score()
    {
        var game = StartExam(ThreeChoiceQuestions);
        var host = game.Screen.All<IQuestionHost>().Single();
        var page = new PassedGamePage(game, host);
        game.Screen.Add(page);
        page.Win();
        game.Advance(.5);
        game.PressButton(SharedTxt.Continue);
        game.PressButton(ExamHallScene.Txt.HandInEarly);
        Assert.Contains(string.Format(game.Text(ExamHallScene.Txt.HandInLoss), 2, 60 + 70, 50), game.Front().Texts());
        game.PressButton(ExamHallScene.Txt.ContinueExam, thenWait: 0);
        Assert.Equal(BirthStation.Exam, game.PlayerData.station);

        game.PressButton(ExamHallScene.Txt.HandInEarly);
        game.PressButton(ExamHallScene.Txt.StopHere, thenWait: 0);
        Assert.Equal((BirthStation.Retake, 50), (game.PlayerData.station, game.PlayerData.examScore));
    }

    [Fact]
    public void A_wrong_answer_can_be_retried_after_a_change_of_language_and_without_losing_time()
    {
        var game = StartExam(ThreeChoiceQuestions, seconds: 3);
        var question = game.PlayerData.testArray[0];
        game.PressKey(KeyOfOption(question, isRight: false), thenWait: .5);
        game.SetLanguage(Language.English);
        game.Advance(1);
        game.PressClipButton();
        game.WaitUntil(() => game.Popups.Top == null, timeout: 30);

        game.PressKey(KeyOfOption(question, isRight: true), thenWait: .5);
        Assert.Equal([AnswerMark.Right], game.PlayerData.examProgress);
    }

    [Fact]
    public void A_solved_game_keeps_its_marks_when_the_scene_is_created_again_beneath_the_result()
    {
        var jigsaw = TestGame.Tables.AllItems.First(item => item.itemType == QuestionType.Jigsaw);
        var game = StartExam([jigsaw, .. ThreeChoiceQuestions], seconds: 8);
        game.SolveJigsaw();
        game.Advance(2);
        Assert.IsType<ConfirmDialog>(game.Popups.Top);
        game.SetLanguage(Language.English);
        game.Advance(1);
        Assert.Equal((50, 1), (game.PlayerData.examScore, game.Screen.All<QuestionPage>().Single().Index));
    }

    [Fact]
    public void Changing_the_language_and_leaving_keep_the_answers_and_the_time()
    {
        var game = StartExam(ThreeChoiceQuestions);
        game.PressKey(KeyOfOption(game.PlayerData.testArray[0], isRight: true), thenWait: 0);
        game.SetLanguage(Language.English);
        game.Advance(10);
        game.SetLanguage(Language.Simplified);
        game.Advance(10);
        game.PressButton(StationToolbar.Txt.Exit, thenWait: 0);
        game.Advance(6);
        game.LoadScene(SceneName.Exam);
        var page = game.Screen.All<QuestionPage>().Single();
        Assert.Equal((1, 1), (page.Index, game.PlayerData.examProgress.Count));
        Assert.InRange(game.PlayerData.examTimeLeft, 2678, 2680);
    }

    [Theory]
    [InlineData(Language.Simplified)]
    [InlineData(Language.Traditional)]
    [InlineData(Language.English)]
    public void Every_question_passes_the_audit_in_the_hall(Language language)
    {
        var game = StartExam([], language: language);
        var questions = TestGame.Tables.AllItems
            .Where(row => row.itemRangeType != "" && row.itemType <= QuestionType.FillIn);
        foreach (var question in questions)
        {
            game.PlayerData.testArray = [question];
            game.PlayerData.station = BirthStation.Exam;
            game.LoadScene(SceneName.Exam);
            game.Advance(.1);
            Assert.All(StageAudit.FindProblems(game), problem => Assert.Fail($"question {question.itemId}: {problem}"));
        }
    }

    static int ShownQuestion(GameStage game) => game.Screen.All<QuestionPage>().Single().Index;

    static void PressOption(GameStage game, bool isRight, double thenWait)
    {
        var question = game.PlayerData.testArray[ShownQuestion(game)];
        var cards = game.Screen.All<AnswerCard>().ToList();
        game.Press(cards.Where((_, index) => question.Option(index) == question.itemAnswer == isRight).First(), thenWait);
    }

    static Key KeyOfOption(Item question, bool isRight) =>
        optionKeys.Where((_, index) => (question.Option(index) == question.itemAnswer) == isRight).First();

    static GameStage StartExam(IEnumerable<Item> questions, double seconds = 0, Language language = Language.Simplified)
    {
        var game = TestGame.Create();
        game.SetLanguage(language);
        var player = game.PlayerData;
        player.testArray = [.. questions];
        player.testMode = ExamMode.Taken;
        player.station = BirthStation.Exam;
        player.examTimeLeft = seconds;
        game.LoadScene(SceneName.Exam);
        game.Advance(.5);
        return game;
    }

    /// <summary>A first question that the test can end as a won game.</summary>
    sealed class PassedGamePage(GameStage game, IQuestionHost host) : QuestionPage(game, host, 0)
    {
        public void Win() => ShowResult(passed: true, "");
    }
}
