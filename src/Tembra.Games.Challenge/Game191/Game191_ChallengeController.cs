/*
 * Judges drags in which the first wanted thing chooses the basket for the others. DropAnswer keeps
 * the base class's answer but takes its verdict from Fits, which reads the isOccupied marks that
 * FillTarget sets. After a right drop, CorrectAnsReactionAfterDrag gives input back or, once the
 * challenge is complete, jumps to the special section. After a wrong one, WrongDropTime picks the
 * section to play.
 */
namespace Tembra.Games.Challenge.Game191;

/// <summary>
/// What is wanted must all go to the same place, whichever that is. The rest goes nowhere.
/// </summary>
public sealed class Game191_ChallengeController : ChallengeController
{
    private const int OptionsCleared = 3;
    private const int LastChallengeThatFades = 4;
    private const double PackingTime = 0.7;

    public required AudioClip leafRusting;

    /// <summary>The section for a thing that is wanted, but has been put into another basket than its partners.</summary>
    public double otherBasketTime;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void UpdateChallengeData()
    {
        // Takes the first three options by position, right or not. A stray has no spriteObject,
        // hence the null check.
        foreach (var target in Options.Take(OptionsCleared).SelectMany(option => option.targetObjData))
            target.spriteObject?.Active = false;
        base.UpdateChallengeData();
    }

    /// <summary>
    /// The dragged thing disappears because its copy in the basket stands for it, and tappedOnce
    /// keeps ShowAnswer from packing it again.
    /// </summary>
    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID) =>
        Run(async () =>
        {
            effectManagerInstance.PutDown(optionObj);
            (optionObj.Active, Options[objID].tappedOnce) = (false, true);
            await WaitForSecondAsync(0.05);
            timeLineControllerInstance.Pause();
            if (!challengeCompleted)
            {
                AcceptOptionInput();
                return;
            }
            SetVariablesBeforeAnswerCheck();
            audioManagerInstance.PlaySfxAudios(true);
            await WaitForSecondAsync(1);
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
        });

    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        return answer with { IsCorrect = answer.Target is not null && Fits(answer.Option, zone) };
    }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        // Counted first, because challengeCompleted is read straight after.
        CountCorrectAnswer(answer);
        if (challengeCompleted)
            Celebrate();
        RecordAnswer(answer);
    }

    protected override void FillTarget(Answer answer)
    {
        // The copy in the basket takes over the sprite of the thing that was dragged.
        audioManagerInstance.PlayAudioClip(leafRusting);
        (answer.Target!.isOccupied, answer.Target.spriteObject!.Picture().Sprite) = (
            true,
            answer.Object.Picture().Sprite
        );
        base.FillTarget(answer);
    }

    /// <summary>
    /// A wanted thing fails only for being in the wrong basket, and gets its own section. A stray
    /// gets the usual prompt.
    /// </summary>
    protected override double WrongDropTime(Answer answer) =>
        answer.Option.IsCorrect ? otherBasketTime : Times.challangeFailedPromptTime;

    /// <summary>What is missing goes into the basket that the child has begun with.</summary>
    protected override async Task ShowAnswer()
    {
        OptionDataContainer[] wanted = [.. Options.Where(option => option.IsCorrect)];
        // A thing not yet packed gives -1, so indexes of -1, 1 and -1 lead to basket 1. With
        // nothing packed the result is -1, which is raised to 0, the first basket.
        var basket = Math.Max(
            0,
            wanted.Max(option => Array.FindIndex(option.targetObjData, target => target.isOccupied))
        );
        foreach (var option in wanted.Where(option => !option.tappedOnce))
        {
            var (thing, packed) = (option.interactionObject, option.targetObjData[basket].spriteObject!);
            // The copy's place in the basket is kept first, as the copy then starts from where the
            // thing lies and moves back to it.
            var place = packed.Position;
            (packed.Picture().Sprite, packed.Position, packed.Active) = (thing.Picture().Sprite, thing.Position, true);
            thing.Active = false;
            await packed.MoveTo(place, PackingTime);
            audioManagerInstance.PlayAudioClip(leafRusting);
        }
    }

    protected override void ClearOptions()
    {
        // From challenge 5 on, the options are left as they are.
        if (ChallengeId <= LastChallengeThatFades)
            base.ClearOptions();
    }

    /// <summary>
    /// While nothing is packed, any basket fits. Once another option occupies one, only that basket
    /// does. The dropped option's own targets are left out of the comparison.
    /// </summary>
    private bool Fits(OptionDataContainer dropped, SceneObject? zone) =>
        dropped.IsCorrect
        && Options
            .Where(other => other != dropped)
            .SelectMany(other => other.targetObjData)
            .All(target => !target.isOccupied || target.targetObject == zone);
}
