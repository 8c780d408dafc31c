namespace LanternStreet.Core.Life;

/// <summary>The dog and the cat. They get hungry every morning, and are lost after too many days without food.</summary>
public sealed class PetRules(DataManager life)
{
    PlayerData Player => life.PlayerData;

    /// <summary>Makes the pets hungry, once a day.</summary>
    internal void MakeHungry()
    {
        MakeHungry(Player.pet_dog);
        MakeHungry(Player.pet_cat);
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
        return null;
    }
}
