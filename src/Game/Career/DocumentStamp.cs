namespace LanternStreet.Game.Career;

/// <summary>A stamp in red ink, never quite straight.</summary>
sealed class DocumentStamp : Column
{
    static readonly SKColor Ink = Colors.Rgb(0xd6304a);

    public DocumentStamp(string word)
    {
        Rotation = -9;
        Padding = (Gap.Wide, Gap.Tight);
        Surface = (canvas, on) =>
        {
            canvas.Frame(4, 4, on.Width - 8, on.Height - 8, Ink, 16, 7);
            canvas.Frame(13, 13, on.Width - 26, on.Height - 26, Ink, 9, 2);
        };
        Add(new Label(word, TextStyle.Figure, Ink).Centered());
    }

    /// <summary>Comes down on a paper, which trembles.</summary>
    public void Land(Node paper)
    {
        Scale = 3;
        ScaleTo(1, .18f, Ease.InCubic).Then(() => paper.Tremble(9));
        Stage.Sound.Play("knock");
    }
}
