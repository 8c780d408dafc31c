using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Social.Romance;

namespace LanternStreet.Game.Social.Phone;

/// <summary>The selected contact's page of the contacts book: the person, the relationship, and the buttons.</summary>
sealed class ContactPage : Column
{
    const float PictureWidth = 748;
    const float PictureHeight = 380;

    /// <summary>The height of the picture above a list of likes.</summary>
    const float LowPictureHeight = 150;

    const float MaxPortraitSize = 220;

    readonly GameStage game;
    readonly Npc npc;

    DataManager Life => game.DataManager;

    public ContactPage(GameStage game, Npc npc, Action call, Action repay) : base(Gap.Inner)
    {
        this.game = game;
        this.npc = npc;
        this.WithSurface(Surfaces.Card, Gap.Block);
        var height = Life.NpcActions.CanBefriend(npc.id) ? LowPictureHeight : PictureHeight;
        var room = RoomPicture.Create(game, ContactRoom.Of(npc.id), PictureWidth, height);
        var portrait = new Portrait(ContactAppearance.Of(npc.id), Math.Min(height - Gap.Edge, MaxPortraitSize));
        Add(new ZStack { room, new Row { Padding = (Gap.Edge, 0) }.WithChildren([portrait]) });
        Add(new ScrollArea(new Column(Gap.Inner).WithChildren(Details())).Grow());

        var refusal = Life.Calls.RefusalOfCall(npc);
        Add(new Label(DescribeCall(game, npc), TextStyle.Note, Theme.Soft).Centered());
        Add(new Row(Gap.Block) { RepayButton(repay), CallButton(call, isRefused: refusal != null) });
    }

    /// <summary>Says why a contact cannot be called, or else the daily limit and the chance of an answer.</summary>
    public static string DescribeCall(GameStage game, Npc npc) =>
        game.DataManager.Calls.RefusalOfCall(npc) is { } refusal
            ? game.Text(refusal)
            : string.Format(game.Text(Txt.CallTerms), CallRules.CallsPerMissedCall);

    IEnumerable<Element> Details()
    {
        var isAlwaysClose = Life.ContactBook.IsAlwaysClose(npc);
        var hearts = new HeartRow();
        hearts.Show(isAlwaysClose ? ClosenessRules.MaxHearts : Life.Closeness.HeartsOf(npc));
        var name = new Label(Life.GetContactNameById(npc.id), TextStyle.Head).ShrinkToFit();
        var progress = isAlwaysClose ? "" : ClosenessText.Progress(game, npc);
        yield return new Row(Gap.Block) { name.Grow(), hearts };
        yield return new Row(Gap.Block)
        {
            contactItem.RelationshipLabel(game, npc, TextStyle.Body.Strong).Grow(),
            progress == "" ? null : new Label(progress, TextStyle.Note, Theme.Soft),
        };
        if (Marks().ToArray() is [_, ..] marks) yield return new Flow(Gap.Tight).WithChildren(marks);
        if (Life.ContactBook.IsParent(npc))
        {
            var awaitsNumber = Life.Calls.ParentsSendNumber && !Life.checkPhone();
            yield return new Label(game.Text(awaitsNumber ? Txt.NumberByLetter : Txt.CallHome), TextStyle.Body, Theme.Soft);
        }
        if (!Life.NpcActions.CanBefriend(npc.id)) yield break;

        if (ClosenessText.NextHeart(game, npc) is not "" and var opened)
            yield return new Label(opened, TextStyle.Note.Strong, Theme.Bad);
        yield return new LikingsView(game, npc);
        if (CourtshipView.Create(game, npc, columns: 1) is { } courtship) yield return courtship;
    }

    /// <summary>What the player and the contact have done together.</summary>
    IEnumerable<Chip> Marks()
    {
        if (npc.gfState == RomanceState.Parted) yield return new Chip(game.Text(Txt.Parted), Theme.Soft, "broken");
        if (npc.giftNum > 0) yield return CountChip(Txt.Presents, npc.giftNum, Theme.Info, "gift");
        if (npc.treatNum > 0) yield return CountChip(Txt.Treats, npc.treatNum, Theme.Info, "food");
        if (npc.dateNum > 0) yield return CountChip(Txt.Dates, npc.dateNum, Theme.Bad, "date");
        if (Life.ContactBook.OpenPledgeOf(npc) is not (> 0 and var pledge)) yield break;
        var terms = string.Format(game.Text(Txt.Pledge), pledge, Life.ContactBook.PledgedShareOf(npc));
        yield return new Chip(terms, Theme.Price, "coin");
    }

    Chip CountChip(int textId, int count, SKColor color, string icon) =>
        new(string.Format(game.Text(textId), $"{count:#,0}"), color, icon);

    Button? RepayButton(Action repay) => npc.loanStatus == FriendLoanStatus.None ? null : new Button(game.Text(PhoneTxt.Repay))
    {
        Name = "contacts.repay",
        Kind = ButtonKind.Secondary,
        Price = $"{Life.FriendLoans.RepaymentTo(npc):#,0}",
        Pressed = repay,
    }.Grow();

    Button CallButton(Action call, bool isRefused) => new Button(game.Text(PhoneTxt.Call))
    {
        Name = "contacts.call",
        Kind = isRefused ? ButtonKind.Locked : ButtonKind.Good,
        Icon = "phone",
        Pressed = call,
    }.Grow();

    static class Txt
    {
        public const int Parted = 740531;
        public const int Presents = 740532;
        public const int Treats = 740533;
        public const int Dates = 740534;
        public const int Pledge = 740535;
        public const int CallHome = 740536;
        public const int CallTerms = 742230;
        public const int NumberByLetter = 744743;
    }
}
