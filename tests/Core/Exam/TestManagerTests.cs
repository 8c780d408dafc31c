namespace LanternStreet.Tests.Core.Exam;

public sealed class TestManagerTests : IDisposable
{
    readonly ExamFixture fixture = new();

    public void Dispose() => fixture.Dispose();

    [Theory]
    [InlineData(10)]
    [InlineData(15)]
    public void Every_exam_has_the_same_total_score_and_ends_with_its_last_question(int questions)
    {
        var exam = StartExam(CreateLife(questions));
        Assert.Equal(TestManager.MaxScore, Enumerable.Range(0, questions).Sum(exam.GetScore));
        for (var i = 1; i < questions; i++) Assert.True(exam.GoToNext());
        Assert.False(exam.GoToNext());
    }

    [Fact]
    public void A_loaded_exam_continues_after_a_right_answer_and_offers_to_retry_a_wrong_one()
    {
        var life = CreateLife(questions: 10);
        var exam = StartExam(life);
        for (var answered = 1; answered <= 10; answered++)
        {
            var isRight = answered % 2 == 0;
            exam.Timer(60);
            exam.RecordAnswer(isRight ? exam.GetScore(answered - 1) : 0);

            life = fixture.LoadLife();
            exam = StartExam(life);
            Assert.Equal((!isRight, (45 - answered) * 60), (exam.CanDoAgain, exam.allTime));
            Assert.Equal(isRight ? answered : answered - 1, life.PlayerData.testNum);
            Assert.Equal(answered < 10 ? BirthStation.Exam : BirthStation.Retake, life.PlayerData.station);
            if (!isRight) exam.GoToNext();
        }
        Assert.Equal(60 + 80 + 75 + 75 + 90, life.PlayerData.examScore);
    }

    [Fact]
    public void A_wrong_answer_can_be_taken_back_until_the_exam_is_over()
    {
        var life = CreateLife(questions: 10);
        var exam = StartExam(life);
        exam.RecordAnswer(0);
        exam.DoAgain();
        exam.RecordAnswer(50);
        exam.RecordAnswer(50);
        exam.DoAgain();
        Assert.Equal((50, 1), (life.PlayerData.examScore, life.PlayerData.examProgress.Count));

        exam.GoToNext();
        Assert.True(exam.Timer(45 * 60));
        exam.RecordAnswer(0);
        Assert.True(exam.Done());
        Assert.False(exam.Done());
        exam.DoAgain();
        Assert.Equal(2, life.PlayerData.examProgress.Count);
    }

    [Theory]
    [InlineData(0, Mode.平民, 50, 3000, ExamResult.Finished)]
    [InlineData(5, Mode.平民, 1, 3000, ExamResult.Finished)]
    [InlineData(200, Mode.富人, 40, 4000, ExamResult.Finished)]
    [InlineData(499, Mode.富人, 99, 7984, ExamResult.Finished)]
    [InlineData(500, Mode.平民, 100, 3000, ExamResult.Admitted)]
    [InlineData(600, Mode.平民, 120, 3600, ExamResult.Admitted)]
    [InlineData(750, Mode.平民, 150, 4500, ExamResult.Admitted)]
    public void The_rewards_of_a_result_are_granted_once(int score, Mode mode, int points, int money, ExamResult result)
    {
        var life = CreateLife(questions: 10);
        var player = life.PlayerData;
        player.examScore = score;
        player.mode = mode;
        player.station = BirthStation.Retake;
        var exam = new TestManager(life);

        if (score == TestManager.MaxScore) Assert.Equal(BirthStation.Champion, exam.End());
        for (var i = 0; i < 3; i++)
        {
            exam.End();
            Assert.Equal(BirthStation.Offer, exam.EndTest());
        }

        int[] certificates = result == ExamResult.Admitted
            ? [CertificateId.School, CertificateId.UniversityDegree]
            : [CertificateId.School];
        Assert.Equal((points, money, result), (player.point, player.startMoney, player.testResult));
        Assert.Equal(certificates, player.cers.Select(certificate => certificate.id));
        Assert.InRange(score - Assert.Single(player.universities).score, 0, 49);
        Assert.True(score < 600 || Assert.Single(player.professions).type == 2);
    }

