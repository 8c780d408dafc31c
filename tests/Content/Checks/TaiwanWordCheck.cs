using System.Text.RegularExpressions;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports mainland words in traditional Chinese texts, which are written for Taiwan.</summary>
/// <remarks>A word that is also correct in Taiwan in another sense (質量, 程序, 土豆, 菜單) is not listed.</remarks>
sealed class TaiwanWordCheck : IContentCheck
{
    static readonly (Regex Pattern, string Replacement)[] Words =
    [
        // Alone, this character is an obscenity in Taiwan.
        Word("(?<![樹軀骨主才能精])幹(?![部線道事練勁])", "做, 忙 or 工作"),
        Word("(?<=[每本這上下兩0-9}])周(?![圍到邊])|周(?=[一二三四五六日末])", "週"),
        Word("裏", "裡"),
        Word("着", "著"),
        Word("賬", "帳"),
        Word("[哪這那]兒", "哪裡, 這裡 or 那裡"),
        Word("活兒", "工作"),
        Word("早上好", "早安"),
        Word("(?<!早餐)吃了嗎", "吃飽了沒"),
        Word("拐了?個?彎", "轉彎"),
        Word("(?<!員)工資", "薪水"),
        Word("崗位", "職缺 or 職位"),
        Word("簡歷", "履歷"),
        Word("畢業證(?!書)", "畢業證書"),
        Word("成人大學", "進修部"),
        Word("程[序式]員", "程式設計師"),
        Word("運營", "營運"),
        Word("反饋", "回饋"),
        Word("計劃", "計畫"),
        Word("想象", "想像"),
        Word("概率", "機率"),
        Word("安大夫", "安醫師"),
        Word("(?<!電)影院", "戲院"),
        Word("網吧", "網咖"),
        Word("網店", "網路商店"),
        Word("集市", "市集"),
        Word("彩票", "彩券"),
        Word("功能飲料", "能量飲料"),
        Word("西紅柿", "番茄"),
        Word("出租車", "計程車"),
        Word("公交", "公車"),
        Word("軟件", "軟體"),
        Word("硬件", "硬體"),
        Word("視頻", "影片"),
        Word("信息", "訊息 or 資訊"),
        Word("短信", "簡訊"),
        Word("屏幕", "螢幕"),
        Word("鼠標", "滑鼠"),
        Word("服務器", "伺服器"),
        Word("打印", "列印"),
        Word("加載", "載入"),
        Word("房產", "不動產"),
    ];

    public IEnumerable<ContentFault> Run(CheckedContent content) =>
        from table in content.Data.Tables
        from languages in TextColumns.Of(table.RowType)
        let column = languages[TextColumns.TraditionalIndex]
        from row in table.Rows
        from text in TextColumns.TextsIn(column.GetValue(row.Value))
        from word in Words
        let match = word.Pattern.Match(text)
        where match.Success
        select row.Fault($"{column.Name} has \"{match.Value}\". For Taiwan, write {word.Replacement}.");

    static (Regex, string) Word(string pattern, string replacement) => (new Regex(pattern), replacement);
}
