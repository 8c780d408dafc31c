using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Career.Work;

/// <summary>What was made today, one thing an hour: it flies over from whoever made it and is stacked up.</summary>
sealed class Heap : Node
{
    const float Step = 122;
    const float Storey = 94;
    const float TimeToFly = .42f;
    const float Bow = 190;
    const int GroundFloor = 4;

    readonly string art;
    readonly Light light;
    readonly Season season;
    int count;

    /// <param name="art">The thing, in the folder "work".</param>
    /// <param name="light">The light of the hour.</param>
    /// <param name="season">The season.</param>
    public Heap(string art, Light light, Season season)
    {
        this.art = $"work/{art}";
        this.light = light;
        this.season = season;
    }

    /// <summary>Another thing is done, and comes from there.</summary>
    public void Grow(SKPoint from)
    {
        var thing = Next(out var goal);
        var start = FromStage(from);
        thing.Animate(TimeToFly, at =>
        {
            thing.X = float.Lerp(start.X - thing.Width / 2, goal.X, at);
            thing.Y = float.Lerp(start.Y - thing.Height / 2, goal.Y, at) - MathF.Sin(at * MathF.PI) * Bow;
            thing.Rotation = (at - 1) * 200;
        }, Ease.Linear).Then(() =>
        {
            thing.Pop(.18f, .25f);
            Stage.Sound.Play("pop");
        });
    }

    /// <summary>All of it lies there already.</summary>
    public void Fill(int things)
    {
        Clear();
        for (count = 0; count < things;)
        {
            var thing = Next(out var goal);
            thing.X = goal.X;
            thing.Y = goal.Y;
        }
    }

    Scenery Next(out SKPoint goal)
    {
        var thing = AddChild(new Scenery(art, light, season));
        var storey = 0;
        var place = count++;
        // Each storey has room for one thing less than the one below it.
        for (; place >= Math.Max(1, GroundFloor - storey); storey++) place -= Math.Max(1, GroundFloor - storey);
        var width = Math.Max(1, GroundFloor - storey);
        goal = new SKPoint((place - (width - 1) / 2f) * Step - thing.Width / 2, -storey * Storey - thing.Height);
        return thing;
    }
}
