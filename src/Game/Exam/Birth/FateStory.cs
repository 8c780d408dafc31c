using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>Where one is born and how one grows up, in four sentences and as many pictures.</summary>
public sealed class FateStory : Scene
{
    const int GrownUp = 18;
    const int Student = 13;
    const float Ground = 786;
    const float Size = .62f;
    const float Middle = 960;
    const float BesideCradle = 190;
    const float SecondsAYear = .3f;

    readonly Family family;
    readonly Seasons home;
    readonly Node people = new();
    readonly Label age = new("", TextStyle.Figure, SKColors.White);
    readonly Column ages;
    readonly SceneTalk story = new();
    readonly Queue<Action> chapters;
    PersonView[] parents = [];

    public FateStory(GameStage game) : base(game, senceID: 23)
    {
        family = Family.Of(game.PlayerData.mode);
        home = new Seasons(family.Home, Light.Noon);
        ages = new Column { age.Centered() }.WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Tiny));
        ages.Visible = false;
        Add(home);
        Add(people);
        Add(ages.Dock(Alignment.Center, Alignment.Start).Margin(Gap.Wide));
        Add(story);
        Add(new StationTools(game));
        chapters = new([Born, Cry, GrowUp, SetOut, () => game.Lead(BirthStation.Choice)]);
        story.NextRequested = NextChapter;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(0, NextChapter);
    }

    void NextChapter()
    {
        if (chapters.TryDequeue(out var chapter)) chapter();
    }

    void Born()
    {
        var father = Put(family.Both[0], Middle - BesideCradle);
        var mother = Put(family.Both[1], Middle + BesideCradle);
        father.Figure.Turn = .5f;
        mother.Figure.Turn = -.5f;
        father.Play("happy");
        parents = [father, mother];
        var cradle = people.AddChild(new Cradle(Game.PlayerData.mode));
        cradle.X = Middle - cradle.Width / 2;
        cradle.Y = Ground + 8 - cradle.Height;
        story.ShowNarration(Game.Text(Game.PlayerData.mode == Mode.富人 ? 11041 : 11037));
    }

    void Cry()
    {
        var cradle = people.Children.OfType<Cradle>().Single();
        cradle.Swing(7, .5f);
        new SpeechBubble(new Label(Game.Text(67513), TextStyle.Title).Centered()).ShowAbove(cradle).Pulse(.1f, .5f);
        parents[0].Play("think");
        parents[1].Play("point");
        story.ShowNarration(Game.Text(11038));
    }

    void GrowUp()
    {
        foreach (var parent in parents) parent.Play("stand");
        people.Children.OfType<Cradle>().Single().Remove();
        var me = Put(Youth.Of(Game.PlayerData), Middle);
        me.Figure.Turn = .5f;
        me.Play("walk");
        ages.Visible = true;
        people.Run(Years(me)).Named(nameof(Years));
        story.ShowNarration(Game.Text(11039));
    }

    IEnumerable<Wait> Years(PersonView me)
    {
        for (var year = 1; year <= GrownUp; year++)
        {
            age.Text = Game.DataManager.ReplaceTextLogic(0, Game.Text(67514), year);
            home.Season = (Season)(year % 4);
            if (year == Student)
            {
                me.Remove();
                me = Put(PlayerAppearance.Of(Game.PlayerData), Middle);
                me.Play("think");
                new SpeechBubble(Game.Text(67515)).ShowAbove(me, seconds: SecondsAYear * (GrownUp - Student));
            }
            me.Scale = year < Student ? .62f + .035f * year : .85f + .03f * (year - Student);
            yield return SecondsAYear;
        }
    }

    void SetOut()
    {
        people.StopMotions(nameof(Years));
        ages.Visible = false;
        home.Season = Season.Summer;
        foreach (var person in people.Children.OfType<PersonView>().Except(parents).ToList()) person.Remove();
        var me = Put(PlayerAppearance.Of(Game.PlayerData), Middle + 2.3f * BesideCradle);
        me.Figure.Turn = -.4f;
        me.Play("wave");
        foreach (var parent in parents)
        {
            parent.Figure.Turn = .5f;
            parent.Play("wave");
        }
        story.ShowNarration(Game.Text(11040));
    }

    PersonView Put(Person who, float x) => people.AddChild(new PersonView(who, Size).StandAt(x, Ground));
}
