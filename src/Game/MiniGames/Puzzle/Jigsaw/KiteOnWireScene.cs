using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Puzzle.Jigsaw;

/// <summary>The jigsaw picture of Bean and the player below the kite that hangs on the wire.</summary>
sealed class KiteOnWireScene : Node
{
    public const string StreetArt = "jigsaw/wire";

    const float PersonScale = 1.15f;
    const float PersonTurn = .4f;

    readonly Node kite = new SceneryPicture("kite/kite", Light.Noon, Season.Spring);

    public KiteOnWireScene(GameStage game)
    {
        Width = Stage.Width;
        Height = Stage.Height;
        Add(new SceneryPicture(StreetArt, Light.Noon, Season.Spring));

        var street = Art.Get(StreetArt, Light.Noon, Season.Spring);
        var kiteSlot = street.Slot("kite");
        kite.X = kiteSlot.Left;
        kite.Y = kiteSlot.Top;
        kite.Width = kiteSlot.Width;
        kite.Height = kiteSlot.Height;
        kite.Rotation = 18;
        Add(kite);
        var bean = ContactAppearance.Of(ContactId.Bean);
        bean.Extras.Remove("kite");
        AddPerson(bean, street.Slot("host"), PersonTurn, "point");
        AddPerson(PlayerAppearance.Of(game.PlayerData), street.Slot("guest"), -PersonTurn, "think");
    }

    protected override void OnEnterStage() => kite.Swing();

    void AddPerson(Person person, SKRect slot, float turn, string pose)
    {
        var view = AddChild(new PersonView(person, PersonScale).StandAt(slot));
        view.Figure.Turn = turn;
        view.Figure.Freeze(pose);
    }
}
