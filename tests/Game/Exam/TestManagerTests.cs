using LanternStreet.Core.Save;
using LanternStreet.Game.Exam;

namespace LanternStreet.Tests.Exam;

public sealed class TestManagerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("exam").FullName;

    [Theory]
    [InlineData(10)]
    [InlineData(15)]
    public void Every_exam_is_worth_the_same_and_ends_with_its_last_question(int questions)
    {
        var exam = Sit(Life(questions));
        Assert.Equal(TestManager.FullMarks, Enumerable.Range(0, questions).Sum(exam.GetScore));
        for (var i = 1; i < questions; i++) Assert.True(exam.GoToNext());
        Assert.False(exam.GoToNext());
    }

    [Fact]
    public void Whoever_comes_back_goes_on_after_the_last_answer()
    {
        var life = Life(10);
        var exam = Sit(life);
        for (var answered = 1; answered <= 10; answered++)
        {
            exam.Timer(60);
            exam.Mark(answered % 2 == 0 ? exam.GetScore(answered - 1) : 0);

            life = Life(0);
            Assert.Equal(0, life.LoadByJson(SaveSlots.BirthSlot));
            exam = Sit(life);
            Assert.Equal((answered, (45 - answered) * 60), (life.PlayerData.testNum, exam.allTime));
            Assert.Equal(answered < 10 ? BirthStation.Exam : BirthStation.Retake, life.PlayerData.station);
        }
        Assert.Equal(60 + 80 + 75 + 75 + 90, life.PlayerData.examScore);
    }

    [Fact]
    public void A_wrong_answer_can_be_taken_back_until_the_bell_rings()
    {
        var life = Life(10);
        var exam = Sit(life);
        exam.Mark(0);
        exam.DoAgain();
        exam.Mark(50);
        exam.Mark(50);
        exam.DoAgain();
        Assert.Equal((50, 1), (life.PlayerData.examScore, life.PlayerData.examProgress.Count));

        exam.GoToNext();
        exam.Mark(0);
        Assert.True(exam.Timer(45 * 60));
        Assert.True(exam.Done());
        Assert.False(exam.Done());
        exam.DoAgain();
        Assert.Equal(2, life.PlayerData.examProgress.Count);
    }

    [Theory]
    [InlineData(0, Mode.平民, 50, 3000, 2)]
    [InlineData(5, Mode.平民, 1, 3000, 2)]
    [InlineData(200, Mode.富人, 40, 4000, 2)]
    [InlineData(499, Mode.富人, 99, 7984, 2)]
    [InlineData(500, Mode.平民, 100, 3000, 3)]
    [InlineData(600, Mode.平民, 120, 3600, 3)]
    [InlineData(750, Mode.平民, 150, 4500, 3)]
    public void A_result_is_given_once(int score, Mode mode, int points, int money, int result)
    {
        var life = Life(10);
        var player = life.PlayerData;
        player.examScore = score;
        player.mode = mode;
        player.station = BirthStation.Retake;
        var exam = new TestManager(life);

        if (score == TestManager.FullMarks) Assert.Equal(BirthStation.Champion, exam.End());
        for (var i = 0; i < 3; i++)
        {
            exam.End();
            Assert.Equal(BirthStation.Offer, exam.EndTest());
        }
        Assert.Equal((points, money, result), (player.point, player.startMoney, player.testResult));
        Assert.Equal(result == 3 ? [13, 14] : [13], player.cers.Select(cer => cer.id));
        Assert.InRange(score - Assert.Single(player.universities).score, 0, 49);
        Assert.True(score < 600 || Assert.Single(player.professions).type == 2);
    }

    [Fact]
    public void There_is_a_university_for_everybody() => Assert.All(Enumerable.Range(0, TestManager.FullMarks + 1),
        score => Assert.Contains(TestGame.Tables.AllUniversities, row => row.score <= score && score <= row.score + 49));

    [Fact]
    public void Another_exam_starts_from_nothing()
    {
        var life = Life(10);
        var exam = Sit(life);
        exam.Mark(50);
        life.PlayerData.station = BirthStation.Retake;

        Assert.Equal(BirthStation.Choice, exam.reStartExam());
        var player = life.PlayerData;
        Assert.Equal((true, 0, 0), (player.reExam, player.examScore, player.examProgress.Count));
        Assert.Equal(45 * 60, Sit(life).allTime);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    DataManager Life(int questions)
    {
        var slots = new SaveSlots(folder, new MemorySettings());
        var life = DataManager.NewLife(TestGame.Tables, new SilentShell(), new StoppedClock(), new Random(1), slots);
        life.PlayerData.testArray = [.. TestGame.Tables.AllItems.Take(questions)];
        life.PlayerData.testMode = 1;
        life.PlayerData.station = BirthStation.Exam;
        return life;
    }

    static TestManager Sit(DataManager life)
    {
        var exam = new TestManager(life);
        exam.ReadyExam();
        return exam;
    }
}
