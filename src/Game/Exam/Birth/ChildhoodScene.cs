using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>The scene after the fate wheel: the player's childhood in two chapters, from the birth to the day of the exam.</summary>
public sealed class ChildhoodScene : Scene
{
    const int AdultAge = 18;
    const int StudentAge = 13;
    const float GroundY = 786;
    const float CenterX = 960;
    const float ParentOffsetX = 190;
    const float PersonScale = .62f;
    const float SecondsPerYear = .2f;
    const float SecondsToCry = .8f;

    readonly FamilyLook family;
    readonly SeasonalPicture house;
    readonly Node people = new();
    readonly Label ageLabel = new("", TextStyle.Figure, SKColors.White);
    readonly Column ageBox;
    readonly SceneTalk narration = new();
    readonly Queue<Action> chapters;
    PersonView[] parents = [];

    public ChildhoodScene(GameStage game) : base(game, PlaceId.FateWheel)
    {
        family = FamilyLook.Of(game.PlayerData.mode);
        house = new SeasonalPicture(family.HousePicture, Light.Noon);
        ageBox = new Column { ageLabel.Centered() }.WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Tiny));
        ageBox.Visible = false;
        Add(house);
        Add(people);
        Add(ageBox.Dock(Alignment.Center, Alignment.Start).Margin(Gap.Wide));
        Add(narration);
        Add(new StationToolbar(game));
        chapters = new([ShowBirth, ShowGrowingUp, () => game.GoToStation(BirthStation.Choice)]);
        narration.NextRequested = ShowNextChapter;
    }

    CradleView Cradle => people.Children.OfType<CradleView>().Single();

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(0, ShowNextChapter);
    }

    void ShowNextChapter()
    {
        if (chapters.TryDequeue(out var showChapter)) showChapter();
    }

    void ShowBirth()
    {
        var mode = Game.PlayerData.mode;
        var father = AddPerson(family.GetFather(), CenterX - ParentOffsetX);
        var mother = AddPerson(family.GetMother(), CenterX + ParentOffsetX);
        father.Figure.Turn = .5f;
        mother.Figure.Turn = -.5f;
        father.Play("happy");
        parents = [father, mother];
        var cradle = people.AddChild(new CradleView(mode));
        cradle.X = CenterX - cradle.Width / 2;
        cradle.Y = GroundY + 8 - cradle.Height;
        Narrate(mode == Mode.富人 ? Txt.BornRich : Txt.BornPoor, Txt.Crying);
        cradle.After(SecondsToCry, ShowCrying);
    }

    void ShowCrying()
    {
        Cradle.Swing(7, .5f);
        var cry = new Label(Game.Text(Txt.BabyCry), TextStyle.Title).Centered();
        new SpeechBubble(cry).ShowAbove(Cradle).Pulse(.1f, .5f);
        parents[0].Play("think");
        parents[1].Play("point");
    }

    void ShowGrowingUp()
    {
        foreach (var parent in parents) parent.Play("stand");
        Cradle.Remove();
        var child = AddPerson(ChildAppearance.Of(Game.PlayerData), CenterX);
        child.Figure.Turn = .5f;
        child.Play("walk");
        ageBox.Visible = true;
        people.Run(AnimateYears(child)).Named(nameof(AnimateYears));
        Narrate(Txt.GrowingUp, Txt.ExamDay);
    }

    void Narrate(int firstLineId, int secondLineId) =>
        narration.ShowNarration($"{Game.Text(firstLineId)}\n{Game.Text(secondLineId)}");

    /// <summary>Counts the age up while the child grows. At <see cref="StudentAge"/> it gets the adult body.</summary>
    IEnumerable<Wait> AnimateYears(PersonView child)
    {
        for (var age = 1; age <= AdultAge; age++)
        {
            ageLabel.Text = Life.ReplaceTextLogic(0, Game.Text(Txt.Age), age);
            house.Season = (Season)(age % 4);
            if (age == StudentAge)
            {
                child.Remove();
                child = AddPerson(PlayerAppearance.Of(Game.PlayerData), CenterX);
                child.Play("think");
                var remainingSeconds = SecondsPerYear * (AdultAge - StudentAge);
                new SpeechBubble(Game.Text(Txt.WhereIsMyEraser)).ShowAbove(child, seconds: remainingSeconds);
            }
            child.Scale = age < StudentAge ? .62f + .035f * age : .85f + .03f * (age - StudentAge);
            yield return SecondsPerYear;
        }
        ShowLeaving();
    }

    void ShowLeaving()
    {
        ageBox.Visible = false;
        house.Season = Season.Summer;
        foreach (var person in people.Children.OfType<PersonView>().Except(parents).ToList()) person.Remove();
        var student = AddPerson(PlayerAppearance.Of(Game.PlayerData), CenterX + 2.3f * ParentOffsetX);
        student.Figure.Turn = -.4f;
        student.Play("wave");
        foreach (var parent in parents)
        {
            parent.Figure.Turn = .5f;
            parent.Play("wave");
        }
    }

    PersonView AddPerson(Person person, float x) => people.AddChild(new PersonView(person, PersonScale).StandAt(x, GroundY));

    static class Txt
    {
        public const int BornPoor = 11037;
        public const int Crying = 11038;
        public const int GrowingUp = 11039;
        public const int ExamDay = 11040;
        public const int BornRich = 11041;
        public const int BabyCry = 67513;
        public const int Age = 67514;
        public const int WhereIsMyEraser = 67515;
    }
}
