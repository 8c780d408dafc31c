using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Life.Home;

/// <summary>The home of a life, with all that was bought for it, in the light of the hour.</summary>
sealed class Interior : Node
{
    const float Dawning = 1;
    const float TimeToArrive = .9f;
    const float BetweenThings = .5f;

    readonly PlayerData life;
    readonly string path;
    Node? room;

    public Light Light { get; private set; }
    public Season Season { get; private set; }

    public Interior(PlayerData life)
    {
        this.life = life;
        // Whoever has none yet, or has lost it, dreams of the first one.
        path = $"place/home{Math.Max(1, life.myHouse.id)}";
        Width = Stage.Width;
        Height = Stage.Height;
        Dress();
    }

    /// <summary>The place of something in this home; null where the home has none.</summary>
    public SKRect? Slot(string name) => Art.Get(path, Light, Season).Slots.TryGetValue(name, out var place) ? place : null;

    /// <summary>Follows the clock: one light melts into the next.</summary>
    public void FollowTheClock()
    {
        if ((Light, Season) != (Daylight.LightOf(life), Daylight.SeasonOf(life))) Refurnish();
    }

    /// <summary>Shows the home as it is now.</summary>
    public void Refurnish()
    {
        var before = room!;
        Dress();
        room!.Opacity = 0;
        room.FadeTo(1, Dawning).Then(before.Remove);
    }

    /// <summary>What was bought since the role was last here is shown off, once.</summary>
    public void ShowNewThings()
    {
        var wait = TimeToArrive;
        foreach (var (slot, goods) in Furniture.Of(life))
        {
            if (life.propList2.Find(prop => prop.propId == goods) is not { isNew: true } thing) continue;
            thing.isNew = false;
            After(wait, () => ShowOff(slot));
            wait += BetweenThings;
        }
    }

    void ShowOff(string slot)
    {
        if (room!.Find(slot) is not { } thing) return;
        thing.Pop();
        thing.Burst(ParticleStyle.Stars);
        Stage.Sound.Play("pop");
    }

    void Dress()
    {
        Light = Daylight.LightOf(life);
        Season = Daylight.SeasonOf(life);
        var bought = Furniture.Of(life).ToArray();
        // The predecessor's socks are no part of a home, and what came with it makes room for what was bought.
        var gone = string.Concat(bought.Select(piece => piece.Slot).Append("socks").Select(slot => $"--{slot}:none;"));
        room = AddChild(new Node { Width = Width, Height = Height });
        room.Add(new Scenery(path, Light, Season, gone));
        foreach (var (slot, goods) in bought)
        {
            if (Slot(slot) is not { } place) continue;
            room.Add(new Furniture($"place/home/{slot}_{goods}", place, Light, Season) { Name = slot });
        }
    }
}
