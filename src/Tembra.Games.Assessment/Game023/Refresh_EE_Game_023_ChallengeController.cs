/*
 * Keeps the holders moving while the child chooses, and stops them once an option is placed. The
 * other options then fade, the avatar celebrates whatever the answer, and after a second the
 * option flies to the opening. The reaction to the drag shrinks nothing itself: it fades the
 * option and scores it like a tap. An option that goes home instead sets the holders moving again.
 */
namespace Tembra.Games.Assessment.Game023;

/// <summary>The options float about on holders. Whichever is dropped on the target shrinks into its opening.</summary>
public sealed class Refresh_EE_Game_023_ChallengeController : CheckUpController
{
    private const double OthersFadeTime = 0.5;
    private const double SparkleTime = 1;
    private const double VanishTime = 0.3;

    public required ParticleEmitter sparkle;
    public required SceneObject entryPoint;
    public required Animator avatarFront;

    /// <summary>The host's collider, which is off while an option is carried past it.</summary>
    public required Collider zuvo;

    public void MoveObj() => SetHoldersMoving(true);

    public void StopObj() => SetHoldersMoving(false);

    protected override void PlaceOption(Answer answer) =>
        Run(async () =>
        {
            StopObj();
            FadeAllBut(answer, 0, OthersFadeTime);
            sparkle.PlayAt(answer.Object.Position);
            avatarFront.SetTrigger("Av_F_Celebration_3");
            PlayCorrectSound(answer);
            // The timeline is held here so that it does not run on during the sparkle and the
            // flight.
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(SparkleTime);
            TransformAnimation.Fly(answer.Object, entryPoint.Position, withScaling: true, _ => Land(answer));
        });

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(() =>
        {
            Fade(optionObj, 0, VanishTime);
            effectManagerInstance.ResetLayerOfOption(optionObj);
            Options[objID].tappedOnce = true;
            return FollowUpDrop(TapAnswer(objID, Options[objID].IsCorrect));
        });

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput);
        MoveObj();
    }

    private void SetHoldersMoving(bool moving)
    {
        // Options without a parent, or whose parent has no Animator, are skipped.
        foreach (var option in Options)
            option.interactionObject.Parent?.Get<Animator>()?.Enabled = moving;
    }
}
