namespace Tembra.Games.Challenge.Game112;

/// <summary>
/// Five things go onto their places and stay there. The game prompts for as long as it takes, and never skips.
/// </summary>
public sealed class Game112_OverrideScript : ChallengeController
{
    public const int Placements = 5;

    private const double HoldTime = 0.5;
    private const double VoiceGrace = 2;

    private readonly HashSet<int> wrongAnsSelctedFirstTime = [];
    private int successfullyDragObjCount;

    /// <summary>How many things have been dropped on a wrong place, each counted once.</summary>
    public int wrongAnsCount => wrongAnsSelctedFirstTime.Count;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            TimesOut = false,
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            PauseTimeline();
            WaitForAnswer();
            if (successfullyDragObjCount < Placements)
                return;
            if (audioManagerInstance.characterAudioSource?.IsPlaying == true)
                await WaitForSecondAsync(VoiceGrace);
            CloseOptions();
            CallChallengeUpdateDelgate(record: true);
        });

    /// <summary>The host may still be naming what was picked up.</summary>
    protected override void OnAnswer(Answer answer)
    {
        audioManagerInstance.altCharacterAudioSource?.Stop();
        uniChallengeViewInstance.MaintainVisibilityOfOptionsAfterAnswerCheck(
            answer.Index,
            answer.Data.shouldStayVisible
        );
    }

    protected override void OnWrong(Answer answer) => wrongAnsSelctedFirstTime.Add(answer.Index);

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void FillTarget(Answer answer)
    {
        if (answer.Target?.spriteObject is not { } place)
            return;
        var thing = answer.Object;
        (thing.Position, thing.Scale) = (place.Position, place.Scale);
        (thing.Require<Collider>().Enabled, thing.Highlight().Active, answer.Target.isOccupied) = (false, true, true);
        successfullyDragObjCount++;
    }

    protected override void SettleOption(Answer answer)
    {
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        answer.Object.Active = answer.Data.shouldStayVisible;
    }

    protected override Task FollowUpDrop(Answer answer) => PlayFeedbackAndHold(answer, HoldTime);
}
