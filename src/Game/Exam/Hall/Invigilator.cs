namespace LanternStreet.Game.Exam.Hall;

/// <summary>Professor Reed Wen, who has lost one pair of glasses on his head and must not help. He tries not to.</summary>
sealed class Invigilator : Node
{
    const string Who = "31";
    const float Size = 1.25f;
    const float Feet = 232;
    const float TimeToRead = 6;

    readonly PersonView person;
    SpeechBubble? bubble;

    /// <param name="place">Where he stands: its lower edge is that of the player's desk.</param>
    public Invigilator(SKRect place)
    {
        // The desk hides the rest of him.
        Width = Stage.Width;
        Height = place.Bottom;
        ClipsChildren = true;
        person = AddChild(new PersonView(Wardrobe.Shared.GetPerson(Who), Size).StandAt(place.MidX, place.Bottom + Feet));
        person.Figure.Turn = -.4f;
    }

    /// <summary>He is on your side, and it shows.</summary>
    public void React(bool right) => person.Play(right ? "cheer" : "think", 2);

    public void Play(string animation) => person.Play(animation);

    public void Say(string words, float seconds = TimeToRead)
    {
        bubble?.Remove();
        bubble = new SpeechBubble(words).ShowAbove(person, seconds: seconds);
    }
}
