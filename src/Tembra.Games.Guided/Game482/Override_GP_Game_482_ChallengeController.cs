namespace Tembra.Games.Guided.Game482;

/// <summary>The buttons on which one challenge's options lie.</summary>
public sealed record GP_Game_482_Buttons(SpriteRenderer[] buttons);

/// <summary>The options lie on buttons that fade with them. In challenge 2 one rocks as a hint until the child answers.</summary>
public sealed class Override_GP_Game_482_ChallengeController : GuidedController
{
    private const double HintRockTime = 0.6;
    private const double ButtonFadeTime = 0.5;
    private const double OptionFadeTime = 0.4;
    private const float PaleButton = 0.3f;

    /// <summary>By challenge.</summary>
    public required GP_Game_482_Buttons[] gp_Game_482_Buttons;
    public required int continuouslyWigglingOptionId;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            StopsWiggles = StopsWiggles.All,
            Cheer = Cheer.Sound | Cheer.Grow | Cheer.Reward,
            WrongWiggle = WiggleMoment.AfterScore,
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
            ThirdWrongAnswer = GiveUpRule.Skipped,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipIsSuccess = true,
            SkipFadeTime = 0.75,
        };

    public override void FadeInAllOptions() => ShowSpriteImmediately(OptionFadeTime);

    public void WiggleOptions(int optionId) => OptionWiggle(optionId);

    public void FadeButtons(bool status)
    {
        foreach (var button in gp_Game_482_Buttons[ChallengeId - 1].buttons)
            Fade(button, status ? 1 : 0, ButtonFadeTime);
    }

    public void FadeOutCorrectObject()
    {
        FadeOptions(option => option.IsCorrect, OptionFadeTime, 0);
        FadeButtons(false);
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (challenge == HintedChallenge)
            RotateOptionContinuously();
    }

    /// <summary>The prompt has pointed at every option, which ends the rocking of the one.</summary>
    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        if (ChallengeId == HintedChallenge && wrongAnsGivenCount == 0)
            RotateOptionContinuously();
    }

    protected override void OnCorrect(Answer answer)
    {
        base.OnCorrect(answer);
        PaleWrongButtons();
    }

    protected override void ClearMistakes()
    {
        base.ClearMistakes();
        PaleWrongButtons();
    }

    protected override void OnAnswerSeen(int challenge) => FadeButtons(false);

    private void PaleWrongButtons()
    {
        foreach (var (option, button) in Options.Zip(gp_Game_482_Buttons[ChallengeId - 1].buttons))
            if (!option.IsCorrect)
                Fade(button, PaleButton, ButtonFadeTime);
    }

    public override void RotateOptionContinuously() =>
        Wiggles.Rock(
            challengeInfoHolder[0].optionInfoHolder[continuouslyWigglingOptionId].interactionObject,
            HintRockTime
        );
}
