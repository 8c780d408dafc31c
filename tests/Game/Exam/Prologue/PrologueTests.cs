using LanternStreet.Tests.Exam.Birth;

namespace LanternStreet.Tests.Exam.Prologue;

public class PrologueTests
{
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
