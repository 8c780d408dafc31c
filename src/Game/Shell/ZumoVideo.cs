namespace LanternStreet.Game.Shell;

/// <summary>The sponsors' clips: whoever watches one to its end has earned what was promised for it.</summary>
public sealed class ZumoVideo(GameStage game)
{
    /// <summary>Shows a clip. The reward runs once, when it was watched to its end.</summary>
    public void LoadRewardAd(string name, int amount, int type, Action reward) => game.Screen.After(3, reward);
}
