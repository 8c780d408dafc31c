using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social;

/// <summary>The card of one kind of treat or date in <see cref="OutingChoicePanel"/>.</summary>
sealed class interactiveBtn : Column
{
    const float PictureSize = 190;
    const float NameHeight = 76;

    public interactiveBtn(GameStage game, Npc npc, int kind, Action pressed) : base(Gap.Tight)
    {
        this.WithSurface(Surfaces.Card, Gap.Block);
        var life = game.DataManager;
        var terms = life.Outings.TermsOf(kind);
        var refusal = life.Outings.RefusalOf(kind);
        var isDeclined = npc.declinedOutings.Contains(kind);
        var picture = new Picture($"outing/{game.GameData.AllOutingKinds.Find(kind)!.picture}", PictureSize, PictureSize)
        {
            Light = Light.Noon,
            Opacity = isDeclined ? .45f : 1,
        };
        var name = new Row { new Label(life.GetTreatDateAction(kind), TextStyle.Lead).Centered().Grow() };

        Add(new Column { picture.AlignSelf(Alignment.Center) }.WithSurface(Surfaces.Warm, Gap.Tight));
        Add(name.FixedHeight(NameHeight));
        Add(KnowledgeBadge(game, npc, kind).AlignSelf(Alignment.Center));
        var effects = EffectCaption.OfOffer(game, terms.Effect).Where(caption => caption.Amount != 0).Select(caption => caption.ToChip());
        Add(new Flow(Gap.Tight) { DurationText.HoursChip(game, terms.Hours) }
            .WithChildren(effects)
            .WithChildren(DurationText.MidnightChips(game, terms.Hours)));
        Add(new Space());
        var usesLastEnergy = game.PlayerData.energy + terms.Effect.Energy <= 0;
        var warnings = refusal != null ? [game.Text(refusal, terms.Price)]
            : usesLastEnergy ? [game.Text(SharedTxt.LastEnergy)]
            : new[] { ShiftWarning.Of(game, life.Work.PayLostWith(npc, terms.Hours)), OverspendingWarning.Of(game, terms.Price) };
        foreach (var warning in warnings.OfType<string>()) Add(new Label(warning, TextStyle.Note, Theme.Bad).Centered());
        var usableKind = isDeclined ? ButtonKind.Secondary : ButtonKind.Main;
        Add(new Button(game.Text(Txt.Suggest))
        {
            Name = $"outing.{kind}",
            Price = $"{terms.Price}",
            Kind = refusal is { IsFinal: true } ? ButtonKind.Locked : usableKind,
            Pressed = pressed,
        });
    }

    /// <summary>The changes of vitals and attributes that an outing or a flirt has brought.</summary>
    public static IEnumerable<Chip> EffectChips(GameStage game, StatChange effect) =>
        EffectCaption.OfResult(game, effect).Select(caption => caption.ToChip());

    static Badge KnowledgeBadge(GameStage game, Npc npc, int kind)
    {
        if (game.DataManager.Likings.IsKnown(npc, new Liking(LikingKind.Outing, kind)))
            return new Badge(game.Text(Txt.Liked), Theme.Bad);
        return npc.declinedOutings.Contains(kind)
            ? new Badge(game.Text(Txt.Declined), Theme.Soft)
            : new Badge(game.Text(Txt.NotTried), Theme.Info);
    }

    static class Txt
    {
        public const int Suggest = 741027;
        public const int Liked = 741028;
        public const int Declined = 741029;
        public const int NotTried = 741030;
    }
}
