namespace LanternStreet.Game.Shell.Venues;

/// <summary>
/// People who watch an event from both sides. While they wait, they move in turns, because a large crowd is expensive to paint.
/// </summary>
public class CrowdView : Node
{
    const float Turn = .4f;
    const float MaxDelaySeconds = .6f;
    const int Turns = 3;
    const float SecondsPerTurn = 1.8f;

    static readonly string[] WaitingAnimations = ["stand", "shy", "stand", "hips", "shy"];
    static readonly string[] CheeringAnimations = ["cheer", "wave", "happy", "dance", "cheer"];

    readonly Random random;
    readonly Light light;
    Motion? waiting;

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
            var view = AddChild(new PersonView(Wardrobe.Shared.GetPerson($"{contactId}"), scale).StandAt(x, groundY));
            view.Figure.Turn = x > Width / 2 ? -Turn : Turn;
            view.Figure.Light = color => Art.ApplyLight(color, light, room: true);
            view.BitmapCacheMargin = 0;
            view.Play(WaitingAnimations[People.Count() % WaitingAnimations.Length]);
        }
    }

    protected override void OnEnterStage() => waiting = Run(MoveInTurns());

    IEnumerable<Wait> MoveInTurns()
    {
        // Everybody first takes up a position.
        yield return SecondsPerTurn;
        for (var turn = 0; ; turn++)
        {
            foreach (var (index, person) in People.Index()) person.TimeScale = (index + turn) % Turns == 0 ? 1 : 0;
            yield return SecondsPerTurn;
        }
    }

    public void Cheer()
    {
        waiting?.Stop();
        foreach (var (index, person) in People.Index())
        {
            var animation = CheeringAnimations[index % CheeringAnimations.Length];
            person.TimeScale = 1;
            After(random.NextSingle() * MaxDelaySeconds, () => person.Play(animation));
        }
    }
}
