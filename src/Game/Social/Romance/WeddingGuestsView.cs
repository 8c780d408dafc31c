using LanternStreet.Game.Exam.Birth;

namespace LanternStreet.Game.Social.Romance;

/// <summary>The guests of the wedding: the player's parents and the people of the street, on both sides of the carpet.</summary>
sealed class WeddingGuestsView : Node
{
    const float Turn = .4f;
    const float MaxDelaySeconds = .6f;

    static readonly (float GroundY, float Scale) BackRow = (790, .66f);
    static readonly (float GroundY, float Scale) FrontRow = (868, .74f);
    static readonly string[] WaitingAnimations = ["stand", "shy", "stand", "hips", "shy"];
    static readonly string[] CheeringAnimations = ["cheer", "wave", "happy", "dance", "cheer"];

    readonly Random random;

    IEnumerable<PersonView> Guests => Children.OfType<PersonView>();

    public WeddingGuestsView(GameStage game)
    {
        random = game.Random;
        Width = Stage.Width;
        Height = Stage.Height;
        var family = FamilyLook.Of(game.PlayerData.mode);
        AddRow(BackRow,
        [
            (ContactId.Barkeeper, 60), (ContactId.Postman, 240), (ContactId.DesignBoss, 410),
            (ContactId.Monkey, 1510), (ContactId.Professor, 1680), (ContactId.Coach, 1855),
        ]);
        AddRow(FrontRow,
        [
            (ContactId.Guide, 140), (family.FatherId, 325), (family.MotherId, 490),
            (ContactId.Bean, 1430), (ContactId.GrannyPlum, 1595), (ContactId.AuntieHua, 1775),
        ]);
        foreach (var (index, guest) in Guests.Index()) guest.Play(WaitingAnimations[index % WaitingAnimations.Length]);
    }

    /// <summary>Lets the guests cheer. Each starts at another moment, so that they do not move in step.</summary>
    public void Cheer()
    {
        foreach (var (index, guest) in Guests.Index())
        {
            var animation = CheeringAnimations[index % CheeringAnimations.Length];
            After(random.NextSingle() * MaxDelaySeconds, () => guest.Play(animation));
        }
    }

    void AddRow((float GroundY, float Scale) row, (int ContactId, float X)[] guests)
    {
        foreach (var (contactId, x) in guests)
        {
            var person = Wardrobe.Shared.GetPerson(contactId.ToString());
            var guest = AddChild(new PersonView(person, row.Scale).StandAt(x, row.GroundY));
            guest.Figure.Turn = x > Width / 2 ? -Turn : Turn;
            guest.Figure.Light = color => Art.ApplyLight(color, Light.Dusk, room: true);
        }
    }
}
