/*
 * Shows a grid of portraits beside one large figure. Picking a portrait calls Show, which replaces
 * the figure, while the dropdown and the slider act on the figure that is there. The chosen
 * animation and turn are kept in fields, so they carry over to the next person.
 */
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.DevTools;

/// <summary>Every character. The chosen one is shown large, and can be animated and turned.</summary>
sealed class PeoplePage : Node
{
    const string FirstPerson = "41";
    const int FacesInRow = 8;
    const float FaceSize = 84;
    const float PersonScale = 1.35f;
    const float GroundY = 970;
    const float PersonX = 1420;

    readonly GameStage game;
    /// <summary>
    /// An array, because a portrait's position in the grid is used as the index of its key. The
    /// grid must be filled in this same order.
    /// </summary>
    readonly string[] keys = [.. Wardrobe.Shared.People.Keys];
    readonly string[] animations = [.. Wardrobe.Shared.Animations];
    readonly Label name = new("", TextStyle.Title, SKColors.White);
    readonly Node personLayer = new();
    PersonView? person;
    /// <summary>
    /// Must be one of the animations, since the dropdown looks up its first selection by this name.
    /// </summary>
    string animation = "greet";
    float turn;

    public PeoplePage(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new SceneryPicture("place/cafe", Light.Dusk, Season.Summer));
        Add(personLayer);
        var faces = new Options(FacesInRow, Gap.Tight) { Changed = Show }
            .WithChildren(keys.Select(key => new Portrait(Wardrobe.Shared.GetPerson(key), FaceSize)));
        Add(new Column(Gap.Block)
        {
            new Label(game.Say($"街上的 {keys.Length} 个人", $"街上的 {keys.Length} 個人", $"{keys.Length} people of the street"),
                TextStyle.Title),
            new ScrollArea(faces),
        }.WithSurface(Surfaces.Sheet, Gap.Edge).FixedWidth(980).Dock(Alignment.Start, Alignment.Stretch).Margin(Gap.Edge));
        Add(new Column(Gap.Inner)
        {
            name.Centered(),
            new Row(Gap.Block)
            {
                new Dropdown(animations, Array.IndexOf(animations, animation)) { Changed = index => Play(animations[index]) }
                    .Grow(),
                new Slider(0, -1) { Changed = TurnTo }.Grow(),
            },
        }.WithSurface(Surfaces.Dark, Gap.Block).FixedWidth(620)
            .Dock(Alignment.End, Alignment.Start).Margin(new Padding(0, Gap.Edge, 190, 0)));
        // The first person must be among the keys. Otherwise IndexOf gives -1, and Show would
        // throw on keys[-1].
        faces.SelectedIndex = Array.IndexOf(keys, FirstPerson);
        Show(faces.SelectedIndex);
    }

    /// <summary>
    /// Replaces the figure and its name. Clearing the layer first keeps the people from piling up
    /// at the same spot.
    /// </summary>
    void Show(int index)
    {
        personLayer.Clear();
        // A numeric key such as "41" is a contact's id, and the contact's name is used in the
        // current language. A key such as "player-f" doesn't parse, so row is null and the look's
        // own name is shown.
        var row = int.TryParse(keys[index], out var id) ? game.GameData.AllContacts.Find(id) : null;
        var look = Wardrobe.Shared.GetPerson(keys[index]);
        name.Text = row == null ? look.Name : game.GameData.Pick(row.name, row.name_cht, row.name_eng);
        person = personLayer.AddChild(new PersonView(look, PersonScale).StandAt(PersonX, GroundY));
        // The view is new, so the stored turn and animation have to be applied to it again.
        person.Figure.Turn = turn;
        Play(animation);
    }

    /// <summary>
    /// Stores the animation before playing it, so that Show can start the next person with it.
    /// </summary>
    void Play(string newAnimation)
    {
        animation = newAnimation;
        person?.Play(newAnimation);
    }

    /// <summary>
    /// Stores the turn even when there is no figure yet; Show applies it later.
    /// </summary>
    void TurnTo(float newTurn)
    {
        turn = newTurn;
        if (person != null) person.Figure.Turn = newTurn;
    }
}
