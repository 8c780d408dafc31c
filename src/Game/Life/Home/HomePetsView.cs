using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Life.Home;

/// <summary>The player's dog and cat. They sit side by side, in front of the strip on which the player walks.</summary>
sealed class HomePetsView : Node
{
    const float PetSize = 170;

    readonly PlayerData player;
    readonly HomeRoomView room;

    public HomePetsView(PlayerData player, HomeRoomView room)
    {
        this.player = player;
        this.room = room;
        Width = Stage.Width;
        Height = Stage.Height;
        Refresh();
    }

    /// <summary>Shows the pets that the player has now, in the room's current light.</summary>
    public void Refresh()
    {
        Clear();
        if (room.Slot("pet") is not { } area) return;
        var top = area.Bottom - PetSize * (1 - ItemPicture.BelowGround);
        MyPet?[] pets = [player.pet_dog, player.pet_cat];
        foreach (var (index, pet) in pets.OfType<MyPet>().Index())
        {
            var bounds = SKRect.Create(area.Left + index * PetSize, top, PetSize, PetSize);
            Add(new FurniturePicture($"place/home/pet_{pet.id}", bounds, room.Light, room.Season));
        }
    }
}
