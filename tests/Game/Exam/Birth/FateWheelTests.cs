namespace LanternStreet.Tests.Exam.Birth;

public class FateWheelTests
{
    const int Spin = 67501;
    const int RichCard = 67502;
    const int Continue = 14040;

    [Fact]
    public void A_birth_is_decided_once_wherever_the_player_leaves()
    {
        using var newborn = new Newborn(BirthStation.Wheel);
        newborn.Press(Spin);
        var birth = newborn.Life.mode;

        newborn.LeaveAndReturn();
        Assert.Equal(birth, newborn.Life.mode);
        Assert.Null(newborn.Find(Spin));

        newborn.Press(Continue);
        newborn.LeaveAndReturn();
        Assert.Equal((birth, BirthStation.Wheel), (newborn.Life.mode, newborn.Life.station));
    }

    [Fact]
    public void A_rich_card_turns_the_wheel_again_and_is_gone()
    {
        using var newborn = new Newborn(BirthStation.Wheel);
        newborn.Settings.Set("RichCards", 1);
        newborn.Press(Spin);
        Assert.Equal(Mode.平民, newborn.Life.mode);
        newborn.Stage.Advance(8);

        newborn.Press(RichCard);
        newborn.LeaveAndReturn();
        Assert.Equal((Mode.富人, 0), (newborn.Life.mode, newborn.Settings.GetInt("RichCards")));
        Assert.Null(newborn.Find(RichCard));
    }

    [Fact]
    public void One_life_in_twenty_is_born_rich()
    {
        using var newborn = new Newborn(BirthStation.Wheel);
        var rich = 0;
        for (var life = 0; life < 400; life++)
        {
            newborn.Life.fateTurned = false;
            newborn.Stage.LoadScene("Choose");
            newborn.Press(Spin);
            if (newborn.Life.mode == Mode.富人) rich++;
        }
        Assert.InRange(rich, 8, 36);
    }
}
