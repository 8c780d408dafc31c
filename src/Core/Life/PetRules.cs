namespace LanternStreet.Core.Life;

/// <summary>The dog and the cat. They get hungry every morning, and are lost after too many days without food.</summary>
public sealed class PetRules(DataManager life)
{
    public const int MaxHearts = 4;

    PlayerData Player => life.PlayerData;

    /// <summary>The pets that the player has, the dog first.</summary>
    public IEnumerable<MyPet> All => new[] { Player.pet_dog, Player.pet_cat }.OfType<MyPet>();

    public static bool IsHungry(MyPet pet) => pet.status == PetStatus.Hungry;

    /// <summary>Whether a pet has lost hearts. Only medicine restores them.</summary>
    public static bool IsIll(MyPet pet) => pet.hp < MaxHearts;

    /// <summary>Whether a pet is lost at midnight unless it is fed.</summary>
    public static bool IsAboutToLeave(MyPet pet) => IsLostIn(pet, days: 1);

    /// <summary>Whether a pet is lost if nobody feeds it for so many days.</summary>
    public static bool IsLostIn(MyPet pet, int days) => IsHungry(pet) && pet.hp <= days;

    /// <summary>Names the pets that are lost if nobody feeds them before so many midnights, one a line. Null if there are none.</summary>
    public string? WarningOfLoss(int midnights)
    {
        var warnings = All.Where(pet => IsLostIn(pet, midnights))
            .Select(pet => string.Format(life.GetCommonContentById(Txt.LeavesTonight), life.GetPropName(pet.id)));
        return string.Join('\n', warnings) is { Length: > 0 } text ? text : null;
    }

    /// <summary>Says that the pets cannot be fed without a home. Null if there are none.</summary>
    public string? NeedOfHome
    {
        get
        {
            var names = string.Join(life.GetCommonContentById(SharedTxt.ListSeparator), All.Select(pet => life.GetPropName(pet.id)));
            return names == "" ? null : string.Format(life.GetCommonContentById(Txt.NeedHome), names);
        }
    }

    /// <summary>The goods id of the food that a pet eats.</summary>
    public static int FoodOf(MyPet pet) => pet.type == GoodsKind.Dog ? GoodsId.DogFood : GoodsId.CatFood;

    /// <summary>Why the player cannot play with a pet now, or null.</summary>
    public static Refusal? RefusalOfPlaying(MyPet pet)
    {
        if (IsHungry(pet)) return Refusal.Of(Txt.TooHungryToPlay);
        return pet.playTimes > 0 ? null : Refusal.Of(Txt.PlayedToday);
    }

    /// <summary>Plays with a pet, without any check. Returns what really changed for the player.</summary>
    public StatChange Play(MyPet pet)
    {
        pet.playTimes--;
        return life.ChangePlayerPro(new StatChange(Pressure: -pet.pressValue));
    }

    /// <summary>Why a pet cannot be fed now, or null.</summary>
    public Refusal? RefusalOfFeeding(MyPet pet)
    {
        if (pet.feedTimes <= 0) return Refusal.Of(Txt.FedToday);
        return life.checkPropById(FoodOf(pet)) ? null : Refusal.Of(Txt.NoFood);
    }

    /// <summary>Why a pet that is lost at midnight cannot be fed with what the player carries, or null.</summary>
    public Refusal? RefusalOfSaving => All.Where(IsAboutToLeave).Select(RefusalOfFeeding).FirstOrDefault(refusal => refusal != null);

    /// <summary>The food that such a pet needs and the player does not have, or null.</summary>
    public Shop? MissingFood => All.Where(IsAboutToLeave).Select(FoodOf).Where(food => !life.checkPropById(food)).Select(life.GetGoodsDataById).FirstOrDefault();

    /// <summary>Feeds a pet from the backpack, without any check.</summary>
    public void Feed(MyPet pet)
    {
        life.UsePropById(FoodOf(pet));
        pet.feedTimes--;
        pet.status = PetStatus.Fed;
        // Otherwise a pet that has its only meal of the day before 7:00 would get hungry, and could not be fed.
        pet.statusChanged = true;
    }

    /// <summary>Why a pet cannot be treated now, or null.</summary>
    public Refusal? RefusalOfTreating(MyPet pet)
    {
        if (pet.treatTimes <= 0) return Refusal.Of(Txt.TreatedToday);
        return life.checkPropById(GoodsId.PetMedicine) ? null : Refusal.Of(Txt.NoMedicine);
    }

    /// <summary>Restores all hearts with medicine from the backpack, without any check. A healthy pet uses it up too.</summary>
    public void Treat(MyPet pet)
    {
        life.UsePropById(GoodsId.PetMedicine);
        pet.treatTimes--;
        pet.hp = Math.Max(pet.hp, MaxHearts);
    }

    /// <summary>Returns the goods id of a lost pet that the player has not been told about, and forgets it; or 0.</summary>
    public int TakeLostPet()
    {
        if (Player.lostPetIds is not [var goodsId, ..]) return 0;
        Player.lostPetIds.RemoveAt(0);
        return goodsId;
    }

    /// <summary>Makes the pets hungry, once a day.</summary>
    internal void MakeHungry()
    {
        MakeHungry(Player.pet_dog);
        MakeHungry(Player.pet_cat);
    }

    /// <summary>Hourly: sets the day's reminder of a pet that is lost at midnight.</summary>
    internal void RemindOfHunger()
    {
        if (!All.Any(IsAboutToLeave) || Player.remindList.Exists(remind => remind.type == RemindType.Pet)) return;
        life.ReplaceReminder(RemindType.Pet, Txt.LeavesTonight);
    }

    /// <summary>Allows playing, feeding and treating again. A hungry pet loses a health point, and is removed at 0.</summary>
    internal void StartDay()
    {
        Player.pet_dog = StartDay(Player.pet_dog);
        Player.pet_cat = StartDay(Player.pet_cat);
    }

    // Without the flag, a pet that is fed at 7:00 would be hungry again at 7:30.
    static void MakeHungry(MyPet? pet)
    {
        if (pet is null || pet.statusChanged) return;
        pet.status = PetStatus.Hungry;
        pet.statusChanged = true;
    }

    /// <summary>Returns the pet, or null if it is lost.</summary>
    MyPet? StartDay(MyPet? pet)
    {
        if (pet is null) return null;
        pet.statusChanged = false;
        pet.playTimes = 1;
        pet.feedTimes = 1;
        pet.treatTimes = 1;
        if (pet.status != PetStatus.Hungry) return pet;

        pet.hp--;
        if (pet.hp > 0) return pet;
        life.RemoveProp2ById(pet.id);
        Player.lostPetIds.Add(pet.id);
        return null;
    }

    public static class Txt
    {
        public const int PlayedToday = 15178;
        public const int FedToday = 15179;
        public const int TreatedToday = 15180;
        public const int NoFood = 15181;
        public const int NoMedicine = 15182;
        public const int TooHungryToPlay = 736700;
        public const int LeavesTonight = 736717;
        public const int NeedHome = 755007;
    }
}
