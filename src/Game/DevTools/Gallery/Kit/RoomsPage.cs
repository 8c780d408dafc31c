using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.DevTools;

/// <summary>Every place in each light and season, with somebody at home.</summary>
sealed class RoomsPage : Node
{
    const string Folder = "place/";
    const string Pieces = "parts";

    static readonly (string Slot, string Who)[] Cast =
        [("host", "26"), ("guest", "player-f"), ("player", "player-f"), ("teacher", "31")];

    readonly GameStage stage;
    readonly Node wall = new();
    readonly string[] places = [.. Art.List(Folder).Select(path => path[Folder.Length..]).Where(name => name != Pieces)];
    string place = "cafe";
    Light light = Light.Dusk;
    Season season = Season.Summer;

    public RoomsPage(GameStage stage)
    {
        this.stage = stage;
        Width = Stage.Width;
        Height = Stage.Height;
        Add(wall);
        Add(Controls());
        Show(place, light, season);
    }

    Row Controls()
    {
        string Say(string simplified, string traditional, string english) => stage.Say(simplified, traditional, english);
        return new Row(Gap.Block)
        {
            new Choice(places, Array.IndexOf(places, place)) { Changed = index => Show(places[index], light, season) }.Broad(220),
            new Tabs(Say("早晨", "早晨", "Morning"), Say("中午", "中午", "Noon"), Say("傍晚", "傍晚", "Dusk"), Say("夜里", "夜裡", "Night"))
            {
                Chosen = (int)light, Changed = hour => Show(place, (Light)hour, season),
            }.Wide(),
            new Tabs(Say("春", "春", "Spring"), Say("夏", "夏", "Summer"), Say("秋", "秋", "Autumn"), Say("冬", "冬", "Winter"))
            {
                Chosen = (int)season, Changed = time => Show(place, light, (Season)time),
            }.Wide(),
        }.On(Surfaces.CardOf(Role.Paper), Gap.Inner).Broad(1300).Docked(Place.Start, Place.Start).Apart(Gap.Block);
    }

    void Show(string place, Light light, Season season)
    {
        this.place = place;
        this.light = light;
        this.season = season;
        wall.Clear();
        var room = wall.Put(new RoomView(place, stage.GameData, light, season));
        var slots = Art.Get(Folder + place, light, season).Slots;
        foreach (var (slot, key) in Cast)
        {
            if (!slots.ContainsKey(slot)) continue;
            var person = room.Put(Wardrobe.Shared.Who(key), slot);
            person.Pressed = () => Greet(person);
        }
    }

    void Greet(PersonView person)
    {
        person.Play("greet", 1);
        person.Say(stage.Say("欢迎！鞋子可以留着。", "歡迎！鞋子可以留著。", "Welcome! You may keep your shoes."));
    }
}
