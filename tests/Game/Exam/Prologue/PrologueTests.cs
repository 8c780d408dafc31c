using LanternStreet.Game.Exam;
using LanternStreet.Tests.Exam.Birth;

namespace LanternStreet.Tests.Exam.Prologue;

public class PrologueTests
{
    [Theory]
    [InlineData(Mode.平民, 0, 0, 50, 3000)]      // skipped
    [InlineData(Mode.平民, 300, 0, 60, 3000)]    // the points were not granted yet
    [InlineData(Mode.富人, 300, 0, 60, 4800)]
    [InlineData(Mode.富人, 200, 40, 40, 4000)]   // they were, at the end of the exam
    [InlineData(Mode.平民, 600, 120, 120, 3600)]
    public void The_parents_pay_for_the_exam_and_settle_what_is_open(Mode birth, int score, int before, int points, int money)
    {
        using var newborn = new Newborn(BirthStation.Parents);
        var life = newborn.Life;
        life.mode = birth;
        life.examScore = score;
        life.point = before;
        life.money = 0;
        new TestManager(newborn.Stage.DataManager).dialogueEnd();
        new TestManager(newborn.Stage.DataManager).dialogueEnd();
        Assert.Equal((points, money, money), (life.point, life.startMoney, life.money));
    }

    [Fact]
    public void Nothing_is_paid_twice_wherever_the_player_leaves()
    {
        const int Skip = 14131;
        const int Continue = 14040;
        const int OffToTheStreet = 67521;
        using var newborn = new Newborn(BirthStation.Classroom);
        newborn.Life.universities = [newborn.Stage.GameData.AllUniversities[0]];
        newborn.Life.professions = [newborn.Stage.GameData.AllProfessions[0]];
        newborn.Life.money = 0;
        newborn.Stage.DataManager.MoveTo(BirthStation.Classroom);

        GoOn(BirthStation.Classroom, Touch);
        GoOn(BirthStation.Graduation, () => newborn.Press(Continue));
        GoOn(BirthStation.Parents, () => newborn.Press(Skip));
        Assert.Equal((3000, 50), (newborn.Life.money, newborn.Life.point));
        GoOn(BirthStation.StartMoney, Touch);
        GoOn(BirthStation.Seasons, () => newborn.Press(OffToTheStreet));
        newborn.LeaveAndReturn();
        Assert.Equal((BirthStation.Look, 3000, 50), (newborn.Life.station, newborn.Life.money, newborn.Life.point));

        void GoOn(BirthStation from, Action next)
        {
            newborn.LeaveAndReturn();
            newborn.LeaveAndReturn();
            Assert.Equal(from, newborn.Life.station);
            newborn.Stage.Advance(1);
            next();
        }

        // The first touch finishes the sentence, the second goes on.
        void Touch()
        {
            for (var touch = 0; touch < 2; touch++) newborn.Stage.Click(new SkiaSharp.SKPoint(960, 600));
        }
    }
}
