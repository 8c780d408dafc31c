using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Social.Phone;

/// <summary>A relation buff in the contacts book: its effect, the friends that it needs, and the button to claim it.</summary>
sealed class NpcBuffItem : Card
{
    const float IconSize = 76;
    const float PortraitSize = 64;
    const double TipSeconds = 2;

    readonly GameStage game;
    readonly NpcRelationBuff buff;

    RelationBuffRules Buffs => game.DataManager.RelationBuffs;

    public NpcBuffItem(GameStage game, NpcRelationBuff buff)
    {
        this.game = game;
        this.buff = buff;
        Padding = Gap.Block;
        InitData();
    }

    void InitData()
    {
        Clear();
        var data = game.GameData;
        var isReached = Buffs.IsActive(buff) || Buffs.CanClaim(buff);
        Add(new Row(Gap.Block)
        {
            new IconTile(buff.Icon, IconSize, isReached ? Theme.Gold : Theme.Soft),
            new Column(Gap.Tiny)
            {
                new Label(data.Pick(buff.name, buff.name_cht, buff.name_eng), TextStyle.Lead),
                new Label(data.Pick(buff.info, buff.info_cht, buff.info_eng), TextStyle.Note, Theme.Soft),
                Buffs.IsIdle(buff) ? new Label(game.Text(IdleTextOf(buff)), TextStyle.Note.Strong, Theme.Soft) : null,
            }.Grow(),
        });
        Add(new Space());
        Add(new Row(Gap.Block).WithChildren([.. buff.npcIds.Select(FriendView), new Space(), StatusView()]));
    }

    /// <summary>A friend's portrait above the number of hearts that the friend has and needs.</summary>
    Element FriendView(int contactId)
    {
        var hearts = Math.Min(game.DataManager.GetNpcLevel(contactId), buff.closeLv);
        var color = hearts == buff.closeLv ? Theme.Good : Theme.Soft;
        var count = new Label($"{hearts}/{buff.closeLv}", TextStyle.Tiny.Strong, color);
        return new Column(Gap.Tiny)
        {
            new Portrait(ContactAppearance.Of(contactId), PortraitSize)
            {
                Touchable = true,
                TooltipText = game.DataManager.GetContactNameById(contactId),
            },
            new Row(2) { new Icon("heart", 20, Theme.BrightBad), count },
        }.AlignChildren(Alignment.Center);
    }

    static int IdleTextOf(NpcRelationBuff buff) => buff.type == RelationBuffType.Salary ? Txt.NeedsJob : Txt.NeedsStudio;

    Element StatusView()
    {
        if (Buffs.IsActive(buff)) return new Chip(game.Text(Txt.Active), Theme.Good, "check");
        if (!Buffs.CanClaim(buff))
        {
            var textId = buff.npcIds.Length == 1 ? Txt.NeedsHearts : Txt.NeedsHeartsEach;
            return new Chip(string.Format(game.Text(textId), buff.closeLv), Theme.Soft, "lock");
        }
        return new Button(game.Text(Txt.Claim))
        {
            Name = $"contacts.claim{buff.Id}",
            Kind = ButtonKind.Good,
            Pressed = ActiveBuff,
        };
    }

    void ActiveBuff()
    {
        if (!Buffs.ActiveBuff(buff)) return;
        game.Sound.Play(Sfx.Success);
        game.GlobalTip.showTips(game.Text(Txt.Claimed), TipSeconds);
        this.Burst(ParticleStyle.Stars);
        InitData();
    }

    static class Txt
    {
        public const int Claim = 14063;
        public const int Claimed = 15275;
        public const int Active = 740537;
        public const int NeedsHeartsEach = 740538;
        public const int NeedsStudio = 744319;
        public const int NeedsJob = 744320;
        public const int NeedsHearts = 744500;
    }
}
