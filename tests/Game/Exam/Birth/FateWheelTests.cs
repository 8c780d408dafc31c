using LanternStreet.Game.Exam.Birth;

namespace LanternStreet.Tests.Exam.Birth;

public sealed class FateWheelTests : IDisposable
{
    readonly RestartableGame session = new(BirthStation.Wheel);

    public void Dispose() => session.Dispose();

    [Fact]
    public void The_family_stays_the_same_after_a_restart()
    {
        Spin();
        var mode = session.Player.mode;

        session.Restart();
        Assert.Equal(mode, session.Player.mode);
        Assert.Null(session.FindButton(SharedTxt.Spin));

        session.Game.PressButton(SharedTxt.Continue, thenWait: 0);
        session.Restart();
        Assert.Equal((mode, BirthStation.Wheel), (session.Player.mode, session.Player.station));
    }

    [Fact]
    public void A_rich_card_spins_the_wheel_again_and_is_used_up()
    {
        session.Settings.Set(RichCardWheel.RichCardsKey, 1);
        Spin();
        Assert.Equal(Mode.平民, session.Player.mode);
        session.Game.Advance(8);

        session.Game.Press(session.FindButton(StartButton.Txt.RichCard)!, thenWait: 0);
        session.Restart();
        Assert.Equal((Mode.富人, 0), (session.Player.mode, session.Settings.GetInt(RichCardWheel.RichCardsKey)));
        Assert.Null(session.FindButton(StartButton.Txt.RichCard));
    }

    [Fact]
    public void About_one_spin_in_twenty_gives_the_rich_family()
    {
        var richCount = 0;
        for (var spin = 0; spin < 400; spin++)
        {
            session.Player.fateTurned = false;
            session.Game.LoadScene(SceneName.Choose);
            Spin();
            if (session.Player.mode == Mode.富人) richCount++;
        }
        Assert.InRange(richCount, 8, 36);
    }

    void Spin() => session.Game.PressButton(SharedTxt.Spin, thenWait: 0);
}
