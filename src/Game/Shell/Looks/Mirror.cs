using LanternStreet.Engine.Effects;
using LanternStreet.Engine.Figures;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using SkiaSharp;

namespace LanternStreet.Game.Shell.Looks;

/// <summary>What the player sees in the tailor's mirror: somebody who looks where the pointer is, and likes everything.</summary>
sealed class Mirror : Node
{
    const float Size = 1.46f, AboveFloor = 50, FarAway = 900, MostTurned = .75f, TurnSpeed = 6;

    PersonView me;

    public Mirror(SKRect glass, RoleLook look)
    {
        (X, Y, Width, Height) = (glass.Left, glass.Top, glass.Width, glass.Height);
        Clips = true;
        me = StepIn(look.ToPerson());
    }

    /// <summary>Shows a change, and what the player thinks of it.</summary>
    public void Show(RoleLook look, Trait changed)
    {
        var person = look.ToPerson();
        if (person.Body == me.Figure.Who.Body && person.Build == me.Figure.Who.Build)
        {
            foreach (var slot in Choices.Slots) me.Figure.Wear(slot, person.Look.GetValueOrDefault(slot, ""));
            foreach (var (name, colour) in person.Colours) me.Figure.Dye(name, colour);
        }
        else
        {
            me.Remove();
            me = StepIn(person);
        }
        me.Play(Reaction(changed), 1);
        me.Pop(.05f);
        me.Burst(Spray.Stars, 10);
    }

    protected override void Update(float seconds)
    {
        var wanted = Math.Clamp((Stage.Pointer.X - X - Width / 2) / FarAway, -1, 1) * MostTurned;
        me.Figure.Turn += (wanted - me.Figure.Turn) * Math.Min(1, TurnSpeed * seconds);
    }

    PersonView StepIn(Person person) => Put(new PersonView(person, Size).On(Width / 2, Height - AboveFloor));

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
