using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// A conversation between any number of people who are already in the scene. It can also show narration alone.
/// </summary>
public sealed class SceneTalk : FullScreenTalk
{
    readonly PersonView? player;
    readonly string playerName;
    readonly PersonView[] others;

    /// <param name="player">The player's figure, or null if it is not in the scene.</param>
    /// <param name="playerName">The name shown with the player's lines.</param>
    /// <param name="others">The other people who can speak.</param>
    public SceneTalk(PersonView? player = null, string playerName = "", params PersonView[] others)
    {
        this.player = player;
        this.playerName = playerName;
        this.others = others;
        Add(Box);
    }

    public override void ShowOtherLine(Person person, string name, string text) =>
        Speak(others.FirstOrDefault(view => view.Figure.Person == person), name, text);

    public override void ShowPlayerLine(string text) => Speak(player, playerName, text);

    public override void ShowNarration(string text)
    {
        StopSpeaking();
        Box.ShowLine(text);
    }

    void Speak(PersonView? speaker, string name, string text)
    {
        StopSpeaking();
        speaker?.Play("speak");
        // The name plate is on the speaker's side of the screen.
        Box.ShowLine(text, name, atRight: speaker?.StageCenter.X > Width / 2);
    }

    /// <summary>Ends the speaking animation of every person. Other animations continue.</summary>
    void StopSpeaking()
    {
        foreach (var person in others.Append(player))
            if (person?.Figure.CurrentAnimation == "speak") person.Play("stand");
    }
}
