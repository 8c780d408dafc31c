namespace LanternStreet.Game.Social;

/// <summary>A label that shows the source and the amount of a change in closeness.</summary>
sealed class ClosenessGainView : Column
{
    /// <summary>High enough to clear the action cards.</summary>
    const float HeightAboveHeart = 310;

    const float ReadSeconds = 1.1f;
    const float ReadSecondsWithNote = 2;
    const float FlySeconds = .35f;

    readonly float readSeconds;

    public ClosenessGainView(GameStage game, CloseChange change)
    {
        change = change.WithoutLoss;
        readSeconds = change.NewHeart ? ReadSecondsWithNote : ReadSeconds;
        this.WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight));
        var source = game.Text(SourceTextId(change.Source));
        var amounts = AddChild(new Row(Gap.Tight) { Justify = Alignment.Center });
        amounts.Add(new Icon("heart", 26, Colors.Rgb(0xff8fab)));
        amounts.Add(new Label($"{source} {change.Gained:+0;−0;+0}".Trim(), TextStyle.Lead, SKColors.White));
        if (change.JobBonus > 0)
            amounts.Add(new Label($"{game.Text(Txt.JobBonus)} +{change.JobBonus}", TextStyle.Lead, Colors.Rgb(0xffd98a)));
        var noteTextId = change.NewHeart ? Txt.HeartFull : change.Source == CloseSource.Meeting ? 0 : SharedTxt.Closeness;
        if (noteTextId != 0) Add(new Label(game.Text(noteTextId), TextStyle.Note, SKColors.White).Centered());
    }

    /// <summary>Shows the label above a heart for a moment, and then moves it into the heart.</summary>
    public void FlyInto(Node heart, Action onLanded)
    {
        var target = heart.StageCenter;
        var carrier = heart.Stage.Popups.AddEffect(new Node { X = target.X, Y = target.Y - HeightAboveHeart }, heart);
        carrier.Add(this);
        carrier.Run(RunFlight());

        IEnumerable<Wait> RunFlight()
        {
            carrier.Scale = 0;
            yield return Wait.Frame;
            // The layout has now set the width. A wide label moves to the left, so that it stays on the screen while it bounces.
            carrier.X = Math.Min(carrier.X, Stage.Width - Gap.Wide - Width / 2);
            yield return carrier.ScaleTo(1, .25f, Ease.OutBack);
            yield return readSeconds;
            carrier.ScaleTo(.2f, FlySeconds, Ease.InQuad);
            yield return carrier.MoveTo(target.X, carrier.Y + HeightAboveHeart, FlySeconds, Ease.InBack);
            carrier.Remove();
            if (heart.OnStage) onLanded();
        }
    }

    static int SourceTextId(CloseSource source) => source switch
    {
        CloseSource.Meeting => SharedTxt.Closeness,
        CloseSource.Manuscript => Txt.Manuscript,
        CloseSource.Reading => Txt.Reading,
        CloseSource.Drink => Txt.Drink,
        CloseSource.Film => Txt.Film,
        CloseSource.Coffee => Txt.Coffee,
        CloseSource.Training => Txt.Training,
        CloseSource.Internet => Txt.Internet,
        CloseSource.Work => SharedTxt.Work,
        _ => 0,
    };

    static class Txt
    {
        public const int Training = 11211;
        public const int Internet = 11212;
        public const int Reading = 11213;
        public const int JobBonus = 11339;
        public const int Drink = 11357;
        public const int Manuscript = 14223;
        public const int Coffee = 18032;
        public const int Film = 18050;
        public const int HeartFull = 742357;
    }
}
