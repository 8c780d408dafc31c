using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>Four years in one classroom: the seasons pass outside, and inside somebody learns what can be learnt.</summary>
public sealed class FourYears : Scene
{
    const int Years = 4;
    const float SecondsASeason = 1;
    const float Size = 1.06f;

    /// <summary>What is done in spring, summer, autumn and winter.</summary>
    static readonly string[] habits = ["doze", "read", "eat", "think"];

    readonly Seasons room = new("birth/classroom", Light.Noon);
    readonly Label year = new("", TextStyle.Figure, SKColors.White.Fade(.92f));
    readonly PersonView me;

    public FourYears(GameStage game) : base(game, senceID: 24)
    {
        var slots = Art.Get("birth/classroom").Slots;
        Add(room);
        Add(new Nook(slots["board"]) { year });
        Seat(Person.Random(new Random(38), "man"), slots["left"], "think");
        Seat(Person.Random(new Random(2), "woman"), slots["right"], "read");
        me = Seat(PlayerAppearance.Of(game.PlayerData), slots["player"], "read");
        Add(new Scenery("birth/row", Light.Noon, Season.Summer) { Y = slots["player"].Bottom - 6 });
        var story = AddChild(new SceneTalk());
        story.NextRequested = () => game.Lead(BirthStation.Graduation);
        Add(new StationTools(game));
        story.After(0, () => story.ShowNarration(game.Text(11054)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(Study());
    }

    PersonView Seat(Person who, SKRect slot, string does)
    {
        var person = AddChild(new PersonView(who, Size).StandBehind(slot));
        person.Play(does);
        return person;
    }

    IEnumerable<Wait> Study()
    {
        for (var count = 1; count <= Years; count++)
        {
            year.Text = Game.DataManager.ReplaceTextLogic(0, Game.Text(67520), count);
            foreach (var season in Enum.GetValues<Season>())
            {
                room.Season = season;
                var habit = habits[((int)season + count - 1) % habits.Length];
                me.Play(habit);
                if (habit == "eat") me.Say(Game.Text(67522), SecondsASeason);
                yield return SecondsASeason;
            }
        }
        me.Play("cheer");
    }
}
