using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>A contact pushes the sleeping player home on a handcart.</summary>
sealed class CartRideAnimation : NightStreetAnimation
{
    const float PusherOffset = 318;

    readonly PersonView pusher;
    readonly HandcartView cart;

    /// <param name="game">The stage.</param>
    /// <param name="contactId">The contact who pushes the cart, or null for a random one.</param>
    public CartRideAnimation(GameStage game, int? contactId) : base(game)
    {
        // The random number is drawn even if a contact is given.
        var randomId = game.GameData.AllContacts.ElementAt(game.Random.Next(game.GameData.AllContacts.Count)).id;
        var person = ContactAppearance.Of(contactId ?? randomId);
        pusher = AddToStreet(CreatePerson(person).StandAt(CenterX - PusherOffset, RoadY));
        pusher.Play("walk");
        var sleeper = CreatePerson(PlayerAppearance.Of(game.PlayerData));
        cart = AddToStreet(new HandcartView(sleeper) { X = CenterX, Y = RoadY });
    }

    protected override void OnArrived()
    {
        pusher.Play("stand");
        cart.Stop();
    }
}
