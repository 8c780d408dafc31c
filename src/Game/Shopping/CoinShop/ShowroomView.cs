using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Shopping.CoinShop;

/// <summary>The showroom: one car on a lit platform, and the player who admires it.</summary>
sealed class ShowroomView : Node
{
    const string RoomPath = "car/showroom";
    const float RoomWidth = 1512;
    const float RoomHeight = 540;
    const float PlayerScale = .72f;
    const float DriveSeconds = .7f;

    readonly SKRect platform = Art.Get(RoomPath, Light.Noon).Slot("car");
    readonly Node cars = new();
    readonly PersonView visitor;
    Node? shownCar;

    public ShowroomView(PlayerData player)
    {
        Width = RoomWidth;
        Height = RoomHeight;
        ClipsChildren = true;
        Add(new Picture(RoomPath, RoomWidth, RoomHeight) { Light = Light.Noon, Radius = Corner.Card });
        visitor = AddChild(new PersonView(PlayerAppearance.Of(player), PlayerScale));
        visitor.StandAt(Art.Get(RoomPath, Light.Noon).Slot("player"));
        Add(cars);
    }

    /// <summary>Drives the shown car out to the right, and another in from the left.</summary>
    public void DriveIn(string picturePath)
    {
        if (shownCar is { } leaving) leaving.MoveTo(Width, platform.Top, DriveSeconds / 2, Ease.InCubic).Then(leaving.Remove);

        var car = cars.AddChild(new Node { Width = platform.Width, Height = platform.Height });
        car.X = -platform.Width;
        car.Y = platform.Top;
        car.Add(new Picture(picturePath, platform.Width, platform.Height) { Light = Light.Noon, Radius = 0 });
        shownCar = car;
        Stage.Sound.Play(Sfx.Stripes);
        car.MoveTo(platform.Left, platform.Top, DriveSeconds, Ease.OutCubic).Then(() =>
        {
            car.Burst(ParticleStyle.Stars, 14);
            visitor.Play("happy", 1);
        });
    }
}
