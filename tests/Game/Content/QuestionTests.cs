/*
 * Checks the rules for exam questions by building a single Item row and passing it to FindErrors.
 * Multiple choice rows are put together from a compact list of options, fill-in rows from an
 * answer and the characters offered for it.
 */
using LanternStreet.Tests.Content.Checks;

namespace LanternStreet.Tests.Content;

public class QuestionTests
{
    [Theory]
    [InlineData("1 2 3 4", "3", "")]
    [InlineData("1 2 3 4", "5", "0 options are the answer")]
    [InlineData("1 2 2 4", "2", "2 options are the answer")]
    [InlineData("1 2 3 3", "1", "not four different texts")]
    [InlineData("猫|cat 狗|dog 鸭|duck 鱼", "狗", "can't choose \"鱼\"")]
    [InlineData("猫|cat 狗|dog 鸭|duck 鱼|cat", "狗", "in English are not four different texts")]
    [InlineData("猫|cat 狗|dog 鸭|duck 鱼|the-fish-that-is-right", "鱼", "in English is much longer")]
    public void A_question_has_four_different_answers_of_which_one_is_right(string options, string answer, string error)
    {
        // The first option "猫|cat" becomes itemOptionA "猫" and itemOptionA_eng "cat". An option
        // without a bar fills just the first column, which is how the case with "鱼" leaves out the
        // English.
        var columns = options.Split(' ').Zip("ABCD", (option, letter) => option.Split('|') is [var chinese, var english]
            ? $"""
              "itemOption{letter}":"{chinese}","itemOption{letter}_eng":"{english}"
              """
            : $"""
              "itemOption{letter}":"{option}"
              """);

        AssertError(error, $$"""{"itemId":1,"itemType":1,{{string.Join(',', columns)}},"itemAnswer":"{{answer}}"}""");
    }

    /// <summary>
    /// The tray may hold more than the answer needs, and case is ignored: "nootm" spells "Moon"
    /// with a t left over. "notm" has one o where two are needed. An empty tray passes for "12".
    /// </summary>
    [Theory]
    [InlineData("12", "", "")]
    [InlineData("Moon", "nootm", "")]
    [InlineData("Moon", "notm", "itemAllOption lacks o")]
    [InlineData("moon", "nootm", "must begin with a capital")]
    [InlineData("", "", "No text in itemAnswer")]
    public void A_fill_in_answer_can_be_spelled_with_its_characters(string answer, string tray, string error) =>
        AssertError(error, $$"""{"itemId":1,"itemType":2,"itemAnswer":"{{answer}}","itemAllOption":"{{tray}}"}""");

    [Fact]
    public void A_missing_picture_of_a_question_is_reported() =>
        AssertError("no art/exam/unicorn.svg", """{"itemId":1,"itemImageName":"exam/unicorn"}""");

    static void AssertError(string error, string row)
    {
        var faults = ContentFixture.With([("Item", row)], ContentChecks.FindErrors);

        // A valid question may cause no fault at all, while a faulty one may cause others besides
        // the expected one.
        if (error == "") Assert.Empty(faults);
        else Assert.Contains(faults, fault => fault.Message.Contains(error));
    }
}
