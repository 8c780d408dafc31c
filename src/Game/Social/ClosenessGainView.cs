namespace LanternStreet.Game.Social;

/// <summary>What has brought somebody closer and by how much. It can be read for a moment, then flies where it belongs.</summary>
sealed class ClosenessGainView : Row
{
    const int Position = 11339;
    const float Above = 128;
    const float TimeToRead = 1.1f;
    const float TimeToFly = .35f;

    public ClosenessGainView(GameStage game, CloseChange change) : base(Gap.Tight)
    {
        this.WithSurface(Surfaces.Dark, (Gap.Block, Gap.Tight));
        Add(new Icon("heart", 26, Colors.Rgb(0xff8fab)));
        Add(new Label($"{game.Text(Reason(change.Source))} {change.Gained:+0;−0;+0}".Trim(), TextStyle.Lead, SKColors.White));
        if (change.JobBonus > 0)
            Add(new Label($"{game.Text(Position)} +{change.JobBonus}", TextStyle.Lead, Colors.Rgb(0xffd98a)));
    }

    /// <summary>Rises above a heart and falls into it.</summary>
    public void Fly(Node heart, Action landed)
    {
        var air = heart.Stage.Overlay.AddChild(new Node { X = heart.StageCenter.X, Y = heart.StageCenter.Y - Above });
        air.Add(this);
        air.Run(Flight());

        IEnumerable<Wait> Flight()
        {
            air.Scale = 0;
            yield return air.ScaleTo(1, .25f, Ease.OutBack);
            yield return TimeToRead;
            air.ScaleTo(.2f, TimeToFly, Ease.InQuad);
            yield return air.MoveTo(air.X, air.Y + Above, TimeToFly, Ease.InBack);
            air.Remove();
            if (heart.OnStage) landed();
        }
    }

    static int Reason(CloseSource source) => source switch
    {
        CloseSource.Meeting => 11311,
        CloseSource.Manuscript => 14223,
        CloseSource.Reading => 11213,
        CloseSource.Drink => 11357,
        CloseSource.Film => 18050,
        CloseSource.Coffee => 18032,
        CloseSource.Training => 11211,
        CloseSource.Internet => 11212,
        CloseSource.Work => 11108,
        _ => 0,
    };
}
