using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Writing;

/// <summary>Names, pictures and figures of a <see cref="NovelKind"/>, for display.</summary>
static class NovelLook
{
    public static string CoverOf(int kind) => kind switch
    {
        NovelKind.Shop => "writing/shop-story",
        NovelKind.Game => "writing/game-story",
        NovelKind.Space => "writing/space-story",
        _ => "writing/manuscript",
    };

    public static string NameOf(GameStage game, int kind) => game.Text(kind switch
    {
        NovelKind.Shop => Txt.ShopStory,
        NovelKind.Game => Txt.GameStory,
        _ => Txt.OwnStory,
    });

    /// <summary>A number of words, such as "2,400 words".</summary>
    public static string Words(GameStage game, long words) => string.Format(game.Text(Txt.Words), $"{words:#,0}");

    /// <summary>What writing a kind of novel raises: a caption and a chip for each attribute.</summary>
    public static Column AttributeGains(GameStage game, int kind)
    {
        if (kind == NovelKind.None)
        {
            var rules = game.DataManager.Manuscripts;
            var mayAsk = rules.RefusalOfCommission() == null;
            return new Column(Gap.Tiny)
            {
                new Label(string.Format(game.Text(Txt.NoCommission), rules.FeePerThousandWords), TextStyle.Note, Theme.Soft),
                new Label(game.Text(mayAsk ? Txt.WayToCommission : Txt.TermsOfCommission), TextStyle.Note, Theme.Soft),
                mayAsk ? null : CommissionTerms(game),
            };
        }
        var caption = string.Format(game.Text(Txt.ForEvery), Words(game, WritingRules.WordsPerAttributePoint));
        var chips = EffectCaption.ForAttributes(game, WritingRules.AttributesOf(kind)).Select(gain => gain.ToChip());
        return new Column(Gap.Tiny) { new Label(caption, TextStyle.Note, Theme.Soft), new Flow(Gap.Tight).WithChildren(chips) };
    }

    /// <summary>What the editor asks for before a commission. What is met has a check mark. The story that is being written comes last.</summary>
    static Flow CommissionTerms(GameStage game)
    {
        var (player, rules) = (game.PlayerData, game.DataManager.Manuscripts);
        const int hours = ManuscriptRules.ReadingHoursForCommission;
        var (hasHeart, hasRead) = (rules.EditorHearts > 0, player.libraryHour >= hours);
        return new Flow(Gap.Tight)
        {
            Term($"{game.Text(WritingTxt.EditorHearts)} {Math.Min(rules.EditorHearts, 1)}/1", hasHeart),
            Term($"{game.Text(WritingTxt.HoursRead)} {Math.Min(player.libraryHour, hours)}/{hours}", hasRead),
            hasHeart && hasRead && player.WritingStatus != ManuscriptStatus.None ? Term(game.Text(Txt.StoryHandedIn), isMet: false) : null,
        };

        static Chip Term(string text, bool isMet) => new(text, isMet ? Theme.Good : Theme.Info, isMet ? "check" : "pin");
    }

    /// <summary>Chips for what handing in a manuscript brings.</summary>
    public static IEnumerable<Chip> RewardChips(GameStage game, long fee, int fans)
    {
        yield return new Chip(string.Format(game.Text(Txt.Fee), $"{fee:#,0}"), Theme.Price, "coin");
        if (fans > 0) yield return new Chip($"{game.Text(WritingTxt.Readers)} +{fans:#,0}", Theme.Good, "people");
        yield return new Chip(string.Format(game.Text(Txt.Credit), ManuscriptRules.CreditPerManuscript), Theme.Good, "shield");
    }

    /// <summary>What 1,000 words pay now, and what raises that; null if the player has met the demands of the highest title.</summary>
    public static string? FeeOutlook(GameStage game)
    {
        var rules = game.DataManager.Manuscripts;
        var (fee, highestFee) = (rules.FeePerThousandWords, rules.FeeWithTitle(WriterTitle.All[^1]));
        var editor = game.DataManager.GetContactNameById(ContactId.Librarian);
        return fee < highestFee ? string.Format(game.Text(Txt.FeeOutlook), fee, editor, highestFee) : null;
    }

    static class Txt
    {
        public const int Fee = 11292;
        public const int ShopStory = 11294;
        public const int GameStory = 11295;
        public const int OwnStory = 731000;
        public const int Words = 731001;
        public const int ForEvery = 731002;
        public const int NoCommission = 731003;
        public const int Credit = 731004;
        public const int WayToCommission = 731014;
        public const int TermsOfCommission = 731015;
        public const int StoryHandedIn = 734896;

        /// <summary>{0} is the fee for 1,000 words now, {1} the editor, {2} the lowest fee with the highest title.</summary>
        public const int FeeOutlook = 731011;
    }
}
