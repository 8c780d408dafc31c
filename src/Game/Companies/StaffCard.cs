namespace LanternStreet.Game.Companies;

/// <summary>
/// A person in a list: portrait, name, job and some numbers. The numbers of all cards in a list stand below each other, so that
/// people can be compared at a glance.
/// </summary>
sealed class StaffCard : Card
{
    const float PortraitSize = 76;
    const float MarkSize = 34;
    const float NumberWidth = 102;

    /// <param name="person">The look.</param>
    /// <param name="name">The name.</param>
    /// <param name="jobId">The <see cref="StaffJob"/>.</param>
    /// <param name="note">The line below the name.</param>
    /// <param name="numbers">What to compare. Use the same ones for all cards of a list.</param>
    /// <param name="action">A control at the right, or null.</param>
    /// <param name="mark">A badge below the name, or null.</param>
    public StaffCard(
        Person person, string name, int jobId, string note, IEnumerable<StaffNumber> numbers, Element? action = null, Element? mark = null)
    {
        Padding = (Gap.Inner, Gap.Tight);
        Add(new Row(Gap.Block)
        {
            new Portrait(person, PortraitSize, StaffJobStyle.Of(jobId).CreateMark(MarkSize)),
            new Column(Gap.Tiny)
            {
                new Label(name, TextStyle.Lead).ShrinkToFit(),
                new Row(Gap.Tight) { new Label(note, TextStyle.Tiny, Theme.Soft).ShrinkToFit(), mark },
            }.Grow(),
        }.WithChildren(numbers.Select(CreateNumber)).WithChildren(action));
    }

    static CaptionedNumber CreateNumber(StaffNumber number)
    {
        var view = new CaptionedNumber(NumberWidth).Show(number.Caption, number.Text, number.IsWarning ? Theme.Bad : Theme.Text);
        view.Add(new Meter(number.Share, number.Color, 8));
        return view;
    }
}
