using LanternStreet.Engine.Figures;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Tests.Shell.Looks;

public class PlayerLookTests
{
    [Fact]
    public void Saved_numbers_select_the_parts_and_colours_of_the_figure()
    {
        var person = PlayerAppearance.Of(new PlayerData { dressData = [2, 1, 2, 3, 1, 3, 0], bodyData = [2, 3, 2, 5] });

        Assert.Equal(
            ["f02-long", "01-soft", "02-round", "03-thick", "01-round", "01-tee"],
            LookChoices.Slots.SkipLast(1).Select(slot => person.Look[slot]));
        Assert.False(person.Look.ContainsKey("glasses"));
        Assert.Equal(("man", "fbd0b0", "2f2744", "5aa9e6"),
            (person.Body, person.Colours["skin"], person.Colours["hair"], person.Colours["cloth"]));
    }

    // Saves store positions in these lists, so a part inserted in the middle would change saved looks.
    [Theory]
    [InlineData("hair", 28, "m08-bald")]
    [InlineData("face", 11, "12-lean")]
    [InlineData("nose", 10, "10-bridge")]
    [InlineData("brows", 10, "10-faint")]
    [InlineData("eyes", 14, "14-tired")]
    [InlineData("clothes", 28, "28-dinner")]
    [InlineData("glasses", 7, "07-small")]
    public void Existing_parts_keep_their_numbers(string slot, int number, string part) =>
        Assert.Equal(part, Wardrobe.Shared.Choices.ForPlayer.Parts[slot][number - 1]);

    [Theory]
    [InlineData]
    [InlineData(0, 0, 0, 0, 0, 0, 0)]
    [InlineData(99, -4, int.MaxValue, int.MinValue, 99, 99, 99)]
    public void Missing_or_invalid_numbers_become_the_first_choice(params int[] saved)
    {
        var look = PlayerLook.Of(new PlayerData { dressData = [.. saved], bodyData = [.. saved] });
        var life = TestGame.Create().DataManager;
        look.SaveTo(life);

        Assert.Equal([1, 1, 1, 1, 1, 1, 0], life.PlayerData.dressData);
        Assert.Equal([1, 1, 1, 1], life.PlayerData.bodyData);
    }

    [Theory]
    [InlineData(LookTrait.Hair, 28, 1, 1)]
    [InlineData(LookTrait.Hair, 1, -1, 28)]
    [InlineData(LookTrait.Glasses, 0, -1, 7)]
    [InlineData(LookTrait.Glasses, 7, 1, 0)]
    [InlineData(LookTrait.Glasses, 1, -1, 0)]
    public void Stepping_through_the_choices_wraps_around(LookTrait trait, int from, int step, int to)
    {
        var look = new PlayerLook { [trait] = from };
        look.Step(trait, step);
        Assert.Equal(to, look[trait]);
    }

    [Fact]
    public void Changing_the_body_replaces_only_the_parts_that_do_not_suit_it()
    {
        var look = new PlayerLook { [LookTrait.Hair] = 1, [LookTrait.Clothes] = 2, [LookTrait.Eye] = 9 };
        look.ChangeBody(2);
        var parts = look.ToPerson().Look;
        Assert.Equal(("m02-tousled", "02-hoodie", "09-calm"), (parts["hair"], parts["clothes"], parts["eyes"]));
    }

    [Fact]
    public void Hair_and_clothes_come_back_with_the_body_that_they_suit()
    {
        var look = new PlayerLook { [LookTrait.Hair] = 1, [LookTrait.Clothes] = 12 };
        look.ChangeBody(2);
        look = look.Copy();
        look.ChangeBody(4);
        look.ChangeBody(1);
        Assert.Equal((1, 12), (look[LookTrait.Hair], look[LookTrait.Clothes]));

        look.ChangeBody(2);
        look[LookTrait.Hair] = 4;
        look.ChangeBody(1);
        Assert.Equal((4, 12), (look[LookTrait.Hair], look[LookTrait.Clothes]));
    }
}
