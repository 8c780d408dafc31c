using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Engine.Interface;

/// <summary>A sentence about what the pointer rests on.</summary>
public sealed class Tooltip : Column
{
    const float Delay = .45f;

    Tooltip(string text)
    {
        Padding = (Gap.Block, Gap.Tight);
        MaxWidth = 380;
        Surface = Surfaces.Night;
        Dock = (Place.Start, Place.Start);
        Add(new Label(text, TextStyle.Note, SKColors.White));
    }

    /// <summary>Shows it beside a node, above or else below, until the pointer leaves.</summary>
    internal static void Await(Node over, string text) => over.After(Delay, () =>
    {
        var stage = over.Stage;
        var tip = new Tooltip(text);
        var box = over.StageBounds;
        var size = tip.Ask(Scene.Stage.Width);
        var x = Math.Clamp(box.MidX - size.Width / 2, Gap.Tight, Scene.Stage.Width - size.Width - Gap.Tight);
        var y = box.Top - size.Height - Gap.Inner;
        if (y < Gap.Tight) y = box.Bottom + Gap.Inner;
        tip.Margin = new Padding(x, y, 0, 0);
        stage.Notices.Add(tip);
        tip.Opacity = 0;
        tip.FadeTo(1, .12f);
    }).Named(nameof(Tooltip));

    internal static void Forget(Node over)
    {
        if (!over.OnStage) return;
        over.StopMotions(nameof(Tooltip));
        foreach (var tip in over.Stage.Notices.Children.OfType<Tooltip>().ToArray()) tip.Remove();
    }
}
