using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shell.Venues;

/// <summary>People who watch an event from both sides.</summary>
public class CrowdView : Node
{
    const float Turn = .4f;
    const float MaxDelaySeconds = .6f;

    static readonly string[] WaitingAnimations = ["stand", "shy", "stand", "hips", "shy"];
    static readonly string[] CheeringAnimations = ["cheer", "wave", "happy", "dance", "cheer"];

    readonly Random random;
    readonly Light light;

    IEnumerable<PersonView> People => Children.OfType<PersonView>();

    /// <param name="game">The stage.</param>
    /// <param name="light">The light on the people.</param>
    public CrowdView(GameStage game, Light light)
    {
        random = game.Random;
        this.light = light;
        Width = Stage.Width;
        Height = Stage.Height;
    }

    /// <summary>Adds people on one line, facing the middle. Add the rows from the back to the front.</summary>
    public void AddRow(float groundY, float scale, params IEnumerable<(int ContactId, float X)> people)
    {
        foreach (var (contactId, x) in people)
        {
            var view = AddChild(new PersonView(ContactAppearance.Of(contactId), scale).StandAt(x, groundY));
            view.Figure.Turn = x > Width / 2 ? -Turn : Turn;
            view.Figure.Light = color => Art.ApplyLight(color, light, room: true);
            view.Play(WaitingAnimations[People.Count() % WaitingAnimations.Length]);
        }
    }

    public void Cheer()
    {
        foreach (var (index, person) in People.Index())
        {
            var animation = CheeringAnimations[index % CheeringAnimations.Length];
            After(random.NextSingle() * MaxDelaySeconds, () => person.Play(animation));
        }
    }
}
