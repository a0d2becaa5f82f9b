/*
 * Guides the first three treasure patterns hole by hole and leaves later challenges to the base
 * class. nextPosTracker holds the hole to fill next and decides which hole is open, which reaction
 * plays and which treasure is placed for an idle child. A drop, whether by the child or by
 * AutoComletePattern, goes through CheckTresureObject; if it is buried, React advances the tracker
 * and may jump to a section of the timeline. Public methods open or close holes and treasures, and
 * SetAllowBothObjectMovenent lets the child choose between treasures until the next challenge
 * starts.
 */
using System.Diagnostics.CodeAnalysis;
using Tembra.Games.Sets.Treasure;

namespace Tembra.Games.Guided.Game183;

/// <summary>By hole, the section that reacts to its being filled, or 0.</summary>
public sealed record TresurePlacementTimeHolder(double[] objectReactionTimeAfterPlacement);

/// <summary>
/// In the first three challenges the holes open one at a time, and an idle child has the next one filled.
/// </summary>
[method: SetsRequiredMembers]
public sealed class GP_Game_183_ChallengeController(TreasureBeach beach) : Game_183_ChallengeController(beach)
{
    public const int GuidedChallenges = 3;

    /// <summary>The reaction that also serves as the prompt once the child has the choice of treasures.</summary>
    public const int HandOverReaction = 3;

    /// <summary>
    /// Matches no index, so ActivateDeactivateObjectCollider switches all options off and starts no
    /// pulse.
    /// </summary>
    private const int NoOption = -1;

    /// <summary>By guided challenge.</summary>
    public TresurePlacementTimeHolder[] reactionTimeForTresurePlacemnt = [];

    /// <summary>The next hole to fill in a guided challenge.</summary>
    private int nextPosTracker;

    /// <summary>The child chooses the treasure for each hole, but never the same twice running.</summary>
    private bool choosesTreasure;

    protected override bool WaitsLongerForButton => !IsGuided;

    private bool IsGuided => ChallengeId <= GuidedChallenges;

    public void SetAllowBothObjectMovenent() => choosesTreasure = true;

    public void ActivateDeactivateHoleCollider()
    {
        // With nextPosTracker at 2, holes 0 and 1 are bright but closed, hole 2 is bright and
        // open, and later ones are dim and closed.
        foreach (var (hole, area) in holesParent.Index())
            (area.Require<Collider>().Enabled, area.Picture().Alpha) = (
                hole == nextPosTracker,
                hole <= nextPosTracker ? 1 : Dimmed
            );
    }

    public void ActivateDeactivateObjectCollider(int seqID)
    {
        // Old pulses stop first, so that just the chosen option is left pulsing. An index outside
        // the list closes all options.
        StopPulses();
        foreach (var (index, option) in Options.Index())
            Switch(option.interactionObject, index == seqID);
        Options.ElementAtOrDefault(seqID)?.interactionObject.Require<ObjPulse>().StartPulsing();
    }

    public void ActivateAllObject()
    {
        foreach (var option in Options)
            Switch(option.interactionObject, isOn: true);
    }

    public void AutoComletePattern(int seqID)
    {
        audioManagerInstance.PlayAudioClip(objPickupClip);
        FadeOptionObject(Dimmed);
        var option = OptionObject(seqID);
        // A copy flies, so the option stays in place for later holes. On landing it is checked
        // just like a treasure dropped by the child.
        TransformAnimation.Fly(
            InstantiateObj(option.Position, option.Picture().Sprite),
            holes[nextPosTracker].Position,
            withScaling: false,
            tresureObject =>
            {
                CheckTresureObject(seqID, tresureObject);
                FadeOptionObject(1);
            }
        );
    }

    protected override void OnChallengeStarting(int challenge)
    {
        (nextPosTracker, choosesTreasure) = (0, false);
        // All holes start open and bright; ActivateDeactivateHoleCollider narrows them down to the
        // next one.
        Array.ForEach(holesParent, area => Switch(area, isOn: true));
    }

