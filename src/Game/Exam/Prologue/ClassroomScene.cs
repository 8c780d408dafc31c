using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>
/// The scene in which four years of study pass in a classroom, as a time lapse. It ends by itself. Somebody who has played the years at
/// university only looks back, so the board does not count them again.
/// </summary>
public sealed class ClassroomScene : Scene
{
    const string Picture = "birth/classroom";
    const float SecondsPerSeason = .35f;
    const float SecondsToCheer = .8f;
    const float PersonScale = 1.06f;

    /// <summary>One for each year.</summary>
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
        narration.NextRequested = Graduate;
        Add(new StationToolbar(game));
        narration.After(0, () => narration.ShowNarration(game.Text(Txt.Narration)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(AnimateYears()).Named(nameof(AnimateYears));
    }

    PersonView AddSeatedPerson(Person person, SKRect slot, string animation)
    {
        var view = AddChild(new PersonView(person, PersonScale).StandBehind(slot));
        view.Play(animation);
        return view;
    }

    IEnumerable<Wait> AnimateYears()
    {
        foreach (var (index, animation) in studentAnimations.Index())
        {
            if (Life.University.Day == 0) yearLabel.Text = Life.ReplaceTextLogic(0, Game.Text(Txt.YearNumber), index + 1);
            student.Play(animation);
            var seasons = Enum.GetValues<Season>();
            if (animation == "eat") student.Say(Game.Text(Txt.WhatIsForLunch), SecondsPerSeason * seasons.Length);
            foreach (var season in seasons)
            {
                room.Season = season;
                yield return SecondsPerSeason;
            }
        }
        student.Play("cheer");
        yield return SecondsToCheer;
        Graduate();
    }

    void Graduate()
    {
        // The years would otherwise go on behind the falling curtain, and graduate a second time.
        StopMotions(nameof(AnimateYears));
        Game.GoToStation(BirthStation.Graduation);
    }

    static class Txt
    {
        public const int Narration = 11054;
        public const int YearNumber = 67520;
        public const int WhatIsForLunch = 67522;
    }
}
