namespace LanternStreet.Game.Career.Market;

/// <summary>A stall of the market: its boss behind the counter, and on the board what there is to do and to earn.</summary>
sealed class Stall : Pressable
{
    readonly Booth booth;

    /// <param name="game">Where it stands.</param>
    /// <param name="employer">Whose it is.</param>
    /// <param name="isNear">In the front row things are larger.</param>
    /// <param name="closed">What is written on the blind of a stall that does not hire yet.</param>
    /// <param name="mark">Hangs from the awning.</param>
    public Stall(GameStage game, Employer employer, bool isNear, string? closed = null, Element? mark = null)
    {
        var job = employer.Rungs(game.GameData).First();
        FixedHeight = isNear ? 464 : 376;
        var color = employer.Color;
        CornerRadius = Corner.Card;
        booth = new Booth(employer, isNear ? .68f : .5f, closed).Grow();
        Add(new Column
        {
            mark == null ? booth : new ZStack { booth, mark.AlignSelf(Alignment.End) }.Grow(),
            new Column(Gap.Tiny)
            {
                new Label(employer.Name(game), isNear ? TextStyle.Head : TextStyle.Lead, color.Darken(.2f)).Centered().ShrinkToFit(),
                new Label(game.Text(employer.WorkText), isNear ? TextStyle.Body : TextStyle.Note).Centered(),
                new Space(),
                new Row(Gap.Tight)
                {
                    new Icon("coin", 20, Theme.Gold),
                    new Label($"{job.money:#,0}/{game.Text(68981)}", TextStyle.Note.Strong, Theme.Price),
                    new Icon("clock", 19, Theme.Soft),
                    new Label($"{job.StartWorkHour}–{job.EndWorkHour}", TextStyle.Note.Strong, Theme.Soft),
                }.AlignSelf(Alignment.Center),
            }.WithSurface(Booth.Counter(color), new Padding(Gap.Edge, 26, Gap.Edge, 18)).FixedHeight(isNear ? 182 : 168),
        }.Grow().AlignSelf(Alignment.Stretch));
    }

    protected override void OnHover(bool over)
    {
        base.OnHover(over);
        booth.Greet(over);
    }
}
