using LanternStreet.Game.Exam.Prologue;
using LanternStreet.Tests.Exam.Birth;

namespace LanternStreet.Tests.Exam.Prologue;

public sealed class PrologueTests : IDisposable
{
    readonly RestartableGame session = new(BirthStation.Classroom);

    public void Dispose() => session.Dispose();

    [Fact]
    public void A_restart_at_any_station_pays_nothing_twice()
    {
        session.Player.universities = [session.Game.GameData.AllUniversities[0]];
        session.Player.professions = [session.Game.GameData.AllProfessions[0]];
        session.Player.money = 0;
        session.Game.DataManager.SaveAtStation(BirthStation.Classroom);

        RestartAt(BirthStation.Classroom);
        ClickThroughNarration();

        RestartAt(BirthStation.Graduation);
        session.Game.PressButton(SharedTxt.Continue, thenWait: 0);

        RestartAt(BirthStation.Parents);
        session.Game.PressButton(SharedTxt.Skip, thenWait: 0);
        Assert.Equal((3000, 50), (session.Player.money, session.Player.point));

        RestartAt(BirthStation.StartMoney);
        ClickThroughNarration();

        RestartAt(BirthStation.Seasons);
        session.Game.PressButton(FourSeasonsScene.Txt.ChooseLook, thenWait: 0);

        session.Restart();
        Assert.Equal((BirthStation.Look, 3000, 50), (session.Player.station, session.Player.money, session.Player.point));
    }

    /// <summary>Restarts twice, and checks that the life is still at this station.</summary>
    void RestartAt(BirthStation station)
    {
        session.Restart();
        session.Restart();
        Assert.Equal(station, session.Player.station);
        session.Game.Advance(1);
    }

    /// <summary>Clicks twice: the first click completes the sentence, the second goes on.</summary>
    void ClickThroughNarration()
    {
        for (var click = 0; click < 2; click++) session.Game.Click(new SKPoint(960, 600));
    }
}
