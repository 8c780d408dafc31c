using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Social.Phone;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The contacts book, phone calls, a proposal in person, and the messenger.</summary>
sealed class PhonePages : IGalleryPageSet
{
    // A conversation runs this much faster for a moment, so that the screenshot shows its end.
    const float FastForward = 100;
    const float FastForwardSeconds = .5f;

    static readonly (int ContactId, int Hearts)[] Friends =
    [
        (ContactId.Hopper, 0),
        (ContactId.Projectionist, 5),
        (ContactId.Barkeeper, 2),
        (ContactId.Doctor, 3),
        (ContactId.Coach, 3),
        (ContactId.Librarian, 4),
        (ContactId.NetCafeOwner, 1),
        (ContactId.CafeOwner, 6),
    ];

    public IEnumerable<GalleryPage> Pages =>
    [
        new("contacts", Street, game => new ContactsPanel(game, ContactId.Librarian)),
        new("contacts-friend", Street, game => new ContactsPanel(game, ContactId.Barkeeper)),
        new("contacts-no-number", Street, game => new ContactsPanel(game, ContactId.NetCafeOwner)),
        new("contacts-new", NewLife, game => new ContactsPanel(game)),
        new("contacts-buffs", Street, game => new ContactsPanel(game).ShowBuffContent()),
        new("call-ringing", game => Call(game, () => Incoming(game))),
        new("call-dunning", game => Call(game, () => Incoming(game), "call.answer")),
        new("call-no-answer", game => Outgoing(game, ContactId.Doctor, CallAnswer.NoAnswer)),
        new("call-menu", game => Outgoing(game, ContactId.Librarian, CallAnswer.Greeting)),
        new("call-menu-old-friend", game => Outgoing(game, ContactId.Hopper, CallAnswer.Greeting)),
        new("call-chat", game => Outgoing(game, ContactId.Mum, CallAnswer.Chat)),
        new("call-loan", game => Outgoing(game, ContactId.Father, CallAnswer.MoneyTalk)),
        new("call-proposal", game => Outgoing(game, ContactId.Coach, CallAnswer.Greeting, "call.invest")),
        new("call-proposal-dear", game => Outgoing(game, ContactId.CafeOwner, CallAnswer.Greeting, "call.invest")),
        new("call-hang-up", HangUpQuestion),
        new("proposal", Proposal),
        new("messenger", Street, game => FastForwarded(new TaskDialogue(game))),
    ];

    static MapScene NewLife(GameStage game)
    {
        game.PlayerData.hour = 10;
        return new MapScene(game);
    }

    /// <summary>The street, for a player with a phone, friends, a loan, a pledge and one relation buff.</summary>
    static MapScene Street(GameStage game)
    {
        var life = game.DataManager;
        game.PlayerData.money = 6_400;
        game.PlayerData.getBankAccount = true;
        game.PlayerData.propList2.Add(new Prop { propId = GoodsId.ClamPhone, propHeld = 1 });
        foreach (var (contactId, hearts) in Friends)
        {
            var friend = life.GetNpcById(contactId)!;
            friend.sayHello = true;
            friend.Level = hearts;
            friend.close = 40;
        }
        var lender = life.GetNpcById(ContactId.Librarian)!;
        lender.loanStatus = FriendLoanStatus.Owed;
        lender.loanDays = FriendLoanRules.DaysBetweenCalls;
        lender.giftNum = 5;
        lender.dateNum = 2;
        lender.unlockTopics = [.. life.GetContactById(lender.id)!.likeId.Take(2)];
        lender.toRaise = PledgeState.Invests;
        life.RelationBuffs.ActiveBuff(game.GameData.AllNpcRelationBuffs[0]);
        return NewLife(game);
    }

    static phoneDiaPanel Incoming(GameStage game) =>
        phoneDiaPanel.ShowIncoming(game, game.DataManager.GetNpcById(ContactId.Librarian)!);

    static MapScene Outgoing(GameStage game, int contactId, CallAnswer answer, string? button = null) =>
        Call(game, () => phoneDiaPanel.ShowOutgoing(game, game.DataManager.GetNpcById(contactId)!, answer), button);

    /// <summary>Opens a call above the street, and presses a button of it as soon as it appears.</summary>
    static MapScene Call(GameStage game, Func<phoneDiaPanel> open, string? button = null)
    {
        var street = Street(game);
        street.After(0, () =>
        {
            var call = FastForwarded(open());
            if (button != null) call.Run(PressWhenShown(call, button));
        });
        return street;
    }

    static MapScene HangUpQuestion(GameStage game)
    {
        var street = Outgoing(game, ContactId.Librarian, CallAnswer.Greeting);
        street.After(.2f, () => game.KeyPressed(new KeyPress(Key.Escape)));
        return street;
    }

    static MapScene Proposal(GameStage game)
    {
        var street = Street(game);
        var gym = new GymPanel(game);
        gym.Open();
        street.After(.1f, () => gym.Run(PressWhenShown(gym, "host.proposal")));
        return street;
    }

    static IEnumerable<Wait> PressWhenShown(Node root, string button)
    {
        yield return Wait.Until(() => root.Find(button) != null);
        ((Pressable)root.Find(button)!).Pressed?.Invoke();
    }

    static T FastForwarded<T>(T panel) where T : Node
    {
        panel.TimeScale = FastForward;
        panel.After(FastForwardSeconds, () => panel.TimeScale = 1).Unscaled();
        return panel;
    }
}
