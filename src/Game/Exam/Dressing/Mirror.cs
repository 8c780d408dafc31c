using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Dressing;

/// <summary>What the player sees in the tailor's mirror: somebody who looks where the pointer is, and likes everything.</summary>
sealed class Mirror : Node
{
    const float Size = 1.46f;
    const float AboveFloor = 50;
    const float FarAway = 900;
    const float MostTurned = .75f;
    const float TurnSpeed = 6;

    PersonView me;

    public Mirror(SKRect glass, RoleLook look)
    {
        X = glass.Left;
        Y = glass.Top;
        Width = glass.Width;
        Height = glass.Height;
        ClipsChildren = true;
        me = StepIn(look.ToPerson());
    }

    /// <summary>Shows a change, and what the player thinks of it.</summary>
    public void Show(RoleLook look, Trait changed)
    {
        var person = look.ToPerson();
        if (person.Body == me.Figure.Person.Body && person.Build == me.Figure.Person.Build)
        {
            foreach (var slot in LookChoices.Slots) me.Figure.Wear(slot, person.Look.GetValueOrDefault(slot, ""));
            foreach (var (name, colour) in person.Colours) me.Figure.SetColour(name, colour);
        }
        else
        {
            me.Remove();
            me = StepIn(person);
        }
        me.Play(Reaction(changed), 1);
        me.Pop(.05f);
        me.Burst(ParticleStyle.Stars, 10);
    }

    protected override void Update(float seconds)
    {
        var wanted = Math.Clamp((Stage.Pointer.X - X - Width / 2) / FarAway, -1, 1) * MostTurned;
        me.Figure.Turn += (wanted - me.Figure.Turn) * Math.Min(1, TurnSpeed * seconds);
    }

    PersonView StepIn(Person person) => AddChild(new PersonView(person, Size).StandAt(Width / 2, Height - AboveFloor));

    static string Reaction(Trait changed) => changed switch
    {
        Trait.Clothes or Trait.ClothesColour => "hips",
        Trait.Body => "cheer",
        Trait.Hair or Trait.HairColour => "happy",
        Trait.Glasses => "think",
        Trait.Eye or Trait.Eyebrow => "surprised",
        _ => "wave",
    };
}
