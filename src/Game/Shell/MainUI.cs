using LanternStreet.Engine.Interface;
using LanternStreet.Engine.Scene;

namespace LanternStreet.Game.Shell;

/// <summary>The state of the role at a glance.</summary>
public sealed class MainUI : Node
{
    readonly GameStage game;
    readonly Purse money = new(""), diamonds = new("", gems: true);

    public MainUI(GameStage game)
    {
        this.game = game;
        (Width, Height) = (Stage.Width, Stage.Height);
        Add(new Row(Gap.Inner) { money, diamonds }.Docked(Place.End, Place.Start).Apart(Gap.Edge));
    }

    protected override void Entered()
    {
        game.DataManager.changePlayerEvent += Refresh;
        game.DataManager.changeDiamondsEvent += Refresh;
        Refresh();
    }

    protected override void Gone()
    {
        game.DataManager.changePlayerEvent -= Refresh;
        game.DataManager.changeDiamondsEvent -= Refresh;
    }

    void Refresh()
    {
        money.Amount = game.PlayerData.money.ToString("#,0");
        diamonds.Amount = game.PlayerData.Diamonds.ToString("#,0");
    }
}
