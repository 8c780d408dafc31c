using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.GameCompany.Release;

/// <summary>One reviewer's verdict in the newspaper: who it is, the comment, the stars and the score.</summary>
sealed class VerdictRow : Row
{
    const float PortraitSize = 92;
    const float ScoreWidth = 92;
    const float AppearSeconds = .22f;

    readonly GameStage game;
    readonly Column words;
    readonly Label commentLabel;
    readonly HalfStars stars;
    readonly Label scoreLabel;
    readonly int score;

    public VerdictRow(GameStage game, int contactId, int score) : base(Gap.Block)
    {
        this.game = game;
        commentLabel = Paper.PrintedLabel("", 26, bold: true);
        this.score = score;
        stars = new HalfStars { Score = score };
        scoreLabel = Paper.PrintedLabel($"{score}", 56, bold: true).Centered();
        Add(new Portrait(ContactAppearance.Of(contactId), PortraitSize));
        words = new Column(Gap.Tiny)
        {
            new Row(Gap.Inner)
            {
                Paper.PrintedLabel(game.DataManager.GetContactNameById(contactId), 22).ShrinkToFit().Grow(),
                stars,
            },
            commentLabel,
        };
        Add(words.Grow());
        Add(new Column { scoreLabel }.FixedWidth(ScoreWidth));
        AlignChildren = Alignment.Center;
    }

    /// <summary>Hides the verdict until <see cref="Reveal"/>. Its reviewer stays visible.</summary>
    public void Hide()
    {
        words.Opacity = 0;
        scoreLabel.Opacity = 0;
    }

    public IEnumerable<Wait> Reveal()
    {
        Stage.Sound.Play(Sfx.Drop);
        yield return words.FadeTo(1, AppearSeconds);
        yield return stars.Reveal();
        scoreLabel.Opacity = 1;
        scoreLabel.Pop(.5f);
        Stage.Sound.Play(score >= GameReviewRules.GoodScore ? Sfx.Right : Sfx.Miss);
    }

    /// <summary>Shows the comment, and the score with what a sponsor's clip has added.</summary>
    /// <param name="commentId">A text of GameCommon.</param>
    /// <param name="bonus">The bonus of the clip, or 0.</param>
    public void Show(int commentId, int bonus)
    {
        commentLabel.Text = game.StudioText(commentId);
        stars.Score = score + bonus;
        scoreLabel.Text = $"{score + bonus}";
        if (OnStage && bonus > 0) scoreLabel.Pop(.5f);
    }
}
