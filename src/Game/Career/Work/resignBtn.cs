namespace LanternStreet.Game.Career.Work;

/// <summary>The way out. It is small, asks once, and the boss has the last word.</summary>
sealed class resignBtn : Row
{
    const int Resign = 11340;
    const int Sure = 69051;
    const int Stay = 69052;
    const int Refusals = 15187;
    const int Farewells = 15190;
    const int Answers = 3;

    readonly GameStage game;
    readonly PersonView boss;

    /// <summary>Called when the role has no job any more.</summary>
    public required Action Resigned { get; init; }

    public resignBtn(GameStage game, PersonView boss)
    {
        this.game = game;
        this.boss = boss;
        Add(new Button(game.Text(Resign), small: true) { Kind = ButtonKind.Secondary, Icon = "exit", Pressed = Ask });
    }

    void Ask()
    {
        var stay = new Button(game.Text(Stay)) { Kind = ButtonKind.Secondary };
        var go = new Button(game.Text(Resign)) { Kind = ButtonKind.Danger, Pressed = resignLogic };
        new ConfirmDialog("exit", Theme.Bad, game.Text(Resign), game.Text(Sure), stay, go).Open(game);
    }

    void resignLogic()
    {
        var agreed = game.DataManager.Career.Resign();
        boss.Play(agreed ? "wave" : "shy", 1);
        boss.Say(game.Text((agreed ? Farewells : Refusals) + game.Random.Next(Answers)), 4);
        if (agreed) Resigned();
        else Visible = false;
    }
}
