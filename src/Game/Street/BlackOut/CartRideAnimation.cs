using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>Somebody from the street wheels the sleeping role home.</summary>
sealed class CartRideAnimation : NightStreetAnimation
{
    const float Behind = 318;

    readonly PersonView friend;
    readonly HandcartView trolley;

    /// <param name="game">Whose role sleeps.</param>
    /// <param name="contact">Who pushes; 0 for whoever happened to be there.</param>
    public CartRideAnimation(GameStage game, int contact) : base(game)
    {
        var anybody = game.GameData.AllContacts.ElementAt(game.Random.Next(game.GameData.AllContacts.Count)).id;
        var who = Wardrobe.Shared.GetPerson((contact == 0 ? anybody : contact).ToString());
        friend = Join(Figure(who).StandAt(Middle - Behind, Road));
        friend.Play("walk");
        trolley = Join(new HandcartView(Figure(PlayerAppearance.Of(game.PlayerData))) { X = Middle, Y = Road });
    }

    protected override void Stop()
    {
        friend.Play("stand");
        trolley.Stop();
    }
}
