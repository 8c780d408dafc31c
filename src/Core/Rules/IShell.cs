namespace LanternStreet.Core.Rules;

/// <summary>What the rules need from the screen.</summary>
public interface IShell
{
    /// <summary>Whether the player's figure is in the middle of an activity at home, and so does not answer the phone.</summary>
    bool PlayerIsBusy { get; }

    /// <summary>Shows a tip that closes by itself.</summary>
    void showTips(string text, double seconds);

    /// <summary>Shows a tip that stays until its button is pressed.</summary>
    void ShowTipsNoClose(string text);

    /// <summary>
    /// Like <see cref="ShowTipsNoClose"/>, but waits until all panels are closed. The tip is dropped if the hour is over by then.
    /// </summary>
    void ShowTipOfHour(string text);

    /// <summary>Like <see cref="ShowTipOfHour"/>, and offers the way home.</summary>
    void OfferWayHome(string text);

    /// <summary>Asks whether to refill the energy for some diamonds. A yes calls <paramref name="refill"/>.</summary>
    void OfferEnergyRefill(string question, int diamonds, Action refill);

    /// <summary>Says that diamonds are missing, and offers a clip for some. A yes calls <paramref name="watch"/>.</summary>
    void OfferDiamondClip(Action watch);

    /// <summary>Closes the tip or question that is shown.</summary>
    void hideTips();

    /// <summary>Shows a text on a black screen, followed by a <see cref="BlackOutKind"/>. Ignored during a black-out.</summary>
    void showDarkPanelNoTip(string text, int kind);

    /// <summary>Shows a sponsor's clip. Calls <paramref name="rewarded"/> only if it was watched to its end.</summary>
    void LoadRewardAd(ClipReward reward, Action rewarded);

    /// <summary>Shows phone calls from contacts who ask for the repayment of their loans.</summary>
    void ShowPhonePanel(IReadOnlyList<Npc> callers);

    /// <summary>Makes the reminder button blink, because there is a new reminder.</summary>
    void StartRemindBlink();

    /// <summary>Updates what shows the newspaper, the unlocked buildings, the guided task or the stock prices.</summary>
    void Refresh();

    /// <summary>Records a milestone for the statistics, such as "#Cer48", together with the player's name.</summary>
    void TrackEvent(string name);
}
