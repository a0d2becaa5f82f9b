/*
 * Judges the drops of five challenges and shows the food arriving. A drop is judged in DropAnswer,
 * flies to its place through PlaceOption, and lands in Arrive, which shows the picture there and
 * either takes the next drop or leads to CorrectAnsReactionAfterDrag, which jumps the timeline on
 * to the celebration. Challenge 1 has no fixed solution: KeepsGroupsApart works out what is right
 * from the peppers already placed, for the child's drops and for ShowAnswer alike. The later
 * challenges go by targets that the scene marks as correct. OnQuestionAsked brings in crates and
 * decoys, and ClearChallenge retires them.
 */
namespace Tembra.Games.Challenge.Game264;

/// <summary>Peppers are sorted by a rule of groups, and then fruit is brought to its own kind, past a decoy.</summary>
public sealed class Game264_OverrideScript : ChallengeController
{
    /// <summary>
    /// Challenge numbers count from 1, so lists by challenge are read at the number less one, and
    /// those that begin with challenge 2 at the number less two.
    /// </summary>
    private const int Grouping = 1;
    private const int Bananas = 2;
    private const int Pineapples = 3;
    private const int Mixed = 5;
    private const float Dimmed = 0.3f;
    private const double FadeTime = 0.25;
    private const double SettleTime = 0.05;
    private const double CelebrationTime = 0.2;
    private const double SolvedDelay = 1;
    private const double HopTime = 0.6;
    private const float HopHeight = 1;

    public required AudioClip objectPlaced;

    /// <summary>The decoys of challenge 2, of challenge 3, and of the later ones.</summary>
    public required SceneObject[] oppWiseWrongObjects;

    /// <summary>By challenge, the group of its options.</summary>
    public required SceneObject[] oppWiseOpptions;

    /// <summary>What takes drops once challenge 2, and challenge 3, has been asked.</summary>
    public required SceneObject[] oppWiseCollidingObjects;

    public required SceneObject[] peppers;
    public required SceneObject[] watermelon;
    public required SceneObject[] oranges;
    public required SceneObject[] bananas;
    public required SceneObject pineapple;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public void FadeOutWaterMelons() => FadeEach(watermelon, Dimmed, FadeTime);

    public void FadeOutOranges() => FadeEach(oranges, Dimmed, FadeTime);

    public void FadeOutBananas() => FadeEach(bananas, Dimmed, FadeTime);

    public void FadeInWaterMelons() => FadeEach(watermelon, 1, FadeTime);

    public void FadeInOranges() => FadeEach(oranges, 1, FadeTime);