    public override void CheckTresureObject(int sequenceId, SceneObject tresureObj)
    {
        if (!IsGuided)
        {
            base.CheckTresureObject(sequenceId, tresureObj);
            return;
        }
        // The tracker stores treasures counted from 1, so treasure 0 is refused in hole 2 if hole
        // 1 holds a 1. Hole 0 has none before it and skips the test. A refused treasure is
        // discarded after a jump to the prompt that belongs to it.
        if (choosesTreasure && HoleUnder(tresureObj) is var hole and > 0 && patternTracker[hole - 1] == sequenceId + 1)
        {
            JumpToSpecificTime((sequenceId == 1 ? incorrectPromptTime : incorrectPromptTwo)[ChallengeId - 1]);
            Discard(tresureObj);
        }
        else if (Bury(sequenceId, tresureObj))
            React(tresureObj);
        else if (!choosesTreasure)
            foreach (var other in Options.Where(option => option != Options[sequenceId]))
                other.interactionObject.Picture().Alpha = Dimmed;
    }

    /// <summary>
    /// Repeats what the child last needed to hear. With the button in or no hole filled, that is
    /// the base prompt; otherwise it is the reaction to the last filled hole. If that hole has
    /// none, challenge 1 uses its challenge prompt and the other guided ones the hand-over
    /// reaction.
    /// </summary>
    public override void PlayMessagePrompt()
    {
        if (IsButtonIn || nextPosTracker == 0)
            base.PlayMessagePrompt();
        else if (ReactionTo(nextPosTracker - 1) is var last and not 0)
            JumpToSpecificTime(last);
        else
            JumpToSpecificTime(ChallengeId == 1 ? Times.challangePromptTime : ReactionTo(HandOverReaction));
    }

    protected override void AnswerHostTap() => PlayMessagePrompt();

    protected override void TimeOut()
    {
        if (!IsGuided)
        {
            base.TimeOut();
            return;
        }
        SetVariablesBeforeAnswerCheck();
        if (IsButtonIn)
            Run(Judge);
        else
        {
            // Alternates the two treasures: hole 0 gets option 0, hole 1 gets option 1 and hole 2
            // gets option 0 again.
            AutoComletePattern(nextPosTracker % 2);
            promptOnce = false;
        }
    }

    private static void Switch(SceneObject thing, bool isOn) =>
        (thing.Require<Collider>().Enabled, thing.Picture().Alpha) = (isOn, isOn ? 1 : Dimmed);

    /// <summary>
    /// A hole beyond the end of the array gives 0, which callers take as having no reaction. It
    /// must only be called in guided challenges, as later ones have no entry.
    /// </summary>
    private double ReactionTo(int hole) =>
        reactionTimeForTresurePlacemnt[ChallengeId - 1].objectReactionTimeAfterPlacement.ElementAtOrDefault(hole);

    private void React(SceneObject treasure)
    {
        StopPulses();
        treasure.Figure().Require<Collider>().Enabled = false;
        // The reaction is looked up for the hole just filled, and only then does the tracker move
        // on, even if there is none. Filling hole 1 reads entry 1 and leaves the tracker at 2.
        if (ReactionTo(nextPosTracker++) is var reaction and not 0)
        {
            FadeOptionObject(Dimmed);
            SetVariablesBeforeAnswerCheck();
            JumpToSpecificTime(reaction);
        }
        if (choosesTreasure)
        {
            // Relies on the tracker having moved on already, so the hole that opens is the next
            // one.
            ActivateDeactivateHoleCollider();
            PauseTimeline();
            AcceptOptionInput();
        }
        // A full row has no hole left, so all treasures are closed.
        if (IsRowFull)
            ActivateDeactivateObjectCollider(NoOption);
        OfferButton();
    }
}
