using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Exam.Questions;

/// <summary>Stands in for a game whose page is being built.</summary>
sealed class MissingPage : QuestionPage
{
    public MissingPage(GameStage game, IQuestionHost host, int index) : base(game, host, index)
    {
        Justify = Place.Middle;
        Add(new Label(Topic, TextStyle.Head).Centered());
        Add(new Button(game.Text(14040)) { Pressed = () => host.OtherGameNext(this, ScoreFor(true)) }.At(Place.Middle));
    }
}
