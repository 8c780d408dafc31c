using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Street.Map;

/// <summary>The people who stand in the street and wait for the player. A click on one starts that person's story.</summary>
sealed class WaitingContactLayer(GameStage game) : Node
{
    const float FigureScale = .26f;

    /// <summary>Where each person stands in the town: in the first side street, where no sign is behind them, and before the café.</summary>
    static readonly Dictionary<int, SKPoint> Spots = new()
    {
        [ContactId.Angler] = new(872, 676),
        [ContactId.TeaLady] = new(1778, 856),
        [ContactId.WindmillOwner] = new(872, 862),
    };

    public void Refresh()
    {
        Clear();
        foreach (var (contactId, story) in game.DataManager.StoryEvents.WaitingContacts)
        {
            if (!Spots.TryGetValue(contactId, out var spot)) continue;
            var person = AddChild(new PersonView(ContactAppearance.Of(contactId), FigureScale));
            person.StandAt(spot.X, spot.Y).Play("wave");
            person.Name = $"street.contact.{contactId}";
            person.Pressed = BeginStory;

            var name = new Label(game.DataManager.GetContactNameById(contactId), TextStyle.Note.Strong);
            var bubble = new SpeechBubble(new Row(Gap.Tight) { new Icon("chat", 24, Theme.Main), name }) { Pressed = BeginStory };
            bubble.ShowAbove(person).Float(4, 1.4f);

            void BeginStory() => game.Events.Start(story);
        }
    }
}
