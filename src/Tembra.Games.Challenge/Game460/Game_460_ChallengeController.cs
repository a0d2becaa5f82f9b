/*
 * Puts a bag between a right answer and the end of its challenge. TurnOnAnimator raises
 * bagAnimation, the bag takes taps while it is up, and TurnOfAnimator lowers it and sends the
 * prize out through MoveAnswer. The arrays are in challenge order, and ChallengeId counts from 1,
 * hence the index ChallengeId - 1. Challenge 1 is answered by the game itself.
 */
namespace Tembra.Games.Challenge.Game460;

/// <summary>
/// After a right answer a bag starts to move, and a tap on it lets out that answer. The game answers first itself.
/// </summary>
public sealed class Game_460_ChallengeController : ChallengeTapController
{
    /// <summary>The part of a bag that moves.</summary>
    public const string Sack = "Sack";

    private const double GlideTime = 0.3;

    // By challenge.
    public required SceneObject[] bagObjAnimator;
    public required double[] bagObjJumpTime;

    /// <summary>The bag is moving, and can be tapped.</summary>
    public bool bagAnimation;

    protected override bool ShowsTutorialHand => false;

    private SceneObject Bag => bagObjAnimator[ChallengeId - 1];

    public void TurnOnAnimator() => bagAnimation = Bag.Require<Animator>().Enabled = true;

    public void TurnOfAnimator()
    {
        // Stopping the Animator leaves the sack at whatever height it had reached, so the next
        // line sets it down.
        bagAnimation = Bag.Require<Animator>().Enabled = false;
        Bag.Part(Sack).LocalPosition = Vector2.Zero;
        MoveAnswer();
    }

    public void JumpToBagObjTime() => JumpToSpecificTime(bagObjJumpTime[ChallengeId - 1]);

    public void MoveAnswer()
    {
        // A right option needs a first targetObjData entry with both objects set. The glides run
        // as routines, so this returns before they are over.
        foreach (var target in Options.Where(option => option.IsCorrect).Select(option => option.targetObjData[0]))
            StartRoutine(() => TransportAnswer(target.spriteObject!, target.targetObject!));
    }

    /// <summary>
    /// Takes back at once the growth that OnCorrect gives to a right option.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    protected override void OpenChallenge(int challenge)
    {
        if (challenge > 1)
        {
            base.OpenChallenge(challenge);
            return;
        }
        // Option 0 is submitted without opening the challenge for the child, so the scene must put
        // the right answer there.
        CheckForCorrectAnswer(0);
    }

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Grown);

    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.Challenge == 1)
            timeLineControllerInstance.Play();
        else
            await base.PlayFeedback(answer);
    }

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        MoveAnswer();
        // MoveAnswer does not wait for its glides. Without this pause the answer would count as
        // shown while the prize is still moving.
        await WaitForSecondAsync(GlideTime);
    }

    private async Task TransportAnswer(SceneObject picture, SceneObject place)
    {
        await picture.GlideTo(place.Position, GlideTime);
        sparkle?.PlayAt(place.Position);
        (picture.Active, place.Active) = (false, true);
    }
}
