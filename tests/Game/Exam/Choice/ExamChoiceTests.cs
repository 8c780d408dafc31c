using LanternStreet.Game.Exam;
using LanternStreet.Game.Exam.Choice;
using LanternStreet.Tests.Exam.Birth;

namespace LanternStreet.Tests.Exam.Choice;

public sealed class ExamChoiceTests : IDisposable
{
    readonly RestartableGame session = new(BirthStation.Choice);

    public void Dispose() => session.Dispose();

    [Fact]
    public void A_click_on_the_place_of_the_narration_arrow_chooses_nothing()
    {
        session.Game.Advance(1);
        session.Game.Click(new SKPoint(1690, 1000));

        Assert.Equal(BirthStation.Choice, session.Player.station);
        Assert.Null(session.Game.Popups.Top);
    }

    [Fact]
    public void The_exam_is_skipped_only_after_confirmation()
    {
        var game = session.Game;
        game.PressLabel(game.Text(ChooseLogic.Txt.Skip));
        game.PressButton(ExamTxt.GoBack);
        Assert.Equal(BirthStation.Choice, session.Player.station);

        game.PressLabel(game.Text(ChooseLogic.Txt.Skip));
        game.PressButton(ChooseLogic.Txt.Skip, thenWait: 3);
        Assert.Equal(BirthStation.Offer, session.Player.station);
    }
}
