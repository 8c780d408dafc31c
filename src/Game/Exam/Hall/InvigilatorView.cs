using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Hall;

/// <summary>The professor who supervises the exam and reacts to each answer.</summary>
sealed class InvigilatorView : Node
{
    const float PersonScale = 1.25f;
    const float FeetBelowDesk = 232;
    const float BubbleSeconds = 6;

    readonly PersonView person;
    SpeechBubble? bubble;

    /// <param name="bounds">Where he stands. The bottom of the bounds is the edge of the desk in front of him.</param>
    public InvigilatorView(SKRect bounds)
    {
        // Clips what the desk would hide.
        Width = Stage.Width;
        Height = bounds.Bottom;
        ClipsChildren = true;
        var professor = ContactAppearance.Of(ContactId.Professor);
        person = AddChild(new PersonView(professor, PersonScale).StandAt(bounds.MidX, bounds.Bottom + FeetBelowDesk));
        person.Figure.Turn = -.4f;
    }

    public void React(bool isRight) => person.Play(isRight ? "cheer" : "think", 2);

    public void Say(string text)
    {
        bubble?.Remove();
        bubble = new SpeechBubble(text).ShowAbove(person, seconds: BubbleSeconds);
    }
}
