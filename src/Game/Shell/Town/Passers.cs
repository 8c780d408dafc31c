using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Figures;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>People on the pavements of a row of houses.</summary>
sealed class Passers : Parade
{
    const int Count = 7;
    const float Outside = 60, NearPavement = 12, FarPavement = 112;

    public Passers(float doorsteps, float length, Light light, Random dice) : base(length, Outside)
    {
        var cast = Wardrobe.Shared.People.Values.ToArray();
        for (var i = 0; i < Count; i++)
        {
            var pace = (i % 2 == 0 ? -1 : 1) * dice.Next(24, 40);
            Add(new Passer(cast[dice.Next(cast.Length)], pace, light, dice.NextSingle())
            {
                X = (i + dice.NextSingle()) * length / Count,
                Y = doorsteps + (i % 3 == 0 ? FarPavement : NearPavement),
            });
        }
    }
}

/// <summary>Somebody who walks by. Their steps are painted once, beside the game; until then they are drawn as they go.</summary>
sealed class Passer : Mover
{
    const float Size = .17f;

    readonly Figure figure;
    readonly Task<Strip> steps;
    float time;

    public Passer(Person who, float pace, Light light, float phase) : base(pace)
    {
        time = phase;
        figure = Walking();
        figure.Play("walk");
        steps = Task.Run(() => new Strip(Walking(), "walk", Size));

        Figure Walking() => new(who) { Light = color => Art.Lit(color, light), Turn = pace < 0 ? -1 : 0 };
    }

    protected override void Update(float seconds)
    {
        time += seconds;
        if (!steps.IsCompletedSuccessfully) figure.Advance(seconds);
        Redraw();
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (canvas.QuickReject(new SKRect(-60, -140, 60, 20))) return;
        if (steps.IsCompletedSuccessfully)
        {
            steps.Result.Draw(canvas, 0, 0, time);
            return;
        }
        canvas.Scale(Size);
        figure.Draw(canvas);
    }

    protected override void Gone() => steps.ContinueWith(painted => painted.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
}
