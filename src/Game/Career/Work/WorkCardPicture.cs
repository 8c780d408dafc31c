using LanternStreet.Game.Career.Market;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Career.Work;

/// <summary>The picture of an event card: the player's workplace in the card's mood, with the thing that the text names.</summary>
sealed class WorkCardPicture : Element
{
    const float PictureHeight = 190;
    const float PictureRadius = 26;
    const float SubjectHeight = 146;
    const float SubjectBottom = 181;

    /// <summary>Wider subjects are drawn smaller, so that they stay clear of the question mark.</summary>
    const float MaxSubjectWidth = 184;

    readonly string background;
    readonly string colors;
    readonly string subject;
    readonly float pictureWidth;

    /// <param name="game">The stage.</param>
    /// <param name="employer">The player's employer.</param>
    /// <param name="card">The event. Null if nothing happened.</param>
    /// <param name="width">The width of the picture.</param>
    public WorkCardPicture(GameStage game, Employer employer, WorkCard? card, float width)
    {
        var mood = card switch
        {
            { AwaitsAnswer: true } => "question",
            { IsSetback: true } => "bad",
            _ => "good",
        };
        background = $"workcard/{employer.Art}-{mood}";
        subject = card?.Picture ?? "";
        colors = Daylight.TimeOf(game.PlayerData) + (subject == "" ? "" : "--things:none");
        pictureWidth = width;
        CanShrink = false;
        BitmapCacheMargin = 0;
    }

    protected override SKSize Measure(float width) => new(pictureWidth, PictureHeight);

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(Bounds, PictureRadius), antialias: true);
        canvas.DrawArt(background, Bounds, cover: true, colors: colors);
        if (subject != "") canvas.DrawArt(subject, SubjectBounds());
        canvas.Restore();
    }

    SKRect SubjectBounds() => SKRect.Create(
        Bounds.MidX - MaxSubjectWidth / 2, Bounds.Top + SubjectBottom - SubjectHeight, MaxSubjectWidth, SubjectHeight);
}
