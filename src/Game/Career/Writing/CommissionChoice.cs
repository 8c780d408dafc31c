using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Career.Writing;

/// <summary>The two kinds of novel that the editor commissions, and what is still missing before she does.</summary>
sealed class CommissionChoice : Column
{
    const float CoverSize = 124;
    const float LockSize = 22;

    static readonly int[] Kinds = [NovelKind.Shop, NovelKind.Game];

    /// <param name="chosen">Called with the <see cref="NovelKind"/> whose button was pressed.</param>
    public CommissionChoice(GameStage game, Action<int> chosen) : base(Gap.Tight)
    {
        var rules = game.DataManager.Manuscripts;
        var refusal = rules.RefusalOfCommission();
        var offer = string.Format(game.Text(Txt.Choose), rules.FeePerThousandWords);
        if (refusal == null) Add(new Label(offer, TextStyle.Body.Strong));
        else Add(new Column().WithChildren(rules.RefusalsOfCommission().Select(RefusalRow)));
        Add(new Grid(Kinds.Length, Gap.Block).WithChildren(Kinds.Select(KindCard)).Grow());

        Row RefusalRow(Refusal reason) => new(Gap.Tight)
        {
            new Icon("lock", LockSize, Theme.Bad),
            new Label(game.Text(reason), TextStyle.Note.Strong, Theme.Bad).Grow(),
        };

        Column KindCard(int kind) => new Column(Gap.Tight)
        {
            new Row(Gap.Inner)
            {
                new ItemPicture(NovelLook.CoverOf(kind), CoverSize),
                new Column(Gap.Tight)
                {
                    new Label(NovelLook.NameOf(game, kind), TextStyle.Lead),
                    new Button(game.Text(Txt.TakeCommission))
                    {
                        Name = $"commission.{kind}",
                        Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked,
                        IsCostly = true,
                        Pressed = () => chosen(kind),
                    },
                }.Grow(),
            },
            NovelLook.AttributeGains(game, kind),
        }.WithSurface(Surfaces.Warm, Gap.Block);
    }

    static class Txt
    {
        public const int Choose = 731040;
        public const int TakeCommission = 731041;
    }
}
