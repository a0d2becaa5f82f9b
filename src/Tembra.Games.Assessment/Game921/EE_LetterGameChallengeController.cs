/*
 * Runs the answer sequence of the ice game on top of RisingOptionsController. A tap spins the ice
 * and plays a burst of air at once, then two timers play the sparks and send the options away.
 * From the second challenge on, this class also brings the options in and wobbles their parts.
 */
using Tembra.Games.Assessment.Sets.RisingOptions;

namespace Tembra.Games.Assessment.Game921;

/// <summary>The ice round the tapped letter bursts, and a little later the letters are whisked away.</summary>
public sealed class EE_LetterGameChallengeController : RisingOptionsController
{
    private const double SparksLead = 0.2;

    /// <summary>By option.</summary>
    public required SceneObject[] iceShapeParent;
    public required ParticleEmitter sparksHit;
    public required ParticleEmitter airHit;
    public required AudioClip superWoosh;

    /// <summary>Seconds from the tap until the options leave.</summary>
    public float waitTimeAfterCorectanswer = 2;

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        if (ChallengeId > 1)
            BringOptionsIn();
    }

    protected override void OnOptionsShown(int challenge)
    {
        if (challenge == 1)
            return;
        // Both parts of each option must carry an Animator that knows this trigger, or Require has
        // nothing to return.
        foreach (var option in Options)
        foreach (var part in (OptionPart[])[OptionPart.Holder, OptionPart.Picture])
            option.interactionObject.Part(part).Require<Animator>().SetTrigger("MoveInScene");
    }

    protected override void MoveOptionParentToAPos(Vector2 place, Action? arrived = null)
    {
        audioManagerInstance.PlayAudioClip(superWoosh);
        base.MoveOptionParentToAPos(place, arrived);
    }

    protected override void React(Answer answer)
    {
        // The array must be in option order, since the answer's index picks the ice.
        var ice = iceShapeParent[answer.Index];
        ice.Require<Animator>().SetTrigger("CorrectTrigger");
        airHit.PlayAt(ice.Position);
        // With the default of 2 seconds the sparks come at 1.8, just as the scene's CorrectTrigger
        // clip ends. A wait below 0.2 would make this delay negative.
        After(waitTimeAfterCorectanswer - SparksLead, () => PlaySparksHit(ice));
        After(waitTimeAfterCorectanswer, MoveOptionParentOutOfScene);
    }

    private void PlaySparksHit(SceneObject ice) => sparksHit.PlayAt(ice.Position);
}
