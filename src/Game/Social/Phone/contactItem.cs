using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Social.Phone;

/// <summary>A row of the contacts book: portrait, name, relationship, an open loan, a mark for whoever waits for a confession, hearts, and the call button.</summary>
sealed class contactItem : Card
{
    const float PortraitSize = 76;
    const float HeartSize = 26;
    const float CallButtonSize = 60;

    static readonly SKColor NoCallColor = Colors.Rgb(0xb9b3cf);

    /// <summary>The colour of the relationship's name, by the number of hearts.</summary>
    static readonly SKColor[] LevelColors =
    [
        new(54, 69, 97),
        new(116, 170, 241),
        new(250, 160, 97),
        new(106, 156, 83),
        new(233, 122, 115),
        new(116, 121, 213),
        new(254, 204, 11),
    ];

    public Npc npc { get; }

    public contactItem(GameStage game, Npc npc, Action call)
    {
        this.npc = npc;
        var life = game.DataManager;
        Name = $"contacts.row{npc.id}";
        Padding = Gap.Inner;

        var hearts = life.ContactBook.IsAlwaysClose(npc) ? ClosenessRules.MaxHearts : npc.Level;
        var heartIcons = Enumerable.Range(0, ClosenessRules.MaxHearts)
            .Select(index => new Icon("heart", HeartSize, index < hearts ? HeartRow.FillColor : HeartRow.EmptyColor));
        var debt = life.FriendLoans.DebtTo(npc);
        var debtChip = debt == 0 ? null : new Chip(string.Format(game.Text(Txt.Owed), $"{debt:#,0}"), Theme.Bad, "coin");
        var loveChip = life.Romance.IsWaitedForBy(npc) ? new Chip(life.GetButtonName((int)ActionName.Love), Theme.Bad, "lantern") : null;
        var callButton = new Pressable
        {
            Name = $"contacts.call{npc.id}",
            TooltipText = ContactPage.DescribeCall(game, npc),
            Pressed = call,
        };
        var callColor = life.Calls.RefusalOfCall(npc) == null ? Theme.BrightGood : NoCallColor;
        callButton.Add(new IconTile("phone", CallButtonSize, callColor, round: true));

        Add(new Row(Gap.Block)
        {
            new Portrait(ContactAppearance.Of(npc.id), PortraitSize),
            new Column(Gap.Tiny)
            {
                new Label(life.GetContactNameById(npc.id), TextStyle.Lead).ShrinkToFit(),
                new Row(Gap.Inner) { RelationshipLabel(game, npc, TextStyle.Note.Strong), debtChip ?? loveChip },
                debtChip == null ? null : loveChip?.AlignSelf(Alignment.Start),
            }.Grow(),
            new Row(2) { CanShrink = false }.WithChildren(heartIcons),
            callButton,
        });
    }

    /// <summary>Creates the label that names the relationship, in the colour of its level.</summary>
    public static Label RelationshipLabel(GameStage game, Npc npc, TextStyle style)
    {
        var life = game.DataManager;
        if (life.ContactBook.IsParent(npc)) return new Label(game.Text(Txt.Family), style, Theme.Price);
        if (npc.id == ContactId.Hopper) return new Label(game.Text(Txt.ChildhoodFriend), style, Theme.Price);
        var color = LevelColors[Math.Clamp(npc.Level, 0, ClosenessRules.MaxHearts)];
        return new Label(life.getNpcLevelName(npc), style, color.ForText());
    }

    static class Txt
    {
        public const int ChildhoodFriend = 11338;
        public const int Family = 740528;
        public const int Owed = 740529;
    }
}
