namespace LanternStreet.Engine.Scene;

/// <summary>Covers everything while one place gives way to another. What is added to it stands in front of the dark.</summary>
public sealed class Curtain : Node
{
    const float FadeTime = .8f;

    /// <summary>What waits for the dark. All that is asked for while the curtain falls happens behind it together.</summary>
    readonly List<Action> changes = [];
    Motion? moving, scene;

    /// <summary>From 0, all can be seen, to 1, nothing.</summary>
    public float Darkness
    {
        get;
        private set
        {
            Set(ref field, value);
            // Nobody has to draw what nobody sees.
            Stage.Screen.Visible = Stage.Popups.Visible = value < 1;
        }
    }

    public SKColor Color { get; set => Set(ref field, value); } = Colors.Rgb(0x120c2c);

    /// <summary>Nothing behind it can be worked, from the moment it begins to fall until all can be seen again.</summary>
    public bool IsDown => Touchable || Children.Count > 0;

    public Tween Fall(float seconds = FadeTime)
    {
        Touchable = true;
        Stage.MoveFocus(null);
        return Darken(1, seconds);
    }

    public Tween Rise(float seconds = FadeTime)
    {
        // Whoever waits for the dark would wait for ever.
        Change();
        return Darken(0, seconds).Then(() => Touchable = false);
    }

    /// <summary>Falls, has something changed behind it, and rises again.</summary>
    public Motion Between(Action change, float seconds = FadeTime)
    {
        changes.Add(change);
        if (changes.Count > 1) return scene!;
        return scene = Run(Scene());

        IEnumerable<Wait> Scene()
        {
            yield return Fall(seconds);
            Change();
            yield return Stage.Screen.Prepare();
            yield return Rise(seconds);
        }
    }

    protected override void Draw(SKCanvas canvas)
    {
        if (Darkness > 0) canvas.Box(0, 0, Width, Height, Color.Fade(Darkness));
    }

    /// <summary>A change may ask for another one: that happens in the same dark.</summary>
    void Change()
    {
        while (changes.Count > 0)
        {
            var change = changes[0];
            changes.RemoveAt(0);
            change();
        }
    }

    Tween Darken(float darkness, float seconds)
    {
        moving?.Stop();
        var start = Darkness;
        var tween = Animate(seconds, at => Darkness = float.Lerp(start, darkness, at), Ease.InOutSine).Unscaled();
        moving = tween;
        return tween;
    }
}
