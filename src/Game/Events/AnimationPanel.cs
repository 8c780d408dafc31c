namespace LanternStreet.Game.Events;

/// <summary>Holds up a picture of the art folder "story" for a moment, between the two people, and then removes itself.</summary>
sealed class AnimationPanel : Node
{
    const float FadeSeconds = .3f;
    const float VisibleSeconds = 1.2f;
    const float InitialScale = .7f;
    const string ParcelNotice = "expressInfo";

    string path = "";

    public AnimationPanel()
    {
        Width = 720;
        Height = 465;
        X = (Stage.Width - Width) / 2;
        Y = 195;
        Opacity = 0;
        Scale = InitialScale;
        BitmapCacheMargin = 0;
    }

    public void showAnimation(string name)
    {
        // The parcel notice has an English and a Chinese version.
        var language = Stage.Language == Language.English ? LanguageId.English : LanguageId.SimplifiedChinese;
        path = name == ParcelNotice ? $"story/{name}_{language}" : $"story/{name}";
        FadeTo(1, FadeSeconds);
        ScaleTo(1, FadeSeconds, Ease.OutBack);
        Stage.Sound.Play(Sfx.Pop);
        After(VisibleSeconds, HidePanel);
    }

    protected override void Draw(SKCanvas canvas) => canvas.DrawArt(path, Bounds);

    void HidePanel() => FadeTo(0, FadeSeconds).Then(Remove);
}
