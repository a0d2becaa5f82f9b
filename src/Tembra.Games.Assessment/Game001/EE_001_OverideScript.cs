/*
 * Keeps the options hidden until the scene calls FadeParticularOpp, and fades the others once an
 * answer is followed up. SendObjTotheBag pauses the timeline and starts the flight of the chosen
 * option. ArriveInBag, the callback of that flight, swaps the option for its picture in the bag
 * and reports the answer as finished.
 */
namespace Tembra.Games.Assessment.Game001;

/// <summary>Whatever is tapped flies into a bag, and its arrival ends the opportunity.</summary>
public sealed class EE_001_OverideScript : CheckUpController
{
    public required SceneObject targetObject;

    /// <summary>By opportunity, what is seen of the thing once it is in the bag.</summary>
    public required SceneObject[] tidied;
    public required AudioClip wooshSound;
    public required AudioClip trash;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { FeedbackDelay = 0.5 };

    /// <summary>The options wait for <see cref="FadeParticularOpp"/>.</summary>
    protected override void RevealOptions() { }

    public void FadeParticularOpp() => FadeInAllOptionSprites();

    protected override Task FollowUp(Answer answer)
    {
        FadeAllOtherOptions(answer);
        return base.FollowUp(answer);
    }

    public void SendObjTotheBag()
    {
        audioManagerInstance.PlayAudioClip(wooshSound);
        PauseTimeline();
        var chosen = OptionObject(ansId);
        // Comes before the flight, which moves and scales the option; ArriveInBag makes the
        // counterpart call on the same object afterwards.
        effectManagerInstance.GetTransformValueOfOption(chosen);
        TransformAnimation.Fly(chosen, targetObject.Position, withScaling: true, ArriveInBag);
    }

    private void ArriveInBag(SceneObject chosen)
    {
        audioManagerInstance.PlayAudioClip(trash);
        (chosen.Active, chosen.Picture().Color) = (false, Color.White.WithAlpha(0));
        // ChallengeId counts from one and the array from zero, so challenge 1 shows tidied[0].
        tidied[ChallengeId - 1].Active = true;
        effectManagerInstance.SetInitialTransformValueOfOption(chosen);
        EECorrectAnswerFinished();
    }

    private void FadeAllOtherOptions(Answer answer)
    {
        if (effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeAllBut(answer, 0, FadeSpeed);
    }

    protected override void FadeRemainingOptions(Answer answer) { }
}
