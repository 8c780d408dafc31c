using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Work;

/// <summary>The choice of the game that a shift is played as, with what each can bring.</summary>
sealed class ShiftGamePanel : HeaderSheet
{
    const float CoverWidth = 360;
    const float CoverHeight = 190;

    readonly GameStage game;

    /// <summary>Called when a game has been chosen, after the panel has closed.</summary>
    public required Action<ShiftGame> Chosen { get; init; }

    DataManager Life => game.DataManager;

    public ShiftGamePanel(GameStage game) : base(null, game.Text(Txt.Title), "", Theme.Main)
    {
        this.game = game;
        var pay = string.Format(game.Text(Txt.SamePay), Pay(wonGame: true), Pay(wonGame: false));
        Body.Add(new Label(pay, TextStyle.Body.Strong));
        Body.Add(new Row(Gap.Block)
        {
            GameCard(ShiftGame.Stars, "stars", Txt.Stars, Txt.StarsRaiseAttributes).Grow(),
            GameCard(ShiftGame.Pipes, "pipes", Txt.Pipes).Grow(),
            GameCard(ShiftGame.Ball, "ball", Txt.Ball).Grow(),
        }.AlignChildren(Alignment.Stretch));
    }

    string Pay(bool wonGame) => $"{ShiftPay.Calculate(Life, Life.Work.ShiftHours, wonGame).Total:#,0}";

    Card GameCard(ShiftGame shiftGame, string name, int titleId, int noteId = 0)
    {
        // A promotion gives a second shift on the same day, when the star game's levels may be used up.
        var isOver = shiftGame == ShiftGame.Stars && !Life.PopStar.CanPlay;
        var points = game.Text(SharedTxt.TalentPoints);

        // In the star game, the player earns the attributes instead of the job.
        var gains = shiftGame.GameType == WorkRules.GameWithGains ? default : game.PlayerData.job!.ShiftGains;
        return new Card(gap: Gap.Tight)
        {
            new Picture($"shift/{name}", CoverWidth, CoverHeight),
            new Label(game.Text(titleId), TextStyle.Lead),
            new Flow(Gap.Tiny).WithChildren(
            [
                new Chip(string.Format(game.Text(Txt.PointsPerLevel), points, shiftGame.PointsPerLevel), Theme.Good, "star"),
                new Chip(string.Format(game.Text(Txt.MaxLevels), shiftGame.MaxLevels), Theme.Info, "flag"),
                .. EffectCaption.ForAttributes(game, gains).Select(gain => gain.ToChip()),
            ]),
            noteId == 0 ? null : new Label(game.Text(noteId), TextStyle.Note, Theme.Soft),
            new Space(),
            isOver
                ? new Label(game.Text(Txt.NoLevelsToday), TextStyle.Note.Strong, Theme.Bad)
                : new Button(game.Text(SharedTxt.Start))
                {
                    Name = $"shift.{name}",
                    Icon = "play",
                    Kind = shiftGame == Life.Work.NextGame ? ButtonKind.Main : ButtonKind.Secondary,
                    Pressed = Choose,
                },
        };

        void Choose()
        {
            Close();
            Chosen(shiftGame);
        }
    }

    static class Txt
    {
        public const int Pipes = 67104;
        public const int Stars = 69219;
        public const int Ball = 778502;
        public const int Title = 778510;
        public const int SamePay = 778511;
        public const int PointsPerLevel = 778512;
        public const int MaxLevels = 778513;
        public const int StarsRaiseAttributes = 778514;
        public const int NoLevelsToday = 778515;
    }
}
