using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>Professor Reed Wen, who has lost one pair of glasses on his head and must not help. He tries not to.</summary>
sealed class Invigilator : Node
{
    const string Who = "31";
    const float Size = 1.3f, MiddleX = 1650, Ground = 1010, BubbleAbove = -250, TimeToRead = 6;

    readonly PersonView person;
    Bubble? bubble;

    public Invigilator(GameStage game)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        person = Put(new PersonView(Wardrobe.Shared.Who(Who), Size).On(MiddleX, Ground));
        person.Figure.Turn = -.4f;
    }

    public void React(bool right) => person.Play(right ? "cheer" : "think", 2);

    public void Say(string words)
    {
        bubble?.Remove();
        bubble = new Bubble(words).Over(person, BubbleAbove, TimeToRead);
    }
}
