namespace LanternStreet.Core.Data.Checks;

/// <summary>Questions that nobody can answer, or that give their answer away.</summary>
sealed class UnfairQuestions : IContentChecker
{
    // item types
    const int Choice = 1;
    const int FillIn = 2;
    const int Pictures = 2; // answer type
    const int English = 3;

    static readonly (int Language, string Name)[] Languages =
        [(1, "simplified Chinese"), (2, "traditional Chinese"), (English, "English")];

    public IEnumerable<ContentFault> Check(CheckedContent content)
    {
        var table = content.Table("Item");
        foreach (var (line, _, row) in table.Rows)
        {
            var question = (Item)row;
            var faults = question.itemType switch
            {
                Choice => Options(question),
                FillIn => Languages.SelectMany(language => Writing(question, language.Language)),
                _ => [],
            };
            foreach (var message in faults.Concat(NotDrawn(question, content.Folder)).Distinct())
                yield return new ContentFault(table.File, line, message);
        }
    }

    static IEnumerable<string> Options(Item question)
    {
        var right = Texts(question, language: 1).Count(option => option == question.itemAnswer);
        if (right != 1) yield return $"{right} options are the answer \"{question.itemAnswer}\". One must be.";

        foreach (var (language, name) in Languages)
        {
            var options = Texts(question, language);
            if (options.Contains("") || options.Distinct().Count() < options.Length)
                yield return $"The options in {name} are not four different texts.";
            if (question.itemAnswerType != Pictures && StandsOut(options))
                yield return $"An option in {name} is much longer than another. Readers will guess by that.";
        }

        var foreign = Texts(question, English).FirstOrDefault(option => option.Any(IsChinese));
        if (foreign != null) yield return $"Readers of English can't choose \"{foreign}\". Translate it.";
    }

    static bool IsChinese(char character) => character is >= '\u4e00' and <= '\u9fff';

    // Short words and numbers may differ by a few letters more.
    static bool StandsOut(string[] options) =>
        options.Max(option => option.Length) > 2 * options.Min(option => option.Length) + 4;

    static IEnumerable<string> Writing(Item question, int language)
    {
        var answer = question.Answer(language);
        if (answer == "") yield return "Nothing stands in itemAnswer.";
        if (answer.All(char.IsAsciiDigit)) yield break;

        if (char.IsAsciiLetterLower(answer[0])) yield return $"\"{answer}\" must begin with a capital letter.";
        var tray = question.Tray(language).ToList();
        var lacking = answer.ToLowerInvariant().Where(character => !tray.Remove(character)).ToArray();
        if (lacking.Length > 0) yield return $"\"{answer}\" can't be put together. itemAllOption lacks {string.Join(' ', lacking)}.";
    }

    static IEnumerable<string> NotDrawn(Item question, string folder)
    {
        string[] pictures = question.itemAnswerType == Pictures
            ? [question.itemImageName, .. Texts(question, language: 1)]
            : [question.itemImageName];
        return pictures
            .Where(picture => picture != "0" && !File.Exists(Path.Combine(folder, $"art/{picture}.svg")))
            .Select(picture => $"There is no art/{picture}.svg. Draw it or name another.");
    }

    static string[] Texts(Item question, int language) =>
        [.. Enumerable.Range(0, 4).Select(place => question.Option(place, language))];
}
