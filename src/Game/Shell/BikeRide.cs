using LanternStreet.Engine.Drawing;
using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;
using LanternStreet.Engine.Text;
using SkiaSharp;

namespace LanternStreet.Game.Shell;

/// <summary>Somebody cycles along the street and is there in two seconds. Below stands something worth knowing.</summary>
sealed class BikeRide : Node
{
    const int FirstTip = 200001, Tips = 10;
    const float Seconds = 2;

    public BikeRide(GameStage game)
    {
        (Width, Height) = (Stage.Width, Stage.Height);
        Touchable = true;
        Add(new Label(game.Text(FirstTip + game.Dice.Next(Tips)), TextStyle.Head, SKColors.White)
            .Centered().Docked(Place.Middle, Place.End).Apart(new Padding(0, 0, 0, 80)));
    }

    public Tween Start() => Animate(Seconds, _ => { }, Ease.Linear);
}
