/*
 * Shows a score as a bar measured against the last star score, with each star at its own share of
 * the length. ShowStart sets the star scores and jumps to a score, while Show lets the bar run to
 * a new one. Both first stop the motion named after Show, since an older run would go on
 * overwriting shownScore.
 */
namespace LanternStreet.Game.MiniGames.Puzzle.Match3;

/// <summary>A bar that fills with the score. Its three stars light up where their scores are.</summary>
sealed class StarMeter : Element
{
    const float BarHeight = 22;
    const float StarSize = 40;

    /// <summary>
    /// Draw divides by the last score, so the array must not be empty and its last entry must be
    /// above zero, even before ShowStart.
    /// </summary>
    int[] scores = [1, 2, 3];
    float shownScore;
    int stars;

    public StarMeter() => FixedHeight = StarSize + 4;

    /// <summary>Starts a level with dark stars, except those that the score has reached already.</summary>
    public void ShowStart(int[] starScores, int score)
    {
        StopMotions(nameof(Show));
        scores = starScores;
        shownScore = score;
        stars = starScores.Count(needed => score >= needed);
        Redraw();
    }

    public void Show(int score)
    {
        StopMotions(nameof(Show));
        // Starts from what is on screen, so a run that is cut short goes on without a jump.
        var from = shownScore;
        Animate(.4f, t =>
        {
            shownScore = float.Lerp(from, score, t);
            Redraw();
        }, Ease.OutCubic).Named(nameof(Show));
        // Counts with the new score and not with the moving one, so stars light up before the bar
        // arrives. Two stars at once make one sound.
        var reached = scores.Count(needed => score >= needed);
        if (reached > stars) Stage.Sound.Play(Sfx.StarLights);
        stars = reached;
    }

    protected override void Draw(SKCanvas canvas)
    {
        var top = (Height - BarHeight) / 2;
        canvas.Box(0, top, Width, BarHeight, Colors.Rgb(0x1f1a3d), BarHeight / 2);
        var filled = Math.Clamp(shownScore / scores[^1], 0, 1) * Width;
        if (filled > BarHeight)
            canvas.GradientBox(0, top, filled, BarHeight, Colors.Rgb(0xffd166), Colors.Rgb(0xf5a623), BarHeight / 2);
        foreach (var (index, needed) in scores.Index())
        {
            // With scores of 1000, 2000 and 4000 and a width of 400, the stars stand at 100, 200
            // and 380, because the last is held back by half its size.
            var x = Math.Min((float)needed / scores[^1] * Width, Width - StarSize / 2);
            // Right only if the scores ascend, because stars is a count and not a list of those
            // reached.
            var isLit = index < stars;
            canvas.Icon("star", x, Height / 2 + 2, StarSize + 4, Theme.Shadow.Fade(.8f));
            canvas.Icon("star", x, Height / 2, StarSize, isLit ? Colors.Rgb(0xffe08a) : Colors.Rgb(0x7a6fa8));
        }
    }
}
