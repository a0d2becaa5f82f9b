/*
 * Runs the word boards, the two balls and the rewards of the game on top of the shared challenge
 * flow. When a challenge starts, the words are put on the boards and faded in; a drop or a tap is
 * then scored through the overrides. A right answer swaps the waiting ball for the one that falls
 * through the hoop, and the end of the feedback swaps them back. After the rounds,
 * EndGameJumpToSpecificTime moves the timeline to the last shot.
 */
namespace Tembra.Games.Challenge.Game635;

/// <summary>One word of a challenge.</summary>
/// <param name="isFadeOut">It goes once the challenge is complete.</param>
public sealed record WordData(SpriteRenderer wordSpriteObject, Sprite wordSprite, bool isFadeOut);

/// <summary>
/// The words stand in the order of the boards from left to right, not with the right one first;
/// isFadeOut tells them apart.
/// </summary>
public sealed record ChallengeWordData(WordData wordOne, WordData wordTwo, WordData wordThree)
{
    public WordData[] All => [wordOne, wordTwo, wordThree];
}

/// <summary>
/// The child picks one of three words by dragging the ball, which is option 0, to its hoop, or by tapping its board.
/// </summary>
public sealed class Override_Game_635_ChallengeController : ChallengeController
{
    public const string Shoot = "Shoot";
    public const double endGameJumpTime = 305.15;

    private const double WordFadeTime = 0.35;
    private const double FlashTime = 0.31;
    private const double DropRewardDelay = 0.05;
    private const double TapRewardDelay = 0.45;
    private const double LastRewardDelay = 0.15;
    private const float RewardLift = 2;

    /// <summary>By challenge.</summary>
    public required ChallengeWordData[] challengeWordData;

    /// <summary>By hoop, of which each is a child.</summary>
    public required SceneObject[] basketPoolHighlighter;

    /// <summary>Its body takes the tap that ends the game.</summary>
    public required SceneObject dolphineGameObject;

    // The ball that waits for the child, and the one that goes through the hoop in its stead.
    public required SceneObject BigBallGameObject;
    public required SceneObject AnswerBallGameObject;

    public required SceneObject ballFlashPrefab;
    public required AudioClip waterFlashAudio;

    /// <summary>
    /// Set by HandleCorrectAnswer and read by FollowUpDrop, so the scoring of a drop has to come
    /// before its follow-up.
    /// </summary>
    private int correctAnswerItemIndex;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { CelebrationTrigger = "S_Celebration" };

    /// <summary>
    /// Challenges count from 1 and the array from 0, so challenge 1 reads entry 0.
    /// </summary>
    private WordData[] Words => challengeWordData[ChallengeId - 1].All;

    protected override void OnChallengeStarting(int challenge)
    {
        AnswerBallGameObject.Active = false;
        foreach (var word in Words)
            word.wordSpriteObject.Sprite = word.wordSprite;
        FadeInOutWordSprite(1);
    }

    public void FadeInOutWordSprite(int fadeValue) =>
        FadeEach(Words.Select(word => word.wordSpriteObject), fadeValue, WordFadeTime);

    public void FadeOutOtherOptionsCustom() =>
        FadeEach(Words.Where(word => word.isFadeOut).Select(word => word.wordSpriteObject), 0, WordFadeTime);

