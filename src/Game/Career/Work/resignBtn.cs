namespace LanternStreet.Game.Career.Work;

/// <summary>The button to resign, with a confirmation. If the boss refuses, it stays hidden until the player comes back to the panel.</summary>
sealed class resignBtn : Row
{
    readonly GameStage game;
    readonly PersonView boss;

    /// <summary>Called when the player has left the job.</summary>
    public required Action Resigned { get; init; }

    public resignBtn(GameStage game, PersonView boss)
    {
        this.game = game;
        this.boss = boss;
        Add(new Button(game.Text(CareerTxt.Resign), small: true)
        {
            Name = "work.resign",
            Kind = ButtonKind.Secondary,
            Icon = "exit",
            IsCostly = true,
            Pressed = Confirm,
        });
    }

    void Confirm()
    {
        var stay = new Button(game.Text(Txt.Stay)) { Kind = ButtonKind.Secondary };
        var resign = new Button(game.Text(CareerTxt.Resign)) { Kind = ButtonKind.Danger, Pressed = resignLogic };
        var job = game.PlayerData.job!;
        var warning = string.Format(game.Text(Txt.Warning), game.DataManager.GetJobName(job), JobText.DailyWage(game, job));
        new ConfirmDialog("exit", Theme.Bad, game.Text(CareerTxt.Resign), $"{warning}\n{LossOfPartner(job)}".TrimEnd(), stay, resign).Open(game);
    }

    /// <summary>Says that a partner upstairs in the tower, where only staff are let in, can no longer be visited. Null if there is none.</summary>
    string? LossOfPartner(Job job)
    {
        var life = game.DataManager;
        var partner = life.GetNpcById(WorkRules.GetNpcIdByJob(job.jobType));
        return job.sceneId == PlaceId.OfficeTower && partner is { gfState: RomanceState.Together }
            ? string.Format(game.Text(Txt.LosesPartner), life.GetContactNameById(partner.id), ClosenessRules.DaysUntilPartnerLeaves(partner))
            : null;
    }

    /// <summary>Asks the boss to let the player go, and shows the reply.</summary>
    void resignLogic()
    {
        var accepted = game.DataManager.Career.Resign();
        var replies = accepted ? Txt.Farewells : Txt.Refusals;
        boss.Play(accepted ? "wave" : "shy", 1);
        boss.Say(game.TextInTurn(replies.Ids));
        if (accepted) Resigned();
        else Visible = false;
    }

    static class Txt
    {
        public const int Warning = 69051;
        public const int Stay = 69052;

        /// <summary>{0} is the partner, and {1} the number of days until they leave.</summary>
        public const int LosesPartner = 734776;

        public static readonly TextRange Refusals = new(15187, 3);
        public static readonly TextRange Farewells = new(15190, 3);
    }
}
