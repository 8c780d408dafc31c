using LanternStreet.Core.Data.Checks;

namespace LanternStreet.Tests.Core.Data;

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
    public void A_question_has_four_different_answers_of_which_one_is_right(string options, string answer, string mistake)
    {
        var columns = options.Split(' ').Zip("ABCD", (option, letter) => option.Split('|') is [var own, var english]
            ? $"""
              "itemOption{letter}":"{own}","itemOption{letter}_eng":"{english}"
              """
            : $"""
              "itemOption{letter}":"{option}"
              """);

        AssertMistake(mistake, $$"""{"itemId":1,"itemType":1,{{string.Join(',', columns)}},"itemAnswer":"{{answer}}"}""");
    }

    [Theory]
    [InlineData("12", "", "")]
    [InlineData("Moon", "nootm", "")]
    [InlineData("Moon", "notm", "itemAllOption lacks o")]
    [InlineData("moon", "nootm", "must begin with a capital")]
    [InlineData("", "", "Nothing stands in itemAnswer")]
    public void An_answer_to_write_can_be_put_together(string answer, string tray, string mistake) =>
        AssertMistake(mistake, $$"""{"itemId":1,"itemType":2,"itemAnswer":"{{answer}}","itemAllOption":"{{tray}}"}""");

    [Fact]
    public void The_picture_of_a_question_is_drawn() =>
        AssertMistake("no art/exam/unicorn.svg", """{"itemId":1,"itemImageName":"exam/unicorn"}""");

    static void AssertMistake(string mistake, string row)
    {
        var faults = ContentFixture.With([("Item", row)], folder => ContentCheck.Mistakes(folder, folder));

        if (mistake == "") Assert.Empty(faults);
        else Assert.Contains(faults, fault => fault.Message.Contains(mistake));
    }
}
