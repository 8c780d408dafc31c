using LanternStreet.Core.MiniGames.Tiles;

namespace LanternStreet.Game.Career.Writing;

/// <summary>A page of the manuscript. Every triple of the tile game writes a sentence about its idea onto it.</summary>
sealed class StoryPageView : Column
{
    const int MaxSentences = 4;
    const int SentencesPerIdea = 2;
    const float PageHeight = 500;

    static readonly TextStyle Handwriting = TextStyle.Note with { Serif = true };

    readonly GameStage game;
    readonly Column sentences = new(Gap.Inner);
    readonly int[] timesWritten = new int[GameItem.TypeCount];

    public StoryPageView(GameStage game) : base(Gap.Inner)
    {
        this.game = game;
        MinHeight = PageHeight;
        Surface = Paper.PaperSurface;
        Padding = Gap.Wide;
        Add(Paper.PrintedLabel(NovelLook.NameOf(game, game.PlayerData.WritingType), TextStyle.Body.Size, bold: true).Centered());
        Add(Paper.Divider());
        Add(sentences);
        StartAgain();
    }

    /// <summary>Empties the page, except for the opening sentence.</summary>
    public void StartAgain()
    {
        sentences.Clear();
        sentences.Add(new Label(game.Text(Txt.Opening), Handwriting));
    }

    /// <summary>Writes the next sentence about a <see cref="GameItem.ItemType"/>. A full page drops its oldest.</summary>
    public void Write(int itemType)
    {
        if (sentences.Children.Count == MaxSentences) sentences.Children[0].Remove();
        var variant = timesWritten[itemType]++ % SentencesPerIdea;
        var text = game.Text(Txt.Sentences[itemType * SentencesPerIdea + variant]);
        sentences.AddChild(new Label(text, Handwriting)).Typewrite();
    }

    static class Txt
    {
        public const int Opening = 731099;
        public static readonly TextRange Sentences = new(731100, GameItem.TypeCount * SentencesPerIdea);
    }
}
