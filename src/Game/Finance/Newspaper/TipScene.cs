using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Finance.Newspaper;

/// <summary>The place to which a tip in the newspaper has led the player. It shows the picture of the article on the whole screen.</summary>
abstract class TipScene : PlaceScreen
{
    /// <summary>Pictures that show their subject at night or in the rain have a second background, which follows the hour and the weather.</summary>
    const string Colors = "--night:none;--day:inline";

    // The dialogue box hides the people below the knees.
    protected const float GroundY = 900;
    const float PersonScale = 1.1f;
    const float PersonTurn = .45f;
    const float DistanceFromSide = 350;

    /// <summary>The part of a newspaper picture that fills the screen. Only its ground is behind the dialogue box.</summary>
    static readonly SKRect CloseUp = SKRect.Create(0, 40, 480, 270);

    /// <summary>Whether the last line is shown, so that there is nothing to skip.</summary>
    bool isOver;

    public sealed override SceneTalk Talk { get; }

    protected PersonView PlayerView { get; }

    /// <summary>The person who shows the place, or null.</summary>
    protected PersonView? HostView { get; }

    /// <param name="game">The stage.</param>
    /// <param name="picture">The art path of the article's picture, or the name of a place.</param>
    /// <param name="host">Who shows the place to the player, or null.</param>
    protected TipScene(GameStage game, string picture, Person? host = null)
        : base(game, picture, Daylight.LightOf(game.PlayerData), Colors, closeUp: picture.Contains('/') ? CloseUp : null)
    {
        PlayerView = AddPerson(PlayerAppearance.Of(game.PlayerData), DistanceFromSide);
        if (host != null) HostView = AddPerson(host, Width - DistanceFromSide);
        Talk = AddChild(new SceneTalk(PlayerView, game.PlayerData.name, HostView == null ? [] : [HostView]));
    }

    Light LightOnPeople => Daylight.LightOf(Game.PlayerData) is var light and not Light.Night ? light : Light.Dusk;

    /// <summary>Opens the scene. Whoever is tired out by the visit collapses only after it.</summary>
    public void OpenFirst() => Game.Interruptions.EnqueueUrgent(this, () =>
    {
        Open();
        return this;
    });

    /// <summary>Drops the lines that are left before a decision.</summary>
    protected virtual void SkipLines() { }

    /// <summary>Shows what the visit has cost below the last line, and lets the light follow the hours that it took.</summary>
    /// <param name="costs">The costs.</param>
    /// <param name="next">What the next click does. By default it closes the scene.</param>
    protected void End(Chip[] costs, Action? next = null)
    {
        isOver = true;
        Room.FollowDaylight();
        Talk.ExtraInput = new Row(Gap.Tight) { Justify = Alignment.Center }.WithChildren(costs);
        Talk.NextRequested = next ?? Close;
    }

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        if (isOver) Talk.NextRequested?.Invoke();
        else Game.GlobalTip.ConfirmSkip(SkipLines);
        return true;
    }

    PersonView AddPerson(Person person, float x)
    {
        var view = Room.AddChild(new PersonView(person, PersonScale).StandAt(x, GroundY));
        view.Figure.Turn = x > Width / 2 ? -PersonTurn : PersonTurn;
        view.Figure.Light = color => Art.ApplyLight(color, LightOnPeople, room: true);
        return view;
    }
}