    /// <summary>The ball is back at once, in a splash.</summary>
    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        ArriveHome(objToMove, setOppVariable);
        Run(PlayBallFlash);
    }

    protected override void OnFeedbackOver(int challenge) => ShowAnswerBall(false);

    public void EndGameJumpToSpecificTime()
    {
        // A tap on the dolphin has already closed the options, set off the leap and disabled the
        // collider in ClickOnFish. This branch does the last two when the time runs out instead,
        // so the leap is not triggered twice.
        if (StaticGameValues.CanClickGameOptions)
        {
            dolphineGameObject.Require<Animator>().SetTrigger(Shoot);
            dolphineGameObject.Part(Override_Game_635_InteractionManager.Body).Require<Collider>().Enabled = false;
        }
        audioManagerInstance.PlaySfxAudios(true);
        JumpToSpecificTime(endGameJumpTime);
    }

    /// <summary>
    /// Entry 1 is the highlight of the middle hoop, and its parent the hoop itself, where the last
    /// shot goes in.
    /// </summary>
    public void PlayRewardOnEndGamePlay() => PlayReward(basketPoolHighlighter[1].Parent!, LastRewardDelay);

    protected override void ScoreCorrectDrop(Answer answer) => HandleCorrectAnswer(answer);

    protected override void ScoreWrongDrop(Answer answer) => HandleWrongAnswer(answer);

    protected override Task FollowUpDrop(Answer answer)
    {
        JumpToSpecificTime(answer.Option.targetObjData[correctAnswerItemIndex].targetObjIntTime);
        return Task.CompletedTask;
    }

    /// <summary>The child may try again at once, unless that mistake has ended the challenge.</summary>
    protected override Task RefuseDrop(Answer answer)
    {
        // Input stays closed on the way home and is opened again only in the branch that lets the
        // child go on; giving up skips ahead without it.
        SendHome(answer.Object, reopenInput: false);
        if (GivesUp)
            SkipAfter3WrongAns();
        else
        {
            PlayWrongSound(answer);
            JumpToSpecificTime(WrongDropTime(answer));
            AcceptOptionInput();
        }
        return Task.CompletedTask;
    }

    protected override void FadeRemainingOptions(Answer answer) => FadeOutOtherOptionsCustom();

    protected override Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
        {
            ShowAnswerBall(true);
            PlayReward(answer.Object, TapRewardDelay);
        }
        else if (Rules.canClickDuringWrongAnswerPrompt)
            AcceptOptionInput();
        return base.PlayFeedback(answer);
    }

    protected override void OnAnswer(Answer answer) => timeLineControllerInstance.Pause();

    protected override void ClearMistakes() => FadeOutOtherOptionsCustom();

    protected override void OnChallengeEnding(int challenge) => FadeInOutWordSprite(0);

    /// <summary>
    /// Calls the base method for the scoring, since the override of ScoreCorrectDrop leads back
    /// here and would recurse without end.
    /// </summary>
    private void HandleCorrectAnswer(Answer answer)
    {
        var hoop = answer.Target!.targetObject!;
        Array.ForEach(basketPoolHighlighter, highlighter => highlighter.Active = false);
        correctAnswerItemIndex = answer.Option.IndexOfTarget(hoop);
        PlayReward(hoop, DropRewardDelay);
        base.ScoreCorrectDrop(answer);
        ShowAnswerBall(true);
    }

    /// <summary>The drop that gives a challenge up is recorded only as that.</summary>
    private void HandleWrongAnswer(Answer answer)
    {
        // The mistake is counted before GivesUp is read, so that the current drop is included in
        // the decision.
        ReactToWrongAnswer();
        CountWrongAnswer();
        if (GivesUp)
            return;
        FadeWrongAnswer(answer);
        RecordAnswer(answer);
    }

    /// <summary>
    /// Shows exactly one of the two balls, so the child does not see a ball waiting while another
    /// falls.
    /// </summary>
    private void ShowAnswerBall(bool isShown) =>
        (AnswerBallGameObject.Active, BigBallGameObject.Active) = (isShown, !isShown);

    /// <summary>
    /// The position is read after the delay, so the reward follows an object that has moved
    /// meanwhile. For a hoop at level 0.25 it appears at 2.25.
    /// </summary>
    private void PlayReward(SceneObject rewardObject, double waitTime) =>
        After(waitTime, () => PlayRewardAt(rewardObject.Position + Vector2.UnitY * RewardLift));

    private async Task PlayBallFlash()
    {
        // Switching it off first makes the pop-in start afresh even if an earlier splash is still
        // showing.
        ballFlashPrefab.Active = false;
        ballFlashPrefab.Active = true;
        audioManagerInstance.PlayAudioClip(waterFlashAudio);
        await WaitForSecondAsync(FlashTime);
        ballFlashPrefab.Active = false;
    }
}
