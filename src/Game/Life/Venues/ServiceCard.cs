using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Venues;

/// <summary>
/// Something that a venue offers: how it looks, how long it takes, what it does, and one button. What is missing for it stands
/// below in plain words.
/// </summary>
sealed class ServiceCard : Card
{
    const int HoursLong = 82017;
    const int Abreast = 2;
    const float Rim = 10;
    const float Between = 6;
    const float TwoLines = 66;

    readonly bool isMissing;

    /// <param name="game">Where the texts are.</param>
    /// <param name="picture">How it looks.</param>
    /// <param name="title">What it is.</param>
    /// <param name="hours">How long it takes.</param>
    /// <param name="action">The button that gets it.</param>
    /// <param name="outcomes">What it does.</param>
    /// <param name="missing">Why it can't be had now, if there is a reason.</param>
    /// <param name="mark">Something small on the picture.</param>
    public ServiceCard(GameStage game, Element picture, string title, int hours, Button action, IEnumerable<Outcome> outcomes,
        string missing = "", Badge? mark = null) : base(gap: Gap.Tight)
    {
        Padding = Gap.Inner;
        Add(new ZStack
        {
            picture.AlignSelf(Alignment.Stretch),
            new Column { new Chip($"{hours}{game.Text(HoursLong)}".TrimEnd(), Theme.Info, "clock") }.Padding(Rim).AlignSelf(Alignment.Start),
            mark == null ? null : new Column { mark }.Padding(Rim).AlignSelf(Alignment.End),
        }.Grow());
        Add(new Row(Gap.Tight) { new Label(title, TextStyle.Lead).ShrinkToFit().Grow(), action });
        Outcome[] does = [.. outcomes];
        // Two lines for everybody, so that neighbours have pictures of the same height.
        if (does.Length > 0) Add(new Flow(Between) { MinHeight = TwoLines }.WithChildren(does.Select(outcome => outcome.ToChip())));
        isMissing = missing != "";
        if (isMissing) Say(missing);
    }

    /// <summary>
    /// Offers side by side. Where something is missing for one of them the others keep that line free, so that all pictures are
    /// of one height.
    /// </summary>
    public static Grid SideBySide(params IEnumerable<ServiceCard> all)
    {
        ServiceCard[] offers = [.. all];
        if (offers.Any(offer => offer.isMissing))
        {
            foreach (var offer in offers.Where(offer => !offer.isMissing)) offer.Say(" ");
        }
        return new Grid(Abreast, Gap.Block).WithChildren(offers);
    }

    void Say(string words) => Add(new Label(words, TextStyle.Note.Strong, Theme.Bad));
}