    [Theory]
    [InlineData(Mode.平民, 0, 0)]       // below the family's minimum
    [InlineData(Mode.平民, 480, 180)]   // partly above it
    [InlineData(Mode.富人, 300, 800)]
    public void A_question_promises_the_money_that_its_right_answer_adds(Mode mode, int scoreBefore, int money)
    {
        var life = CreateLife(questions: 10);
        life.PlayerData.mode = mode;
        life.PlayerData.examScore = scoreBefore;
        var exam = StartExam(life);
        var moneyBefore = exam.StartMoney;
        Assert.Equal(money, exam.MoneyForRightAnswer);

        exam.RecordAnswer(exam.GetScore(0));

        Assert.Equal((money, money), (exam.StartMoney - moneyBefore, exam.MoneyForRightAnswer));
    }

    [Fact]
    public void The_clock_stands_still_while_a_question_has_its_answer()
    {
        var exam = StartExam(CreateLife(questions: 10));
        exam.RecordAnswer(50);
        Assert.False(exam.Timer(9999));
        exam.GoToNext();
        Assert.False(exam.Timer(45 * 60 - 1));
        Assert.True(exam.Timer(1));
        Assert.False(exam.Timer(1));
    }

    [Fact]
    public void Every_score_has_a_university()
    {
        var universities = ExamFixture.Tables.AllUniversities;
        Assert.All(Enumerable.Range(0, TestManager.MaxScore + 1),
            score => Assert.Contains(universities, row => row.score <= score && score <= row.score + 49));
    }

    [Fact]
    public void A_retake_resets_score_answers_and_timer()
    {
        var life = CreateLife(questions: 10);
        var player = life.PlayerData;
        var exam = StartExam(life);
        exam.RecordAnswer(50);
        player.station = BirthStation.Retake;

        Assert.Equal(BirthStation.Choice, exam.reStartExam());
        Assert.Equal((true, 0, 0), (player.reExam, player.examScore, player.examProgress.Count));
        Assert.Equal(45 * 60, StartExam(life).allTime);
    }

    [Fact]
    public void Skipping_leads_to_the_letter_even_if_the_player_has_a_university()
    {
        var life = fixture.CreateLife(BirthStation.Exam);
        var university = life.GameData.AllUniversities[^1];
        life.PlayerData.universities = [university];

        Assert.Equal(BirthStation.Offer, new TestManager(life).SkipExam());
        Assert.Equal([university], life.PlayerData.universities);
    }

    [Theory]
    [InlineData(Mode.平民, 0, 0, 50, 3000)]      // exam skipped
    [InlineData(Mode.平民, 300, 0, 60, 3000)]    // talent points not granted yet
    [InlineData(Mode.富人, 300, 0, 60, 4800)]
    [InlineData(Mode.富人, 200, 40, 40, 4000)]   // talent points granted at the end of the exam
    [InlineData(Mode.平民, 600, 120, 120, 3600)]
    public void The_parents_give_start_money_and_missing_points_once(Mode mode, int score, int before, int points, int money)
    {
        var life = fixture.CreateLife(BirthStation.Parents);
        var player = life.PlayerData;
        player.mode = mode;
        player.examScore = score;
        player.point = before;
        player.money = 0;

        new TestManager(life).dialogueEnd();
        new TestManager(life).dialogueEnd();

        Assert.Equal((points, money, money), (player.point, player.startMoney, player.money));
    }

    DataManager CreateLife(int questions)
    {
        var life = fixture.CreateLife(BirthStation.Exam);
        life.PlayerData.testArray = [.. life.GameData.AllItems.Take(questions)];
        life.PlayerData.testMode = ExamMode.Taken;
        return life;
    }

    static TestManager StartExam(DataManager life)
    {
        var exam = new TestManager(life);
        exam.ReadyExam();
        return exam;
    }
}
