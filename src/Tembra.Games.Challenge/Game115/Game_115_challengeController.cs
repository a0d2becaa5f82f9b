/*
 * Runs a round in which the options must be dropped in the order of their index.
 * UpdateInteractionOptionData lays out the challenge and aims the hand at option 0, and
 * OnQuestionAsked shows it. A drop whose sequence number equals the count of correct answers so
 * far goes on to the base class, while another is sent home and asked for again. After a right
 * drop, PlaceOption aims the hand at the next option and CorrectAnswerFinished shows it if answers
 * are still due.
 */
namespace Tembra.Games.Challenge.Game115;

/// <summary>
/// The options are taken one after another, and in the first two challenges a hand points at the next.
/// </summary>
public sealed class Game_115_challengeController : ChallengeController
{
    private const int LastGuidedChallenge = 2;
    private const int LongerInactivity = 60;
    private const double MattInTime = 1;
    private const double MattOutTime = 0.5;
    private const double ReactionDelay = 0.5;

    public required SpriteRenderer mattSprite;

    /// <summary>By challenge.</summary>
    public required Sprite[] mattSpriteList;

    public required AudioClip disappearingClip;
    public required IReadOnlyList<SceneObject> handPositionForEachOption;

    private SceneObject Hand => Rules.tutorialHandObject!;

    /// <summary>
    /// Callers need not check the challenge themselves: in challenge 3, ShowHand(true) still
    /// switches the hand off.
    /// </summary>
    public void ShowHand(bool isShown) => Hand.Active = isShown && ChallengeId <= LastGuidedChallenge;

    public void FadeInMattSprite()
    {
        Fade(mattSprite, 1, MattInTime);
        audioManagerInstance.PlayAudioClip(disappearingClip);
    }

    public override void UpdateInteractionOptionData()
    {
        foreach (var (index, option) in Options.Index())
        {
            SetUpOption(option, index);
            option.interactionObject.Active = true;
            option.targetObjData.FirstOrDefault()?.spriteObject?.Active = false;
        }
        if (ChallengeId == LastGuidedChallenge)
            World.Find<GameInactivityController>()?.inactivityTimeLimit = LongerInactivity;
        // ChallengeId counts from 1 and the list from 0, so challenge 1 takes entry 0.
        mattSprite.Sprite = mattSpriteList[ChallengeId - 1];
        FadeInMattSprite();
        ShowHand(false);
        PointAt(0);
    }

    /// <summary>One that comes later is no mistake. It goes back, and the child is asked for the next.</summary>
    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        if (sequenceId == correctAnsGivenForCurrentChallenge)
        {
            base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
            return;
        }
        SendHome(optionObj, reopenInput: true);
        AskAgain();
        promptOnce = false;
    }

    public override void CorrectAnswerFinished()
    {
        // HasAllCorrectAnswers is read after the base call, so that it takes in whatever that call
        // changes. The hand was hidden at pick-up and comes back here.
        base.CorrectAnswerFinished();
        ShowHand(!HasAllCorrectAnswers);
    }

    protected override void OnQuestionAsked(int challenge) => ShowHand(true);

    protected override void OnLost(int challenge) => ShowHand(false);

    protected override void OnQuestionClearing(int challenge) => Fade(mattSprite, 0, MattOutTime);

    protected override void PlaceOption(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.spriteObject!.Position,
            withScaling: false,
            _ =>
            {
                Land(answer);
                // The last option has no successor. Of three, landing 0 aims at 1, and landing 2
                // leaves the hand where it is.
                if (answer.Index + 1 < Options.Count)
                    PointAt(answer.Index + 1);
            }
        );

    protected override async Task FollowUpDrop(Answer answer)
    {
        await WaitForSecondAsync(ReactionDelay);
        await PlayFeedback(answer);
    }

    private void PointAt(int index) => Hand.Position = handPositionForEachOption[index].Position;
}
