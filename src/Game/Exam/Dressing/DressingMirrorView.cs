using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>The player's figure in the mirror. It turns towards the pointer and reacts to each change.</summary>
sealed class DressingMirrorView : Node
{
    const float FigureScale = 1.46f;
    const float AboveFloor = 50;
    const float FullTurnDistance = 900;
    const float MaxTurn = .75f;
    const float TurnSpeed = 6;

    PersonView view;

    public DressingMirrorView(SKRect glass, PlayerLook look) : base(glass)
    {
        ClipsChildren = true;
        view = AddFigure(look.ToPerson());
    }

    /// <summary>Shows the new look and plays an animation that suits the changed trait.</summary>
    public void Show(PlayerLook look, LookTrait changed)
    {
        var person = look.ToPerson();
        if (person.Body == view.Figure.Person.Body && person.Build == view.Figure.Person.Build)
        {
            foreach (var slot in LookChoices.Slots) view.Figure.Wear(slot, person.Look.GetValueOrDefault(slot, ""));
            foreach (var (name, colour) in person.Colours) view.Figure.SetColour(name, colour);
        }
        else
        {
            view.Remove();
            view = AddFigure(person);
        }
        view.Play(Reaction(changed), 1);
        view.Pop(.05f);
        view.Burst(ParticleStyle.Stars, 10);
    }

    protected override void Update(float seconds)
    {
        var wanted = Math.Clamp((Stage.Pointer.X - X - Width / 2) / FullTurnDistance, -1, 1) * MaxTurn;
        view.Figure.Turn += (wanted - view.Figure.Turn) * Math.Min(1, TurnSpeed * seconds);
    }

    PersonView AddFigure(Person person) => AddChild(new PersonView(person, FigureScale).StandAt(Width / 2, Height - AboveFloor));

    static string Reaction(LookTrait changed) => changed switch
    {
        LookTrait.Clothes or LookTrait.ClothesColour => "hips",
        LookTrait.Body => "cheer",
        LookTrait.Hair or LookTrait.HairColour => "happy",
        LookTrait.Glasses => "think",
        LookTrait.Eye or LookTrait.Eyebrow => "surprised",
        _ => "wave",
    };
}
