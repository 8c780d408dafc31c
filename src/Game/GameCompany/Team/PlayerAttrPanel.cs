using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>What the boss can do for the company with attributes to spare.</summary>
public sealed class PlayerAttrPanel : OfficeSheet
{
    const float BoxHeight = 120;

    bool choosesGame;

    public PlayerAttrPanel(GameStage game) : base(game, "crown", Colors.Rgb(0xb97a0e), game.Text(Txt.Title)) => FitsContents = true;

    StudioBoostRules Boosts => Life.StudioBoosts;
    GameCompanyBase Company => Game.PlayerData.gameCompanyBase;

    protected override IEnumerable<Element?> Fill()
    {
        GoBack = choosesGame ? ShowBoosts : null;
        return choosesGame ? FillGames() : FillBoosts();
    }

    IEnumerable<Element?> FillBoosts()
    {
        var daysLeft = Life.DaysLeftInWeek;
        yield return new Label(string.Format(Game.Text(Txt.Explanation), BossBoostRules.Cost), TextStyle.Body);
        var moodEffect = string.Format(Game.Text(Txt.MoodEffect), StudioBoostRules.MoodGain, StudioBoostRules.MoodDays)
            + $"\n{Game.Text(Txt.WhenMoodCounts)}";
        yield return BoostCard(
            AttributeKind.Passion, moodEffect, Company.staffMpDays, Boosts.RefusalOfMood(), "boss.mood",
            () => AskToSpend(AttributeKind.Passion, GameCommonTxt.AskForPassion, moodEffect, Boosts.UpStaffMp));
        var abilityEffect = string.Format(Game.Text(Txt.AbilityEffect), StudioBoostRules.AbilityGain, daysLeft);
        yield return BoostCard(
            AttributeKind.Iq, abilityEffect, Company.staffAbilityDays, Boosts.RefusalOfAbility(), "boss.ability",
            () => AskToSpend(
                AttributeKind.Iq, GameCommonTxt.AskForIq, $"{abilityEffect}\n{Game.Text(Txt.WhenAbilityCounts)}", Boosts.UpStaffAbility));
        yield return BoostCard(
            AttributeKind.Social, string.Format(Game.Text(Txt.SalesEffect), GameSalesRules.BossCharmPercent, daysLeft),
            0, Boosts.RefusalOfSales(), "boss.sales", ChooseGame);
        yield return BoostCard(AttributeKind.Leader, Game.Text(Txt.LeaderEffect), 0, null, null, null);
    }

    BossBoostCard BoostCard(AttributeKind kind, string effect, int daysLeft, Refusal? refusal, string? name, Action? pressed) =>
        new(Game, kind, effect, daysLeft, refusal, name, pressed);

    IEnumerable<Element?> FillGames()
    {
        yield return new Label(Game.StudioText(GameCommonTxt.ChooseGame), TextStyle.Lead);
        var daysLeft = string.Format(Game.Text(Txt.DaysLeft), Life.DaysLeftInWeek);
        foreach (var project in Boosts.GamesToPromote)
        {
            var effect = $"{project.name}\n{Game.StudioText(GameCommonTxt.Sales)} +{GameSalesRules.BossCharmPercent}% · {daysLeft}";
            var card = new Card
            {
                Name = $"boss.game.{project.SN}",
                Pressed = () => AskToSpend(AttributeKind.Social, GameCommonTxt.AskForSocial, effect, () => Boosts.UpSales(project)),
            };
            card.Add(new Row(Gap.Block)
            {
                new GameBoxPicture(GameCover.Of(Game, project), BoxHeight),
                new Label(project.name, TextStyle.Lead).Grow(),
                new Chip($"{Game.StudioText(GameCommonTxt.Sales)} {project.daySales:N0}", Theme.Info, "chart"),
                new Chip($"+{GameSalesRules.BossCharmPercent}%", Theme.Good, "rise"),
            });
            yield return card;
        }
    }

    void ChooseGame()
    {
        choosesGame = true;
        Refresh();
    }

    void ShowBoosts()
    {
        choosesGame = false;
        Refresh();
    }

    void AskToSpend(AttributeKind kind, int questionId, string effect, Action buy)
    {
        var style = AttributeStyle.For(kind);
        var question = string.Format(Game.StudioText(questionId), BossBoostRules.Cost);
        var later = new Button(Game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary };
        var spend = new Button(string.Format(Game.Text(Txt.Spend), BossBoostRules.Cost)) { Name = "boss.confirm", Pressed = () => Spend(buy) };
        new ConfirmDialog(style.Icons[0], style.Color, question, effect, later, spend).Open(Game);
    }

    void Spend(Action buy)
    {
        buy();
        Game.Sound.Play(Sfx.TaskDone);
        ShowBoosts();
    }

    static class Txt
    {
        public const int Title = 766180;
        public const int Explanation = 766181;
        public const int MoodEffect = 766182;
        public const int AbilityEffect = 766183;
        public const int SalesEffect = 766184;
        public const int LeaderEffect = 766185;
        public const int DaysLeft = 766187;
        public const int Spend = 766188;
        public const int WhenAbilityCounts = 769747;
        public const int WhenMoodCounts = 769753;
    }

    static class GameCommonTxt
    {
        public const int Sales = 43298;
        public const int ChooseGame = 43300;
        public const int AskForPassion = 50075;
        public const int AskForIq = 50076;
        public const int AskForSocial = 50077;
    }
}
