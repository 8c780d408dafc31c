using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social.Phone;

/// <summary>The contacts book. One tab lists the people whom the player knows, the other the relation buffs.</summary>
public sealed class ContactsPanel : HeaderSheet
{
    const int ContactsTab = 0;
    const int BuffsTab = 1;
    const float SheetWidth = 1640;
    const float PageHeight = 760;
    const float CardWidth = 780;
    const float ToastLeft = 480;
    const float ToastWidth = 1000;
    const double TipSeconds = 2.5;

    readonly GameStage game;
    readonly Tabs tabs;
    readonly Column rows = new(Gap.Inner) { Padding = Gap.Tight };
    readonly Column cardHolder = new() { FixedWidth = CardWidth, CanShrink = false };
    readonly Grid buffs = new(2, Gap.Block) { Padding = Gap.Tight };
    readonly Element contactsPage;
    readonly Element buffsPage;
    Npc? selected;

    /// <summary>In the header, because a toast must not cover the tabs.</summary>
    public override SKRect? ToastArea =>
        SKRect.Create(StageBounds.Left + ToastLeft, StageBounds.Top + Gap.Block, ToastWidth, Stage.Height - StageBounds.Top);

    DataManager Life => game.DataManager;

    /// <param name="game">The stage.</param>
    /// <param name="contactId">The contact to select; by default the first one.</param>
    public ContactsPanel(GameStage game, int contactId = 0) : base(building: null, game.Text(Txt.Title), "", Theme.Good)
    {
        this.game = game;
        FixedWidth = SheetWidth;
        var listed = Life.ContactBook.Listed;
        selected = listed.FirstOrDefault(npc => npc.id == contactId) ?? listed.ElementAtOrDefault(0);

        tabs = new Tabs(game.Text(Txt.Friends), game.Text(Txt.Buffs)) { FixedWidth = 620, Changed = _ => ShowPage() };
        var pledges = Life.getCompanyInvestByNpc();
        var pledgeChip = new Chip(string.Format(game.Text(Txt.AllPledges), $"{pledges:#,0}"), Theme.Price, "coin");
        var wallet = new Row { new WalletView(game) }.WithSurface(Surfaces.Dark, Gap.Tiny + 2);
        Add(new Row(Gap.Block) { tabs, new Space(), pledges > 0 ? pledgeChip : null, wallet });

        contactsPage = new Row(Gap.Block) { new ScrollArea(rows).Grow(), cardHolder }
            .AlignChildren(Alignment.Stretch).FixedHeight(PageHeight);
        buffsPage = new ScrollArea(buffs) { FixedHeight = PageHeight };
        Add(contactsPage);
        Add(buffsPage);
        Add(new StateSubscription(game, () => tabs.ShowCount(BuffsTab, Life.RelationBuffs.ClaimableCount)));
        ShowPage();
    }

    /// <summary>Switches to the tab of the relation buffs.</summary>
    public ContactsPanel ShowBuffContent()
    {
        tabs.SelectedIndex = BuffsTab;
        ShowPage();
        return this;
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (tabs.SelectedIndex == ContactsTab && Life.RelationBuffs.ClaimableCount > 0) tabs.PulseTab(BuffsTab);
    }

    void ShowPage()
    {
        contactsPage.Visible = tabs.SelectedIndex == ContactsTab;
        buffsPage.Visible = !contactsPage.Visible;
        if (contactsPage.Visible) InitContactData();
        else InitBuffData();
    }

    void InitContactData()
    {
        rows.Clear();
        foreach (var npc in Life.ContactBook.Listed)
            rows.Add(new contactItem(game, npc, call: () => Call(npc)) { Pressed = () => Select(npc) });
        if (selected != null) Select(selected);
    }

    void Select(Npc npc)
    {
        selected = npc;
        foreach (var row in rows.Children.OfType<contactItem>()) row.IsSelected = row.npc == npc;
        cardHolder.Clear();
        cardHolder.Add(new ContactPage(game, npc, call: () => Call(npc), repay: () => showPayLoanPanel(npc)).Grow());
    }

    void Call(Npc npc)
    {
        Select(npc);
        if (Life.Calls.Call(npc) is { } answer) phoneDiaPanel.ShowOutgoing(game, npc, answer, closed: InitContactData);
        else game.GlobalTip.ShowIfRefused(Life.Calls.RefusalOfCall(npc));
    }

    void showPayLoanPanel(Npc npc)
    {
        if (game.GlobalTip.ShowIfRefused(Life.FriendLoans.RefusalOfRepayment(npc))) return;
        var question = string.Format(game.Text(Txt.RepayQuestion), Life.GetContactNameById(npc.id));
        var debt = CallTermsCard.OfDebt(game, npc).FixedWidth(560);
        new ConfirmDialog(new Portrait(ContactAppearance.Of(npc.id), 120), question, "", debt,
            new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary },
            new Button(game.Text(PhoneTxt.Repay))
            {
                Name = "contacts.confirmRepay",
                Price = $"{Life.FriendLoans.RepaymentTo(npc):#,0}",
                Pressed = () => PayLoanLogic(npc),
            }).Open(game);
    }

    void PayLoanLogic(Npc npc)
    {
        if (!Life.FriendLoans.Repay(npc)) return;
        game.Sound.Play(Sfx.Cash);
        cardHolder.Burst(ParticleStyle.Coins);
        game.GlobalTip.showTips(game.Text(PhoneTxt.LoanRepaid), TipSeconds);
        InitContactData();
    }

    void InitBuffData()
    {
        buffs.Clear();
        foreach (var buff in game.GameData.AllNpcRelationBuffs) buffs.Add(new NpcBuffItem(game, buff));
    }

    public static class Txt
    {
        public const int Friends = 11354;
        public const int AllPledges = 11467;
        public const int Buffs = 14062;
        public const int Title = 740525;
        public const int RepayQuestion = 740526;
    }
}
