namespace LanternStreet.Game.MiniGames.Arcade.Boxing;

/// <summary>The cellar with the ring and the audience. Only the ropes at the camera's side are missing.</summary>
sealed class RingScenery : Node
{
    readonly RingAudience audience;

    /// <summary>How excited the audience is, from 0 to 1.</summary>
    public float Excitement { set => audience.Excitement = value; }

    public void ShowThrow() => audience.ShowThrow();

    /// <param name="darkness">The opacity of a shadow over everything, from 0 to 1.</param>
    /// <param name="helper">Somebody who stands beside the ring and throws socks, or null.</param>
    public RingScenery(float darkness = 0, Person? helper = null)
    {
        audience = new RingAudience(helper);
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new RingBackdrop());
        Add(audience);
        Add(new RingRopes(areNear: false));
        if (darkness == 0) return;
        Add(new Column { Surface = (canvas, shadow) => canvas.Box(0, 0, shadow.Width, shadow.Height, Theme.Shadow.Fade(darkness)) }
            .Dock(Alignment.Stretch, Alignment.Stretch));
    }
}
