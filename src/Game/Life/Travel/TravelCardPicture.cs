using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Travel;

/// <summary>The picture of the open card: a part of the landscape, the card's subject, and the player's reaction.</summary>
sealed class TravelCardPicture : Element
{
    const float PictureWidth = 712;
    const float PictureHeight = 380;
    const float GroundY = 356;
    const float PersonScale = .56f;
    const float PersonTurn = .5f;
    const float PlayerX = 130;
    const float SubjectX = 460;

    // The subject moves aside for a contact.
    const float ContactX = 600;
    const float SubjectBesideContactX = 400;

    /// <summary>The player's animation for each <see cref="commonEvent.expressionID"/>.</summary>
    static readonly string[] Expressions = ["stand", "think", "happy", "surprised", "shy", "cheer"];

    public TravelCardPicture(GameStage game, DestinationStyle style)
    {
        CanShrink = false;
        ClipsChildren = true;
        ClipRadius = Corner.Card;
        var cards = game.DataManager.TravelCards;
        var contactId = game.DataManager.TravelClub.ContactOnCard;

        Add(new CloseUp(Art.Get(style.Landscape, season: Daylight.SeasonOf(game.PlayerData))) { Width = PictureWidth, Height = PictureHeight, BitmapCacheMargin = 0 });
        if (cards.FirstEvent is { picture: not "" } first)
        {
            var subject = new SceneryPicture($"travel/{first.picture}", Light.Noon, Season.Summer);
            Add(subject.StandAt(contactId == 0 ? SubjectX : SubjectBesideContactX, PictureHeight, 1.1f));
        }
        if (contactId != 0) AddPerson(ContactAppearance.Of(contactId), ContactX, -PersonTurn, "speak");
        var expression = Expressions.ElementAtOrDefault(cards.Event?.expressionID ?? 0) ?? Expressions[0];
        AddPerson(PlayerAppearance.Of(game.PlayerData), PlayerX, PersonTurn, expression);
    }

    protected override SKSize Measure(float width) => new(PictureWidth, PictureHeight);

    void AddPerson(Person person, float x, float turn, string animation)
    {
        var view = AddChild(new PersonView(person, PersonScale).StandAt(x, GroundY));
        view.Figure.Turn = turn;
        view.Play(animation);
    }

    /// <summary>The slot "close-up" of a landscape, made paler so that the subject stands out.</summary>
    sealed class CloseUp(Artwork landscape) : Node
    {
        protected override void Draw(SKCanvas canvas)
        {
            var source = landscape.Slot("close-up");
            canvas.Save();
            canvas.Scale(Width / source.Width, Height / source.Height);
            canvas.Translate(-source.Left, -source.Top);
            canvas.DrawPicture(landscape.Picture);
            canvas.Restore();
            canvas.Box(0, 0, Width, Height, Theme.Paper.Fade(.3f));
        }
    }
}
