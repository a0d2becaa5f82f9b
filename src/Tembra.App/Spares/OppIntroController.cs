namespace Tembra.App.Spares;

/// <summary>Opens every challenge by asking the child to tap one thing, which leads to the real question.</summary>
public sealed class OppIntroController : IntroQuestioner
{
    /// <summary>The hand shows in every challenge, not only in the first.</summary>
    public bool isTutorialHandReqInEachOpp;

    /// <summary>The idle seconds after which the child is prompted, once.</summary>
    public required int introFirstPromptDuration;

    // Where the real question and the intro's prompt of each challenge start on the timeline.
    public double[] actualQueStartTime = [];
    public double[] oppIntroPromptTime = [];

    private int Challenge => Owner.Require<GameController>().currentChallengeId;

    /// <summary>The signal at the end of a challenge's intro.</summary>
    public void IntroQueAsked()
    {
        if (Challenge == 1 || isTutorialHandReqInEachOpp)
            ShowHand(true);
        WaitForTouch(runsClock: true);
    }

    /// <summary>The signal at the end of the intro's prompt.</summary>
    public void IntroPrompt()
    {
        WaitForTouch(runsClock: false);
    }

    public void CheckIntroObjInteraction()
    {
        PlaySection(actualQueStartTime, Challenge);
        DeactivateTutHand();
    }

    protected override void OnUpdate()
    {
        if (!introCanStartWaitForAns || timeLineManager.IdleTime <= introFirstPromptDuration)
            return;
        PlaySection(oppIntroPromptTime, Challenge);
    }
}

/// <summary>The thing that the child taps to get past a challenge's intro.</summary>
public sealed class OppIntroIntraction : Component
{
    protected override void OnTap()
    {
        if (World.Find<OppIntroController>() is not { introCanClickGameOptions: true } intro)
            return;
        intro.CheckIntroObjInteraction();
    }
}
