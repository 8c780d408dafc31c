using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Social;

/// <summary>
/// A full-screen popup in which the player and a contact stand in a place and talk. It changes no state: run the rule first.
/// </summary>
public class MeetingScene : PlaceScreen
{
    /// <summary>The y of the people's feet. The dialogue box covers them below the knees.</summary>
    public const float GroundY = 900;

    const float PersonScale = 1.1f;
    const float PersonTurn = .45f;
    const float DefaultDistance = 420;
    const int HeartCount = 10;

    readonly Queue<MeetingLine> remainingLines = [];
    readonly string friendName;

    public PersonView PlayerView { get; }
    public PersonView FriendView { get; }
    public sealed override SceneTalk Talk { get; }

    /// <summary>The light on the people. At night they stand under a lamp, so that their faces can be seen.</summary>
    protected Light ForegroundLight => Light == Light.Night ? Light.Dusk : Light;

    /// <param name="place">The name of the picture in art/place.</param>
    /// <param name="contactId">The other person.</param>
    /// <param name="light">The time of day that the scene shows. By default the current one.</param>
    /// <param name="distance">How far the two people stand apart.</param>
    /// <param name="dress">Changes the look of both people for this scene.</param>
    public MeetingScene(
        GameStage game, string place, int contactId, Light? light = null, float distance = DefaultDistance,
        Action<Person>? dress = null) : base(game, place, light ?? Daylight.LightOf(game.PlayerData))
    {
        friendName = game.DataManager.GetContactNameById(contactId);
        var player = PlayerAppearance.Of(game.PlayerData);
        var friend = ContactAppearance.Of(contactId);
        dress?.Invoke(player);
        dress?.Invoke(friend);
        PlayerView = AddPerson(player, (Width - distance) / 2);
        FriendView = AddPerson(friend, (Width + distance) / 2);
        Talk = AddChild(new SceneTalk(PlayerView, game.PlayerData.name, FriendView));
    }

    /// <summary>Adds a person who faces the middle of the place.</summary>
    public PersonView AddPerson(Person person, float x)
    {
        var view = new PersonView(person, PersonScale).StandAt(x, GroundY);
        view.Figure.Turn = x > Width / 2 ? -PersonTurn : PersonTurn;
        view.Figure.Light = color => Art.ApplyLight(color, ForegroundLight, room: true);
        return Room.AddChild(view);
    }

    /// <summary>Shows lines one after the other, and calls back when the player clicks past the last or skips them.</summary>
    public void Play(IEnumerable<MeetingLine> lines, Action then)
    {
        remainingLines.Clear();
        foreach (var line in lines) remainingLines.Enqueue(line);
        Talk.NextRequested = ShowNext;
        ShowNext();

        void ShowNext()
        {
            if (remainingLines.TryDequeue(out var line))
            {
                ShowLine(line);
                return;
            }
            Talk.NextRequested = null;
            then();
        }
    }

    /// <summary>Shows one line. Follow it with <c>Talk.ShowAnswers</c> to ask a question.</summary>
    public virtual void ShowLine(MeetingLine line)
    {
        switch (line.Speaker)
        {
            case MeetingSpeaker.Friend:
                Talk.ShowOtherLine(FriendView.Figure.Person, friendName, line.Text);
                break;
            case MeetingSpeaker.Player:
                Talk.ShowPlayerLine(line.Text);
                break;
            default:
                Talk.ShowNarration(line.Text);
                break;
        }
        if (line.Animation == "") return;
        if (line.Speaker != MeetingSpeaker.Player) FriendView.Play(line.Animation, 2);
        if (line.Speaker != MeetingSpeaker.Friend) PlayerView.Play(line.Animation, 2);
    }

    /// <summary>Shows a last line of narration with the effects below it. The next click closes the scene.</summary>
    public void ShowSummary(string text, CloseChange? change, IEnumerable<Chip> effects)
    {
        var chips = new Row(Gap.Tight) { Justify = Alignment.Center };
        if (change is { } gain) chips.Add(ClosenessChip.Of(Game, gain));
        Talk.ShowNarration(text);
        Talk.ExtraInput = chips.WithChildren(effects);
        Talk.NextRequested = Close;
        chips.Pop();
    }

    /// <summary>Sends hearts up from above a person's head.</summary>
    public void ShowHearts(PersonView person)
    {
        var head = person.ToStage(person.HeadTopPoint);
        AddChild(new ParticleEmitter(ParticleStyle.Hearts) { X = head.X, Y = head.Y, RemoveWhenEmpty = true }).Burst(HeartCount);
    }

    /// <summary>Drops the lines that are left, and goes on with what follows them.</summary>
    public void SkipLines()
    {
        remainingLines.Clear();
        Talk.NextRequested?.Invoke();
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        if (remainingLines.Count > 0) Game.GlobalTip.ConfirmSkip(SkipLines);
        else SkipLines();
        return true;
    }
}
