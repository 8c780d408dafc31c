using static LanternStreet.Tests.Core.TestLife;

namespace LanternStreet.Tests.Core.Life;

/// <summary>Playing with a pet, feeding it and treating it.</summary>
public class PetRulesTests
{
    const int Dog = 70;

    readonly DataManager life = CreateLife();
    readonly MyPet dog = new()
    {
        id = Dog,
        type = GoodsKind.Dog,
        status = PetStatus.Fed,
        hp = 2,
        pressValue = 8,
        playTimes = 1,
        feedTimes = 1,
        treatTimes = 1,
    };

    public PetRulesTests()
    {
        life.PlayerData.SetDate(month: 2, day: 1, hour: 6);
        life.PlayerData.pet_dog = dog;
    }

    [Fact]
    public void Playing_lowers_the_pressure_once_a_day_and_needs_a_fed_pet()
    {
        life.PlayerData.press = 50;
        Assert.Equal(-8, life.Pets.Play(dog).Pressure);
        Assert.Equal(Refusal.Of(PetRules.Txt.PlayedToday), PetRules.RefusalOfPlaying(dog));

        life.ChangeDate(0, 0, 1, 0, 0);
        Assert.Null(PetRules.RefusalOfPlaying(dog));
        life.ChangeDate(0, 0, 0, 1, 0);
        Assert.Equal(Refusal.Of(PetRules.Txt.TooHungryToPlay), PetRules.RefusalOfPlaying(dog));
    }

    [Theory]
    [InlineData(0)] // before it gets hungry at 7:00
    [InlineData(1)]
    public void One_meal_of_its_own_food_lasts_a_pet_for_the_day(int hoursBeforeMeal)
    {
        life.ChangeDate(0, 0, 0, hoursBeforeMeal, 0);
        life.AddProp(GoodsId.CatFood, 1);
        Assert.Equal(Refusal.Of(PetRules.Txt.NoFood), life.Pets.RefusalOfFeeding(dog));

        life.AddProp(GoodsId.DogFood, 2);
        life.Pets.Feed(dog);
        Assert.Equal(Refusal.Of(PetRules.Txt.FedToday), life.Pets.RefusalOfFeeding(dog));
        Assert.False(life.checkPropNumById(GoodsId.DogFood, 2));

        life.ChangeDate(0, 0, 0, 1, 0);
        life.ChangeDate(0, 0, 0, 20, 0);
        Assert.Equal((2, PetStatus.Fed), (dog.hp, dog.status));
    }

    [Fact]
    public void A_pet_that_leaves_at_midnight_is_a_reminder_until_it_is_fed()
    {
        dog.hp = 1;
        Assert.False(IsReminded());

        life.ChangeDate(0, 0, 0, 1, 0);
        Assert.True(IsReminded());

        life.AddProp(GoodsId.DogFood, 1);
        life.Pets.Feed(dog);
        Assert.False(IsReminded());

        bool IsReminded() => life.CurrentReminders.Any(remind => remind.type == RemindType.Pet);
    }

    [Fact]
    public void Medicine_restores_all_hearts_once_a_day()
    {
        Assert.Equal(Refusal.Of(PetRules.Txt.NoMedicine), life.Pets.RefusalOfTreating(dog));
        life.AddProp(GoodsId.PetMedicine, 1);

        life.Pets.Treat(dog);

        Assert.Equal((4, false), (dog.hp, life.checkPropById(GoodsId.PetMedicine)));
        Assert.Equal(Refusal.Of(PetRules.Txt.TreatedToday), life.Pets.RefusalOfTreating(dog));
    }
}
