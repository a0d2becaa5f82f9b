/*
 * Runs a single challenge in which eight items are dragged to their places before the time is up.
 * OnUpdate checks the clock, which starts with the question or the first pick-up, whichever comes
 * first. A right drop goes through PlaceOption, the flight and CorrectAnsReactionAfterDrag, which
 * either opens input again or finishes. Both endings, all items placed and time up, meet in
 * Finish, which records the challenge before it waits and calls the end.
 */
namespace Tembra.Games.Challenge.Game583;

/// <summary>
/// One long challenge against the clock, in which each of eight things that is put away counts for itself.
/// </summary>
public sealed class ChallangeController_Game_583 : ChallengeController
{
    public const int Items = 8;

    /// <summary>
    /// Percentage of items needed when time runs out. With whole-number division, 6 of 8 gives 75
    /// and fails, while 7 of 8 gives 87 and passes.
    /// </summary>
    private const int PassMark = 81;
    private const double BinDelay = 1;
    private const double LandingTime = 0.05;
    private const double TimeUpDelay = 1;
    private const double FinishDelay = 1.5;

    public required SceneObject dustBin;
    public required FigureMaterial avatarSprites;

    /// <summary>When the game's clock was started.</summary>
    private double clockBegan;
    private bool hasBegun;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            TimesOut = false,
            WrongAnswers = WrongAnswerRule.Counted,
        };

    public void FadeAvatar(bool fadeout) => FigureMaterial.Fade(this, fadeout, avatarSprites);

    /// <summary>Only the first call counts.</summary>
    public void StartClock()
    {
        if (!hasBegun)
            (hasBegun, clockBegan) = (true, Clock.Time);
    }

    protected override void OnQuestionAsked(int challenge) => StartClock();

    protected override void OnStart()
    {
        base.OnStart();
        // Set after the base start, so that the count is the eight items and not the scene's one
        // round.
        StaticGameValues.ChallengeCount = Items;
    }

    protected override void OnUpdate()
    {
        if (IsTimeUp(clockBegan))
            Run(RunOutOfTime);
        else
            base.OnUpdate();
    }

    protected override void CountSuccess() => uniGameControllerInstance.successfullCompleteChallenges++;

    protected override double WrongDropTime(Answer answer) => Times.challangeFailedPromptTime;

    protected override void PlaceOption(Answer answer) =>
        Run(async () =>
        {
            var (item, landing) = (answer.Object, answer.Target!.spriteObject!);
            var trashcan = answer.Target.targetObject == dustBin;
            // Without its collider, the item cannot be caught again by touch during the delay and
            // the flight.
            item.Require<Collider>().Enabled = false;
            if (trashcan)
            {
                // An item for the bin gets its reward here, before it shrinks away; one for a tub
                // gets it after landing.
                PlayRewardAt(item.Position);
                await WaitForSecondAsync(BinDelay);
                _ = dustBin.Play(Motions.Squash);
            }
            TransformAnimation.Fly(
                item,
                landing.Position,
                withScaling: trashcan,
                _ =>
                {
                    // In a tub, the hidden copy at the landing place takes over from the dragged
                    // item. In the bin it stays hidden.
                    landing.Active = !trashcan;
                    Run(() => CorrectAnsReactionAfterDrag(item, answer.Index, trashcan));
                }
            );
        });

    private async Task CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID, bool trashcan)
    {
        effectManagerInstance.ResetLayerOfOption(optionObj);
        (optionObj.Active, optionObj.Scale) = (false, effectManagerInstance.initialObjScale);
        // The scene's ending reads this flag to decide which empties look out of the bin.
        Options[objID].tappedOnce = true;
        if (!trashcan)
            PlayRewardAt(optionObj.Position);
        await WaitForSecondAsync(LandingTime);
        timeLineControllerInstance.Pause();
        // Input opens again only while items are left; the eighth right answer leads to the end.
        if (correctAnsGivenForCurrentChallenge < Items)
            AcceptOptionInput();
        else
            await Finish(FinishDelay);
    }

    private Task RunOutOfTime()
    {
        SetVariablesForSkipTime();
        PauseTimeline();
        wrongSelectedOnce = uniGameControllerInstance.successfullCompleteChallenges * 100 / Items < PassMark;
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Wrong, "1");
        return Finish(TimeUpDelay);
    }

    private async Task Finish(double delay)
    {
        RecordChallenge();
        await WaitForSecondAsync(delay);
        GameController.CallOnEndAnimStartDelegate();
    }
}
