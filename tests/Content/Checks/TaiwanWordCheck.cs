namespace LanternStreet.Tests.Content.Checks;

/// <summary>Reports mainland words in traditional Chinese texts, which are written for Taiwan.</summary>
/// <remarks>A word that is also correct in Taiwan in another sense (質量, 程序, 土豆, 菜單) is not listed.</remarks>
sealed class TaiwanWordCheck() : RegionalWordCheck(TextColumns.TraditionalIndex, "Taiwan", Words)
{
    static readonly RegionalWord[] Words =
    [
        // Alone, this character is an obscenity in Taiwan.
        new("(?<![樹軀骨主才能精])幹(?![部線道事練勁])", "做, 忙 or 工作"),
        new("(?<=[每本這上下兩0-9}])周(?![圍到邊])|周(?=[一二三四五六日末])", "週"),
        new("裏", "裡"),
        new("紙巾", "面紙"),
        new("道題(?!目)", "題"),
        new("着", "著"),
        new("賬", "帳"),
        new("[哪這那]兒", "哪裡, 這裡 or 那裡"),
        new("活兒", "工作"),
        new("早上好", "早安"),
        new("(?<!早餐)吃了嗎", "吃飽了沒"),
        new("拐了?個?彎", "轉彎"),
        new("(?<!員)工資", "薪水"),
        new("崗位", "職缺 or 職位"),
        new("簡歷", "履歷"),
        new("畢業證(?!書)", "畢業證書"),
        new("成人大學", "進修部"),
        new("程[序式]員", "程式設計師"),
        new("運營", "營運"),
        new("反饋", "回饋"),
        new("計劃", "計畫"),
        new("想象", "想像"),
        new("概率", "機率"),
        new("安大夫", "安醫師"),
        new("(?<!電)影院", "戲院"),
        new("網吧", "網咖"),
        new("網店", "網路商店"),
        new("集市", "市集"),
        new("彩票", "彩券"),
        new("功能飲料", "能量飲料"),
        new("西紅柿", "番茄"),
        new("出租車", "計程車"),
        new("公交", "公車"),
        new("軟件", "軟體"),
        new("硬件", "硬體"),
        new("視頻", "影片"),
        new("信息", "訊息 or 資訊"),
        new("短信", "簡訊"),
        new("屏幕", "螢幕"),
        new("鼠標", "滑鼠"),
        new("服務器", "伺服器"),
        new("打印", "列印"),
        new("加載", "載入"),
        new("房產", "不動產"),
    ];
}
