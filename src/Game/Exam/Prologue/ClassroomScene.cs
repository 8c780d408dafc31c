using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>The scene in which four years of study pass in a classroom, as a time lapse.</summary>
public sealed class ClassroomScene : Scene
{
    const string Picture = "birth/classroom";
    const int YearCount = 4;
    const float SecondsPerSeason = 1;
    const float PersonScale = 1.06f;

    /// <summary>One for each season of the first year. Each later year starts one further on.</summary>
    static readonly string[] studentAnimations = ["doze", "read", "eat", "think"];

    readonly SeasonalPicture room = new(Picture, Light.Noon);
    readonly Label yearLabel = new("", TextStyle.Figure, SKColors.White.Fade(.92f));
    readonly PersonView student;

    public ClassroomScene(GameStage game) : base(game, PlaceId.ExamHall)
    {
        var slots = Art.Get(Picture).Slots;
        Add(room);
        Add(new Node(slots["board"]) { yearLabel });
        AddSeatedPerson(Person.Random(new Random(38), "man"), slots["left"], "think");
        AddSeatedPerson(Person.Random(new Random(2), "woman"), slots["right"], "read");
        student = AddSeatedPerson(PlayerAppearance.Of(game.PlayerData), slots["player"], "read");
        Add(new SceneryPicture("birth/row", Light.Noon, Season.Summer) { Y = slots["player"].Bottom - 6 });
        var narration = AddChild(new SceneTalk());
        narration.NextRequested = () => game.GoToStation(BirthStation.Graduation);
        Add(new StationToolbar(game));
        narration.After(0, () => narration.ShowNarration(game.Text(Txt.Narration)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(AnimateYears());
    }

    PersonView AddSeatedPerson(Person person, SKRect slot, string animation)
    {
        var view = AddChild(new PersonView(person, PersonScale).StandBehind(slot));
        view.Play(animation);
        return view;
    }

    IEnumerable<Wait> AnimateYears()
    {
        for (var year = 1; year <= YearCount; year++)
        {
            yearLabel.Text = Life.ReplaceTextLogic(0, Game.Text(Txt.YearNumber), year);
            foreach (var season in Enum.GetValues<Season>())
            {
                room.Season = season;
                var animation = studentAnimations[((int)season + year - 1) % studentAnimations.Length];
                student.Play(animation);
                if (animation == "eat") student.Say(Game.Text(Txt.WhatIsForLunch), SecondsPerSeason);
                yield return SecondsPerSeason;
            }
        }
        student.Play("cheer");
    }

    static class Txt
    {
        public const int Narration = 11054;
        public const int YearNumber = 67520;
        public const int WhatIsForLunch = 67522;
    }
}
