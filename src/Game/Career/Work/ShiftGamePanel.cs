using LanternStreet.Game.Career.Market;
using LanternStreet.Game.MiniGames;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Work;

/// <summary>The choice of the game that a shift is played as, with what each can bring.</summary>
sealed class ShiftGamePanel : HeaderSheet
{
    const float CoverHeight = 190;

    readonly GameStage game;
    readonly Employer employer;

    /// <summary>Called when a game has been chosen, after the panel has closed.</summary>
    public required Action<ShiftGame, ShiftTask> Chosen { get; init; }

    DataManager Life => game.DataManager;

    public ShiftGamePanel(GameStage game) : this(game, Employer.OfPlayer(game)) { }

    ShiftGamePanel(GameStage game, Employer employer)
        : base(BoothView.ForHeader(employer), game.Text(Txt.Title), employer.Name(game), employer.Color)
    {
        this.game = game;
        this.employer = employer;
        var pay = string.Format(game.Text(Txt.PayOfShift), Pay(wonGame: true), Pay(wonGame: false));
        Body.Add(new Label(pay, TextStyle.Body.Strong));
        Body.Add(new Row(Gap.Block).WithChildren(employer.ShiftGames.Select(shiftGame => GameCard(shiftGame).Grow()))
            .AlignChildren(Alignment.Stretch));
    }

    string Pay(bool wonGame) => $"{ShiftPay.Calculate(Life, Life.Work.ShiftHours, wonGame).Total:#,0}";

    Card GameCard(ShiftGame shiftGame)
    {
        var task = employer.TaskOf(shiftGame, game.PlayerData.workdays);
        // A promotion gives a second shift on the same day, when the star game's levels may be used up.
        var levels = shiftGame == ShiftGame.Stars ? Life.PopStar.LevelsLeftToday : shiftGame.MaxLevels;
        var isOver = levels <= 0;
        var points = game.Text(SharedTxt.TalentPoints);
        return new Card(gap: Gap.Tight)
        {
            new ShiftTaskCover(shiftGame, task).FixedHeight(CoverHeight),
            new Label(game.Text(task.TitleText), TextStyle.Lead),
            new Label(game.Text(InstructionOf(shiftGame)), TextStyle.Body.Strong),
            new Label(game.Text(task.OpeningText), TextStyle.Note, Theme.Soft),
            new Flow(Gap.Tiny).WithChildren(
            [
                new Chip(string.Format(game.Text(Txt.PointsPerLevel), points, shiftGame.PointsPerLevel), Theme.Good, "star"),
                new Chip(string.Format(game.Text(Txt.MaxLevels), levels), Theme.Info, "flag"),
            ]),
            // In the star game, the player earns the attributes instead of the job.
            shiftGame == ShiftGame.Stars
                ? new Label(game.Text(Txt.StarsRaiseAttributes), TextStyle.Note, Theme.Soft)
                : new Flow(Gap.Tiny).WithChildren(
                [
                    new Label(game.Text(Txt.GainsOfShift), TextStyle.Note, Theme.Soft),
                    .. EffectCaption.ForAttributes(game, game.PlayerData.job!.ShiftGains).Select(gain => gain.ToChip()),
                ]),
            new Space(),
            isOver
                ? new Label(game.Text(Txt.NoLevelsToday), TextStyle.Note.Strong, Theme.Bad)
                : new Button(game.Text(SharedTxt.Start))
                {
                    Name = $"shift.{NameOf(shiftGame)}",
                    Icon = "play",
                    Kind = shiftGame == Life.Work.NextGame ? ButtonKind.Main : ButtonKind.Secondary,
                    IsCostly = true,
                    Pressed = Choose,
                },
        };

        void Choose()
        {
            Close();
            Chosen(shiftGame, task);
        }
    }

    static int InstructionOf(ShiftGame shiftGame) =>
        shiftGame == ShiftGame.Stars ? Txt.PopGroups : shiftGame == ShiftGame.Pipes ? Txt.TurnPipes : Txt.JumpRoofs;

    static string NameOf(ShiftGame shiftGame) =>
        shiftGame == ShiftGame.Stars ? "stars" : shiftGame == ShiftGame.Pipes ? "pipes" : "ball";

    static class Txt
    {
        public const int Title = 778510;
        public const int PayOfShift = 778511;
        public const int PointsPerLevel = 778512;
        public const int MaxLevels = 778513;
        public const int StarsRaiseAttributes = 778514;
        public const int NoLevelsToday = 778515;
        public const int GainsOfShift = 778516;
        public const int PopGroups = 778729;
        public const int TurnPipes = 778730;
        public const int JumpRoofs = 778731;
    }
}
