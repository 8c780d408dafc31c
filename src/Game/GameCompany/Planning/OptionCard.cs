using LanternStreet.Game.Companies;

namespace LanternStreet.Game.GameCompany.Planning;

/// <summary>A number of an option, such as its fee.</summary>
readonly record struct OptionNumber(string Caption, string Text);

/// <summary>
/// An option as wide as the list: a picture, a name, details and some numbers. The numbers of all cards stand below each other, so
/// that the options can be compared at a glance.
/// </summary>
sealed class OptionCard : Card
{
    public const float PictureSize = 132;

    const float NumberWidth = 124;

    /// <param name="picture">The picture, <see cref="PictureSize"/> wide.</param>
    /// <param name="name">The name of the option.</param>
    /// <param name="details">What else to know, below the name. Null elements are skipped.</param>
    /// <param name="numbers">What to compare. Use the same ones for all cards of a list.</param>
    public OptionCard(Element picture, string name, IEnumerable<Element?> details, params IEnumerable<OptionNumber> numbers)
    {
        Padding = Gap.Inner;
        Add(new Row(Gap.Block)
        {
            picture,
            new Column(Gap.Tight) { new Label(name, TextStyle.Head).ShrinkToFit() }.WithChildren(details).Grow(),
        }.WithChildren(numbers.Select(number => new CaptionedNumber(NumberWidth).Show(number.Caption, number.Text))));
    }
}
