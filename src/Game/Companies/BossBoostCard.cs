using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Companies;

/// <summary>An attribute of the boss, how much of it the company can do without, and what that buys.</summary>
sealed class BossBoostCard : Card
{
    const float IconSize = 72;
    const float SpareWidth = 130;

    /// <summary>Room for a third line, so that the sheet keeps its height when something is bought.</summary>
    const float HeightWithRemark = 128;

    /// <param name="game">The stage.</param>
    /// <param name="kind">The attribute.</param>
    /// <param name="effect">What the points bring.</param>
    /// <param name="daysLeft">The days that the effect still lasts, or 0.</param>
    /// <param name="refusal">The reason why it cannot be bought, or null.</param>
    /// <param name="buttonName">The name of the button, for tests.</param>
    /// <param name="pressed">Buys it. Null if the attribute buys nothing.</param>
    /// <param name="remark">A further line, or an empty one.</param>
    public BossBoostCard(
        GameStage game, AttributeKind kind, string effect, int daysLeft = 0, Refusal? refusal = null, string? buttonName = null,
        Action? pressed = null, string remark = "")
    {
        Padding = (Gap.Block, Gap.Inner);
        if (pressed != null) MinHeight = HeightWithRemark;
        var style = AttributeStyle.For(kind);
        var spare = game.DataManager.WorkWeek.SpareAttributes[kind];
        var canBuy = pressed != null && daysLeft == 0;
        Add(new Row(Gap.Block)
        {
            new IconTile(style.Icons[0], IconSize, style.Color),
            new CaptionedNumber(SpareWidth, TextStyle.Head)
                .Show(game.Text(Txt.Spare), $"{spare:#,0}", spare >= BossBoostRules.Cost ? Theme.Text : Theme.Soft),
            new Column(Gap.Tiny)
            {
                new Label(game.Text(style.NameTextId).Trim(), TextStyle.Lead),
                new Label(effect, TextStyle.Note),
                canBuy && refusal != null ? new Label(game.Text(refusal), TextStyle.Note.Strong, Theme.Bad) : null,
                remark == "" ? null : new Label(remark, TextStyle.Note, Theme.Soft),
            }.Grow(),
            daysLeft > 0 ? new Badge(string.Format(game.Text(Txt.Running), daysLeft), Theme.Good) : null,
            !canBuy ? null : new Button(string.Format(game.Text(Txt.Spend), BossBoostRules.Cost), small: true)
            {
                Name = buttonName,
                Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
                Pressed = pressed,
            },
        }.Grow());
    }

    static class Txt
    {
        public const int Spare = 766186;
        public const int Running = 766187;
        public const int Spend = 766188;
    }
}
