using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using LanternStreet.Game.Shell;

namespace LanternStreet.Game.DevTools;

/// <summary>Every place in each light and season, with somebody at home.</summary>
sealed class RoomsPage : Node
{
    const string Folder = "place/", Pieces = "parts";
    const float PersonSize = .84f, BubbleAbove = -110;

    readonly GameStage stage;
    readonly Node room = new();
    readonly string[] places = [.. Art.List(Folder).Select(path => path[Folder.Length..]).Where(name => name != Pieces)];
    string place = "cafe";
    Light light = Light.Dusk;
    Season season = Season.Summer;

    public RoomsPage(GameStage stage)
    {
        this.stage = stage;
        (Width, Height) = (Stage.Width, Stage.Height);
        Add(room);
        Add(Controls());
        Show();
    }

    Row Controls()
    {
        string Say(string simplified, string traditional, string english) => stage.Say(simplified, traditional, english);
        return new Row(Gap.Block)
        {
            new Choice(places, Array.IndexOf(places, place)) { Changed = index => Show(place = places[index]) }.Broad(220),
            new Tabs(Say("早晨", "早晨", "Morning"), Say("中午", "中午", "Noon"), Say("傍晚", "傍晚", "Dusk"), Say("夜里", "夜裡", "Night"))
            {
                Chosen = (int)light, Changed = hour => Show(light = (Light)hour),
            }.Wide(),
            new Tabs(Say("春", "春", "Spring"), Say("夏", "夏", "Summer"), Say("秋", "秋", "Autumn"), Say("冬", "冬", "Winter"))
            {
                Chosen = (int)season, Changed = time => Show(season = (Season)time),
            }.Wide(),
        }.On(Surfaces.CardOf(Role.Paper), Gap.Inner).Broad(1300).Docked(Place.Middle, Place.Start).Apart(Gap.Block);
    }

    void Show(object? changed = null)
    {
        room.Clear();
        room.Add(new Scenery(Folder + place, light, season));
        var slots = Art.Get(Folder + place, light, season).Slots;
        if (slots.TryGetValue("host", out var host)) Add("26", view => view.Behind(host), -.4f);
        if (slots.TryGetValue("guest", out var guest) || slots.TryGetValue("player", out guest)) Add("player-f", view => view.On(guest), .4f);

        void Add(string who, Action<PersonView> stand, float turn)
        {
            var person = new PersonView(Wardrobe.Shared.Who(who), PersonSize);
            person.Figure.Light = color => Art.Lit(color, light, room: true);
            person.Figure.Turn = turn;
            stand(person);
            person.Pressed = () =>
            {
                person.Play("greet", 1);
                new Bubble(stage.Say("欢迎！鞋子可以留着。", "歡迎！鞋子可以留著。", "Welcome! You may keep your shoes.")).Over(person, BubbleAbove, seconds: 2);
            };
            room.Add(person);
        }
    }
}
