/*
 * Shows one room in a chosen light and season, with people in it. Each of the three controls
 * changes one choice and passes the other two on from the fields. Show stores all three, clears
 * the room layer and builds the room again. A person who is pressed greets the player.
 */
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.DevTools;

/// <summary>Every room in each light and season, with people in its slots.</summary>
sealed class RoomsPage : Node
{
    const string Folder = "place";

    /// <summary>
    /// Pairs a slot's name with a wardrobe key. Wardrobe keys are strings, so the contact ids are
    /// turned into text.
    /// </summary>
    static readonly (string Slot, string Who)[] PeopleBySlot =
        [("host", $"{ContactId.Coach}"), ("guest", "player-f"), ("player", "player-f"), ("teacher", $"{ContactId.Professor}")];

    readonly GameStage game;
    readonly Node roomLayer = new();
    /// <summary>
    /// The dropdown's index is used on this array, so both must have the same order.
    /// </summary>
    readonly string[] places = [.. SampleScenes.PicturesIn(Folder)];
    string place = "cafe";
    Light light = Light.Dusk;
    Season season = Season.Summer;

    public RoomsPage(GameStage game)
    {
        this.game = game;
        Width = Stage.Width;
        Height = Stage.Height;
        // The room has its own layer, so that Show can clear it without removing the controls.
        Add(roomLayer);
        Add(Controls());
        Show(place, light, season);
    }

    Row Controls()
    {
        string Say(string simplified, string traditional, string english) => game.Say(simplified, traditional, english);
        // The handlers read the fields when they run, so earlier choices are kept: after Night,
        // picking Winter passes Light.Night. The tab's index is cast straight to Light or Season,
        // so the tabs must be in the order of the enum's values.
        return new Row(Gap.Block)
        {
            new Dropdown(places, Array.IndexOf(places, place)) { Changed = index => Show(places[index], light, season) }
                .FixedWidth(220),
            new Tabs(Say("早晨", "早晨", "Morning"), Say("中午", "中午", "Noon"), Say("傍晚", "傍晚", "Dusk"), Say("夜里", "夜裡", "Night"))
            {
                SelectedIndex = (int)light, Changed = hour => Show(place, (Light)hour, season),
            }.Grow(),
            new Tabs(Say("春", "春", "Spring"), Say("夏", "夏", "Summer"), Say("秋", "秋", "Autumn"), Say("冬", "冬", "Winter"))
            {
                SelectedIndex = (int)season, Changed = time => Show(place, light, (Season)time),
            }.Grow(),
        }.WithSurface(Surfaces.CardOf(Theme.Paper), Gap.Inner).FixedWidth(1300)
            .Dock(Alignment.Start, Alignment.Start).Margin(Gap.Block);
    }

    /// <summary>
    /// The parameters hide the fields of the same names, so the fields need "this" to be set.
    /// </summary>
    void Show(string place, Light light, Season season)
    {
        this.place = place;
        this.light = light;
        this.season = season;
        roomLayer.Clear();
        var room = roomLayer.AddChild(new RoomView(place, game, light, season));
        // The slots are read from the art for the same light and season as the room on show.
        var slots = Art.Get($"{Folder}/{place}", light, season).Slots;
        foreach (var (slot, key) in PeopleBySlot)
        {
            // Not every room need have all four slots; a person whose slot is missing is left out.
            if (!slots.ContainsKey(slot)) continue;
            var person = room.AddPerson(Wardrobe.Shared.GetPerson(key), slot);
            // Person is new in each pass of the loop, so each handler greets with its own figure.
            person.Pressed = () => Greet(person);
        }
    }

    void Greet(PersonView person)
    {
        person.Play("greet", 1);
        person.Say(game.Say("欢迎！鞋子可以留着。", "歡迎！鞋子可以留著。", "Welcome! You may keep your shoes."));
    }
}
