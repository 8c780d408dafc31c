namespace LanternStreet.Game.Events;

/// <summary>Shows a picture of the art folder "story" for a moment, and then removes itself.</summary>
sealed class AnimationPanel : Node
{
    const float FadeSeconds = .3f;
    const float VisibleSeconds = 1.2f;
    const string ParcelNotice = "expressInfo";

    string path = "";

    public AnimationPanel()
    {
        Width = 960;
        Height = 620;
        X = (Stage.Width - Width) / 2;
        Y = 100;
        Opacity = 0;
        BitmapCacheMargin = 0;
    }

    public void showAnimation(string name)
    {
        // The parcel notice has an English and a Chinese version.
        var language = Stage.Language == Language.English ? LanguageId.English : LanguageId.SimplifiedChinese;
        path = name == ParcelNotice ? $"story/{name}_{language}" : $"story/{name}";
        FadeTo(1, FadeSeconds);
        After(VisibleSeconds, HidePanel);
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt(path, Bounds);

    void HidePanel() => FadeTo(0, FadeSeconds).Then(Remove);
}
