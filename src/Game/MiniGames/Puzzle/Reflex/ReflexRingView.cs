using LanternStreet.Core.MiniGames.Reflex;

namespace LanternStreet.Game.MiniGames.Puzzle.Reflex;

/// <summary>The ring and the pointer, as a run has left them.</summary>
sealed class ReflexRingView : Node
{
    readonly Spin spin = new();
    readonly Picker picker = new();
    ZeroGameManager? run;

    public ReflexRingView()
    {
        Width = spin.Width;
        Height = spin.Height;
        picker.X = (Width - picker.Width) / 2;
        picker.Y = (Height - picker.Height) / 2;
        Add(spin);
        Add(picker);
    }

    public void Show(ZeroGameManager shownRun)
    {
        run = shownRun;
        ShowTarget();
        Turn();
    }

    /// <summary>Follows the ring. Call it after every step.</summary>
    public void Turn() => spin.Rotation = run!.Angle;

    /// <summary>Shows the next colour after a hit.</summary>
    public void ShowHit()
    {
        ShowTarget();
        picker.Pop(.14f, .3f);
        picker.Burst(ParticleStyle.Stars, 8);
    }

    public void ShowMiss() => Tremble();

    void ShowTarget()
    {
        picker.Target = ReflexColor.All[run!.choosenID];
        picker.Count = run.CountDown;
    }
}
