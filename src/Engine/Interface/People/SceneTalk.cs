using LanternStreet.Engine.Figures;

namespace LanternStreet.Engine.Interface;

/// <summary>
/// People who already stand in the scene talk to each other, as many as there are; or the game tells what happens to them.
/// </summary>
public sealed class SceneTalk : StageTalk
{
    readonly PersonView? player;
    readonly string playerName;
    readonly PersonView[] others;

    /// <param name="player">The player's figure, if it is in the scene.</param>
    /// <param name="playerName">What stands beside the player's words.</param>
    /// <param name="others">Everybody else who can speak.</param>
    public SceneTalk(PersonView? player = null, string playerName = "", params PersonView[] others)
    {
        this.player = player;
        this.playerName = playerName;
        this.others = others;
        Add(Box);
    }

    public override void Hear(Person who, string name, string words) =>
        Speak(others.FirstOrDefault(person => person.Figure.Who == who), name, words);

    public override void Say(string words) => Speak(player, playerName, words);

    public override void Tell(string words)
    {
        Hush();
        Box.Say(words);
    }

    void Speak(PersonView? speaker, string name, string words)
    {
        Hush();
        speaker?.Play("speak");
        // The name stands on the side where the speaker does.
        Box.Say(words, name, atRight: speaker?.StageMiddle.X > Width / 2);
    }

    /// <summary>Whoever has spoken listens now; whoever does something else goes on with it.</summary>
    void Hush()
    {
        foreach (var person in others.Append(player))
            if (person?.Figure.Playing == "speak") person.Play("stand");
    }
}
