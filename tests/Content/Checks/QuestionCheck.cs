/*
 * Picks the checks for a question by its itemType and reports their messages on its row. Choices
 * have their options compared, written answers are spelled from their tray in each language, and
 * the two puzzles are built with the game's own classes. The pictures are checked for all types,
 * even those without a check of their own.
 */
using LanternStreet.Core.MiniGames.Numbers;
using LanternStreet.Core.MiniGames.Triangles;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports the exam questions that cannot be answered or that give their answer away.</summary>
sealed class QuestionCheck : IContentCheck
{
    // A value of Item.itemAnswerType.
    const int PictureAnswers = 2;

    const int OptionCount = 4;
    /// <summary>
    /// Stands for "no picture", so CheckPictures looks for no file.
    /// </summary>
    const string NoPicture = "0";

    static readonly (int Id, string Name)[] Languages =
    [
        (LanguageId.SimplifiedChinese, "simplified Chinese"),
        (LanguageId.TraditionalChinese, "traditional Chinese"),
        (LanguageId.English, "English"),
    ];

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        foreach (var row in content.Table(typeof(Item)).Rows)
        {
            var question = (Item)row.Value;
            var errors = question.itemType switch
            {
                QuestionType.Choice => CheckOptions(question),
                QuestionType.FillIn => Languages.SelectMany(language => CheckWrittenAnswer(question, language.Id)),
                QuestionType.Triangles => CheckPuzzle(() => new TriangleBoard(question)),
                QuestionType.Numbers => CheckPuzzle(() => new NumSingle(question)),
                _ => [],
            };
            // Distinct is needed because the checks repeat themselves: an answer missing in three
            // languages gives the same message three times.
            foreach (var error in errors.Concat(CheckPictures(question, content.Folder)).Distinct())
                yield return row.Fault(error);
        }
    }

    /// <summary>
    /// The created object is dropped. Only whether its constructor throws a FormatException
    /// matters.
    /// </summary>
    static IEnumerable<string> CheckPuzzle(Func<object> create)
    {
        try
        {
            create();
            return [];
        }
        catch (FormatException error)
        {
            return [error.Message];
        }
    }

    static IEnumerable<string> CheckOptions(Item question)
    {
        // The answer is compared with the simplified Chinese options only. 0 matches leave no
        // right option, and 2 make the answer ambiguous.
        var rightOptions = OptionsOf(question, LanguageId.SimplifiedChinese).Count(option => option == question.itemAnswer);
        if (rightOptions != 1)
            yield return $"{rightOptions} options are the answer \"{question.itemAnswer}\". Exactly one must be.";

        foreach (var (language, name) in Languages)
        {
            var options = OptionsOf(question, language);
            if (options.Contains("") || options.Distinct().Count() < options.Length)
                yield return $"The options in {name} are not four different texts.";
            // Picture answers are exempt, as their options are names of files. For texts, a
            // shortest option of 3 characters allows a longest of 2 * 3 + 4 = 10, so 11 is
            // reported.
            if (question.itemAnswerType != PictureAnswers && DifferMuchInLength(options))
                yield return $"An option in {name} is much longer than another. That helps players to guess.";
        }

        // One Chinese character is enough to report an option, but only the first such option is
        // named.
        var untranslated = OptionsOf(question, LanguageId.English).FirstOrDefault(option => option.Any(IsChinese));
        if (untranslated != null) yield return $"Readers of English can't choose \"{untranslated}\". Translate it.";
    }

    static bool IsChinese(char character) => character is >= '\u4e00' and <= '\u9fff';

    // The 4 extra characters allow for short words and numbers.
    static bool DifferMuchInLength(string[] options) =>
        options.Max(option => option.Length) > 2 * options.Min(option => option.Length) + 4;

    static IEnumerable<string> CheckWrittenAnswer(Item question, int language)
    {
        var answer = question.Answer(language);
        if (answer == "") yield return "No text in itemAnswer.";
        // All is also true for an empty text, so this exit keeps answer[0] below from failing on
        // one.
        if (answer.All(char.IsAsciiDigit)) yield break;

        if (char.IsAsciiLetterLower(answer[0])) yield return $"\"{answer}\" must begin with a capital letter.";
        var tray = question.Tray(language).ToList();
        // Each character found is taken off the tray, so repeated letters need as many tiles:
        // "Book" with the tray b, o, k lacks one o. The answer is put in small letters first, so
        // the tray must hold small ones. ToArray runs the query once, which matters because it
        // changes the tray.
        var missing = answer.ToLowerInvariant().Where(character => !tray.Remove(character)).ToArray();
        if (missing.Length > 0) yield return $"\"{answer}\" can't be spelled: itemAllOption lacks {string.Join(' ', missing)}.";
    }

    static IEnumerable<string> CheckPictures(Item question, string folder)
    {
        // With picture answers, the options are themselves picture names and need files too.
        string[] pictures = question.itemAnswerType == PictureAnswers
            ? [question.itemImageName, .. OptionsOf(question, LanguageId.SimplifiedChinese)]
            : [question.itemImageName];
        return pictures
            .Where(picture => picture != NoPicture && !File.Exists(Path.Combine(folder, $"art/{picture}.svg")))
            .Select(picture => $"There is no art/{picture}.svg. Add it or name another picture.");
    }

    static string[] OptionsOf(Item question, int language) =>
        [.. Enumerable.Range(0, OptionCount).Select(index => question.Option(index, language))];
}
