/*
 * Draws a target on a tile, with a badge across its lower edge that shows the count, or a tick at
 * zero. The constructor takes the first count and picks the picture. Later changes of the counter
 * show only when Count is set again, which redraws the tile.
 */
using LanternStreet.Core.MiniGames.Match3;

namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>The picture of a target, with a number or a tick in its corner.</summary>
sealed class TargetPicture : Element
{
    const float NumberHeight = 40;

    readonly TargetType type;
    readonly float size;

    public string PicturePath { get; }

    /// <summary>What is left to collect. 0 shows a tick.</summary>
    public int Count { get; set => SetAndRedraw(ref field, value); }

    public TargetPicture(TargetCounter target, FieldData field, float size)
    {
        type = target.Type;
        this.size = size;
        Count = target.Count;
        // A sugar or crate target needs at least one such block in the field: PathOf looks for the
        // most frequent number of layers, and MaxBy throws if there is nothing to compare.
        PicturePath = PieceDrawing.PathOf(type, field);
        CanShrink = false;
    }

    /// <summary>
    /// The lower half of the badge hangs below the tile, so a size of 80 needs a height of 100. The
    /// offered width has no influence.
    /// </summary>
    protected override SKSize Measure(float width) => new(size, size + NumberHeight / 2);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.GradientBox(0, 0, size, size, Colors.Rgb(0x5d4a8c), Colors.Rgb(0x43346d), Corner.Picture);
        var margin = size * .1f;
        if (type == TargetType.Score) canvas.Icon("star", size / 2, size / 2, size * .66f, Theme.Gold);
        else canvas.DrawArt(PicturePath, SKRect.Create(margin, margin, size - 2 * margin, size - 2 * margin));

        var top = size - NumberHeight / 2;
        if (Count == 0)
        {
            canvas.Dot(size / 2, top + NumberHeight / 2, NumberHeight / 2, Theme.Good);
            canvas.Icon("check", size / 2, top + NumberHeight / 2, NumberHeight * .7f, SKColors.White);
            return;
        }
        var text = Paragraph.Layout($"{Count}", TextStyle.Lead, Stage.Language);
        // At least as wide as high, so a short number gets a round badge and a long one stretches
        // it.
        var width = Math.Max(NumberHeight, text.Width + Gap.Block);
        canvas.Box((size - width) / 2, top, width, NumberHeight, Colors.Rgb(0xfff3d0), NumberHeight / 2);
        text.Draw(canvas, size / 2, top + (NumberHeight - text.Height) / 2, Theme.Text, Align.Center);
    }
}
