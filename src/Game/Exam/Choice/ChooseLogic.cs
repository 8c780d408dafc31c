using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Choice;

/// <summary>The scene at the school gate, where the player chooses to take the entrance exam or to skip it.</summary>
public sealed class ChooseLogic : Scene
{
    const string Picture = "birth/gate";
    const float GroundY = 800;
    const float PersonScale = .62f;
    const float CardWidth = 920;
    const float CardsTop = 104;

    /// <summary>How many questions players answer in a real minute.</summary>
    const int QuestionsPerMinute = 3;

    public ChooseLogic(GameStage game) : base(game, PlaceId.ExamHall)
    {
        var art = Art.Get(Picture, Light.Morning);
        Add(new SceneryPicture(Picture, Light.Morning, Season.Summer));
        var title = new Label(game.Text(Txt.Title), TextStyle.Title, Colors.Rgb(0xfff3d0)).ShrinkToFit();
        Add(new Node(art.Slot("sign")) { title });
        var busBounds = art.Slot("bus");
        var bus = AddChild(new BusView(game, Light.Morning) { X = busBounds.Left, Y = busBounds.Top });
        var student = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), PersonScale).StandAt(1000, GroundY + 8));
        student.Play("think");
        Add(rebirth());
        Add(new StationToolbar(game));
        Add(Classmate("woman", seed: 15, x: 560, "read"));
        Add(Classmate("man", seed: 22, x: 700, "walk"));

        Add(new Column { new Label(game.Text(Txt.Question), TextStyle.Head, SKColors.White).Centered() }
            .WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Inner))
            .Dock(Alignment.Center, Alignment.Start)
            .Margin(28));

        // Far from the bottom of the screen, where the player has just clicked through the narration.
        Add(new Row(Gap.Block) { TakeCard(student).FixedWidth(CardWidth), SkipCard(bus).FixedWidth(CardWidth) }
            .AlignChildren(Alignment.Stretch)
            .Dock(Alignment.Center, Alignment.Start)
            .Margin(new Padding(0, CardsTop, 0, 0)));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        // Somebody who takes the exam again comes from its hall, which has other music.
        Game.Sound.PlayMusic(MusicId.Street);
    }

    ChooseModeTips TakeCard(Node speaker)
    {
        var questions = Life.ExamChoice.QuestionCount;
        var length = string.Format(Game.Text(Txt.ExamLength), questions, questions / QuestionsPerMinute);
        var rewards = ExamRewardChips.OfExam(Game, Game.PlayerData.mode);
        return new ChooseModeTips("pen", Theme.Main, Game.Text(Txt.Take), length, rewards)
        {
            IsDefaultFocus = true,
            tips = (speaker, Game.Text(Txt.TakeHint)),
            Pressed = ChooseExam,
        };
    }

    ChooseModeTips SkipCard(Node speaker) =>
        new("bus", Theme.Info, Game.Text(Txt.Skip), Game.Text(Txt.SkipDescription), SkipRewards())
        {
            tips = (speaker, Game.Text(Txt.SkipHint)),
            Pressed = AskToSkip,
        };

    Column SkipRewards() => ExamRewardChips.WithoutExam(Game, Game.PlayerData.mode);

    void AskToSkip() =>
        new ConfirmDialog("bus", Theme.Info, Game.Text(Txt.SkipQuestion), Game.Text(Txt.SkipLoss), SkipRewards(),
            new Button(Game.Text(Txt.Skip)) { Name = "choice.skip", Kind = ButtonKind.Secondary, IsCostly = true, Pressed = QuitTest },
            new Button(Game.Text(ExamTxt.GoBack))).Open(Game);

    /// <summary>Creates the waving parents. Returns null on a retake, to which they do not come.</summary>
    Node? rebirth()
    {
        if (Game.PlayerData.reExam) return null;
        var family = FamilyLook.Of(Game.PlayerData.mode);
        return new Node { WavingParent(family.GetFather(), x: 190), WavingParent(family.GetMother(), x: 320) };
    }

    static PersonView WavingParent(Person person, float x)
    {
        var parent = new PersonView(person, PersonScale).StandAt(x, GroundY);
        parent.Figure.Turn = .5f;
        parent.Play("wave");
        return parent;
    }

    /// <summary>Creates a person in the background. The fixed seed gives it the same look in every life.</summary>
    static PersonView Classmate(string body, int seed, float x, string animation)
    {
        var classmate = new PersonView(Person.Random(new Random(seed), body), PersonScale * .9f).StandAt(x, GroundY - 30);
        classmate.Play(animation);
        return classmate;
    }

    void ChooseExam()
    {
        Life.ExamChoice.ChooseExam();
        Game.GoToStation(BirthStation.Exam);
    }

    void QuitTest()
    {
        Life.ExamChoice.QuitTest();
        Game.GoToStation(BirthStation.Exam);
    }

    public static class Txt
    {
        public const int Title = 11042;
        public const int Question = 11043;
        public const int SkipDescription = 11044;
        public const int ExamLength = 11047;
        public const int Skip = 11048;
        public const int Take = 67510;
        public const int TakeHint = 67511;
        public const int SkipHint = 67512;
        public const int SkipQuestion = 720008;
        public const int SkipLoss = 720009;
    }
}
