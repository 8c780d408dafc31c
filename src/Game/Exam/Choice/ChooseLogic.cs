using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Choice;

/// <summary>The morning of the exam: the door of the hall stands open, and so does the door of the bus.</summary>
public sealed class ChooseLogic : Scene
{
    const float Ground = 800;
    const float PersonSize = .62f;

    readonly ChooseTest test;

    public ChooseLogic(GameStage game) : base(game, senceID: 24)
    {
        test = game.DataManager.ExamChoice;
        var gate = Art.Get("birth/gate", Light.Morning);
        Add(new Scenery("birth/gate", Light.Morning, Season.Summer));
        Add(new Nook(gate.Slot("sign")) { new Label(game.Text(11042), TextStyle.Title, Colors.Rgb(0xfff3d0)).ShrinkToFit() });
        var bus = AddChild(new Bus(game, Light.Morning) { X = gate.Slot("bus").Left, Y = gate.Slot("bus").Top });
        var student = AddChild(new PersonView(PlayerAppearance.Of(Game.PlayerData), PersonSize).StandAt(1000, Ground + 8));
        student.Play("think");
        Add(rebirth());
        Add(new StationTools(game));
        Add(Classmate("woman", seed: 15, 560, "read"));
        Add(Classmate("man", seed: 22, 700, "walk"));

        Add(new Column
        {
            new Label(game.Text(11043), TextStyle.Head, SkiaSharp.SKColors.White).Centered(),
        }.WithSurface(Surfaces.Dark, (Gap.Wide, Gap.Inner)).Dock(Alignment.Center, Alignment.Start).Margin(28));
        Add(new Row(Gap.Wide)
        {
            new ChooseModeTips("pen", Theme.Main, game.Text(67510), $"{game.Text(11047)}\n{game.Text(11045)}")
            {
                tips = (student, game.Text(67511)), Pressed = ChooseExam,
            }.Grow(),
            new ChooseModeTips("bus", Theme.Info, game.Text(11048), game.Text(11044))
            {
                tips = (bus, game.Text(67512)), Pressed = QuitTest,
            }.Grow(),
        }.AlignChildren(Alignment.Stretch).Dock(Alignment.Stretch, Alignment.End).Margin((Gap.Huge, 40)));
    }

    /// <summary>The parents have come along to wave. Whoever tries again is old enough to come alone.</summary>
    Node? rebirth()
    {
        if (Game.PlayerData.reExam) return null;
        var family = new Node();
        foreach (var (who, x) in Family.Of(Game.PlayerData.mode).Both.Zip([190f, 320f]))
        {
            var parent = family.AddChild(new PersonView(who, PersonSize).StandAt(x, Ground));
            parent.Figure.Turn = .5f;
            parent.Play("wave");
        }
        return family;
    }

    /// <summary>The same people sit the exam in every life.</summary>
    static PersonView Classmate(string body, int seed, float x, string does)
    {
        var person = new PersonView(Person.Random(new Random(seed), body), PersonSize * .9f).StandAt(x, Ground - 30);
        person.Play(does);
        return person;
    }

    void ChooseExam()
    {
        test.ChooseExam();
        Game.Lead(BirthStation.Exam);
    }

    void QuitTest()
    {
        test.QuitTest();
        Game.Lead(BirthStation.Exam);
    }
}
