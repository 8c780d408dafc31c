using LanternStreet.Game.Companies;
using LanternStreet.Game.GameCompany.Boxes;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>What the boss can do for the company with attributes to spare.</summary>
public sealed class PlayerAttrPanel : OfficeSheet
{
    const float IconSize = 72;
    const float SpareWidth = 130;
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
        var daysLeft = Life.BossBoosts.DaysLeftInWeek;
        yield return new Label(string.Format(Game.Text(Txt.Explanation), BossBoostRules.Cost), TextStyle.Body);
        yield return BoostCard(
            AttributeKind.Passion, string.Format(Game.Text(Txt.MoodEffect), StudioBoostRules.MoodGain, StudioBoostRules.MoodDays),
            Company.staffMpDays, Boosts.RefusalOfMood(), "boss.mood", () => Spend(Boosts.UpStaffMp));
        yield return BoostCard(
            AttributeKind.Iq, string.Format(Game.Text(Txt.AbilityEffect), StudioBoostRules.AbilityGain, daysLeft),
            Company.staffAbilityDays, Boosts.RefusalOfAbility(), "boss.ability", () => Spend(Boosts.UpStaffAbility));
        yield return BoostCard(
            AttributeKind.Social, string.Format(Game.Text(Txt.SalesEffect), GameSalesRules.BossCharmPercent, daysLeft),
            0, Boosts.RefusalOfSales(), "boss.sales", ChooseGame);
        yield return BoostCard(AttributeKind.Leader, Game.Text(Txt.LeaderEffect), 0, 0, null, null);
    }

    /// <param name="effect">What the points bring.</param>
    /// <param name="daysLeft">The days that the effect still lasts, or 0.</param>
    /// <param name="refusal">Why it cannot be bought, or 0.</param>
    Card BoostCard(AttributeKind kind, string effect, int daysLeft, int refusal, string? name, Action? pressed)
    {
        var style = AttributeStyle.For(kind);
        var spare = Life.WorkWeek.SpareAttributes[kind];
        var reason = daysLeft > 0 || refusal == 0 ? null : new Label(Life.Studio.GetRefusalText(refusal), TextStyle.Note.Strong, Theme.Bad);
        var card = new Card { Padding = (Gap.Block, Gap.Inner) };
        card.Add(new Row(Gap.Block)
        {
            new IconTile(style.Icons[0], IconSize, style.Color),
            new Column(2)
            {
                new Label(Game.Text(Txt.Spare), TextStyle.Tiny, Theme.Soft).Centered(),
                new Label($"{spare}", TextStyle.Head, spare >= BossBoostRules.Cost ? Theme.Text : Theme.Soft).Centered(),
            }.FixedWidth(SpareWidth),
            new Column(Gap.Tiny) { new Label(Game.Text(style.NameTextId).Trim(), TextStyle.Lead), new Label(effect, TextStyle.Note), reason }.Grow(),
            daysLeft > 0 ? new Badge(string.Format(Game.Text(Txt.Running), daysLeft), Theme.Good) : null,
            pressed == null || daysLeft > 0 ? null : new Button(string.Format(Game.Text(Txt.Spend), BossBoostRules.Cost), small: true)
            {
                Name = name,
                Kind = refusal == 0 ? ButtonKind.Main : ButtonKind.Locked,
                Pressed = pressed,
            },
        });
        return card;
    }

    IEnumerable<Element?> FillGames()
    {
        yield return new Label(Game.StudioText(GameCommonTxt.ChooseGame), TextStyle.Lead);
        foreach (var project in Boosts.GamesToPromote)
        {
            var card = new Card { Name = $"boss.game.{project.SN}", Pressed = () => Spend(() => Boosts.UpSales(project)) };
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
        public const int Spare = 766186;
        public const int Running = 766187;
        public const int Spend = 766188;
    }

    static class GameCommonTxt
    {
        public const int Sales = 43298;
        public const int ChooseGame = 43300;
    }
}