    public void FadeInBananas() => FadeEach(bananas, 1, FadeTime);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        // Shows this challenge's food; ClearChallenge hides it again.
        oppWiseOpptions[ChallengeId - 1].Active = true;
    }

    protected override void OnChallengeEnding(int challenge) => ClearChallenge();

    protected override void OnQuestionAsked(int challenge)
    {
        // The peppers have neither crate nor decoy, and the indexes below would be negative.
        if (challenge == Grouping)
            return;
        // Challenge 2 finds the bananas at 0 and challenge 3 the pineapple at 1. Later ones run
        // past the end and get null, which skips the assignment; their crates have been enabled
        // from the start.
        oppWiseCollidingObjects.ElementAtOrDefault(challenge - Bananas)?.Require<Collider>().Enabled = true;
        // Challenges 2 and 3 take decoys 0 and 1, and the cap gives 4 and 5 the last one: Min(5 -
        // 2, 2) = 2.
        oppWiseWrongObjects[Math.Min(challenge - Bananas, oppWiseWrongObjects.Length - 1)].Active = true;
        PulseBananas(true);
    }

    /// <summary>
    /// The answer stopped the pulse, so it starts again for the next try.
    /// </summary>
    protected override void OnMistakeExplained(int challenge) => PulseBananas(true);

    /// <summary>Only the drop that completes the challenge is cheered.</summary>
    public override void Celebrate()
    {
        // The drop being cheered is not in the count yet, hence the + 1: where two are needed, the
        // first gives 1 and is passed over, the second gives 2.
        if (correctAnsGivenForCurrentChallenge + 1 >= Rules.totalCorrectOptionsInEachChallenge)
            base.Celebrate();
        else if (ChallengeId != Grouping)
            ShowFrontAvatar();
    }

    /// <summary>
    /// Every pepper comes through here, but a fruit only when it completes its challenge, since
    /// Arrive returns early for the others. The early return below thus serves the peppers that
    /// leave some still to sort.
    /// </summary>
    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            var answer = TapAnswer(objID, isCorrect: true);
            SettleOption(answer);
            await ReactionAfterOptionDrag(optionObj, objID);
            if (!challengeCompleted)
                return;
            PlayCorrectSound(answer);
            await WaitForSecondAsync(SolvedDelay);
            // The scene has set this to the start of the round's part for a correct answer.
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
        });

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        // The peppers' targets are not marked as correct, so the base result is replaced by the
        // group rule. A drop that hit no target keeps the base answer.
        var answer = base.DropAnswer(index, zone);
        return ChallengeId == Grouping && answer.Target is not null
            ? answer with
            {
                IsCorrect = KeepsGroupsApart(answer.Option, zone),
            }
            : answer;
    }

    /// <summary>A drop on a decoy is corrected, but is no answer.</summary>
    protected override Task MissTargets(Answer answer) =>
        ChallengeId == Grouping ? base.MissTargets(answer) : RefuseDrop(answer);

    protected override double WrongDropTime(Answer answer) => Times.challangeFailedPromptTime;

    protected override void OnAnswer(Answer answer) => PulseBananas(false);

    protected override void OnLost(int challenge) => PulseBananas(false);

    /// <summary>What is still on the counter goes where it belongs, by the order that the child has begun.</summary>
    protected override async Task ShowAnswer()
    {
        // Skips what the child has already placed, which ReactionAfterOptionDrag marks with
        // tappedOnce.
        foreach (var option in Options.Where(option => option is { IsCorrect: true, tappedOnce: false }))
        {
            // For fruit, a spot is free while its picture is hidden, since isOccupied belongs to
            // one option alone. With no pepper placed yet, a red one finds basket 0 free and takes
            // it; a green one is then refused there and gets basket 1.
            var target = option.targetObjData.First(target =>
                ChallengeId == Grouping
                    ? KeepsGroupsApart(option, target.targetObject)
                    : target is { isCorrectTarget: true, spriteObject.Active: false }
            );
            var (food, spot) = (option.interactionObject, target.spriteObject!);
            // Has to be set before the next option is looked at, because the group rule reads it.
            target.isOccupied = true;
            // Not awaited, so the food changes size during the hop, which takes just as long.
            _ = food.ScaleTo(spot.Picture().LocalBounds.Width / food.Picture().LocalBounds.Width, HopTime);
            await food.ArcTo(spot.Position, HopHeight, HopTime);
            (food.Active, spot.Active) = (false, true);
            audioManagerInstance.PlayAudioClip(objectPlaced);
        }
    }

    protected override void PlaceOption(Answer answer)
    {
        var target = answer.Target!;
        // A pepper flies to the basket itself and a fruit to its own spot in the heap.
        var place = ChallengeId == Grouping ? target.targetObject! : target.spriteObject!;
        TransformAnimation.Fly(
            answer.Object,
            place.Position,
            withScaling: true,
            _ => Run(() => Arrive(answer, target))
        );
    }

    private async Task Arrive(Answer answer, TargetObjData target)
    {
        audioManagerInstance.PlayAudioClip(objectPlaced);
        target.isOccupied = true;
        // In challenges 2 to 4 both spots are in one crate and two fruits may hit the same target,
        // so they are filled by count: the first drop shows entry 0, the second entry 1. This drop
        // is already counted here, so the count is at least 1. Peppers and the mixed fruit belong
        // to one basket or crate, so there the target that was hit is the one to fill.
        var filled = ChallengeId is Grouping or Mixed
            ? target
            : answer.Option.targetObjData[correctAnsGivenForCurrentChallenge - 1];
        filled.spriteObject!.Active = true;
        // The picture in the crate takes over from the dragged fruit, which is hidden.
        if (ChallengeId != Grouping)
        {
            answer.Object.Active = false;
            if (!challengeCompleted)
            {
                await ReactionAfterOptionDrag(answer.Object, answer.Index);
                return;
            }
            await WaitForSecondAsync(CelebrationTime);
        }
        CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
    }

    /// <summary>
    /// Marks the option as used and pauses the timeline, then opens input again only while answers
    /// are missing.
    /// </summary>
    private async Task ReactionAfterOptionDrag(SceneObject optionObj, int objID)
    {
        effectManagerInstance.ResetLayerOfOption(optionObj);
        Options[objID].tappedOnce = true;
        await WaitForSecondAsync(SettleTime);
        timeLineControllerInstance.Pause();
        if (challengeCompleted)
            SetVariablesBeforeAnswerCheck();
        else
            AcceptOptionInput();
    }

    /// <summary>An option joins its group where that lies already, or starts it where no other group lies.</summary>
    private bool KeepsGroupsApart(OptionDataContainer dropped, SceneObject? zone)
    {
        var free = false;
        foreach (var other in Options.Where(other => other != dropped))
        {
            var taken = Array.Find(other.targetObjData, target => target.isOccupied);
            // A partner already placed settles it at once: only its basket will do. An unplaced
            // partner leaves the choice open, unless the loop finds the other kind in this basket.
            if (GroupOf(other) == GroupOf(dropped))
            {
                if (taken is not null)
                    return taken.targetObject == zone;
                free = true;
            }
            else if (taken?.targetObject == zone)
                return false;
        }
        return free;

        // Peppers are of one group when their sprites have the same name, so each kind needs a
        // name of its own.
        static string? GroupOf(OptionDataContainer option) => option.interactionObject.Picture().Sprite?.Name;
    }

    /// <summary>Takes away the challenge's options, and the colliders of all that it has used up.</summary>
    private void ClearChallenge()
    {
        oppWiseOpptions[ChallengeId - 1].Active = false;
        // Colliders of used options and emptied-out targets are destroyed, not just disabled, so
        // they can't catch drops in later challenges.
        List<SceneObject> spent = [.. Options.Select(option => option.interactionObject)];
        if (ChallengeId == Grouping)
        {
            FadeInBananas();
            FadeInOranges();
            spent.AddRange(peppers);
        }
        if (ChallengeId <= Bananas)
            FadeInWaterMelons();
        // The third decoy stays after challenge 4 because challenge 5 uses it too, and so does the
        // orange crate.
        if (ChallengeId is Bananas or Pineapples)
        {
            var decoy = oppWiseWrongObjects[ChallengeId - Bananas].Hidden();
            spent.AddRange(decoy, ChallengeId == Bananas ? oppWiseCollidingObjects[0] : pineapple);
        }
        spent.ForEach(thing => thing.Get<Collider>()?.Destroy());
    }

    private void PulseBananas(bool pulse)
    {
        // Callers need not check the challenge: outside challenge 2 this does nothing.
        if (ChallengeId != Bananas)
            return;
        foreach (var banana in bananas.Select(banana => banana.Require<ObjPulse>()))
            if (pulse)
                banana.StartPulsing();
            else
                banana.StopPulsing();
    }
}
