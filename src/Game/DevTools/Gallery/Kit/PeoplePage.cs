using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.DevTools;

/// <summary>Everybody who lives in the street. Whoever is chosen comes forward and shows what they can do.</summary>
sealed class PeoplePage : Node
{
    const int FacesInRow = 8;
    const float FaceSize = 84;
    const float PersonSize = 1.35f;
    const float Ground = 970;
    const float PersonX = 1420;

    readonly GameStage stage;
    readonly string[] keys = [.. Wardrobe.Shared.People.Keys];
    readonly string[] animations = [.. Wardrobe.Shared.Animations];
    readonly Label name = new("", TextStyle.Title, SkiaSharp.SKColors.White);
    readonly Node place = new();
    PersonView? person;
    string animation = "greet";
    float turn;

    public PeoplePage(GameStage stage)
    {
        this.stage = stage;
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new Scenery("place/cafe", Light.Dusk, Season.Summer));
        Add(place);
        var faces = new Options(FacesInRow, Gap.Tight) { Changed = Show }
            .Holding(keys.Select(key => new Portrait(Wardrobe.Shared.Who(key), FaceSize)));
        Add(new Column(Gap.Block)
        {
            new Label(stage.Say($"街上的 {keys.Length} 个人", $"街上的 {keys.Length} 個人", $"{keys.Length} people of the street"),
                TextStyle.Title),
            new ScrollArea(faces),
        }.On(Surfaces.Sheet, Gap.Edge).Broad(980).Docked(Place.Start, Place.Fill).Apart(Gap.Edge));
        Add(new Column(Gap.Inner)
        {
            name.Centered(),
            new Row(Gap.Block)
            {
                new Choice(animations, Array.IndexOf(animations, animation)) { Changed = index => Play(animations[index]) }
                    .Wide(),
                new Slider(0, -1) { Changed = TurnTo }.Wide(),
            },
        }.On(Surfaces.Night, Gap.Block).Broad(620).Docked(Place.End, Place.Start).Apart(new Padding(0, Gap.Edge, 190, 0)));
        faces.Chosen = Array.IndexOf(keys, "41");
        Show(faces.Chosen);
    }

    void Show(int index)
    {
        place.Clear();
        var row = int.TryParse(keys[index], out var id) ? stage.GameData.AllContacts.Find(id) : null;
        var who = Wardrobe.Shared.Who(keys[index]);
        name.Text = row == null ? who.Name : stage.GameData.Pick(row.name, row.name_cht, row.name_eng);
        person = place.Put(new PersonView(who, PersonSize).On(PersonX, Ground));
        person.Figure.Turn = turn;
        Play(animation);
    }

    void Play(string wanted)
    {
        animation = wanted;
        person?.Play(wanted);
    }

    void TurnTo(float to)
    {
        turn = to;
        if (person != null) person.Figure.Turn = to;
    }
}
