namespace LanternStreet.Game.Shell.Looks;

/// <summary>A tilted red stamp with one word, for contracts and certificates. It appears with <see cref="StampOn"/>.</summary>
sealed class DocumentStamp : Column
{
    static readonly SKColor InkColor = Colors.Rgb(0xd6304a);

    public DocumentStamp(string word)
    {
        Opacity = 0;
        Rotation = -9;
        Padding = (Gap.Wide, Gap.Tight);
        Surface = (canvas, _) =>
        {
            canvas.Frame(4, 4, Width - 8, Height - 8, InkColor, 16, 7);
            canvas.Frame(13, 13, Width - 26, Height - 26, InkColor, 9, 2);
        };
        Add(new Label(word, TextStyle.Figure, InkColor).Centered());
    }

    /// <summary>Plays the stamping: the stamp drops onto a paper, which shakes.</summary>
    public void StampOn(Node paper)
    {
        Opacity = 1;
        Scale = 3;
        ScaleTo(1, .18f, Ease.InCubic).Then(() =>
        {
            paper.Tremble(9);
            Stage.Sound.Play(Sfx.Stamp);
        });
    }
}
